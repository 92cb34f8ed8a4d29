// A week of activities: they open, count what players do, pay once, and begin anew.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { UserData } from '#protocol/records/player';
import { playWith } from '../../testing';
import * as calendar from './calendar';
import * as goals from './goals';

const LOGINS = { id: 2001, family: 2 };
const DAY = 86_400_000;
/** A Monday by the servers' own clock. */
const MONDAY = Date.UTC(2024, 5, 3, 4);

beforeEach(() => void vi.setSystemTime(MONDAY));
afterEach(() => void vi.useRealTimers());

function play(changes: Partial<UserData> = {}) {
  const game = playWith([calendar, goals], { ActivityCommMap: {}, ...changes });
  calendar.renew(game.player);
  return {
    ...game,
    enter: () => game.did('C2S_JoinGame', {}, {}),
    stateOf: ({ id, family }: { id: number; family: number }, goal: number) =>
      game.user.ActivityCommMap[family]?.List?.[id]?.Datas?.[id * 100 + goal],
    claim: (goal: number) =>
      game.ask('C2S_ActivityCommAward', { AwardID: LOGINS.id * 100 + goal, SwitchId: `${LOGINS.id}` })?.Ret,
  };
}

test('days on which somebody plays count once, and pay once', () => {
  const { enter, stateOf, claim, pushed } = play();
  enter();
  enter();
  expect(stateOf(LOGINS, 2)).toMatchObject({ Value: 1, AwardStatu: 0 });
  expect([claim(1), claim(1), claim(2)]).toEqual([1, 0, 0]);
  vi.setSystemTime(MONDAY + 2 * DAY);
  pushed.length = 0;
  enter();
  expect(pushed.map(([name]) => name)).toEqual(['S2C_SendActivityComm']);
  expect([claim(2), claim(3)]).toEqual([1, 0]);
});

test('an activity opens, closes, gives what is due, and begins anew in the next week', () => {
  const { player, enter, stateOf, claim, pushed } = play();
  const activity = calendar.findActivity(player, LOGINS.id);
  if (!activity) throw new Error('The logins run from Monday on.');
  calendar.setCalendar(player, 6.8);
  enter();
  expect([calendar.phaseOf(player, activity), claim(1), stateOf(LOGINS, 2)?.Value]).toEqual([
    ...['claiming', 1],
    1,
  ]);
  expect(calendar.runningFor(player)[LOGINS.id]).toMatchObject({
    RewardTime: Date.now() / 1000 + 0.2 * 86_400,
  });

  pushed.length = 0;
  calendar.setCalendar(player, 7.5);
  enter();
  expect(pushed[0]?.[0]).toBe('S2C_ActivitySwitch');
  expect([calendar.phaseOf(player, activity), claim(1), claim(1)]).toEqual(['running', 1, 0]);
});
