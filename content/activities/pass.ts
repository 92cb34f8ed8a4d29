// The king's manual: tasks bring points, points bring levels, and each level a reward, with one more for who has bought it.

import { ActivitySwitchType } from '../../src/protocol/records/activity';
import { BuildType } from '../../src/protocol/records/city';
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import type { Pairs } from '../rules/award';
import { Way } from '../rules/ways';
import forbes from '../settings/limits/activities.json' with { type: 'json' };
import type { Activity, Goal } from './form';

/**
 * Describes one activity in two halves: tasks, which become its goals, and levels, which become
 * rows of table `Forbes`. A task carries its points in a column of its goal; a level row has its
 * `Exp` and two rewards, `CAward` and `GAward`. How many levels there are comes from the settings,
 * so the rows grow with `CfMax`.
 */
const ID = 2601;
/** `Type` of tasks. */
const enum Tasks {
  Tabs = 0,
  Daily = 1,
}

type Step = Pick<Goal, 'feat' | 'count' | 'target' | 'jump'> & { points: number; reward?: Pairs };

/**
 * The place of a list is its `TabType` and picks the text with its name, so moving a list calls
 * for moving the texts `pass.tab.0` to `pass.tab.2` as well.
 */
const TABS: readonly (readonly Step[])[] = [
  [
    {
      feat: 'raise',
      count: 5,
      target: BuildType.MainCity,
      jump: Way.Palace,
      points: 60,
      reward: [[ItemId.Jade, 20]],
    },
    {
      feat: 'raise',
      count: 8,
      target: BuildType.MainCity,
      jump: Way.Palace,
      points: 120,
      reward: [[ItemId.Jade, 60]],
    },
    { feat: 'collect', count: 50_000, points: 60 },
    { feat: 'tax', count: 10, jump: Way.Taxes, points: 80 },
    { feat: 'research', count: 5, jump: Way.Research, points: 100, reward: [[ItemId.SpeedUp1H, 2]] },
    { feat: 'hurry', count: 20, points: 60 },
  ],
  [
    { feat: 'train', count: 100, points: 60 },
    { feat: 'train', count: 500, points: 120, reward: [[ItemId.SpeedUp1H, 3]] },
    { feat: 'merge', count: 30, points: 80 },
    { feat: 'advance', count: 20, jump: Way.Expedition, points: 100 },
    { feat: 'duel', count: 15, jump: Way.Arena, points: 100, reward: [[ItemId.Summons, 1]] },
  ],
  [
    { feat: 'recruit', count: 10, jump: Way.Recruiting, points: 80 },
    { feat: 'recruit', count: 40, jump: Way.Recruiting, points: 150, reward: [[ItemId.GoldenSummons, 1]] },
    { feat: 'buy', count: 10, jump: Way.Shop, points: 60 },
    { feat: 'days', count: 5, points: 120, reward: [[ItemId.BronzeChest, 1]] },
  ],
];

/** Some of them are a day's. */
const DAILY: readonly Step[] = [
  { feat: 'collect', count: 5000, points: 20 },
  { feat: 'train', count: 20, points: 20 },
  { feat: 'merge', count: 5, points: 20 },
  { feat: 'recruit', count: 1, jump: Way.Recruiting, points: 20 },
  { feat: 'tax', count: 2, jump: Way.Taxes, points: 20 },
  { feat: 'research', count: 1, jump: Way.Research, points: 30 },
  { feat: 'duel', count: 2, jump: Way.Arena, points: 30 },
  { feat: 'advance', count: 2, jump: Way.Expedition, points: 30 },
  { feat: 'hurry', count: 3, points: 20 },
  { feat: 'buy', count: 1, jump: Way.Shop, points: 20 },
];

/**
 * Takes the points out of the step, so that they appear as `AddExp` among the columns and not as a
 * field of the goal. A step without a reward gets an empty one, since `Goal` demands it. Columns
 * handed in come last and would win over these two.
 */
const goalOf = ({ points, reward = [], ...goal }: Step, columns: Goal['columns']): Goal => ({
  ...goal,
  reward,
  columns: { ItemId: ItemId.ManualPoints, AddExp: points, ...columns },
});

/**
 * The tabs have 6, 5 and 4 tasks, which makes goals 260101 to 260115; the daily ones follow as
 * 260116 to 260125. One more task in a tab shifts the ids of all daily goals.
 */
const tabGoals = TABS.flatMap((steps, TabType) =>
  steps.map((step) => goalOf(step, { Type: Tasks.Tabs, TabType, TabName: `pass.tab.${TabType}` })),
);
/**
 * Daily tasks alternate between `TabType` 0 and 1 by their place, so one put in the middle moves
 * those behind it to the other side.
 */
const dailyGoals = DAILY.map((step, i) => goalOf(step, { Type: Tasks.Daily, TabType: i % 2, TabName: '' }));

/**
 * Reads back the `Type` that was written into the columns above. A goal without columns counts as
 * not daily.
 */
export const isDaily = ({ columns }: Goal): boolean => columns?.Type === Tasks.Daily;

export const activities: readonly Activity[] = [
  {
    id: ID,
    page: ActivityPage.LevelPass,
    family: ActivitySwitchType.Forbes,
    name: 'pass.name',
    // Levels can be bought as long as there are rewards to claim.
    days: [0, 7, 7],
    goals: [...tabGoals, ...dailyGoals],
    goalsIn: 'ActivityForbes',
    columns: { AcTypeBg: 'km_banner_a_png' },
  },
];

// ---- levels ------------------------------------------------------------------------------------------------------------

const { CfMax } = forbes.Forbes;

/** They come round; each time there is more of them. */
const COMMON: Pairs = [
  [ItemId.Gold, 10_000],
  [ItemId.SpeedUp1H, 1],
  [ItemId.Food, 10_000],
  [ItemId.Wood, 10_000],
  [ItemId.Summons, 1],
  [ItemId.Iron, 5000],
  [ItemId.SpeedUp1H, 2],
];
const GOLDEN: Pairs = [
  [ItemId.Jade, 30],
  [ItemId.Summons, 2],
  [ItemId.SpeedUp8H, 1],
  [ItemId.BronzeChest, 1],
];
const EACH_TENTH: Pairs = [
  [ItemId.Jade, 200],
  [ItemId.GoldenSummons, 2],
];

/**
 * Goes round the list by level, and adds the basic amount once more for every fifteen levels.
 * Level 16 of COMMON is at place 15 % 7 = 1, one SpeedUp1H, times 1 + 1, which makes two. Levels
 * must start from 1: level 0 would look at place -1 and yield item 0.
 */
function rewardOf(list: Pairs, level: number): Pairs {
  const [item = 0, amount = 0] = list[(level - 1) % list.length] ?? [];
  return [[item, amount * (1 + Math.floor(level / 15))]];
}

/**
 * Ten has to be tested before five, since a tenth level is a fifth one too. Level 20 has an `Exp`
 * of 20 + 5 * 4 = 40, gives 40 ManualMark, and EACH_TENTH without any multiplying. Replaced levels
 * still use up their turn in the round: level 6 takes the sixth entry of COMMON, not the fifth.
 */
const levels = Array.from({ length: CfMax }, (_, i) => i + 1).map((level) => ({
  Lev: level,
  Exp: 20 + 5 * Math.floor(level / 5),
  CAward: level % 5 === 0 ? [[ItemId.ManualMark, 40]] : rewardOf(COMMON, level),
  GAward:
    level % 10 === 0 ? EACH_TENTH : level % 5 === 0 ? [[ItemId.SealOfCommand, 40]] : rewardOf(GOLDEN, level),
}));

/** The last row stands for all levels beyond. */
const rows = [
  { Lev: 0, Exp: 20, CAward: [], GAward: [] },
  ...levels,
  {
    Lev: CfMax + 1,
    Exp: forbes.Forbes.CfExp,
    CAward: [[ItemId.SpeedUp1H, 3]],
    GAward: [[ItemId.GildedChest, 1]],
  },
];

/**
 * The level fills the last two digits, so level 7 is 260107. The closing row is `CfMax + 1`, which
 * fits as long as `CfMax` is at most 98.
 */
export const tables = {
  Forbes: rows.map((row) => ({ Id: ID * 100 + row.Lev, SwitchId: ID, ...row })),
};
