// Names of the readers and writers of the player record's fields: `App.P.getVip()`, `App.P.setVip(3)`. Those that do
// more than read or write stand in `UserRecord`.
import { TokenType, type UserData } from '#protocol/index';

type Fields<Kind> = {
  readonly [Field in keyof UserData as NonNullable<UserData[Field]> extends Kind ? Field : never]?: Names;
};
/** Null: nobody reads, or nobody writes. */
type Names = readonly [reader: string | null, writer?: string];

/** 0 while the server leaves them out. */
export const NUMBERS = {
  UserID: ['getUserId'],
  AccID: ['getAccId'],
  IdentityLv: ['getRoleLev', 'setRoleLev'],
  Exp: ['getRoleExp', 'setRoleExp'],
  MainLv: ['getMainCityLev', 'setMainCityLev'],
  Sex: ['getRoleSex', 'setRoleSex'],
  CreTime: ['getCreTime'],
  ReName: ['getReName', 'setReName'],
  RePlace: ['getRePlace', 'setRePlace'],
  ReSex: ['getReSex', 'setReSex'],
  TotalDay: ['getTotalDay', 'setTotalDay'],
  WeiDuan: ['getWeiDuan', 'setWeiDuan'],
  VersionRepairFlag: [null, 'updateClientRepairFlag'],

  Vip: ['getVip', 'setVip'],
  VipExp: ['getVipExp', 'setVipExp'],
  VipDay: ['getVipDay', 'setVipDay'],
  LCATime: ['getLCATime', 'setLCATime'],
  SumCash: ['getSumCash', 'setSumCash'],
  SumBaseMoney: ['getSumBaseMoney', 'setSumBaseMoney'],
  RechargeGift: ['getRechargeGift', 'setRechargeGift'],
  DayLoginId: ['getDayLoginId', 'setDayLoginId'],
  DayLoginBuyTime: ['getDayLoginBuyTime', 'setDayLoginBuyTime'],
  DayLoginEndTime: ['getDayLoginEndTime', 'setDayLoginEndTime'],
  WeekTime: ['getWeekTime', 'setWeekTime'],
  WeekDayAward: ['getWeekDayAward', 'setWeekDayAward'],
  WeekSTime: ['getWeekSTime', 'setWeekSTime'],
  WeekSDayAward: ['getWeekSDayAward', 'setWeekSDayAward'],
  MonthTime: ['getMonthTime', 'setMonthTime'],
  MonthDayAward: ['getMonthDayAward', 'setMonthDayAward'],
  LifeTime: ['getLifeCardTime', 'setLifeCardTime'],
  LifeDayAward: ['getLifeCardDayAward', 'setLifeCardDayAward'],

  GangId: ['getGangId', 'setGangId'],
  GiftNum: ['getGangGiftNum', 'setGangGiftNum'],
  MemberSkillFree: ['getMemberSkillFree', 'setMemberSkillFree'],
  MemberSkillCash: ['getMemberSkillCash', 'setMemberSkillCash'],
  GangRedCash: [null, 'setGangRedCash'],
  RedBagRNum: ['getRedBagRNum', 'setRedBagRNum'],
  WishNum: [null, 'setWishNum'],
  GodNum: [null, 'setGodNum'],
  HuntingNum: ['getUnionHuntingTimes', 'setUnionHuntingTimes'],

  LastWorldChatTime: ['getLastWorldChatTime', 'setLastWorldChatTime'],
  LastWorldChatNum: ['getLastWorldChatNum', 'setLastWorldChatNum'],
  Referrer: ['getReferrer', 'setReferrer'],
  ReferrerAward: ['getReferrerAward', 'setReferrerAward'],

  Plot: ['getPlot', 'setPlot'],
  DTaskOkMax: ['getDTaskOkMax', 'setDTaskOkMax'],
  DTaskOk: ['getTaskDOKCount', 'setTaskDOKCount'],
  DTaskRefresh: ['getTaskDRefresh', 'setTaskDRefresh'],
  OnlineSecs: ['getOnlineSecs', 'setOnlineSecs'],
  OnlineSecond: ['getOnlineSecond'],
  OnlineStart: ['getOnlineStart', 'setOnlineStart'],

  ArenaBuyNum: [null, 'setArenaBuyNum'],
  ArenaUseFree: [null, 'setArenaUseFree'],
  HarvesterLv: ['getHarvesterLv', 'updateHarvesterLevel'],
  HarvesteTime: ['getHarvesterLastHandTime', 'updateHarvesterLastHandTime'],
  HarvesteOver: ['getHarvesterEndTime', 'updateHarvesterOverTime'],
  TaxLHit: [null, 'setTaxLHit'],
  TaxTHit: ['getTaxTHit', 'setTaxTHit'],
  CoverTime: ['getWorldCoverTime', 'setWorldCoverTime'],
  CoverCD: ['getWorldCoverCDTime', 'setWorldCoverCDTime'],
  CoverKeep: ['getWorldCoverTotalSec', 'setWorldCoverTotalSec'],
} as const satisfies Fields<number>;

export const TEXTS = {
  Name: ['getName', 'setRoleName'],
  Head: ['getUserHead', 'setHead'],
  Pos: ['getPlace', 'setPlace'],
  GangName: ['getGangName', 'setGangName'],
  GangCode: ['getGangCode', 'setGangCode'],
} as const satisfies Fields<string>;

/** Empty while the record has none. */
export const LISTS = {
  VipAward: ['getVipAward'],
  WeekSAward: ['getWeekSAward', 'setWeekSAward'],
  ArmValGet: ['getArmValGet'],
  GiftSelf: ['getGiftSelf', 'setGiftSelf'],
  MemberSkillFreeLook: ['getMemberSkillFreeLook', 'setMemberSkillFreeLook'],
  HuntingLs: ['getUnionHuntingHeros'],
  WXShareList: ['getWXShareList', 'setWXShareList'],
  WXShareListTime: ['getWXShareListTime', 'setWXShareListTime'],
  PTaskDatas: ['getPTaskDatas'],
  MSTaskDatas: ['getMSTaskData'],
  DTaskOkBox: ['getTaskDOkBox', 'setTaskDOkBox'],
  ArenaFreeTime: ['getArenaFreeTime', 'setArenaFreeTime'],
} as const satisfies Fields<readonly unknown[]>;

/** Empty while the record has none. */
export const MAPS = {
  GiftMap: ['getGangGiftMap'],
  Appoints: ['getAppoints', 'setAppoints'],
  ReferrerAwardPrevious: ['getReferrerAwardPrevious'],
  ReferrerAwardNext: ['getReferrerAwardNext'],
  LookAd: ['getLookAd'],
  ActivityCommMap: ['getActivityCommMap'],
  OpenFlag: ['getOpenFlag'],
  OneFlag: ['getOneFlag'],
  OnlineLs: ['getOnlineLs', 'setOnlineLs'],
  CastleInfos: ['getCastleInfo'],
  ChatToChatList: ['GetChatToChatList', 'setChatToChatList'],
  ChatToChatWait: ['getChatToChatWait', 'inintChatToChatWait'],
} as const satisfies Fields<object>;

/** Undefined while the record has none. */
export const RECORDS = {
  WorldMap: ['getWorldMap', 'updateSelfWorldMapInfo'],
  VideoShop: ['getVideoShop', 'setVideoShop'],
  TriggerGift: ['getTriggerGift'],
  Supply: ['getSupplyData', 'setSupplyData'],
  GangInfo: ['getGangInfo'],
  Sub: ['getSub'],
  HeroTJ: ['getHeroTJ'],
  Castle: ['getCastle', 'setCastle'],
  Expedition: ['getExpedition'],
  ArenaArmInfo: [null, 'setArenaArmInfo'],
  NewRoleQueue: [null, 'syncNewRoleQueueInfo'],
  MusterSet: [null, 'syncMusterSetInfo'],
} as const satisfies Fields<object>;

/** Value, most, time of the last recovery; then the writer of all three. */
export const ENERGIES = {
  Strength: ['getStrength', 'getMaxStrength', 'getStrengthTime', 'updateStrength'],
  EquipEnergy: ['getEP', 'getMaxEP', 'getEPTime', 'updateEP'],
  Sweep: ['getSweep', 'getMaxSweep', 'getSweepTime', 'updateSweep'],
} as const satisfies { readonly [Field in keyof UserData]?: readonly string[] };

/** Readers of balances; where a resource is free and bound, of both together too. */
export const BALANCES = {
  getEMoney: [TokenType.Cash],
  getNoBindMoney: [TokenType.Gold],
  getBindMoney: [TokenType.BindGold],
  getAllMoney: [TokenType.Gold, TokenType.BindGold],
  getNoBindFood: [TokenType.Food],
  getBindFood: [TokenType.BindFood],
  getAllFood: [TokenType.Food, TokenType.BindFood],
  getNoBindWood: [TokenType.Wood],
  getBindWood: [TokenType.BindWood],
  getAllWood: [TokenType.Wood, TokenType.BindWood],
  getNoBindIron: [TokenType.Iron],
  getBindIron: [TokenType.BindIron],
  getAllIron: [TokenType.Iron, TokenType.BindIron],
  getGangContr: [TokenType.GangContr],
  getLZYJ: [TokenType.LZYJ],
  getHuntingScore: [TokenType.Hunting],
  getAllFriendPoint: [TokenType.FriendPoint],
  getGangForbesPoint: [TokenType.GangForbesLev],
} as const satisfies Readonly<Record<string, readonly TokenType[]>>;

/** Writers of members of a record, which do nothing while there is none. */
export const MEMBERS = {
  GangInfo: {
    setGangMoveCity: 'MoveCity',
    setMoveCityOne: 'MoveCityOne',
    setMoveCityOneFlag: 'MoveCityOneFlag',
  },
  Sub: {
    setSubscribe: 'Subscribe',
    setSubscribeGet: 'SubscribeGet',
    setFollow: 'Follow',
    setFollowGet: 'FollowGet',
  },
  HeroTJ: { setHeroTJTag: 'Tag' },
  Expedition: {
    setExpeditionId: 'CId',
    setExpeditionHeroArr: 'HeroArr',
    setExpeditionTime: 'Time',
    setExpeditionArmNum: 'ArmNum',
    setFastTime: 'FastTime',
    setFastNum: 'FastNum',
  },
} as const satisfies {
  readonly [Field in keyof UserData]?: Readonly<Record<string, keyof NonNullable<UserData[Field]>>>;
};
