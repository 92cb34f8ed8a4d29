// A contest with the queen: deeds bring points, points bring rewards, and the best are ranked.
import { ActivitySwitchType } from '../../src/protocol/records/activity';
import { ActivityPage } from '../../src/types/activities';
import {
  type Activity,
  GOLD,
  HIGH_SUMMONS,
  JADE,
  LONG_SPEED_UP,
  type Pairs,
  RICH_CHEST,
  SPEED_UP,
  SUMMONS,
} from './form';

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

const SCORES: readonly [score: number, reward: Pairs][] = [
  [50, [[SPEED_UP, 2]]],
  [
    150,
    [
      [GOLD, 50_000],
      [JADE, 20],
    ],
  ],
  [
    400,
    [
      [SUMMONS, 3],
      [JADE, 40],
    ],
  ],
  [
    1000,
    [
      [LONG_SPEED_UP, 2],
      [JADE, 80],
    ],
  ],
  [
    2500,
    [
      [HIGH_SUMMONS, 1],
      [JADE, 150],
    ],
  ],
  [
    6000,
    [
      [HIGH_SUMMONS, 3],
      [RICH_CHEST, 1],
      [JADE, 300],
    ],
  ],
];

const PLACES = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 50],
  [51, 100],
] as const;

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
      [JADE, 1000 - 160 * i],
      [HIGH_SUMMONS, 8 - i],
    ],
    GAward: [
      [JADE, 300 - 50 * i],
      [SUMMONS, 8 - i],
    ],
  })),
};
