// The wheel's light: it ends on the prize wherever it started, and takes as long as it should.
import { expect, test } from 'vitest';
import { wayAround, wayTo } from './turning';

test.each([
  // from, prize, steps, ms
  [-1, 5, 42, 4140],
  [-1, 0, 37, 2940],
  [10, 3, 41, 3620],
  [5, 11, 42, 6420],
])('from %i to %i', (from, prize, steps, time) => {
  const way = wayTo(prize, from);
  expect(way[0]?.slot).toBe((from + 1) % 12);
  expect([way.at(-1)?.slot, way.length]).toEqual([prize, steps]);
  expect(way.reduce((sum, { wait }) => sum + wait, 0)).toBe(time);
  for (const [i, { slot }] of way.entries()) if (i > 0) expect(slot).toBe(((way[i - 1]?.slot ?? 0) + 1) % 12);
});

test.each([
  [[0, 1, 2, 3, 4, 5, 6, 7], 3, 25],
  [[0, 1, 2, 3, 4, 5, 6, 7], 1, 32],
  [[2, 5], 2, 9],
  [[], 6, 0],
])('around the open places %j to %i', (open, prize, steps) => {
  const way = wayAround(open, prize);
  expect([way.length - 1, way.at(-1)?.slot]).toEqual([steps, prize]);
  expect(way.every(({ slot }) => slot === prize || open.includes(slot))).toBe(true);
});
