// The Vermilion Bird: wings of fire, and a tail that trails like a train.
import { wave } from '../armies/Unit';
import { ball, limb, type Solid } from '../figures/solids';
import { add, type Vector } from '../figures/vectors';
import { eyes, pair, rope, sway } from './fourLegged';

/**
 * The order is that of the rows in `wing`: gold is the longest and farthest behind, vermilion the
 * shortest and in front.
 */
const FIRE = ['gold', 'orange', 'vermilion'] as const;
/**
 * The shoulder of side 1. The other wing gets it through `mirrored`.
 */
const SHOULDER: Vector = [15, 84, 0];

/**
 * Degrees count from straight sideways (0) to straight up (90). Depth is added on top and not part
 * of the length: from the shoulder, 90 degrees, length 10 and depth -8 give [15, 94, -8].
 */
const at = (from: Vector, degrees: number, length: number, depth: number): Vector => {
  const turn = (degrees * Math.PI) / 180;
  return add(from, [Math.cos(turn) * length, Math.sin(turn) * length, depth]);
};

/** Three rows of feathers, from the long ones behind to the short ones in front. */
function wing(side: 1 | -1, time: number): Solid[] {
  const lift = 26 + wave(time) * 13;
  // Everything is computed for side 1 and flipped only when a solid is made, so both wings beat in
  // step. Mirroring a root before `at` uses it would send the feather inwards.
  const mirrored = ([x, y, z]: Vector): Vector => [side * x, y, z];
  const wrist = at(SHOULDER, lift + 16, 44, -8);
  const arm = limb(mirrored(SHOULDER), mirrored(wrist), 'vermilion', 9, { end: 6 });
  const feathers = FIRE.flatMap((color, row) =>
    Array.from({ length: 8 }, (_, i) => i / 7).flatMap((share) => {
      // Roots are spread evenly along the arm, from the shoulder at share 0 to the wrist at share
      // 1, so they follow the beat.
      const root: Vector = [
        SHOULDER[0] + (wrist[0] - SHOULDER[0]) * share,
        SHOULDER[1] + (wrist[1] - SHOULDER[1]) * share,
        SHOULDER[2] + (wrist[2] - SHOULDER[2]) * share,
      ];
      // Feathers fan out from hanging to spread: at a lift of 26 they point from -58 degrees at
      // the shoulder to 38 at the wrist. Lengths grow from 34 to 74 in the first row; the third
      // has 0.46 of that and lies 8 further forward.
      const tip = at(root, lift - 84 + share * 96, (34 + share * 40) * (1 - row * 0.27), -10 + row * 4);
      const width = 5.6 - share;
      return [
        limb(mirrored(root), mirrored(tip), color, 4.6, { end: width }),
        ball(mirrored(tip), [width, width, width], color),
      ];
    }),
  );
  return [arm, ball(mirrored(wrist), [6, 6, 6], 'vermilion'), ...feathers];
}

function head(time: number): Solid[] {
  return [
    ball([0, 0, 0], [11.5, 12, 12], 'vermilion'),
    ball([0, -4, 6], [8, 7, 7], 'gold'),
    limb([0, -1, 9], [0, -6, 22], 'orange', 4.6, { end: 0.8, shine: 0.6 }),
    ...eyes([6.4, 2.5, 8], 'gold', 2.9),
    ...[-1, 0, 1].flatMap((i) => {
      // The middle plume of the crest is the highest, at 27, and the outer two reach 22. The ball
      // uses the same tip, so it stays on its plume.
      const tip: Vector = [i * 13 + sway(time, 0.2) * 3, 27 - Math.abs(i) * 5, -12];
      return [limb([i * 3, 9, -2], tip, 'orange', 2, { end: 1.2 }), ball(tip, [3.6, 4.6, 3], 'gold')];
    }),
  ];
}

/** Plumes with an eye of jade at their ends. */
const train = (time: number): Solid[] =>
  [-2, -1, 0, 1, 2].flatMap((i) => {
    const points = Array.from({ length: 6 }, (_, step): Vector => {
      const share = step / 5;
      // The swing is multiplied by the share, so a plume is fixed at the body and moves most at
      // its end. The delay grows along the plume and from one plume to the next.
      const drift = sway(time, share * 0.3 + i * 0.06) * 7 * share;
      // From root to end the plumes spread from 5 to 22 apart, sink from 56 to 10 and reach back
      // from -14 to -76.
      return [i * (5 + 17 * share) + drift, 56 - 46 * share ** 0.8, -14 - 62 * share];
    });
    const end = points.at(-1) as Vector;
    return [
      ...rope(points, (share) => [share < 0.5 ? 'vermilion' : 'orange', 6 - share * 2.4]),
      ball(end, [8, 3.4, 10], 'gold'),
      ball(add(end, [0, 2, 1]), [4.6, 2.6, 6], 'jade', { shine: 0.8 }),
    ];
  });

export function bird(time: number): Solid[] {
  // Runs a quarter ahead of the wings, so that the body doesn't rise and fall in step with them.
  const rise = 8 + wave(time + 0.25) * 4;
  const body = [
    ball([0, 66, 0], [17, 25, 18], 'vermilion', { turn: [-18] }),
    ball([0, 66, 8], [12, 20, 12], 'orange', { turn: [-18] }),
    limb([0, 82, 6], [0, 108, 10], 'vermilion', 9.5, { end: 7 }),
    ...head(time).map((part) => ({ ...part, at: add(part.at, [0, 114, 13]) })),
    ...pair((side) => [
      ...wing(side, time),
      limb([side * 7, 48, 0], [side * 8, 22, -4], 'gold', 4.4, { end: 2.6 }),
      ...[-1, 0, 1].map((toe) =>
        limb([side * 8, 22, -4], [side * 8 + toe * 4, 14, 4], 'gold', 2, { end: 1 }),
      ),
    ]),
    ...train(time),
  ];
  // Lifts all parts by the same amount at the end, so nothing comes apart. The middle of the head
  // is then at 114 + 8 = 122 when the wave is 0, the height that the icon takes for the face.
  return body.map((part) => ({ ...part, at: add(part.at, [0, rise, 0]) }));
}
