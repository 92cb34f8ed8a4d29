/*
 * Checks by worked numbers how `filled` turns turns or scores into a share of the bar.
 */
import { expect, test } from 'vitest';
import { filled } from './filled';

// 45 is halfway from 30 to 60: 0.45 + 0.265 / 2 = 0.5825.
test.each([
  [0, 0],
  [5, 0.0885],
  [30, 0.45],
  [45, 0.5825],
  [100, 1],
  [120, 1],
])('%i turns fill the bar to %f', (turns, part) => {
  expect(filled(turns, [10, 30, 60, 100], [0.177, 0.45, 0.715, 1])).toBeCloseTo(part, 6);
});

test.each([
  [60, 0],
  [100, 0],
  [200, 1 / 6],
  [960, 0.65],
  [1000, 2 / 3],
  [3000, 1],
])('a score of %i fills the bar with its first box at the beginning to %f', (score, part) => {
  expect(filled(score, [100, 300, 1000, 3000])).toBeCloseTo(part, 2);
});
