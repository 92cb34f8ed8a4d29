// What the server tells of the alliance's life: gifts, science, shop, buildings, help, wishes, auctions. Each
// answer goes to the store, then to who shows it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { type ById, type GameReplies, type GGiftData, type Received, SysMsgId } from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { GangProbeType } from '#types/cdef/social';
import { e } from '#types/events';
import { ChatMgr } from '../chat/ChatMgr';
import { ChatShare } from '../chat/shares';
import { itemInfo } from '../items/itemInfo';
import { showAwards, tell } from '../tell';
import type { Auction } from './Auction';

/**
 * Turns server messages about the alliance into changes of the shared stores App.F and App.P, then
 * raises CGame events for whoever shows the data. Where a handler checks Ret, 1 means success, and
 * another value leaves the stores as they were, at times with a notice or a new request. The store
 * is written before the event goes out, because a listener that reads it would otherwise find the
 * old values. After some messages the handler asks the server for fresh data, such as C2S_GangBox,
 * whose answer then comes back through this same table.
 */
const REFUSED = 20310;
const NOT_THERE = 21205;
const STORY_BEGINS = 21863;
const TASK_BEGINS = 21864;

export const allianceNews: Handlers<ServerMessages> = {
  // Gifts
  S2C_GangGiftList(reply) {
    if (reply.Ret !== 1) return;
    const taken = App.P.getGiftSelf();
    // Guide gifts come from App.F, not from the reply, and those already in the player's own list
    // drop out. Number() matters because includes compares strictly: the text "5" would not match
    // the number 5.
    const guide = App.F.getGuidePTGiftData().filter(({ curCfg }) => !taken.includes(Number(curCfg.Id)));
    const common = waiting(reply.GiftsPT, reply.GiftMap);
    const rare = waiting(reply.GiftsGJ, reply.GiftMap);
    // The store gets only the three counts. The lists themselves travel with e33033 below.
    App.F.setGifts({ common: common.length, rare: rare.length, guide: guide.length });
    if (guide.length === 0) CGame.dispatchEvent(e.e68001);
    CGame.dispatchEvent(e.e33033, reply, common, rare, guide);
  },

  // Science and shop
  S2C_GangSkillList({ Ret, List }) {
    if (Ret !== 1) return;
    App.F.setAllGangSkills(List);
    CGame.dispatchEvent(e.e33004);
  },
  S2C_GangSkillNew({ Ret, GangSkill, Bei, ...member }) {
    // Ret 2 takes nothing from this reply but asks for the whole list. S2C_GangSkillList then
    // stores it and raises e33004.
    if (Ret === 2) Net.sendMsg('C2S_GangSkillList', {});
    if (Ret !== 1) return;
    // A successful reply may lack GangSkill; the donations and the cash are still taken.
    if (GangSkill) App.F.setGangSkill(GangSkill);
    takeDonations(member);
    // Missing cash is stored as 0, so the old amount doesn't survive.
    App.P.setMemberSkillCash(member.MemberSkillCash ?? 0);
    CGame.dispatchEvent(e.e33004, Bei);
    Net.sendMsg('C2S_GangBox', {});
  },
  S2C_GangSkillOpen: (reply) => takeScience(reply),
  S2C_GangSkillUp: (reply) => takeScience(reply),
  S2C_NUserGangSkillFree(member) {
    takeDonations(member);
    CGame.dispatchEvent(e.e33004);
  },
  S2C_GDShopList({ Ret, Shows, RandomShows, UpTime = 0, NextTime = 0 }) {
    if (Ret !== 1) return;
    App.F.setDShopShows(Shows);
    App.F.setDRandomShopShows(RandomShows);
    App.F.setDShopUpTime(UpTime, NextTime);
    CGame.dispatchEvent(e.e33003);
  },
  S2C_NGDShopShows({ RandomShows = [] }) {
    App.F.updateDRandomShopInfo(RandomShows);
    CGame.dispatchEvent(e.e33003);
  },
  S2C_GDShopBuy({ Ret, GDShop = {}, Items }) {
    // Taken down before Ret is looked at, so a refused purchase doesn't leave the panel up.
    CGame.ui.hiddenDelayPanel();
    if (Ret !== 1) {
      tell(REFUSED);
      return;
    }
    App.F.updateSelfDShopBuyTimes(GDShop);
    showAwards(Items);
    CGame.dispatchEvent(e.e33003);
  },
  S2C_HuntingEx({ Ret, HuntingDayPoint = 0, HuntingDayFood = 0 }) {
    if (Ret !== 1) return;
    App.F.updateSelfTodayHuntingInfo(HuntingDayPoint, HuntingDayFood);
    CGame.dispatchEvent(e.e33002);
  },

  // Buildings and vault
  S2C_GangLandInfo({ Ret, GangLand = {} }) {
    if (Ret !== 1) return;
    App.F.setMyGangLandInfo(GangLand);
    CGame.dispatchEvent(e.e33013);
  },
  S2C_GangIronInfo({ Ret, GangIron = {} }) {
    if (Ret !== 1) return;
    App.F.setMyGangIronInfo(GangIron);
    CGame.dispatchEvent(e.e33014);
  },
  S2C_GangBagInfo({ Ret, GangBag = {} }) {
    if (Ret !== 1) return;
    App.F.setMyGangBagInfo(GangBag);
    CGame.dispatchEvent(e.e33015);
  },
  S2C_GangLandObj({ Obj }) {
    // put changes the object that the getter hands out, and nothing is set back. This works only
    // as long as the getter returns the stored object itself and not a copy.
    put(App.F.getMyGangLandInfo(), Obj);
    CGame.dispatchEvent(e.e33013);
  },
  S2C_GangIronObj({ Obj }) {
    put(App.F.getMyGangIronInfo(), Obj);
    CGame.dispatchEvent(e.e33014);
  },
  S2C_GangBagObj({ Obj }) {
    put(App.F.getMyGangBagInfo(), Obj);
    CGame.dispatchEvent(e.e33015);
  },
  S2C_GangLandD({ Id = '' }) {
    remove(App.F.getMyGangLandInfo(), Id);
    CGame.dispatchEvent(e.e33013);
  },
  S2C_GangIronD({ Id = '' }) {
    remove(App.F.getMyGangIronInfo(), Id);
    CGame.dispatchEvent(e.e33014);
  },
  S2C_GangBagD({ Id = '' }) {
    remove(App.F.getMyGangBagInfo(), Id);
    CGame.dispatchEvent(e.e33015);
  },
  S2C_GangLandOpenNew: tellSite,
  S2C_GangIronOpenNew: tellSite,
  S2C_GangBagOpenNew: tellSite,
  S2C_GangPagodaOpen: tellSite,
  S2C_GangPagodaInfo({ Ret, GangPagoda }) {
    if (Ret === 1) App.F.syncGangPagodaList(GangPagoda);
  },
  S2C_GangPagodaObj: ({ Obj }) => App.F.syncGangPagodaInfo(Obj),
  S2C_GangPagodaObjDel: ({ Obj }) => App.F.deleteGangPagodaInfo(Obj),
  S2C_GangBox: (reply) => App.F.updateGangBoxInfo(reply),
  S2C_NGangBox: ({ Box }) => App.F.updateGangBox(Box),
  S2C_GangResSupply({ ResSupply = [], ResSupplyTime = 0 }) {
    // An empty supply ends here, before the time is stored, so the last supply time stays as it
    // was.
    if (ResSupply.length === 0) return;
    App.F.syncLastResSupplyTime(ResSupplyTime);
    service('CommonTip')?.showAwards(ResSupply);
    Net.sendMsg('C2S_GangBox', {});
  },
  // The message's content isn't used; it only prompts a request for the box data.
  S2C_NGRSEvent: () => Net.sendMsg('C2S_GangBox', {}),

  S2C_GangBuildMarchsInfo({ Ret, Marchs = [] }) {
    // The marches aren't stored here; they exist only as the event's argument.
    if (Ret === 1) CGame.dispatchEvent(e.e33012, Marchs);
  },

  // Help and wishes
  S2C_GangHelpList({ Ret, HelpMap }) {
    if (Ret !== 1) return;
    App.F.setGangHelpMaps(HelpMap);
    tellHelp();
  },
  S2C_NGangHelpInfo({ Help }) {
    if (Help) App.F.setGangHelp(Help);
    tellHelp();
  },
  S2C_GangSendHelp({ Ret, Help }) {
    if (Ret !== 1 || !Help) return;
    App.F.setGangHelp(Help);
    tellHelp();
  },
  S2C_GLWish({ Ret, List = [] }) {
    if (Ret !== 1) return;
    // A full list is preceded by initWishListData. The single wish of S2C_NGWish skips that call
    // and hands over its Do instead.
    App.F.initWishListData();
    App.F.setWishListData(List);
    CGame.dispatchEvent(e.e33040);
  },
  S2C_GWish({ Ret, Wish }) {
    if (Ret !== 1) return;
    // The count is raised here, not read from the reply. Without user data it starts from 0, so
    // the first wish gives 1.
    App.P.setWishNum((App.P.getUserData()?.WishNum ?? 0) + 1);
    CGame.dispatchEvent(e.e33026);
    // A wish without Need turns into NaN here. When no table row is found, nothing is shared in
    // the chat, yet e33040 still goes out.
    const itemCfg = itemInfo(Number(Wish?.Need?.[0]?.[0]))?.row;
    if (itemCfg) {
      const share = { shareType: ChatShare.Wish, otherData: { wish: Wish, itemCfg } };
      ChatMgr.it().C2SChatShare(SysMsgId.GangComm, [JSON.stringify(share)]);
    }
    CGame.dispatchEvent(e.e33040);
  },
  S2C_HuntingEnd({ Ret, Hero = 0, ResultPoint = 0 }) {
    const score = Ret === 1 ? ResultPoint : 0;
    if (Ret === 1) {
      App.P.updateHuntingHeros(Hero);
      App.F.updateSelfTodayHuntiongScore(score);
    }
    // The window opens after a failure too, then with a score of 0. With Ret 1 and ResultPoint 340
    // it gets 340, the same number that was stored above.
    CGame.ui.showPanelByName('FightVictoryWnd', [ConstFightOpenType.TYPE_28_UnionHunting, score]);
    CGame.dispatchEvent(e.e33002);
  },
  S2C_NGWish({ Wish, Do }) {
    if (Wish) App.F.setWishListData([Wish], Do);
    CGame.dispatchEvent(e.e33040);
  },
  S2C_GGod({ Ret, GodNum = 0, Award = [] }) {
    if (Ret !== 1) return;
    App.P.setGodNum(GodNum);
    service('CommonTip')?.showAwards(Award);
    CGame.dispatchEvent(e.e33040);
  },

  // Auctions
  S2C_GangAuctionGet: (reply) => takeAuction(App.F.auction, 0, reply),
  S2C_GlobalAuctionGet: (reply) => takeAuction(App.F.worldAuction, 1, reply),
  S2C_GangAuctionItemDo: takeBid,
  S2C_GlobalAuctionItemDo: takeBid,
  S2C_NGangAuctionItem({ List = [] }) {
    // The false sets these pushed lots apart from the answer to a request, for which takeAuction
    // passes true.
    App.F.auction.setAuctionList(List, false);
    CGame.dispatchEvent(e.e33005, 0);
  },
  S2C_NGlobalAuctionItem({ List = [] }) {
    App.F.worldAuction.setAuctionList(List, false);
    CGame.dispatchEvent(e.e33005, 1);
  },

  // Treasures
  S2C_TreasureList({ Ret, TreasurMap = {} }) {
    if (Ret !== 1) return;
    App.F.initTeamTreasureListData();
    App.F.setTeamTreasureListData(TreasurMap);
  },
  S2C_NTreasureInfo({ TreasureInfo, Do }) {
    if (TreasureInfo) App.F.setTeamTreasureListData([TreasureInfo], Do);
    CGame.dispatchEvent(e.e64000);
  },

  // Exploration
  S2C_NGangProbe({ Do, ProbePos, ProbeOver = 0 }) {
    // Do 1 sets place and end time together, and Do 2 clears them through the store. With another
    // value, or Do 1 without a place, only the event goes out.
    if (Do === 1 && ProbePos) Object.assign(App.F, { gangProbePos: ProbePos, gangProbeEndTime: ProbeOver });
    if (Do === 2) App.F.clearGangProbeInfo(ProbePos);
    CGame.dispatchEvent(e.e33041);
  },
  S2C_NGangProbeUp({ ProbeId = 0, ProbeTask }) {
    // Must be worked out before the next line overwrites the stored id; afterwards the two would
    // be equal and the notice would never appear.
    const isNew = App.F.gangProbeEventID !== ProbeId;
    App.F.gangProbeEventID = ProbeId;
    App.F.syncGangProbeTask(ProbeTask);
    // An id that the table lacks ends as NaN, which equals no type, so tellProbe stays silent.
    if (isNew) tellProbe(Number(csvMgr.getCsvData('GangProbe')?.[ProbeId]?.ProbeType));
    CGame.dispatchEvent(e.e33041);
  },
  S2C_GangProbeMarch({ Ret }) {
    if (Ret !== 1) tell(REFUSED);
  },
  S2C_GangProbeEnd({ Ret, Award = [], ProbeId = 0, ProbePos = null, ProbeNUm = 0, ProbeTask }) {
    if (Ret !== 1) {
      tell(REFUSED);
      return;
    }
    // The end time is handed back in from the store unchanged, as it isn't taken from this reply.
    App.F.syncGangProbeInfo(ProbeId, App.F.gangProbeEndTime, ProbePos, ProbeNUm, ProbeTask);
    if (Award.length > 0) service('CommonTip')?.showAwards(Award);
    CGame.dispatchEvent(e.e33041);
  },
};

/**
 * Keeps the gifts whose MapId is not a key of `taken`. Only the key counts, not its value: gifts 3
 * and 4 with { 3: 0 } leave just 4. Without a map nothing is filtered out, and without a list the
 * result is empty.
 */
const waiting = (gifts: readonly GGiftData[] = [], taken: ById<number> = {}): GGiftData[] =>
  gifts.filter(({ MapId }) => !(MapId in taken));

/**
 * Missing fields are written as 0 and an empty list, so a partial message resets them instead of
 * keeping the old values.
 */
function takeDonations({
  MemberSkillFree = 0,
  MemberSkillFreeLook = [],
}: Received<GameReplies['S2C_NUserGangSkillFree']>) {
  App.P.setMemberSkillFree(MemberSkillFree);
  App.P.setMemberSkillFreeLook(MemberSkillFreeLook);
}

function takeScience({ Ret, GangSkill }: Received<GameReplies['S2C_GangSkillUp']>): void {
  if (Ret !== 1 || !GangSkill) return;
  App.F.setGangSkill(GangSkill);
  CGame.dispatchEvent(e.e33004);
}

/** Somebody was faster, or the alliance has enough of its kind. */
function tellSite({ Ret }: Received<{ Ret: number }>): void {
  if (Ret !== 1) tell(NOT_THERE);
}

/**
 * Builds a new List instead of writing into the old one, so whoever still holds the old List
 * doesn't see the change. The same Id overwrites: a and b plus a newer b give a and the newer b. A
 * record without List gets one, and without a building nothing happens.
 */
function put<Building extends { Id: string }>(
  record: { List?: ById<Building> },
  building: Building | undefined,
): void {
  if (building) record.List = { ...record.List, [building.Id]: building };
}

/**
 * Unlike put, this deletes in place, so the List object stays the same one. An unknown id or a
 * missing List does nothing.
 */
function remove(record: { List?: ById<unknown> }, id: string): void {
  delete record.List?.[id];
}

function tellHelp(): void {
  CGame.dispatchEvent(e.e33025);
  CGame.dispatchEvent(e.e10019);
}

const BOUGHT = 53701;
const BID_TAKEN = 53702;
const CLOSED = 53703;
const DEARER = 53704;

/** 1: done, 2: the lot is closed, 3: its price has risen. */
function takeBid({ Ret, Do }: Received<GameReplies['S2C_GangAuctionItemDo']>): void {
  CGame.ui.hiddenDelayPanel();
  if (Ret === 1) tell(Do === 1 ? BOUGHT : BID_TAKEN);
  if (Ret === 2) tell(CLOSED);
  if (Ret === 1 || Ret === 2) CGame.ui.hidePanelByName('ComMyAuctionWnd');
  if (Ret === 3) tell(DEARER);
  // Only a bid raises e33006 after the price has risen; buying at once (Do 1) just gets the
  // notice.
  if (Ret === 3 && Do !== 1) CGame.dispatchEvent(e.e33006);
  // Closes after each answer, whereas ComMyAuctionWnd stays open unless Ret is 1 or 2.
  CGame.ui.hidePanelByName('AuctionPriceBuyPanel');
}

function takeAuction(
  auction: Auction,
  which: 0 | 1,
  { Ret, Start = 0, End = 0, DelayNum = 0, List = [] }: Received<GameReplies['S2C_GangAuctionGet']>,
): void {
  if (Ret !== 1) return;
  // Set before the list goes in, so whatever setAuctionList runs already finds the new times.
  // Missing ones become 0.
  Object.assign(auction, { start: Start, end: End, delayNum: DelayNum });
  auction.setAuctionList(List, true);
  CGame.dispatchEvent(e.e33005, which);
}

/**
 * Other types, NaN among them, give no notice.
 */
function tellProbe(type: number): void {
  if (type === GangProbeType.TYPE_STORY) service('CommonTip')?.showLabelTip(LMgr.TN(STORY_BEGINS));
  if (type === GangProbeType.TYPE_TASK) service('CommonTip')?.showLabelTip(LMgr.TN(TASK_BEGINS));
}
