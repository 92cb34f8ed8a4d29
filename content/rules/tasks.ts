// What the player is asked to do. A deed is counted by the stand-in server; each line of tasks has numbers of its own for
// it, by which the tutorial leads the way.
import { BuildType } from '../../src/protocol/records/city';
import { DTaskType, MTaskType } from '../../src/protocol/records/task';
import { CollectType } from '../../src/protocol/records/world';
import { ItemId } from '../../src/protocol/samples/items';
import { lockedAreas } from '../city/areas';
import { curve, LEVELS, rowOf } from '../city/buildings';
import { cityTables, OPEN_AT_FIRST } from '../city/tables';
import { fieldRow } from '../world/tables';
import type { Pairs } from './award';
import { Way } from './ways';

export type Deed =
  /** A building reaches a level. */
  | 'raise'
  /** Houses of a level, which grow by merging two. */
  | 'own'
  /** Areas of the city. */
  | 'open'
  | 'train'
  | 'merge'
  /** Gold of the houses. */
  | 'collect'
  /** In the world: it counts once it's home. */
  | 'gatherGold'
  | 'gatherFood'
  | 'gatherWood'
  | 'gatherIron'
  | 'recruit'
  | 'research'
  | 'buy'
  | 'hurry'
  | 'heal'
  | 'tax'
  | 'chat'
  | 'login'
  /** Checkpoints of the expedition that are won, fights in the arena, and sweeps of the expedition. */
  | 'advance'
  | 'duel'
  | 'sweep'
  /** For the alliance: to its science, and to who calls for help. */
  | 'donate'
  | 'aid';

/** `target`: a building, or the level of a house. */
export type Wish = readonly [deed: Deed, count: number, target?: number];

const { MainCity, InfantryCamp, CavalryCamp, ArcherCamp, Hospital, WarHall, Arena, Expedition } = {
  MainCity: BuildType.MainCity,
  InfantryCamp: BuildType.InfantryCamp,
  CavalryCamp: BuildType.CavalryCamp,
  ArcherCamp: BuildType.ArcherCamp,
  Hospital: BuildType.Hospital,
  WarHall: BuildType.WarHall,
  Arena: BuildType.Arena,
  Expedition: BuildType.Expedition,
};

// ---- rows --------------------------------------------------------------------------------------------------------------

type Types = { readonly [Name in Deed]?: number };

const MAIN: Types = {
  raise: MTaskType.BuildUp,
  own: MTaskType.HaveBuild,
  open: MTaskType.MCUnlock,
  train: MTaskType.MArmsNum,
  merge: MTaskType.ArmsM,
  gatherGold: MTaskType.Gold,
  gatherFood: MTaskType.Food,
  gatherWood: MTaskType.Wood,
  recruit: MTaskType.HeroGetNum,
  research: MTaskType.CollegeLevel,
};
const DAILY: Types = {
  train: DTaskType.MArms,
  gatherGold: DTaskType.GoldNum,
  gatherFood: DTaskType.FoodNum,
  gatherWood: DTaskType.WoodNum,
  recruit: DTaskType.HeroGJGet,
  research: DTaskType.College,
  buy: DTaskType.ShopCount,
  hurry: DTaskType.AddSpeed,
  heal: DTaskType.HospitalNum,
  tax: DTaskType.TaxNum,
  chat: DTaskType.WorldChat,
  login: DTaskType.DayLogin,
};
/** Of the story and the road: numbers without names. */
export const STORY: Types = {
  raise: 1,
  own: 1,
  train: 16,
  merge: 9,
  gatherGold: 15,
  gatherFood: 15,
  gatherWood: 15,
  gatherIron: 15,
  open: 12,
  recruit: 29,
  research: 35,
  tax: 32,
  chat: 49,
};

const FIELDS: { readonly [Name in Deed]?: CollectType } = {
  gatherFood: CollectType.Food,
  gatherWood: CollectType.Wood,
  gatherIron: CollectType.Iron,
  gatherGold: CollectType.Gold,
};

/** What the tutorial looks for. */
const targetOf = ([deed, count, target = 0]: Wish): number => {
  if (deed === 'raise') return rowOf(target, count);
  if (deed === 'own') return rowOf(BuildType.House, target);
  const field = FIELDS[deed];
  return field ? fieldRow(field, 1) : 0;
};

export const task = (Id: number, wish: Wish, types: Types, Award: Pairs) => {
  const [Deed, Condition, Target = 0] = wish;
  const isOf = Deed === 'raise' || Deed === 'own';
  return {
    Id,
    Describe: isOf ? `task.${Deed}.${Target}` : `task.${Deed}`,
    Type: types[Deed] ?? 0,
    TarId: targetOf(wish),
    Condition,
    Award,
    Deed,
    Target,
  };
};

/** Those of the beginning aside. */
const ALL_AREAS = lockedAreas.length - OPEN_AT_FIRST;

/** Ways that "Go" knows besides the tutorial, by deed. */
export const WAYS: { readonly [Name in Deed]?: Way } = {
  advance: Way.Expedition,
  sweep: Way.Expedition,
  duel: Way.Arena,
};

// ---- main tasks --------------------------------------------------------------------------------------------------------

const MAIN_TASKS: readonly Wish[] = [
  ['open', 1],
  ['train', 3],
  ['own', 1, 2],
  ['raise', 2, MainCity],
  ['open', 3],
  ['raise', 2, InfantryCamp],
  ['own', 1, 3],
  ['open', 5],
  ['raise', 3, MainCity],
  ['gatherGold', 1000],
  ['raise', 2, CavalryCamp],
  ['train', 15],
  ['recruit', 1],
  ['raise', 2, Hospital],
  ['open', 8],
  ['raise', 4, MainCity],
  ['own', 1, 4],
  ['raise', 4, InfantryCamp],
  ['merge', 5],
  ['gatherGold', 20_000],
  ['open', 12],
  ['raise', 5, MainCity],
  ['raise', 3, ArcherCamp],
  ['recruit', 10],
  ['train', 60],
  ['own', 1, 5],
  ['raise', 2, WarHall],
  ['open', 17],
  ['raise', 6, MainCity],
  ['raise', 5, CavalryCamp],
  ['merge', 30],
  ['gatherGold', 100_000],
  ['open', 23],
  ['raise', 7, MainCity],
  ['own', 1, 6],
  ['train', 200],
  ['recruit', 50],
  ['open', 30],
  ['raise', 8, MainCity],
  ['open', ALL_AREAS],
];

const MAIN_GOLD = curve(300, 1.09, 50);
const MAIN_WOOD = curve(400, 1.08, 50);
const Task = MAIN_TASKS.map((wish, i) => {
  const extra: Pairs =
    i % 5 === 4 ? [[ItemId.SpeedUp5Min, 2 + Math.floor(i / 5)]] : i % 5 === 2 ? [[ItemId.Jade, 10 + i]] : [];
  return task(i + 1, wish, MAIN, [
    [ItemId.Gold, MAIN_GOLD(i + 1)],
    [ItemId.Wood, MAIN_WOOD(i + 1)],
    ...extra,
  ]);
});

// ---- daily tasks -------------------------------------------------------------------------------------------------------

/** With the way that leads there, where there is one. */
const DAILY_TASKS: readonly [Wish, jump?: Way][] = [
  [['login', 1]],
  [['train', 5]],
  [['train', 30]],
  [['gatherGold', 2000]],
  [['gatherGold', 10_000]],
  [['buy', 1], Way.Shop],
  [['hurry', 3], Way.SpeedUps],
  [['recruit', 1], Way.Recruiting],
  [['heal', 1], Way.Hospital],
  [['tax', 2], Way.Taxes],
  [['chat', 1], Way.Chat],
  [['research', 1], Way.Research],
];

const TaskDay = DAILY_TASKS.map(([wish, Jump = 0], i) => ({
  ...task(i + 1, wish, DAILY, [
    [ItemId.Gold, 500 + 100 * i],
    [ItemId.Food, 800 + 150 * i],
  ]),
  Jump,
}));

const TaskBox = [2, 4, 6, 8, 11].map((Num, i) => ({
  Id: i + 1,
  Num,
  Award: [
    [ItemId.Jade, 10 + 10 * i],
    [i < 3 ? ItemId.SpeedUp5Min : ItemId.SpeedUp1H, 1 + (i % 3)],
  ],
}));

// ---- the story ---------------------------------------------------------------------------------------------------------

const CHAPTERS: readonly { level: number; steps: readonly Wish[] }[] = [
  {
    level: 1,
    steps: [
      ['open', 1],
      ['train', 2],
      ['own', 1, 2],
      ['raise', 2, MainCity],
    ],
  },
  {
    level: 2,
    steps: [
      ['raise', 2, InfantryCamp],
      ['open', 4],
      ['own', 2, 3],
      ['raise', 3, MainCity],
    ],
  },
  {
    level: 3,
    steps: [
      ['train', 20],
      ['open', 7],
      ['recruit', 1],
      ['raise', 4, MainCity],
    ],
  },
  {
    level: 4,
    steps: [
      ['open', 10],
      ['raise', 3, CavalryCamp],
      ['tax', 3],
      ['gatherWood', 5000],
      ['raise', 5, MainCity],
    ],
  },
  {
    level: 5,
    steps: [
      ['research', 1],
      ['recruit', 20],
      ['open', 14],
      ['raise', 6, MainCity],
    ],
  },
  {
    level: 6,
    steps: [
      ['raise', 5, ArcherCamp],
      ['own', 1, 6],
      ['open', 20],
      ['raise', 7, MainCity],
    ],
  },
  {
    level: 7,
    steps: [
      ['raise', 1, Expedition],
      ['advance', 20],
      ['gatherIron', 20_000],
      ['open', 24],
      ['raise', 8, MainCity],
    ],
  },
  {
    level: 8,
    steps: [
      ['raise', 1, Arena],
      ['duel', 10],
      ['raise', 7, CavalryCamp],
      ['recruit', 50],
      ['open', 28],
    ],
  },
  {
    level: 8,
    steps: [
      ['advance', 40],
      ['own', 1, 7],
      ['raise', 8, InfantryCamp],
      ['open', 32],
    ],
  },
  {
    level: 8,
    steps: [
      ['duel', 30],
      ['raise', 8, WarHall],
      ['train', 2500],
      ['open', ALL_AREAS],
    ],
  },
];

/** Rows of a chapter: its steps, and 9 for the chapter itself. */
const CHAPTER = 100;
const CHAPTER_REWARD = 9;

/** What a chapter gives for good, once it's over. */
const GAINS = ['AAtt', 'Gold', 'ADef', 'MarchSpeed', 'Food', 'AHp'];
const GAIN = 100;
const attributesOf = (chapter: number): number => 910_000 + chapter;
export const chapterGains = CHAPTERS.map((_, i) => ({
  Id: attributesOf(i + 1),
  [GAINS[i % GAINS.length] as string]: GAIN,
}));

/** As long as the palace grows, each step brings so much of the price of its next level; later as much as for the last. */
const TOWARDS_PALACE = 0.12;
function towardsPalace(chapter: number, item: number): number {
  const level = Math.min(chapter, LEVELS - 1);
  const palace = cityTables.Build.find(({ Id }) => Id === rowOf(MainCity, level));
  const price = palace?.LvCost.find(([paid]) => paid === item)?.[1] ?? 0;
  return Math.round((price * TOWARDS_PALACE) / 100) * 100;
}

const TaskPlot = CHAPTERS.flatMap(({ level, steps }, i) => {
  const PlotB = i + 1;
  const shared = { PlotB, LimitLv: level };
  const rows = steps.map((wish, step) => ({
    ...task(PlotB * CHAPTER + step + 1, wish, STORY, [
      [ItemId.Gold, 400 * PlotB + 100 * step + towardsPalace(PlotB, ItemId.Gold)],
      [ItemId.Wood, towardsPalace(PlotB, ItemId.Wood)],
      [ItemId.Food, 600 * PlotB + 100 * step],
    ]),
    ...shared,
    Jump: WAYS[wish[0]] ?? 0,
    PlotS: step + 1,
    PlotOk: 0,
    ZJName: '',
    ZJContent: '',
    AttrId: 0,
  }));
  const reward = {
    Id: PlotB * CHAPTER + CHAPTER_REWARD,
    Describe: `story.${PlotB}`,
    Type: 0,
    TarId: 0,
    Condition: steps.length,
    Award: [
      [ItemId.Jade, 50 * PlotB],
      [ItemId.Summons, PlotB],
      [ItemId.SpeedUp1H, 1],
    ],
    Deed: 'chapter',
    Target: PlotB,
    ...shared,
    Jump: 0,
    PlotS: steps.length + 1,
    PlotOk: 1,
    ZJName: `story.${PlotB}`,
    ZJContent: `story.${PlotB}.text`,
    AttrId: attributesOf(PlotB),
  };
  return [...rows, reward];
});

// ---- alliance ----------------------------------------------------------------------------------------------------------

/** With the way that leads there, where there is one. */
const GANG_TASKS: readonly (readonly [wish: Wish, jump?: Way])[] = [
  [['donate', 3], Way.AllianceScience],
  [['aid', 1], Way.AllianceHelp],
  [['chat', 1], Way.Chat],
  [['train', 20], Way.TrainInfantry],
  [['gatherGold', 5000], Way.GoldFields],
];

const gangTasks = (first: number, factor: number) =>
  GANG_TASKS.map(([[deed, count], Jump = 0], i) => {
    const row = task(first + i, [deed, count * factor], MAIN, [
      [ItemId.PassPoint, 5 * factor],
      [ItemId.Gold, 1000 * factor],
    ]);
    return { ...row, Desc: row.Describe, SumCondition: row.Condition, Jump };
  });

/** Both tracks of the pass: the second has more for more. */
const GangTaskForbes = Array.from({ length: 20 }, (_, i) => ({
  Id: i + 1,
  ID: i + 1,
  Lev: (i + 1) * 10,
  AwardLevel: i + 1,
  CAward: [
    i % 5 === 4 ? [ItemId.Summons, 2] : i % 2 ? [ItemId.SpeedUp5Min, 5] : [ItemId.Gold, 5000 + 1000 * i],
  ],
  GAward: [i % 5 === 4 ? [ItemId.Summons, 5] : i % 2 ? [ItemId.SpeedUp1H, 2] : [ItemId.Jade, 40 + 10 * i]],
}));

export const taskTables = {
  Task,
  TaskDay,
  TaskBox,
  TaskPlot,
  GangTask: gangTasks(5001, 1),
  GangTaskDay: gangTasks(6001, 1),
  GangTaskWeek: gangTasks(7001, 5),
  GangTaskForbes,
};
