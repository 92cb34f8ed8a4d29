// Where money and goods are kept.
import type { Vector } from '../../movies/figures/vectors';
import { bar, DARK_WOOD, door, GOLD, knob, lantern, RED } from '../parts';
import { banner, barrel, chest, crate, crystal, lump, STONE, sack, steps, WOOD } from '../props';
import { box, type Face, moved, surface, turnedOn } from '../render/faces';
import { boards, glowing, plain, tiles } from '../render/materials';
import { CLAY, PAVED, RICH, SOIL, TOWN, tower, yard } from './houses';
import { disc, ORANGE, PURPLE, SIDE, TEAL, upright } from './shared';

/**
 * Builds the coin lying flat from the ground up: a gold disc, a darker one at 0.78 of its radius
 * reaching a little higher (2.6 against 2.2) so that the gold shows as a rim, then a square on top
 * at y 2.6. With radius 21 the inner disc is 16.38 and the square 10.5 wide.
 */
const coin = (radius: number): Face[] => [
  ...disc(radius, 2.2, GOLD),
  ...disc(radius * 0.78, 2.6, plain('#c98a2e', { shine: 0.8 })),
  ...moved(box({ at: [0, 2.6, 0], size: [radius * 0.5, 0.6, radius * 0.5] }, plain('#5a3418')), [0, 0, 0]),
];

/**
 * The base is 7 high, so whatever stands on it starts at y 7; the steps start at 0 and climb those
 * 7. The three gold piles take their height from their index, 6 + 5i, giving 6, 11 and 16, and
 * close at radius 0.1 just above that.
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
  // Eight spokes lie 45 degrees apart in the plane y = 0. They run from 2 to 30, so they pass
  // through the rim at 28, and the gold sits beyond it at 33.
  const spokes = Array.from({ length: 8 }, (_, i) => {
    const angle = (i / 8) * 2 * Math.PI;
    const out = (far: number): Vector => [Math.cos(angle) * far, 0, Math.sin(angle) * far];
    return [...bar([out(2), out(30)], 1.6, WOOD), ...lump(out(33), [4.4, 4.4], GOLD, i)];
  });
  // A ring of 32 segments needs 33 points: the last, at i = 32, comes round to the first and
  // closes the bar. Spoke i meets rim point 4i, so changing the 32 to a number not divisible by 8
  // would put spokes between the points.
  const rim = Array.from({ length: 33 }, (_, i): Vector => {
    const angle = (i / 32) * 2 * Math.PI;
    return [Math.cos(angle) * 28, 0, Math.sin(angle) * 28];
  });
  // Spokes, rim and hub share the origin as their centre, so one call of upright below can raise
  // them together.
  const wheel = [...spokes.flat(), ...bar(rim, 2.6, RED), ...disc(7, 4, GOLD)];
  // The wheel's centre and the top of the dark post are both at x -26, y 42, with the post 4
  // further back; move one and the other must follow. The yard is 3 high, hence the y of 3 for
  // tower, post and chest.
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

export function mine(): Face[] {
  const stone = plain('#9a8a90', { grain: 0.4 });
  // Opening, rails and cart share the centre line x = 10: the dark box spans -9 to 29, the posts
  // stand just outside at -10 and 30, and the rails lie 6 to either side. The rails begin at z 24,
  // inside the box whose front is at 25, so they seem to come out of the dark. The cart ends at y
  // 17, and its load is placed at 18.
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
 * Heights add up: the base is 8, the platform on it 7, so the chest starts at 15. The lantern
 * posts stand 50 to either side of the chest's x of 4.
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
 * The closed shop is the common part; opening it appends the largest gift, five lanterns and a
 * banner without moving anything else.
 */
export const giftShop = (isOpen: boolean): Face[] => [
  ...yard(SIDE, PAVED, 3),
  ...tower(
    [-4, 3, -30],
    [{ w: 112, d: 60, look: { ...TOWN, wood: '#b04a5c' } }],
    tiles('#c25a72', { glaze: 0.5 }),
  ),
  ...Array.from({ length: 8 }, (_, i) => {
    // Strips are 14 wide and step by 14, so neighbours share an edge and the awning runs unbroken
    // from -54 to 58. The two posts below stand 2 inside those ends and stop at 28, the height of
    // the awning's front edge.
    const x = -54 + i * 14;
    // Even strips are red and odd ones pale, so the row starts red and ends pale.
    const cloth = plain(i % 2 ? '#f3e4c8' : '#cf4a4a');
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
 * Takes the middle of the gift's underside, so y is the height of the ground it stands on.
 */
function gift([x, y, z]: Vector, size: number, color: string): Face[] {
  const ribbon = plain('#ffe08a', { shine: 0.6 });
  // The two bands cross at the middle and are slightly larger than the box, which keeps their
  // faces from coinciding with its own. At size 15 the box is 12.75 high and the bands 13.05,
  // standing out 0.3 at either end. The bow's lumps shrink with the size, but their distance of
  // 2.4 from the middle is fixed.
  return [
    ...box({ at: [x, y, z], size: [size, size * 0.85, size] }, plain(color)),
    ...box({ at: [x, y, z], size: [size * 0.24, size * 0.87, size * 1.04] }, ribbon),
    ...box({ at: [x, y, z], size: [size * 1.04, size * 0.87, size * 0.24] }, ribbon),
    ...lump([x - 2.4, y + size * 0.95, z], [size * 0.16, size * 0.12], ribbon, 2),
    ...lump([x + 2.4, y + size * 0.95, z], [size * 0.16, size * 0.12], ribbon, 4),
  ];
}
