/*
 * Steps a stopped clock by hand to prove that CountingNumber shows its first value at once, passes
 * through values in between, turns to a new goal midway and shows nothing when the same value is
 * set again.
 */
import { beforeAll, expect, test } from 'vitest';
import { stepFrame, stopClock } from '#engine/index';
import { CountingNumber } from './CountingNumber';

beforeAll(() => stopClock());

test('what the player owns counts to its new value, also when that changes on the way', () => {
  const shown: number[] = [];
  const gold = new CountingNumber((value) => shown.push(value));
  gold.set(100);
  expect(shown).toEqual([100]);
  gold.set(200);
  stepFrame(200);
  gold.set(50);
  // Ten steps of 100 ms outlast the count of 600 ms.
  for (let i = 0; i < 10; i++) stepFrame(100);
  expect(shown[1]).toBeGreaterThan(100);
  expect(shown[1]).toBeLessThan(200);
  expect(shown.at(-1)).toBe(50);
  const { length } = shown;
  gold.set(50);
  stepFrame(100);
  expect(shown).toHaveLength(length);
});
