/*
 * Swaps a seeded source into RandomUtils to check how evenly limitInteger spreads, and puts
 * Math.random back after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { RandomUtils, repeatable } from './RandomUtils';

afterEach(() => {
  RandomUtils.source = Math.random;
});

test('whole numbers reach both bounds equally often, and come again with the same seed', () => {
  const roll = (): number[] => {
    RandomUtils.source = repeatable(7);
    return Array.from({ length: 3000 }, () => RandomUtils.limitInteger(-1, 1));
  };
  const rolls = roll();
  for (const face of [-1, 0, 1]) {
    const times = rolls.filter((number) => number === face).length;
    // 3000 rolls over three faces give about 1000 each.
    expect(Math.abs(times - 1000)).toBeLessThan(100);
  }
  expect(roll()).toEqual(rolls);
});
