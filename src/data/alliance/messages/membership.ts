// Membership in an alliance: joining, leaving, and asking for all that a member should know.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { Net } from '#core/net/Net';
import { ConstChatType, type GangDataBase, GangEvent, type GangMember } from '#protocol/index';
import { e } from '#types/events';
import { ChatData } from '../../chat/ChatData';
import type { Topic } from '../../manager';

/** `Ret` of an application: the player is in at once. */
const JOINED = 7;

export const membership = {
  handlers: {
    S2C_NotiyGang({ GangId = 0, GangName = '', GangCode = '' }) {
      const isNew = GangId !== App.P.getGangId();
      App.P.setGangId(GangId);
      App.P.setGangCode(GangCode);
      App.F.setFamilyName(GangName);
      if (GangId === 0) initUnionData();
      else if (isNew) membership.requests.C2SGangShow(GangId);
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
      if (Ret === 1) leave();
    },
    S2C_GangSeverance({ Ret }) {
      if (Ret === 1) leave();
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
      if (GangId > 0 && GangId === App.P.getGangId()) {
        App.F.setMyFamilyMemberList(MemberMap);
        CGame.dispatchEvent(e.e68002, MemberMap);
      }
      CGame.dispatchEvent(e.e33029, reply);
    },
    S2C_NGangEvent({ Type }) {
      const GangName = App.F.getFamilyName();
      if (Type === GangEvent.Applications) Net.ask('C2S_GangApplyList', { GangName });
      else membership.requests.C2SGangShow(App.P.getGangId());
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
      Net.ask('C2S_GangMemberList', { GangId: App.P.getGangId(), Flag: 0 });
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
  },
  requests: {
    /** Of the player's own alliance the answer brings everything else. */
    C2SGangShow(id: number): void {
      Net.ask('C2S_GangShow', { GangId: id });
    },
    /** Asks for an alliance that suits a ruler of this level. */
    C2SRandomGang(level: number): void {
      Net.ask('C2S_RandomGang', { Level: level });
    },
    leave,
    initUnionData,
    upUnionMainUIRedAc,
  },
} satisfies Topic;

function leave(): void {
  App.P.setGangId(0);
  App.P.setGangCode('');
  App.F.setFamilyName('');
  initUnionData();
}

/** The player isn't a member any more. */
function initUnionData(): void {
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
  upUnionMainUIRedAc();
}

/** The alliance's button and window show their red points anew. */
function upUnionMainUIRedAc(): void {
  CGame.dispatchEvent(e.e10019);
  CGame.dispatchEvent(e.e33016);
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
  service('MingChenMgr')?.sendQueryMCApply();
}
