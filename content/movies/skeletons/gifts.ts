// Movement in windows of gifts and taxes: gold that is coined ("lianjin"), light around what can be claimed ("zaixian"),
// the seal of a new chapter ("shidai"), and what the first recharge brings ("kaisa").
import type { Key } from '../../../src/engine/skeleton/format';
import { taskTables } from '../../rules/tasks';
import { flight, partsOf, shine, sign, spark, sway, tracksOf } from './bits';
import type { Skeleton } from './index';
import { rays, turning } from './rewards';

/**
 * Builds effects from icons, glows, turning rays and flights of coins or sparks. Each entry of the
 * exported table is a function that draws its pictures only when it is called. Parts are shared by
 * the actions of a skeleton, so an action has to hide what it doesn't use, and a picture named in
 * a track must be a key of that skeleton's pictures. The halo is a factory that other files can
 * use with action names of their own.
 */
const breathing = (time: number): Key[] => [
  [0, 0.6, 'swing'],
  [time / 2, 1, 'swing'],
  [time, 0.6],
];

/** 2: the scales sway over the gold; 1: coins jump out. */
async function lianjin(): Promise<Skeleton> {
  // The last coin starts at 283 ms (17/18 of 300) and is gone by 1183, before the action ends at
  // 1300. Coins with an odd index go left, the others right.
  const coins = flight({
    picture: 'coin',
    count: 18,
    seed: 3,
    time: 900,
    starts: 300,
    from: [60, 20],
    way: [190, -230],
    turn: 360,
    size: [0.7, 1.1],
  });
  // For the action without jumping coins: their parts have no alpha of their own, so without an
  // empty picture they would lie visible on the gold.
  const still = Object.fromEntries(
    coins.map(({ name }) => [name, { picture: [[0, '']] as [number, string][] }]),
  );
  const time = 3000;
  // Goes from 0 to 5 degrees at 1500 ms and back to 0 at 3000. The action's duration is the same
  // time, so its end meets its beginning.
  const scales = { rotation: sway(5, time) };
  return {
    density: 1,
    pictures: {
      shine: shine(320, '#ffc04a'),
      gold: sign('gold-stack', 'gold', 170),
      scales: sign('scales', 'bronze', 170),
      coin: sign('two-coins', 'gold', 44),
    },
    parts: [
      { name: 'shine', picture: 'shine', glows: true },
      { name: 'scales', picture: 'scales', y: -56 },
      { name: 'gold', picture: 'gold', y: 50 },
      ...partsOf(coins),
    ],
    actions: {
      1: {
        duration: 1300,
        times: 1,
        tracks: {
          shine: {
            scale: [
              [0, 0.6, 'sineOut'],
              [300, 1.4],
              [1300, 1],
            ],
          },
          gold: {
            scale: [
              [0, 1, 'sineOut'],
              [140, 1.15],
              [400, 1],
            ],
          },
          ...tracksOf(coins),
        },
      },
      2: { duration: time, tracks: { shine: { alpha: breathing(time) }, scales, ...still } },
    },
  };
}

/** Rays that turn, to and fro in brightness. */
export const halo =
  (size: number, color: string, actions: readonly string[]) => async (): Promise<Skeleton> => ({
    density: 1,
    pictures: { rays: rays(size, 14, color), spark: spark(34, '#ffe28a') },
    parts: [
      { name: 'rays', picture: 'rays', glows: true },
      { name: 'spark1', picture: 'spark', x: -size * 0.24, y: -size * 0.2, glows: true },
      { name: 'spark2', picture: 'spark', x: size * 0.25, y: size * 0.16, glows: true },
    ],
    actions: Object.fromEntries(
      actions.map((name) => [
        name,
        {
          duration: 3000,
          tracks: {
            rays: { rotation: turning(90, 3000), alpha: breathing(3000) },
            spark1: { alpha: breathing(1500) },
            spark2: { rotation: turning(90, 3000) },
          },
        },
      ]),
    ),
  });

/**
 * The highest chapter in the table, found once when the module loads. Actions are numbered from 1
 * up to it without gaps, even if the table skips a chapter.
 */
const CHAPTERS = Math.max(...taskTables.TaskPlot.map(({ PlotB }) => PlotB));

/** A scroll unrolls in a burst of light; each chapter has its own sign on it. */
async function shidai(): Promise<Skeleton> {
  // The position in this list is part of the picture's name ("sign0" to "sign6") and decides which
  // chapter gets it, so a new order changes the chapters' signs.
  const signs = [
    'house',
    'crossed-swords',
    'scroll-unfurled',
    'flying-flag',
    'pagoda',
    'crown',
    'dragon-head',
  ];
  const time = 5000;
  // Used by the rays and the seal alike, so that they come and go together: full from 500 to 4500
  // ms, gone at 5000.
  const appears: Key[] = [
    [0, 0],
    [500, 1],
    [time - 500, 1],
    [time, 0],
  ];
  // Grows a little too far, to 1.12, just when the light is full, and settles at 1 by 800 ms.
  const grows: Key[] = [
    [0, 0.3, 'sineOut'],
    [500, 1.12],
    [800, 1],
  ];
  // Chapters count from 1 and signs from 0, and the signs start again when they run out: chapter 7
  // shows sign6, chapter 8 sign0.
  const chapter = (number: number) => ({
    duration: time,
    times: 1,
    tracks: {
      rays: { rotation: turning(80, time), alpha: appears, scale: grows },
      seal: {
        picture: [[0, `sign${(number - 1) % signs.length}`]] as [number, string][],
        alpha: appears,
        scale: grows,
      },
    },
  });
  // The seal's part has an empty picture, because the track of the chapter that plays puts the
  // sign in.
  return {
    density: 1,
    pictures: {
      rays: rays(640, 22, '#ffc04a'),
      ...Object.fromEntries(signs.map((name, i) => [`sign${i}`, sign(name, 'gold', 240)])),
    },
    parts: [
      { name: 'rays', picture: 'rays', glows: true },
      { name: 'seal', picture: '' },
    ],
    actions: Object.fromEntries(Array.from({ length: CHAPTERS }, (_, i) => [i + 1, chapter(i + 1)])),
  };
}

/** What each of the three days brings. */
async function kaisa(): Promise<Skeleton> {
  const signs = ['scroll-unfurled', 'open-book', 'open-treasure-chest'];
  // Takes the index from 0, while the action's name is one more: action 1 shows gift0. The gift
  // rises by 14 and is back at 2400 ms, where the action ends.
  const day = (i: number) => ({
    duration: 2400,
    tracks: { gift: { picture: [[0, `gift${i}`]] as [number, string][], y: sway(-14, 2400) } },
  });
  return {
    density: 1,
    pictures: Object.fromEntries(signs.map((name, i) => [`gift${i}`, sign(name, 'gold', 170)])),
    parts: [{ name: 'gift', picture: '' }],
    actions: Object.fromEntries(signs.map((_, i) => [i + 1, day(i)])),
  };
}

/** A lantern takes a wish up. */
async function xuyuan(): Promise<Skeleton> {
  const duration = 1500;
  // The last spark starts at 650 ms and is gone by 1350, before the lantern's 1500 are over.
  const sparks = flight({
    picture: 'spark',
    count: 14,
    seed: 5,
    time: 700,
    starts: 700,
    glows: true,
    from: [50, 40],
    way: [70, -150],
    size: [0.5, 1],
  });
  // The lantern and its shine share this path and the fading below; with different keys the light
  // would drift away from the lantern.
  const rises: Key[] = [
    [0, 30, 'sineOut'],
    [duration, -150],
  ];
  const fades: Key[] = [
    [0, 0],
    [200, 1],
    [1100, 1],
    [duration, 0],
  ];
  return {
    density: 1,
    pictures: {
      shine: shine(220, '#ffb04a'),
      lantern: sign('paper-lantern', 'orange', 110),
      spark: spark(34, '#ffe28a'),
    },
    parts: [
      { name: 'shine', picture: 'shine', glows: true },
      { name: 'lantern', picture: 'lantern' },
      ...partsOf(sparks),
    ],
    actions: {
      xuyuan: {
        duration,
        times: 1,
        tracks: {
          shine: { y: rises, alpha: fades },
          lantern: { y: rises, alpha: fades, rotation: sway(6, duration) },
          ...tracksOf(sparks),
        },
      },
    },
  };
}

/**
 * The keys become file names, and must differ from those of the other groups, or joining them
 * throws. A halo gets its action's name separately, here the same as its key.
 */
export const gifts = {
  lianjin,
  shidai,
  kaisa,
  xuyuan,
  zaixian: halo(150, '#ffd35a', ['zaixian']),
  LMbaoxiang: halo(130, '#ffd35a', ['LMbaoxiang']),
  kejifeiyue: halo(300, '#ffc04a', ['kejifeiyue']),
};
