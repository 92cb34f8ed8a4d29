// Homes of the people: from a hut of straw to a mansion under golden tiles.
import type { Vector } from '../../movies/figures/vectors';
import { GOLD, lantern, roof, storey } from '../parts';
import {
  BLOSSOM,
  barrel,
  fence,
  jar,
  MAPLE,
  OAK,
  PINE,
  rock,
  STONE,
  sack,
  steps,
  tree,
  WOOD,
} from '../props';
import { box, type Face } from '../render/faces';
import { blocks, earth, type Facade, type Material, plain, thatch, tiles } from '../render/materials';

const WINDOW = '#ffa848';
/**
 * One material shared by the roofs of levels 1 and 2; slate follows for 3 to 5, green for 6 and 7,
 * golden for 8.
 */
const STRAW_ROOF = thatch('#c79a54');

/**
 * These three looks are shared, so a building that differs spreads one into a new object and
 * overrides fields there instead of changing the constant.
 */
const CLAY: Facade = { wall: '#d8b98c', wood: '#6a4630', bay: 22, height: 36, window: WINDOW, every: 2 };
const TOWN: Facade = { wall: '#ead9bd', wood: '#7a3f2a', bay: 18, height: 38, window: WINDOW };
const RICH: Facade = { wall: '#c8573a', wood: '#8a2a1e', bay: 16, height: 38, window: WINDOW };

/**
 * Width runs along x and depth along z, both measured at the walls; the roof's overhang is added
 * by tower.
 */
export interface Floor {
  w: number;
  d: number;
  /**
   * Its height is used twice: storey draws the walls with it, and tower uses it to find where the
   * roof goes.
   */
  look: Facade;
}

/** Storeys on each other, each under a roof of its own. */
export function tower(at: Vector, floors: readonly Floor[], color: Material, trim = GOLD, over = 14): Face[] {
  // Faces pile up from the lowest storey to the top roof; an empty list of floors gives an empty
  // result.
  const faces: Face[] = [];
  const [x, , z] = at;
  // A running height, copied from the start point so that the caller's vector stays as it was.
  let y = at[1];
  floors.forEach(({ w, d, look }, i) => {
    const isTop = i === floors.length - 1;
    // Roof height grows with depth, and the top roof is steeper. For depth 50 it is 21 at the top
    // but 15 lower down, where another storey has to rise out of it.
    const height = (isTop ? 0.32 : 0.2) * d + 5;
    faces.push(...storey([x, y, z], w, d, look));
    // The roof starts 1 below the top of the walls, so the two overlap and no gap shows. Walls of
    // height 38 from y 4 put the roof at 41.
    y += look.height - 1;
    // The overhang counts on both sides, so a width of 106 with 12 over gives a roof 130 wide. The
    // ridge is reckoned from the walls: 106 - 88 * 0.55 = 57.6. For a storey narrower than 0.55 of
    // its depth the result would be negative, so it stops at 0 and the roof ends in a point.
    faces.push(
      ...roof({
        at: [x, y, z],
        w: w + 2 * over,
        d: d + 2 * over,
        height,
        ridge: Math.max(0, w - d * 0.55),
        color,
        trim,
        swing: 6,
      }),
    );
    // The next storey starts at 45% of this roof's height, so its foot is hidden in the roof
    // instead of resting on the peak. With the roof at 41 and 22.6 high, it starts at 51.17. After
    // the top floor the value is no longer used.
    y += height * 0.45;
  });
  return faces;
}

/**
 * Centred on the origin with its underside at 0, so its top lies at the given height. A building
 * on it must start at that same y: the first house has a yard of 1 and a tower at y 1.
 */
export const yard = (side: number, material: Material, height = 2): Face[] =>
  box({ at: [0, 0, 0], size: [side, height, side] }, material);

const SOIL = earth('#b58d62');
const PAVED = blocks('#c2b3a0', { w: 16, h: 16, joint: 0.06 });
/**
 * Trim for the straw roofs, given explicitly because tower would otherwise use gold.
 */
const PLAIN_TRIM = plain('#6a5040');
const SLATE = tiles('#70607c');
const GREEN = tiles('#3f8068', { glaze: 0.6 });
const GOLDEN = tiles('#dc9a3a', { glaze: 0.8 });

/**
 * Private to these houses: the buildings in goods.ts take their SIDE from shared, so a change here
 * does not reach them. The first two levels use a part of it, 147.2 and 152.
 */
const SIDE = 160;

/** By level. */
export const houses: readonly (() => Face[])[] = [
  () => [
    ...yard(SIDE * 0.92, SOIL, 1),
    ...tower([-6, 1, -8], [{ w: 74, d: 60, look: CLAY }], STRAW_ROOF, PLAIN_TRIM, 11),
    ...fence([-66, 1, 66], [-14, 1, 66]),
    ...fence([26, 1, 66], [66, 1, 66]),
    ...barrel([48, 1, 20]),
    ...sack([52, 1, 36]),
    ...tree([50, 1, -46], 0.9, OAK, 2),
  ],
  () => [
    ...yard(SIDE * 0.95, SOIL, 1),
    ...tower([-16, 1, -20], [{ w: 92, d: 64, look: { ...CLAY, height: 38 } }], STRAW_ROOF, PLAIN_TRIM, 11),
    ...tower(
      [50, 1, 28],
      [{ w: 36, d: 40, look: { ...CLAY, height: 30, bay: 18 } }],
      STRAW_ROOF,
      PLAIN_TRIM,
      9,
    ),
    ...fence([-70, 1, 68], [10, 1, 68]),
    ...jar([-40, 1, 40]),
    ...jar([-28, 1, 46], 0.8, '#5a6a7a'),
    ...tree([-60, 1, 34], 0.75, OAK, 4),
  ],
  () => [
    ...yard(SIDE, SOIL, 2),
    ...tower([-10, 2, -14], [{ w: 100, d: 74, look: TOWN }], SLATE, plain('#9a8a94'), 11),
    ...fence([-74, 2, 74], [-10, 2, 74], 10),
    ...fence([22, 2, 74], [74, 2, 74], 10),
    ...lantern([-34, 16, 32]),
    ...barrel([58, 2, 34]),
    ...sack([54, 2, 48], 2),
    ...tree([58, 2, -54], 1, BLOSSOM, 3),
  ],
  () => [
    ...yard(SIDE, PAVED, 3),
    ...tower([-16, 3, -28], [{ w: 112, d: 70, look: { ...TOWN, height: 40 } }], SLATE, plain('#b9a48c'), 11),
    ...tower([50, 3, 36], [{ w: 40, d: 58, look: { ...TOWN, height: 32 } }], SLATE, plain('#b9a48c'), 10),
    ...steps([-16, 2, 12], 22, 5),
    ...lantern([-46, 18, 12]),
    ...lantern([12, 18, 12]),
    ...tree([-52, 3, 48], 0.9, BLOSSOM, 5),
  ],
  () => [
    ...yard(SIDE, PAVED, 4),
    ...tower(
      [-6, 4, -10],
      [
        { w: 106, d: 88, look: { ...TOWN, wood: '#9a3a26' } },
        { w: 66, d: 50, look: { ...TOWN, wood: '#9a3a26', height: 34 } },
      ],
      SLATE,
      GOLD,
      12,
    ),
    ...steps([-6, 3, 38], 22, 5),
    ...lantern([-40, 20, 40], 1.2),
    ...lantern([28, 20, 40], 1.2),
    ...tree([62, 4, 56], 0.8, PINE, 2),
    ...rock([50, 5, 64], 7),
  ],
  () => [
    ...yard(SIDE, PAVED, 5),
    ...tower(
      [-18, 5, -18],
      [
        { w: 108, d: 86, look: { ...RICH, wall: '#e6cfa6' } },
        { w: 70, d: 52, look: { ...RICH, wall: '#e6cfa6', height: 34 } },
      ],
      GREEN,
      GOLD,
      12,
    ),
    ...tower(
      [54, 5, 40],
      [{ w: 40, d: 46, look: { ...RICH, wall: '#e6cfa6', height: 32 } }],
      GREEN,
      GOLD,
      10,
    ),
    ...steps([-18, 4, 28], 24, 6),
    ...lantern([-54, 21, 28], 1.2),
    ...lantern([18, 21, 28], 1.2),
    ...tree([-54, 5, 54], 0.8, MAPLE, 7),
  ],
  () => [
    ...yard(SIDE, PAVED, 6),
    ...tower(
      [-6, 6, -8],
      [
        { w: 116, d: 100, look: { ...RICH, height: 38 } },
        { w: 80, d: 66, look: { ...RICH, height: 33 } },
        { w: 46, d: 36, look: { ...RICH, height: 28, bay: 12 } },
      ],
      GREEN,
      GOLD,
      12,
    ),
    ...steps([-6, 5, 46], 26, 7),
    ...lantern([-44, 22, 46], 1.3),
    ...lantern([32, 22, 46], 1.3),
    ...tree([64, 6, 60], 0.7, BLOSSOM, 9),
  ],
  () => [
    ...box({ at: [0, 0, 0], size: [SIDE, 9, SIDE] }, STONE, PAVED),
    ...tower(
      [-6, 9, -8],
      [
        { w: 118, d: 102, look: { ...RICH, height: 40 } },
        { w: 86, d: 72, look: { ...RICH, height: 34 } },
        { w: 54, d: 44, look: { ...RICH, height: 30, bay: 13 } },
      ],
      GOLDEN,
      GOLD,
      12,
    ),
    ...steps([-6, 0, 78], 28, 9),
    ...lantern([-46, 26, 48], 1.4),
    ...lantern([34, 26, 48], 1.4),
    ...tree([64, 9, 62], 0.7, PINE, 9),
    ...tree([-66, 9, 62], 0.6, BLOSSOM, 4),
  ],
];

/**
 * WOOD is passed on from props; the other names are defined above.
 */
export { CLAY, GOLDEN, GREEN, PAVED, RICH, SLATE, SOIL, TOWN, WINDOW, WOOD };
