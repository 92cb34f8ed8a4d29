// What inviting friends brings: for their number, and for what each of them reaches.
import { ItemId } from '../../src/protocol/samples/items';
import { GoalType } from '../../src/types/invitations';

/** How many friends a goal is rewarded for. */
export const FRIENDS = 20;

const GOALS: readonly (readonly [type: GoalType, goals: readonly number[]])[] = [
  [GoalType.Friends, [1, 3, 5, 10, 20]],
  [GoalType.Level, [10, 20, 30, 40]],
  [GoalType.Power, [50_000, 200_000, 1_000_000]],
  [GoalType.Money, [6, 98, 328]],
  [GoalType.Days, [3, 7, 15, 30]],
  [GoalType.DailyTasks, [20, 100, 300]],
];

const Referrer = GOALS.flatMap(([Type, goals]) =>
  goals.map((Ok, i) => ({
    Id: Type * 100 + i + 1,
    Type,
    Ok,
    Order: i + 1,
    Num1: Type === GoalType.Friends ? 0 : FRIENDS,
    Txt: `invitation.${Type}`,
    Award1: [
      [ItemId.Jade, 50 * (i + 1)],
      [ItemId.Summons, i + 1],
    ],
    Award2: [
      [ItemId.Jade, 30 * (i + 1)],
      [ItemId.SpeedUp1H, 2 * (i + 1)],
    ],
  })),
);

export const invitationTables = { Referrer };
