// What a unit does when the player lets go of it over a tile.
import { expect, test } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { useTables } from '#data/testing';
import { ArmState } from '#protocol/index';
import { decideDrop, previewMerge } from './dropRules';
import type { Tile } from './TMapSpace';
import { openCity, unit } from './testing';

const CITY = [
  unit('a', 2001, [3, 8]),
  unit('b', 2001, [5, 8]),
  unit('c', 2001, [9, 18]),
  unit('hurt', 2001, [3, 12], { ArmState: ArmState.Hurt }),
  unit('best', 2002, [4, 10]),
  unit('best2', 2002, [5, 10]),
  unit('house', 4001, [8, 10]),
  unit('camp', 1001, [6, 20]),
  unit('hospital', 5001, [3, 20]),
];

/**
 * Each case opens the city afresh, so no drop sees the result of another. The FunOpen row keeps
 * group merging closed: `a` dropped on `b` takes only those two, though `c` is of the same row.
 */
function drop(id: string, tile: Tile) {
  const city = openCity(CITY);
  useTables({ FunOpen: [{ Id: 1015, PLevel: 99 }] } as never);
  city.selectUnitID = id;
  const held = city.getCityUnitByID(id);
  return held && decideDrop(held, tile);
}

// A merge keeps half of the places, rounded up, nearest to the target first: of (3,8) and (5,8)
// with the drop on (5,8), one stays and (3,8) is freed. At the rim x is 2, and isInside wants more
// than 2.
test.each([
  [
    'its like',
    'a',
    [5, 8],
    { kind: 'merge', units: ['a', 'b'], kept: [{ X: 5, Y: 8 }], freed: [{ X: 3, Y: 8 }] },
  ],
  ['somebody else of its size', 'a', [4, 10], { kind: 'swap', other: 'best' }],
  [
    'a wounded one of its kind',
    'a',
    [3, 12],
    { kind: 'merge', units: ['a', 'hurt'], kept: [{ X: 3, Y: 12 }], freed: [{ X: 3, Y: 8 }] },
  ],
  ['its like of the highest level', 'best', [5, 10], { kind: 'highest' }],
  ['free ground', 'a', [6, 12], { kind: 'move', to: [6, 12] }],
  ['free ground at the rim', 'a', [2, 12], { kind: 'back' }],
  ['mist', 'a', [5, 26], { kind: 'back' }],
  ['a larger building', 'a', [8, 10], { kind: 'back' }],
  ['its own place', 'a', [3, 8], { kind: 'back' }],
  ['its own place, wounded', 'hurt', [3, 12], { kind: 'heal' }],
  ['a building of its size', 'house', [6, 20], { kind: 'swap', other: 'camp' }],
  ['a part of its own ground', 'house', [8, 11], { kind: 'move', to: [8, 11] }],
] as const)('dropped on %s', (_, id, tile, outcome) => {
  expect(drop(id, tile as never)).toEqual(outcome);
});

// Three units keep ceil(3 / 2) = 2 places: `b` at distance 0, then `a`, while the far `c` is
// freed. `hurt` isn't in the group, since getCellsList takes only complete units.
test('whole groups merge once that feature is open; who waits for an answer stays out', () => {
  const city = openCity(CITY);
  const a = city.getCityUnitByID('a');
  if (!a) throw new Error('a is missing');
  expect(previewMerge(a, [5, 8])).toMatchObject({ becomes: 2002, group: ['b', 'c'] });
  expect(decideDrop(a, [5, 8])).toMatchObject({
    units: ['a', 'b', 'c'],
    kept: [
      { X: 5, Y: 8 },
      { X: 3, Y: 8 },
    ],
    freed: [{ X: 9, Y: 18 }],
  });
  // Locks add up from here on: `c` drops out of the group, then `best` can't be swapped, and at
  // last `a` itself can't leave its place.
  city.addMapActInfo(['c']);
  expect(decideDrop(a, [5, 8])).toMatchObject({ units: ['a', 'b'] });
  city.addMapActInfo(['best']);
  expect(decideDrop(a, [4, 10]), 'no swap either').toEqual({ kind: 'back' });
  city.addMapActInfo(['a']);
  expect(decideDrop(a, [5, 8])).toEqual({ kind: 'back' });
});

// Nothing is anchored on (4,20), so getHitUnit decides among those covering the ground. Trying
// both orders shows that the like one is preferred, not merely the first met.
test('between two buildings a house meets its like', () => {
  for (const [left, right] of [
    ['camp', 'other'],
    ['other', 'camp'],
  ]) {
    const at: Record<string, Tile> = { [String(left)]: [3, 20], [String(right)]: [5, 20] };
    const city = openCity([
      unit('house', 4001, [8, 10]),
      unit('other', 4001, at.other ?? [0, 0]),
      unit('camp', 1001, at.camp ?? [0, 0]),
    ]);
    const house = city.getCityUnitByID('house');
    const tile: Tile = [4, 20];
    expect(house && decideDrop(house, tile)).toMatchObject({ kind: 'merge' });
  }
});
