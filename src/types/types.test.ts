/*
 * Pins down the lane order of subtitles and the exact resource keys that `ConstUI` builds.
 */
import { expect, test } from 'vitest';
import { subtitleHeight } from './battle';
import { ConstUI } from './ConstUI';

// Fourteen calls run past the ten lanes, so n = 10 to 13 must repeat the first four heights.
test('subtitles take the ten lanes in their own order, again and again', () => {
  const heights = Array.from({ length: 14 }, (_, n) => subtitleHeight(n));
  expect(heights).toEqual([0, -140, 140, -280, 280, -70, 70, -210, 210, -350, 0, -140, 140, -280]);
});

// The big-map key puts its second argument first: (3, 7) gives 7_3.
test.each([
  [ConstUI.getLevelImageResPath(7), 'Level_007'],
  [ConstUI.getLevelImageResPath(1000), 'Level_000'],
  [ConstUI.getBigMapCellPath(3, 7), '7_3'],
  [ConstUI.getWorldResourceResPath(5), 'build_5'],
  [ConstUI.getBuildResPath(5), 'build_5_png'],
  [ConstUI.SuperShop, 'SuperShopRes'],
])('resource key %s', (key, expected) => {
  expect(key).toBe(expected);
});
