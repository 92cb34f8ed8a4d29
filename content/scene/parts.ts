// Parts of the old kingdom's buildings: walls of timber and clay, and roofs that swing up at their corners.
import { add, cross, minus, times, unit, type Vector } from '../movies/figures/vectors';
import { box, type Face, moved, surface, turnedOn } from './render/faces';
import { type Facade, facade, glowing, type Material, plain, tiles } from './render/materials';

export const GOLD = plain('#e8b04a', { shine: 1, grain: 0.05 });
export const RED = plain('#a83a26', { shine: 0.2 });
export const DARK_WOOD = plain('#4a2c22');
export const LAMP = glowing('#ffb254', 1.1);

/** One round bar through several points. */
export function bar(points: readonly Vector[], radius: number, material: Material, end = radius): Face[] {
  // A ring of points around each point of the line; the surface is then stretched from ring to
  // ring.
  const rings = points.map((point, i) => {
    // The direction runs from the previous point to the next one, so rings at a bend stand halfway
    // between both parts. At the ends the point itself replaces the neighbour it lacks.
    const along = unit(minus(points[i + 1] ?? point, points[i - 1] ?? point));
    // A nearly upright bar is crossed with the x axis instead, because the cross product of
    // parallel vectors is zero and gives no side.
    const side = unit(cross(along, Math.abs(along[1]) > 0.9 ? [1, 0, 0] : [0, 1, 0]));
    const up = cross(side, along);
    // Goes evenly from radius to end. There must be at least two points, as a single one would
    // divide zero by zero.
    const thick = radius + ((end - radius) * i) / (points.length - 1);
    // The ninth point falls on the first and closes the ring.
    return Array.from({ length: 9 }, (_, k): Vector => {
      const angle = (-k / 8) * 2 * Math.PI;
      return add(point, add(times(side, Math.cos(angle) * thick), times(up, Math.sin(angle) * thick)));
    });
  });
  return surface(rings, material);
}

export interface Roof {
  /** Middle of its eaves. */
  at: Vector;
  /** Along x and z, from eave to eave. */
  w: number;
  d: number;
  /**
   * From the eaves to the ridge, without the swing of the corners.
   */
  height: number;
  /** Length of the ridge along x; a tent by default. */
  ridge?: number;
  /** How far the corners swing up. */
  swing?: number;
  color: Material;
  trim?: Material;
}

const COLUMNS = 14;
const ROWS = 7;

/** Steep at the top, flat at the eaves. */
const sweep = (t: number): number => 0.5 * t + 0.5 * t * t;

/** One side as it looks to z, from its eave to the ridge. */
function slope(
  { height, swing = 7, color, trim = GOLD }: Roof,
  eave: readonly [half: number, far: number],
  top: readonly [half: number, far: number],
): Face[] {
  // A point of the slope: s runs from -1 to 1 along the eave, t from 0 at the eave to 1 at the
  // ridge, and low drops it straight down.
  const point = (s: number, t: number, low = 0): Vector => {
    // The fifth power leaves most of the eave level: halfway to the corner it's only 0.03, at the
    // corner itself one. The square lets the swing die out towards the ridge.
    const corner = Math.abs(s) ** 5 * (1 - t) ** 2;
    const half = eave[0] + (top[0] - eave[0]) * t;
    const far = eave[1] + (top[1] - eave[1]) * t;
    return [
      s * half * (1 + 0.05 * corner),
      sweep(t) * height + corner * swing - low,
      far * (1 + 0.05 * corner),
    ];
  };
  const across = Array.from({ length: COLUMNS + 1 }, (_, i) => (2 * i) / COLUMNS - 1);
  const rows = Array.from({ length: ROWS + 1 }, (_, i) => across.map((s) => point(s, i / ROWS)));
  const long = Math.hypot(height, eave[1] - top[1]);
  // Where each point lies on the tiles: its x across and its share of the slope's length upwards.
  // The 500 keeps x above zero for roofs of ordinary width.
  const places = rows.map((row, i) => row.map(([x]): [number, number] => [x + 500, (i / ROWS) * long]));
  // A strip three steps high that hangs from the eave and follows its swing.
  const rim = [across.map((s) => point(s, 0, 3)), across.map((s) => point(s, 0))];
  return [...surface(rows, color, places), ...surface(rim, trim)];
}

export function roof(options: Roof): Face[] {
  const { at, w, d, height, ridge = 0, swing = 7, trim = GOLD } = options;
  // The wide side ends in the whole ridge above the middle. The narrow one, built as if it looked
  // to z as well, runs to a point at the ridge's end; without a ridge both meet in one tip.
  const wide = slope(options, [w / 2, d / 2], [ridge / 2, 0]);
  const narrow = slope(options, [d / 2, w / 2], [0, ridge / 2]);
  // Bars along the four edges where the slopes meet. They repeat the sweep and the swing of slope
  // but lie a little higher and further out, so they cover the seam. A change to the curve there
  // has to be made here too.
  const hips = [1, -1].flatMap((i) =>
    [1, -1].flatMap((j) => {
      const line = Array.from({ length: 6 }, (_, k): Vector => {
        const t = k / 5;
        const corner = (1 - t) ** 2;
        return [
          i * (w / 2 + (ridge / 2 - w / 2) * t) * (1 + 0.06 * corner),
          sweep(t) * height + corner * (swing + 1) + 1,
          j * (d / 2) * (1 - t) * (1 + 0.06 * corner),
        ];
      });
      return bar(line, 1.5, trim);
    }),
  );
  // With a ridge, a bar along it whose ends curl up; without one, only the knob on the tip.
  const crest =
    ridge > 0
      ? [
          ...bar(
            [
              [-ridge / 2 - 2, height + 1, 0],
              [ridge / 2 + 2, height + 1, 0],
            ],
            2.2,
            trim,
          ),
          ...[1, -1].flatMap((i) =>
            bar(
              [
                [(i * ridge) / 2, height, 0],
                [i * (ridge / 2 + 3), height + 5, 0],
                [i * (ridge / 2), height + 9, 0],
              ],
              2,
              trim,
              0.8,
            ),
          ),
        ]
      : knob([0, height - 1, 0], 1, trim);
  // Each side is built once and turned around the roof's middle for its opposite. That works only
  // around the origin, so the move to its place comes last.
  const all = [
    ...wide,
    ...moved(wide, [0, 0, 0], 180),
    ...moved(narrow, [0, 0, 0], 90),
    ...moved(narrow, [0, 0, 0], -90),
  ];
  return moved([...all, ...hips, ...crest], at);
}

/** The cast point of a tent roof. */
export const knob = (at: Vector, size = 1, material = GOLD): Face[] =>
  turnedOn(
    [
      [2.6, 0],
      [3.6, 3],
      [1.4, 5.5],
      [2.8, 8],
      [1, 11],
      [0.2, 17],
    ].map(([r = 0, y = 0]) => [r * size, y * size]),
    at,
    material,
    { sides: 10 },
  );

/** A storey whose walls are frames of timber. */
export function storey(at: Vector, w: number, d: number, look: Facade): Face[] {
  // The facade covers the walls, while the top gets plain dark wood.
  return box({ at, size: [w, look.height, d] }, facade(look), DARK_WOOD);
}

/** An open door on the sunny side, with light behind it. */
export function door([x, y, z]: Vector, w: number, height: number): Face[] {
  // Layers from back to front: the frame, the light 0.6 before it so that it isn't hidden, then
  // two narrow leaves that stick out at its sides. In a door 46 wide they sit 22 from the middle.
  return [
    ...box({ at: [x, y, z], size: [w + 5, height + 3, 2.4] }, RED),
    ...box({ at: [x, y, z + 0.6], size: [w, height, 2.4] }, glowing('#ffc878', 0.9)),
    ...box({ at: [x - w / 2 + 1, y, z + 3], size: [2.6, height, 5] }, RED),
    ...box({ at: [x + w / 2 - 1, y, z + 3], size: [2.6, height, 5] }, RED),
  ];
}

/**
 * The place is the lantern's lowest point. The body is 7 high and the bar it hangs from reaches up
 * to 11, both times size.
 */
export function lantern(at: Vector, size = 1): Face[] {
  const [x, y, z] = at;
  return [
    ...turnedOn(
      [
        [0.5, 0],
        [2.6, 1],
        [3.4, 3.5],
        [2.6, 6],
        [0.5, 7],
      ].map(([r = 0, h = 0]) => [r * size, h * size]),
      at,
      LAMP,
      { sides: 8 },
    ),
    ...bar(
      [
        [x, y + 7 * size, z],
        [x, y + 11 * size, z],
      ],
      0.5 * size,
      RED,
    ),
  ];
}

export const DARK_TILES = tiles('#5b4a5e');
