// What windows are opened with for their pictures, when they show one thing of many: the first that the player has.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row, TableName } from '#core/tables/Tables';
import { ActivityData } from '#data/activities/ActivityData';
import type { Entry } from '#data/activities/entries';
import { AwardData } from '#data/items/AwardData';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { cardOf } from '#map/world/cards';
import type { ItemPair } from '#protocol/common';
import { ArmType, type ChapterObj } from '#protocol/records/battle';
import { BuildType, type CaptureObj, type MainCityObj } from '#protocol/records/city';
import { HeroTJ_TagType } from '#protocol/records/hero';
import { NewShopType } from '#protocol/records/item';
import { MailFlag } from '#protocol/records/mail';
import { MapObjType } from '#protocol/records/world';
import { ItemId } from '#protocol/samples/items';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { ItemUseExtendType, ResBoxType } from '#types/cdef/items';
import { TalentChangeType } from '#types/cdef/screens';
import { MemberListFor } from '#types/cdef/social';
import { FunOpenType } from '#types/features';
import { ItemTipType, TipType } from '#ui/common/CommonTip';
import type { WindowArgs, WindowName } from '#ui/framework/UIWindow';

/** Rows of tables. */
const RULES = 10_027;
const CHANCELLOR = 2;

const user = () => App.P.getUserData();
const first = <T>(records: Readonly<Record<string, T>> | undefined): T =>
  Object.values(records ?? {})[0] as T;
const row = <Name extends TableName>(table: Name): Row<Name> => first(csvMgr.getCsvData(table) ?? {});
const hero = (): number => user()?.Hero?.List?.[0]?.Id ?? 0;
const units = (): MainCityObj[] => Object.values(user()?.MainCity?.List ?? {});
const building = (type: BuildType): MainCityObj | undefined =>
  units().find(
    ({ Type, CId }) => Type === MapObjType.Build && csvMgr.getDataById('Build', CId)?.Type === type,
  );
const palace = (): number => building(BuildType.MainCity)?.CId ?? 0;
const camp = (): string => building(BuildType.InfantryCamp)?.Id ?? '';
const ground = (): string => building(BuildType.InfantryGround)?.Id ?? '';
/** A building that guards hold. */
const guarded = (): ChapterObj => {
  const areas = Object.values(csvMgr.getCsvData('Chapter') ?? {});
  const CId = areas.find(({ BuildId }) => listCell(BuildId).length > 0)?.Id ?? 0;
  return { CId, Pos: { X: 0, Y: 0 }, Stage: 0 };
};
const unhatched = (): Row<'GodBeast'> =>
  Object.values(csvMgr.getCsvData('GodBeast') ?? {}).find(({ Id }) => !user()?.GodBeast?.List?.[Id]) ??
  row('GodBeast');
/** Some that goes on. */
const research = (): number =>
  Object.values(user()?.College?.List ?? {}).find(({ CId }) => csvMgr.getDataById('College', CId)?.NextId)
    ?.CId ?? 0;
const captive = (): CaptureObj => first(user()?.Capture?.List);
const worn = (): string =>
  user()
    ?.EquipMod?.Equips?.flat()
    .find(({ Id }) => Id)?.Id ?? '';

const activity = (page: ActivityPage, group = ActivityGroup.Hub): Entry =>
  ActivityData.it().getUITypeAllAcData(group, page)[0] as Entry;

const idOf = (page: ActivityPage): string => activity(page).serverData.Id;

const GOODS: ItemPair[] = [[ItemId.SpeedUp5Min, 3]];

const unitOf = (is: (unit: WorldMapUnitData) => boolean): WorldMapUnitData | undefined =>
  [...CMapData.it().getWorldUnits().values()].find(is);

const SAMPLES: { readonly [Name in WindowName]?: () => WindowArgs<Name> } = {
  ArmyBuildInfoPanel: () => [camp()],
  BigWheelWnd: () => [activity(ActivityPage.BigWheel, ActivityGroup.BigWheels)],
  BeatQueenCheckRankWnd: () => [0, idOf(ActivityPage.BeatTheQueen)],
  DivinationBuyWnd: () => [activity(ActivityPage.Divination)],
  DivinationCheckAwardWnd: () => [activity(ActivityPage.Divination)],
  DivinationChooseAwardWnd: () => [activity(ActivityPage.Divination)],
  DivinationRankWnd: () => [activity(ActivityPage.Divination)],
  HeroKeepAwardViewPanel: () => [activity(ActivityPage.HeroCards)],
  HeroKeepTaskPanel: () => [activity(ActivityPage.HeroCards)],
  KMBuyLevelPanel: () => [activity(ActivityPage.LevelPass)],
  LeapGiftWnd: () => [activity(ActivityPage.LeapGift, ActivityGroup.LeapGifts)],
  PowerRankCheckAwardWnd: () => [idOf(ActivityPage.PowerRank)],
  RedBlueGetAwardPanel: () => [1, GOODS],
  RedBluePayPanel: () => [activity(ActivityPage.RedBlue)],
  TeamTaskCheckAwardWnd: () => [idOf(ActivityPage.TeamTask), 2],
  TopKingAwardPanel: () => [activity(ActivityPage.TopKing)],
  ZQJZCheckRankWnd: () => [0, idOf(ActivityPage.BestRuler10)],

  BuildInfoPanel: () => [palace()],
  BuildUpgradePanel: () => [palace()],
  SchoolYardArmyInfoPanel: () => [first(user()?.MainCity?.Square).CId],
  SchoolYardCompNewPanel: () => [ground()],
  SchoolYardEditPanel: () => [ground()],
  SchoolYardNewPanel: () => [ground()],

  HeroFragmentExchangePanel: () => [hero()],
  HeroGetNewPanel: () => [hero()],
  HeroInfoMainWnd: () => [hero()],
  HeroPubViewAwardPanel: () => [1],
  HeroSkillUpgradeLevelPanel: () => [hero(), 0],
  HeroSkillLearnPanel: () => [2],
  HeroStrategyWnd: () => [hero()],
  HeroTJTypeAwardListWnd: () => [HeroTJ_TagType._1],
  HeroTJTypeInfoListWnd: () => [HeroTJ_TagType._1],
  HeroUpgradeStarResultPanel: () => [hero(), 1, 2],
  HeroUpgradeLevelPanel: () => [1, hero()],
  GodBeastSelectPanel: () => [0],
  GodBeastRaiseWnd: () => [first(user()?.GodBeast?.List).CId],
  FightHeroSelectPanel: () => [Kind.Type_3_City, 1, 0, []],
  FightTeamPlanWnd: () => [Kind.TYPE_26_BattleTeamEdit, 1],

  CollegeUpgradeWnd: () => [research()],
  CollegeInstertPartWnd: () => [ArmType.Infantry, 0, []],
  PlayerCollegeUpgradePanel: () => [0, row('PlayerCollege').Id],
  PlayerTalentRenamePanel: () => [1],
  PlayerUpgradePanel: () => [9, 12],
  RoleBuildSkinWnd: () => [first(user()?.CastleInfos).CId],
  EquipChangeWnd: () => [worn()],
  EquipCollegeUpgradePanel: () => [1],
  EquipSkillUpgradeWnd: () => [worn()],
  EquipSlotUpgradeWnd: () => [ArmType.Infantry, 0],
  EquipSelectFactorPanel: () => [false],
  ComEquipAppraisePanel: () => [worn()],
  ComEquipGetNewPanel: () => [worn()],
  ComEquipInfoPanel: () => [worn()],

  BuildUnlockInfoPanel: () => [first(user()?.Chapter?.List) ?? guarded()],
  CaptureArmyInfoPanel: () => [captive().Obj.UId],
  CaptureBuildInfoPanel: () => [captive().Obj.UId],
  CaptureChangeMoneyPanel: () => [captive()],
  CaptureOccupyInfoPanel: () => [captive().Obj],
  CommonNewBuildPanel: () => [MapObjType.Build, palace()],
  GodBeastUnlockPanel: () => [unhatched()],
  HeroSkillForgetPanel: () => [hero(), 0],
  MailContentWnd: () => [MailFlag.Battle, 'fight'],
  // Holds what MailContentWnd has fetched before it.
  MailViewContentWnd: () => [App.P.getMailData().getMailByID('fight') as MailInfoData],
  CheckUnionBaseInfoWnd: () => [null, App.P.getGangId()],
  FriendPrivateChatWnd: () => [captive().Obj.UId, captive().Obj.UName],
  FriendsApplyWnd: () => [captive().Obj.UId],
  ManagementJobUnionWnd: () => [first(App.F.getMyFamilyMemberList() ?? {})],
  ChooseJobUnionWnd: () => [first(App.F.getMyFamilyMemberList() ?? {})],
  UnionMemberListWnd: () => [MemberListFor.Looking, App.P.getGangId()],
  UnionDonateWnd: () => [row('GangScienceListUI').Id, row('GangScienceListUI')],
  UnionSendRedBagWnd: () => [row('GangRed')],

  CommonAccessPanel: () => [ItemId.SpeedUp5Min],
  CommonBuyPanel: () => [row('NewShop').Id],
  CommonGetRewardPanel: () => [GOODS],
  ComCheckAwardWnd: () => [GOODS],
  TipAwardPanel: () => [GOODS],
  TipItemPanel: () => ['', ItemTipType.ITEM_TIP_TYPE_0, [new AwardData(ItemId.SpeedUp5Min, 3)]],
  TipPanel: () => [{ text: 'To battle?', type: TipType.TIP_TYPE_2 }],
  CommonFunOpenUnlockPanel: () => [[FunOpenType.TYPE_1004]],
  CommonItemSelectPanel: () => [ItemId.CasketOfChoice],
  CommonItemUsePanel: () => [ItemId.SpeedUp5Min],
  CommonNewArmyPanel: () => [first(user()?.MainCity?.Square).CId],
  CommonItemUseExtendPanel: () => [ItemUseExtendType.STRENGTH],
  CommonTalentSelectPanel: () => [TalentChangeType.Type_1_CityDefineTalent],
  ExchangeShopPanel: () => [NewShopType._9],
  FightTeamReNamePanel: () => [1],
  TeamTreasureDemandWnd: () => [{ itemCfgID: ItemId.TreasureMap }],
  CommonMergeBuyPanel: () => [ItemId.SpeedUp5Min],
  CommonResourceInfoPanel: () => [ResBoxType.WOOD],
  ComRuleWnd: () => [RULES],
  EmperorOfficialWnd: () => [unitOf(({ type }) => type === MapObjType.EmperorCity)?.objId ?? ''],
  EmperorOfficeInfoWnd: () => [CHANCELLOR],
  MoveCityWnd: () => [0],
};

/** Cards of the world tell about something around the player. */
function cardSample(card: string): readonly unknown[] {
  const unit = unitOf((one) => cardOf(one) === card);
  return unit ? [CGame.uiStageWidth / 2, CGame.uiStageHeight / 2, unit.objId, unit.type] : [];
}

export function sampleOf(name: string): readonly unknown[] {
  const samples: { readonly [name: string]: (() => readonly unknown[]) | undefined } = SAMPLES;
  return samples[name]?.() ?? cardSample(name);
}
