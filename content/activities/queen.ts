// A contest with the queen: deeds bring points, points bring rewards, and the best are ranked.
import { ActivitySwitchType } from '../../src/protocol/records/activity';
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import type { Pairs } from '../rules/award';
import type { Activity } from './form';

/**
 * Describes one activity without goals. Its `points` say what deeds are worth, and two tables hold
 * the rewards, one by score and one by place. Their rows name the activity in `SwitchId`, and each
 * table numbers its own from 240101.
 */
const ID = 2401;

export const activities: readonly Activity[] = [
  {
    id: ID,
    page: ActivityPage.BeatTheQueen,
    family: ActivitySwitchType.CZG,
    name: 'activity.queen',
    points: { train: 2, recruit: 20, research: 50, advance: 15, duel: 15, hurry: 5, tax: 10 },
    columns: {
      AcTypeBg: 'activityQueen_png',
      MainIcon: 'activityQueen_sign_png',
      RuleId: 10_074,
      RankShowUsers: 50,
      RankActUsers: 100,
    },
  },
];

/**
 * Scores are in points as weighed above: training 20 and one research make 20 * 2 + 50 = 90, past
 * the first score but short of the second.
 */
const SCORES: readonly [score: number, reward: Pairs][] = [
  [50, [[ItemId.SpeedUp1H, 2]]],
  [
    150,
    [
      [ItemId.Gold, 50_000],
      [ItemId.Jade, 20],
    ],
  ],
  [
    400,
    [
      [ItemId.Summons, 3],
      [ItemId.Jade, 40],
    ],
  ],
  [
    1000,
    [
      [ItemId.SpeedUp8H, 2],
      [ItemId.Jade, 80],
    ],
  ],
  [
    2500,
    [
      [ItemId.GoldenSummons, 1],
      [ItemId.Jade, 150],
    ],
  ],
  [
    6000,
    [
      [ItemId.GoldenSummons, 3],
      [ItemId.GildedChest, 1],
      [ItemId.Jade, 300],
    ],
  ],
];

/**
 * First and last place of each step, both included; a step begins right after the one before.
 */
const PLACES = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 50],
  [51, 100],
] as const;

/**
 * Amounts fall with each step. Places 4 to 10, i = 3, get 520 jade and 5 GoldenSummons, and as
 * `GAward` 150 jade and 5 Summons. A seventh step would bring the jade of `GAward` to zero.
 */
export const tables = {
  ActivityCZGScoreAward: SCORES.map(([Value, Reward], i) => ({
    Id: ID * 100 + i + 1,
    SwitchId: ID,
    Value,
    BG: 'activity.queen.goal',
    Reward,
  })),
  ActivityCZGRankAward: PLACES.map(([MinNum, MaxNum], i) => ({
    Id: ID * 100 + i + 1,
    SwitchId: ID,
    MinNum,
    MaxNum,
    PAward: [
      [ItemId.Jade, 1000 - 160 * i],
      [ItemId.GoldenSummons, 8 - i],
    ],
    GAward: [
      [ItemId.Jade, 300 - 50 * i],
      [ItemId.Summons, 8 - i],
    ],
  })),
};
