/*
 * Checks fillTo: count 6 lies halfway between anchors 3/8 and 5/8, giving 1/2.
 */
import { expect, test } from 'vitest';
import { fillTo } from './boxBar';

test('the bar reaches each box when the count does', () => {
  const steps = [2, 4, 8, 10];
  expect([0, 1, 2, 6, 10, 12].map((count) => fillTo(count, steps))).toEqual([0, 1 / 16, 1 / 8, 1 / 2, 1, 1]);
});
