// The wheel of fortune, with an icon of its own on the main screen. Each of its wheels has twelve prizes, and boxes that open
// after so many turns.
import { ActivitySwitchType } from '../../src/protocol/records/activity';
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityGroup, ActivityPage } from '../../src/types/activities';
import type { Pairs } from '../rules/award';
import type { Activity } from './form';

/**
 * Describes one activity and, in a table of its own, a row for each of its wheels. The activity
 * has no goals: prices, prizes and boxes stand in the wheel rows, which name it in `SwitchId`. A
 * wheel's place gives its row the id and the `Type`, so a new one belongs at the end.
 */
const ID = 2501;

export const activities: readonly Activity[] = [
  {
    id: ID,
    page: ActivityPage.BigWheel,
    group: ActivityGroup.BigWheels,
    family: ActivitySwitchType.DZP,
    name: 'activity.wheel',
    columns: { RuleId: 10_081 },
  },
];

/** Item, how many, and its share of all turns. */
type Slot = readonly [item: number, amount: number, share: number];

const WHEELS: readonly {
  name: string;
  /**
   * In jade, like `ten`, which is nine times as much on both wheels: 540 for 60, and 1620 for 180.
   */
  one: number;
  ten: number;
  /**
   * Shares of a wheel add up to 100, so each can be read as a percentage; what one prize gains,
   * another has to lose.
   */
  slots: readonly Slot[];
  boxes: readonly Pairs[];
}[] = [
  {
    name: 'jade',
    one: 60,
    ten: 540,
    slots: [
      [ItemId.GoldenSummons, 10, 1],
      [ItemId.SpeedUp1H, 2, 14],
      [ItemId.Gold, 20_000, 14],
      [ItemId.Summons, 2, 10],
      [ItemId.Jade, 100, 5],
      [ItemId.BronzeChest, 1, 10],
      [ItemId.SpeedUp8H, 1, 5],
      [ItemId.Gold, 50_000, 10],
      [ItemId.Summons, 1, 14],
      [ItemId.Jade, 300, 2],
      [ItemId.SpeedUp1H, 1, 14],
      [ItemId.GildedChest, 2, 1],
    ],
    boxes: [
      [[ItemId.Summons, 3]],
      [[ItemId.SpeedUp8H, 2]],
      [[ItemId.GoldenSummons, 3]],
      [[ItemId.GoldenSummons, 10]],
    ],
  },
  {
    name: 'heroes',
    one: 180,
    ten: 1620,
    slots: [
      [ItemId.GoldenSummons, 30, 1],
      [ItemId.PrimerOfWar, 5, 14],
      [ItemId.RiceWine, 5, 14],
      [ItemId.GoldenSummons, 1, 12],
      [ItemId.EssenceOfWar, 3, 10],
      [ItemId.OsmanthusWine, 3, 10],
      [ItemId.GoldenSummons, 3, 5],
      [ItemId.TruthOfWar, 1, 8],
      [ItemId.Summons, 5, 14],
      [ItemId.Jade, 500, 2],
      [ItemId.PrimerOfWar, 10, 8],
      [ItemId.GildedChest, 5, 2],
    ],
    boxes: [
      [[ItemId.Summons, 10]],
      [[ItemId.GoldenSummons, 3]],
      [[ItemId.GildedChest, 3]],
      [[ItemId.GoldenSummons, 20]],
    ],
  },
];
/**
 * Matched with the boxes by place: the third box opens at 60 turns. A fifth box would need a fifth
 * number here, or its `times` would be undefined.
 */
const TURNS = [10, 30, 60, 100];

/**
 * The wheels are 25011 and 25012. Only one digit is left for them, which is enough for nine.
 * Prizes are numbered from 1 in the order of their slots.
 */
const ActivityDZP = WHEELS.map(({ name, one, ten, slots, boxes }, i) => ({
  Id: ID * 10 + i + 1,
  SwitchId: ID,
  Type: i + 1,
  Name: `activity.wheel.${name}`,
  One: [[ItemId.Jade, one]],
  Ten: [[ItemId.Jade, ten]],
  Reward: slots.map(([item, amount, share], slot) => ({ id: slot + 1, gifts: [[item, amount]], share })),
  NumReward: boxes.map((gifts, box) => ({ times: TURNS[box], gifts })),
}));

export const tables = { ActivityDZP };
