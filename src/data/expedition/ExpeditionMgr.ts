// The expedition's messages: awards, sweeps, the camp's troops and heroes, the hall of fame, and heroes for hire.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { parseJson } from '#core/runtime/parseJson';
import { beforeRecord } from '#core/start/beforeRecord';
import { type GangRentHeroObj, HeroType, WXShareType } from '#protocol/index';
import { e } from '#types/events';
import { UnionMgr } from '../alliance/UnionMgr';
import { manager } from '../manager';
import { showAwards, tell } from '../tell';
import { ExpeditionData } from './ExpeditionData';

const NOBODY_FOR_HIRE = 52575;
/** Kind of the window of awards. */
const SWEPT = 2;
/**
 * Limit to the player's own heroes on the alliance's list; myHasRentHeroState is false once it is
 * reached.
 */
const TO_HIRE_OUT = 2;
/** Of a query for heroes: only whether any can be hired. */
const ANY = '1';

/** Heroes that the week recommends, who fought last, and the player's own on the alliance's list. */
const nothing = { weekly: [] as number[], fighters: [] as number[], ownForHire: -1 };
/**
 * A copy, so that assigning to its fields leaves the starting values intact. The arrays inside are
 * shared with them, so handlers replace the arrays and must not push into them.
 */
const state = { ...nothing };
// Puts back the starting values in place, as the handlers and getters below all read this one
// object. Without it the heroes of an earlier record would carry over.
beforeRecord(() => Object.assign(state, nothing));

const queryHires = (Flag = '') => Net.ask('C2S_GangRHQuery', { Flag });

/**
 * Sorts the replies to queryHires by their Flag: an empty one hands the list to its listeners, ANY
 * just tells whether somebody can be hired. With any other Flag nothing but the count of the
 * player's own heroes changes.
 */
function tellHires(Flag: string, List: GangRentHeroObj[]): void {
  const me = App.P.getUserId();
  // Counted before the events, so that a listener asking for myHasRentHeroState gets an answer
  // from this list. It also replaces the -1 that stands for a list not yet received.
  state.ownForHire = List.filter(({ UId }) => UId === me).length;
  if (Flag === '') {
    CGame.dispatchEvent(e.e54015, List);
    CGame.dispatchEvent(e.e54016, List);
    UnionMgr.it().upUnionMainUIRedAc();
  } else if (Flag === ANY) {
    const most = Global.it().getRentHeroNum();
    // The player's own heroes do not count, nor those hired as often as allowed: with a limit of
    // 3, a Num of 2 is still free and a Num of 3 is not.
    if (List.some(({ UId, Num }) => UId !== me && Num < most)) CGame.dispatchEvent(e.e54017);
    else tell(NOBODY_FOR_HIRE);
  }
}

export const ExpeditionMgr = manager(
  'ExpeditionMgr',
  {
    S2C_ExpeditionChapterGet({ Ret, CId = 0, Items }) {
      if (Ret !== 1) return console.warn('远征章节领取异常');
      // Recorded before the awards and the events, so that listeners who check the chapter awards
      // find this one taken.
      App.P.setChapterAward(CId);
      showAwards(Items);
      for (const id of [e.e54000, e.e54001, e.e54002] as const) CGame.dispatchEvent(id);
    },
    S2C_ExpeditionWeekHero({ Ret, HeroList = [] }) {
      if (Ret !== 1) return;
      state.weekly = HeroList;
      CGame.dispatchEvent(e.e54003);
      CGame.dispatchEvent(e.e54004);
    },
    S2C_ExpeditionFast(reply) {
      if (reply.Ret !== 1) return console.warn('远征扫荡回调励领取异常');
      // Stored before the window or the events, so whoever they reach can read the new count.
      App.P.setFastNum(reply.FastNum ?? 0);
      // A sweep with this ShareId opens the window of awards directly; the others leave the
      // showing to listeners of e54005. The two events below follow in both cases.
      if (reply.ShareId === WXShareType._5)
        CGame.ui.showPanel('ChapterGetAwardWnd', SWEPT, reply.ShareId, reply);
      else CGame.dispatchEvent(e.e54005, reply);
      CGame.dispatchEvent(e.e54006);
      CGame.dispatchEvent(e.e54007);
    },
    S2C_ExpeditionFastGet(reply) {
      if (reply.Ret !== 1) return console.warn('远征累计奖励领取异常');
      // Who shows the reward still sees since when it has grown.
      CGame.dispatchEvent(e.e54008, reply);
      App.P.setFastTime(reply.FastTime ?? 0);
      // Sent once the new time is stored, for listeners that need that time and not the old one
      // seen during e54008.
      CGame.dispatchEvent(e.e54009);
    },
    S2C_ExpeditionSetHero({ Ret, HeroArr = [] }) {
      if (Ret !== 1) return console.warn('远征设置英雄异常');
      App.P.setExpeditionHeroArr(HeroArr);
      CGame.ui.hidePanelByName('ExpeditionChooseHeroWnd');
      CGame.dispatchEvent(e.e54010);
    },
    S2C_ExpeditionGetArm({ Ret = 0, ArmNum = 0, Time = 0 }) {
      // Both 1 and 2 bring valid troops and time, which are stored either way. Only 1 also closes
      // the window; after 2 it stays open.
      if (Ret !== 1 && Ret !== 2) return console.warn('远征招兵异常');
      App.P.setExpeditionArmNum(ArmNum);
      App.P.setExpeditionTime(Time);
      if (Ret === 1) CGame.ui.hidePanelByName('CommonItemUsePanel');
      CGame.dispatchEvent(e.e54018);
    },

    S2C_ExpeditionRankQuery(reply) {
      // Rankings are not kept: the reply goes to the listeners as it came.
      if (reply.Ret === 1) CGame.dispatchEvent(e.e54011, reply);
      else console.warn('远征排行查询异常');
    },
    S2C_ExpeditionMingQuery(reply) {
      if (reply.Ret !== 1) return console.warn('远征名人堂查询异常');
      // The list is stored first, because the events carry no data and mrtRP compares against it.
      ExpeditionData.it().setSeverMRTData(reply);
      CGame.dispatchEvent(e.e54012);
      CGame.dispatchEvent(e.e54013);
    },
    S2C_ExpeditionMingGet({ Ret, CId = 0, Items }) {
      if (Ret !== 1) return console.warn('远征名人堂领奖异常');
      // Adds to the taken awards before the events.
      App.P.setMingAward(CId);
      showAwards(Items);
      CGame.dispatchEvent(e.e54012);
      CGame.dispatchEvent(e.e54014);
    },
    S2C_GetEquipData(reply) {
      // There is no return here: after the warning the reply is still passed on if its flag fits.
      if (reply.Ret !== 1) console.warn('获取神器数据异常');
      // The Flag is JSON, as C2SGetEquipData writes it. A type of 0, its default, belongs to
      // e540234; a caller that sends another type gets no event from this handler.
      const flag = parseJson(reply.Flag ?? '') as { type?: unknown } | null | undefined;
      if (flag && Number(flag.type) === 0) CGame.dispatchEvent(e.e540234, reply);
    },

    S2C_GangRHQuery({ Ret, Flag = '', List = [] }) {
      if (Ret === 1) tellHires(Flag, List);
      else console.warn('联盟租英雄查询异常');
    },
    S2C_GangRHRent({ Ret }) {
      // The reply to renting brings no list that is used here, so the full one is asked for again.
      // Its answer updates the count of the player's heroes and informs the listeners.
      if (Ret === 1) queryHires();
      else console.warn('联盟租英雄出租异常');
    },
    S2C_GangRHBuyNum({ Ret }) {
      if (Ret === 1) CGame.dispatchEvent(e.e54019);
      else console.warn('联盟租英雄购买次数异常');
    },
    S2C_GangRHUp({ RentHeroNum = 0, RentHeroFree = 0, RentHeroBuy = 0, RentHeroUse = 0 }) {
      const counters = { RentHeroNum, RentHeroFree, RentHeroBuy, RentHeroUse };
      const alliance = App.P.getGangInfo();
      // Counters missing from the message are written as 0. Without an alliance there is nowhere
      // to keep them, but the event still goes out.
      if (alliance) Object.assign(alliance, counters);
      CGame.dispatchEvent(e.e54020);
    },
  },
  {
    getWeekHeroListData: (): readonly number[] => state.weekly,
    getSaveHeroData: (): readonly number[] => state.fighters,
    setSaveHeroData: (heroes: number[] = []): void => {
      // Keeps the caller's own array and not a copy, so changes made to it later show up in
      // getSaveHeroData.
      state.fighters = heroes;
    },
    /** The player could still offer a hero for hire. */
    get myHasRentHeroState(): boolean {
      // False while the list has not been received, at -1, and once two heroes are on it.
      if (state.ownForHire < 0 || state.ownForHire >= TO_HIRE_OUT) return false;
      const heroes = App.P.getHeroData().getQDictionaryHeroData().values;
      // At least one hero of this type must remain that is not yet on the list: with 1 offered and
      // 3 owned the answer is true, with 1 offered and 1 owned it is false.
      return heroes.filter(({ type }) => type === HeroType.ZhanZheng).length > state.ownForHire;
    },

    C2SExpeditionChapterGet: (CId: number) => Net.ask('C2S_ExpeditionChapterGet', { CId }),
    C2SExpeditionWeekHero: () => Net.ask('C2S_ExpeditionWeekHero', {}),
    // Without an argument the ShareId is 0, which marks a sweep that was not shared.
    C2SExpeditionFast: (ShareId = 0) => Net.askAlone('C2S_ExpeditionFast', { ShareId }),
    C2SExpeditionFastGet: () => Net.ask('C2S_ExpeditionFastGet', {}),
    C2SExpeditionSetHero: (HeroArr: number[]) => Net.ask('C2S_ExpeditionSetHero', { HeroArr }),
    C2SExpeditionRankQuery: (UId: number) => Net.ask('C2S_ExpeditionRankQuery', { UId }),
    C2SExpeditionMingQuery: () => Net.ask('C2S_ExpeditionMingQuery', {}),
    C2SExpeditionMingGet: (CId: number) => Net.ask('C2S_ExpeditionMingGet', { CId }),
    C2SExpeditionGetArm: (Num: number) => Net.askAlone('C2S_ExpeditionGetArm', { Num }),
    /** `Type` 1: a ranked player, 2: who holds a checkpoint. */
    C2SGetEquipData: (Type: number, Id: number, flag: object = { type: 0 }) =>
      Net.ask('C2S_GetEquipData', { Type, Id, Flag: JSON.stringify(flag) }),
    C2SGangRHQuery: queryHires,
    // Takes several heroes at once. The list is not changed here; it follows from the query that
    // S2C_GangRHRent sends.
    C2SGangRHRent: (Ids: number[]) => Net.ask('C2S_GangRHRent', { Ids }),
    C2SGangRHBuyNum: () => Net.ask('C2S_GangRHBuyNum', {}),
  },
);
