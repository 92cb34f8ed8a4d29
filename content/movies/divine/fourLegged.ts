// Divine beasts that stand on four legs: a body that breathes, a head that looks around, and a tail that swings.
import type { Material } from '../../art/paint';
import { breath, wave } from '../armies/Unit';
import { ball, limb, moved, type Solid } from '../figures/solids';
import { add, type Vector } from '../figures/vectors';

export interface Hide {
  skin: Material;
  belly: Material;
  feet: Material;
  eyes: Material;
  /** Thickness of the legs. */
  legs: number;
}

export interface Parts {
  /** Around the middle of the head; x is mirrored by `pair`. */
  head: (time: number) => Solid[];
  /** On the body, whose middle is at the height of the back's ridge. */
  back?: (time: number) => Solid[];
  tail: (time: number) => Solid[];
}

const HIP = 56;
const HEAD: Vector = [0, 104, 50];
/** Where the tail begins. */
export const RUMP: Vector = [0, 70, -50];

/** The same at both sides. */
export const pair = (make: (side: 1 | -1) => Solid[]): Solid[] => [...make(1), ...make(-1)];

export const sway = (time: number, after = 0): number => wave(time - after);

/** A soft rope through the points, of a thickness and a colour for each. */
export const rope = (points: readonly Vector[], looks: (share: number) => [Material, number]): Solid[] =>
  points.flatMap((point, i) => {
    const [material, thickness] = looks(i / (points.length - 1));
    const joint = ball(point, [thickness, thickness, thickness], material);
    const before = points[i - 1];
    if (!before) return [joint];
    const [, start] = looks((i - 1) / (points.length - 1));
    return [joint, limb(before, point, material, start, { end: thickness })];
  });

function leg(side: 1 | -1, z: number, { skin, feet, legs }: Hide): Solid[] {
  const [hip, knee, heel]: Vector[] = [
    [side * 13, HIP, z],
    [side * 16, 28, z + (z > 0 ? 3 : -7)],
    [side * 16, 7, z + 1],
  ] as Vector[];
  if (!hip || !knee || !heel) return [];
  return [
    ball(add(hip, [side * 2, 0, 0]), [legs * 1.5, 21, legs * 1.9], skin),
    limb(add(hip, [0, -8, 0]), knee, skin, legs * 1.3, { end: legs }),
    ball(knee, [legs, legs, legs], skin),
    limb(knee, heel, skin, legs, { end: legs * 0.8 }),
    ball(add(heel, [0, -2, 5]), [legs * 1.25, 6.5, legs * 1.6], feet),
  ];
}

/** Eyes that glow under heavy lids. */
export const eyes = (at: Vector, color: Material, size = 3.4): Solid[] =>
  pair((side) => {
    const eye: Vector = [side * at[0], at[1], at[2]];
    return [
      ball(eye, [size, size * 1.1, size], color, { shine: 1 }),
      ball(add(eye, [side * 0.6, 0, size * 0.72]), [size * 0.42, size * 0.8, size * 0.5], 'ink'),
    ];
  });

export function fourLegged(time: number, hide: Hide, { head, back, tail }: Parts): Solid[] {
  const air = breath(time);
  const nod: Vector = [sway(time) * 2.4, air * 2, 0];
  const { skin, belly } = hide;
  return [
    ...pair((side) => [...leg(side, 30, hide), ...leg(side, -36, hide)]),
    ball([0, 62, 26], [23 + air, 27 + air, 25], skin),
    ball([0, 58, -4], [22 + air * 1.4, 23, 38], skin),
    ball([0, 48, -2], [19, 16 + air, 34], belly),
    ball([0, 62, -34], [22, 25, 22], skin),
    ball([0, 64, 42], [16, 21, 14], belly),
    limb([0, 72, 32], add(add(HEAD, nod), [0, -6, -8]), skin, 20, { end: 15 }),
    ...moved(head(time), add(HEAD, nod), [4, sway(time) * 7]),
    ...moved(back?.(time) ?? [], [0, 82, 0]),
    ...tail(time),
  ];
}
