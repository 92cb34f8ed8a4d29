// The player's profile: his name and looks, skins, buffs, talents and the skills that he uses himself.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import type { Flag, PlayerCollegeSelType } from '#protocol/index';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import { manager } from '../manager';
import { tell } from '../tell';

const NAME_REFUSED = 50505;
const HEAD_REFUSED = 20326;
const PLACE_REFUSED = 20327;
const SEX_REFUSED = 20328;
const SKIN_IS_YOURS = 51616;

/** Tabs of the profile: skins of the city and of marches. */
const SKIN_TABS = [0, 4] as const;

/** `Type` of skills that play a movie in the city. */
const CITY_SKILL = 5;

const NOTHING_LEARNT = { Name: '', UsePoint: 0 };

function tellSkins(): void {
  for (const tab of SKIN_TABS) CGame.dispatchEvent(e.e63000, tab);
  CGame.dispatchEvent(e.e63001);
  CGame.dispatchEvent(e.e10007);
}

/** All talents of a tree that the points allow, or one level. */
const enum Learn {
  All = 1,
  One = 2,
}

export const RoleInfoMgr = manager(
  'RoleInfoMgr',
  {
    S2C_ReName({ Ret, Name = '', ReName = 0 }) {
      if (Ret !== 1) return tell(NAME_REFUSED);
      App.P.setRoleName(Name);
      App.P.setReName(ReName);
      CGame.dispatchEvent(e.e11002, Name);
      ChannelMgr.it().renamed();
    },
    S2C_ReHead({ Ret, Head = '' }) {
      if (Ret !== 1) return tell(HEAD_REFUSED);
      App.P.setHead(Head);
      CGame.dispatchEvent(e.e63004, Head);
    },
    S2C_RePlace({ Ret, Pos = '', RePlace = 0 }) {
      if (Ret !== 1) return tell(PLACE_REFUSED);
      App.P.setPlace(Pos);
      App.P.setRePlace(RePlace);
      CGame.dispatchEvent(e.e63003, Pos);
    },
    S2C_Sex({ Ret, Sex = 0, ReSex = 0 }) {
      if (Ret !== 1) return tell(SEX_REFUSED);
      App.P.setRoleSex(Sex);
      App.P.setReSex(ReSex);
      CGame.dispatchEvent(e.e63002, Sex);
    },

    S2C_BuffUp({ BuffObj }) {
      if (BuffObj) App.P.getCityBuff().setData(BuffObj);
      CGame.dispatchEvent(e.e15001);
    },
    S2C_BuffDel({ CId = 0 }) {
      App.P.getCityBuff().delData(CId);
      CGame.dispatchEvent(e.e15001);
    },

    // Skins
    S2C_Castle({ Castle = { CId: 0, MCId: 0 } }) {
      App.P.setCastle(Castle);
      App.P.setCastleInfo_2();
      tellSkins();
      CGame.dispatchEvent(e.e20021);
    },
    S2C_ToCastle({ Ret, CastleInfo }) {
      if (Ret !== 1 || !CastleInfo) {
        console.warn(Ret === 2 ? '激活皮肤道具不足' : '皮肤激活失败');
        return;
      }
      App.P.setCastleInfo(CastleInfo);
      tellSkins();
      tell(SKIN_IS_YOURS);
    },
    S2C_CastleState({ Ret }) {
      if (Ret === 1) {
        App.P.setCastleInfo_2();
        tellSkins();
      } else console.warn('皮肤穿戴或者卸下');
      CGame.dispatchEvent(e.e20021);
    },
    S2C_NotiyCastle({ State, CastleInfo }) {
      if (!CastleInfo) return;
      if (State === 1) App.P.setCastleInfo(CastleInfo);
      if (State !== 2) return;
      App.P.removeCastleInfo(CastleInfo.CId);
      tellSkins();
      CGame.dispatchEvent(e.e20021);
    },

    // Talents
    S2C_PlayerCollegeLearn(reply) {
      if (reply.Ret !== 1) return;
      App.P.getPlayerSkillData().updateTalentCollege(reply);
      CGame.dispatchEvent(e.e15003, reply.Idx ?? 0);
    },
    S2C_PlayerCollegeActivate({ Ret, Tree = NOTHING_LEARNT }) {
      if (Ret === 1) CGame.dispatchEvent(e.e15003, App.P.getPlayerSkillData().addTalentTree(Tree));
    },
    S2C_PlayerCollegeReset({ Ret, Idx = 0, Tree = NOTHING_LEARNT }) {
      if (Ret !== 1) return;
      App.P.getPlayerSkillData().updateTalentTree(Idx, Tree);
      CGame.dispatchEvent(e.e15003, Idx);
    },
    S2C_PlayerCollegeReName({ Ret, Idx = 0, Name = '' }) {
      if (Ret !== 1) return;
      App.P.getPlayerSkillData().updateTalentName(Idx, Name);
      CGame.dispatchEvent(e.e15003, Idx);
    },
    S2C_PlayerCollegeSel({ Ret, Type = 0, Idx = 0 }) {
      if (Ret !== 1) return;
      App.P.getPlayerSkillData().updateCurrentTalentIdx(Type, Idx);
      CGame.dispatchEvent(e.e15004);
    },

    // Skills
    S2C_PlayerCollegeUse({ Ret, CId = 0 }) {
      const talent = Ret === 1 ? csvMgr.getDataById('PlayerCollege', CId) : null;
      const skill = talent && csvMgr.getDataById('PlayerBuff', talent.PlayerBuff);
      if (skill?.Type !== CITY_SKILL || !App.M) return;
      if (App.M.IsInCityMap) {
        CGame.ui.hidePanelByName('PlayerSkillListPanel');
        CGame.dispatchEvent(e.e20101);
        return;
      }
      App.M.setAutoDispatchEvent?.(e.e20101);
      CGame.map?.ChangeSceneView(CMapIndex.CITY_MAP);
    },
    S2C_PlayerBuffUp({ PlayerBuffObj }) {
      if (PlayerBuffObj) App.P.getPlayerSkillData().updatePlayerSkillInfo(PlayerBuffObj);
      CGame.dispatchEvent(e.e15002);
    },
    S2C_PlayerBuffDel({ CId = 0 }) {
      App.P.getPlayerSkillData().clearPlayerSkillInfo(CId);
      CGame.dispatchEvent(e.e15002);
    },
  },
  {
    sendReName: (Name: string) => Net.askAlone('C2S_ReName', { Name }),
    sendSex: (sex: number) => Net.askAlone('C2S_Sex', { Sex: Number(sex) }),
    sendRePlace: (Pos: string) => Net.askAlone('C2S_RePlace', { Pos }),
    sendReHead: (Head: string) => Net.ask('C2S_ReHead', { Head }),

    /** A row of table CastleCost. */
    C2SToCastle: (offerId: number) => Net.askAlone('C2S_ToCastle', { ConfId: Number(offerId) }),
    C2SCastleState: (skinId: number, isWorn: Flag) =>
      Net.askAlone('C2S_CastleState', { ConfId: Number(skinId), State: isWorn }),

    sendPlayerCollegeLearn: (tree: number, talentId: number, all: boolean) =>
      Net.askAlone('C2S_PlayerCollegeLearn', { CId: talentId, Idx: tree, Type: all ? Learn.All : Learn.One }),
    sendPlayerTalentActivate: () => Net.ask('C2S_PlayerCollegeActivate', {}),
    sendPlayerCollegeUse: (talentId: number) => Net.ask('C2S_PlayerCollegeUse', { CId: talentId }),
    sendPlayerCollegeReset: (tree: number) => Net.ask('C2S_PlayerCollegeReset', { Idx: tree }),
    sendPlayerCollegeChange: (Type: PlayerCollegeSelType, tree: number) =>
      Net.askAlone('C2S_PlayerCollegeSel', { Type, Idx: tree }),
    sendPlayerCollegeReName: (tree: number, Name: string) =>
      Net.ask('C2S_PlayerCollegeReName', { Idx: tree, Name }),
  },
);
