// What a city grows by: four lists of tasks that lead the way, and gifts for each level of the palace.
import { BuildType } from '../../src/protocol/records/city';
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import type { Pairs } from '../rules/award';
import { Way } from '../rules/ways';
import type { Activity, Goal } from './form';

/**
 * Builds five activities as plain data when the module loads: four that share one tab, one for
 * each list of tasks, and a fifth for the levels of the palace. The lists hold goals without
 * rewards, and mapping joins them with the gifts at the same place. So LISTS and GIFTS must keep
 * the same order and length.
 */
const { MainCity, Hospital, WarHall, InfantryCamp, CavalryCamp, ArcherCamp } = {
  MainCity: BuildType.MainCity,
  Hospital: BuildType.Hospital,
  WarHall: BuildType.WarHall,
  InfantryCamp: BuildType.InfantryCamp,
  CavalryCamp: BuildType.CavalryCamp,
  ArcherCamp: BuildType.ArcherCamp,
};

/**
 * A list's place becomes its `third` and part of its id; a goal's place sets its own id and the
 * size of its gift. A goal put in the middle therefore renumbers those behind it and raises what
 * they give.
 */
const LISTS: readonly (readonly Omit<Goal, 'reward'>[])[] = [
  [
    { feat: 'raise', count: 3, target: MainCity, jump: Way.Palace },
    { feat: 'raise', count: 6, target: MainCity, jump: Way.Palace },
    { feat: 'raise', count: 4, target: Hospital, jump: Way.Hospital },
    { feat: 'raise', count: 4, target: WarHall, jump: Way.WarHall },
    { feat: 'tax', count: 10, jump: Way.Taxes },
    { feat: 'collect', count: 200_000 },
  ],
  [
    { feat: 'raise', count: 5, target: InfantryCamp },
    { feat: 'raise', count: 5, target: CavalryCamp },
    { feat: 'raise', count: 5, target: ArcherCamp },
    { feat: 'train', count: 50 },
    { feat: 'train', count: 300 },
    { feat: 'merge', count: 50 },
  ],
  [
    { feat: 'recruit', count: 5, jump: Way.Recruiting },
    { feat: 'recruit', count: 30, jump: Way.Recruiting },
    { feat: 'duel', count: 10, jump: Way.Arena },
    { feat: 'advance', count: 20, jump: Way.Expedition },
  ],
  [
    { feat: 'research', count: 3, jump: Way.Research },
    { feat: 'research', count: 12, jump: Way.Research },
    { feat: 'donate', count: 10, jump: Way.AllianceScience },
    { feat: 'aid', count: 10, jump: Way.AllianceHelp },
    { feat: 'hurry', count: 30 },
  ],
];

/** Of each list, growing with its tasks. */
const GIFTS: readonly (readonly Pairs[number][])[] = [
  [
    [ItemId.Gold, 4000],
    [ItemId.Wood, 3000],
  ],
  [
    [ItemId.Food, 4000],
    [ItemId.SpeedUp1H, 1],
  ],
  [
    [ItemId.Summons, 1],
    [ItemId.Jade, 20],
  ],
  [
    [ItemId.Iron, 2000],
    [ItemId.SpeedUp8H, 1],
  ],
];

/**
 * The lists take 2200 to 2203. The palace below has 2210, which an eleventh list would reach.
 */
const TAB = 2200;

/**
 * Gifts are multiplied by the goal's place, counted from one: the third goal of the first list
 * gives 12,000 gold and 9000 wood. A list without gifts would get empty rewards instead of
 * failing.
 */
const lists = LISTS.map(
  (goals, third): Activity => ({
    id: TAB + third,
    page: ActivityPage.CityGrowth,
    family: 4,
    tab: TAB,
    name: 'activity.growth',
    third,
    columns: {
      UIThreeTitle: `activity.growth.${third}`,
      AcTypeBg: 'activityGrowth_png',
      MainIcon: 'activityGrowth_sign_png',
      RuleId: 10_071,
    },
    goals: goals.map((goal, i) => ({
      ...goal,
      reward: (GIFTS[third] ?? []).map(([item, amount]) => [item, amount * (i + 1)] as const),
    })),
  }),
);

/**
 * For the palace, `i` runs from 0 to 6. Level 6 has i = 4: 100 jade, 16,000 wood, and one
 * GoldenSummons, as `i % 4` starts again just where the item changes.
 */
export const activities: readonly Activity[] = [
  ...lists,
  {
    id: 2210,
    page: ActivityPage.CityUpgrade,
    family: 5,
    name: 'activity.palace',
    columns: { AcTypeBg: 'activityPalace_png', MainIcon: 'activityPalace_sign_png', RuleId: 10_072 },
    goals: [2, 3, 4, 5, 6, 7, 8].map((count, i) => ({
      feat: 'raise',
      target: MainCity,
      count,
      reward: [
        [ItemId.Jade, 20 + 20 * i],
        [i < 4 ? ItemId.Summons : ItemId.GoldenSummons, 1 + (i % 4)],
        [ItemId.Wood, 1000 * 2 ** i],
      ],
    })),
  },
];
