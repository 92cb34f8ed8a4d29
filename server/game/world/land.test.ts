import { expect, test } from 'vitest';
import { isBareGround } from '../../../content/world/terrain';
import { coverOf, sizeAt } from './footprints';
import { firstLand } from './land';

test('everything in the world stands on open ground of its own', () => {
  const holders = new Map<string, string>();
  const faults: string[] = [];
  for (const object of firstLand(0)) {
    if (!isBareGround(object.Pos.X, object.Pos.Y, sizeAt(object))) faults.push(`${object.Id} in the woods`);
    for (const tile of coverOf(object)) {
      const other = holders.get(tile);
      if (other) faults.push(`${object.Id} on ${other}`);
      holders.set(tile, object.Id);
    }
  }
  expect(faults).toEqual([]);
});
