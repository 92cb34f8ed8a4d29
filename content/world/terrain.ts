// The land of the world map: woods, mountains and ponds. Where nothing grows, cities and camps can stand.
import { footprintOf } from '../../src/map/data/TMapSpace';
import { noise, random } from '../scene/render/noise';

export const WORLD = { width: 240, height: 480, tileWidth: 120, tileHeight: 60 } as const;

/** Rows of the table of pictures. What grows on more than one tile covers the ground like a building. */
export const SCENERY = {
  pond: { ids: [102_301, 102_302, 102_303], size: 16 },
  peak: { ids: [102_201, 102_202, 102_203], size: 9 },
  pines: { ids: [102_101, 102_102, 102_103], size: 1 },
  leaves: { ids: [102_111, 102_112, 102_113], size: 1 },
  blossoms: { ids: [102_121, 102_122], size: 1 },
  rocks: { ids: [102_131, 102_132], size: 1 },
} as const;
export type Scenery = keyof typeof SCENERY;

const FREE = 0;
/** Covered by what is anchored on another tile. */
const COVERED = 1;
const land = new Uint32Array(WORLD.width * WORLD.height);

const isInside = (x: number, y: number): boolean => x >= 0 && y >= 0 && x < WORLD.width && y < WORLD.height;
const isBare = (x: number, y: number): boolean => isInside(x, y) && land[y * WORLD.width + x] === FREE;

function tilesOf(x: number, y: number, size: number): [x: number, y: number][] {
  return footprintOf(y, size).map(([dx, dy]) => [x + dx, y + dy]);
}

function grow(kind: Scenery, x: number, y: number): void {
  const { ids, size } = SCENERY[kind];
  const tiles = tilesOf(x, y, size);
  if (!tiles.every(([column, row]) => isBare(column, row))) return;
  for (const [column, row] of tiles) land[row * WORLD.width + column] = COVERED;
  land[y * WORLD.width + x] = ids[Math.floor(random(x + 5, y + 3) * ids.length)] ?? ids[0];
}

/** Hills as wide as so many pixels; the ground is seen half as high as it is wide. */
const belt = (x: number, y: number, wide: number, seed: number): number =>
  noise((x * WORLD.tileWidth) / wide + seed, (y * WORLD.tileHeight) / wide + seed);

function woodsAt(x: number, y: number): Scenery | null {
  const wood = belt(x, y, 1100, 40);
  const pick = random(x + 11, y + 7);
  if (wood < 0.6) return pick > 0.985 ? 'rocks' : pick > 0.965 ? 'leaves' : null;
  if (pick > 0.35 + (wood - 0.6) * 3) return null;
  const kind = belt(x, y, 1900, 70);
  return kind > 0.62 ? 'blossoms' : kind > 0.45 ? 'leaves' : 'pines';
}

function everywhere(visit: (x: number, y: number) => void): void {
  for (let y = 0; y < WORLD.height; y++) for (let x = 0; x < WORLD.width; x++) visit(x, y);
}

everywhere((x, y) => {
  if (belt(x, y, 2300, 12) > 0.74 && random(x, y + 31) < 0.05) grow('pond', x, y);
});
everywhere((x, y) => {
  if (belt(x, y, 1500, 90) > 0.7 && random(x + 3, y) < 0.22) grow('peak', x, y);
});
everywhere((x, y) => {
  const kind = woodsAt(x, y);
  if (kind) grow(kind, x, y);
});

/** The row of the table of pictures that is anchored on a tile; 0 for none. */
export function sceneryAt(x: number, y: number): number {
  const id = land[y * WORLD.width + x] ?? FREE;
  return id > COVERED ? id : 0;
}

export const isCovered = (x: number, y: number): boolean => land[y * WORLD.width + x] === COVERED;

/** Whether something of this size fits between woods and water. */
export const isBareGround = (x: number, y: number, size: number): boolean =>
  tilesOf(x, y, size).every((tile) => isBare(...tile));

/** Whether something of this size can stand there, with an open view: trees in front would hide it. */
export function isOpenGround(x: number, y: number, size: number): boolean {
  const below = (column: number, row: number): [number, number][] => {
    const odd = row & 1;
    return [
      [column - 1 + odd, row + 1],
      [column + odd, row + 1],
      [column, row + 2],
    ];
  };
  const tiles = tilesOf(x, y, size);
  return [...tiles, ...tiles.flatMap((tile) => below(...tile))].every(([column, row]) => isBare(column, row));
}
