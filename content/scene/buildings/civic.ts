// Halls, workshops and wonders, each with something that tells it at a glance.
import type { Vector } from '../../movies/figures/vectors';
import { bar, DARK_WOOD, door, GOLD, knob, lantern, RED, roof, storey } from '../parts';
import {
  BLOSSOM,
  banner,
  barrel,
  brazier,
  chest,
  crate,
  crystal,
  fence,
  jar,
  lump,
  MAPLE,
  PINE,
  rock,
  STONE,
  sack,
  steps,
  tent,
  tree,
  WOOD,
} from '../props';
import { box, type Face, moved, surface, turnedOn } from '../render/faces';
import { blocks, boards, earth, glowing, type Material, plain, tiles } from '../render/materials';
import { CLAY, PAVED, RICH, SLATE, SOIL, TOWN, tower, yard } from './houses';

/**
 * Length of a plot's side: 160 is what `ruin` makes of two tiles at 80 each, so a repaired
 * building covers the ground of its ruin. BROAD is 2 more than three such tiles.
 */
const SIDE = 160;
const BROAD = 242;

const PURPLE = tiles('#7a4a8c', { glaze: 0.6 });
const TEAL = tiles('#3a7f8a', { glaze: 0.6 });
const ORANGE = tiles('#c9703a', { glaze: 0.5 });
const CHARCOAL = tiles('#4c4654', { glaze: 0.2 });

/** Turned so that its axis looks towards the sunny side, its middle so high. */
const upright = (faces: readonly Face[], [x, y, z]: Vector): Face[] =>
  faces.map((face) => ({
    ...face,
    points: face.points.map(([px, py, pz]) => [x + px, y - pz, z + py]) as never,
    normals: face.normals.map(([px, py, pz]) => [px, -pz, py]) as never,
  }));

/**
 * The outline goes from the lower rim to the upper one and then inwards, as pairs of radius and
 * height, so a disc is twice `thick` high: 8 for a `thick` of 4. There is no face below; once
 * `upright` has turned it, the closed side looks forward.
 */
const disc = (radius: number, thick: number, material: Material, sides = 22): Face[] =>
  turnedOn(
    [
      [radius, -thick],
      [radius, thick],
      [0.1, thick + 0.05],
    ],
    [0, 0, 0],
    material,
    { sides },
  );

// The sick and the learned --------------------------------------------------------------------------------

const GOURD = [
  [0.2, 0],
  [6, 2],
  [8, 8],
  [5.6, 13],
  [3, 15],
  [4.8, 18],
  [4.6, 21],
  [1.6, 24],
  [0.8, 29],
] as const;

/**
 * Grows with its tier. Tier 0 has slate on soil; 1 brings the teal roof; 2 adds paving, a second
 * storey and gold on top; 3 a third storey. Higher tiers keep what the lower ones brought.
 */
export function infirmary(tier: number): Face[] {
  // What stands on the yard takes its height from base, so a higher tier lifts hall, door, gourd
  // and herb beds together: 2 at tier 0, 5 at tier 3. A fixed height here would sink into the yard
  // or float over it.
  const base = 2 + tier;
  const look = { ...TOWN, wall: '#f2ead8', wood: '#4a7a5c' };
  return [
    ...yard(SIDE, tier < 2 ? SOIL : PAVED, base),
    ...tower(
      [-4, base, -20],
      [
        { w: 116, d: 76, look },
        ...(tier > 1 ? [{ w: 68, d: 44, look: { ...look, height: 30 } }] : []),
        ...(tier > 2 ? [{ w: 38, d: 28, look: { ...look, height: 26 } }] : []),
      ],
      tier === 0 ? SLATE : TEAL,
      tier > 1 ? GOLD : plain('#b8a890'),
    ),
    ...door([-4, base, 18], 16, 26),
    // A great gourd, the sign of healers.
    ...moved(
      turnedOn(GOURD, [0, 0, 0], plain('#e0a83c', { shine: 0.7 }), { sides: 14 }),
      [50, base + 8, 48],
      0,
      1.5,
    ),
    ...box({ at: [50, base, 48], size: [24, 8, 24] }, STONE),
    ...[-64, -50, -36].flatMap((x) => [
      ...box({ at: [x, base, 54], size: [11, 7, 22] }, WOOD, earth('#6f9a4c')),
      ...lump([x, base + 8, 50], [5, 4], plain('#7fae56', { grain: 0.4 }), x),
    ]),
    ...lantern([-36, base + 18, 20], 1.2),
  ];
}

/** A round tower under the rings by which stars are measured. */
export function academy(): Face[] {
  // Drawn standing, around the origin, and then turned about the vertical axis. Half a turn would
  // bring a ring back onto itself, so 0, 60 and 120 degrees spread three of them evenly.
  const ring = (turn: number): Face[] => {
    // Twenty-four steps need 25 points: the last falls on the first and closes the ring.
    const line = Array.from({ length: 25 }, (_, i): Vector => {
      const angle = (i / 24) * 2 * Math.PI;
      return [Math.cos(angle) * 17, Math.sin(angle) * 17, 0];
    });
    return moved(bar(line, 1.3, GOLD), [0, 0, 0], turn);
  };
  const wall = { ...TOWN, wall: '#e9e2d4', wood: '#4f5f8c' };
  // The heights of the round tower build on each other: its storey starts at 6 and is 70 high, so
  // the red slab lies at 76 and ends at 82. The rings have their middle at 104 and a radius of 17,
  // so they come down to 87, where the golden post, which ends at 88, just meets them. Whoever
  // changes the 70 must move slab, post and rings too.
  return [
    ...box({ at: [0, 0, 0], size: [SIDE, 6, SIDE] }, STONE, PAVED),
    ...tower(
      [-14, 6, -24],
      [{ w: 104, d: 74, look: { ...wall, height: 36 } }],
      tiles('#4a5a96', { glaze: 0.6 }),
    ),
    ...storey([38, 6, 30], 48, 48, { ...wall, height: 70, bay: 12 }),
    ...box({ at: [38, 76, 30], size: [60, 6, 60] }, RED, PAVED),
    ...moved([...ring(0), ...ring(60), ...ring(120), ...lump([0, 0, 0], [5, 5], GOLD)], [38, 104, 30]),
    ...bar(
      [
        [38, 80, 30],
        [38, 88, 30],
      ],
      3,
      GOLD,
      2,
    ),
    ...door([38, 6, 54], 12, 24),
    ...tree([-54, 6, 50], 0.9, PINE, 4),
  ];
}

// Money and goods -----------------------------------------------------------------------------------------

const coin = (radius: number): Face[] => [
  ...disc(radius, 2.2, GOLD),
  ...disc(radius * 0.78, 2.6, plain('#c98a2e', { shine: 0.8 })),
  ...moved(box({ at: [0, 2.6, 0], size: [radius * 0.5, 0.6, radius * 0.5] }, plain('#5a3418')), [0, 0, 0]),
];

/**
 * The coin has its middle at 30 and a radius of 21, so its edge comes down to 9, inside the red
 * stand that reaches from 7 to 11; that way it seems held, not balanced. The golden piles at the
 * right get 5 higher with each index: 6, 11 and 16.
 */
export const taxHall = (): Face[] => [
  ...box({ at: [0, 0, 0], size: [SIDE, 7, SIDE] }, STONE, PAVED),
  ...tower(
    [0, 7, -18],
    [
      { w: 118, d: 80, look: { ...RICH, wall: '#d9a95a' } },
      { w: 64, d: 44, look: { ...RICH, wall: '#d9a95a', height: 28 } },
    ],
    ORANGE,
  ),
  ...door([0, 7, 22], 18, 26),
  ...upright(coin(21), [-44, 30, 54]),
  ...box({ at: [-44, 7, 50], size: [20, 4, 12] }, RED),
  ...steps([0, 0, 76], 26, 7),
  ...[
    [40, 50],
    [50, 44],
    [46, 58],
  ].flatMap(([x = 0, z = 0], i) =>
    turnedOn(
      [
        [7, 0],
        [7, 6 + i * 5],
        [0.1, 6.1 + i * 5],
      ],
      [x, 7, z],
      GOLD,
      { sides: 12 },
    ),
  ),
];

/** A granary with its goods before it. */
export const supplyHall = (): Face[] => [
  ...yard(SIDE, SOIL, 2),
  ...tower(
    [-18, 2, -28],
    [{ w: 98, d: 70, look: { ...CLAY, wood: '#8a5434', every: 3 } }],
    ORANGE,
    plain('#b98c5a'),
  ),
  ...[
    [52, -44],
    [52, 6],
  ].flatMap(([x = 0, z = 0]) => [
    ...turnedOn(
      [
        [21, 0],
        [22, 30],
        [0.1, 30.5],
      ],
      [x, 2, z],
      boards('#c79a5e', 6),
      { sides: 16 },
    ),
    ...turnedOn(
      [
        [28, 28],
        [16, 42],
        [0.4, 52],
      ],
      [x, 2, z],
      tiles('#b8863f'),
      { sides: 16 },
    ),
    ...knob([x, 53, z], 0.7),
  ]),
  ...[
    [-50, 34],
    [-38, 40],
    [-44, 52],
    [-26, 50],
    [-32, 32],
  ].flatMap(([x = 0, z = 0], i) => sack([x, 2, z], i + 1)),
  ...sack([-40, 9, 42], 8),
  ...crate([2, 2, 48], 13),
  ...crate([16, 2, 54], 11),
  ...crate([4, 15, 48], 10),
  ...barrel([36, 2, 56], 1.3),
];

/** The wheel that brings in everybody's gold. */
export function collectorsOffice(): Face[] {
  // The wheel is laid out flat, in x and z, and stood up later by `upright`. Eight spokes lie 45
  // degrees apart; each starts at 2, hidden in the hub of radius 7, and carries its lump of gold
  // at 33, outside the rim.
  const spokes = Array.from({ length: 8 }, (_, i) => {
    const angle = (i / 8) * 2 * Math.PI;
    const out = (far: number): Vector => [Math.cos(angle) * far, 0, Math.sin(angle) * far];
    return [...bar([out(2), out(30)], 1.6, WOOD), ...lump(out(33), [4.4, 4.4], GOLD, i)];
  });
  // As with the rings of the academy, one point more than there are steps closes the circle: 33
  // for 32. Its radius of 28 is less than the 30 of the spokes, so their ends stick out a little.
  const rim = Array.from({ length: 33 }, (_, i): Vector => {
    const angle = (i / 32) * 2 * Math.PI;
    return [Math.cos(angle) * 28, 0, Math.sin(angle) * 28];
  });
  // Spokes, rim and hub become one list before they are turned, so that a single call of `upright`
  // keeps them together.
  const wheel = [...spokes.flat(), ...bar(rim, 2.6, RED), ...disc(7, 4, GOLD)];
  // The axle is at height 42. The lowest lump of gold hangs 33 below it and is 4.4 thick to each
  // side, so it ends at about 4.6, just over the yard at 3. A bigger wheel needs a higher axle,
  // and the post behind it, which ends at 42, has to follow.
  return [
    ...yard(SIDE, PAVED, 3),
    ...tower([-6, 3, -30], [{ w: 112, d: 64, look: { ...TOWN, wood: '#8a4a2a' } }], TEAL),
    ...upright(wheel, [-26, 42, 30]),
    ...bar(
      [
        [-26, 3, 26],
        [-26, 42, 26],
      ],
      3,
      DARK_WOOD,
    ),
    ...chest([44, 3, 44], 1.5),
    ...lantern([50, 24, 4], 1.4),
  ];
}

/**
 * No shaft is modelled: the entrance is a nearly black box set against the rocks, and the timber
 * frame in front of it makes it look deep.
 */
export function mine(): Face[] {
  // One material for the three big lumps, so that they read as one hill; the last number of each
  // differs, which sets them apart from one another.
  const stone = plain('#9a8a90', { grain: 0.4 });
  // The dark box ends in front at 22 + 3 = 25, and the frame stands at 27, so the posts aren't
  // swallowed by it. The beam on top goes 7 beyond the posts on either side. The rails at 4 and 16
  // begin inside the dark and have the cart between them, as its middle is 10, the same as the
  // entrance's.
  return [
    ...yard(SIDE, SOIL, 1),
    ...lump([-16, 14, -34], [58, 62], stone, 5),
    ...lump([34, 10, -40], [44, 48], stone, 9),
    ...lump([-52, 8, 4], [28, 30], stone, 12),
    ...box({ at: [10, 1, 22], size: [38, 40, 6] }, plain('#1c1418')),
    ...bar(
      [
        [-10, 1, 27],
        [-10, 42, 27],
      ],
      3.4,
      WOOD,
    ),
    ...bar(
      [
        [30, 1, 27],
        [30, 42, 27],
      ],
      3.4,
      WOOD,
    ),
    ...bar(
      [
        [-17, 42, 27],
        [37, 42, 27],
      ],
      3.8,
      WOOD,
    ),
    ...[4, 16].flatMap((x) =>
      bar(
        [
          [x, 2, 24],
          [x, 2, 76],
        ],
        0.9,
        plain('#6a6a78', { shine: 0.8 }),
      ),
    ),
    ...box({ at: [10, 5, 54], size: [20, 12, 24] }, boards('#7a4a30', 5)),
    ...lump([10, 18, 54], [9, 6], plain('#d8a24a', { shine: 0.8, grain: 0.4 }), 3),
    ...crystal([54, 1, 20], 1.3),
    ...crystal([-54, 20, 26], 0.9, '#c78aff'),
    ...crystal([62, 1, 46], 0.8, '#7affc0'),
    ...lantern([-10, 28, 32], 1.4),
  ];
}

/**
 * The layers add up: ground to 8, then a pedestal 7 high, so the great chest stands at 15. The
 * light at 64 is placed by hand for a chest of size 3, and has to be moved if that size changes.
 */
export const houseOfBoxes = (): Face[] => [
  ...box({ at: [0, 0, 0], size: [SIDE, 8, SIDE] }, STONE, PAVED),
  ...tower([-10, 8, -44], [{ w: 112, d: 46, look: { ...TOWN, wood: '#7a4a8c', height: 34 } }], PURPLE),
  ...box({ at: [4, 8, 34], size: [84, 7, 58] }, STONE),
  ...chest([4, 15, 34], 3),
  ...lump([4, 64, 34], [8, 8], glowing('#ffd27a', 1.3), 2),
  ...[-46, 54].flatMap((x) => [
    ...bar(
      [
        [x, 8, 66],
        [x, 44, 66],
      ],
      2,
      RED,
    ),
    ...lantern([x, 44, 66], 1.6),
  ]),
];

/**
 * Open and closed share hall, awning, counter and three gifts; being open adds to the list and
 * changes nothing in it. So both pictures agree in place and shape, and one can take the other's
 * place without a jump.
 */
export const giftShop = (isOpen: boolean): Face[] => [
  ...yard(SIDE, PAVED, 3),
  ...tower(
    [-4, 3, -30],
    [{ w: 112, d: 60, look: { ...TOWN, wood: '#b04a5c' } }],
    tiles('#c25a72', { glaze: 0.5 }),
  ),
  ...Array.from({ length: 8 }, (_, i) => {
    // Eight strips of 14 lie edge to edge, from -54 to 58. The step must equal the width used for
    // the points below, or gaps or overlaps would show between the colours.
    const x = -54 + i * 14;
    const cloth = plain(i % 2 ? '#f3e4c8' : '#cf4a4a');
    // The awning falls forward: its front edge is at height 28 and z 34, its back edge at 38 and z
    // 3, close to the front of the hall, which is at -30 + 30 = 0. The two poles end at 28 to
    // carry the front edge.
    return surface(
      [
        [
          [x, 28, 34],
          [x + 14, 28, 34],
        ],
        [
          [x, 38, 3],
          [x + 14, 38, 3],
        ],
      ],
      cloth,
    );
  }).flat(),
  ...bar(
    [
      [-52, 3, 33],
      [-52, 28, 33],
    ],
    1.2,
    WOOD,
  ),
  ...bar(
    [
      [56, 3, 33],
      [56, 28, 33],
    ],
    1.2,
    WOOD,
  ),
  ...box({ at: [0, 3, 26], size: [98, 11, 12] }, WOOD),
  ...gift([-34, 3, 58], 15, '#d2483a'),
  ...gift([-14, 3, 62], 11, '#3f7fc0'),
  ...gift([36, 3, 56], 13, '#4f9a5c'),
  ...(isOpen
    ? [
        ...gift([4, 3, 56], 19, '#e0a02c'),
        ...[-48, -24, 0, 24, 48].flatMap((x) => lantern([x, 16, 36], 1.4)),
        ...banner([70, 3, 64], 74, '#e0a02c', 18),
      ]
    : []),
];

/**
 * Stands with its foot at y and scales with size, but for the 2.4 by which the two halves of the
 * bow lie apart.
 */
function gift([x, y, z]: Vector, size: number, color: string): Face[] {
  const ribbon = plain('#ffe08a', { shine: 0.6 });
  // The ribbons are boxes through the whole gift, slightly larger than it, so that their faces
  // don't coincide with its sides and top. For a size of 15 the gift is 12.75 high, the ribbons
  // are 13.05, and the bow sits at 14.25. With equal sizes it would be unclear which colour is in
  // front.
  return [
    ...box({ at: [x, y, z], size: [size, size * 0.85, size] }, plain(color)),
    ...box({ at: [x, y, z], size: [size * 0.24, size * 0.87, size * 1.04] }, ribbon),
    ...box({ at: [x, y, z], size: [size * 1.04, size * 0.87, size * 0.24] }, ribbon),
    ...lump([x - 2.4, y + size * 0.95, z], [size * 0.16, size * 0.12], ribbon, 2),
    ...lump([x + 2.4, y + size * 0.95, z], [size * 0.16, size * 0.12], ribbon, 4),
  ];
}

// Play and fame -------------------------------------------------------------------------------------------

/** A ring of tiers around the sand. */
export const arena = (): Face[] => [
  ...yard(SIDE, PAVED, 2),
  ...turnedOn(
    [
      [74, 0],
      [74, 38],
      [68, 38],
      [66, 28],
      [58, 28],
      [56, 18],
      [48, 18],
      [46, 6],
      [0.1, 6],
    ],
    [0, 2, 0],
    blocks('#c9a98c', { w: 13, h: 9 }),
    { sides: 32 },
  ),
  ...turnedOn(
    [
      [46, 0],
      [0.1, 0.1],
    ],
    [0, 8.4, 0],
    earth('#e0b878'),
    { sides: 24 },
  ),
  ...Array.from({ length: 8 }, (_, i) => {
    // Half a step of offset puts the first banner at 22.5 degrees and the others 45 apart, so none
    // stands straight ahead, at either side or behind.
    const angle = ((i + 0.5) / 8) * 2 * Math.PI;
    // A radius of 71 is the middle of the outer wall's top, which lies between 68 and 74. Its
    // height of 40 is the wall's 38 on a yard of 2. Both have to follow if the outline of the ring
    // changes.
    return banner([Math.sin(angle) * 71, 40, Math.cos(angle) * 71], 30, i % 2 ? '#c23b2a' : '#d8a03a', 10);
  }).flat(),
  ...brazier([-14, 8, 0], 1),
  ...brazier([18, 8, -10], 1),
];

/** Where the divine beast sleeps; it's drawn on top. */
export const altar = (): Face[] => [
  ...turnedOn(
    [
      [120, 0],
      [120, 8],
      [100, 8],
      [98, 18],
      [78, 18],
      [76, 27],
      [0.1, 27.1],
    ],
    [0, 0, 0],
    blocks('#9a93a8', { w: 16, h: 9 }),
    { sides: 8 },
  ),
  ...turnedOn(
    [
      [58, 0],
      [0.1, 0.1],
    ],
    [0, 27.6, 0],
    blocks('#c7b7d0', { w: 18, h: 18, joint: 0.06 }),
    { sides: 24 },
  ),
  ...Array.from({ length: 8 }, (_, i) => {
    // The same half step as for the banners of the arena: eight pillars, starting at 22.5 degrees.
    const angle = ((i + 0.5) / 8) * 2 * Math.PI;
    // The middle of the second step: its tread lies at height 18 between the radii 78 and 98, so a
    // pillar 11 wide has room on it at 88.
    const at: Vector = [Math.sin(angle) * 88, 18, Math.cos(angle) * 88];
    // A pillar is 44 high on a step at 18, so its knob belongs at 62. Just the odd ones get a
    // crystal, four in all. It's set 1.12 times as far out, at about 98.6, with its foot at 8, the
    // height of the step below.
    return [
      ...box({ at, size: [11, 44, 11], taper: 0.25 }, blocks('#8c8298', { w: 8, h: 9 })),
      ...moved(knob([0, 0, 0], 1.1), [at[0], 62, at[2]]),
      ...(i % 2 ? crystal([at[0] * 1.12, 8, at[2] * 1.12], 0.9, '#8ad8ff') : []),
    ];
  }).flat(),
  ...brazier([-34, 27, 34], 1.5),
  ...brazier([34, 27, 34], 1.5),
  ...brazier([34, 27, -34], 1.5),
];

/**
 * Laid out for the larger plot, with the ground at 5. The lanterns at z 40 hang under a beam at
 * 62, which runs between red posts at x -100 and 52; move one of these and the others must follow.
 * Every second lantern is 3 lower, so the row doesn't look ruled. The round tables have their top
 * at 5 + 13 = 18, which is where the small jars stand.
 */
export const inn = (): Face[] => [
  ...box({ at: [0, 0, 0], size: [BROAD, 5, BROAD] }, STONE, PAVED),
  ...tower(
    [-20, 5, -34],
    [
      { w: 166, d: 112, look: { ...RICH, wall: '#e0b070', height: 44 } },
      { w: 118, d: 74, look: { ...RICH, wall: '#e0b070', height: 38 } },
      { w: 60, d: 40, look: { ...RICH, wall: '#e0b070', height: 30 } },
    ],
    tiles('#a0453c', { glaze: 0.5 }),
    GOLD,
    15,
  ),
  ...door([-20, 5, 22], 26, 32),
  ...tower(
    [88, 5, 62],
    [{ w: 50, d: 76, look: { ...RICH, wall: '#e0b070', height: 32 } }],
    tiles('#a0453c', { glaze: 0.5 }),
  ),
  ...[-94, -76, -58, 22, 40].flatMap((x, i) => lantern([x, 44 - (i % 2) * 3, 40], 1.7)),
  ...bar(
    [
      [-100, 62, 40],
      [52, 62, 40],
    ],
    0.9,
    DARK_WOOD,
  ),
  ...[-100, 52].flatMap((x) =>
    bar(
      [
        [x, 5, 40],
        [x, 64, 40],
      ],
      1.8,
      RED,
    ),
  ),
  ...[
    [-84, 78],
    [-66, 84],
    [-74, 96],
    [-50, 94],
  ].flatMap(([x = 0, z = 0], i) => jar([x, 5, z], 1.8, i % 2 ? '#5a6a7a' : '#9a4a34')),
  ...[-12, 30].flatMap((x) => [
    ...turnedOn(
      [
        [14, 11],
        [14, 13],
        [0.1, 13.1],
      ],
      [x, 5, 86],
      WOOD,
      { sides: 12 },
    ),
    ...bar(
      [
        [x, 5, 86],
        [x, 16, 86],
      ],
      2.4,
      DARK_WOOD,
    ),
    ...jar([x, 18, 86], 0.7),
  ]),
  ...tree([-98, 5, 20], 1.1, MAPLE, 2),
];

/** A tall stone on which deeds are carved. */
export const annals = (): Face[] => [
  ...box({ at: [0, 0, 0], size: [SIDE, 8, SIDE] }, STONE, PAVED),
  ...tower([0, 8, -46], [{ w: 120, d: 46, look: { ...TOWN, wood: '#5a4a6a' } }], PURPLE),
  ...lump([0, 16, 26], [30, 14], plain('#8f9a94', { grain: 0.3 }), 6),
  ...lump([0, 22, 60], [9, 8], plain('#8f9a94', { grain: 0.3 }), 2),
  ...box(
    { at: [0, 24, 24], size: [40, 78, 11], taper: 0.08 },
    blocks('#b9bcc4', { w: 40, h: 9, joint: 0.16 }),
  ),
  ...roof({ at: [0, 101, 24], w: 54, d: 26, height: 14, ridge: 26, color: tiles('#7f8a94'), swing: 4 }),
  ...brazier([-46, 8, 54], 1.3),
  ...brazier([46, 8, 54], 1.3),
];

/**
 * A pile of eight-sided shells around one axis at z -12, their outlines measured from the yard at
 * 4. The red drum is 52 wide from its axis, the glowing band 53, so the light lies outside the
 * wall and isn't hidden by it. The lower roof ends at a radius of 26, where the upper band begins;
 * that band reaches to 88 and the upper roof starts at 86, so no gap opens between them.
 */
export const gameHall = (): Face[] => [
  ...yard(SIDE, PAVED, 4),
  ...turnedOn(
    [
      [52, 0],
      [52, 38],
      [0.1, 38.1],
    ],
    [0, 4, -12],
    RED,
    { sides: 8 },
  ),
  ...turnedOn(
    [
      [53, 8],
      [53, 32],
    ],
    [0, 4, -12],
    glowing('#ffbe68', 0.8),
    { sides: 8 },
  ),
  ...Array.from({ length: 8 }, (_, i) => {
    // Whole steps of 45 degrees here, without the half step of arena and altar, so the first post
    // stands straight in front.
    const angle = (i / 8) * 2 * Math.PI;
    // The posts go around the hall's axis, not the plot's: the -12 has to stay the same as in the
    // shells. At 53 they stand on the glowing band and divide it into windows.
    const [x, z] = [Math.sin(angle) * 53, Math.cos(angle) * 53 - 12];
    return bar(
      [
        [x, 4, z],
        [x, 44, z],
      ],
      3,
      plain('#e0a02c', { shine: 0.5 }),
    );
  }).flat(),
  ...turnedOn(
    [
      [70, 40],
      [48, 52],
      [30, 72],
      [26, 74],
    ],
    [0, 4, -12],
    tiles('#d0602f', { glaze: 0.6, width: 9 }),
    { sides: 8 },
  ),
  ...turnedOn(
    [
      [26, 72],
      [26, 88],
    ],
    [0, 4, -12],
    glowing('#ffbe68', 0.8),
    { sides: 8 },
  ),
  ...turnedOn(
    [
      [40, 86],
      [24, 98],
      [4, 122],
    ],
    [0, 4, -12],
    tiles('#3f8f9a', { glaze: 0.6, width: 9 }),
    { sides: 8 },
  ),
  ...knob([0, 124, -12], 1.2),
  ...[-56, -28, 28, 56].flatMap((x, i) => lantern([x, 28 + (i % 2) * 4, 56], 2)),
  ...bar(
    [
      [-66, 54, 56],
      [66, 54, 56],
    ],
    0.8,
    DARK_WOOD,
  ),
  ...[-66, 66].flatMap((x) =>
    bar(
      [
        [x, 4, 56],
        [x, 56, 56],
      ],
      1.6,
      RED,
    ),
  ),
];

// War and iron --------------------------------------------------------------------------------------------

export const expeditionCamp = (): Face[] => [
  ...yard(SIDE, SOIL, 1),
  ...tent([-36, 1, -30], 32, 58, '#e9dcc0'),
  ...tent([28, 1, -46], 24, 44, '#c9772f'),
  ...tent([-50, 1, 26], 20, 38, '#c9772f'),
  ...[
    [40, 8],
    [66, 8],
    [40, 34],
    [66, 34],
  ].flatMap(([x = 0, z = 0]) =>
    bar(
      [
        [x, 1, z],
        [53 + (x - 53) * 0.7, 78, 21 + (z - 21) * 0.7],
      ],
      2,
      WOOD,
    ),
  ),
  ...box({ at: [53, 76, 21], size: [34, 4, 34] }, WOOD),
  ...fence([38, 80, 38], [70, 80, 38], 9),
  ...fence([70, 80, 38], [70, 80, 6], 9),
  ...roof({ at: [53, 96, 21], w: 46, d: 46, height: 24, color: ORANGE }),
  ...[
    [40, 8],
    [66, 8],
    [40, 34],
    [66, 34],
  ].flatMap(([x = 0, z = 0]) =>
    bar(
      [
        [x, 80, z],
        [x, 97, z],
      ],
      1.2,
      WOOD,
    ),
  ),
  ...brazier([-6, 1, 40], 1.6),
  ...crate([16, 1, 58], 12),
  ...crate([28, 1, 62], 10),
  ...banner([-72, 1, 66], 74, '#c9772f', 20),
  ...fence([-76, 1, -74], [-76, 1, 70], 14),
];

/**
 * Walls, towers and gate share one stone, but the roof and the tips of the towers are charcoal.
 * Heights count from the yard at 3: the main block ends at 53 and its roof starts at 52, one
 * lower, so that no slit shows between them.
 */
export const prison = (): Face[] => {
  const stone = blocks('#7f7a8a', { w: 14, h: 9 });
  // A window is no hole: a dark box in the wall with three bars before it. The z given must be
  // that of the wall's face, here -14 + 42 = 28. The box is 2 deep and so comes out by 1, and the
  // bars stand 2 in front of the face. With a smaller z the stone would cover both.
  const bars = (x: number, z: number): Face[] => [
    ...box({ at: [x, 22, z], size: [16, 18, 2] }, plain('#1c1722')),
    ...[-5, 0, 5].flatMap((dx) =>
      bar(
        [
          [x + dx, 22, z + 2],
          [x + dx, 40, z + 2],
        ],
        0.9,
        plain('#4a4a58', { shine: 0.8 }),
      ),
    ),
  ];
  // The gate works like the windows, with a dark box and five bars in front of it. The corner
  // towers are 46 high, so their tips begin at 49. Low walls run along the front and the right
  // side; the other two sides stay open, and the corner at the back left has no tower.
  return [
    ...yard(SIDE, blocks('#8f8794', { w: 16, h: 16, joint: 0.06 }), 3),
    ...box({ at: [0, 3, -14], size: [118, 50, 84] }, stone),
    ...roof({
      at: [0, 52, -14],
      w: 134,
      d: 100,
      height: 30,
      ridge: 50,
      color: CHARCOAL,
      trim: plain('#6a6470'),
    }),
    ...bars(-40, 28),
    ...bars(40, 28),
    ...box({ at: [0, 3, 28], size: [26, 34, 4] }, plain('#241c26')),
    ...[-9, -4.5, 0, 4.5, 9].flatMap((x) =>
      bar(
        [
          [x, 3, 32],
          [x, 36, 32],
        ],
        1.1,
        plain('#565664', { shine: 0.8 }),
      ),
    ),
    ...[
      [-70, 66],
      [70, 66],
      [70, -66],
    ].flatMap(([x = 0, z = 0]) => [
      ...box({ at: [x, 3, z], size: [18, 46, 18] }, stone),
      ...turnedOn(
        [
          [13, 0],
          [0.2, 18],
        ],
        [x, 49, z],
        CHARCOAL,
        { sides: 4 },
      ),
    ]),
    ...box({ at: [0, 3, 70], size: [124, 15, 6] }, stone),
    ...box({ at: [72, 3, 0], size: [6, 15, 118] }, stone),
    ...brazier([-22, 3, 50], 1.3),
    ...brazier([22, 3, 50], 1.3),
  ];
};

/**
 * Three fires are faked by glowing faces. The chimney is 92 high on a yard of 2, so its glow sits
 * at 94. The furnace ends in front at 14 + 18 = 32, and its mouth, 4 deep around 31, comes out to
 * 33; set further back it would vanish in the stone. The anvil rests at 13 on a block 11 high. The
 * blades start at z 40 and lean back to 22, clear of the hall's front at 10.
 */
export const workshop = (): Face[] => [
  ...yard(SIDE, SOIL, 2),
  ...tower(
    [-16, 2, -26],
    [{ w: 100, d: 72, look: { ...CLAY, wall: '#b08a70', wood: '#5a3c30' } }],
    CHARCOAL,
    plain('#8a7068'),
  ),
  ...box({ at: [50, 2, -34], size: [34, 92, 34], taper: 0.3 }, blocks('#a2604c', { w: 10, h: 6 })),
  ...turnedOn(
    [
      [11, 0],
      [6, 4],
      [0.1, 4.1],
    ],
    [50, 94, -34],
    glowing('#ff8436', 1.2),
    { sides: 8 },
  ),
  ...box({ at: [50, 2, 14], size: [44, 30, 36] }, blocks('#7f6a68', { w: 11, h: 7 })),
  ...box({ at: [50, 7, 31], size: [24, 17, 4] }, glowing('#ff7a2c', 1.5)),
  ...box({ at: [-14, 2, 42], size: [14, 11, 12] }, WOOD),
  ...box({ at: [-14, 13, 42], size: [24, 6, 9] }, plain('#6b7080', { shine: 1 })),
  ...[-48, -40, -32].flatMap((x) =>
    bar(
      [
        [x, 2, 40],
        [x + 4, 34, 22],
      ],
      1.2,
      plain('#d3dae6', { shine: 1 }),
    ),
  ),
  ...barrel([-60, 2, 56], 1.3),
  ...crate([22, 2, 60], 12),
];

// What time has left --------------------------------------------------------------------------------------

/** What a building is before it's repaired; `side` in tiles. */
export function ruin(side: number): Face[] {
  // Nearly all measures below derive from this, so one function serves small and large plots: one
  // tile gives 80, two give 160.
  const size = side * 80;
  const old = blocks('#a59a94', { w: 14, h: 8 });
  // How far from the middle things may stand, 8 short of the edge: 32 for one tile, 72 for two.
  // The walls at -part are 8 thick, so they keep 4 free to the edge.
  const part = size / 2 - 8;
  // Scatters the stones without chance: sine and cosine run at different speeds, so the places
  // follow no circle, yet come out the same at every build. The factor 0.8 keeps them inside the
  // walls. The first one, for i = 0, is at x 0 and 0.8 of part in front.
  const place = (i: number): Vector => [Math.sin(i * 2.4) * part * 0.8, 2, Math.cos(i * 1.7) * part * 0.8];
  // A plot of one tile gets 6 stones, one of two tiles 9. Their sizes go through 5, 10, 8, 6, 11,
  // 9 and 7 before they repeat, since i * 5 is taken modulo 7. The two fallen beams end at heights
  // 24 and 15. The tree grows from two tiles on, as its size is fixed and doesn't shrink with the
  // plot.
  return [
    ...yard(size, earth('#8f8a5c'), 2),
    ...box({ at: [0, 2, -part], size: [part * 1.5, 26, 8] }, old),
    ...box({ at: [-part, 2, -part * 0.3], size: [8, 17, part * 1.3] }, old),
    ...box({ at: [part * 0.6, 2, -part * 0.9], size: [20, 44, 20] }, old),
    ...Array.from({ length: 3 + side * 3 }, (_, i) => rock(place(i), 5 + ((i * 5) % 7), i)).flat(),
    ...[0.2, -0.3].flatMap((x, i) =>
      bar(
        [
          [part * x, 2, part * 0.2],
          [part * (x + 0.5), 24 - i * 9, -part * 0.5],
        ],
        3,
        DARK_WOOD,
      ),
    ),
    ...lump([-part * 0.6, 4, part * 0.6], [13, 8], plain('#6f8a48', { grain: 0.5 }), 4),
    ...lump([part * 0.7, 4, part * 0.3], [10, 7], plain('#6f8a48', { grain: 0.5 }), 7),
    ...(side > 1 ? tree([-part * 0.5, 2, -part * 0.2], 0.7, BLOSSOM, 3) : []),
  ];
}
