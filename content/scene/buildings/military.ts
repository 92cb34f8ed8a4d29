// Where troops live and train. Each kind has the colour of its soldiers' coats.
import type { Vector } from '../../movies/figures/vectors';
import { door, GOLD, lantern } from '../parts';
import {
  banner,
  barrel,
  brazier,
  drum,
  dummy,
  fence,
  hay,
  rack,
  STONE,
  steps,
  target,
  tent,
  WOOD,
} from '../props';
import { box, type Face } from '../render/faces';
import { blocks, type Facade, type Material, plain, tiles } from '../render/materials';
import { CLAY, PAVED, RICH, SLATE, SOIL, TOWN, tower, yard } from './houses';

/**
 * Builds the places of the troops for tiers 0 to 3. A record of this type holds what sets one kind
 * of troops apart; the camp and the training ground take it with a tier and add its colour, roof
 * and sign to a common plan, while the war hall needs only a tier. In each, the tier first fixes
 * the height of the yard, on which the hall is placed, and then decides on storeys and extras by
 * spreading either faces or an empty list.
 */
interface Arms {
  color: string;
  roof: Material;
  /** What tells it at a glance, at the sunny corner. */
  sign(at: Vector, tier: number): Face[];
}

/**
 * Half of it is 80, so walls at 75 and banners at 72 stay on the yard.
 */
const SIDE = 160;

export const INFANTRY: Arms = {
  color: '#c8402c',
  roof: tiles('#a8432f', { glaze: 0.4 }),
  sign: (at, tier) => [...rack(at), ...(tier > 1 ? rack([at[0] + 4, at[1], at[2] - 14]) : [])],
};
export const CAVALRY: Arms = {
  color: '#2f6db0',
  roof: tiles('#456b9c', { glaze: 0.4 }),
  sign: ([x, y, z], tier) => [
    ...hay([x, y, z], 1.2),
    ...hay([x + 16, y, z - 4], 0.8),
    ...fence([x - 22, y, z + 12], [x + 30, y, z + 12], 13),
    ...(tier > 1 ? barrel([x + 28, y, z]) : []),
  ],
};
export const ARCHERY: Arms = {
  color: '#3c8f5c',
  roof: tiles('#4b8a5e', { glaze: 0.4 }),
  sign: ([x, y, z], tier) => [
    ...target([x - 6, y, z], 1.25),
    ...target([x + 24, y, z - 4], 1.1),
    ...(tier > 2 ? target([x + 50, y, z - 8], 1) : []),
  ],
};

/**
 * The index is the tier. Tiers 1 and 2 share a look and differ in storeys, roof trim and the wall
 * around the camp.
 */
const LOOKS: readonly Facade[] = [CLAY, TOWN, TOWN, RICH];

/** From tents behind a fence to a fortress; `tier` 0 to 3. */
export function camp({ color, roof, sign }: Arms, tier: number): Face[] {
  const base = 1 + tier * 2;
  const look = LOOKS[tier] ?? CLAY;
  // Tents at tier 0 need no roof or trim. After that the tier is the number of storeys, each
  // narrower than the one below: 112, 64, 34.
  const hall =
    tier === 0
      ? [...tent([-30, base, -22], 34, 58, color), ...tent([36, base, -34], 25, 42, '#e6d3ae')]
      : tower(
          [-8, base, -26],
          [
            { w: 112, d: 70, look: { ...look, height: 34 } },
            ...(tier > 1 ? [{ w: 64, d: 40, look: { ...look, height: 28 } }] : []),
            ...(tier > 2 ? [{ w: 34, d: 26, look: { ...look, height: 24, bay: 11 } }] : []),
          ],
          roof,
          tier > 1 ? GOLD : plain('#b08a5c'),
        );
  const rim = tier < 2 ? WOOD : blocks('#a89a8e', { w: 10, h: 6 });
  // The stone box fills the whole rectangle between both ends, so a run must follow x or z; a
  // slanted one would become a solid block. From z -76 to 74 at x -75 it gets its middle at z -1
  // and a size of 5 by 155, the added 5 being the wall's thickness.
  const wall = (from: Vector, to: Vector): Face[] =>
    tier < 2
      ? fence(from, to, 15, rim)
      : box(
          {
            at: [(from[0] + to[0]) / 2, from[1], (from[2] + to[2]) / 2],
            size: [Math.abs(to[0] - from[0]) + 5, 13, Math.abs(to[2] - from[2]) + 5],
          },
          rim,
        );
  // Door and steps are left out at tier 0, which has tents in place of a hall. The door's z of 9
  // is the hall's front, -26 + 70 / 2.
  return [
    ...yard(SIDE, tier < 2 ? SOIL : PAVED, base),
    ...hall,
    ...(tier > 0 ? [...door([-8, base, 9], 15, 24), ...steps([-8, base - 1, 14], 20, 4)] : []),
    ...wall([-75, base, -76], [-75, base, 74]),
    ...wall([75, base, -76], [75, base, 20]),
    ...sign([-34, base, 46], tier),
    ...banner([66, base, 62], 66 + tier * 6, color, 18),
    ...(tier > 0 ? banner([-70, base, 70], 60 + tier * 6, color, 16) : []),
    ...(tier > 2 ? [...brazier([26, base, 66]), ...brazier([48, base, 66])] : []),
  ];
}

/** An open square with a stand from which officers watch. */
export function trainingGround({ color, roof, sign }: Arms, tier: number): Face[] {
  const base = 2 + tier;
  // The stand grows by 2 a tier and the hut on it must follow: it starts at 6 + tier * 2, which is
  // 1 below the stand's top, so no gap shows.
  return [
    ...yard(SIDE, tier < 2 ? SOIL : PAVED, base),
    ...box({ at: [-34, base, -48], size: [82, 7 + tier * 2, 48] }, STONE),
    ...tower(
      [-34, base + 6 + tier * 2, -50],
      [{ w: 56, d: 30, look: { ...(LOOKS[tier] ?? CLAY), height: 26 } }],
      roof,
      tier > 1 ? GOLD : plain('#b08a5c'),
      9,
    ),
    ...steps([-34, base, -22], 18, 7),
    ...dummy([16, base, 20]),
    ...dummy([40, base, 8]),
    ...dummy([62, base, -6]),
    ...sign([-36, base, 40], tier),
    ...drum([44, base, -50], 1.1 + tier * 0.1),
    ...[-72, -24, 24, 72].flatMap((x) => banner([x, base, 74], 44 + tier * 5, color, 11)),
    ...(tier > 1 ? lantern([70, base + 12, -70], 1.4) : []),
  ];
}

/** Plans are made here: two great drums before a red hall. */
export function warHall(tier: number): Face[] {
  const base = 5 + tier * 2;
  const look = { ...RICH, wall: '#7a3a34', wood: '#e0b060' };
  // A second storey comes at tier 1 and a third at tier 3; tier 2 changes the roof tiles instead,
  // besides the higher base.
  return [
    ...box({ at: [0, 0, 0], size: [SIDE, base, SIDE] }, STONE, PAVED),
    ...tower(
      [0, base, -18],
      [
        { w: 120, d: 80, look },
        ...(tier > 0 ? [{ w: 72, d: 46, look: { ...look, height: 30 } }] : []),
        ...(tier > 2 ? [{ w: 40, d: 28, look: { ...look, height: 26 } }] : []),
      ],
      tier > 1 ? tiles('#5a3a58', { glaze: 0.7 }) : SLATE,
      GOLD,
    ),
    ...door([0, base, 23], 20, 28),
    ...steps([0, 1, 74], 34, base),
    ...drum([-46, base, 46], 1.6),
    ...drum([46, base, 46], 1.6),
    ...banner([-72, base, 66], 78, '#b0302a', 18),
    ...banner([66, base, 66], 78, '#b0302a', 18),
  ];
}
