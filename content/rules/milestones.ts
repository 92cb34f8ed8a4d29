// Goals that a whole world reaches one after the other, and what each player does on the way.
import { ItemId } from '../../src/protocol/samples/items';
import { award, type Pairs } from './award';
import type { Deed } from './tasks';
import { task } from './tasks';

/** `SType`: what a goal counts. The client knows the rankings, the famous cities and the throne by these numbers. */
export const MilestoneKind = { Deeds: 1, Ranks: 8, Cities: 9, Throne: 10 } as const;
/** `Comin` and, where ranks win, `AFlag`. */
const [PLAYERS, ALLIANCES] = [1, 2];

interface Goal {
  name: string;
  kind: (typeof MilestoneKind)[keyof typeof MilestoneKind];
  by: typeof PLAYERS | typeof ALLIANCES;
  /** What is counted; for rankings, how many must be ranked. */
  deed?: Deed;
  goal: number;
  hours: number;
  /** By ranks, or one for everybody. */
  awards: readonly (readonly [first: number, last: number, award: Pairs])[];
  tasks: readonly (readonly [deed: Deed, count: number, award: Pairs])[];
  /** What each player has while the next goal is pursued. */
  gives?: Record<string, number>;
  /** Added to the gifts of troops from then on, until another goal adds something else. */
  daily?: Pairs;
}

const ranked = (...prizes: Pairs[]): Goal['awards'] => {
  const ranges = [[1], [2], [3], [4, 10], [11, 50]] as const;
  return prizes.map((prize, i) => {
    const [first = 1, last = first] = ranges[i] ?? [];
    return [first, last, prize];
  });
};
const forAll = (prize: Pairs): Goal['awards'] => [[1, 1, prize]];

const GOALS: readonly Goal[] = [
  {
    name: 'levy',
    kind: MilestoneKind.Deeds,
    by: PLAYERS,
    deed: 'train',
    goal: 60,
    hours: 24,
    awards: forAll(award(ItemId.Jade, 50, ItemId.SpeedUp1H, 3)),
    tasks: [
      ['train', 5, award(ItemId.Gold, 5000)],
      ['merge', 5, award(ItemId.SpeedUp1H, 2)],
    ],
    gives: { Gold: 500 },
    daily: award(ItemId.SpeedUp1H, 1),
  },
  {
    name: 'heroes',
    kind: MilestoneKind.Deeds,
    by: PLAYERS,
    deed: 'recruit',
    goal: 80,
    hours: 24,
    awards: forAll(award(ItemId.Jade, 80, ItemId.Summons, 5)),
    tasks: [['recruit', 10, award(ItemId.Summons, 2)]],
    gives: { MarchSpeed: 1000 },
    daily: award(ItemId.SpeedUp1H, 2),
  },
  {
    name: 'bonds',
    kind: MilestoneKind.Deeds,
    by: ALLIANCES,
    deed: 'donate',
    goal: 50,
    hours: 48,
    awards: forAll(award(ItemId.Jade, 100, ItemId.GildedChest, 2)),
    tasks: [['donate', 5, award(ItemId.SpeedUp1H, 3)]],
    gives: { ResSpeed: 1000 },
    daily: award(ItemId.SpeedUp1H, 2, ItemId.Summons, 1),
  },
  {
    name: 'lords',
    kind: MilestoneKind.Ranks,
    by: PLAYERS,
    goal: 5,
    hours: 48,
    awards: ranked(
      award(ItemId.Jade, 500, ItemId.GoldenSummons, 10),
      award(ItemId.Jade, 400, ItemId.GoldenSummons, 8),
      award(ItemId.Jade, 300, ItemId.GoldenSummons, 6),
      award(ItemId.Jade, 200, ItemId.GoldenSummons, 3),
      award(ItemId.Jade, 100),
    ),
    tasks: [['research', 3, award(ItemId.Jade, 20)]],
    gives: { AAtt: 300 },
  },
  {
    name: 'banners',
    kind: MilestoneKind.Ranks,
    by: ALLIANCES,
    goal: 3,
    hours: 48,
    awards: ranked(
      award(ItemId.Jade, 300, ItemId.GildedChest, 5),
      award(ItemId.Jade, 240, ItemId.GildedChest, 4),
      award(ItemId.Jade, 180, ItemId.GildedChest, 3),
      award(ItemId.Jade, 100, ItemId.GildedChest, 1),
    ),
    tasks: [['aid', 10, award(ItemId.SpeedUp1H, 5)]],
    gives: { ADef: 300 },
  },
  {
    name: 'cities',
    kind: MilestoneKind.Cities,
    by: ALLIANCES,
    goal: 1,
    hours: 72,
    awards: forAll(award(ItemId.Jade, 300, ItemId.GoldenSummons, 5)),
    tasks: [['train', 30, award(ItemId.GildedChest, 1)]],
    gives: { MarchSpeed: 1500 },
  },
  {
    name: 'throne',
    kind: MilestoneKind.Throne,
    by: ALLIANCES,
    goal: 1,
    hours: 72,
    awards: forAll(award(ItemId.Jade, 1000, ItemId.GoldenSummons, 20)),
    tasks: [['heal', 5, award(ItemId.Jade, 50)]],
  },
];

const isCounted = ({ kind }: Goal): boolean => kind === MilestoneKind.Deeds;
const BUFFS = 200_010;

const Milestone = GOALS.map((goal, i) => ({
  Id: i + 1,
  SType: goal.kind,
  BType: isCounted(goal) ? 1 : 2,
  AFlag: isCounted(goal) ? 0 : goal.by,
  Comin: goal.by,
  SumCondition: goal.goal,
  Desc: `milestone.${goal.name}`,
  Desc_2: `milestone.${goal.name}.so`,
  NeedData: [`milestoneBg_${i + 1}_png`, goal.daily ? 'milestoneLock_png' : '', isCounted(goal) ? 1 : 0],
  Buffid: goal.gives ? BUFFS + i + 1 : 0,
  AddArm: GOALS.slice(0, i + 1).findLast(({ daily }) => daily)?.daily ?? [],
  // Of the stand-in server.
  Deed: goal.deed ?? '',
  Hours: goal.hours,
}));

const MilestoneRank = GOALS.flatMap(({ awards }, i) =>
  awards.map(([MinNum, MaxNum, Award], rank) => ({
    Id: (i + 1) * 10 + rank,
    MilestoneId: i + 1,
    MinNum,
    MaxNum,
    Award,
  })),
);

const TaskMilestone = GOALS.flatMap(({ tasks }, i) =>
  tasks.map(([deed, count, award], number) => ({
    ...task((i + 1) * 10 + number, [deed, count], {}, award),
    Milestone: i + 1,
  })),
);

/** What a goal gives to everybody while the next one is pursued. */
export const MILESTONE_GAINS: Readonly<Record<number, Record<string, number>>> = Object.fromEntries(
  GOALS.map(({ gives = {} }, i) => [i + 1, gives]),
);

/** Rows of table PlayerBuff that come from no skill. */
export const milestoneBuffs = GOALS.flatMap(({ gives }, i) =>
  gives ? [{ Id: BUFFS + i + 1, Desc: `milestone.gives.${i + 1}`, KeepTime: 0, CDTime: 0, AttrId: 0 }] : [],
);

export const milestoneTables = { Milestone, MilestoneRank, TaskMilestone };
