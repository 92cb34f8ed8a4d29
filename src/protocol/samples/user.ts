// A player's record with every field filled: the start of a player on the stand-in server, and the ground of tests.
// `sampleUser({ Name: 'Lin', Vip: 3 })` changes what matters and keeps the rest.
import { ItemId } from '#protocol/samples/items';
import type { ById, Flag, Point, Time } from '../common';
import { WXShareType } from '../game/invitation';
import { ArmType, type AttributeConf, type BattleInfo, type PVPBattleInfo } from '../records/battle';
import { ArmState, BuildType, type College, type MainCityObj } from '../records/city';
import { type Hero, type HeroObj, HeroState } from '../records/hero';
import { type EquipMod, type Item, TokenType } from '../records/item';
import { type Power, type Regenerating, Reset, type ResetData, type UserData } from '../records/player';
import { type TaskData, TaskState } from '../records/task';
import { MapObjType, type WorldMapData } from '../records/world';

const DAY = 86400;

/** Rows of the configuration tables that the sample player owns. Of one kind, the next level is the next row. */
const ROWS = {
  build: (type: BuildType, level = 1) => type * 1000 + level,
  arms: (type: ArmType, level = 1) => (type + 1) * 1000 + level,
  college: (type: number, level = 1) => type * 1000 + level,
  heroes: [1001, 1002, 1003],
  /** What each of the heroes knows from the start. */
  skills: [190003, 190006, 190011],
  beast: 1,
  items: {
    [ItemId.SpeedUp5Min]: 20,
    [ItemId.SpeedUp1H]: 5,
    [ItemId.DrillDrum5Min]: 3,
    [ItemId.DrillDrum1H]: 2,
  },
} as const;

export function sampleUser(changes: Partial<UserData> = {}, now: Time = 1_700_000_000): Required<UserData> {
  const { UserID = 10001, Name = 'Lin', Head = 'head_1', IdentityLv = 12, MainLv = 5 } = changes;
  return {
    UserID,
    AccID: UserID,
    ServerId: 1,
    Name,
    Head,
    Sex: 0,
    Pos: '',
    CreTime: now - 3 * DAY,
    GM: 0,
    IdentityLv,
    Exp: 120,
    MainLv,
    ReName: 0,
    RePlace: 0,
    ReSex: 0,
    Power: samplePower(),
    Attr: sampleAttributes(),

    GuideId: [],
    Plot: 1,
    VersionRepairFlag: 0,
    OneFlag: {},
    OpenFlag: {},
    FuncUnlock: [1],
    FunOpenAward: [],

    Vip: 1,
    VipExp: 50,
    VipDay: 0,
    VipAward: [],
    LCATime: 0,
    SumCash: 100,
    SumMoney: 6,
    SumBaseMoney: 6,
    RechArr: [],
    RechargeGift: 1,
    Recharge2: { Time: 0, NTime: 0, State: 0, Gift: [] },
    DayAward: { DaRecList: {} },
    GrowFundTime: 0,
    GrowFundAward: [],
    LifeTime: 0,
    LifeDayAward: 0,
    MonthTime: 0,
    MonthDayAward: 0,
    WeekTime: 0,
    WeekDayAward: 0,
    WeekSTime: 0,
    WeekSDayAward: 0,
    WeekSAward: [],
    DayLoginId: 0,
    DayLoginBuyTime: 0,
    DayLoginEndTime: 0,

    Tokens: sampleTokens(),
    Bags: sampleBag(ROWS.items),
    Reset: sampleCounters(),
    Strength: regenerating(100, now),
    Sweep: regenerating(10, now),
    EquipEnergy: regenerating(100, now),
    EquipMod: sampleEquipment(),
    NewShop: { List: {} },
    ShopUpdate: { Flag: 0, OTime: 0, ETime: 0, Num: 0, Shops: [], Status: [] },
    VideoShop: { Num: 0, List: [] },
    Supply: { Items: [[ItemId.DrillDrum5Min, 2]], Time: now },
    SHeroGift: { List: [] },
    TriggerGift: { List: {} },

    MainCity: { Unlock: [1], List: sampleCity(), Square: {} },
    Build: { List: { [BuildType.MainCity]: { Type: BuildType.MainCity, CId: ROWS.build(11, MainLv) } } },
    College: sampleResearch(),
    Hospital: { List: [], STime: 0, Wait: [] },
    Visit: {
      BHelpArmNum: 0,
      BHelpHospitalNum: 0,
      BHelpCollegeNum: 0,
      BHelpGodBeastNum: 0,
      BVisitAwardNum: 0,
    },
    ArmVal: { List: sampleSupplies(now) },
    ArmValGet: [0, 0, 0],
    Buff: { List: {} },
    Chapter: { List: {} },
    Castle: { CId: 0, MCId: 0 },
    CastleInfos: {},
    HarvesterLv: 1,
    HarvesteTime: now,
    HarvesteOver: now + DAY,
    TaxLHit: 0,
    TaxTHit: 0,
    MiningTime: 0,
    MiningArr: [],
    MiningNum: 0,

    WorldMap: { Obj: sampleWorldCity({ UserID, Name, Head, IdentityLv, MainLv }), Marches: {} },
    MonsterLv: 3,
    Capture: { Arr: [], List: {} },
    CoverTime: 0,
    CoverCD: 0,
    CoverKeep: 0,
    NewRoleQueue: { Time: now + 4 * DAY },
    MusterSet: { Flag: 0 },
    AutoMonster: { Open: 0, MarchId: '' },
    AutoMonsterCom: { Open: 0, MarchId: '' },
    CrossWarUser: { CId: 0 },

    Hero: sampleHeroes(),
    HeroGiftTime: 0,
    HeroTJ: { List: {}, Tag: {} },
    GodBeast: { State: 0, Lock: 0, Item: [0, 0], ViewId: 0, List: {} },
    Appoints: {},
    PlayerCollege: { Arr: [{ Name: '', UsePoint: 0, List: {} }], SelArr: [0, 0] },
    PlayerBuff: { List: {} },
    SetTeam: { Arr: [{ CId: 0, Idx: 0, Info: sampleTeam(), Name: '' }] },
    WarHall: { Info: sampleTeam(), GodIds: [] },
    Expedition: {
      CId: 1,
      HeroArr: [ROWS.heroes[0]],
      ArmNum: 200,
      Time: now,
      ChapterAward: {},
      MingAward: {},
      FastTime: now,
      FastNum: 0,
    },
    ArenaArmInfo: sampleForce(),
    ArenaBuyNum: 0,
    ArenaUseFree: 0,
    ArenaFreeTime: [],

    MTaskDatas: [task(1), task(2, TaskState.Done)],
    DTaskDatas: [task(1), task(2)],
    DTaskOk: 0,
    DTaskOkMax: 10,
    DTaskRefresh: 0,
    DTaskOkBox: [],
    PTaskDatas: [task(1)],
    MSTaskDatas: [],
    Road: 1,
    RoadTaskDatas: [task(1)],

    TotalDay: 3,
    GrandLogs: { AwardList: [], LastDay: 0 },
    OnlineSecs: 0,
    OnlineStart: now,
    OnlineSecond: 0,
    OnlineLs: {},
    ActivityCommMap: {},
    CircusTroupeMap: { 1: { Id: 1, Free: 0, Play: 0, ScoreT: now } },
    CircusTroupeLog: {},
    LookAd: {},
    Referrer: 0,
    ReferrerAward: 0,
    ReferrerAwardPrevious: {},
    ReferrerAwardNext: {},
    WXShareList: Array(WXShareType.Max).fill(0),
    WXShareListTime: Array(WXShareType.Max).fill(0),
    WeiDuan: 0,
    Sub: { Subscribe: 0, SubscribeGet: 0, Follow: 0, FollowGet: 0 },

    GangId: 0,
    GangName: '',
    GangCode: '',
    GangInfo: {
      LandCashNum: 0,
      LandGoldNum: 0,
      BagCashNum: 0,
      BagGoldNum: 0,
      RentHeroNum: 0,
      RentHeroFree: 0,
      RentHeroBuy: 0,
      RentHeroUse: 0,
      MoveCityOne: 0,
      MoveCityOneFlag: 0,
    },
    GangRedCash: 0,
    RedBagRNum: 0,
    WishNum: 0,
    GodNum: 0,
    GiftNum: 0,
    GiftMap: {},
    GiftSelf: [],
    MemberSkillFree: 0,
    MemberSkillFreeLook: [0],
    MemberSkillCash: 0,
    HuntingNum: 0,
    HuntingLs: [],
    GangMTaskDatas: [],
    GangDTaskDatas: [],
    GangWTaskOk: [],
    GangForbesFlag: 0,
    GangForbesTime: 0,
    GangForbesCAwards: 0,
    GangForbesGAwards: 0,
    GangForbesLevBuy: 0,
    ProbeId: 0,
    ProbeOver: 0,
    ProbePos: { X: 0, Y: 0 },
    ProbeNUm: 0,
    ProbeTask: task(0),

    LastWorldChatTime: 0,
    LastWorldChatNum: 0,
    ChatToChatList: {},
    ChatToChatWait: {},
    ...changes,
  };
}

export function samplePower(changes: Partial<Power> = {}): Power {
  const parts = {
    Build: 400,
    Arm: 900,
    Hero: 600,
    College: 100,
    ArmPart: 0,
    Castle: 0,
    GodBeast: 0,
    ...changes,
  };
  const Sum =
    parts.Build + parts.Arm + parts.Hero + parts.College + parts.ArmPart + parts.Castle + parts.GodBeast;
  const battles = { ZWin: 3, ZLose: 1, JWin: 3, JLose: 0, FWin: 0, Odds: 75, Kill: 240, Loss: 80 };
  return { Sum, MaxSum: Sum, ...parts, ...battles, ...changes };
}

/** Shares in hundredths of a percent, the hospital's room in ten-thousandths of a place, the rest as counted. */
export function sampleAttributes(changes: AttributeConf = {}): AttributeConf {
  return {
    MarchNum: 200,
    MarchQueue: 2,
    Hospital: 500_000,
    Warehouse: 10_000,
    AAtt: 500,
    ADef: 500,
    ...changes,
  };
}

export function sampleTokens(changes: { [Type in TokenType]?: number } = {}): number[] {
  const amounts: { [Type in TokenType]?: number } = {
    [TokenType.Gold]: 20_000,
    [TokenType.Cash]: 500,
    [TokenType.Food]: 50_000,
    [TokenType.Wood]: 50_000,
    [TokenType.Iron]: 10_000,
    ...changes,
  };
  return Array.from({ length: TokenType.Max }, (_, type) => amounts[type as TokenType] ?? 0);
}

/** Bag entries 1, 2, 3 … for a map of amounts by row of table Item. */
export function sampleBag(amounts: { readonly [itemId: number]: number }): ById<Item> {
  const entries = Object.entries(amounts).map(([id, amount], i) => [i + 1, sampleItem(Number(id), amount)]);
  return Object.fromEntries(entries);
}

export function sampleItem(id: number, amount = 1, changes: Partial<Item> = {}): Item {
  return { ProData: [id, amount], Bind: 0, ...changes };
}

export function sampleHero(id: number = ROWS.heroes[0], changes: Partial<HeroObj> = {}): HeroObj {
  return {
    Id: id,
    Lv: 5,
    Exp: 0,
    Star: 1,
    State: HeroState.Standby,
    Power: 200,
    Appoint: 0,
    Attr: [60, 40, 50],
    Skills: [{ Id: ROWS.skills[0], Lv: 1, Exp: 0 }],
    ...changes,
  };
}

function sampleUnit(
  id: string,
  type: BuildType,
  pos: Point,
  changes: Partial<MainCityObj> = {},
): MainCityObj {
  return {
    Id: id,
    Type: MapObjType.Build,
    CId: ROWS.build(type),
    Pos: pos,
    Time: 0,
    ArmState: ArmState.Standby,
    State: 0,
    ...changes,
  };
}

/** A line-up as the player plans it. */
export function sampleTeam(changes: Partial<BattleInfo> = {}): BattleInfo {
  return {
    Hero: [{ CId: ROWS.heroes[0] }, { CId: ROWS.heroes[1] }],
    Plan: [{ CId: ROWS.arms(ArmType.Infantry), Num: 100, Hp: 0 }],
    GodId: 0,
    ...changes,
  };
}

/** The same line-up as it stands or marches. */
function sampleForce(changes: Partial<PVPBattleInfo> = {}): PVPBattleInfo {
  return {
    Hero: [{ Id: ROWS.heroes[0], Star: 1, Lv: 5 }],
    Plan: [{ Arm: { CId: ROWS.arms(ArmType.Infantry), Num: 100, Alive: 100, Hurt: 0, Loss: 0 } }],
    ...changes,
  };
}

export function task(Id: number, Do = TaskState.Running): TaskData {
  return { Id, Type: 1, CurC: Do === TaskState.Running ? 0 : 1, Tar: 1, Do };
}

function regenerating(Max: number, now: Time): Regenerating {
  return { Value: Max, Max, Time: now };
}

function sampleCounters(): ById<ResetData> {
  const entries = Array.from({ length: Reset.Max }, (_, type) => [type, { Num: 0, Unum: 0, Bnum: 0 }]);
  return Object.fromEntries(entries);
}

const taughtHeroes = (): HeroObj[] =>
  ROWS.heroes.map((id, i) => sampleHero(id, { Skills: [{ Id: ROWS.skills[i] ?? 0, Lv: 1, Exp: 0 }] }));

export function sampleHeroes(List = taughtHeroes()): Hero {
  return {
    List,
    HeroGet: { LowNum: 0, LowTime: 0, LowMax: 0, HighMax: 0, LowLook: 0, HighLook: 0, HighSum: 0 },
    SkillGet: { LowNum: 0, LowTime: 0, LowMax: 0 },
    LowCId: 0,
    HighCId: 0,
  };
}

function sampleEquipment(): EquipMod {
  const empty = { Id: '', Power: 0, Enhance: 0, EnhanceExp: 0, Star: 0 };
  const ofOneArmy = () => [{ ...empty }, { ...empty }, { ...empty }];
  const Attr = {
    Mould: [0, 0, 0, 0],
    MouldEnergy: [10, 20, 30, 40],
    Artifact: [0, 0, 0, 0],
    ArmMouldOdds: [],
    StoneLock: 0 as Flag,
  };
  return {
    College: { Attr, UsePoint: 0, List: {} },
    TalentVal: 0,
    TalentPoint: 0,
    Equips: [ofOneArmy(), ofOneArmy(), ofOneArmy()],
  };
}

function sampleCity(): ById<MainCityObj> {
  const units = [
    sampleUnit('1', BuildType.MainCity, { X: 14, Y: 40 }),
    sampleUnit('2', BuildType.InfantryCamp, { X: 11, Y: 42 }),
    sampleUnit('3', BuildType.House, { X: 16, Y: 44 }),
    sampleUnit('4', BuildType.House, { X: 17, Y: 45 }),
  ];
  return Object.fromEntries(units.map((unit) => [unit.Id, unit]));
}

function sampleResearch(): College {
  const types = Array.from({ length: 8 }, (_, i) => i + 1);
  const List = Object.fromEntries(types.map((Type) => [Type, { Type, CId: ROWS.college(Type), Time: 0 }]));
  const noParts = () => [0, 0, 0, 0, 0];
  return { List, MaxNum: 1, ArmPart: [noParts(), noParts(), noParts()] };
}

function sampleSupplies(now: Time) {
  const camps = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];
  return Object.fromEntries(camps.map((type) => [type, { Cur: 500, Max: 1000, Time: now, Second: 10 }]));
}

function sampleWorldCity(
  owner: Pick<UserData, 'UserID' | 'Name' | 'Head' | 'IdentityLv' | 'MainLv'>,
): WorldMapData {
  return {
    Id: `city_${owner.UserID}`,
    Type: MapObjType.Player,
    CId: 0,
    Pos: { X: 120, Y: 240 },
    UId: owner.UserID,
    Name: owner.Name,
    Head: owner.Head,
    Lv: owner.IdentityLv,
    Power: 2000,
    MLv: owner.MainLv,
    Time: 0,
    Fire: 0,
    Castle: 0,
    Fixed: 0,
  };
}
