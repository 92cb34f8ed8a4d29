// What new players get for a while, and how it ends.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { now } from '../../players';
import { playWith } from '../../testing';
import { dropShield, raiseShield } from '../../world/shields';
import * as newcomers from './newcomers';

// The tests move the time themselves; the extra army's end hangs on a timer that runs each second.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a newcomer’s extra army goes after its days, once', () => {
  const { user, pushed } = playWith([newcomers], { Attr: { MarchQueue: 2 } });
  expect(user.Attr.MarchQueue).toBe(3);
  // Set after the game has begun, when the extra army was already added to the two.
  user.NewRoleQueue.Time = now() + 60;
  vi.advanceTimersByTime(59_000);
  expect([user.Attr.MarchQueue, pushed]).toEqual([3, []]);
  // Several ticks pass after the end, yet only one army goes: the first sets Time to 0, and the
  // later ones skip the player.
  vi.advanceTimersByTime(5000);
  expect(user.Attr.MarchQueue).toBe(2);
  // The attributes first: who hears of the end counts his armies.
  expect(pushed.map(([name]) => name)).toEqual(['S2C_Attr', 'S2C_NewRoleQueue']);
});

test('others see a city’s protection, and its end when its ruler attacks', () => {
  const { player, user, push, pushed, news } = playWith([], { CoverTime: 0 });
  const seen = () => news('S2C_WMObjUp').at(-1);
  raiseShield(player, 3600, push);
  // The same end must stand in the ruler's own record and in what the map tells others.
  expect([user.CoverTime, seen()]).toMatchObject([now() + 3600, { List: [{ Time: now() + 3600 }] }]);
  dropShield(player, push);
  expect(seen()?.List.map(({ Time = 0 }) => Time)).toEqual([0]);
  // Forgets the news so far, so that the second drop is judged alone.
  pushed.length = 0;
  dropShield(player, push);
  expect(pushed, 'nothing is left to end').toEqual([]);
});
