// What stands in the world and can be visited: fields to gather from, camps of bandits, and old towns.
import type { Vector } from '../movies/figures/vectors';
import { palaces } from '../scene/buildings/palace';
import { bar, DARK_WOOD, GOLD } from '../scene/parts';
import {
  banner,
  barrel,
  brazier,
  chest,
  crystal,
  fence,
  hay,
  lump,
  OAK,
  rack,
  STONE,
  STRAW,
  sack,
  tent,
  tree,
  WOOD,
} from '../scene/props';
import { box, type Face, moved } from '../scene/render/faces';
import { earth, plain } from '../scene/render/materials';
import { CAMP, FIELD, PIRATES, TOWN } from './looks';
import type { Sight } from './scenery';
import { junks } from './ships';

/** A square tile's side on the ground. */
const SIDE = 84;
/**
 * Fences stand 3 inside the tile's edge: 84 / 2 - 3 = 39.
 */
const EDGE = SIDE / 2 - 3;

const SOIL = earth('#a37c50');
const GREEN = plain('#8fa04a', { grain: 0.4 });
const IRON = plain('#77809a', { shine: 0.9, grain: 0.35 });
const GOLD_ORE = plain('#e0a83c', { shine: 0.9, grain: 0.4 });
const ROCK = plain('#93858c', { grain: 0.4 });

/**
 * The slab is 1.4 high, so things placed at a height of 1 sink in a little and leave no gap.
 */
const floor = (material = SOIL): Face[] => box({ at: [0, 0, 0], size: [SIDE, 1.4, SIDE] }, material);

/**
 * The given point is the middle of the log, which lies along x.
 */
const log = ([x, y, z]: Vector, length = 30): Face[] =>
  bar(
    [
      [x - length / 2, y, z],
      [x + length / 2, y, z],
    ],
    3.6,
    WOOD,
  );

/**
 * Six strips lie 12 apart but are only 6 deep, so soil shows between them. Even ones are green and
 * 9 high, odd ones straw and 11 high.
 */
const grainField = (): Face[] => [
  ...floor(),
  ...[-30, -18, -6, 6, 18, 30].flatMap((z, i) => [
    ...box({ at: [-4, 1, z], size: [62, 9 + (i % 2) * 2, 6] }, i % 2 ? STRAW : GREEN),
  ]),
  ...fence([-EDGE, 1, EDGE], [EDGE, 1, EDGE], 8),
  ...fence([EDGE, 1, -EDGE], [EDGE, 1, EDGE], 8),
  ...hay([32, 1, -20], 0.8),
  ...sack([34, 1, 16], 3),
];

/**
 * Logs are piled three, two and one: the lowest at z 4, 12 and 20, the next over the gaps at 8 and
 * 16, the last at 12. Each layer lies 6 higher.
 */
const lumberYard = (): Face[] => [
  ...floor(),
  ...tree([-26, 1, -28], 0.8, OAK, 3),
  ...tree([4, 1, -32], 0.7, OAK, 5),
  ...[0, 8, 16].flatMap((z) => log([8, 5, z + 4])),
  ...[4, 12].flatMap((z) => log([8, 11, z + 4])),
  ...log([8, 17, 12]),
  ...box({ at: [-26, 1, 18], size: [10, 9, 10] }, WOOD),
  ...bar(
    [
      [-26, 10, 18],
      [-20, 24, 14],
    ],
    1,
    DARK_WOOD,
  ),
];

/**
 * Only the three heaps at the end depend on the ore. The dark box is the entrance: it spans x from
 * -12 to 8, so the posts at -13 and 9 frame it.
 */
const pit = (ore: typeof IRON): Face[] => [
  ...floor(),
  ...lump([-8, 8, -20], [34, 34], ROCK, 5),
  ...lump([22, 5, -14], [20, 22], ROCK, 9),
  ...box({ at: [-2, 1, 9], size: [20, 20, 4] }, plain('#1c1418')),
  ...[-13, 9].flatMap((x) =>
    bar(
      [
        [x, 1, 12],
        [x, 22, 12],
      ],
      2,
      WOOD,
    ),
  ),
  ...bar(
    [
      [-16, 22, 12],
      [12, 22, 12],
    ],
    2.2,
    WOOD,
  ),
  ...lump([26, 6, 18], [11, 9], ore, 3),
  ...lump([14, 3, 30], [7, 6], ore, 6),
  ...lump([-28, 3, 22], [8, 7], ore, 8),
];

const goldPit = (): Face[] => [
  ...pit(GOLD_ORE),
  ...chest([-26, 1, 28], 0.7),
  ...crystal([32, 1, -2], 0.7, '#ffd76a'),
];

/** Bandits, the better equipped the higher their level. */
const bandits = (color: string, tier: number) => (): Face[] => [
  ...floor(earth('#8d6a4c')),
  ...tent([-14, 1, -18], 20, 34, color),
  ...(tier > 0 ? tent([20, 1, -22], 14, 26, '#cdb68c') : []),
  ...brazier([2, 1, 22], 0.9),
  ...banner([30, 1, 14], 46 + tier * 6, color, 14),
  ...fence([-EDGE, 1, EDGE], [-8, 1, EDGE], 11),
  ...fence([-EDGE, 1, -EDGE], [-EDGE, 1, EDGE], 11),
  ...(tier > 1 ? fence([16, 1, EDGE], [EDGE, 1, EDGE], 11) : barrel([24, 1, 30], 0.8)),
  ...(tier > 1 ? rack([-24, 1, 18]) : sack([-24, 1, 20], 4)),
];

/**
 * The order counts: camps go through all four colours, and the towns' banners take the first
 * three.
 */
const TENTS = ['#a8432e', '#4d5f96', '#5d7a4a', '#6a3f7c'];

/**
 * The level is an index into the palaces. Where there is none, only the banners and the two blocks
 * in front remain.
 */
const town = (level: number, color: string) => (): Face[] => [
  ...moved(palaces[level]?.() ?? [], [0, 0, 0], 0, 0.9),
  ...[-1, 1].flatMap((side) => banner([side * 92, 2, 92], 70, color, 20)),
  ...box({ at: [0, 0, 118], size: [60, 3, 12] }, STONE),
  ...box({ at: [0, 3, 118], size: [10, 8, 6] }, GOLD),
];

const onTile = (name: string, faces: () => Face[]): Sight => ({
  name,
  side: 1,
  above: 60,
  // Turned by 45 degrees, the square ground becomes a diamond like the map's tiles. The inner call
  // goes to the parameter, not to this method.
  faces: () => moved(faces(), [0, 0, 0], -45),
});

/**
 * Camps change colour first and strength after every fourth: i = 6 gives colour 2 and tier 1.
 */
export const sights: readonly Sight[] = [
  onTile(`build_${FIELD.grain}`, grainField),
  onTile(`build_${FIELD.wood}`, lumberYard),
  onTile(`build_${FIELD.iron}`, () => pit(IRON)),
  onTile(`build_${FIELD.gold}`, goldPit),
  ...CAMP.map((id, i) =>
    onTile(`Monster_${id}_icon`, bandits(TENTS[i % TENTS.length] ?? '', Math.floor(i / 4))),
  ),
  ...PIRATES.map((id, i) => onTile(`Monster_${id}_icon`, junks[i] ?? (() => []))),
  ...TOWN.map((id, i) => ({
    name: `city_${id}_png`,
    side: 3,
    above: 240,
    // The three towns take palaces 4, 5 and 6.
    faces: () => moved(town(4 + i, TENTS[i] ?? '')(), [0, 0, 0], -45),
  })),
];
