// Baize, who knows all spirits: a white ox with a third eye and a cloudy mane.
import { ball, type Solid } from '../figures/solids';
import { add, type Vector } from '../figures/vectors';
import { eyes, fourLegged, type Hide, pair, RUMP, rope, sway } from './fourLegged';

/**
 * fourLegged derives the whole leg from the thickness 8.4: the thigh is 12.6 wide from its middle,
 * and the leg narrows to 6.72 at the heel.
 */
const HIDE: Hide = { skin: 'white', belly: 'purple', feet: 'purple', eyes: 'purple', legs: 8.4 };

/**
 * The white ball is smaller but shifted forward, so it breaks through the purple one and leaves a
 * purple rim. At size 7.5 its front reaches 3.75 + 4.5 = 8.25. The shift in x isn't mirrored, so
 * the rim lies alike on both sides of the body.
 */
const curl = (at: Vector, size: number): Solid[] => [
  ball(at, [size, size, size], 'purple'),
  ball(add(at, [-size * 0.2, size * 0.3, size * 0.5]), [size * 0.6, size * 0.6, size * 0.6], 'white'),
];

/**
 * Positions count from the middle of the head, since fourLegged lifts, nods and turns the result.
 */
function head(time: number): Solid[] {
  // Runs 0.2 behind the turning of the head, so that beard and side curls seem to trail after it.
  // The horns don't use it and stay stiff.
  const drift = sway(time, 0.2);
  return [
    ball([0, 0, 0], [16, 16, 16], 'white'),
    ball([0, -7, 15], [10.5, 9, 11], 'white'),
    ball([0, -11, 21], [8, 5, 6], 'parchment'),
    ...eyes([8.6, 2, 12.4], 'purple', 3.3),
    ball([0, 9.5, 13], [3, 4.6, 3], 'gold', { shine: 1 }),
    ball([0, 9.5, 15.6], [1.3, 3, 1.2], 'ink'),
    ...pair((side) => [
      ball([side * 3.6, -7.5, 25.6], [1.6, 1.3, 1.4], 'ink'),
      ball([side * 18, 6, -3], [7, 3.6, 3], 'white', { turn: [0, 0, side * -18] }),
      ...rope(
        [
          [side * 9, 13, 0],
          [side * 20, 20, -6],
          [side * 25, 33, -6],
          [side * 19, 45, 0],
        ],
        (share) => [share > 0.6 ? 'gold' : 'silver', 4.4 - share * 3.4],
      ),
      ...curl([side * 14, -7 + drift, -5], 7.5),
      ...curl([side * 12, -19 + drift, 0], 7),
      ...curl([side * 9, 8, -11], 7.5),
    ]),
    ...curl([0, 17, -2], 6.5),
    ...curl([0, 13, -13], 8),
    ...curl([0, 0, -17], 8),
    ...rope(
      [
        [0, -15, 18],
        [drift, -24, 19],
        [drift * 3, -32, 16],
      ],
      (share) => ['purple', 4.5 - share * 3.4],
    ),
  ];
}

export const baize = (time: number): Solid[] =>
  fourLegged(time, HIDE, {
    head,
    // Heights count from the ridge at 82, so -18 lies at 64. Curls nearer to the head sway later,
    // by an eighth for each, which sends a ripple from rump to neck.
    back: () => [
      ...[-38, -24, -10, 4, 18].flatMap((z, i) => curl([sway(time, i / 8), -1, z], 7.5)),
      // Clouds at its sides, and eyes on them.
      ...pair((side) => [
        ball([side * 22, -18, 24], [3, 5, 6], 'gold', { shine: 1 }),
        ball([side * 24.4, -18, 24], [1.4, 2.4, 2.8], 'ink'),
        ball([side * 21.4, -18, -34], [3, 5, 6], 'gold', { shine: 1 }),
        ball([side * 23.8, -18, -34], [1.4, 2.4, 2.8], 'ink'),
      ]),
    ],
    tail: () => {
      // The tail isn't moved by fourLegged, so it must start from RUMP itself. Its end hangs 20
      // lower, at 50, and both curls are placed from that end so that they stay attached.
      const end = add(RUMP, [sway(time) * 9, -20, -17]);
      return [
        ...rope([RUMP, add(RUMP, [0, 2, -13]), end], () => ['white', 4]),
        ...curl(end, 8),
        ...curl(add(end, [sway(time, 0.1) * 3, -11, 0]), 6.5),
      ];
    },
  });
