// Trees, rocks and peaks beyond the moat. Each is painted once and stands in many places.
import { BLOSSOM, lump, MAPLE, OAK, PINE, rock, type TreeLook, tree } from '../props';
import type { Face } from '../render/faces';
import { plain } from '../render/materials';
import { noise, random } from '../render/noise';
import { HEIGHT, outside, type Point, WIDTH } from './outline';
import { MOAT } from './terrain';

/**
 * Makes the stock of plants and peaks and decides where they stand. growWoods walks a loose grid,
 * drops places near the moat, on the road or in clearings, and asks kindAt for an index into the
 * stock; a last loop adds peaks near the top. Random values are drawn by row and column, with no
 * state kept between calls.
 */
export interface Plant {
  faces: Face[];
  reach: readonly [x: number, up: number, down: number];
}

const grown = (look: TreeLook, size: number, seed: number): Plant => ({
  faces: tree([0, 0, 0], size, look, seed),
  reach: [90 * size, 70 * size, 24 * size],
});

const PEAK = plain('#a98a96', { grain: 0.45 });
const peak = (seed: number, size: number): Plant => ({
  faces: [
    ...lump([0, 60 * size, 0], [46 * size, 120 * size], PEAK, seed),
    ...lump([40 * size, 36 * size, 14], [36 * size, 78 * size], PEAK, seed + 3),
    ...lump([-38 * size, 24 * size, 22], [34 * size, 58 * size], PEAK, seed + 5),
    ...tree([-18 * size, 78 * size, 40 * size], 0.7, PINE, seed),
    ...tree([26 * size, 62 * size, 44 * size], 0.6, PINE, seed + 1),
  ],
  reach: [260 * size, 220 * size, 60 * size],
});

export const plants: readonly Plant[] = [
  ...[1, 2, 3, 4].map((seed) => grown(PINE, 1.25 + seed * 0.12, seed)),
  ...[1, 2].map((seed) => grown(OAK, 1.2, seed)),
  ...[1, 2].map((seed) => grown(MAPLE, 1.15, seed)),
  ...[1, 2].map((seed) => grown(BLOSSOM, 1.2, seed)),
  { faces: rock([0, 4, 0], 16, 3), reach: [50, 24, 16] },
  { faces: rock([0, 6, 0], 24, 6), reach: [70, 34, 22] },
  peak(2, 1),
  peak(7, 1.25),
];
/**
 * First index of each kind, matching the order and counts in plants: pines take 0 to 3, and the
 * pairs after them start at 4, 6, 8, 10 and 12. A plant added in the middle shifts all that
 * follow.
 */
const [PINES, OAKS, MAPLES, BLOSSOMS, ROCKS, PEAKS] = [0, 4, 6, 8, 10, 12];

export interface Standing {
  at: Point;
  /** Place in the list of plants. */
  plant: number;
}

/** Woods on a loose grid, denser away from the water; peaks along the far edge. */
export function growWoods(): Standing[] {
  const found: Standing[] = [];
  const [stepX, stepY] = [62, 30];
  for (let row = 0; row * stepY < HEIGHT + 60; row++) {
    for (let column = -1; column * stepX < WIDTH + 60; column++) {
      const x = column * stepX + (row & 1 ? stepX / 2 : 0) + random(column + 9, row) * 44;
      const y = row * stepY + random(column, row + 70) * 22;
      const far = outside(x, y) - MOAT.to;
      const isRoad = y > HEIGHT / 2 && Math.abs(x - WIDTH / 2) < 120;
      if (far < 26 || isRoad) continue;
      const wood = noise(x / 210 + 4, y / 120 + 4);
      const pick = random(column + 40, row + 11);
      // Nearer than 110 to the moat a place stays empty unless pick is at least 0.62; further out
      // it does so only where the wood noise is under 0.36 and pick under 0.7.
      if (far < 110 ? pick < 0.62 : wood < 0.36 && pick < 0.7) continue;
      found.push({ at: [x, y], plant: kindAt(x, y, far, pick, column + row * 7) });
    }
  }
  for (let i = 0; i < 13; i++) {
    const x = (i + 0.5 + (random(i, 3) - 0.5) * 0.7) * (WIDTH / 13);
    const y = 60 + random(i, 9) * 120;
    if (outside(x, y) > MOAT.to + 130) found.push({ at: [x, y], plant: PEAKS + (i % 2) });
  }
  return found;
}

/**
 * The order of the tests matters: rocks go first whatever the belt, and blossoms come only near
 * the water, with far below 90. The seed's low bits choose the variant, & 1 for the pairs and & 3
 * for the four pines.
 */
function kindAt(x: number, y: number, far: number, pick: number, seed: number): number {
  const belt = noise(x / 260 + 30, y / 150 + 12);
  if (pick > 0.95) return ROCKS + (seed & 1);
  if (far < 90 && belt > 0.42) return BLOSSOMS + (seed & 1);
  if (belt > 0.6) return MAPLES + (seed & 1);
  if (belt < 0.3) return OAKS + (seed & 1);
  return PINES + (seed & 3);
}
