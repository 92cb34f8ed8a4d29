// What stands beside the road: woods, rocks and ponds, and here and there something that people have built.
import { late } from '../art/late';
import {
  BLOSSOM,
  banner,
  brazier,
  fence,
  MAPLE,
  OAK,
  PINE,
  rock,
  type TreeLook,
  tent,
  tree,
} from '../scene/props';
import type { Face } from '../scene/render/faces';
import { noise, random } from '../scene/render/noise';
import { painted, type Reach, type Stamp, stamp } from '../scene/render/stamps';
import { sights } from '../world/objects';
import { scenery } from '../world/scenery';
import { strongholds } from '../world/strongholds';
import type { Spot } from './roads';

/**
 * The picture and the reach it was painted with stay together, because `stamp` needs the same
 * reach again.
 */
interface Plant {
  picture: ReturnType<typeof painted>;
  reach: Reach;
}

/**
 * `size` widens the room around the faces but does not enlarge the faces themselves.
 */
const plant = (faces: readonly Face[], size: number): Plant => {
  const reach: Reach = [70 * size, 64 * size, 24 * size];
  return { picture: painted(faces, reach), reach };
};
/**
 * Three trees of each look, scaled 0.92, 1.04 and 1.16, so that a wood does not repeat one shape.
 */
const trees = (look: TreeLook): Plant[] =>
  [1, 2, 3].map((seed) => plant(tree([0, 0, 0], 0.8 + seed * 0.12, look, seed), 1.3));

/** What grows in a country. */
const woods = {
  meadow: late(() => [...trees(OAK), ...trees(PINE)]),
  maples: late(() => [...trees(MAPLE), ...trees(OAK)]),
  blossoms: late(() => [...trees(BLOSSOM), ...trees(PINE)]),
  pines: late(() => trees(PINE)),
};
/**
 * Three rocks of growing size: 11, 14 and 17.
 */
const stones = late(() => [3, 6, 9].map((seed) => plant(rock([0, 3, 0], 8 + seed, seed), 0.8)));

/**
 * Follows the keys of `woods`, so a new kind there can be used at once.
 */
export type Woods = keyof typeof woods;

const STEP = { x: 42, y: 25 } as const;

/** Woods in belts, where `isFree` leaves room. */
export function grow(
  { w, h }: { readonly w: number; readonly h: number },
  woodsAt: (x: number, y: number) => Woods,
  isFree: (x: number, y: number) => boolean,
): Stamp[] {
  const found: Stamp[] = [];
  // Both loops run past the edges, so that trees cut by the border appear too.
  for (let row = 0; row * STEP.y < h + 40; row++) {
    for (let column = -1; column * STEP.x < w + 40; column++) {
      // Odd rows start half a step, 21 pixels, further right, and the random part hides the grid.
      // The draws depend on row and column, each with offsets of its own.
      const x = (column + (row & 1) / 2 + random(column + 9, row) * 0.7) * STEP.x;
      const y = (row + random(column, row + 70) * 0.8) * STEP.y;
      // Changes slowly compared with a step, so neighbours mostly share their fate and the woods
      // form belts with gaps.
      const belt = noise(x / 130 + 30, y / 90 + 12);
      if (!isFree(x, y) || belt < 0.46) continue;
      // A draw above 0.93 puts a stone where a tree would be. The lists are built late, hence the
      // call at the end.
      const kinds = random(column + 40, row + 11) > 0.93 ? stones() : woods[woodsAt(x, y)]();
      const one = kinds[Math.floor(random(column + 3, row + 5) * kinds.length)];
      if (one) found.push(stamp(one.picture, [x, y], one.reach));
    }
  }
  return found;
}

/** Sights of the world by the names of their pictures. */
const all = new Map([...scenery, ...strongholds, ...sights].map((sight) => [sight.name, sight]));

/**
 * Paints the sight anew on every call, with a reach that grows with its footprint and height.
 * Unknown names throw.
 */
export function sight(name: string, at: Spot): Stamp {
  const found = all.get(name);
  if (!found) throw new Error(`Nothing in the world is called ${name}.`);
  const reach: Reach = [found.side * 60 + 30, found.side * 30 + found.above, found.side * 30 + 14];
  return stamp(painted(found.faces(), reach), at, reach);
}

/**
 * Gives undefined for an unknown name; the caller has to check.
 */
export const facesOf = (name: string) => all.get(name);

/** Tents around a fire, under a flag. */
export const outpost = (color: string, at: Spot): Stamp => {
  const faces = [
    ...tent([-26, 0, -10], 22, 36, color),
    ...tent([24, 0, -16], 17, 30, '#cdb68c'),
    ...brazier([0, 0, 16], 1),
    ...banner([46, 0, 4], 56, color, 14),
    ...fence([-54, 0, 20], [-20, 0, 32], 10),
  ];
  const reach: Reach = [100, 90, 44];
  return stamp(painted(faces, reach), at, reach);
};
