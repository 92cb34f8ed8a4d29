// The sea in which servers fight each other: where its islands lie, and what rises from the water between them.
import { footprintOf } from '../../src/map/data/TMapSpace';
import { noise, random } from '../scene/render/noise';

export const SEA = { width: 60, height: 120, tileWidth: 120, tileHeight: 60 } as const;

/** Rows of the table of pictures. */
export const REEFS = [102_401, 102_402, 102_403] as const;

export interface Isle {
  x: number;
  y: number;
}

/** Tiles that an island has for itself, with the water around it. */
const ROOM = { columns: 5, rows: 11 } as const;
/** From the coast of the map. */
const EDGE = { columns: 3, rows: 7 } as const;
const CITY_SIZE = 4;

const rows = Math.floor((SEA.height - 2 * EDGE.rows) / ROOM.rows);
const columns = Math.floor((SEA.width - 2 * EDGE.columns) / ROOM.columns);

/** Places for cities, no two alike. */
export const isles: readonly Isle[] = Array.from({ length: rows * columns }, (_, i): Isle => {
  const [column, row] = [i % columns, Math.floor(i / columns)];
  const aside = (row % 2) * 2;
  return {
    x: EDGE.columns + column * ROOM.columns + aside + Math.floor(random(column + 3, row + 41) * 2),
    y: EDGE.rows + row * ROOM.rows + Math.floor(random(column + 71, row + 5) * 4),
  };
});

const taken = new Set(
  isles.flatMap(({ x, y }) =>
    footprintOf(y, CITY_SIZE).flatMap(([dx, dy]) =>
      [-2, -1, 0, 1, 2].flatMap((down) => [-1, 0, 1].map((across) => `${x + dx + across}_${y + dy + down}`)),
    ),
  ),
);

/** The row of a reef on a tile; 0 for open water. */
export function reefAt(x: number, y: number): number {
  const isShallow = noise(x / 5 + 30, y / 10 + 60) > 0.62;
  if (!isShallow || random(x + 19, y + 83) > 0.13 || taken.has(`${x}_${y}`)) return 0;
  return REEFS[Math.floor(random(x, y + 7) * REEFS.length)] ?? REEFS[0];
}
