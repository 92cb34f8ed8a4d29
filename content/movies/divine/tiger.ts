// The White Tiger: stripes of ink on snow.
import { ball, type Solid } from '../figures/solids';
import { add, type Vector } from '../figures/vectors';
import { eyes, fourLegged, type Hide, pair, RUMP, rope, sway } from './fourLegged';

/**
 * The thick legs also give broad paws: 9.5 * 1.25 makes them about 11.9 wide from the middle.
 */
const HIDE: Hide = { skin: 'white', belly: 'white', feet: 'white', eyes: 'blue', legs: 9.5 };

/** A ring that shows above the skin only over the back and the flanks. */
const stripe = (at: Vector, width: number, height: number, lean = 0): Solid =>
  ball(at, [width, height, 2.6], 'ink', { turn: [lean] });

/**
 * Needs no time, because nothing on it moves by itself: fourLegged nods and turns it as a whole.
 */
function head(): Solid[] {
  return [
    ball([0, 0, 0], [20, 18.5, 18], 'white'),
    ball([0, -6, 14], [11.5, 8.5, 9], 'white'),
    ball([0, -13, 10], [8, 5, 8], 'parchment'),
    ball([0, -2.4, 23], [3.8, 2.6, 2.4], 'vermilion', { shine: 0.6 }),
    ...eyes([8.6, 3.4, 14.6], 'blue'),
    ...pair((side) => [
      ball([side * 17, -7, 4], [7, 9, 8], 'white', { turn: [0, 0, side * 20] }),
      ball([side * 14, 17, -3], [6.4, 8, 3.6], 'white', { turn: [0, 0, side * -18] }),
      ball([side * 14, 17, -0.8], [3.8, 5.4, 2.6], 'vermilion', { turn: [0, 0, side * -18] }),
      ball([side * 9, 10.5, 14], [5.4, 1.5, 3], 'ink', { turn: [0, 0, side * 24] }),
      ball([side * 18.5, 1, 5], [3, 1.5, 6], 'ink'),
      ball([side * 19.5, -5, 4], [3.4, 1.4, 6], 'ink'),
    ]),
    // The sign of a king stands on its brow.
    ...[15.4, 12, 8.4].map((y, i) => ball([0, y, 10.5 + i * 2.6], [5 - i * 0.6, 1.2, 3], 'ink')),
    ball([0, 12, 13], [1.1, 5, 3], 'ink'),
  ];
}

function tail(time: number): Solid[] {
  const points = Array.from({ length: 9 }, (_, i): Vector => {
    const share = i / 8;
    // Zero at the rump, so the tail stays attached, and up to ten times the sway at the tip, which
    // follows a quarter later.
    const side = sway(time, share * 0.25) * 10 * share;
    // The sine pulls the tail down before the power lifts it: halfway it is about 1.5 below the
    // rump, at the tip 44 above. It reaches back the full 30 at a share of about 0.71 and then
    // curls forward again.
    return add(RUMP, [
      side + 18 * share,
      44 * share ** 1.6 - 16 * Math.sin(share * Math.PI),
      -30 * Math.sin(share * 2.2),
    ]);
  });
  // Turns the share back into the number of the point: 2, 5 and 8 are ink, so the tip is dark.
  // This relies on the 9 points above.
  return rope(points, (share) => [Math.round(share * 8) % 3 === 2 ? 'ink' : 'white', 5.6]);
}

export const tiger = (time: number): Solid[] =>
  fourLegged(time, HIDE, {
    head,
    tail,
    // The chest of fourLegged reaches up to 62 + 27 = 89, and the first ring to 82 - 16 + 24.5 =
    // 90.5, so a thin band shows on top while its lower part stays inside. Changing the body's
    // size there means adjusting the rings too. The short stripes at z 31 and -35 belong to the
    // legs at 30 and -36.
    back: () => [
      stripe([0, -16, 30], 23, 24.5, 8),
      stripe([0, -17, 18], 23.6, 25, 6),
      stripe([0, -20, 4], 23.4, 22.8),
      stripe([0, -20, -10], 23.2, 22.4, -4),
      stripe([0, -18, -25], 22.6, 25, -8),
      stripe([0, -18, -38], 22, 24, -12),
      // On shoulders and thighs.
      ...pair((side) =>
        [-1, 0, 1].flatMap((i) =>
          [31, -35].map((z) =>
            ball([side * 21, -25 + i * 9, z + i], [8.6, 1.5, 12 - Math.abs(i) * 3], 'ink'),
          ),
        ),
      ),
    ],
  });
