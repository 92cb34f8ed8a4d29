// How the life of a beast is split into layers.
import { expect, test } from 'vitest';
import { layersOf } from './BeastLife';

test.each([
  [100, 10, 19, 10, 1],
  [64, 5, 28, 3, 1],
  [50, 5, 28, 3, 0.222],
  [28, 5, 28, 1, 1],
  [20, 5, 28, 1, 0.714],
  [0, 5, 28, 1, 0],
  [40, 1, 100, 1, 0.4],
])('%i percent in %i layers, the last worth %i', (percent, layers, last, count, fill) => {
  const shown = layersOf(percent, layers, last);
  expect(shown.count).toBe(count);
  expect(shown.fill).toBeCloseTo(fill, 3);
});
