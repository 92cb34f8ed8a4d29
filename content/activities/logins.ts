// Gifts for who plays on several days of the week.
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import type { Pairs } from '../rules/award';
import type { Activity } from './form';

/**
 * Makes one activity whose goals are read off this list, one for each entry.
 */
const REWARDS: readonly Pairs[] = [
  [
    [ItemId.SpeedUp1H, 2],
    [ItemId.Jade, 20],
  ],
  [
    [ItemId.Summons, 2],
    [ItemId.Food, 4000],
  ],
  [
    [ItemId.SpeedUp8H, 1],
    [ItemId.Jade, 40],
  ],
  [
    [ItemId.GoldenSummons, 1],
    [ItemId.Wood, 5000],
  ],
  [
    [ItemId.Summons, 5],
    [ItemId.Jade, 100],
  ],
];

/**
 * A reward's place sets how many days it takes: the entry at i = 2, with 40 jade, needs three. An
 * eighth would ask for more days than a week has.
 */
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
