// Things that stand around the buildings and tell what they are for.
import type { Vector } from '../movies/figures/vectors';
import { bar, DARK_WOOD, GOLD, LAMP, RED } from './parts';
import { box, type Face, moved, quad, surface, turnedOn } from './render/faces';
import { blocks, boards, glowing, leaves, type Material, plain } from './render/materials';
import { noise } from './render/noise';

/**
 * An outline from bottom to top that turnedOn spins around the upright axis.
 */
type Profile = readonly (readonly [radius: number, height: number])[];

const WOOD = boards('#8a5c3c', 4);
const STONE = blocks('#b3a596', { w: 9, h: 6 });
const STRAW = plain('#d8b060', { grain: 0.3 });

/** An uneven ball of leaves, rock or cloud. */
export function lump(at: Vector, [w, h]: readonly [number, number], material: Material, seed = 1): Face[] {
  const rings = 9;
  const sides = 16;
  // Ten rows from the lowest point to the highest, with 17 points each. The last point of a row
  // repeats the first through k % sides, so the ball closes.
  const rows = Array.from({ length: rings + 1 }, (_, i) => {
    const turn = (i / rings - 0.5) * Math.PI;
    return Array.from({ length: sides + 1 }, (_, k): Vector => {
      const angle = ((k % sides) / sides) * 2 * Math.PI;
      const [x, y, z] = [Math.sin(angle) * Math.cos(turn), Math.sin(turn), Math.cos(angle) * Math.cos(turn)];
      // The noise is read from the point's place on the ball, not from its index, so points that
      // coincide at the seam and the poles stay together. A value of 0.5 gives a size of 0.97. The
      // 20 keeps the places above zero.
      const size = 0.72 + 0.5 * noise(x * 2.2 + seed * 7.7 + 20, y * 2.2 + z * 2.2 + 20);
      return [at[0] + x * w * size, at[1] + y * h * size, at[2] + z * w * size];
    });
  });
  return surface(rows, material);
}

export interface TreeLook {
  leaf: string;
  bark?: string;
  /** Flat layers of needles instead of a round crown. */
  layered?: boolean;
}

/**
 * Grown at the origin in its basic size, then turned by 70 degrees for each seed, scaled and
 * moved. The seed also sets the lean and the shape of the lumps, so a few seeds are enough for a
 * varied grove.
 */
export function tree(
  at: Vector,
  size: number,
  { leaf, bark = '#5a3a30', layered }: TreeLook,
  seed = 1,
): Face[] {
  const foliage = leaves(leaf, layered ? 2.2 : 3);
  const wood = plain(bark, { grain: 0.3 });
  const lean = (noise(seed * 3.1, 9) - 0.5) * 10;
  // Each lump of the crown as its shift to the side, its height, and its radius across and up.
  // Layers are far wider than high, 17 by 5 at the bottom.
  const crown = layered
    ? [
        [0, 22, 17, 5],
        [9, 32, 13, 4.5],
        [-8, 38, 13, 4.5],
        [3, 47, 12, 4.5],
        [-1, 56, 8, 4],
      ]
    : [
        [0, 34, 15, 13],
        [10, 30, 11, 9],
        [-10, 31, 12, 10],
        [3, 44, 11, 9],
        [-5, 40, 10, 9],
      ];
  // The trunk thins from 2.8 to 1 and ends inside the crown: at 54 under the top layer at 56, or
  // at 38 between the round lumps. The crown follows 0.8 of its lean, and the remainder by nine
  // spreads the lumps from -4 to 4 in depth.
  const faces = [
    ...bar(
      [
        [0, 0, 0],
        [lean * 0.4, 14, 1],
        [lean, 30, 0],
        [lean, layered ? 54 : 38, 0],
      ],
      2.8,
      wood,
      1,
    ),
    ...crown.flatMap(([x = 0, y = 0, w = 0, h = 0], i) =>
      lump([x + lean * 0.8, y, ((i * 7 + seed * 3) % 9) - 4], [w, h], foliage, seed + i),
    ),
  ];
  return moved(faces, at, seed * 70, size);
}

export const PINE: TreeLook = { leaf: '#3f6650', layered: true };
export const BLOSSOM: TreeLook = { leaf: '#f2a2a8' };
export const MAPLE: TreeLook = { leaf: '#d8643a' };
export const OAK: TreeLook = { leaf: '#7f9a4a' };

/**
 * A lump is centred on its place, so the lower half of a rock is sunk in the ground.
 */
export const rock = (at: Vector, size: number, seed = 1): Face[] =>
  lump(at, [size, size * 0.75], plain('#a0949a', { grain: 0.35 }), seed);

/** Cloth on a pole, hanging towards the sun. */
export function banner(at: Vector, height: number, color: string, w = 13): Face[] {
  const [x, y, z] = at;
  const top = y + height;
  const cloth = plain(color, { grain: 0.08 });
  // Seven rows from the hem to just below the pole's top, each with six points away from the pole.
  // The lowest row is raised by 3.5 at its sides and 0.7 near the middle, so the hem hangs to a
  // point. The cloth is about 30 long whatever the height, so the pole should be longer than that.
  const rows = Array.from({ length: 7 }, (_, i) =>
    Array.from({ length: 6 }, (_, k): Vector => {
      // Both indices go into the sine, so the folds run slantwise over the cloth.
      const wind = Math.sin(k * 1.3 + i * 0.5) * 1.8;
      return [x + 1 + (k / 5) * w, top - 30 + i * 4.6 + (i === 0 ? Math.abs(k - 2.5) * 1.4 : 0), z + wind];
    }),
  );
  // The cloth is laid twice, the second time with its rows reversed, so that it has a face to each
  // side.
  return [
    ...bar(
      [
        [x, y, z],
        [x, top + 2, z],
      ],
      1,
      DARK_WOOD,
    ),
    ...surface(rows, cloth),
    ...surface(
      rows.map((row) => [...row].reverse()),
      cloth,
    ),
    ...turnedOn(
      [
        [0.3, 0],
        [2, 2],
        [0.2, 6],
      ],
      [x, top + 1, z],
      GOLD,
      { sides: 6 },
    ),
  ];
}

export function fence(from: Vector, to: Vector, height = 9, material = WOOD): Face[] {
  // Number of spans, each about nine long: 60 steps give 7 spans and 8 posts. The ends must be at
  // least 4.5 apart, or the count is zero and point divides by it.
  const count = Math.round(Math.hypot(to[0] - from[0], to[2] - from[2]) / 9);
  // Goes along the ground from one end to the other but keeps the first end's height, so a fence
  // stays level.
  const point = (i: number, up: number): Vector => [
    from[0] + ((to[0] - from[0]) * i) / count,
    from[1] + up,
    from[2] + ((to[2] - from[2]) * i) / count,
  ];
  // Every second post is one step taller, which keeps the row from looking too even.
  const posts = Array.from({ length: count + 1 }, (_, i) =>
    box({ at: point(i, 0), size: [2, height + (i % 2), 2] }, material),
  );
  return [
    ...posts.flat(),
    ...[0.35, 0.75].flatMap((up) => bar([point(0, height * up), point(count, height * up)], 0.9, material)),
  ];
}

/**
 * The last point, almost at the axis, closes the top as a lid. Built at the origin, so that size
 * scales it from its foot.
 */
export const barrel = (at: Vector, size = 1, material = WOOD): Face[] =>
  moved(
    turnedOn(
      [
        [3.4, 0],
        [4.4, 4],
        [4.4, 6],
        [3.4, 10],
        [0.1, 10.1],
      ],
      [0, 0, 0],
      material,
      { sides: 10 },
    ),
    at,
    0,
    size,
  );

export const crate = (at: Vector, size = 8, material = WOOD): Face[] =>
  box({ at, size: [size, size, size] }, material);

/**
 * Wide in the belly, narrow at the neck, with a lip at 11.5; the last point closes the mouth.
 */
const JAR: Profile = [
  [2.4, 0],
  [5, 4],
  [4.8, 7],
  [2.2, 10],
  [2.8, 11.5],
  [0.1, 11.6],
];
export const jar = (at: Vector, size = 1, color = '#9a4a34'): Face[] =>
  moved(turnedOn(JAR, [0, 0, 0], plain(color, { shine: 0.6 }), { sides: 12 }), at, 0, size);

/**
 * Its middle is 3.4 up but it reaches about five down, so the sack sinks in a little and seems to
 * rest heavily.
 */
export const sack = (at: Vector, seed = 1): Face[] =>
  lump([at[0], at[1] + 3.4, at[2]], [5.6, 5], plain('#d2b384', { grain: 0.2 }), seed);

/** A bowl of fire on a stand. */
export const brazier = (at: Vector, size = 1): Face[] =>
  moved(
    [
      ...turnedOn(
        [
          [4, 0],
          [1.6, 2],
          [1.4, 9],
          [5, 12],
          [5.6, 14],
          [0.1, 13.5],
        ],
        [0, 0, 0],
        plain('#5a4a48', { shine: 0.5 }),
        { sides: 10 },
      ),
      ...turnedOn(
        [
          [3.6, 13],
          [3.2, 16],
          [1.4, 20],
          [0.1, 24],
        ],
        [0, 0, 0],
        glowing('#ff8a34', 1.4),
        { sides: 8 },
      ),
    ],
    at,
    0,
    size,
  );

/** Spears that lean on a bar. */
export function rack(at: Vector, material: Material = RED): Face[] {
  const [x, y, z] = at;
  // Each spear stands 4 before the rack and ends 2 behind it. At the bar's height of 13 it's about
  // one step in front of the bar's middle, so the two touch.
  const spears = [-10, -5, 0, 5, 10].flatMap((dx) => [
    ...bar(
      [
        [x + dx, y, z + 4],
        [x + dx, y + 27, z - 2],
      ],
      0.7,
      material,
    ),
    ...turnedOn(
      [
        [0.2, 0],
        [1.5, 2],
        [0.1, 7],
      ],
      [x + dx, y + 27, z - 2],
      plain('#dfe3ea', { shine: 1 }),
      { sides: 5 },
    ),
  ]);
  return [
    ...spears,
    ...bar(
      [
        [x - 14, y + 13, z],
        [x + 14, y + 13, z],
      ],
      1.1,
      DARK_WOOD,
    ),
    ...[-14, 14].flatMap((dx) =>
      bar(
        [
          [x + dx, y, z],
          [x + dx, y + 15, z],
        ],
        1.3,
        DARK_WOOD,
      ),
    ),
  ];
}

/**
 * From the middle outwards: the first color has a radius of 2, the last one of 10.
 */
const RINGS = ['#c23b2a', '#f0e2c4', '#c23b2a', '#f0e2c4', '#d8a94c'];
/** A round target of straw that looks towards the sun. */
export function target(at: Vector, size = 1): Face[] {
  const rings = RINGS.flatMap((color, i) => {
    // The discs are full circles, not rings. Each larger one lies 0.25 further back, so the
    // smaller ones stay visible on top of it.
    const radius = 2 + i * 2;
    const disc = turnedOn(
      [
        [radius, -i * 0.25],
        [0.1, -i * 0.25 + 0.05],
      ],
      [0, 0, 0],
      plain(color),
      { sides: 16 },
    );
    return disc;
  });
  // Tips the flat discs up by a quarter turn: what was above now looks to z, and the middle comes
  // to a height of 14. Normals turn the same way but aren't shifted, since they are directions.
  // The casts are there because map returns plain arrays instead of fixed triples.
  const upright = rings.map((face) => ({
    ...face,
    points: face.points.map(([x, y, z]) => [x, 14 - z, y + 1.4]) as never,
    normals: face.normals.map(([x, y, z]) => [x, -z, y]) as never,
  }));
  return moved(
    [
      ...upright,
      ...bar(
        [
          [-6, 0, 2],
          [0, 22, -1],
        ],
        1,
        DARK_WOOD,
      ),
      ...bar(
        [
          [6, 0, 2],
          [0, 22, -1],
        ],
        1,
        DARK_WOOD,
      ),
    ],
    at,
    0,
    size,
  );
}

/**
 * Two bars make a cross, and the lumps of straw around the upright one are its body and head.
 */
export const dummy = (at: Vector): Face[] =>
  moved(
    [
      ...bar(
        [
          [0, 0, 0],
          [0, 20, 0],
        ],
        1.2,
        DARK_WOOD,
      ),
      ...bar(
        [
          [-8, 15, 0],
          [8, 15, 0],
        ],
        1.8,
        STRAW,
      ),
      ...lump([0, 13, 0], [4.4, 6.5], STRAW, 3),
      ...lump([0, 22, 0], [3.6, 3.8], STRAW, 5),
    ],
    at,
  );

/**
 * Centred only 4 up with a radius of 8, so the lower part is buried and a rounded heap remains.
 */
export const hay = (at: Vector, size = 1): Face[] =>
  lump([at[0], at[1] + 4 * size, at[2]], [10 * size, 8 * size], STRAW, 8);

/** A drum on a stand, its skin towards the sun. */
export const drum = (at: Vector, size = 1): Face[] => {
  // Turned lying flat, its axis upright and its middle at the origin; laid then tips it over.
  const body = turnedOn(
    [
      [8, -6],
      [9.5, 0],
      [8, 6],
      [0.1, 6.05],
    ],
    [0, 0, 0],
    RED,
    { sides: 18 },
  );
  // Lies 0.05 above the body's closed end, because two faces at the same depth would compete. Its
  // radius of 7.4 leaves a red rim out to 8.
  const skin = turnedOn(
    [
      [7.4, 6.1],
      [0.1, 6.15],
    ],
    [0, 0, 0],
    plain('#f3e0b8'),
    { sides: 18 },
  );
  // The same quarter turn as for the target, here with the middle at a height of 18. The drum's
  // widest radius is 9.5, so it hangs clear of the ground by 8.5.
  const laid = [...body, ...skin].map((face) => ({
    ...face,
    points: face.points.map(([x, y, z]) => [x, 18 - z, y]) as never,
    normals: face.normals.map(([x, y, z]) => [x, -z, y]) as never,
  }));
  return moved(
    [
      ...laid,
      ...[-7, 7].flatMap((x) =>
        bar(
          [
            [x, 0, 0],
            [x, 14, 0],
          ],
          1.3,
          DARK_WOOD,
        ),
      ),
    ],
    at,
    0,
    size,
  );
};

/** A pointed tent with a coloured hem. */
export function tent(at: Vector, w: number, height: number, color: string): Face[] {
  // Used for walls and roof alike, in one outline. The step from 0.92 to 0.99 of the width, at
  // about a third of the height, makes the roof jut out over the wall. The glowing entrance ends
  // just below it at 0.33 and stands slightly before the cloth.
  const cloth = plain(color, { grain: 0.1 });
  const [x, y, z] = at;
  return [
    ...turnedOn(
      [
        [w, 0],
        [w * 0.92, height * 0.34],
        [w * 0.99, height * 0.36],
        [w * 0.4, height * 0.72],
        [1, height],
      ],
      at,
      cloth,
      { sides: 12 },
    ),
    ...turnedOn(
      [
        [1, 0],
        [1.8, 2],
        [0.1, 8],
      ],
      [x, y + height, z],
      GOLD,
      { sides: 6 },
    ),
    ...quad(
      [
        [x - w * 0.24, y, z + w * 0.98],
        [x + w * 0.24, y, z + w * 0.98],
        [x + w * 0.05, y + height * 0.33, z + w * 0.97],
        [x - w * 0.05, y + height * 0.33, z + w * 0.97],
      ],
      glowing('#e08a3c', 0.5),
    ),
  ];
}

/**
 * The lid is a bar of radius 7 lying along the box's top edge at 11. The box is 14 deep, so the
 * bar's upper half forms the curved lid and the lower half vanishes inside. The golden bands have
 * a radius of 7.6 and a depth of 15 in order to stand out from the wood.
 */
export const chest = (at: Vector, size: number): Face[] =>
  moved(
    [
      ...box({ at: [0, 0, 0], size: [22, 11, 14] }, boards('#8c4a28', 5, true)),
      ...bar(
        [
          [-11, 11, 0],
          [11, 11, 0],
        ],
        7,
        boards('#a8582e', 5),
      ),
      ...[-9, 0, 9].flatMap((x) => [
        ...bar(
          [
            [x - 1.2, 11, 0],
            [x + 1.2, 11, 0],
          ],
          7.6,
          GOLD,
        ),
        ...box({ at: [x, 0, 0], size: [2.4, 11.2, 15] }, GOLD),
      ]),
      ...box({ at: [0, 7, 7.4], size: [5, 6, 1.6] }, GOLD),
    ],
    at,
    0,
    size,
  );

/**
 * Three spikes of one cluster, each given by its shift to the side, its shift in depth and its
 * share of the full height. At size 1 they are 20, 14 and 12 high.
 */
export const crystal = (at: Vector, size: number, color = '#6fd0ff'): Face[] =>
  [
    [0, 0, 1],
    [5, 14, 0.7],
    [-5, -12, 0.6],
  ].flatMap(([dx = 0, lean = 0, part = 0]) => {
    const [x, y, z] = at;
    // The widest point is at 0.6 of this height. The foot is 2.2 wide for all three spikes,
    // whatever their share.
    const high = 20 * size * part;
    return turnedOn(
      [
        [2.2 * size, 0],
        [3.4 * size * part, high * 0.6],
        [0.1, high],
      ],
      [x + dx * size, y, z + lean * 0.2],
      glowing(color, 0.45),
      { sides: 6 },
    );
  });

/** Steps that lead up to a door on the sunny side. */
export const steps = ([x, y, z]: Vector, w: number, height: number, count = 3): Face[] =>
  Array.from({ length: count }, (_, i) =>
    box({ at: [x, y, z + (count - 1 - i) * 2], size: [w, (height * (i + 1)) / count, 5] }, STONE),
  ).flat();

/**
 * LAMP comes from the parts and is only passed on, so that what uses the props finds all common
 * materials in one place.
 */
export { LAMP, STONE, STRAW, WOOD };
