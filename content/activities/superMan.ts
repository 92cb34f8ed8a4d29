// Three lists of tasks on one page: for the city, for the army, and for who spends.
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import { award } from '../rules/award';
import { Way } from '../rules/ways';
import type { Activity, Goal } from './form';

const TAB = 2811;
const REWARDS = [
  award(ItemId.SpeedUp1H, 3, ItemId.Jade, 20),
  award(ItemId.Summons, 3, ItemId.Jade, 40),
  award(ItemId.SpeedUp8H, 2, ItemId.Jade, 80),
  award(ItemId.GoldenSummons, 3, ItemId.GildedChest, 1),
];

/** Ways to where it's done. */
const FAMILY = 52;

const goals = (feat: Goal['feat'], counts: readonly number[], jump = 0): Goal[] =>
  counts.map((count, i) => ({ feat, count, jump, reward: REWARDS[i] ?? [] }));

/** The first one is counted by two switches. */
const LISTS: readonly (readonly [third: number, goals: readonly Goal[]])[] = [
  [0, goals('research', [3, 10], Way.Research)],
  [1, [...goals('train', [20, 100]), ...goals('recruit', [10, 50], Way.Recruiting)]],
  [2, goals('pay', [60, 300, 980, 3280], Way.GetJade)],
  [0, goals('hurry', [10, 40])],
];

export const activities: readonly Activity[] = LISTS.map(([third, list], i) => ({
  id: TAB + i,
  page: ActivityPage.SuperMan,
  tab: TAB,
  third,
  name: 'activity.superMan',
  family: FAMILY,
  columns: {
    AcTypeBg: 'activitySuperMan_png',
    MainIcon: 'activitySuperMan_sign_png',
    RuleId: 10_086,
    UIThreeTitle: `activity.superMan.${third}`,
  },
  goals: list,
}));
