// Light over a card of the oracle: a short one over each that is turned (1), stars over the one that was looked for (2).
import type { Key } from '../../../src/engine/skeleton/format';
import { flight, partsOf, shine, spark, tracksOf } from './bits';
import type { Skeleton } from './index';
import { rays, turning } from './rewards';

/**
 * Builds one skeleton with a short flash and a long one with rays and flying stars. Both durations
 * are also the length of their flashes, so light and action end together.
 */
const SHORT = 420;
/**
 * Must outlast the stars: the last starts at 371 ms and is gone by 1071.
 */
const LONG = 1200;

/**
 * Brightest after three tenths: at 126 ms of the short one, at 360 of the long one.
 */
const flash = (time: number): Key[] => [
  [0, 0],
  [time * 0.3, 1],
  [time, 0],
];
/**
 * One object for the rays and all stars in action 1, so changing it in place would change them
 * all.
 */
const hidden: { alpha: Key[] } = { alpha: [[0, 0]] };

async function xingzuo(): Promise<Skeleton> {
  const stars = flight({
    picture: 'spark',
    count: 14,
    seed: 5,
    time: 700,
    starts: 400,
    glows: true,
    from: [30, 30],
    way: [130, -150],
    turn: 180,
    size: [0.6, 1.2],
  });
  return {
    density: 1,
    pictures: { rays: rays(300, 16, '#ffd35a'), shine: shine(200, '#ffd98a'), spark: spark(40, '#ffe28a') },
    parts: [
      { name: 'rays', picture: 'rays', glows: true },
      { name: 'shine', picture: 'shine', glows: true },
      ...partsOf(stars),
    ],
    actions: {
      1: {
        duration: SHORT,
        times: 1,
        tracks: {
          shine: { alpha: flash(SHORT) },
          rays: hidden,
          ...Object.fromEntries(stars.map(({ name }) => [name, hidden])),
        },
      },
      2: {
        duration: LONG,
        times: 1,
        tracks: {
          shine: { alpha: flash(LONG) },
          rays: { rotation: turning(60, LONG), alpha: flash(LONG) },
          ...tracksOf(stars),
        },
      },
    },
  };
}

export const oracle = { xingzuo };
