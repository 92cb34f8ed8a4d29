// What the soldiers carry, around the hand that holds it.
import type { Material } from '../../art/paint';
import { ball, limb, moved, type Solid } from '../figures/solids';
import type { Turn, Vector } from '../figures/vectors';
import { wave } from './Unit';

/**
 * Each weapon is built with its grip at the origin, so that `hand` is the place of the grip and a
 * turn swings the weapon about it.
 */
const held = (solids: Solid[], hand: Vector, turn: Turn): Solid[] => moved(solids, hand, turn);

/** Upright unless turned. */
export const spear = (hand: Vector, turn: Turn = [], length = 62): Solid[] =>
  held(
    [
      limb([0, length * -0.33, 0], [0, length * 0.6, 0], 'orange', 1.15),
      ball([0, length * 0.6, 0], [2.6, 2, 2.6], 'red'),
      ball([0, length * 0.6 + 6, 0], [2.5, 6.5, 1.2], 'white', { shine: 1 }),
    ],
    hand,
    turn,
  );

/**
 * Three flat balls, each with its front further out: 5.8, 6.6 and 8. The coloured one is smaller
 * than the bronze one behind it, which therefore shows as a rim.
 */
export const shield = (hand: Vector, color: Material, turn: Turn = [0, 20]): Solid[] =>
  held(
    [
      ball([0, 0, 3.6], [8.4, 10, 2.2], 'bronze', { shine: 0.7 }),
      ball([0, 0, 4.4], [7, 8.6, 2.2], color),
      ball([0, 0, 6.4], [2.8, 2.8, 1.6], 'gold', { shine: 1 }),
    ],
    hand,
    turn,
  );

/**
 * Height and depth of the wood, from the upper tip to the lower. The string in `bow` is tied at
 * 18, -18 and -5, so the tips can't be changed here alone.
 */
const BOW = [
  [18, -5],
  [12, 0],
  [5, 2.4],
  [-5, 2.4],
  [-12, 0],
  [-18, -5],
] as const;

/** `draw`: how far the string is pulled; an arrow lies on it then. */
export function bow(hand: Vector, draw: number, turn: Turn = []): Solid[] {
  // `slice(1)` shifts the count by one, so `BOW[i]` is the point before [y, z]: the first limb
  // goes from [18, -5] to [12, 0], and six points make five limbs.
  const wood = BOW.slice(1).map(([y, z], i) => {
    const [fromY, fromZ] = BOW[i] as readonly [number, number];
    return limb([0, fromY, fromZ], [0, y, z], 'bronze', 1.5, { shine: 0.5 });
  });
  // With a draw of 0 this lies in line with the tips and the string is straight; with 13 it is at
  // z -18 and the string makes an angle.
  const pulled: Vector = [0, 0, -5 - draw];
  const string = [18, -18].map((y) => limb([0, y, -5], pulled, 'white', 0.5));
  // Both ends move back by the draw, so the shaft keeps its length of 19.
  const arrow = [
    limb(pulled, [0, 0, 14 - draw], 'orange', 0.8),
    ball([0, 0, 16 - draw], [1.4, 1.4, 3], 'white', { shine: 1 }),
  ];
  return held([...wood, ...string, ...(draw > 0 ? arrow : [])], hand, turn);
}

/** On the back of who looks to the front. */
export const quiver = (): Solid[] => [
  limb([5, 22, -9], [-5, 38, -10], 'bronze', 3.4, { end: 4 }),
  ...[-1.8, 0.4, 2].map((x) => ball([x - 6, 41, -10 + x * 0.5], [1.2, 3, 1.2], 'white')),
];

/** Its cloth waves once while time runs from 0 to 1. */
export const banner = (hand: Vector, color: Material, time: number): Solid[] => {
  // Each piece of cloth is 5 further from the pole, waves 0.2 later and swings wider than the one
  // before, from 0.6 up to 3, so the wave seems to run outwards.
  const cloth = [0, 1, 2, 3].map((i) =>
    ball([wave(time - i * 0.2) * (0.6 + i * 0.8), 50, -5 - i * 5], [1, 12 - i * 0.8, 5.6], color),
  );
  const pole = limb([0, -16, 0], [0, 64, 0], 'bronze', 1.3, { shine: 0.6 });
  return held([pole, ball([0, 66, 0], [2.4, 4, 2.4], 'gold', { shine: 1 }), ...cloth], hand, []);
};
