// What the game allows, costs and gives: every accessor of the settings file "Global_json", with its key and type.
// Times are in seconds and odds in ten-thousandths unless a line says otherwise.
import type { ItemPair } from '#protocol/index';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { LMgr } from '../language/LMgr';
import { cost, entry, items, lastEntry, number, numbers, read, rows, texts } from './settings';

/**
 * The file prices speed-ups in cash per minute, while callers want the seconds that one cash buys,
 * so a minute is divided by the price: 3 cash a minute give 20 seconds, half a cash gives 120. A
 * price that is 0 or absent counts as 1 and gives 60, which keeps the division from yielding
 * infinity. The result isn't rounded: a price of 7 gives about 8.57, so callers that need whole
 * seconds or whole cash have to round themselves.
 */
const MINUTE = 60;

/** Seconds that one cash buys; the file says how much a minute costs. */
const secondsPerCash = (key: string) => (): number => MINUTE / (number(key)() || 1);

/** An item with how much of it is needed. */
const needed = (key: string) => (): { itemCfgID: number; amount: number } | null => {
  // The pair from the file becomes an object with named members, made anew at each call. Without
  // the setting the list is empty, both names are undefined and the answer is null; an id or an
  // amount of 0 gives null as well. So callers have to check for null before they read the item,
  // and a cost of zero pieces can't be told from no cost at all. With the sample file the pair
  // 110035 and 1 becomes itemCfgID 110035 with amount 1.
  const [itemCfgID, amount] = cost(key)();
  return itemCfgID && amount ? { itemCfgID, amount } : null;
};

/**
 * Compares the end of the player's card with the server's clock, so the clock of the device has no
 * say. The comparison is strict: with an end of 1000 the card counts at 999 and no longer at 1000.
 * Before there is a player the end is taken as 0, which is below any running server time, so the
 * answer is false and nothing throws. It's worked out at each call, because the card can end while
 * the game runs.
 */
const hasWeekCard = (): boolean => (service('Player')?.getWeekTime() ?? 0) > CGame.time.serverTime;

/**
 * The helpers run once, when the module loads, and leave a function for each name; the values come
 * from the settings in force when that function is called. So the module can be imported before
 * the file is there: until then numbers are 0 and lists are empty, unless a line gives another
 * fallback. Keys are plain strings that the compiler can't check against the file; the test beside
 * it calls every accessor with two zeros and reports keys that are absent. New accessors must
 * therefore bear such a call. Global spreads this object first, so a member of the same name there
 * would win.
 */
export const limits = {
  // ---- player ----------------------------------------------------------------------------------------------------
  getSeniorPlayerMainLv: number('SeniorPlayerMainLv'),
  getMaiDianDataMainLvData: numbers('MaiDianData.MainLvData'),
  getMaiDianDataPlayerData: numbers('MaiDianData.PlayerLvData'),
  getRoleInfoNameCost: cost('Role.NameCost'),
  getRoleInfoPosCost: cost('Role.PosCost'),
  getRoleInfoSexCost: cost('Role.SexCost'),
  getCoverDelLev: number('Role.CoverDelLv'),
  getStrengthRecoveryTime: number('Strength.RecoveryTime'),
  getSweepRecoveryTime: number('Sweep.RecoveryTime'),
  getVipExpItemId: number('VipExpItemId'),
  getMilestoneBuffId: number('Milestone.Buffid'),
  getDTaskOkMax: number('TaskDay.DTaskOkMax'),
  getMaxFriendPoint: number('FriendPoint.MaxNum'),
  getVisitBHelpArmNum: number('Visit.BHelpArmNum'),
  getVisitBHelpHosptialNum: number('Visit.BHelpHospitalNum'),
  getVisitBHelpCollegeNum: number('Visit.BHelpCollegeNum'),
  getVisitBHelpGodBeastNum: number('Visit.BHelpGodBeastNum'),
  getVisitMaxBCityAwardNum: number('Visit.BVisitAwardNum'),
  getVisitAwardNum: number('Visit.VisitAwardNum'),
  getInvationBindingAward: items('FriendInvation.BindingAward'),

  getTalentBaseName: read('PlayerCollege.Name', ''),
  /** By page. */
  getTalentActiveCost: items('PlayerCollege.ActivateCost'),
  getTalentChangeCost: cost('PlayerCollege.SelCost'),
  getTalentFreeVIPLev: number('PlayerCollege.SelVip'),
  getTalentResetCost: cost('PlayerCollege.ResetCost'),

  // ---- tutorial --------------------------------------------------------------------------------------------------
  getUnlockHUDGuideStepIndex: number('Guide.UnlockHUDStepIndex'),
  getUnlockMapTileStepIndex: number('Guide.UnlockMapTileStepIndex'),
  getHeroUnlockChapterIndex: number('Guide.HeroChapter'),
  /** Hero id, level, star and skill id. */
  getHeroUnlockChapterHeroInfo: numbers('Guide.HeroChapterHeroInfo'),
  getGuideSoftDelayTime: number('Role.GuideDelaySec'),
  getGuideHandLightShowTime: number('Role.GuideShowHandTime'),

  // ---- bag and shops ---------------------------------------------------------------------------------------------
  getBagMaxUseCount: number('Bag.MaxUseCount'),
  getBagMaxCompCount: number('Bag.MaxCompCount'),
  getBagMaxSellCount: number('Bag.MaxSellCount'),
  getMaxFastBuyCount: number('Bag.MaxFastBuyCount'),
  getVipArmPart: number('Bag.VipArmPart'),
  getBindingItemId: numbers('Token.BindingItemId'),
  getMagicalBoxArr: numbers('MagicalBox.BoxID'),
  getVideoShopUpdateNum: number('VideoShop.UpdateNum'),
  /** In cash, by the refreshes used today. */
  getTimeLimitShopRefreshCost: lastEntry<number>('Shop.ShopBuy', 0),

  // ---- city and troops -------------------------------------------------------------------------------------------
  /** Areas that are open in every city. */
  getMapDefaultUnlockIndex: numbers('Role.MapUnlock'),
  getRepairBtnMaxClickTime: number('Role.RepairBtnMaxClickTime'),
  /** Picture of a damaged building, by its size in tiles. */
  getCityMapBuilingResID: entry('Build.BuildingResID'),
  getPlayerCityMaxDefine: number('Defense.MaxDefense'),
  getTaxFreeNum: number('Tax.Num'),
  getTaxCash: number('Tax.Cash'),
  getTaxCostMaxNum: number('Tax.CostMaxNum'),
  getTaxLuck: number('Tax.Luck'),
  getTaxBei: numbers('Tax.Bei'),
  /** By `ResourceType`. */
  getResourceUnlockLev: entry('Collection.UnLockLev'),
  getResourceWeight: entry('Collection.Weight'),
  /** Movie of an army, by its type. */
  getArmsTypeAnimotionId: entry('Exercise.ArmType'),

  // Items that speed up, with the seconds they save.
  getCommonAddSpeedItems: items('ComAddSpeedItem'),
  getArmyFastItems: items('Build.ArmFastItem'),
  getArmyRecoveryFastItems: items('Hospital.FastItem'),
  getCollegeArmyFastItems: items('College.ArmEnhanceFastItem'),
  getArmyFastEMoneyCost: secondsPerCash('Build.ArmFastCash'),
  getArmyRecoveryFastEMoneyCost: secondsPerCash('Hospital.FastCash'),
  getCollegeArmyFastEMoneyCost: secondsPerCash('College.ArmEnhanceFastCash'),

  // Looks up by two indices, the army's row first and the slot within it second, both counted from
  // 0: army 2 and slot 3 read the fourth number of the third row, which is 6 in the sample file.
  // An army without a row and a slot beyond the row's end both give 0 instead of throwing, and so
  // does a file that isn't loaded. A 0 therefore doesn't tell whether the file says so or has no
  // such place.
  getCollegePartUnlockLevel: (army: number, slot: number): number =>
    rows<number>('College.ArmPart')()[army]?.[slot] ?? 0,

  // ---- heroes ----------------------------------------------------------------------------------------------------
  /** By big stars. */
  getHeroMaxLevelByStar: entry('Hero.HeroLevelLimit'),
  getHeroSkillMaxLevelByStar: entry('Hero.SkillLevelLimit'),
  /** By skill slot. */
  getHeroSkillUnlockLevel: entry('Hero.SkillLock'),
  /** By quality. */
  getHeroCommFragment: entry('Hero.HeroFragment'),
  getHeroSearchRate: entry('Hero.XFOdds'),
  /** Items with the experience that one gives. */
  getHeroUpgradeLevelItems: items('Hero.HeroLevel'),
  getHeroUpgradeSkillItems: items('Hero.SkillLevel'),
  /** A share of 1. */
  getHeroSkillForgetPer: number('Hero.SkillDelExpOdds'),

  /** Rows of table Attribute for war, development and support. */
  getHeroBaseAttrAdd: numbers('Hero.BaseAttrAdd'),
  // A hero's attribute divided by these multiplies what his level, skills and posts give.
  getHeroBaseAttrOdds: number('Hero.BaseAttrOdds', 1),
  getHeroSkillBaseAdds: number('Hero.BaseAttrOdds', 1),
  getHeroSkillFightAdds: number('Hero.BaseAttrOdds', 1),
  getHeroSkillBuffAdds: number('Hero.BaseAttrOdds', 1),
  getAppointSkillAdds: number('Hero.BaseAttrOdds', 1),
  getHeroExpeditionAdds: number('Hero.BaseAttrOdds', 1),

  getHeroPubNormalSingle: cost('Hero.LowOne'),
  getHeroPubNormalTen: cost('Hero.LowTen'),
  getHeroPubNormalFreeCount: number('Hero.LowNum'),
  getHeroPubNormalDayMaxCount: number('Hero.LowMax'),
  getHeroPubNormalLookCount: number('Hero.LowLook'),
  getHeroPubSpecialSingle: cost('Hero.HighOne'),
  getHeroPubSpecialTen: cost('Hero.HighTen'),
  getHeroPubSpecialDayMaxCount: number('Hero.HighMax'),
  getHeroPubSpecialLookCount: number('Hero.HighLook'),
  getHeroSkillPubSingle: cost('Hero.SkillLowOne'),
  getHeroSkillPubTen: cost('Hero.SkillLowTen'),
  getHeroSkillFreeCount: number('Hero.SkillLowNum'),
  getHeroSkillMaxCount: number('Hero.SkillLowMax'),
  getFriendPubOnceItems: cost('FriendPoint.One'),
  getFriendPubTenItems: cost('FriendPoint.Ten'),

  getHeroGiftAwards: items('Hero.GiftAward'),
  getHeroGiftTotalMoney: number('Hero.GiftTotalEmoney'),
  /** Text id of a tab's name, and its type. */
  getJBTypeName: texts('Hero.JBTypeName'),
  getTJTypeName: texts('Hero.TJTypeName'),
  getTJLowCost: items('HeroTJ.LowCost'),
  getHeroLookCost: items('HeroLook.Cost'),
  getHeroLookCostBuy: items('HeroLook.CostBuy'),
  getHeroLookResetCost: items('HeroLook.ResetCost'),
  getHeroLookResetCashNum: number('HeroLook.ResetCashNum'),

  // ---- equipment -------------------------------------------------------------------------------------------------
  getEPRecoveryTime: number('Equip.EnergySec'),
  getEquipCollegeResetCost: cost('Equip.ResetCost'),
  /** What a piece of each rough stone counts, by page. */
  getEquipStoneRatio: (page: number): readonly number[] => rows<number>('Equip.StoneRatio')()[page] ?? [],
  getEquipRoughStoneList: numbers('Equip.StoneId'),
  getEquipRoughStoneMaxUse: number('Equip.StoneUseMax'),
  getEquipSlotEnhanceExpMax: number('Equip.SlotEnhance'),
  getEquipSkillMaxLevel: number('Equip.SkillLvMax'),
  getEquipSkillUpgradeCost: items('Equip.SkillLvCost'),
  getEquipSkillAppraiseCost: items('Equip.SkillLookCost'),
  getEquipSkillSplitItems: items('Equip.SkillSplit'),

  // ---- divine beasts ---------------------------------------------------------------------------------------------
  getGodBeastOpenDay: number('GodBeast.OpenDay'),
  getGodBeastBuildCost: items('GodBeast.BuildCost'),
  getGodBeastRaiseBaseCount: number('GodBeast.EatBase'),
  getGodBeastRaiseFreeTimes: number('GodBeast.FreeEatNum'),
  /** A share of 1. */
  getGodBeastRaiseTenDis: number('GodBeast.Eat10Dis'),

  // ---- expedition and arena --------------------------------------------------------------------------------------
  getHangTime: number('Expedition.HangTime'),
  getHangTimeMax: number('Expedition.HangTimeMax'),
  getHangMinGetAwardDelayTime: number('Expedition.GetAwardDelayTime'),
  /** Picture from a number of seconds on. */
  getHangTimeIcon: texts('Expedition.HangTimeIcon'),
  /** By quality. */
  getHeroJianJun: entry('Expedition.HeroJianJun'),
  getJianJunAdd: number('Expedition.JianJunAdd'),
  /** So much for every so many levels or stars. */
  getHeroLvAdd: numbers('Expedition.HeroLvAdd'),
  getHeroStarAdd: numbers('Expedition.HeroStarAdd'),
  getFastNum: number('Expedition.FastNum'),
  /** By the sweeps made today. */
  getFastCost: items('Expedition.FastCost'),
  getExpeditionRecoveryTime: number('Expedition.RecoveryTime'),
  getRecruitCost: items('Expedition.RecruitCost'),
  getRentHeroNum: number('Expedition.RentHeroNum'),
  getRentHeroFree: number('Expedition.RentHeroFree'),
  getRentHeroBuyCost: items('Expedition.RentHeroBuyCost'),
  getArenaNum: number('Arena.ArenaNum'),
  getArenaCost: items('Arena.ArenaCost'),

  // ---- world map -------------------------------------------------------------------------------------------------
  getWorldMonsterBattleStrength: number('Strength.OneCost'),
  getWorldMonsterGroupBattleStrength: number('Strength.GroupBattleMonsterCost'),
  getWorldPVEMusterMaxCount: number('WorldMap.MaxPVEMusterCount'),
  getWorldSearchMonsterTypes: numbers('WorldMap.SearchMonsterType'),
  getWorldSearchResTypes: numbers('WorldMap.SearchResourceType'),
  getWorldMaxMonsterLevel: number('WorldMap.WorldMonsterMaxLevel'),
  getWorldMaxResourceLevel: number('WorldMap.WorldResourceMaxLevel'),
  getWorldSearchResDefaultLevel: number('WorldMap.WorldSearchResDefaultLev'),
  /** Items with the share of the way's time that one saves. */
  getWorldSpeedItemList: items('WorldMap.MarchFastItem'),
  getMarchReturnItem: needed('WorldMap.RecallCost'),
  /** Minutes. */
  getArmyGroupTimes: numbers('Family.MusterTime'),
  getRuinsTimes: numbers('Ruins.Time'),
  getRuinsActivitySkin: number('RuinsProbe.RunSkin'),
  getCaptureOccupyMaxTime: number('Capture.Time'),
  /** Least, most and step in percent. */
  getCaptureRansomRange: numbers('Capture.RansomRange'),

  // Bars of health of the world's bosses, and the percent that the last one stands for.
  getWorldSmallBossHpCount: () => numbers('DragonComing.SHp')()[0] ?? 0,
  // Count and percent lie in one list, the count at index 0 and the percent at index 1, so the
  // order in the file matters: a list of 5 and 20 means 5 bars and 20 percent. Each half falls
  // back to 0 by itself, so a list with the count alone still gives the count, with a percent of
  // 0. Whoever divides by one of them has to expect that 0.
  getWorldSmallBossHpPercent: () => numbers('DragonComing.SHp')()[1] ?? 0,
  // The big boss has a list of its own, laid out like the small one's. A change to one boss leaves
  // the other as it was, and a change of the layout has to be made in both lists and in all four
  // accessors.
  getWorldBigBossHpCount: () => numbers('DragonComing.BHp')()[0] ?? 0,
  // The number is in percent, not a share of 1 as in some other settings here: a 20 in the file
  // comes out as 20, and callers that multiply by it must divide by 100 first.
  getWorldBigBossHpPercent: () => numbers('DragonComing.BHp')()[1] ?? 0,
  getDragonComingMaxBattleTime: number('DragonComing.AttNum'),
  getWorldBossViewAwards: items('DragonComing.AttBaseAward'),

  // ---- famous cities and the emperor's city ----------------------------------------------------------------------
  getMCMaxJoinCount: number('FamousCity.FCApply'),
  getMCHoldRewardTime: number('FamousCity.HoldRewardTime'),
  getMCLowAttReward: items('FamousCity.LowAttReward'),
  getMCLowAttAllReward: items('FamousCity.LowAttAllReward'),
  getMCLowAttSplitReward: items('FamousCity.LowAttSplitReward'),
  getMCHighAttReward: items('FamousCity.HighAttReward'),
  getMCHighAttAllReward: items('FamousCity.HighAttAllReward'),
  getMCHighAttSplitReward: items('FamousCity.HighAttSplitReward'),
  getMCHoldAllReward: items('FamousCity.HoldAllReward'),
  getMCHoldSplitReward: items('FamousCity.HoldSplitReward'),
  getMCMaxAttSplitRewardMax: number('FamousCity.AttSplitRewardMax'),
  getMCMaxHoldSplitRewardMax: number('FamousCity.HoldSplitRewardMax'),
  getMCMaxSpecialRewardSplitLimit: number('FamousCity.SpecialRewardMax'),
  /** 1 is open. */
  getEmperorCityOpen: number('EmperorCity.Open'),
  getDayResSum: number('EmperorCity.DayResSum'),
  getDLNeedGKMoney: number('EmperorCity.DLNeedGKMoney'),
  getGuoKuDonationCost: items('EmperorCity.GuoKuDonationCost'),
  getGuoCeDonationCost: items('EmperorCity.GuoCeDonationCost'),
  getResItemData: numbers('EmperorCity.ResItemData'),
  getOtherUseToCashNum: number('EmperorCity.OtherUse.OtherUseToCashNum'),

  // ---- alliance --------------------------------------------------------------------------------------------------
  getCreGangCst: items('Family.CreGangCst'),
  getCreGangNoCostLv: number('Family.CreGangNoCostLv'),
  getGangChangeInfoCst: items('Family.ChangeInfoCst'),
  getGangRecallTimes: number('Family.RecallTimes'),
  getGangRecallCst: items('Family.RecallCst'),
  /** A job and how many may have it; -1 is any number. */
  getGangPosNum: items('Family.PosNum'),
  getGangDayGetGiftNum: number('Family.DayGetGiftNum'),
  /** By kind of help. */
  getFamilyHelpMax: entry('Family.HelpMax'),
  getGangMusterDelCost: items('Family.MusterDelCost'),
  getShowQrcode: number('Family.ShowQrcode'),
  // The key is chosen at each call and its accessor made on the spot, since the card may be bought
  // or run out during play; a number picked at load time would stay wrong until the next start. So
  // callers should ask again rather than keep the answer. With a card that ends at server time
  // 1000, a call at 999 reads the week card's number and one at 1000 the usual number. The
  // accessor below always gives the week card's number, whether or not the player has a card,
  // which suits showing what the card would bring.
  getGangWishNum: (): number => number(hasWeekCard() ? 'Family.WeekWishNum' : 'Family.WishNum')(),
  getWeekWishNum: number('Family.WeekWishNum'),
  getGangGodNum: number('Family.GodNum'),
  getGangGodCost: items('Family.GodCost'),

  getGangLandRange: number('Family.LandRange'),
  getGangLandRecSize: number('Family.LandRange'),
  getGangLandGiveNum: number('Family.LandGiveNum'),
  getGangLandCashGive: items('Family.LandCashGive'),
  getGangLandGoldGive: items('Family.LandGoldGive'),
  getGangLandGoldNum: number('Family.LandGoldNum'),
  getGangFlagDefaultMaxCount: number('Family.PagodaNum'),
  getGangFlagRecSize: number('Family.GangPagodaRange'),
  getGangBagItemId: numbers('Family.BagItemId'),
  getGangBagGiveNum: number('Family.BagGiveNum'),
  getGangBagCashGive: items('Family.BagCashGive'),
  getGangBagGoldGive: items('Family.BagGoldGive'),
  getGangBagGoldNum: number('Family.BagGoldNum'),

  /** Before bids are taken. */
  getAuctionDelayTime: number('Family.AuctionNotice'),
  getWorldAuctionDelayTime: number('Auction.AuctionNotice'),
  getAuctionBiddingRate: number('Family.AuctionBiddingRate'),
  getAuctionRebateRate: number('Family.AuctionRebateRate'),
  getGangRedBagNum: number('Family.RedBag.Num'),
  getGangRedBagLimit: number('Family.RedBag.Limit'),
  getGangProbeLimit: number('Family.Probe.Limit'),
  getHuntingMaxTime: number('Family.Hunting.DayMaxNum'),
  getHuntingRoundTime: number('Family.Hunting.RoundTime'),
  getHuntingBaseArrowNum: number('Family.Hunting.BaseArrowNum'),
  getHuntingExchangeScore: number('Family.Hunting.PointToFood'),
  getHuntingFoodInfo: items('Family.Hunting.Food'),
  getGangForbesPointCost: cost('Family.Forbes.LCost'),
  getGangForbesPointLimit: number('Family.Forbes.WeekBuyPointLimit'),
  getGangForbesViewCAward: items('Family.Forbes.ViewCAward'),
  getGangForbesViewGAward: items('Family.Forbes.ViewGAward'),

  // ---- chat ------------------------------------------------------------------------------------------------------
  getChatSendTime: number('ChatSendTime'),
  getChatWorldLimitTime: number('ChatWorldLimitTime'),
  getChatWorldSendNum: number('ChatWorldNum'),
  getChatTextLength: number('ChatTextLength'),

  // ---- activities and mini-games ---------------------------------------------------------------------------------
  /** ms */
  getHUDActIconAutoChangeDelayTime: number('ActivityIconAutoChangeDelay'),
  getArmTimeGet: items('SubscribeLimid.ArmTimeGet'),
  getArmTimeGetItems: rows<ItemPair>('SubscribeLimid.ArmTimeGetItems'),
  getDivinationCost: items('Divination.Cost'),
  getDivinationLimitLun: number('Divination.LimitLun'),
  // The cost is an item id and an amount, found by the draw's index. Without an argument it's the
  // first draw's cost, which is 420001 with amount 0 in the sample, so a first draw can be free.
  // Past the end of the list the last cost goes on: index 10 still gives 400 there. The wrapper is
  // needed for the default of 0. While the settings are absent the answer is an empty list, so id
  // and amount are then undefined and callers must not count on two entries.
  getRedBlueSupperzzleBlueCost: (draw = 0) => lastEntry<ItemPair | []>('RedBlue.BlueCost', [])(draw),
  getRedBluesupperzzleRedCost: read<ItemPair | []>('RedBlue.RedCost', []),
  getTeamTaskMNum: number('TeamTaskActivity.MNum'),
  getTeamTaskBoxAddOneAwardOdds: number('TeamTaskActivity.BoxAddOneAwardOdds'),
  /** Picture between two percentages. */
  getTeamTaskBoxIcon: texts('TeamTaskActivity.BoxIcon'),
  getTreasureUseNum: number('Treasure.UseNum'),
  getClaimLimitTime: number('Treasure.ClaimLimitTime'),
  // These names come from the language tables and not from the settings file. The key is put
  // together when called: tier 2 asks for "treasureBox2". A search for the whole key therefore
  // won't lead here, and whoever renames these texts or adds a tier has to keep the prefix
  // followed by the bare number. The test that looks for absent settings keys doesn't notice an
  // absent text.
  getTeamTreaseBoxName: (tier: number): string => LMgr.TC(`treasureBox${tier}`),
  // Built like the names of the boxes, with a prefix of its own: type 1 asks for "treasureKind1".
  // Tier and type are separate numberings, and both arrive as plain numbers, so the compiler won't
  // notice if a caller passes one for the other; the player would just see a wrong label.
  getTeamTreaseTypeLabel: (type: number): string => LMgr.TC(`treasureKind${type}`),

  getForbesCfMax: number('Forbes.CfMax'),
  getForbesCfExp: number('Forbes.CfExp'),
  getForbesMaxAddLv: number('Forbes.MaxAddLv'),
  getForbesDes: number('Forbes.Des'),
  getForbesLYHZK: number('Forbes.LYHZK'),
  getForbesLCost: items('Forbes.LCost'),
  getForbesLMax: number('Forbes.LMax'),
  getForbeFCost: items('Forbes.FCost'),
  getForbesFMax: number('Forbes.FMax'),
  getForbesFPer: number('Forbes.FPer'),
  getForbesDayUpNum: number('Forbes.DayUpNum'),
  /** By refresh of the day. */
  getForbesDayUpCost: rows<ItemPair>('Forbes.DayUpCost'),

  getMiniGameCoinID: number('MiniGames.GameItem'),
  getMemoryCardGameTime: number('MiniGames.MemoryCard.GameTime'),
  getMemoryCardScoreOnce: number('MiniGames.MemoryCard.ScoreOnce'),
  getMagicBallGameTime: number('MiniGames.MagicBall.GameTime'),
  getMagicBallScoreBase: number('MiniGames.MagicBall.BaseScore'),
  getMagicBallScoreAdd: number('MiniGames.MagicBall.AddScore'),
  getMiningGameMaxCount: number('Mining.GameCount'),
  getMiningGameData: rows<number>('Mining.GameMapData'),
  getMiningGameRewardView: items('Mining.GameRewardView'),
  getMiningExchangeItemArray: numbers('Mining.ExchangeItems'),
  getMiningExTime: number('Mining.ExTime'),
  getMiningExTimeOut: number('Mining.ExTimeOut'),

  // ---- payment and channels --------------------------------------------------------------------------------------
  getRechargeVipAdds: number('Recharge.RechargeVipAdds'),
  getFirstRechargeUIMoney: number('Recharge2.UIMoney'),
  getKrvGameFirstAward: items('KrvgameRecharge.FirstAward'),
  getKrvGameEveryTimeAwardAward: items('KrvgameRecharge.EveryTimeAward'),
  getDelayPayTime: number('SdkNeedData.delayPayTime'),
  getSdkValidTime: number('SdkNeedData.validTime'),
  getSdkQQQunAward: items('SdkNeedData.QQQunAward'),
  getWeiDuantAward: items('WeiDuan.Award'),
  getSubscribeItem: items('SubscribeItem'),
  getOfficialAccountsItem: items('OfficialAccountsItem'),
  getSubscribeLimidArmVal: number('SubscribeLimid.ArmVal'),
  /** Templates of the chat platform's reminders, by kind. */
  getWxGameReMindId: read<Readonly<Record<string, string>>>('WxGameReMindId', {}),
  /** For minors: seconds a day; seconds after and before midnight; rows of ages and sums. */
  getAntiAddictionDayTime: number('AntiAddiction.DayTime'),
  getAntiAddictionLimitDayTime: numbers('AntiAddiction.LimitDayTime'),
  getAntiAddictionLimitMoney: rows<number>('AntiAddiction.LimitMoney'),
};
