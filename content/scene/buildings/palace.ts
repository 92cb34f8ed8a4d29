// The palace in the middle of the city, which grows from a wooden hall to golden roofs over white terraces.
import type { Vector } from '../../movies/figures/vectors';
import { door, GOLD, lantern, roof, storey } from '../parts';
import { BLOSSOM, banner, brazier, PINE, STONE, steps, tree } from '../props';
import { box, type Face } from '../render/faces';
import { blocks, type Facade, type Material, plain, tiles } from '../render/materials';
import { GOLDEN, GREEN, PAVED, RICH, SLATE, SOIL, TOWN, tower } from './houses';

/**
 * Builds the palace for each level, and two special looks, from one plan. A row of LOOKS gives
 * roof, walls, floors, terrace height and wings; build turns it into faces, with the terrace
 * carrying the tower and the numbers deciding which stairs, pavilions, trees and braziers are
 * added. Both exported lists hold functions, so no faces are made until an entry is called. SIDE
 * is the width of the whole plot.
 */
const SIDE = 242;
const MARBLE = blocks('#d8cdc0', { w: 14, h: 7 });

interface Look {
  roof: Material;
  trim: Material;
  walls: Facade;
  floors: number;
  /** Height of the terrace. */
  terrace: number;
  /**
   * Pairs of pavilions: 1 fills the front corners, 2 the back ones as well.
   */
  wings: 0 | 1 | 2;
}

const RED_TILES = tiles('#9c4438', { glaze: 0.5 });
const BLUE_TILES = tiles('#3f6a94', { glaze: 0.7 });
const PALE = plain('#bfa084');

/**
 * The index is the level counted from 0. The castles copy the row at index 7, so that row has to
 * stay filled.
 */
const LOOKS: readonly Look[] = [
  { roof: SLATE, trim: PALE, walls: TOWN, floors: 1, terrace: 3, wings: 0 },
  { roof: SLATE, trim: PALE, walls: TOWN, floors: 2, terrace: 6, wings: 0 },
  { roof: RED_TILES, trim: GOLD, walls: TOWN, floors: 2, terrace: 9, wings: 1 },
  { roof: RED_TILES, trim: GOLD, walls: RICH, floors: 3, terrace: 11, wings: 1 },
  { roof: GREEN, trim: GOLD, walls: RICH, floors: 3, terrace: 13, wings: 2 },
  { roof: BLUE_TILES, trim: GOLD, walls: RICH, floors: 4, terrace: 15, wings: 2 },
  { roof: GOLDEN, trim: GOLD, walls: RICH, floors: 4, terrace: 17, wings: 2 },
  { roof: GOLDEN, trim: GOLD, walls: RICH, floors: 5, terrace: 20, wings: 2 },
];

/** Two broad terraces with rails. */
function terraces(height: number): Face[] {
  if (height < 8) return box({ at: [0, 0, 0], size: [SIDE, height, SIDE] }, STONE, height < 4 ? SOIL : PAVED);
  const low = Math.round(height / 2);
  // The front rail is split: for side 242 each half is 99 long around 69.5, from 20 to 119, which
  // leaves a gap of 40 for the steps of that width. The back has no rail.
  const rail = (side: number, y: number): Face[] =>
    [-1, 1].flatMap((end) => [
      ...box({ at: [(end * side) / 2 - end * 2, y, 0], size: [3, 6, side] }, MARBLE),
      ...box({ at: [end * (side / 4 + 9), y, side / 2 - 2], size: [side / 2 - 22, 6, 3] }, MARBLE),
    ]);
  return [
    ...box({ at: [0, 0, 0], size: [SIDE, low, SIDE] }, MARBLE, PAVED),
    ...rail(SIDE, low),
    ...box({ at: [0, low, -10], size: [SIDE * 0.84, height - low, SIDE * 0.8] }, MARBLE, PAVED),
  ];
}

/**
 * The roof starts at 39, 1 below the top of the 40 high walls, so that no gap shows. The look's
 * roof is renamed because roof is also the helper called here.
 */
function pavilion(at: Vector, { roof: color, trim, walls }: Look): Face[] {
  return [
    ...storey(at, 38, 38, { ...walls, height: 40, bay: 13 }),
    ...roof({ at: [at[0], at[1] + 39, at[2]], w: 60, d: 60, height: 30, color, trim }),
  ];
}

function build(look: Look): Face[] {
  const { floors, terrace, wings, walls } = look;
  const middle = tower(
    [0, terrace, -22],
    Array.from({ length: floors }, (_, i) => {
      // Each floor is narrower than the one below. With 3 floors the step is 0.56 / 2.6 = 0.215,
      // giving 1, 0.785 and 0.569; the minimum of 2 keeps the upper of two floors at 0.72 instead
      // of 0.65.
      const part = 1 - i * (0.56 / Math.max(2, floors - 0.4));
      return {
        w: 158 * part,
        d: 112 * part,
        look: { ...walls, bay: 18 * (0.6 + 0.4 * part), height: 46 - i * 4.5 },
      };
    }),
    look.roof,
    look.trim,
    16,
  );
  // The second flight of steps needs the upper terrace, so its test has to agree with the one in
  // terraces. Pavilions start at the exact half, 4.5 for a terrace of 9, while the lower terrace
  // is rounded up to 5, so they don't float.
  return [
    ...terraces(terrace),
    ...middle,
    ...door([0, terrace, 35], 24, 32),
    ...steps([0, 0, SIDE / 2 - 8], 40, Math.round(terrace / 2) + 1, 4),
    ...(terrace > 8 ? steps([0, Math.round(terrace / 2), 92], 36, terrace / 2, 3) : []),
    ...(wings > 0
      ? [...pavilion([-92, terrace / 2, 82], look), ...pavilion([92, terrace / 2, 82], look)]
      : []),
    ...(wings > 1
      ? [...pavilion([94, terrace / 2, -92], look), ...pavilion([-94, terrace / 2, -92], look)]
      : []),
    ...(wings === 0 ? [...tree([-96, 3, 84], 1.2, BLOSSOM, 3), ...tree([98, 3, 60], 1.1, PINE, 6)] : []),
    ...banner([-52, terrace, 68], 84, '#c23b2a', 18),
    ...banner([46, terrace, 68], 84, '#c23b2a', 18),
    ...lantern([-34, terrace + 22, 38], 1.6),
    ...lantern([34, terrace + 22, 38], 1.6),
    ...(floors > 2
      ? [...brazier([-30, terrace / 2 + 1, 106], 1.3), ...brazier([30, terrace / 2 + 1, 106], 1.3)]
      : []),
  ];
}

/** By level. */
export const palaces = LOOKS.map((look) => () => build(look));

const JADE = tiles('#58a88a', { glaze: 1 });
/** Looks that the player can win. */
export const castles = [
  () =>
    build({
      ...(LOOKS[7] as Look),
      roof: tiles('#f0c04a', { glaze: 1 }),
      walls: { ...RICH, wall: '#e8cf9c', wood: '#b0362a' },
    }),
  () => build({ ...(LOOKS[7] as Look), roof: JADE, walls: { ...RICH, wall: '#efe6d6', wood: '#2f6a58' } }),
];
