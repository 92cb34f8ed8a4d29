// Rewards whose time has come are asked for now and then, however often they're drawn and however late the server is.
import { expect, test, vi } from 'vitest';
import { CGame } from '#core/hub/CGame';
import { DueRewards } from './DueRewards';

test('a minute around a reward costs few questions, and the next one begins anew', () => {
  const clock = vi.spyOn(CGame.time, 'serverTime', 'get');
  const due = new DueRewards();
  const asked = (city: number, reward: number): number[] =>
    Array.from({ length: 60 }, (_, i) => 970 + i).filter((now) => {
      clock.mockReturnValue(now);
      return due.isDue(city, reward);
    });
  expect(asked(1, 1000)).toEqual([1000, 1010, 1020]);
  expect(asked(2, 1025)).toEqual([1025]);
  clock.mockReturnValue(1030);
  expect([due.isDue(1, 4600), due.isDue(1, 1029), due.isDue(1, 1029)]).toEqual([false, true, false]);
});
