// What windows are opened with for their pictures, when they show one thing of many: the first that the player has.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row, TableName } from '#core/tables/Tables';
import { ActivityData } from '#data/activities/ActivityData';
import type { Entry, Leaf } from '#data/activities/entries';
import { ZQWZData } from '#data/activities/ZQWZData';
import { type Lot, lotsOf } from '#data/alliance/auctionLots';
import { BagSortData } from '#data/bag/BagSortData';
import { type Decree, decrees } from '#data/emperor/tables';
import { chapters } from '#data/expedition/checkpoints';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { AwardData } from '#data/items/AwardData';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { MilestoneData } from '#data/milestones/MilestoneData';
import { AppointData } from '#data/posts/AppointData';
import { TodayActData } from '#data/records/TodayActData';
import type { Candidate } from '#features/emperor/candidates';
import { LineUpOf } from '#features/expedition/lineUps';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { cardOf } from '#map/world/cards';
import type { ItemPair } from '#protocol/common';
import type { GameReplies } from '#protocol/index';
import { ActivitySwitchType } from '#protocol/records/activity';
import { ArmType, type ChapterObj } from '#protocol/records/battle';
import { BuildType, type CaptureObj, type MainCityObj } from '#protocol/records/city';
import { HeroTJ_TagType } from '#protocol/records/hero';
import { Item_Type, NewShopType } from '#protocol/records/item';
import { MailFlag, type PVPBase } from '#protocol/records/mail';
import type { RankData } from '#protocol/records/player';
import type { PlayerCard } from '#protocol/records/social';
import { MapObjType } from '#protocol/records/world';
import { ItemId } from '#protocol/samples/items';
import { CrossWar1Kill, Pub } from '#protocol/supplement/numbers';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { ItemUseExtendType, ResBoxType } from '#types/cdef/items';
import { TalentChangeType } from '#types/cdef/screens';
import { MemberListFor } from '#types/cdef/social';
import { WPlaceType } from '#types/cdef/world';
import { FunOpenType } from '#types/features';
import { ItemTipType, TipType } from '#ui/common/CommonTip';
import { Content } from '#ui/common/dialogs/notes';
import type { WindowArgs, WindowName } from '#ui/framework/UIWindow';

/** Rows of tables. */
const RULES = 10_027;
const CHANCELLOR = 2;
/** What has been drawn. */
const HEROES = 1;
/** Has talked with the player. */
const NEIGHBOUR = 50_001;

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
const heroData = (place: number): HeroInfoData =>
  App.P.getHeroData().getDataByID(user()?.Hero?.List?.[place]?.Id ?? 0) as HeroInfoData;
const captive = (): CaptureObj => first(user()?.Capture?.List);
/** His card, as the server tells it. */
const cardOfCaptive = (): PlayerCard => {
  const { UId, UName, ULv, UHead, UPower, GId, GName, GCode } = captive().Obj;
  const ruler = { FriendId: UId, FriendName: UName, HeadId: UHead, Identity: ULv, Power: UPower, OffLine: 0 };
  return {
    ...ruler,
    GangId: GId,
    GangName: GName,
    GangCode: GCode,
    Vip: 12,
    Area: '',
    SvrId: user()?.ServerId ?? 0,
  };
};
const ranked = (): RankData => {
  const { UId, UName, UHead, UPower, GId, GName, GCode } = captive().Obj;
  return { U: UId, H: UHead, N: UName, V: UPower, I: 12, G: GId, J: GName, C: GCode };
};
const candidate = (): Candidate => {
  const { UId, UName, UHead, UPower, GCode } = captive().Obj;
  const jobs = { emperorJob: -1, gangJob: -1 };
  return { playerId: UId, nameStr: UName, headStr: UHead, powerStr: UPower, gangCode: GCode, ...jobs };
};
const allianceOfCaptive = () => {
  const { GId, GName, GCode, UHead } = captive().Obj;
  return { Ret: 1, GangId: GId, GangName: GName, GangCode: GCode, OwnerHead: UHead };
};
const sideOfCaptive = (): PVPBase => {
  const { UId, UName, UHead, ULv, GCode } = captive().Obj;
  return { UId, Name: UName, Head: UHead, Lv: ULv, Code: GCode };
};
const streak = (): GameReplies['S2C_CW1Kill'] => ({
  Flag: 0,
  Type: CrossWar1Kill.Att,
  AttU: captive().Obj.UId,
  DefU: NEIGHBOUR,
  AttN: captive().Obj.UName,
  DefN: captive().Obj.UName,
  AttP: { X: 1, Y: 1 },
  DefP: { X: 1, Y: 1 },
  Num: 10,
});
const cityMilestone = (): number =>
  MilestoneData.it()
    .getMilestoneAllArrayCfgData()
    .find(({ cfg }) => MilestoneData.it().isOfCities(cfg.Id))?.cfg.Id ?? 0;
const lot = (): Lot =>
  lotsOf([
    {
      AuctionId: 1,
      ShopItem: GOODS,
      StartPrice: [[ItemId.Jade, 100]],
      BuyPrice: [[ItemId.Jade, 12_345]],
      End: 0,
      EndTime: CGame.time.serverTime + 3600,
    },
  ]).all[0] as Lot;
const inCalendar = (): TodayActData =>
  Object.assign(new TodayActData(), {
    name: captive().Obj.GName,
    desc: captive().Obj.GName,
    awards: [ItemId.SpeedUp5Min],
    startTime: CGame.time.serverTime,
  });
const worn = (): string =>
  user()
    ?.EquipMod?.Equips?.flat()
    .find(({ Id }) => Id)?.Id ?? '';

const activity = (page: ActivityPage, group = ActivityGroup.Hub): Entry =>
  ActivityData.it().getUITypeAllAcData(group, page)[0] as Entry;

const idOf = (page: ActivityPage): string => activity(page).serverData.Id;
/** Of the seven days. */
const market = (): Leaf =>
  ActivityData.it().leafOf(
    csvMgr.getDataBy('ActivitySwitch', { ActivityType: ActivitySwitchType.Vip }) as Row<'ActivitySwitch'>,
  ) as Leaf;

const GOODS: ItemPair[] = [[ItemId.SpeedUp5Min, 3]];

const unitOf = (is: (unit: WorldMapUnitData) => boolean): WorldMapUnitData | undefined =>
  [...CMapData.it().getWorldUnits().values()].find(is);

const fortress = (): string => unitOf(({ type }) => type === MapObjType.DarkFortress)?.objId ?? '';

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
  SevenDayExChangeWnd: () => [market()],
  TeamTaskTipPanel: () => [
    {
      TeamID: '',
      SwitchId: idOf(ActivityPage.TeamTask),
      SUId: NEIGHBOUR,
      SUName: captive().Obj.UName,
      SULv: 99,
    },
  ],
  TeamTaskCheckAwardWnd: () => [idOf(ActivityPage.TeamTask), 2],
  TopKingAwardPanel: () => [activity(ActivityPage.TopKing)],
  ZQJZCheckGetJiFengWnd: () => [first(ZQWZData.it().getZQWZBestOwnerData(idOf(ActivityPage.BestRuler10)))],
  ZQJZCheckRankWnd: () => [0, idOf(ActivityPage.BestRuler10)],

  CreateBuildOneKeyPanel: () => [building(BuildType.House)?.CId ?? 0, [{ X: 1, Y: 1 }]],
  BuildInfoPanel: () => [palace()],
  BuildUpgradePanel: () => [palace()],
  SchoolYardArmyInfoPanel: () => [first(user()?.MainCity?.Square).CId],
  SchoolYardCompNewPanel: () => [ground()],
  SchoolYardEditPanel: () => [ground()],
  SchoolYardNewPanel: () => [ground()],

  ComCheckHeroAttribInfoPanel: () => [heroData(0)],
  ComCheckHeroAttribInfoComPareWnd: () => [{ oldData: heroData(0), newData: heroData(1) }],
  AppointSelectPanel: () => [
    { post: first(AppointData.it().getAllAppointIdData()), slots: [{ isOpen: true, hero: null }] },
    0,
  ],
  OneKeyAppointWnd: () => [{ oldData: {}, newData: user()?.Appoints ?? {} }],
  HeroGetAwardPanel: () => [HEROES, Pub.Normal, [new AwardData(ItemId.SpeedUp5Min, 3)], new Map()],
  HeroFragmentExchangePanel: () => [hero()],
  HeroGetNewPanel: () => [hero()],
  HeroGetNewSkillPanel: () => [
    [{ SId: heroData(0).lstSkills[0]?.cfgID ?? 0, SNum: 1, MId: ItemId.SpeedUp5Min, MNum: 3 }],
  ],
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
  CollegeArmyUpgradeWnd: () => [research()],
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
  CheckUnionBaoLeiWnd: () => [
    { gangLangInfo: { CId: row('GangBuild').Id, Pos: { X: 1, Y: 1 }, Time: 0, Exp: 0 } },
  ],
  CommonNewBuildPanel: () => [MapObjType.Build, palace()],
  GodBeastUnlockPanel: () => [unhatched()],
  HeroSkillForgetPanel: () => [hero(), 0],
  MailContentWnd: () => [MailFlag.Battle, 'fight'],
  MailHeroInfoWnd: () => [{ Id: hero(), Lv: 99, Star: 5 }],
  MailPlayerInfoWnd: () => [{ Base: sideOfCaptive(), Hero: [{ Id: hero(), Lv: 99, Star: 5 }] }],
  // Holds what MailContentWnd has fetched before it.
  MailViewContentWnd: () => [App.P.getMailData().getMailByID('fight') as MailInfoData],
  CheckUnionBaseInfoWnd: () => [null, App.P.getGangId()],
  FriendPrivateChatWnd: () => [NEIGHBOUR, captive().Obj.UName],
  FriendsApplyWnd: () => [captive().Obj.UId],
  RankPlayerInfoWnd: () => [cardOfCaptive()],
  PassZhenRongWnd: () => [NEIGHBOUR, ranked()],
  RandomJoinUnionWnd: () => [allianceOfCaptive()],
  ManagementJobUnionWnd: () => [first(App.F.getMyFamilyMemberList() ?? {})],
  ChooseJobUnionWnd: () => [first(App.F.getMyFamilyMemberList() ?? {})],
  UnionMemberListWnd: () => [MemberListFor.Looking, App.P.getGangId()],
  UnionDonateWnd: () => [row('GangScienceListUI').Id, row('GangScienceListUI')],
  UnionSendRedBagWnd: () => [row('GangRed')],

  EmperorResDistributionWnd: () => [candidate()],
  EmperorStrategyWnd: () => [decrees()[0] as Decree],
  ExpeditionCheckFightInfoWnd: () => [LineUpOf.checkType_cfg, first(chapters()).sortChapterData],
  MilestoneRankWnd: () => [{ Ret: 1, Id: 1, UserRank: [ranked()], GangRank: [] }],
  CSScuffleVictoryPanel: () => [{ CId: row('CrossWar').Id, List: [ranked(), ranked()] }],
  CSScuffleNoticeSelfPanel: () => [streak()],
  CSScuffleNoticeFullPanel: () => [streak()],
  CheckMiliestoneMcRankWnd: () => [{ Ret: 1, Id: cityMilestone(), UserRank: [], GangRank: [] }],

  CommonAccessPanel: () => [ItemId.SpeedUp5Min],
  CommonBuyPanel: () => [row('NewShop').Id],
  CustomBuyPanel: () => [0, 0, 5, row('GDShop'), 0, { DShopId: row('GDShop').Id, DShopOdd: 100, DNum: 5 }],
  AuctionPriceBuyPanel: () => [lot()],
  ComMyAuctionWnd: () => [lot()],
  CommonGetRewardPanel: () => [GOODS],
  ComCheckAwardWnd: () => [GOODS],
  ComCheckAwardWnd_2: () => [GOODS],
  TipAwardPanel: () => [GOODS],
  TipContentPanel: () => [{ x: 200, y: 400 }, Content.Item, { cId: ItemId.SpeedUp5Min }],
  ComCheckJinDuWnd: () => [
    {
      titleStr: 'Jigsaw',
      minTitleStr: 'Win battles',
      desStr: 'Win battles against bandits',
      progressBarValue: 12_345,
      progressBarMaxValue: 100_000,
      progressBarDes: '12345/100000',
      awardData: GOODS,
      jumpId: 1,
    },
  ],
  TodayActivityInfoPanel: () => [inCalendar()],
  CheckCalendarInfoWnd: () => [inCalendar()],
  TipItemPanel: () => ['', ItemTipType.ITEM_TIP_TYPE_0, [new AwardData(ItemId.SpeedUp5Min, 3)]],
  TipPanel: () => [{ text: 'To battle?', type: TipType.TIP_TYPE_2 }],
  CommonFunOpenUnlockPanel: () => [[FunOpenType.TYPE_1004]],
  ResourceOneKeyWnd: () => [0, App.P.getBagData().getItemsByType([new BagSortData(Item_Type.Box)])],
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
  WorldBuildCostPanel: () => [
    { type: WPlaceType.GangBuild, cfgId: row('GangBuild').Id, xTile: 1, yTile: 1, unitId: '' },
  ],
  WorldCheckDarkFortressInfoPanel: () => [fortress()],
  WorldDarkFortressEarningsPanel: () => [fortress()],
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
