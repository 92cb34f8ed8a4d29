// The wheel of fortune, with an icon of its own on the main screen. Each of its wheels has twelve prizes, and boxes that open
// after so many turns.
import { ActivitySwitchType } from '../../src/protocol/records/activity';
import { ActivityGroup, ActivityPage } from '../../src/types/activities';
import {
  type Activity,
  CHEST,
  GOLD,
  HIGH_SUMMONS,
  JADE,
  LONG_SPEED_UP,
  type Pairs,
  RICH_CHEST,
  SPEED_UP,
  SUMMONS,
} from './form';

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
  one: number;
  ten: number;
  slots: readonly Slot[];
  boxes: readonly Pairs[];
}[] = [
  {
    name: 'jade',
    one: 60,
    ten: 540,
    slots: [
      [HIGH_SUMMONS, 10, 1],
      [SPEED_UP, 2, 14],
      [GOLD, 20_000, 14],
      [SUMMONS, 2, 10],
      [JADE, 100, 5],
      [CHEST, 1, 10],
      [LONG_SPEED_UP, 1, 5],
      [GOLD, 50_000, 10],
      [SUMMONS, 1, 14],
      [JADE, 300, 2],
      [SPEED_UP, 1, 14],
      [RICH_CHEST, 2, 1],
    ],
    boxes: [[[SUMMONS, 3]], [[LONG_SPEED_UP, 2]], [[HIGH_SUMMONS, 3]], [[HIGH_SUMMONS, 10]]],
  },
  {
    name: 'heroes',
    one: 180,
    ten: 1620,
    slots: [
      [HIGH_SUMMONS, 30, 1],
      [110_026, 5, 14],
      [110_021, 5, 14],
      [HIGH_SUMMONS, 1, 12],
      [110_028, 3, 10],
      [110_023, 3, 10],
      [HIGH_SUMMONS, 3, 5],
      [110_030, 1, 8],
      [SUMMONS, 5, 14],
      [JADE, 500, 2],
      [110_026, 10, 8],
      [RICH_CHEST, 5, 2],
    ],
    boxes: [[[SUMMONS, 10]], [[HIGH_SUMMONS, 3]], [[RICH_CHEST, 3]], [[HIGH_SUMMONS, 20]]],
  },
];
const TURNS = [10, 30, 60, 100];

const ActivityDZP = WHEELS.map(({ name, one, ten, slots, boxes }, i) => ({
  Id: ID * 10 + i + 1,
  SwitchId: ID,
  Type: i + 1,
  Name: `activity.wheel.${name}`,
  One: [[JADE, one]],
  Ten: [[JADE, ten]],
  Reward: slots.map(([item, amount, share], slot) => ({ id: slot + 1, gifts: [[item, amount]], share })),
  NumReward: boxes.map((gifts, box) => ({ times: TURNS[box], gifts })),
}));

export const tables = { ActivityDZP };
