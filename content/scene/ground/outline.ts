// Where the city's wall runs, on the ground as it's seen: half as high as wide.
import { allAreas, MAP, SIDE, tileAt } from '../../city/areas';

export const WIDTH = MAP.width * MAP.tileWidth;
export const HEIGHT = (MAP.height * MAP.tileHeight) / 2;

export type Point = readonly [x: number, y: number];

/** Room between the areas and the wall. */
const ROOM = 64;

/** The corners of all areas, around which the wall runs. */
const corners = allAreas.flatMap(({ head }): Point[] => {
  const { x, y } = tileAt(head);
  const [left, bottom] = [
    x * MAP.tileWidth + (y & 1 ? MAP.tileWidth : MAP.tileWidth / 2),
    (y + 2) * (MAP.tileHeight / 2),
  ];
  const [half, high] = [(SIDE * MAP.tileWidth) / 2, (SIDE * MAP.tileHeight) / 2];
  return [
    [left, bottom],
    [left + half, bottom - high],
    [left, bottom - 2 * high],
    [left - half, bottom - high],
  ];
});

export const CENTRE: Point = [
  (Math.min(...corners.map(([x]) => x)) + Math.max(...corners.map(([x]) => x))) / 2,
  (Math.min(...corners.map(([, y]) => y)) + Math.max(...corners.map(([, y]) => y))) / 2,
];

const turn = (a: Point, b: Point, c: Point): number =>
  (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);

/** The tightest line around all points, clockwise as seen, without corners in the middle of a side. */
function around(points: readonly Point[]): Point[] {
  const sorted = [...points].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (list: readonly Point[]): Point[] => {
    const line: Point[] = [];
    for (const point of list) {
      while (line.length > 1 && turn(line.at(-2) as Point, line.at(-1) as Point, point) <= 0) line.pop();
      line.push(point);
    }
    return line.slice(0, -1);
  };
  return [...half(sorted), ...half([...sorted].reverse())];
}

/** Corners of the wall. */
export const wall: readonly Point[] = around(corners).map(([x, y]) => {
  const [dx, dy] = [x - CENTRE[0], y - CENTRE[1]];
  const far = Math.hypot(dx, dy * 2);
  return [x + (dx / far) * ROOM * 1.3, y + (dy / far) * ROOM * 1.3];
});

/** How far a place lies outside the wall, in steps on the ground; below 0 inside. */
export function outside(x: number, y: number): number {
  let nearest = 1e9;
  let isInside = true;
  for (let i = 0; i < wall.length; i++) {
    const [ax, ay] = wall[i] as Point;
    const [bx, by] = wall[(i + 1) % wall.length] as Point;
    const [sx, sy] = [bx - ax, (by - ay) * 2];
    const [px, py] = [x - ax, (y - ay) * 2];
    const t = Math.min(1, Math.max(0, (px * sx + py * sy) / (sx * sx + sy * sy)));
    nearest = Math.min(nearest, Math.hypot(px - sx * t, py - sy * t));
    if (sx * py - sy * px < 0) isInside = false;
  }
  return isInside ? -nearest : nearest;
}
