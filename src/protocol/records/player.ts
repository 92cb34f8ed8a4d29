// The player's record as the game server keeps it. Every store of the client is built from it.
import type { ById, Flag, ItemPair, Point, Time } from '../common';
import type { ActivityProgressList, DayRechargeState, GrandLogs } from './activity';
import type { UserGangInfo } from './alliance';
import type { AttributeConf, Chapter, PVPBattleInfo, SetTeam, WarHall } from './battle';
import type {
  ArmVal,
  Buff,
  Build,
  Capture,
  Castle,
  CastleInfo,
  College,
  Hospital,
  MainCity,
  Visit,
} from './city';
import type { GodBeast, Hero, HeroTJ } from './hero';
import type {
  EquipMod,
  Item,
  NewShop,
  Recharge2,
  SHeroGift,
  ShopUpdate,
  Supply,
  TriggerGift,
  VideoShop,
} from './item';
import type { CircusTroupeNode } from './minigame';
import type { ChatToChatLog } from './social';
import type { TaskData } from './task';
import type { AutoMonster, AutoMonsterComSet, AutoMonsterSet, WorldMap } from './world';

export interface UserData {
  // Identity and level
  UserID: number;
  AccID: number;
  ServerId: number;
  /** Empty until the role is created. */
  Name: string;
  Head: string;
  Sex: number;
  /** Home region. */
  Pos: string;
  CreTime: Time;
  GM: Flag;
  IdentityLv: number;
  Exp: number;
  MainLv: number;
  /** Changes made of name, region and sex; the first of each is free. */
  ReName: number;
  RePlace: number;
  ReSex: number;
  Power: Power;
  Attr: AttributeConf;

  // Progress that the client reports and the server keeps
  GuideId?: number[];
  /** Current story task. */
  Plot: number;
  /** The client must offer its repair. */
  VersionRepairFlag: number;
  OneFlag?: Record<string, string>;
  /** By row of table FunOpen: its opening was shown. */
  OpenFlag?: ById<Flag>;
  FuncUnlock?: number[];
  FunOpenAward?: number[];

  // VIP, cards and payment
  Vip: number;
  VipExp: number;
  /** Last daily gift. */
  VipDay: Time;
  /** Levels whose gift was taken. */
  VipAward?: number[];
  /** Last daily VIP experience. */
  LCATime: Time;
  SumCash: number;
  SumMoney: number;
  SumBaseMoney: number;
  RechArr?: [rechargeId: number, times: number][];
  RechargeGift: number;
  Recharge2?: Recharge2;
  DayAward: DayRechargeState;
  GrowFundTime: Time;
  GrowFundAward?: number[];
  /** Ends of the cards; `…DayAward` 1: today's reward waits. */
  LifeTime: Time;
  LifeDayAward: Flag;
  MonthTime: Time;
  MonthDayAward: Flag;
  WeekTime: Time;
  WeekDayAward: Flag;
  /** The weekly card with rewards of the player's choice; `WeekSDayAward` is the last claim. */
  WeekSTime: Time;
  WeekSDayAward: Time;
  WeekSAward?: ItemPair[];
  DayLoginId: number;
  DayLoginBuyTime: Time;
  DayLoginEndTime: Time;

  // Possessions and shops
  /** Balances by `TokenType`: always 18. */
  Tokens: number[];
  Bags?: ById<Item>;
  /** Daily counters by row of table reset. */
  Reset?: ById<ResetData>;
  Strength: Regenerating;
  Sweep: Regenerating;
  EquipEnergy: Regenerating;
  EquipMod?: EquipMod;
  NewShop: NewShop;
  ShopUpdate: ShopUpdate;
  VideoShop: VideoShop;
  Supply: Supply;
  SHeroGift?: SHeroGift;
  TriggerGift: TriggerGift;

  // City
  MainCity: MainCity;
  Build: Build;
  College?: College;
  Hospital: Hospital;
  Visit: Visit;
  ArmVal: ArmVal;
  /** By time window of the day: its free army was taken. */
  ArmValGet?: Flag[];
  Buff: Buff;
  Chapter: Chapter;
  Castle: Castle;
  CastleInfos?: ById<CastleInfo>;
  HarvesterLv: number;
  HarvesteTime: Time;
  HarvesteOver: Time;
  /** Tax hall: luck, and free levies used. */
  TaxLHit: number;
  TaxTHit: number;
  MiningTime: Time;
  MiningArr?: ItemPair[];
  MiningNum: number;

  // World map
  WorldMap: WorldMap;
  MonsterLv: number;
  Capture: Capture;
  /** Protection of the city: end, end of its cool-down, length in seconds. */
  CoverTime: Time;
  CoverCD: Time;
  CoverKeep: number;
  /** End of the extra march of new players. */
  NewRoleQueue: { Time: Time };
  MusterSet: { Flag: Flag };
  AutoMonster?: AutoMonster<AutoMonsterSet>;
  AutoMonsterCom?: AutoMonster<AutoMonsterComSet>;
  CrossWarUser: CrossWarUser;

  // Heroes and battles
  Hero: Hero;
  HeroGiftTime: Time;
  HeroTJ: HeroTJ;
  GodBeast: GodBeast;
  /** Heroes at their posts: by row of table Appoint, then by slot. */
  Appoints?: Appoints;
  PlayerCollege: PlayerCollege;
  PlayerBuff: PlayerBuff;
  SetTeam: SetTeam;
  WarHall: WarHall;
  Expedition: Expedition;
  /** Defence team of the arena. */
  ArenaArmInfo?: PVPBattleInfo;
  ArenaBuyNum: number;
  ArenaUseFree: number;
  ArenaFreeTime: Time[];

  // Tasks
  MTaskDatas?: TaskData[];
  DTaskDatas?: TaskData[];
  /** Done today, most that count, refreshes used, boxes opened. */
  DTaskOk: number;
  DTaskOkMax: number;
  DTaskRefresh: number;
  DTaskOkBox?: number[];
  PTaskDatas?: TaskData[];
  MSTaskDatas?: TaskData[];
  Road: number;
  RoadTaskDatas?: TaskData[];

  // Activities, shares and daily gifts
  TotalDay: number;
  GrandLogs: GrandLogs;
  OnlineSecs: number;
  OnlineStart: Time;
  OnlineSecond: number;
  OnlineLs?: ById<Flag>;
  ActivityCommMap?: ById<ActivityProgressList>;
  CircusTroupeMap?: ById<CircusTroupeNode>;
  /** Best score by type of game. */
  CircusTroupeLog?: ById<number>;
  LookAd?: ById<Time>;
  Referrer: number;
  ReferrerAward: number;
  ReferrerAwardPrevious?: ById<ById<Time>>;
  ReferrerAwardNext?: ById<ById<Time>>;
  /** By share type: shares today, and the last one. */
  WXShareList?: number[];
  WXShareListTime?: Time[];
  WeiDuan: Flag;
  Sub: Subscribe;

  // Alliance
  /** 0 is none; up to 9999 they are the system's own. */
  GangId: number;
  GangName: string;
  GangCode: string;
  GangInfo: UserGangInfo;
  GangRedCash: number;
  RedBagRNum: number;
  WishNum: number;
  GodNum: number;
  GiftNum: number;
  GiftMap?: ById<Flag>;
  GiftSelf?: number[];
  /** Donations to the science; the first entry of `…Look` is when the next free one is due. */
  MemberSkillFree: number;
  MemberSkillFreeLook?: Time[];
  MemberSkillCash: number;
  HuntingNum: number;
  /** Heroes that hunted today. */
  HuntingLs?: number[];
  GangMTaskDatas?: TaskData[];
  GangDTaskDatas?: TaskData[];
  GangWTaskOk?: number[];
  /** Alliance pass: 0 not bought, 1 common, 2 special; end; levels claimed on both tracks; points bought. */
  GangForbesFlag: number;
  GangForbesTime: Time;
  GangForbesCAwards: number;
  GangForbesGAwards: number;
  GangForbesLevBuy: number;
  /** Exploration: event, its end and tile, events completed, its task. */
  ProbeId: number;
  ProbeOver: Time;
  ProbePos?: Point;
  ProbeNUm: number;
  ProbeTask?: TaskData;

  // Chat
  LastWorldChatTime: Time;
  LastWorldChatNum: number;
  /** Private messages, and how many are unread, by the other player. */
  ChatToChatList?: ById<ChatToChatLog[]>;
  ChatToChatWait?: ById<number>;
}

/** A value that comes back by itself. */
export interface Regenerating {
  Value: number;
  Max: number;
  /** Last step of recovery. */
  Time: Time;
}

/** A daily counter. */
export interface ResetData {
  /** Uses made, extra uses granted, purchases made. */
  Num: number;
  Unum: number;
  Bnum: number;
}

/** Rows of table reset. */
export const enum Reset {
  Shop = 0,
  GangCollection = 1,
  Vanguard = 2,
  Feather = 3,
  Pet = 4,
  Dark = 5,
  Vip = 6,
  ArenaBattle = 7,
  Attent = 8,
  Share = 9,
  DujieSwap = 10,
  DujieBuy = 11,
  ZSJJ = 12,
  BHDZ = 13,
  FaBao = 14,
  SuoYao = 15,
  MoneyTree = 16,
  GangOBoss = 17,
  GangFBoss = 18,
  Tower = 19,
  Expedition = 20,
  Man = 21,
  XB = 22,
  Max = 23,
}

export type Appoints = ById<ById<number>>;

export interface Power {
  Sum: number;
  MaxSum?: number;
  Build: number;
  Arm: number;
  Hero: number;
  College: number;
  ArmPart: number;
  Castle: number;
  GodBeast: number;
  /** Battles won and lost: all, attacking, defending (won only); then the share won in percent. */
  ZWin: number;
  ZLose: number;
  JWin: number;
  JLose: number;
  FWin: number;
  Odds: number;
  /** Troops killed and lost. */
  Kill: number;
  Loss: number;
}

export interface Subscribe {
  /** Reminders subscribed to, the official account followed, and whether each reward was taken. */
  Subscribe: Flag;
  SubscribeGet: Flag;
  Follow: Flag;
  FollowGet: Flag;
}

/** The war that the player is in; 0 is none. */
export interface CrossWarUser {
  CId: number;
}

export interface Expedition {
  /** Current checkpoint. */
  CId: number;
  HeroArr?: number[];
  /** Troops, and when they were last recruited. */
  ArmNum: number;
  Time: Time;
  /** Rewards taken of chapters and of the hall of fame. */
  ChapterAward?: ById<Flag>;
  MingAward?: ById<Flag>;
  /** Start of the idle reward, and sweeps made today. */
  FastTime: Time;
  FastNum: number;
}

/** Talents. */
export interface PlayerCollege {
  Arr?: PlayerCollegeTree[];
  /** The tree in use, by `PlayerCollegeSelType`. */
  SelArr?: number[];
}

export interface PlayerCollegeTree {
  Name: string;
  UsePoint: number;
  List?: ById<PlayerCollegeObj>;
}

export interface PlayerCollegeObj {
  CId: number;
  Lv: number;
}

export const enum PlayerCollegeSelType {
  /** Battles. */
  _0 = 0,
  /** Defence of the city. */
  _1 = 1,
  Max = 2,
}

/** Player skills in effect. */
export interface PlayerBuff {
  List?: ById<PlayerBuffObj>;
}

export interface PlayerBuffObj {
  CId: number;
  /** Ends of the effect and of the cool-down. */
  KeepTime: Time;
  CDTime: Time;
}

/** One row of a ranking. Of an alliance: `U` its id, `H` its banner, `C` its name, `J` its leader. */
export interface RankData {
  /** User. */
  U: number;
  /** Head. */
  H: string;
  /** Name. */
  N: string;
  /** Level. */
  L?: number;
  /** The value that counts. */
  V: number;
  /** VIP level. */
  I?: number;
  /** Alliance: id, name, tag. In pre-registration mode `J` is the platform's user id. */
  G?: number;
  J?: string;
  C?: string;
  /** Colour of an alliance's banner. */
  Co?: number;
  /** Server. */
  S?: number;
  /** Home region. */
  P?: string;
  /** When the value was reached. */
  T?: Time;
}

/** Rankings by power and the like; 2 is the expedition's. */
export const enum Rank_Type {
  /** Power. */
  _0 = 0,
  /** Alliances. */
  _1 = 1,
  /** The expedition. */
  _2 = 2,
  /** The arena. */
  _3 = 3,
  /** Red packets given. */
  _4 = 4,
  Max = 5,
}
