// A picture under sixteen pieces. Each is a goal; whole lines and the whole picture bring more.
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import type { Pairs } from '../rules/award';
import { Way } from '../rules/ways';
import type { Activity, Goal } from './form';

/**
 * Lays out one activity with 25 goals: sixteen pieces, then eight lines, then the whole picture.
 * Goals of the feat `claims` point back at pieces by their places in the list of goals, so the
 * pieces must come first, and there must be SIDE times SIDE of them.
 */
const SIDE = 4;

const PIECES: readonly Pick<Goal, 'feat' | 'count' | 'jump'>[] = [
  { feat: 'days', count: 1 },
  { feat: 'train', count: 20 },
  { feat: 'collect', count: 10_000 },
  { feat: 'tax', count: 3, jump: Way.Taxes },
  { feat: 'recruit', count: 5, jump: Way.Recruiting },
  { feat: 'hurry', count: 10 },
  { feat: 'buy', count: 3, jump: Way.Shop },
  { feat: 'merge', count: 20 },
  { feat: 'research', count: 2, jump: Way.Research },
  { feat: 'days', count: 3 },
  { feat: 'duel', count: 5, jump: Way.Arena },
  { feat: 'advance', count: 5, jump: Way.Expedition },
  { feat: 'chat', count: 3, jump: Way.Chat },
  { feat: 'train', count: 100 },
  { feat: 'recruit', count: 20, jump: Way.Recruiting },
  { feat: 'days', count: 5 },
];

const GIFTS: Pairs = [
  [ItemId.SpeedUp1H, 1],
  [ItemId.Gold, 4000],
  [ItemId.Food, 4000],
  [ItemId.Jade, 15],
  [ItemId.Wood, 4000],
];

/**
 * Pieces are counted from 0, row by row. With a side of 4, the second row is [4, 5, 6, 7] and the
 * second column [1, 5, 9, 13].
 */
const places = Array.from({ length: SIDE }, (_, i) => i);
/** Rows from above, then columns. */
const LINES = [
  ...places.map((row) => places.map((column) => row * SIDE + column)),
  ...places.map((column) => places.map((row) => row * SIDE + column)),
];

/**
 * `SX` tells the kinds apart: 1 to 16 for pieces, -1 to -8 for lines, and 0 for the whole picture.
 */
const goals: readonly Goal[] = [
  ...PIECES.map((piece, i) => {
    // Five gifts come round: the seventh piece, i = 6, gets 4000 gold like the second.
    const gift = GIFTS[i % GIFTS.length] ?? [ItemId.Jade, 15];
    return { ...piece, reward: [gift], columns: { SX: i + 1 } };
  }),
  ...LINES.map(
    (of, i): Goal => ({
      feat: 'claims',
      count: SIDE,
      of,
      reward: [
        [i % 2 ? ItemId.Summons : ItemId.SpeedUp8H, 1],
        [ItemId.Jade, 30],
      ],
      columns: { SX: -i - 1 },
    }),
  ),
  {
    feat: 'claims',
    count: PIECES.length,
    of: PIECES.map((_, i) => i),
    reward: [
      [ItemId.GoldenSummons, 2],
      [ItemId.GildedChest, 2],
      [ItemId.Jade, 300],
    ],
    columns: { SX: 0 },
  },
];

export const activities: readonly Activity[] = [
  {
    id: 2301,
    page: ActivityPage.Jigsaw,
    family: 6,
    name: 'activity.jigsaw',
    goalsIn: 'ActivityHZLH',
    columns: { MainIcon: 'activityJigsaw_picture_png', RuleId: 10_073 },
    goals,
  },
];
