// Membership in an alliance: joining, leaving, and asking for all that a member should know.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { FAILED } from '#core/language/commonTexts';
import { playerText } from '#core/language/playerText';
import { Net } from '#core/net/Net';
import { ConstChatType, type GangDataBase, GangEvent, type GangSets, type ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';
import { ChatData } from '../../chat/ChatData';
import type { Topic } from '../../manager';
import { FunOpen } from '../../progress/FunOpen';
import { tell } from '../../tell';

/** `Ret` of an application: the alliance decides later, or the player is in at once. */
const [WAITS, JOINED] = [1, 7];
/** By `Ret`: why an alliance can't be founded, and why one can't apply to it. */
const FOUNDING_REFUSED: { readonly [result: number]: TextKey } = { 2: 50192, 6: 50193, 7: 54185 };
/**
 * Kept out of the table above because this result is answered by FunOpen and not by a text.
 */
const FOUNDING_LOCKED = 4;
const REFUSED: { readonly [result: number]: TextKey } = {
  3: 50175,
  4: 50176,
  5: 50177,
  6: 50178,
  8: 54248,
};

const WELCOME = 'alliance.welcome';
const NO_MEMBER_ANY_MORE = 'alliance.removed';

/**
 * Closed when the player becomes a member. One of them being open also shows that he is busy
 * looking for an alliance.
 */
const JOIN_WINDOWS = ['RandomJoinUnionWnd', 'CheckUnionBaseInfoWnd', 'CreateAndJoinUnionWnd'] as const;

/**
 * What the player enters when founding an alliance, and again when changing it through
 * C2SGangChangeBase in management.
 */
export interface NewAlliance {
  name: string;
  /** Short tag. */
  code: string;
  sets: GangSets;
  /** Empty: for free. */
  cost: readonly ItemPair[];
  /**
   * Sent as Flag, while the ground below is sent as Color.
   */
  symbol: number;
  ground: number;
}

/**
 * Who the player belongs to is held as an id and a tag in App.P and as a name and base data in
 * App.F, and these must change together. Joining leads from S2C_NotiyGang over a GangShow request
 * to takeBase and askForAll, which loads the rest. Every way out ends in initUnionData, which
 * empties it all again.
 */
export const membership = {
  handlers: {
    S2C_NotiyGang({ GangId = 0, GangName = '', GangCode = '' }) {
      // Must be read before belongTo, which overwrites the stored id. A repeated notice for the
      // same alliance then neither greets the player nor loads anything.
      const isNew = GangId !== App.P.getGangId();
      if (isNew) tell(GangId === 0 ? NO_MEMBER_ANY_MORE : WELCOME, playerText(GangName));
      belongTo(GangId, GangCode);
      App.F.setFamilyName(GangName);
      if (GangId === 0) {
        initUnionData();
        App.P.setGangMoveCity(null);
        CGame.dispatchEvent(e.e57004);
      } else if (isNew) {
        membership.requests.C2SGangShow(GangId);
        // Only a player who still has a join window open is taken to the alliance's window. One
        // accepted later, while doing something else, isn't interrupted.
        if (JOIN_WINDOWS.some((name) => CGame.ui.isVisible(name))) enter();
      }
    },
    S2C_CreateGang({ Ret = 0, Name = '' }) {
      if (Ret === 1) {
        // Stored before the alliance's data arrives, since S2C_GangShow recognises the player's
        // own alliance by this name.
        App.F.setFamilyName(Name);
        enter();
      } else if (Ret === FOUNDING_LOCKED) FunOpen.it().IsFunOpen(FunOpenType.TYPE_1005, true);
      else tellReason(FOUNDING_REFUSED[Ret]);
    },
    S2C_GangApply({ Ret = 0 }) {
      if (Ret === JOINED) {
        enter();
        return;
      }
      // The handler takes the id from what C2SGangApply remembered, not from the reply.
      if (Ret === WAITS) CGame.dispatchEvent(e.e33050, App.F.appliedTo);
      tellReason(REFUSED[Ret]);
      // What is listed stays in its place.
      askForList(App.F.searchedAlliance);
    },
    S2C_GangsListShow({ Ret, List = [] }) {
      if (Ret === 1) CGame.dispatchEvent(e.e33030, List);
    },
    S2C_GangFind({ Ret, List = [] }) {
      if (Ret === 1) CGame.dispatchEvent(e.e33030, List);
    },
    S2C_RandomGang(reply) {
      if (reply.Ret === 1) CGame.ui.showPanel('RandomJoinUnionWnd', reply);
    },
    S2C_GangExit({ Ret }) {
      if (Ret === 1) leave();
      else tell(FAILED);
    },
    S2C_GangSeverance({ Ret }) {
      if (Ret === 1) leave();
      else tell(FAILED);
    },
    S2C_GangShow({ Ret, GangName = '', GangData, PosNum, GangId = 0 }) {
      if (Ret !== 1 || !GangData) {
        // Listeners learn which alliance couldn't be shown; nothing stored is touched.
        CGame.dispatchEvent(e.e33028, GangId);
        return;
      }
      const { GangDataBase: base, Power } = GangData;
      // The own alliance is told apart by name, so the name has to be stored before this reply
      // comes. For a foreign one only the member list is fetched and App.F stays as it is.
      if (App.F.getHasFamily() && App.F.getFamilyName() === GangName) {
        App.F.setCurFamilyAllPower(Power);
        App.F.setPosNumData(PosNum);
        takeBase(base);
        askForAll(base);
      } else Net.ask('C2S_GangMemberList', { GangId: base.GangId, Flag: 0 });
      CGame.dispatchEvent(e.e33027, base, Power);
    },
    S2C_GangMemInfo({ Ret, MemberInfo }) {
      if (Ret !== 1 || !MemberInfo) return;
      App.F.setMyFamilyMemberInfo(MemberInfo);
      CGame.dispatchEvent(e.e33016);
    },
    S2C_GangMemberList(reply) {
      const { Ret, GangId = 0, MemberMap = {} } = reply;
      if (Ret !== 1) return;
      // The test for an id above 0 matters for a player without an alliance: his own id is 0, and
      // a reply without an id would otherwise match it. Lists of other alliances are only passed
      // on by the event below.
      if (GangId > 0 && GangId === App.P.getGangId()) {
        App.F.setMyFamilyMemberList(MemberMap);
        CGame.dispatchEvent(e.e68002, MemberMap);
      }
      CGame.dispatchEvent(e.e33029, reply);
    },
    S2C_NGangEvent({ Type }) {
      const GangName = App.F.getFamilyName();
      // New applications need just the applicant list; any other event reloads the whole alliance.
      if (Type === GangEvent.Applications) Net.ask('C2S_GangApplyList', { GangName });
      else membership.requests.C2SGangShow(App.P.getGangId());
    },
    S2C_NGangNewName({ GangName = '' }) {
      const base = App.F.getGangDataBase();
      // A copy with the new name goes through takeBase, so base data and stored name can't drift
      // apart. Before the base data has arrived there is only the name to set.
      if (base) takeBase({ ...base, Name: GangName });
      else App.F.setFamilyName(GangName);
    },
    S2C_NGangLiveness({ Liveness = 0 }) {
      App.F.setLiveness(Liveness);
      CGame.dispatchEvent(e.e33016);
      CGame.dispatchEvent(e.e33007);
    },
  },
  requests: {
    C2SCreateGang({ name, code, sets, cost, symbol, ground }: NewAlliance): void {
      const base = { Name: name, Code: code, Notice: '', Sets: sets };
      // The notice starts empty, and the readonly cost is copied for the message.
      Net.askAlone('C2S_CreateGang', { ...base, Cost: [...cost], Flag: symbol, Color: ground });
    },
    /** Of the player's own alliance the answer brings everything else. */
    C2SGangShow(id: number): void {
      Net.ask('C2S_GangShow', { GangId: id });
    },
    C2SGangMemberList(id: number, isForTeams = false): void {
      Net.ask('C2S_GangMemberList', { GangId: id, Flag: isForTeams ? 1 : 0 });
    },
    C2SGangsListShow: () => askForList(''),
    C2SGangFind: (text: string) => askForList(text),
    /** Asks for an alliance that suits a ruler of this level. */
    C2SRandomGang(level: number): void {
      Net.ask('C2S_RandomGang', { Level: level });
    },
    C2SGangApply(id: number): void {
      // Remembered only if the request went out, so that S2C_GangApply doesn't report another
      // alliance than the one asked.
      if (Net.askAlone('C2S_GangApply', { GangId: id })) App.F.appliedTo = id;
    },
    C2SGangExit(): void {
      Net.ask('C2S_GangExit', { GangName: App.F.getFamilyName() });
    },
    C2SGangSeverance(): void {
      Net.ask('C2S_GangSeverance', { GangName: App.F.getFamilyName() });
    },
    leave,
    initUnionData,
    upUnionMainUIRedAc,
  },
} satisfies Topic;

/**
 * A result without an entry stays silent. In REFUSED, 3 gives text 50175, while 1, an application
 * that waits, has no entry and says nothing.
 */
function tellReason(text: TextKey | undefined): void {
  if (text) tell(text);
}

/** The world shows whose land is the player's now. */
function belongTo(alliance: number, code: string): void {
  // Compared before the id is overwritten. The event is sent only when the id changes, not when
  // the tag alone does.
  const isNew = alliance !== App.P.getGangId();
  App.P.setGangId(alliance);
  App.P.setGangCode(code);
  if (isNew) CGame.dispatchEvent(e.e68000);
}

/** Alliances that can be joined: all of them, or those whose names hold the text. */
function askForList(text: string): void {
  // Kept so that S2C_GangApply can repeat the same search; an empty text stands for the full list.
  App.F.searchedAlliance = text;
  if (text) Net.ask('C2S_GangFind', { FindStr: text });
  else Net.ask('C2S_GangsListShow', {});
}

/** The player has become a member. Who joins at once hears it twice: by a notice, and by the answer to his request. */
function enter(): void {
  for (const name of JOIN_WINDOWS) CGame.ui.hidePanelByName(name);
  // The check makes the second call harmless: the window isn't shown again if it is already open.
  if (!CGame.ui.isVisible('UnionMainWnd')) CGame.ui.showPanel('UnionMainWnd');
}

function leave(): void {
  // The id goes to 0 first, so that listeners of the events sent by initUnionData already find a
  // player without an alliance.
  belongTo(0, '');
  App.F.setFamilyName('');
  initUnionData();
}

/** The player isn't a member any more. */
function initUnionData(): void {
  // Windows for members close before their data is removed, and the events that make others redraw
  // come last, when everything is empty.
  CGame.ui.hideAllOf('membersOnly');
  App.F.setGangDataBase(null);
  App.F.setMyFamilyMemberInfo(null);
  App.F.setGifts({ common: 0, rare: 0 });
  App.F.setUnionApplyListData();
  App.F.setCurFamilyAllPower(0);
  App.F.clearFamilyData();
  App.F.BaoLeiRP = false;
  App.P.setGangMoveCity(null);
  ChatData.it().initChatTypeNum(ConstChatType.Type_3_Guild);
  ChatData.it().upMainChatNum();
  CGame.dispatchEvent(e.e57004);
  upUnionMainUIRedAc();
  CGame.dispatchEvent(e.e33016);
}

/** The alliance's button and window show their red points anew. */
function upUnionMainUIRedAc(): void {
  CGame.dispatchEvent(e.e33017);
}

/** The name is how the own alliance is known. */
export function takeBase(base: GangDataBase): void {
  // Base, name and id are all stored before e33016 goes out, so its listeners don't see half of a
  // change. belongTo sends e68000 only after base and name are in place.
  App.F.setGangDataBase(base);
  App.F.setFamilyName(base.Name);
  belongTo(base.GangId, base.Code);
  CGame.dispatchEvent(e.e33016);
}

/**
 * Called for the player's own alliance each time its GangShow reply arrives. The answers come one
 * by one and are handled by their own topics. C2S_GangShow must not be added here: its reply leads
 * back to this function, and the requests would never end.
 */
function askForAll({ GangId, Name: GangName, OwerName }: GangDataBase): void {
  // A leader doesn't follow his own invitation.
  const isLeader = App.P.getName() === OwerName;
  // Sent only while the flag is exactly 0; if the gang info isn't there yet, nothing is sent.
  if (isLeader && App.P.getGangInfo()?.MoveCityOneFlag === 0) Net.ask('C2S_GangMoveCityOneFlag', { Flag: 1 });
  Net.ask('C2S_GangMemInfo', { GangName });
  Net.ask('C2S_GDShopList', {});
  Net.ask('C2S_GangSkillList', {});
  Net.ask('C2S_GangApplyList', { GangName });
  Net.ask('C2S_GangMemberList', { GangId, Flag: 0 });
  Net.ask('C2S_GangGiftList', {});
  Net.ask('C2S_GangLandInfo', {});
  Net.ask('C2S_GangIronInfo', {});
  Net.ask('C2S_GangBagInfo', {});
  Net.ask('C2S_TreasureList', {});
  Net.ask('C2S_MusterUpdate', {});
  Net.ask('C2S_GLRedBag', { GangName });
  Net.ask('C2S_GLWish', {});
  Net.ask('C2S_GangRHQuery', { Flag: '' });
  Net.ask('C2S_GangAuctionGet', {});
  Net.ask('C2S_GangBox', {});
  Net.ask('C2S_GangPagodaInfo', {});
  Net.ask('C2S_GangHelpList', {});
  Net.ask('C2S_FCALL', {});
  // Skipped if the service isn't there.
  service('MingChenMgr')?.sendQueryMCApply();
}
