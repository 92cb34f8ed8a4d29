// Things that move in the city: the box that lies about, the collector's gears, and cranes overhead.
import type { SkeletonTrack } from '../../../src/engine/skeleton/format';
import type { Picture } from '../../art/Picture';
import { DARK, RAMPS, raised } from '../../art/paint';
import { flight, partsOf, ring, shine, sign, spark, sway, tracksOf } from './bits';
import type { Skeleton } from './index';

async function baoxiang(): Promise<Skeleton> {
  // The time and the starts make 950, so the sparks are through before "kai" ends at 1100.
  const sparks = flight({
    picture: 'spark',
    count: 14,
    seed: 7,
    time: 700,
    starts: 250,
    from: [18, 6],
    way: [70, -110],
    glows: true,
    turn: 120,
  });
  // The sparks are parts of the skeleton in both actions, so the waiting one has to keep them out
  // of sight: each gets one alpha key of 0.
  const dark = Object.fromEntries(sparks.map(({ name }) => [name, { alpha: [[0, 0] as [number, number]] }]));
  // Waiting, the box hops until 360, is squashed at 430 and lies still from 560 to 1500. Opening,
  // it is pressed to 0.84 at 140 and changes its picture at 160, close to its smallest, so the
  // swap is lost in the movement. The anchor near its foot makes it squash and grow from the
  // ground.
  return {
    pictures: {
      closed: sign('locked-chest', 'bronze', 84),
      open: sign('open-treasure-chest', 'gold', 92),
      shine: shine(150, '#ffd27a'),
      ring: ring(130, '#ffc65a'),
      spark: spark(28, '#ffcf62'),
    },
    parts: [
      { name: 'ring', picture: 'ring', alpha: 0.7, glows: true },
      { name: 'shine', picture: 'shine', y: -34, alpha: 0.6, glows: true },
      { name: 'box', picture: 'closed', anchor: [0.5, 0.86] },
      ...partsOf(sparks),
    ],
    actions: {
      daiji: {
        duration: 1500,
        tracks: {
          box: {
            y: [
              [0, 0, 'sineOut'],
              [180, -12, 'swing'],
              [360, 0],
            ],
            scaleY: [
              [0, 1],
              [360, 1],
              [430, 0.92, 'swing'],
              [560, 1],
            ],
          },
          shine: {
            scale: [
              [0, 0.8, 'swing'],
              [750, 1.1, 'swing'],
              [1500, 0.8],
            ],
          },
          ...dark,
        },
      },
      kai: {
        duration: 1100,
        times: 1,
        tracks: {
          box: {
            picture: [[160, 'open']],
            scale: [
              [0, 1, 'swing'],
              [140, 0.84, 'swing'],
              [300, 1.2, 'swing'],
              [460, 1.06],
            ],
            alpha: [
              [0, 1],
              [850, 1],
              [1100, 0],
            ],
          },
          shine: {
            scale: [
              [0, 0.6],
              [420, 2.2],
              [1100, 0.4],
            ],
          },
          ...tracksOf(sparks),
        },
      },
    },
  };
}

function gear(size: number, teeth: number): Picture {
  const middle = size / 2;
  // Four points make one tooth: two on the outer radius, then two on the inner. For size 190 these
  // are about 91 and 74, and 16 teeth take 64 points.
  const points = Array.from({ length: teeth * 4 }, (_, i) => {
    const reach = (i % 4 < 2 ? 0.48 : 0.39) * size;
    const turn = ((i + 0.5) / (teeth * 4)) * 2 * Math.PI;
    return `${(middle + reach * Math.cos(turn)).toFixed(1)} ${(middle + reach * Math.sin(turn)).toFixed(1)}`;
  }).join('L');
  // Draws a circle as two half arcs, out by 2r and back. One arc cannot do it, because an arc that
  // ends where it starts is not drawn.
  const hole = (r: number): string =>
    `M${middle - r} ${middle}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
  // With the evenodd rule each circle inside the outline turns filling on or off: 0.27 cuts out
  // the space within the rim, 0.17 fills the hub again, and 0.06 bores the hole for the axle.
  const wheel = `M${points}Z${hole(size * 0.27)}${hole(size * 0.17)}${hole(size * 0.06)}`;
  // A spoke reaches from 0.3 to 0.1 of the size from the middle. The gap runs from 0.27 to 0.17,
  // so each spoke overlaps both rim and hub and leaves no seam.
  const spokes = Array.from(
    { length: 5 },
    (_, i) =>
      `<rect x="${middle - size * 0.035}" y="${middle - size * 0.3}" width="${size * 0.07}" height="${size * 0.2}" transform="rotate(${i * 72} ${middle} ${middle})"/>`,
  ).join('');
  const body = `<path fill-rule="evenodd" d="${wheel}"/>${spokes}`;
  // The same body is drawn twice: first dark with a stroke, which stands out as the outline, then
  // in bronze on top.
  return {
    w: size,
    h: size,
    svg: `<g fill="${DARK}" stroke="${DARK}" stroke-width="3">${body}</g>${raised(`<g fill="${RAMPS.bronze[1]}">${body}</g>`, { edge: 1.2, height: 4 })}`,
  };
}

/** The gears of the collector: "1" stands still, "2" runs. */
const chilun = async (): Promise<Skeleton> => {
  // Both gears take the same 4000, so their degrees decide the speed.
  const turning = (degrees: number): SkeletonTrack => ({
    rotation: [
      [0, 0],
      [4000, degrees],
    ],
  });
  // The turns follow from the teeth. The big gear has 22.5 degrees a tooth and the small one 40,
  // so 180 and 320 are 8 teeth each, in opposite directions, as gears that mesh must run. A new
  // number of teeth needs new degrees. Action 1 has no track for the gears and just puts out the
  // glow.
  return {
    pictures: { big: gear(190, 16), small: gear(104, 9), coin: shine(120, '#ffcf62') },
    parts: [
      { name: 'coin', picture: 'coin', alpha: 0.7, glows: true },
      { name: 'big', picture: 'big', x: -34, y: 12 },
      { name: 'small', picture: 'small', x: 86, y: -58 },
    ],
    actions: {
      1: { duration: 1000, tracks: { coin: { alpha: [[0, 0]] } } },
      2: { duration: 4000, tracks: { big: turning(180), small: turning(-320) } },
    },
  };
};

const WING = 'M0 0Q-10 -15 -30 -17Q-20 -8 -12 3L-22 7L-7 5Q0 13 9 4L30 -1L11 -2Q22 -16 37 -20Q14 -17 0 0Z';
/**
 * The head and beak have the same points as in WING, so they stay in place when the two pictures
 * take turns.
 */
const FOLDED = 'M0 0Q-9 8 -23 15Q-17 4 -12 2L-22 5L-7 4Q0 9 9 3L30 -1L11 -2Q20 6 32 12Q17 -2 0 0Z';
const crane = (path: string): Picture => ({
  w: 80,
  h: 52,
  svg: `<path transform="translate(38 28)" d="${path}" fill="#fdf4ea" stroke="#6a5068" stroke-width="1.200"/>`,
});

/** Cranes that cross the whole screen. */
const niao = async (): Promise<Skeleton> => {
  const time = 26_000;
  // Bird 3 flies highest, at 42, and the y grows to both sides of it: 90 for bird 0 and 174 for
  // bird 6. Each one is a little smaller than the one before, from 0.9 down to 0.66.
  const birds = Array.from({ length: 7 }, (_, i) => ({
    name: `bird${i}`,
    x: -i * 62,
    y: Math.abs(i - 3) * 30 + i * 14,
    size: 0.9 - i * 0.04,
  }));
  // Wings change every 420. 26000 holds 61 whole beats, so the last key is at 25200 plus the
  // shift; the largest shift, 6 * 57 = 342, still ends inside the action. The shift keeps the
  // birds from beating together.
  const flap = (shift: number): [number, string][] =>
    Array.from({ length: Math.floor(time / 420) }, (_, k) => [k * 420 + shift, k % 2 ? 'down' : 'up']);
  // The crossing takes half of the action: its last keys are at 13000 of 26000. It runs to the
  // left and upwards.
  const away: SkeletonTrack = {
    x: [
      [0, 500],
      [13_000, -2900],
    ],
    y: [
      [0, 260],
      [13_000, -760],
    ],
  };
  // The birds are drawn with the beak to the right, and the scale of -1 on the flock turns them to
  // the left, the way they fly. It mirrors their places as well, so those with a negative x come
  // behind. Neighbours sway in opposite directions.
  return {
    pictures: { up: crane(WING), down: crane(FOLDED) },
    parts: [
      { name: 'flock', scaleX: -1 },
      ...birds.map(({ name, x, y, size }) => ({
        name,
        parent: 'flock',
        picture: 'up',
        x,
        y,
        scaleX: size,
        scaleY: size,
        rotation: -16,
      })),
    ],
    actions: {
      niao: {
        duration: time,
        tracks: {
          flock: away,
          ...Object.fromEntries(
            birds.map(({ name }, i) => [name, { picture: flap(i * 57), y: sway(i % 2 ? 9 : -9, time / 9) }]),
          ),
        },
      },
    },
  };
};

export const things = { baoxiang, chilun, niao };
