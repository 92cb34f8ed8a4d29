// The wall around the city with its towers and lanterns, the gate, and the bridge that leads to it.
import { add, type Vector } from '../../movies/figures/vectors';
import { RICH } from '../buildings/houses';
import { door, lantern, roof, storey } from '../parts';
import { banner } from '../props';
import { box, type Face, moved } from '../render/faces';
import { blocks, glowing, plain, tiles } from '../render/materials';
import { type Point, wall } from './outline';

/** What is painted at once, around a place of the map. */
export interface Piece {
  /**
   * In pixels of the map, whereas the faces are in steps around this place.
   */
  at: Point;
  faces: Face[];
  /** Room to each side of the place, and above and below it. */
  reach: readonly [x: number, up: number, down: number];
}

const STONE = blocks('#a08c88', { w: 17, h: 9 });
const WALK = blocks('#b8a69c', { w: 12, h: 12 });
const ROOF = tiles('#5c4a62', { glaze: 0.4 });
/**
 * The wall's own height in steps, not the map's height from the outline.
 */
const HEIGHT = 62;
const THICK = 30;

/** From the map's pixels to steps on the ground. */
const onGround = ([x, y]: Point, [originX, originY]: Point): Vector => [x - originX, 0, (y - originY) * 2];

/** A stretch of wall along x, from its middle. */
export function stretch(length: number): Face[] {
  // Rounded so that the teeth spread evenly over the whole length: 302 steps get 12 teeth, about
  // 25 apart.
  const teeth = Math.round(length / 26);
  return [
    ...box({ at: [0, 0, 0], size: [length, HEIGHT, THICK], taper: 0 }, STONE, WALK),
    ...[-1, 1].flatMap((side) =>
      Array.from({ length: teeth }, (_, i) =>
        box(
          {
            at: [(i + 0.5 - teeth / 2) * (length / teeth), HEIGHT, side * (THICK / 2 - 2.5)],
            size: [14, 10, 5],
          },
          STONE,
        ),
      ).flat(),
    ),
  ];
}

export function lamps(length: number): Face[] {
  // One pair of lanterns for each full 110 steps, so a shorter stretch gets none. At 300 steps
  // there are two pairs, at -75 and 75.
  const count = Math.floor(length / 110);
  return Array.from({ length: count }, (_, i) => {
    const x = (i + 0.5 - count / 2) * (length / count);
    return [-1, 1].flatMap((side) => lantern([x, 36, side * (THICK / 2 + 5)], 2));
  }).flat();
}

export function tower(): Face[] {
  return [
    ...box({ at: [0, 0, 0], size: [66, HEIGHT + 18, 66], taper: 0.1 }, STONE, WALK),
    ...storey([0, HEIGHT + 18, 0], 44, 44, { ...RICH, height: 30, bay: 14 }),
    ...roof({ at: [0, HEIGHT + 47, 0], w: 70, d: 70, height: 34, color: ROOF, swing: 9 }),
  ];
}

/**
 * The longest stretch painted at once, in steps. The reach of the pieces is reckoned from it.
 */
const BAY = 300;

/** Walls between the corners, in stretches that fit on a canvas. */
export const walls = (): Piece[] =>
  wall.flatMap((from, i): Piece[] => {
    // The remainder leads from the last corner back to the first and so closes the ring.
    const to = wall[(i + 1) % wall.length] as Point;
    const whole = onGround(to, from);
    const length = Math.hypot(whole[0], whole[2]);
    // Rounded up, so no stretch is longer than BAY: a side of 700 steps becomes three of 233.
    const count = Math.ceil(length / BAY);
    // Angle in degrees between the x axis and this side. The depth is negated because z grows down
    // the map, towards the viewer.
    const turn = (Math.atan2(-whole[2], whole[0]) * 180) / Math.PI;
    const one = length / count;
    // Each stretch is built two steps too long, so that it runs into its neighbours and leaves no
    // gap. The lamps keep the true length, which holds their spacing even.
    const pieces = Array.from({ length: count }, (_, k): Piece => {
      const share = (k + 0.5) / count;
      return {
        at: [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share],
        faces: moved([...stretch(one + 2), ...lamps(one)], [0, 0, 0], turn),
        reach: [BAY / 2 + 110, BAY / 4 + 110, BAY / 4 + 50],
      };
    });
    // A side adds only the tower at its start; the one at its end comes with the next side. So
    // every corner gets exactly one.
    return [...pieces, { at: from, faces: moved(tower(), [0, 0, 0], turn / 2), reach: [170, 170, 60] }];
  });

const lowest = Math.max(...wall.map(([, y]) => y));
/**
 * Corners within two pixels of the lowest count as the front side, and GATE takes the mean of
 * their x.
 */
const foot = wall.filter(([, y]) => y > lowest - 2);
/** Middle of the side that looks towards us. */
const GATE: Point = [foot.reduce((sum, [x]) => sum + x, 0) / foot.length, lowest];

/**
 * Stacked by hand from the ground up: the body ends at 92, the first storey at 130 and the second
 * at 174. Each roof starts one step below the top of its storey, so no gap shows. Whoever changes
 * a height has to shift everything above it.
 */
export const gatehouse: Face[] = [
  ...box({ at: [0, 0, 0], size: [210, HEIGHT + 30, 66], taper: 0.06 }, STONE, WALK),
  ...box({ at: [0, 0, 31], size: [62, 66, 6] }, plain('#c9a48c')),
  ...door([0, 0, 33], 46, 56),
  ...box({ at: [0, 0, 32], size: [46, 56, 4] }, glowing('#ffb866', 0.9)),
  ...storey([0, HEIGHT + 30, 0], 150, 48, { ...RICH, height: 38 }),
  ...roof({ at: [0, HEIGHT + 67, 0], w: 184, d: 82, height: 26, ridge: 120, color: ROOF }),
  ...storey([0, HEIGHT + 80, 0], 100, 34, { ...RICH, height: 32 }),
  ...roof({ at: [0, HEIGHT + 111, 0], w: 130, d: 62, height: 30, ridge: 84, color: ROOF }),
  ...banner([-70, 20, 40], 76, '#c23b2a', 20),
  ...banner([52, 20, 40], 76, '#c23b2a', 20),
  ...lantern([-44, 34, 38], 2.6),
  ...lantern([44, 34, 38], 2.6),
];

const LENGTH = 330;
/**
 * Runs from its place towards the viewer, which is why its boxes sit at half of LENGTH. The
 * lanterns stand on the second, fifth and eighth posts, at 29, where a post of 17 on a deck of 12
 * ends.
 */
const bridge: Face[] = [
  ...box(
    { at: [0, 0, LENGTH / 2], size: [76, 12, LENGTH] },
    STONE,
    blocks('#b59a8c', { w: 76, h: 16, joint: 0.08 }),
  ),
  ...[-1, 1].flatMap((side) => [
    ...box({ at: [side * 37, 12, LENGTH / 2], size: [4, 9, LENGTH] }, plain('#a8604c')),
    ...Array.from({ length: 9 }, (_, i) =>
      box({ at: [side * 37, 12, (i + 0.4) * (LENGTH / 9)], size: [8, 17, 8] }, plain('#c98a6c')),
    ).flat(),
    ...[1, 4, 7].flatMap((i) => lantern([side * 37, 29, (i + 0.4) * (LENGTH / 9)], 1.8)),
  ]),
];

/**
 * The bridge begins 16 pixels below the gate's middle. That's 32 steps of depth, just within the
 * front of the gatehouse at 33, so the two meet without a gap.
 */
export const gate: readonly Piece[] = [
  { at: GATE, faces: gatehouse, reach: [280, 240, 60] },
  {
    at: add([GATE[0], GATE[1], 0], [0, 16, 0]).slice(0, 2) as unknown as Point,
    faces: bridge,
    reach: [130, 60, 190],
  },
];
