// The Qilin: golden scales, antlers, and a mane like flames.
import { ball, limb, type Solid } from '../figures/solids';
import { add, type Vector } from '../figures/vectors';
import { eyes, fourLegged, type Hide, pair, RUMP, rope, sway } from './fourLegged';

const HIDE: Hide = { skin: 'gold', belly: 'parchment', feet: 'ink', eyes: 'jade', legs: 7.6 };

/** A tongue of flame. */
const flame = (from: Vector, way: Vector, size = 6): Solid =>
  limb(from, add(from, way), 'vermilion', size, { end: 0.8 });

function head(time: number): Solid[] {
  // One value for whiskers and mane, so that they flicker together, 0.2 behind the turning head.
  // The antlers don't use it.
  const flicker = sway(time, 0.2) * 2;
  return [
    ball([0, 0, 0], [14.5, 15, 16], 'gold'),
    ball([0, -5, 17], [10, 8.4, 13], 'gold', { shine: 0.4 }),
    ball([0, -12, 15], [7.5, 4, 10], 'parchment'),
    ...eyes([8, 4.5, 11.6], 'jade', 3.2),
    ...pair((side) => [
      ball([side * 4, -3, 28.6], [2.6, 2.2, 2], 'orange'),
      ball([side * 7.5, 9, 11], [5, 2, 4], 'vermilion', { turn: [0, 0, side * 22] }),
      limb([side * 15, 2, -4], [side * 25, 8, -12], 'gold', 4.5, { end: 1 }),
      // Antlers.
      limb([side * 6, 12, 0], [side * 10, 30, -10], 'silver', 3.2, { end: 2.2, shine: 0.8 }),
      limb([side * 10, 30, -10], [side * 9, 46, -14], 'silver', 2.2, { end: 0.8, shine: 0.8 }),
      limb([side * 8.6, 24, -6], [side * 18, 35, -4], 'silver', 2, { end: 0.7, shine: 0.8 }),
      // Whiskers of a dragon.
      ...rope(
        [
          [side * 8, -8, 25],
          [side * 17, -10, 26],
          [side * 23, -17 + flicker, 23],
        ],
        (share) => ['vermilion', 1.8 - share],
      ),
      ...[0, 1, 2].map((i) =>
        flame([side * 11, 6 - i * 9, -8], [side * (13 + i), 11 - i * 5 + flicker, -17 + i * 3], 6.5),
      ),
    ]),
    ...[0, 1, 2, 3].map((i) => flame([0, 13 - i * 9, -10 - i * 2], [flicker, 15 - i * 3, -15], 7)),
    flame([0, -14, 18], [flicker, -15, 2], 4.5),
  ];
}

/** Scales in rows over back and flanks, flat on the skin. */
const scales = (): Solid[] =>
  Array.from({ length: 11 }, (_, row) => row * 7 - 42).flatMap((z, row) =>
    [-84, -63, -42, -21, 0, 21, 42, 63, 84].map((degrees) => {
      // Every other row is shifted by 10.5 degrees, half the step of 21, so that scales cover the
      // gaps of the row before, as bricks do.
      const lean = degrees + (row % 2) * 10.5;
      const turn = (lean * Math.PI) / 180;
      // Follows the body, which is thicker at chest and rump. From z -24 to 12 the girth stays
      // 21.6; at -42 it is 21.6 + 18 * 0.14 = 24.12.
      const girth = 21.6 + Math.max(0, Math.abs(z + 6) - 18) * 0.14;
      // Degrees count from the top, so the sine goes sideways and the cosine up. The middle of the
      // body lies 22 below the ridge, so a scale at 0 degrees and girth 21.6 ends up exactly at
      // height 0.
      const at: Vector = [Math.sin(turn) * girth, Math.cos(turn) * (girth + 0.4) - 22, z];
      // The thin side, 1.9, has to point away from the body. Turning by the negative lean does
      // that, as the angle runs from up towards positive x.
      return ball(at, [4.6, 1.9, 5.6], 'orange', { shine: 0.7, turn: [0, 0, -lean] });
    }),
  );

export const qilin = (time: number): Solid[] =>
  fourLegged(time, HIDE, {
    head,
    // Heights count from the ridge. The delay of the flames depends on z, from about -0.44 at the
    // rump to 0.22 at the neck, so the flicker runs forward along the back.
    back: () => [
      ...scales(),
      ...[-40, -28, -16, -4, 8, 20].map((z) => flame([0, 0, z], [sway(time, z / 90) * 2, 12, -9], 5)),
    ],
    tail: () => {
      // Stands 26 above the rump and 6 to one side even when the sway is 0. Rope and flames share
      // this end; the long flames fan out upwards and the short ones blow backwards.
      const end = add(RUMP, [sway(time) * 6 + 6, 26, -24]);
      return [
        ...rope([RUMP, add(RUMP, [2, 6, -16]), end], (share) => ['gold', 5.5 - share]),
        ...[-1, 0, 1].flatMap((i) => [
          flame(end, [i * 12 + sway(time, 0.2) * 4, 26 - Math.abs(i) * 5, -6], 7),
          flame(end, [i * 8 + sway(time, 0.3) * 3, 10, -18], 6),
        ]),
      ];
    },
  });
