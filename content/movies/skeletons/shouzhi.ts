// The hand that shows players where to tap ("shouzhi") or to slide ("shouzhi1"). Its fingertip is at the place meant.
import { definitions, glow } from '../../art/paint';
import { render } from '../figures/render';
import { ball, limb, moved, type Solid } from '../figures/solids';
import type { Skeleton } from './index';

/**
 * The name of the material for palm and fingers; the sleeve and its hem have their own.
 */
const SKIN = 'parchment';
const SIZE = { w: 130, h: 170 };
/**
 * The fingertip's place inside the picture, from the left and from the top. It is used twice, for
 * the drawing and for the anchor: 50 / 130 is about 0.38 and 26 / 170 about 0.15. Taking both from
 * here keeps the part turning and scaling about its tip.
 */
const TIP = [50, 26] as const;

/** A right hand from behind, its first finger up. */
const hand: Solid[] = [
  limb([1, -52, -3], [1, -24, -1], 'vermilion', 21, { end: 17 }),
  limb([1, -30, -1], [1, -24, -1], 'gold', 18.4, { end: 17.8, shine: 0.8 }),
  limb([1, -27, 0], [0, -10, 0], SKIN, 12.5, { end: 14 }),
  ball([0, -2, 0], [18.5, 18, 9], SKIN),
  // First finger.
  limb([-10, 8, 1], [-12, 36, 3], SKIN, 7, { end: 6.2 }),
  ball([-12, 36, 3], [6.2, 6.6, 6.2], SKIN),
  // The others are closed.
  ...[-1, 7.4, 14.6].flatMap((x, i) => [
    limb([x, 6 - i, 2], [x + 0.6, 17 - i * 3, 6], SKIN, 6.4 - i * 0.4),
    ball([x + 0.6, 17 - i * 3, 6], [6.4 - i * 0.4, 6, 6.4], SKIN),
  ]),
  limb([-16, -10, 3], [-20, 6, 7], SKIN, 6.6, { end: 5.8 }),
  ball([-20, 6, 7], [5.8, 6.2, 5.8], SKIN),
];

/**
 * The middle is clear and the light peaks at 0.82 of the radius, about 49 of 60. It is gone again
 * at the rim, so the circle has no hard edge.
 */
function ring() {
  const light = glow([
    [0, '#fff6d0', 0],
    [0.62, '#ffe08a', 0.1],
    [0.82, '#fff3c0', 0.95],
    [1, '#ffb640', 0],
  ]);
  return { w: 120, h: 120, svg: `${definitions(light)}<circle cx="60" cy="60" r="60" fill="${light[1]}"/>` };
}

/**
 * The shift takes the ball of the fingertip from 36 to -6 in height, and with its half height of
 * 6.6 its top comes to about 0, the origin. In "shouzhi" the hand arrives at 320 and rests until
 * 480; the ring springs out at that same 320, held at alpha 0 until then. In "shouzhi1" the hand
 * has no track and just the ring pulses. Both actions end on the values they start with for what
 * moves, apart from the ring that has faded.
 */
export const shouzhi = async (): Promise<Skeleton> => ({
  pictures: {
    ring: ring(),
    hand: await render(moved(hand, [12, -42, 0]), { ...SIZE, feet: TIP, turn: 0, slant: 0 }),
  },
  parts: [
    { name: 'ring', picture: '', scaleX: 0.3, scaleY: 0.3, glows: true },
    { name: 'hand', picture: 'hand', anchor: [TIP[0] / SIZE.w, TIP[1] / SIZE.h], rotation: -38 },
  ],
  actions: {
    shouzhi: {
      duration: 900,
      tracks: {
        hand: {
          x: [
            [0, 16, 'swing'],
            [320, 0],
            [480, 0, 'swing'],
            [900, 16],
          ],
          y: [
            [0, 20, 'swing'],
            [320, 0],
            [480, 0, 'swing'],
            [900, 20],
          ],
          scale: [
            [0, 1.08, 'swing'],
            [320, 0.94],
            [480, 0.94, 'swing'],
            [900, 1.08],
          ],
        },
        ring: {
          picture: [[0, 'ring']],
          scale: [
            [320, 1, 'sineOut'],
            [860, 4.4],
          ],
          alpha: [
            [300, 0, 'hold'],
            [320, 1],
            [860, 0],
          ],
        },
      },
    },
    shouzhi1: {
      duration: 700,
      tracks: {
        ring: {
          picture: [[0, 'ring']],
          scale: [
            [0, 1.6, 'swing'],
            [350, 2.1, 'swing'],
            [700, 1.6],
          ],
          alpha: [[0, 0.9]],
        },
      },
    },
  },
});
