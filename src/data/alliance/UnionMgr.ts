// Membership in an alliance: joining, leaving, and asking for all that a member should know.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import type { BattleInfo, GangDataBase, GangMember, GHelp, ItemPair } from '#protocol/index';
import { ConstChatType, GangEvent } from '#protocol/index';
import { e } from '#types/events';
import { ChatData } from '../chat/ChatData';
import { allianceNews } from './allianceNews';
import { cityMoveNews } from './cityMoves';
import { rallyNews } from './rallyNews';
import { taskNews } from './taskNews';

/** `Ret` of an application: the player is in at once. */
const JOINED = 7;

const membership: Handlers<ServerMessages> = {
  S2C_NotiyGang({ GangId = 0, GangName = '', GangCode = '' }) {
    const isNew = GangId !== App.P.getGangId();
    App.P.setGangId(GangId);
    App.P.setGangCode(GangCode);
    App.F.setFamilyName(GangName);
    if (GangId === 0) UnionMgr.it().initUnionData();
    else if (isNew) UnionMgr.it().C2SGangShow(GangId);
  },
  S2C_CreateGang({ Ret, Name = '' }) {
    if (Ret !== 1) return;
    App.F.setFamilyName(Name);
    CGame.ui.showPanelByName('UnionMainWnd', [0]);
  },
  S2C_GangApply({ Ret }) {
    if (Ret === JOINED) CGame.ui.showPanelByName('UnionMainWnd', [0]);
  },
  S2C_GangExit({ Ret }) {
    if (Ret === 1) UnionMgr.it().leave();
  },
  S2C_GangSeverance({ Ret }) {
    if (Ret === 1) UnionMgr.it().leave();
  },

  S2C_GangShow({ Ret, GangName = '', GangData, PosNum, GangId = 0 }) {
    if (Ret !== 1 || !GangData) {
      CGame.dispatchEvent(e.e33028, GangId);
      return;
    }
    const { GangDataBase: base, Power } = GangData;
    if (App.F.getHasFamily() && App.F.getFamilyName() === GangName) {
      App.F.setCurFamilyAllPower(Power);
      App.F.setPosNumData(PosNum);
      takeBase(base);
      askForAll(base);
    } else Net.sendMsg('C2S_GangMemberList', { GangId: base.GangId, Flag: 0 });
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
    if (GangId > 0 && GangId === App.P.getGangId()) {
      App.F.setMyFamilyMemberList(MemberMap);
      CGame.dispatchEvent(e.e68002, MemberMap);
    }
    CGame.dispatchEvent(e.e33029, reply);
  },
  S2C_NGangEvent({ Type }) {
    const GangName = App.F.getFamilyName();
    if (Type === GangEvent.Applications) Net.sendMsg('C2S_GangApplyList', { GangName });
    else UnionMgr.it().C2SGangShow(App.P.getGangId());
  },
  S2C_GangApplyList(reply) {
    if (reply.Ret !== 1) return;
    App.F.setUnionApplyListData(reply.ApplyMap);
    CGame.dispatchEvent(e.e33031, reply);
  },
  S2C_RandomGang(reply) {
    if (reply.Ret === 1) CGame.ui.showPanelByName('RandomJoinUnionWnd', [reply]);
  },
  S2C_GangPos({ Ret, MemberId = 0, Position = 0 }) {
    const member: GangMember | undefined = App.F.getMyFamilyMemberList()?.[MemberId];
    if (Ret !== 1) return;
    if (member) member.Position = Position;
    Net.sendMsg('C2S_GangMemberList', { GangId: App.P.getGangId(), Flag: 0 });
  },

  S2C_GangChangeBase({ Ret, GangDataBase: base }) {
    if (Ret === 1 && base) takeBase(base);
  },
  S2C_NGangNewName({ GangName = '' }) {
    const base = App.F.getGangDataBase();
    if (base) takeBase({ ...base, Name: GangName });
    else App.F.setFamilyName(GangName);
  },
  S2C_GangModifyFlag({ Ret, Notice = '' }) {
    if (Ret !== 1) return;
    App.F.updateNotice(Notice);
    CGame.dispatchEvent(e.e33018);
  },
  S2C_NGangLiveness({ Liveness = 0 }) {
    App.F.setLiveness(Liveness);
    CGame.dispatchEvent(e.e33016);
  },
  S2C_GangDownloadImage(reply) {
    if (reply.Ret !== 1 || !reply.Id || !reply.Image) return;
    App.F.setGangQQunImgStrData(reply.Id, reply.Image);
    CGame.dispatchEvent(e.e33048, reply);
  },
};

export class UnionMgr {
  static {
    register('UnionMgr', this);
  }

  private static readonly instance = new UnionMgr();

  static it(): UnionMgr {
    return UnionMgr.instance;
  }

  registerMsg(): void {
    CGame.msg.onAll(membership);
    CGame.msg.onAll(allianceNews);
    CGame.msg.onAll(cityMoveNews);
    CGame.msg.onAll(rallyNews);
    CGame.msg.onAll(taskNews);
  }

  /** Of the player's own alliance the answer brings everything else. */
  C2SGangShow(id: number): void {
    Net.sendMsg('C2S_GangShow', { GangId: id });
  }

  C2SMusterDel(id: string): void {
    Net.sendMsg('C2S_MusterDel', { Id: id });
  }

  /** `place`: of the offer on its page; page 1 has the limited ones. */
  sendC2S_GDShopBuy(place: number, amount: number, page: number): void {
    CGame.ui.showDelayPanel();
    Net.sendMsg('C2S_GDShopBuy', { Idx: place, Num: amount, Type: page });
  }

  /** `buy` 1 buys at once, 0 bids. */
  C2SGangAuctionItemDo(auctionId: string, buy: 0 | 1, price: ItemPair[]): void {
    CGame.ui.showDelayPanel();
    Net.sendMsg('C2S_GangAuctionItemDo', { AuctionId: auctionId, Do: buy, Price: price });
  }

  C2SGlobalAuctionItemDo(auctionId: string, buy: 0 | 1, price: ItemPair[]): void {
    CGame.ui.showDelayPanel();
    Net.sendMsg('C2S_GlobalAuctionItemDo', { AuctionId: auctionId, Do: buy, Price: price });
  }

  /** Asks for an alliance that suits a ruler of this level. */
  C2SRandomGang(level: number): void {
    Net.sendMsg('C2S_RandomGang', { Level: level });
  }

  C2SWMMoveCity(itemId: number, x: number, y: number): void {
    Net.sendMsg('C2S_WMMoveCity', { CId: itemId, Pos: { X: x, Y: y } });
  }
  /** An officer wants a member's city there. */
  C2SWMMoveCityReq(memberId: number, X: number, Y: number): void {
    Net.sendMsg('C2S_WMMoveCityReq', { UId: memberId, Pos: { X, Y } });
  }
  /** His invitation is answered. */
  C2SWMMoveCityNo(): void {
    Net.sendMsg('C2S_WMMoveCityNo', {});
  }
  /** The one free move next to the alliance. */
  C2SGangMoveCityOne(): void {
    CGame.ui.showDelayPanel();
    Net.sendMsg('C2S_GangMoveCityOne', {});
  }
  /** The player knows of it. */
  C2SGangMoveCityOneFlag(Flag: 1): void {
    Net.sendMsg('C2S_GangMoveCityOneFlag', { Flag });
  }

  /** Helps with one call, or with all. */
  sendC2S_GangSupplyHelp(callId: string): void {
    Net.sendMsg('C2S_GangSupplyHelp', { HId: callId });
  }
  /** Asks for help with what is under way; `marchId`: with what that army gathers. */
  sendC2S_GangSendHelp(Type: GHelp, Text: string, Arr: number[], MarchId?: string): void {
    Net.sendMsg('C2S_GangSendHelp', { Type, Text, Arr, ...(MarchId && { MarchId }) });
  }

  // ---- on the world map --------------------------------------------------------------------------------------------

  C2SGangLandDel(rowId: number): void {
    Net.sendMsg('C2S_GangLandDel', { CId: rowId });
  }
  C2SGangIronDel(rowId: number): void {
    Net.sendMsg('C2S_GangIronDel', { CId: rowId });
  }
  C2SGangBagDel(rowId: number): void {
    Net.sendMsg('C2S_GangBagDel', { CId: rowId });
  }
  sendGangPagodaDelete(x: number, y: number): void {
    Net.sendMsg('C2S_GangPagodaDel', { Pos: { X: x, Y: y } });
  }

  /** Whose armies stand in a building. */
  sendQueryGangBuildInfo(x: number, y: number): void {
    Net.sendMsg('C2S_GangBuildMarchsInfo', { Pos: { X: x, Y: y } });
  }
  /** An officer sends a member's army home. */
  sendGangBuildMarchReturn(marchId: string): void {
    Net.sendMsg('C2S_WMGangBuildRecall', { Id: marchId });
  }
  /** Helps in a building of the own alliance, or attacks another's. */
  sendGangBuildHelp(x: number, y: number, Info: BattleInfo): void {
    Net.sendMsg('C2S_WMGangBuild', { Pos: { X: x, Y: y }, Info });
  }
  /** Gathers in the alliance's mine. */
  C2SWMGangIron(x: number, y: number, Info: BattleInfo): void {
    Net.sendMsg('C2S_WMGangIron', { Pos: { X: x, Y: y }, Info });
  }

  /** `time`: which of the times others have to join. */
  C2SMusterStart(x: number, y: number, Info: BattleInfo, time: number): void {
    Net.sendMsg('C2S_MusterStart', { Pos: { X: x, Y: y }, Info, Idx: time });
  }
  C2SMusterJoin(rallyId: string, Info: BattleInfo): void {
    Net.sendMsg('C2S_MusterJoin', { Id: rallyId, Info });
  }

  sendGangProbeMarch(x: number, y: number): void {
    Net.sendMsg('C2S_GangProbeMarch', { Pos: { X: x, Y: y }, Info: null });
  }
  sendGangProgeGetAward(eventId: number): void {
    Net.sendMsg('C2S_GangProbeEnd', { ProbeId: eventId });
  }

  // Puts a building onto the world map; a tower that the alliance has already is named by its id.
  C2SGangLandOpen(CId: number, X: number, Y: number): void {
    Net.sendMsg('C2S_GangLandOpenNew', { CId, Pos: { X, Y } });
  }

  C2SGangIronOpen(CId: number, X: number, Y: number): void {
    Net.sendMsg('C2S_GangIronOpenNew', { CId, Pos: { X, Y } });
  }

  C2SGangBagOpen(CId: number, X: number, Y: number): void {
    Net.sendMsg('C2S_GangBagOpenNew', { CId, Pos: { X, Y } });
  }

  sendGangPagodaOpen(CId: number, X: number, Y: number, Id = ''): void {
    Net.sendMsg('C2S_GangPagodaOpen', { CId, Id, Pos: { X, Y } });
  }

  leave(): void {
    App.P.setGangId(0);
    App.P.setGangCode('');
    App.F.setFamilyName('');
    this.initUnionData();
  }

  /** The player isn't a member any more. */
  initUnionData(): void {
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
    this.upUnionMainUIRedAc();
  }

  /** The alliance's button and window show their red points anew. */
  upUnionMainUIRedAc(): void {
    CGame.dispatchEvent(e.e10019);
    CGame.dispatchEvent(e.e33016);
  }
}

/** The name is how the own alliance is known. */
function takeBase(base: GangDataBase): void {
  App.F.setGangDataBase(base);
  App.F.setFamilyName(base.Name);
  App.P.setGangId(base.GangId);
  App.P.setGangCode(base.Code);
  CGame.dispatchEvent(e.e33016);
}

function askForAll({ GangId, Name: GangName, OwerName }: GangDataBase): void {
  // A leader doesn't follow his own invitation.
  const isLeader = App.P.getName() === OwerName;
  if (isLeader && App.P.getGangInfo()?.MoveCityOneFlag === 0) UnionMgr.it().C2SGangMoveCityOneFlag(1);
  Net.sendMsg('C2S_GangMemInfo', { GangName });
  Net.sendMsg('C2S_GDShopList', {});
  Net.sendMsg('C2S_GangSkillList', {});
  Net.sendMsg('C2S_GangApplyList', { GangName });
  Net.sendMsg('C2S_GangMemberList', { GangId, Flag: 0 });
  Net.sendMsg('C2S_GangGiftList', {});
  Net.sendMsg('C2S_GangLandInfo', {});
  Net.sendMsg('C2S_GangIronInfo', {});
  Net.sendMsg('C2S_GangBagInfo', {});
  Net.sendMsg('C2S_TreasureList', {});
  Net.sendMsg('C2S_MusterUpdate', {});
  Net.sendMsg('C2S_GLRedBag', { GangName });
  Net.sendMsg('C2S_GLWish', {});
  Net.sendMsg('C2S_GangRHQuery', { Flag: '' });
  Net.sendMsg('C2S_GangAuctionGet', {});
  Net.sendMsg('C2S_GangBox', {});
  Net.sendMsg('C2S_GangPagodaInfo', {});
  Net.sendMsg('C2S_GangHelpList', {});
  service('MingChenMgr')?.sendQueryMCApply();
}
