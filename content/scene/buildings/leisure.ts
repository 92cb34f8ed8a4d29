// Places of play and fame.
import type { Vector } from '../../movies/figures/vectors';
import { bar, DARK_WOOD, door, GOLD, knob, lantern, RED, roof } from '../parts';
import { banner, brazier, crystal, jar, lump, MAPLE, STONE, tree, WOOD } from '../props';
import { box, type Face, moved, turnedOn } from '../render/faces';
import { blocks, earth, glowing, plain, tiles } from '../render/materials';
import { PAVED, RICH, TOWN, tower, yard } from './houses';
import { BROAD, PURPLE, SIDE } from './shared';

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
    // The half step keeps the banners off the axes: the first stands at 22.5 degrees, at x 27.2
    // and z 65.6. Sine goes to x and cosine to z, so angles count from the positive z side.
    const angle = ((i + 0.5) / 8) * 2 * Math.PI;
    // 71 is the middle of the rim, which spans radii 68 to 74, and 40 is its top (2 + 38). As
    // their count is even, the two colours also alternate where the ring closes.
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
    const angle = ((i + 0.5) / 8) * 2 * Math.PI;
    // 18 is the top of the second step, which spans radii 78 to 98, so a ring at 88 stands in its
    // middle.
    const at: Vector = [Math.sin(angle) * 88, 18, Math.cos(angle) * 88];
    // The pillar ends at 18 + 44 = 62, where the knob goes. At every other pillar a crystal stands
    // further out on the same ray, at 88 * 1.12 = 98.6, and down at 8, the top of the first step.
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
 * All stands on a slab 5 high. The main house is 112 deep around z -34, so its front and its door
 * are at z 22. The row of lanterns is apart from it at z 40: two posts at x -100 and 52 carry the
 * beam, and the lanterns are at 44 and 41 by turns. A table's top lies 11 to 13 above the slab, so
 * its leg ends at 16 and its jar stands at 18.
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
 * The turned parts share the axis at x 0, z -12 and count their heights from 4, so they must be
 * moved together. The lower glowing shell has radius 53 against the red wall's 52, or the wall
 * would hide it. Stacked parts overlap by 2: the upper band starts at 72 under the lower roof's
 * end at 74, and the upper roof at 86 under the band's end at 88.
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
    const angle = (i / 8) * 2 * Math.PI;
    // The -12 brings the ring of posts to the hall's axis: the first stands at z 53 - 12 = 41.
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
