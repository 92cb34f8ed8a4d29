// Seven days of goals: each day opens its own, a chest fills with every one, and fireworks buy goods at a market.
import { ActivitySwitchType } from '../../src/protocol/records/activity';
import { BuildType } from '../../src/protocol/records/city';
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import type { Pairs } from '../rules/award';
import type { Activity, Goal } from './form';

/**
 * Builds sixteen activities on one tab: two for each of seven days, then a chest and a market.
 * Goals of the days give fireworks, which are the cost of goods in the market's table, while the
 * chest counts rewards that have been claimed. A step's place in DAYS decides its day, its half,
 * its id and the size of its reward, so the order there matters.
 */
type Step = Pick<Goal, 'feat' | 'count' | 'target'>;

/** Of each day: what grows, and what is fought and learnt. */
const DAYS: readonly (readonly [city: readonly Step[], camp: readonly Step[]])[] = [
  [
    [
      { feat: 'days', count: 1 },
      { feat: 'collect', count: 2000 },
      { feat: 'raise', count: 4, target: BuildType.MainCity },
    ],
    [
      { feat: 'train', count: 10 },
      { feat: 'train', count: 40 },
      { feat: 'merge', count: 5 },
    ],
  ],
  [
    [
      { feat: 'tax', count: 2 },
      { feat: 'raise', count: 3, target: BuildType.Hospital },
    ],
    [
      { feat: 'recruit', count: 3 },
      { feat: 'recruit', count: 10 },
    ],
  ],
  [
    [
      { feat: 'research', count: 1 },
      { feat: 'research', count: 4 },
    ],
    [
      { feat: 'advance', count: 3 },
      { feat: 'advance', count: 10 },
    ],
  ],
  [
    [
      { feat: 'hurry', count: 5 },
      { feat: 'hurry', count: 20 },
    ],
    [
      { feat: 'duel', count: 2 },
      { feat: 'duel', count: 5 },
    ],
  ],
  [
    [
      { feat: 'buy', count: 2 },
      { feat: 'buy', count: 8 },
    ],
    [
      { feat: 'train', count: 30 },
      { feat: 'train', count: 100 },
    ],
  ],
  [
    [
      { feat: 'collect', count: 20_000 },
      { feat: 'collect', count: 100_000 },
    ],
    [
      { feat: 'heal', count: 1 },
      { feat: 'merge', count: 30 },
    ],
  ],
  [
    [
      { feat: 'raise', count: 7, target: BuildType.MainCity },
      { feat: 'tax', count: 5 },
    ],
    [
      { feat: 'recruit', count: 20 },
      { feat: 'advance', count: 15 },
    ],
  ],
];

/**
 * Handed out in turn, one to a goal, on top of its fireworks.
 */
const EXTRAS: readonly Pairs[] = [
  [[ItemId.Jade, 20]],
  [[ItemId.SpeedUp1H, 2]],
  [[ItemId.Summons, 1]],
  [[ItemId.Gold, 5000]],
  [[ItemId.Food, 5000]],
];

const TAB = 2100;
/**
 * Days count from Monday's first hour, so this is Sunday at 18:00. The six hours up to 7 are left
 * for claiming.
 */
const CLOSES = 6.75;
const RuleId = 10_070;
const common = { page: ActivityPage.SevenDays, tab: TAB, name: 'activity.sevenDays' } as const;

/**
 * Ids run from 2101 to 2114. The second half of the third day has day = 2 and third = 1, which
 * makes 2106. Its second goal, i = 1, gives 2 + 2 + 2 = 6 fireworks and the extra at (2 + 2 + 1) %
 * 5 = 0, 20 jade. The day opens at its own place in the week, but all of them close together.
 */
const days = DAYS.flatMap((tabs, day) =>
  tabs.map(
    (steps, third): Activity => ({
      ...common,
      id: TAB + day * 2 + third + 1,
      family: 3,
      part: day,
      third,
      days: [day, CLOSES, 7],
      columns: {
        RuleId,
        Day: day + 1,
        UITwoTitle: `activity.day.${day + 1}`,
        UIThreeTitle: `activity.sevenDays.${third}`,
      },
      goals: steps.map((step, i) => ({
        ...step,
        reward: [
          [ItemId.Firework, 2 + day + i * 2],
          ...(EXTRAS[(day + third * 2 + i) % EXTRAS.length] ?? []),
        ],
      })),
    }),
  ),
);

const MARKET: readonly [reward: Pairs[number], fireworks: number, times: number, vip: number][] = [
  [[ItemId.SpeedUp1H, 3], 5, 10, 0],
  [[ItemId.Summons, 1], 8, 5, 0],
  [[ItemId.Wood, 50_000], 6, 10, 0],
  [[ItemId.SpeedUp8H, 1], 15, 3, 1],
  [[ItemId.GoldenSummons, 1], 30, 2, 3],
  [[ItemId.GildedChest, 1], 40, 2, 5],
];

/**
 * These two ids lie beyond those of the days. There is room for nine days; the second half of a
 * tenth would be 2120 as well.
 */
const CHEST_ID = TAB + 20;
const MARKET_ID = TAB + 21;

/**
 * `flat(2)` opens days and halves down to single steps, 30 at present, so the chest's count
 * follows any change in DAYS. Its goal names no places in `of` and thus counts claims on the whole
 * page. Parts -1 and -2 keep clear of the days, which have 0 to 6.
 */
export const activities: readonly Activity[] = [
  ...days,
  {
    ...common,
    id: CHEST_ID,
    family: ActivitySwitchType.Comm,
    part: -1,
    days: [0, CLOSES, 7],
    // The page looks as its chest says.
    columns: { RuleId, AcTypeBg: 'activitySevenDays_png' },
    goals: [
      {
        feat: 'claims',
        count: DAYS.flat(2).length,
        label: 'activity.sevenDays.chest',
        reward: [
          [ItemId.BronzeChest, 1],
          [ItemId.Jade, 10],
        ],
      },
    ],
  },
  {
    ...common,
    id: MARKET_ID,
    family: ActivitySwitchType.Vip,
    part: -2,
    columns: { RuleId, AcTypeBg: 'activityMarket_png' },
  },
];

/**
 * The first row sells three SpeedUp1H for 5 fireworks, with a `Value` of 10. Cost and reward are
 * lists of pairs, hence the double brackets around a single one.
 */
export const tables = {
  ActivityVip: MARKET.map(([reward, fireworks, times, vip], i) => ({
    Id: MARKET_ID * 100 + i + 1,
    SwitchId: MARKET_ID,
    Cost: [[ItemId.Firework, fireworks]],
    Reward: [reward],
    Value: times,
    Vip: vip,
    Lab: `item.${reward[0]}`,
  })),
};
