// Gifts for who plays on several days of the week.
import { ActivityPage } from '../../src/types/activities';
import type { Activity, Pairs } from './form';

const JADE = 420_001;

const REWARDS: readonly Pairs[] = [
  [
    [100_014, 2],
    [JADE, 20],
  ],
  [
    [110_019, 2],
    [430_001, 20_000],
  ],
  [
    [100_015, 1],
    [JADE, 40],
  ],
  [
    [110_020, 1],
    [450_001, 20_000],
  ],
  [
    [110_019, 5],
    [JADE, 100],
  ],
];

export const activities: readonly Activity[] = [
  {
    id: 2001,
    page: ActivityPage.Logins,
    family: 2,
    name: 'activity.logins',
    goals: REWARDS.map((reward, i) => ({ feat: 'days', count: i + 1, reward })),
  },
];
