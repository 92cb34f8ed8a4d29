// What alliances build, what the dark powers hold, and what is left of older times.
import type { Vector } from '../movies/figures/vectors';
import { CLAY, PAVED, RICH, SLATE, tower, TOWN as WALLS, yard } from '../scene/buildings/houses';
import { palaces } from '../scene/buildings/palace';
import { bar, DARK_TILES, DARK_WOOD, door, GOLD, lantern, roof } from '../scene/parts';
import {
  banner,
  barrel,
  brazier,
  chest,
  crate,
  crystal,
  fence,
  hay,
  lump,
  MAPLE,
  OAK,
  rack,
  rock,
  STONE,
  sack,
  steps,
  tent,
  tree,
  WOOD,
} from '../scene/props';
import { box, type Face, moved, turnedOn } from '../scene/render/faces';
import { blocks, earth, glowing, type Material, plain, tiles } from '../scene/render/materials';
import { ALLIANCE, CAPITAL, FORTRESS, RUINS, SHRINES, TENTS, TREASURE, VILLAGES } from './looks';
import type { Sight } from './scenery';

/** Sides on the ground of what covers 1, 4, 9 and 16 tiles. */
const SIDE = [0, 84, 160, 242, 330] as const;

const EARTH = earth('#9a7450');
const ASH = earth('#5b4a4c');
const OLD = blocks('#9c968c', { w: 10, h: 7 });
const BLACK = blocks('#57505e', { w: 12, h: 8 });
const ALLIES = tiles('#3f6f9c', { glaze: 0.6 });
const IMPERIAL = tiles('#e0a53c', { glaze: 0.9 });

/**
 * The profile is pairs of radius and height, from a broad foot to a shaft that narrows slightly.
 * The last point almost reaches the axis and so closes the top.
 */
const pillar = ([x, y, z]: Vector, height: number, material: Material = OLD): Face[] =>
  turnedOn(
    [
      [6, 0],
      [6, 3],
      [4.4, 5],
      [4, height],
      [0.1, height + 1],
    ],
    [x, y, z],
    material,
    { sides: 10 },
  );

// Of older times ------------------------------------------------------------------------------------------

const temple = (): Face[] => [
  ...yard(SIDE[1], EARTH, 1.4),
  ...box({ at: [-4, 1, -6], size: [58, 6, 50] }, OLD),
  ...pillar([-26, 7, -24], 38),
  ...pillar([-2, 7, -24], 30),
  ...pillar([18, 7, -24], 16),
  ...pillar([-26, 7, 12], 22),
  ...pillar([18, 7, 12], 34),
  ...box({ at: [-14, 45, -24], size: [30, 5, 9] }, OLD),
  ...bar(
    [
      [24, 5, 32],
      [-8, 5, 34],
    ],
    4,
    OLD,
  ),
  ...tree([30, 1, -28], 0.7, OAK, 4),
];

/**
 * Parts are stacked by hand: the base ends at 1 + 8 = 9, where the block begins. The eyes sit at z
 * 3, on the front of a head centred at -8, so moving the head means moving them as well.
 */
const idol = (): Face[] => [
  ...yard(SIDE[1], EARTH, 1.4),
  ...box({ at: [0, 1, -6], size: [48, 8, 40] }, OLD),
  ...box({ at: [0, 9, -8], size: [26, 26, 20] }, OLD),
  ...lump([0, 44, -8], [12, 13], plain('#9c968c', { grain: 0.3 }), 4),
  ...[-4, 4].flatMap((x) => box({ at: [x, 45, 3], size: [3, 2.4, 2] }, glowing('#7fe0c8', 1.2))),
  ...rock([-30, 4, 22], 9, 3),
  ...rock([30, 3, 26], 7, 8),
  ...tree([-30, 1, -26], 0.7, MAPLE, 7),
];

/**
 * Has no yard, unlike the other sights here: the flat mound is all its ground. The pole leans back
 * from the shiny plate at its foot.
 */
const hoard = (): Face[] => [
  ...lump([0, 0, 0], [34, 9], plain('#8a6644', { grain: 0.5 }), 3),
  ...chest([0, 8, 2], 1.5),
  ...bar(
    [
      [28, 4, 22],
      [22, 32, 12],
    ],
    1.2,
    DARK_WOOD,
  ),
  ...box({ at: [28, 1, 24], size: [9, 8, 2] }, plain('#9aa2ae', { shine: 0.9 })),
  ...banner([-28, 2, 8], 40, '#d8a94c', 12),
];

// Of the dark powers --------------------------------------------------------------------------------------

/** The higher its rank, the more towers watch over it. */
const fortress = (rank: number) => (): Face[] => {
  // The middle line of the walls: 160 / 2 - 16 = 64, which leaves room on the yard for the corner
  // towers and for the braziers before the gate.
  const far = SIDE[2] / 2 - 16;
  // From back to front, because the first rank + 1 of them become high towers. At rank 0 only the
  // left one at the back is high, and at rank 2 just the right one in front stays low.
  const corners = [
    [-far, -far],
    [far, -far],
    [-far, far],
    [far, far],
  ] as const;
  // The front wall is two pieces, each from 14 to 66 on its side, so a gate 28 wide stays open
  // between them. The keep has rank + 1 storeys that shrink upwards: 74, 58 and 42 wide at rank 2.
  // A corner's roof must start where its block ends, at 2 + 48 = 50 or 2 + 32 = 34, so both
  // conditions have to change together.
  return [
    ...yard(SIDE[2], ASH, 2),
    ...[-1, 1].flatMap((side) => [
      ...box({ at: [side * far, 2, 0], size: [10, 26, 2 * far] }, BLACK),
      ...box({ at: [side * 40, 2, far], size: [52, 26, 10] }, BLACK),
    ]),
    ...box({ at: [0, 2, -far], size: [2 * far, 26, 10] }, BLACK),
    ...tower(
      [0, 2, -14],
      Array.from({ length: rank + 1 }, (_, i) => ({
        w: 74 - 16 * i,
        d: 62 - 14 * i,
        look: { ...WALLS, wall: '#6b5a66', wood: '#33262e', window: '#ff5a34', height: 40 - 4 * i },
      })),
      DARK_TILES,
      plain('#7a2a2a'),
    ),
    ...door([0, 2, 19], 18, 24),
    ...corners.flatMap(([x, z], i) => [
      ...box({ at: [x, 2, z], size: [22, i < rank + 1 ? 48 : 32, 22] }, BLACK),
      ...roof({ at: [x, i < rank + 1 ? 50 : 34, z], w: 32, d: 32, height: 18, color: DARK_TILES }),
    ]),
    ...[-22, 22].flatMap((x) => brazier([x, 2, far + 12], 1.5)),
    ...crystal([38, 2, 34], 1.2, '#c060ff'),
  ];
};

// Of alliances --------------------------------------------------------------------------------------------

const hall = (): Face[] => [
  ...yard(SIDE[2], PAVED, 4),
  ...box({ at: [0, 4, -8], size: [116, 10, 98] }, STONE),
  ...tower(
    [0, 14, -12],
    [
      { w: 84, d: 66, look: RICH },
      { w: 52, d: 40, look: { ...RICH, height: 30 } },
    ],
    ALLIES,
  ),
  ...steps([0, 4, 44], 34, 10, 4),
  ...door([0, 14, 22], 20, 26),
  ...[-62, 62].flatMap((x) => [...banner([x, 4, 60], 72, '#3f6f9c', 20), ...brazier([x * 0.6, 4, 64], 1.2)]),
];

/**
 * The tower begins at 47, the top of the stone block: 3 + 44. The lantern hangs at z 22, just
 * before the block's front at 20.
 */
const watchtower = (): Face[] => [
  ...yard(SIDE[1], PAVED, 3),
  ...box({ at: [0, 3, 0], size: [40, 44, 40] }, STONE),
  ...tower([0, 47, 0], [{ w: 34, d: 34, look: { ...WALLS, height: 22 } }], ALLIES, GOLD, 10),
  ...banner([28, 3, 30], 54, '#3f6f9c', 15),
  ...lantern([0, 26, 22], 1.2),
];

/**
 * Laid out on the yard of a single tile, though it is shown on four: the list below enlarges it.
 * The last crate stands on the first, at 2 + 10 = 12.
 */
const warehouse = (): Face[] => [
  ...yard(SIDE[1], PAVED, 2),
  ...tower([-4, 2, -8], [{ w: 54, d: 42, look: { ...CLAY, height: 28 } }], SLATE, GOLD, 8),
  ...crate([28, 2, 20], 10),
  ...crate([30, 2, 32], 8),
  ...crate([28, 12, 20], 7),
  ...barrel([12, 2, 32], 0.9),
  ...sack([-6, 2, 32], 2),
  ...sack([-16, 2, 34], 5),
];

/**
 * The two signs that mirror a part to both sides. The capital and its bastions use them too.
 */
const SCAFFOLD = [-1, 1];
/** Beams around what isn't finished. */
const site = (side: number) => (): Face[] => {
  // Everything below is measured by this, so one shape serves both yards: 84 gives 28 and 160
  // gives 66.
  const far = side / 2 - 14;
  // Poles go higher than the upper beams, which lie at 1.4 times far: with far = 28 they end at 56
  // and the beams lie at 39.2.
  const pole = (x: number, z: number): Face[] =>
    bar(
      [
        [x, 1, z],
        [x, far * 1.5 + 14, z],
      ],
      1.8,
      WOOD,
    );
  const beam = (from: Vector, to: Vector): Face[] => bar([from, to], 1.5, WOOD);
  // The unfinished block is 0.7 times far high, so the lower ring of beams runs about level with
  // its top. It is 1.5 by 1.4 times far on the ground, against 2 between the poles, so it stays
  // inside the scaffold.
  return [
    ...yard(side, EARTH, 1.4),
    ...box({ at: [0, 1, 0], size: [far * 1.5, far * 0.7, far * 1.4] }, STONE),
    ...SCAFFOLD.flatMap((a) => SCAFFOLD.flatMap((b) => pole(a * far, b * far))),
    ...[0.7, 1.4].flatMap((up) =>
      SCAFFOLD.flatMap((a) => [
        ...beam([a * far, far * up, -far], [a * far, far * up, far]),
        ...beam([-far, far * up, a * far], [far, far * up, a * far]),
      ]),
    ),
    ...crate([far, 1, far + 8], 7),
  ];
};

/** A bigger, walled mine of what alliances dig for together. */
const mine = (color: string) => (): Face[] => [
  ...yard(SIDE[1], PAVED, 2),
  ...lump([-8, 10, -18], [32, 30], plain('#8d8490', { grain: 0.4 }), 6),
  ...box({ at: [-4, 2, 8], size: [22, 22, 6] }, DARK_WOOD),
  ...box({ at: [-4, 2, 10], size: [15, 17, 5] }, plain('#171016')),
  ...crystal([22, 2, 6], 1.7, color),
  ...crystal([-30, 2, 20], 1.4, color),
  ...barrel([14, 2, 30], 0.8),
  ...banner([32, 2, 26], 46, '#3f6f9c', 13),
];

/**
 * Drawn for the yard of four tiles directly, so it needs no enlarging as the warehouse and the
 * mines do.
 */
const village = (): Face[] => [
  ...yard(SIDE[2], earth('#b08a5c'), 2),
  ...tower([-30, 2, -30], [{ w: 62, d: 44, look: CLAY }], SLATE, GOLD, 10),
  ...tower([40, 2, 6], [{ w: 40, d: 34, look: { ...CLAY, height: 28 } }], SLATE, GOLD, 8),
  ...hay([-40, 2, 40], 1.4),
  ...hay([-20, 2, 52], 1.1),
  ...fence([-70, 2, 72], [-10, 2, 72], 10),
  ...tree([58, 2, -50], 1.1, OAK, 2),
  ...banner([10, 2, 60], 56, '#c89030', 16),
];

/**
 * The tower and the racks stand at 11, on top of the stone base: 3 + 8. Braziers, steps and
 * crystal stand on the yard before it, at 3.
 */
const shrine = (): Face[] => [
  ...yard(SIDE[2], PAVED, 3),
  ...box({ at: [0, 3, -4], size: [104, 8, 92] }, STONE),
  ...tower([0, 11, -10], [{ w: 66, d: 56, look: { ...RICH, height: 34 } }], tiles('#7a4a8c', { glaze: 0.6 })),
  ...[-46, 46].flatMap((x) => [...brazier([x, 3, 56], 1.5), ...rack([x, 11, 26])]),
  ...steps([0, 3, 42], 30, 8, 3),
  ...crystal([0, 3, 64], 1.1, '#ffd76a'),
];

/**
 * The only sight of alliances and armies here without a building: a big tent on the left and two
 * equal smaller ones on the right, with the fire between them and the front edge.
 */
const camp = (): Face[] => [
  ...yard(SIDE[1], EARTH, 1.2),
  ...tent([-14, 1, -14], 18, 32, '#e8dcc0'),
  ...tent([18, 1, -20], 13, 24, '#e8dcc0'),
  ...tent([22, 1, 14], 13, 24, '#e8dcc0'),
  ...brazier([-6, 1, 22], 0.9),
  ...banner([-30, 1, 18], 52, '#c23b2a', 15),
];

// Of the emperor ------------------------------------------------------------------------------------------

const capital = (): Face[] => {
  // The middle line of the walls: 330 / 2 - 16 = 149.
  const far = SIDE[4] / 2 - 16;
  return [
    ...yard(SIDE[4], PAVED, 6),
    ...SCAFFOLD.flatMap((side) => [
      ...box({ at: [side * far, 6, 0], size: [16, 34, 2 * far] }, STONE),
      ...box({ at: [side * (far / 2 + 16), 6, far], size: [far - 32, 34, 16] }, STONE),
      ...SCAFFOLD.flatMap((other) =>
        tower(
          [side * far, 40, other * far],
          [{ w: 34, d: 34, look: { ...RICH, height: 26 } }],
          IMPERIAL,
          GOLD,
          9,
        ),
      ),
    ]),
    ...moved(palaces[7]?.() ?? [], [0, 6, -14], 0, 0.98),
  ];
};

/**
 * The block ends at 4 + 62 = 66, where the tower begins. The tower is 18 narrower, so a ledge of 9
 * runs around it.
 */
const bastion = (): Face[] => [
  ...yard(SIDE[2], PAVED, 4),
  ...box({ at: [0, 4, 0], size: [92, 62, 92] }, STONE),
  ...tower([0, 66, 0], [{ w: 74, d: 74, look: { ...RICH, height: 32 } }], IMPERIAL),
  ...SCAFFOLD.flatMap((side) => banner([side * 60, 4, 62], 66, '#b8862c', 18)),
];

/**
 * The room above is looked up by the side, so the first entry is never used. It has to fit the
 * tallest sight of that size, because the picture's height is made of it and the ground's height.
 */
const standing = (name: string, side: 1 | 2 | 3 | 4, faces: () => Face[]): Sight => ({
  name,
  side,
  above: [0, 80, 150, 200, 330][side] ?? 0,
  // Calls the parameter, not itself. The faces are built anew at each call, and the turn by 45
  // degrees comes last, so the sights above can be laid out along straight axes.
  faces: () => moved(faces(), [0, 0, 0], -45),
});

/** On twice as broad a yard. */
const wide = (faces: () => Face[]) => (): Face[] => moved(faces(), [0, 0, 0], 0, SIDE[2] / SIDE[1]);

/** One picture under several names. */
function alike(ids: readonly number[], faces: () => Face[]): Sight[] {
  // The sight is made once and then copied under each name, so the copies share one faces
  // function. The sheet is painted once per such function; calling standing inside the map would
  // paint the same picture for every id.
  const sight = standing('', 2, () => moved(faces(), [0, 0, 0], 0, 0.92));
  return ids.map((id) => ({ ...sight, name: `build_${id}` }));
}

/**
 * In the order of the alliance's mines, one colour of crystal for each.
 */
const ORES = ['#e8c860', '#c08850', '#9fb4d8', '#ffd040'];

/**
 * Names must be unique, also among the other sights that go on the same sheet: frames are kept by
 * name, and a later one would silently replace an earlier one. The position in FORTRESS is the
 * rank, so reordering those ids changes how they look. What is drawn on a small yard but covers
 * four tiles has to go through wide, which enlarges it by 160 / 84, about 1.9.
 */
export const strongholds: readonly Sight[] = [
  ...[temple, idol].map((faces, i) => standing(`build_${RUINS[i]}`, 1, faces)),
  ...FORTRESS.map((id, i) => standing(`build_${id}`, 2, fortress(i))),
  standing(`build_${TREASURE}`, 1, hoard),
  standing(`build_${TENTS}`, 1, camp),
  standing(`build_${ALLIANCE.land}`, 2, hall),
  standing(`build_${ALLIANCE.tower}`, 1, watchtower),
  standing(`build_${ALLIANCE.warehouse}`, 2, wide(warehouse)),
  ...ALLIANCE.mines.map((id, i) => standing(`build_${id}`, 2, wide(mine(ORES[i] ?? '')))),
  standing(`build_${ALLIANCE.begun}`, 1, site(SIDE[1])),
  standing(`build_${ALLIANCE.landBegun}`, 2, site(SIDE[2])),
  ...alike(VILLAGES, village),
  ...alike(SHRINES, shrine),
  standing(`city_${CAPITAL.city}_png`, 4, capital),
  standing(`city_${CAPITAL.tower}_png`, 2, bastion),
];
