// The record of somebody who has played for months: something of everything. Stores are tried with it, and the stand-in
// server gives it to new players of its world for veterans.
import { ItemId } from '#protocol/samples/items';
import type { ById, Time } from '../common';
import { ArmType } from '../records/battle';
import { type GodBeastObj, type HeroObj, HeroState } from '../records/hero';
import { type Item, SHeroGiftState, TokenType } from '../records/item';
import type { PlayerCollegeTree, UserData } from '../records/player';
import { type TaskData, TaskState } from '../records/task';
import { sampleAttributes, sampleBag, samplePower, sampleTeam, sampleTokens, sampleUser } from './user';

const DAY = 86_400;
const HOUR = 3600;

const HEROES = Array.from({ length: 24 }, (_, i) => 1001 + i);
const SKILLS = [190001, 190002];
const BEASTS = [1, 2, 3];

/** Items of every kind, by row of table Item. */
const ITEMS: { readonly [itemId: number]: number } = {
  [ItemId.DrillDrum5Min]: 120,
  [ItemId.DrillDrum1H]: 35,
  [ItemId.DrillDrum8H]: 6,
  [ItemId.ForcedMarch]: 8,
  [ItemId.MarchOfWind]: 2,
  [ItemId.Bellows5Min]: 40,
  [ItemId.Herbs5Min]: 60,
  [ItemId.SpeedUp5Min]: 340,
  [ItemId.SpeedUp1H]: 88,
  [ItemId.SpeedUp8H]: 21,
  [ItemId.SpeedUp12H]: 9,
  [ItemId.SpeedUp24H]: 3,
  [ItemId.Bluestone]: 260,
  [ItemId.BlackIron]: 90,
  [ItemId.RawJadeite]: 30,
  [ItemId.Summons]: 64,
  [ItemId.GoldenSummons]: 12,
  [ItemId.RiceWine]: 520,
  [ItemId.AmberWine]: 210,
  [ItemId.OsmanthusWine]: 75,
  [ItemId.PrimerOfWar]: 400,
  [ItemId.NotesOnWar]: 160,
  [ItemId.FineFragment]: 45,
  [ItemId.FamedFragment]: 20,
  [ItemId.GreatFragment]: 7,
  [ItemId.LegendFragment]: 2,
  [ItemId.RecallBell]: 5,
  [ItemId.InkOfRenaming]: 1,
  [ItemId.ScrollOfWar]: 4,
  [ItemId.HuntingRations]: 12,
  [ItemId.SpiritWood]: 30,
  [ItemId.LairStone]: 28,
  [ItemId.ExpeditionSoldier]: 3,
  [ItemId.Whetstone]: 25_600,
  [ItemId.TideStone]: 800,
  [ItemId.EmberStone]: 120,
  [ItemId.RedTicket]: 6,
  [ItemId.SoulOfIron]: 180,
  [ItemId.CasketOfWood]: 3,
  [ItemId.CasketOfGold]: 1,
  [ItemId.GranaryChest]: 44,
  [ItemId.TimberChest]: 39,
  [ItemId.IronChest]: 17,
  [ItemId.GoldChest]: 25,
  [ItemId.NobleCrown]: 8,
  [ItemId.BronzeChest]: 15,
  [ItemId.GildedChest]: 4,
  [ItemId.BookOfStatecraft]: 10,
  [ItemId.Truce8H]: 2,
  [ItemId.RevivingTea]: 19,
  151001: 260,
  [ItemId.CityMove]: 3,
  [ItemId.AllianceMove]: 2,
  180101: 14,
  180102: 9,
  180103: 4,
  180201: 11,
  180302: 6,
  190001: 2,
  191001: 33,
  [ItemId.TreasureMap]: 2,
  [ItemId.Hills]: 1,
  [ItemId.River]: 2,
  [ItemId.AllianceKey]: 12,
  [ItemId.PlayCoin]: 90,
};

const EQUIPMENT = [ItemId.AzureBlade, ItemId.TigerHelmet, ItemId.DragonMail];

/** A piece with a skill; its bag entry follows those of the other items. */
const piece = (id: number, i: number): Item => ({
  ProData: [id, 1],
  Bind: 1,
  EData: {
    SId: SKILLS[i % 2] ?? 0,
    SLv: 1 + i,
    SJd: 1,
    Lock: i === 0 ? 1 : 0,
    Power: 900 + 300 * i,
    AId: { 0: { CId: 1 + i, Val: 240 + 120 * i } },
    As: {},
  },
});

function bags(): ById<Item> {
  const items = sampleBag(ITEMS);
  const first = Object.keys(items).length + 1;
  return { ...items, ...Object.fromEntries(EQUIPMENT.map((id, i) => [first + i, piece(id, i)])) };
}

const hero = (Id: number, i: number): HeroObj => ({
  Id,
  Lv: 60 - i,
  Exp: 40 * i,
  Star: Math.max(0, 18 - i),
  State: i < 3 ? HeroState.Defend : i < 5 ? HeroState.SetOut : HeroState.Standby,
  Power: 9000 - 250 * i,
  Appoint: 0,
  Attr: [900 - 20 * i, 400 + 10 * i, 600],
  Skills: SKILLS.map((skill) => ({ Id: skill, Lv: Math.max(1, 12 - i), Exp: 10 })),
});

const beast = (CId: number, now: Time): GodBeastObj => ({
  CId,
  Type: 2,
  Lv: 20 * CId,
  Exp: 50,
  Time: now - DAY,
  FreeNum: 2,
  HighNum: 0,
  CritNum: 1,
});

/** Some of each state. */
const tasks = (ids: readonly number[]): TaskData[] =>
  ids.map((Id, i) => {
    const Do = i < 3 ? TaskState.Rewarded : i < 6 ? TaskState.Done : TaskState.Running;
    return { Id, Type: 1, CurC: Do === TaskState.Running ? 2 : 5, Tar: 5, Do };
  });
const from = (first: number, count: number): number[] => Array.from({ length: count }, (_, i) => first + i);

const tree = (Name: string, first: number, levels: readonly number[]): PlayerCollegeTree => ({
  Name,
  UsePoint: levels.reduce((sum, level) => sum + level, 0),
  List: Object.fromEntries(levels.map((Lv, i) => [first + i, { CId: first + i, Lv }])),
});

export function advancedUser(changes: Partial<UserData> = {}, now: Time = 1_700_000_000): Required<UserData> {
  const start = sampleUser(
    { UserID: 10002, Name: 'Wei of the Jade Gate', IdentityLv: 45, MainLv: 8, ...changes },
    now,
  );
  const research = [...from(1, 17), ...from(101, 112)].map((Type) => [
    Type,
    { Type, CId: Type * 1000 + 3, Time: Type === 5 ? now + HOUR : 0 },
  ]);
  return {
    ...start,
    CreTime: now - 200 * DAY,
    TotalDay: 180,
    Exp: 5400,
    Power: samplePower({
      Build: 90_000,
      Arm: 240_000,
      Hero: 310_000,
      College: 80_000,
      GodBeast: 45_000,
      Castle: 5000,
    }),
    Attr: sampleAttributes({
      MarchNum: 4200,
      MarchQueue: 5,
      AAtt: 6500,
      BAtt: 3200,
      ADef: 5400,
      Gold: 4000,
      Hospital: 8_000_000,
    }),
    OneFlag: { 1001: '1', 1002: '1', 1003: '{"1":true}' },
    GuideId: from(1, 30),
    FuncUnlock: Array(20).fill(1),
    FunOpenAward: [1003, 1004],

    Vip: 9,
    VipExp: 9400,
    VipAward: [1, 2, 3],
    SumCash: 64_000,
    SumMoney: 640,
    SumBaseMoney: 640,
    RechArr: [
      [1, 4],
      [3, 2],
    ],
    MonthTime: now + 12 * DAY,
    LifeTime: now + 10_000 * DAY,
    WeekTime: now + 3 * DAY,
    DayLoginId: 2,
    DayLoginEndTime: now + 5 * DAY,

    Tokens: sampleTokens({
      [TokenType.Gold]: 84_500_000,
      [TokenType.BindGold]: 3_200_000,
      [TokenType.Cash]: 28_600,
      [TokenType.Food]: 126_000_000,
      [TokenType.Wood]: 98_000_000,
      [TokenType.Iron]: 41_000_000,
      [TokenType.GangContr]: 92_000,
      [TokenType.LZYJ]: 1400,
      [TokenType.FriendPoint]: 260,
      [TokenType.GangForbesLev]: 85,
    }),
    Bags: bags(),
    NewShop: { List: { 212: { Num: 10 }, 201: { Num: 3 }, 1001: { Num: 4 } } },
    ShopUpdate: {
      Flag: 1,
      OTime: now - HOUR,
      ETime: now + 3 * HOUR,
      Num: 2,
      Shops: [101, 103, 105, 106],
      Status: [1, 0, 0, 1],
    },
    VideoShop: { Num: 1, List: from(1, 6).map((CId) => ({ CId, Flag: CId < 3 ? 1 : 0 })) },
    SHeroGift: {
      List: [
        { CId: 1, State: SHeroGiftState._2, ETime: now - HOUR, GTime: now + HOUR },
        { CId: 2, State: SHeroGiftState._1, ETime: now + DAY, GTime: 0 },
      ],
    },
    TriggerGift: { List: { 1: { CId: 1, Time: now + HOUR } } },

    College: {
      List: Object.fromEntries(research),
      MaxNum: 2,
      ArmPart: from(0, 3).map(() => [180103, 180202, 0, 0, 0]),
    },
    Buff: { List: { 3: { CId: 3, Time: now + HOUR, Idx: 0 } } },
    CoverTime: now + 2 * HOUR,
    CoverKeep: 8 * HOUR,
    NewRoleQueue: { Time: 0 },
    EquipMod: {
      College: {
        Attr: { StoneLock: 1, ArmMouldOdds: [[2, 0, 0]] },
        UsePoint: 7,
        List: {
          1: { UIType: 1, CId: 1005, Lv: 5 },
          2: { UIType: 2, CId: 2001, Lv: 1 },
          13: { UIType: 13, CId: 13001, Lv: 1 },
        },
      },
      TalentVal: 4200,
      TalentPoint: 9,
      Equips: from(0, 3).map((army) =>
        from(0, 3).map((slot) => ({
          Id: '',
          Power: 300 * slot,
          Enhance: 12 + army,
          EnhanceExp: 30,
          Star: 4,
        })),
      ),
    },
    AutoMonster: {
      Open: 1,
      Info: sampleTeam(),
      MarchId: '',
      Set: { TarLv: 1, Hospital: 1, Fail: 0, MNum: -1, Strength: 1, Num: 12, Time: now + HOUR },
    },
    Recharge2: { Time: now - 100 * DAY, NTime: 0, State: 0, Gift: [1, 1, 1] },
    GrandLogs: { LastDay: 7 },
    GrowFundTime: now - 90 * DAY,
    GrowFundAward: [1, 2, 3],
    CircusTroupeMap: { 1: { Id: 1, Free: 1, Play: 0, ScoreT: now - HOUR } },
    CircusTroupeLog: { 1: 12, 2: 450 },
    MSTaskDatas: tasks(from(1, 8)),
    Castle: { CId: 2, MCId: 0 },
    CastleInfos: { 1: { CId: 1, State: 0, EndTime: 0 }, 2: { CId: 2, State: 1, EndTime: now + 30 * DAY } },
    HarvesterLv: 7,
    MonsterLv: 8,
    MiningNum: 2,
    MiningTime: now - HOUR,
    MiningArr: [[ItemId.Bluestone, 4]],

    Hero: { ...start.Hero, List: HEROES.map(hero), LowCId: 1009, HighCId: 1013 },
    HeroGiftTime: now + 2 * DAY,
    HeroTJ: { List: { 1: { CId: 1, Get: [1, 0] } }, Tag: { 1: 1 } },
    GodBeast: {
      State: 1,
      Lock: 1,
      Item: [30, 30],
      ViewId: 1,
      List: Object.fromEntries(BEASTS.map((id) => [id, beast(id, now)])),
    },
    PlayerCollege: {
      Arr: [tree('War', 101, [10, 10, 6]), tree('', 201, [10, 8]), tree('Wall', 301, [5])],
      SelArr: [0, 2],
    },
    PlayerBuff: { List: { 1: { CId: 1, KeepTime: now + 600, CDTime: now + DAY } } },
    SetTeam: {
      Arr: ['Vanguard', 'Gatherers', ''].map((Name, i) => ({
        CId: i,
        Idx: i,
        Name,
        Info: sampleTeam({ GodId: i }),
      })),
    },
    WarHall: {
      Info: sampleTeam({
        Hero: HEROES.slice(0, 2).map((CId) => ({ CId })),
        Plan: [ArmType.Infantry, ArmType.Cavalry].map((type) => ({ CId: (type + 1) * 1000 + 6, Num: 2000 })),
        GodId: 1,
      }),
      GodIds: [1, 2],
    },
    Expedition: {
      ...start.Expedition,
      CId: 94,
      HeroArr: HEROES.slice(5, 9),
      ArmNum: 900,
      ChapterAward: { 30: 1 },
    },

    MTaskDatas: tasks(from(1, 40)),
    DTaskDatas: tasks(from(1, 12)),
    DTaskOk: 5,
    DTaskOkMax: 860,
    DTaskOkBox: [1],
    Plot: 3,
    PTaskDatas: tasks([...from(301, 4), 309, ...from(401, 4), 409]),
    Road: 2,
    RoadTaskDatas: tasks([...from(101, 5), ...from(201, 5)]),
    OnlineSecs: 900,
    OnlineLs: { 1: 1, 2: 1 },

    Referrer: 9001,
    ReferrerAwardPrevious: { 1: { 10002: now } },
    WXShareList: [0, 1, 0, 2, 0, 0, 1, 0, 1],

    GangId: 20_001,
    GangName: 'Jade Gate',
    GangCode: 'JG',
    HuntingNum: 2,
    HuntingLs: HEROES.slice(0, 2),
    GangMTaskDatas: tasks(from(5001, 4)),
    GangDTaskDatas: tasks(from(6001, 4)),
    GangWTaskOk: [7001],
    GangForbesFlag: 1,
    GangForbesTime: now + 4 * DAY,
    GangForbesCAwards: 60,
    GangForbesLevBuy: 10,
    ...changes,
  };
}
