// Eight prizes, each of which can be won twice: on the blue side for more jade each time, on the red one for a ticket.
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import type { Activity } from './form';

const ID = 3101;

export const activities: readonly Activity[] = [
  {
    id: ID,
    page: ActivityPage.RedBlue,
    family: 45,
    name: 'activity.redBlue',
    columns: { AcTypeBg: 'activityRedBlue_png', MainIcon: 'activityRedBlue_sign_png' },
  },
];

export const PRIZES = [
  [ItemId.SpeedUp1H, 5],
  [ItemId.Jade, 120],
  [ItemId.Summons, 5],
  [ItemId.Gold, 80_000],
  [ItemId.GoldenSummons, 2],
  [ItemId.BronzeChest, 4],
  [ItemId.SpeedUp8H, 4],
  [ItemId.GildedChest, 3],
].map(([item = 0, amount = 0], i) => ({ id: ID * 100 + i + 1, gift: [item, amount] as const }));

export const tables = {
  ActivityRedBlue: PRIZES.map(({ id, gift }) => ({ Id: id, UI_Icon: gift })),
};
