// Light of heroes: behind ("xia") and before ("shang") the purple and the orange ones ("zi", "cheng"), around who has
// risen a level ("yxshengji"), on a hero among rewards ("cjyingxiong"), and the book of skills ("shu") in its shine
// ("guang").
import type { Key } from '../../../src/engine/skeleton/format';
import { iconPicture } from '../../art/icon';
import { blurred } from '../../art/paint';
import { flight, partsOf, ring, shine, spark, tracksOf } from './bits';
import type { Skeleton } from './index';
import { rays, turning } from './rewards';

/**
 * Builds lights around heroes from turning rays, glows and sparks that rise. This helper gives
 * keys that end on the value they began with, so a repeated action has no jump if its duration is
 * the same time. It serves brightness, scale and height alike. Two factories, for the halo and for
 * the burst of a new level, return functions that build a skeleton when called, so colour, size
 * and action name can vary while the movement stays the same.
 */
const breathing = (low: number, high: number, time: number): Key[] => [
  [0, low, 'swing'],
  [time / 2, high, 'swing'],
  [time, low],
];

/**
 * One flight takes at most 1500 ms, so an action that is to show the whole of it needs starts plus
 * 1500. The size changes the width of the field and the height of the climb, but neither the time
 * nor the drift sideways.
 */
const rising = (count: number, seed: number, starts: number, size = 1) =>
  flight({
    picture: 'spark',
    count,
    seed,
    time: 1500,
    starts,
    from: [210 * size, 30],
    way: [40, -420 * size],
    glows: true,
  });

/**
 * One skeleton with two actions, to be played behind and before the hero. Its last spark starts at
 * 1406 ms and is gone by 2906, within the 3000 of "shang".
 */
function halo(color: string, seed: number): () => Promise<Skeleton> {
  return async () => {
    const time = 12_000;
    const sparks = rising(16, seed, 1500).map((part) => ({ ...part }));
    // Keeps the sparks out of "xia", which has none of their tracks and would show them standing
    // still.
    const nothing = Object.fromEntries(
      sparks.map(({ name }) => [name, { picture: [[0, '']] as [number, string][] }]),
    );
    // The rays begin without a picture and only "xia" gives them one, so "shang" shows nothing but
    // sparks.
    return {
      density: 0.6,
      pictures: { rays: rays(720, 16, color), spark: spark(30, color) },
      parts: [{ name: 'rays', picture: '', y: -40, glows: true }, ...partsOf(sparks)],
      actions: {
        xia: {
          duration: time,
          tracks: {
            rays: { picture: [[0, 'rays']], rotation: turning(90, time), alpha: breathing(0.45, 0.8, time) },
            ...nothing,
          },
        },
        shang: { duration: 3000, tracks: tracksOf(sparks) },
      },
    };
  };
}

/** Light and a ring around what has risen, and sparks that fly up: a hero, a research, the player himself. */
const risen =
  (name: string, size = 1) =>
  async (): Promise<Skeleton> => {
    const time = 1600;
    // With a size of 0.36 the sparks start within 75.6 to either side and climb at most 151.2.
    const sparks = rising(22, 17, 400, size);
    // Half of a spark's size is fixed, so small versions keep sparks that can be seen: 36 at size
    // 1, about 24 at 0.36. The ring is scaled less in height than in width and lies flat: at size
    // 1 it grows from 360 by 180 to 540 by 81, and fades meanwhile.
    return {
      density: 0.7,
      pictures: {
        ring: ring(360 * size, '#ffe08a'),
        shine: shine(420 * size, '#ffd46a'),
        spark: spark(18 + 18 * size, '#ffe9a0'),
      },
      parts: [
        { name: 'shine', picture: 'shine', glows: true },
        { name: 'ring', picture: 'ring', y: 180 * size, glows: true },
        ...partsOf(sparks),
      ],
      actions: {
        [name]: {
          duration: time,
          times: 1,
          tracks: {
            shine: {
              alpha: [
                [0, 0],
                [200, 0.9],
                [900, 0],
              ],
            },
            ring: {
              scaleX: [
                [0, 0.3, 'sineOut'],
                [700, 1.5],
              ],
              scaleY: [
                [0, 0.1, 'sineOut'],
                [700, 0.45],
              ],
              alpha: [
                [0, 1],
                [700, 0],
              ],
            },
            ...tracksOf(sparks),
          },
        },
      },
    };
  };

async function cjyingxiong(): Promise<Skeleton> {
  const time = 4000;
  return {
    density: 1,
    pictures: { rays: rays(210, 14, '#ffc24a') },
    parts: [{ name: 'rays', picture: 'rays', glows: true }],
    actions: {
      cjyingxiong: {
        duration: time,
        tracks: { rays: { rotation: turning(90, time), alpha: breathing(0.5, 1, time) } },
      },
    },
  };
}

async function shu(): Promise<Skeleton> {
  // Book and shine share this time: at 1800 ms the book is at its lowest, 12 below the middle, and
  // the shine at its brightest.
  const time = 3600;
  return {
    density: 1,
    pictures: { book: iconPicture('spell-book', 'purple', 300), shine: shine(520, '#b98aff') },
    parts: [
      { name: 'shine', picture: 'shine', glows: true },
      { name: 'book', picture: 'book' },
    ],
    actions: {
      shu: {
        duration: time,
        tracks: { book: { y: breathing(-12, 12, time) }, shine: { alpha: breathing(0.5, 0.9, time) } },
      },
    },
  };
}

async function guang(): Promise<Skeleton> {
  // The last spark starts at 1710 ms and is gone by 3210, within the action's 3300.
  const sparks = rising(20, 29, 1800);
  return {
    density: 1,
    pictures: { spark: spark(30, '#d8b4ff') },
    parts: partsOf(sparks),
    actions: { guang: { duration: 3300, tracks: tracksOf(sparks) } },
  };
}

/** Around the small picture of who casts. */
async function wujiang(): Promise<Skeleton> {
  const [size, time] = [72, 900];
  // The tag stays open, so that each use can add its own stroke and close it: a wide blurred one
  // below, a thin bright one on top. The inset of 8 leaves room for half of the wide stroke, 4.5,
  // and some of its blur.
  const edge = `<rect x="8" y="8" width="${size - 16}" height="${size - 16}" rx="8" fill="none"`;
  const svg = `${blurred(`${edge} stroke="#ffb52e" stroke-width="9"/>`, 3)}${edge} stroke="#fff6cf" stroke-width="2.500"/>`;
  return {
    pictures: { frame: { w: size, h: size, svg } },
    parts: [{ name: 'frame', picture: 'frame', glows: true }],
    actions: {
      wujiang: {
        duration: time,
        tracks: { frame: { alpha: breathing(0.6, 1, time), scale: breathing(1, 1.08, time) } },
      },
    },
  };
}

export const heroes = {
  zi: halo('#c07aff', 3),
  cheng: halo('#ffa23c', 8),
  yxshengji: risen('yxshengji'),
  shengji: risen('shengji'),
  xushengji: risen('xushengji', 0.36),
  cjyingxiong,
  shu,
  guang,
  wujiang,
};
