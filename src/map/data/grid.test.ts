// Tiles, pixels and what covers them.
import { expect, test } from 'vitest';
import { Point } from '#engine/index';
import { TMapSpace, tileAt, tileLeft } from './TMapSpace';

const keys = (tiles: { keys: string[] }): string[] => tiles.keys;

test.each([
  [64, 10, 0, 0],
  [10, 5, -1, -1],
  [64, 40, 0, 0],
  [128, 40, 0, 1],
  [200, 40, 1, 0],
  [250, 10, 1, -1],
])('the point (%i, %i) lies on tile (%i, %i)', (px, py, x, y) => {
  expect(tileAt(px, py, 128, 64, new Point())).toMatchObject({ x, y });
});

test('the middle of every tile lies on it', () => {
  for (let y = 0; y < 4; y++) {
    for (let x = 0; x < 3; x++) {
      const [px, py] = [tileLeft(x, y, 120) + 60, y * 30 + 30];
      expect(tileAt(px, py, 120, 60, new Point())).toMatchObject({ x, y });
    }
  }
});

test('buildings stand on their lowest tile, whatever row that is in', () => {
  expect(TMapSpace.getTileSpacArray(5, 10, 4)).toEqual([
    [5, 10],
    [4, 9],
    [5, 9],
    [5, 8],
  ]);
  expect(TMapSpace.getTileSpacArray(5, 11, 4)).toEqual([
    [5, 11],
    [5, 10],
    [6, 10],
    [5, 9],
  ]);
  for (const [size, side] of [
    [1, 1],
    [4, 2],
    [9, 3],
    [16, 4],
  ] as const) {
    const rows = TMapSpace.getTileSpacArray(7, 21, size).map(([, y]) => y);
    expect([rows.length, Math.max(...rows) - Math.min(...rows)]).toEqual([size, 2 * (side - 1)]);
  }
  expect(TMapSpace.getTileSpacArray(5, 11, 0)).toEqual([]);
});

test('areas grow by whole rings', () => {
  expect([0, 1, 3].map((distance) => TMapSpace.getRecFullArray(2, 1, distance).length)).toEqual([1, 9, 49]);
  expect(keys(TMapSpace.getRecArray(4, 6, 1))).toHaveLength(8);
  expect(keys(TMapSpace.getRecArrayCenter(4, 6, 2))).toHaveLength(21);
  expect(TMapSpace.getBuildRecFullArray(4, 6, 4, 1).length).toBe(16);
  expect(keys(TMapSpace.getBuildRecFullArray(4, 7, 1, 2))).toEqual(keys(TMapSpace.getRecFullArray(4, 7, 2)));
});
