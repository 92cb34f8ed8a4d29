// Eight prizes, each of which can be won twice: on the blue side for more jade each time, on the red one for a ticket.
import { ActivityPage } from '../../src/types/activities';
import {
  type Activity,
  CHEST,
  GOLD,
  HIGH_SUMMONS,
  JADE,
  LONG_SPEED_UP,
  RICH_CHEST,
  SPEED_UP,
  SUMMONS,
} from './form';

const ID = 3101;

export const activities: readonly Activity[] = [
  {
    id: ID,
    page: ActivityPage.RedBlue,
    family: 45,
    name: 'activity.redBlue',
    columns: { AcTypeBg: 'activityRedBlue_png', MainIcon: 'activityRedBlue_sign_png', RuleId: 10_040 },
  },
];

export const PRIZES = [
  [SPEED_UP, 5],
  [JADE, 120],
  [SUMMONS, 5],
  [GOLD, 80_000],
  [HIGH_SUMMONS, 2],
  [CHEST, 4],
  [LONG_SPEED_UP, 4],
  [RICH_CHEST, 3],
].map(([item = 0, amount = 0], i) => ({ id: ID * 100 + i + 1, gift: [item, amount] as const }));

export const tables = {
  ActivityRedBlue: PRIZES.map(({ id, gift }) => ({ Id: id, UI_Icon: gift })),
};
