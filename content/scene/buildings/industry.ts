// Where wars are prepared and iron is worked.
import { bar, roof } from '../parts';
import { banner, barrel, brazier, crate, fence, tent, WOOD } from '../props';
import { box, type Face, turnedOn } from '../render/faces';
import { blocks, glowing, plain } from '../render/materials';
import { CLAY, SOIL, tower, yard } from './houses';
import { CHARCOAL, ORANGE, SIDE } from './shared';

/**
 * Builds three buildings, each as one flat list of faces put together from helpers such as yard,
 * box and bar. Positions are [x, y, z] around the middle of the plot, with y upwards, and the last
 * number given to yard is the height on which the rest stands: 1, 3 and 2. Many parts touch or
 * overlap by a little, so moving one means moving its neighbours. In the camp, the tower's legs
 * lean in to 0.7 of their distance from its middle at 53, 21: the foot at 40, 8 ends at 43.9,
 * 11.9, inside the platform.
 */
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

export const prison = (): Face[] => {
  const stone = blocks('#7f7a8a', { w: 14, h: 9 });
  // A barred window: the dark panel is centred on the hall's front at z 28 and reaches 1 out of
  // it, and the bars stand 1 further out at z + 2, or the panel would swallow them.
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
  // The hall's front lies at z 28 (-14 + 84 / 2), where the windows and the gate are set. The
  // front wall, 124 long, ends at x 62 and so runs 1 into the corner tower, which begins at 61.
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
 * The glow on the chimney sits at 94, the chimney's top (2 + 92). The fire's box reaches z 33,
 * which is 1 beyond the front of its hearth at 32, so that it shows.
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
