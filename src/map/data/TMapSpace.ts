// The grid of all maps: diamonds in rows that lie half a tile apart, every odd row half a tile further right. A tile is
// (x, y): its place in its row, and the row. What stands on several tiles is anchored on the lowest one.
import { QDictionary } from '#core/runtime/QDictionary';
import type { Point } from '#engine/index';
import { TMapTile } from './TMapTile';

export type Tile = [x: number, y: number];
type Offsets = readonly Readonly<Tile>[];

/** Seen from an even row; from an odd one, tiles an odd number of rows away lie one place further right. */
const fromOdd = (offsets: Offsets): Offsets => offsets.map(([dx, dy]) => [dy % 2 === 0 ? dx : dx + 1, dy]);
const fromBoth = (offsets: Offsets) => [offsets, fromOdd(offsets)] as const;

const OF_4: Offsets = [
  [0, 0],
  [-1, -1],
  [0, -1],
  [0, -2],
];
const OF_9: Offsets = [...OF_4, [-1, -2], [1, -2], [-1, -3], [0, -3], [0, -4]];
const OF_16: Offsets = [...OF_9, [-2, -3], [1, -3], [-1, -4], [1, -4], [-1, -5], [0, -5], [0, -6]];

const FOOTPRINTS: Readonly<Record<number, readonly [Offsets, Offsets]>> = {
  1: fromBoth([[0, 0]]),
  4: fromBoth(OF_4),
  9: fromBoth(OF_9),
  16: fromBoth(OF_16),
};
const NOTHING: Offsets = [];

/** Clockwise from the top. */
const RING_1: Offsets = [
  [0, -2],
  [0, -1],
  [1, 0],
  [0, 1],
  [0, 2],
  [-1, 1],
  [-1, 0],
  [-1, -1],
];
const RING_2: Offsets = [
  [0, -4],
  [0, -3],
  [1, -2],
  [1, -1],
  [2, 0],
  [1, 1],
  [1, 2],
  [0, 3],
  [0, 4],
  [-1, 3],
  [-1, 2],
  [-2, 1],
  [-2, 0],
  [-2, -1],
  [-1, -2],
  [-1, -3],
];
const AROUND = [fromBoth(RING_1), fromBoth([...RING_1, ...RING_2])] as const;
const NEAR = fromBoth([
  [-1, -1],
  [0, -1],
  [-1, 1],
  [0, 1],
]);
const AT_CORNERS = fromBoth([
  [0, -2],
  [1, 0],
  [0, 2],
  [-1, 0],
]);

const isOdd = (y: number): 0 | 1 => (y % 2 === 0 ? 0 : 1);

/** For loops that mustn't make lists: offsets from the anchor, the anchor first. */
export const footprintOf = (y: number, size: number): Offsets => FOOTPRINTS[size]?.[isOdd(y)] ?? NOTHING;

/** The same for the tiles around one, up to two steps away. */
export const offsetsAround = (y: number, range: 1 | 2): Offsets => AROUND[range - 1]?.[isOdd(y)] ?? NOTHING;

const at = (x: number, y: number, offsets: Offsets): Tile[] => offsets.map(([dx, dy]) => [x + dx, y + dy]);

// ---- tiles and pixels ------------------------------------------------------------------------------------------------

/** Left edge of the tile's box; its top is `y * height / 2`. */
export const tileLeft = (x: number, y: number, width: number): number => (x + isOdd(y) / 2) * width;

/** The tile whose diamond lies under a point. */
export function tileAt(px: number, py: number, width: number, height: number, out: Point): Point {
  const half = height / 2;
  const row = Math.floor(py / half);
  const odd = isOdd(row);
  const shifted = px - (odd * width) / 2;
  const column = Math.floor(shifted / width);
  // Inside the upper half of the tile's box, corners belong to the row above.
  const u = (shifted - column * width || 1) / (width / 2);
  const v = (py - row * half || 1) / half;
  if (u + v < 1) return out.set(column - 1 + odd, row - 1);
  if (u - 1 > v) return out.set(column + odd, row - 1);
  return out.set(column, row);
}

// ---- areas -----------------------------------------------------------------------------------------------------------

export type TileSet = QDictionary<TMapTile>;

/** Tiles by distance from the start, each distance in the order in which it's reached. */
function rings(x: number, y: number, distance: number): TMapTile[][] {
  const seen = new Set([new TMapTile(x, y).key]);
  const found = [[new TMapTile(x, y)]];
  for (let step = 0; step < distance; step++) {
    const next: TMapTile[] = [];
    for (const from of found[step] ?? []) {
      for (const [dx, dy] of offsetsAround(from.y, 1)) {
        const tile = new TMapTile(from.x + dx, from.y + dy);
        if (seen.has(tile.key)) continue;
        seen.add(tile.key);
        next.push(tile);
      }
    }
    found.push(next);
  }
  return found;
}

function setOf(tiles: readonly TMapTile[], into: TileSet = new QDictionary<TMapTile>()): TileSet {
  for (const tile of tiles) if (!into.contentsKey(tile.key)) into.set(tile.key, tile);
  return into;
}

export const TMapSpace = {
  /** The tiles that something covers, its anchor first. A given list is filled anew. */
  getTileSpacArray(x: number, y: number, size: number, list: Tile[] = []): Tile[] {
    list.length = 0;
    for (const [dx, dy] of footprintOf(y, size)) list.push([x + dx, y + dy]);
    return list;
  },

  getTileCenterSpaceArray: (x: number, y: number, range: 1 | 2 = 2): Tile[] =>
    at(x, y, offsetsAround(y, range)),

  /** Those that share an edge: upper left, upper right, lower left, lower right. */
  getNearTiles: (x: number, y: number): Tile[] => at(x, y, NEAR[isOdd(y)]),

  /** Those that touch a corner: above, right, below, left. */
  getExNearTiles: (x: number, y: number): Tile[] => at(x, y, AT_CORNERS[isOdd(y)]),

  getRecFullArray: (x: number, y: number, distance: number): TileSet => setOf(rings(x, y, distance).flat()),

  getRecArray: (x: number, y: number, distance: number): TileSet =>
    setOf(rings(x, y, distance)[distance] ?? []),

  /** Without its four outermost corners. */
  getRecArrayCenter(x: number, y: number, distance: number): TileSet {
    const tiles = TMapSpace.getRecFullArray(x, y, distance);
    for (const [cx, cy] of [
      [x - distance, y],
      [x + distance, y],
      [x, y - 2 * distance],
      [x, y + 2 * distance],
    ] as const)
      tiles.remove(new TMapTile(cx, cy).key);
    return tiles;
  },

  /** Around something that covers several tiles. */
  getBuildRecFullArray(x: number, y: number, size: number, distance: number): TileSet {
    const tiles: TileSet = new QDictionary<TMapTile>();
    for (const [dx, dy] of footprintOf(y, size)) setOf(rings(x + dx, y + dy, distance).flat(), tiles);
    return tiles;
  },
};
