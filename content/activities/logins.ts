// Gifts for who plays on several days of the week.
import { ActivityPage } from '../../src/types/activities';
import {
  type Activity,
  FOOD,
  HIGH_SUMMONS,
  JADE,
  LONG_SPEED_UP,
  type Pairs,
  SPEED_UP,
  SUMMONS,
  WOOD,
} from './form';

const REWARDS: readonly Pairs[] = [
  [
    [SPEED_UP, 2],
    [JADE, 20],
  ],
  [
    [SUMMONS, 2],
    [FOOD, 4000],
  ],
  [
    [LONG_SPEED_UP, 1],
    [JADE, 40],
  ],
  [
    [HIGH_SUMMONS, 1],
    [WOOD, 5000],
  ],
  [
    [SUMMONS, 5],
    [JADE, 100],
  ],
];

export const activities: readonly Activity[] = [
  {
    id: 2001,
    page: ActivityPage.Logins,
    family: 2,
    name: 'activity.logins',
    columns: { AcTypeBg: 'activityLogins_png' },
    goals: REWARDS.map((reward, i) => ({ feat: 'days', count: i + 1, reward })),
  },
];
