// What plays over units of the maps: they merge, heal, are hurt, held captive or burn.
import type { Key, SkeletonAction } from '../../../src/engine/skeleton/format';
import { type Flying, flight, partsOf, puff, ring, shine, sign, spark, sway, tracksOf } from './bits';
import type { Skeleton } from './index';

/**
 * The length of all five merging actions. The keys below go up to 760 and the flights to 880, so a
 * shorter time would cut them off.
 */
const MERGE = 900;

/** Light spreads, sparks rise, and a beam stands for a moment. */
async function hecheng(): Promise<Skeleton> {
  // 560 and 300 make 860; the coins below, with 620 and 260, make 880. Both stay inside MERGE.
  const sparks = flight({
    picture: 'spark',
    count: 16,
    seed: 4,
    time: 560,
    starts: 300,
    from: [46, 16],
    way: [46, -120],
    glows: true,
    turn: 90,
  });
  const coins = flight({
    picture: 'star',
    count: 8,
    seed: 9,
    time: 620,
    starts: 260,
    from: [30, 10],
    way: [90, -130],
    glows: true,
    turn: 180,
  });
  // The five actions differ in the scale of "all" and in whether the coins fly. The coins are
  // parts of the skeleton in each case, so a merge that is not rich has to set their alpha to 0
  // and not just leave out their tracks. The second ring is held at alpha 0 until 140 and then
  // follows the first.
  const action = (size: number, isRich: boolean): SkeletonAction => ({
    duration: MERGE,
    times: 1,
    tracks: {
      all: { scale: [[0, size]] },
      ring: {
        scale: [
          [0, 0.3, 'cubicOut'],
          [520, 2.1],
        ],
        alpha: [
          [0, 1],
          [300, 1],
          [560, 0],
        ],
      },
      second: {
        scale: [
          [140, 0.3, 'cubicOut'],
          [760, 1.7],
        ],
        alpha: [
          [0, 0, 'hold'],
          [140, 1],
          [760, 0],
        ],
      },
      beam: {
        scaleX: [
          [0, 0.4, 'cubicOut'],
          [200, 1.1],
          [640, 0.2],
        ],
        alpha: [
          [0, 0],
          [140, 0.9],
          [640, 0],
        ],
      },
      ...tracksOf(sparks),
      ...(isRich
        ? tracksOf(coins)
        : Object.fromEntries(coins.map(({ name }) => [name, { alpha: [[0, 0]] }]))),
    },
  });
  // The pieces need "all" as their parent, or its scale would reach the rings and the beam but not
  // them.
  const under = (parts: Flying[]) => partsOf(parts).map((part) => ({ ...part, parent: 'all' }));
  // The names with "_1" are the rich form of the same size, and size 3 has none. Both rings share
  // one picture.
  return {
    pictures: {
      ring: ring(120, '#ffc65a'),
      beam: { ...shine(120, '#ffd27a') },
      spark: spark(26, '#ffcf62'),
      star: spark(34, '#ff9a4a'),
    },
    parts: [
      { name: 'all' },
      { name: 'ring', parent: 'all', picture: 'ring', glows: true },
      { name: 'second', parent: 'all', picture: 'ring', glows: true },
      { name: 'beam', parent: 'all', picture: 'beam', y: -60, scaleX: 0.8, scaleY: 1.9, glows: true },
      ...under(sparks),
      ...under(coins),
    ],
    actions: {
      1: action(0.8, false),
      '1_1': action(0.8, true),
      2: action(1.5, false),
      '2_1': action(1.5, true),
      3: action(2.2, false),
    },
  };
}

/** Dust when something is picked up. */
async function yanwu(): Promise<Skeleton> {
  // With starts of just 40 the puffs go up almost at once, as one cloud. 420 and 40 make 460,
  // within the action's 480.
  const clouds = flight({
    picture: 'puff',
    count: 12,
    seed: 3,
    time: 420,
    starts: 40,
    from: [44, 12],
    way: [56, -26],
    size: [0.5, 1.1],
  });
  return {
    density: 1,
    pictures: { puff: puff(70, '#e9cfae') },
    parts: partsOf(clouds),
    actions: { yanwu: { duration: 480, times: 1, tracks: tracksOf(clouds) } },
  };
}

/**
 * Crosses that rise slowly, for the two skeletons that heal. Both must have a picture called
 * "cross". The 800 of flight plus the starts should give the length of the action: 500 for 1300,
 * 800 for 1600.
 */
const leaves = (seed: number, starts: number): Flying[] =>
  flight({
    picture: 'cross',
    count: 7,
    seed,
    time: 800,
    starts,
    from: [26, 10],
    way: [16, -74],
    size: [0.5, 1],
  });

async function zhiliao(): Promise<Skeleton> {
  // These starts make the flight last just as long as the action, 1300; the ring is gone by 800.
  const crosses = leaves(5, 500);
  return {
    pictures: { cross: sign('health-normal', 'green', 26), ring: ring(120, '#7af08a') },
    parts: [{ name: 'ring', picture: 'ring', glows: true }, ...partsOf(crosses)],
    actions: {
      zhiliao: {
        duration: 1300,
        times: 1,
        tracks: {
          ring: {
            scale: [
              [0, 0.3, 'cubicOut'],
              [700, 1.5],
            ],
            alpha: [
              [0, 1],
              [800, 0],
            ],
          },
          ...tracksOf(crosses),
        },
      },
    },
  };
}

/** Over units that heal, or wait for it. */
async function zhuangtai(): Promise<Skeleton> {
  // The same crosses go into the parts, into the tracks of one action and into the hiding of the
  // other, so the names agree.
  const crosses = leaves(8, 800);
  const hidden = Object.fromEntries(
    crosses.map(({ name }) => [name, { alpha: [[0, 0] as [number, number]] }]),
  );
  // Heart and crosses are both parts here, and each action puts out what belongs to the other:
  // "zhiliao" sets the heart's alpha to 0, "siwang" uses hidden for the crosses. A new part needs
  // the same care in both. The heart beats once, up to 360, and rests for the remainder of its
  // 1000.
  return {
    pictures: { cross: sign('health-normal', 'green', 24), heart: sign('broken-heart', 'red', 44) },
    parts: [{ name: 'heart', picture: 'heart', y: -58 }, ...partsOf(crosses)],
    actions: {
      zhiliao: { duration: 1600, tracks: { heart: { alpha: [[0, 0]] }, ...tracksOf(crosses) } },
      siwang: {
        duration: 1000,
        tracks: {
          heart: {
            y: sway(-7, 1000),
            scale: [
              [0, 1, 'swing'],
              [180, 1.14, 'swing'],
              [360, 1],
            ],
          },
          ...hidden,
        },
      },
    },
  };
}

/**
 * The anchor sits near the top of the chains, so they swing like something hung up and not about
 * their middle. The last key equals the first, at -12.
 */
const nuli = async (): Promise<Skeleton> => ({
  pictures: { chains: sign('manacles', 'stone', 64), shine: shine(110, '#ffb25a') },
  parts: [
    { name: 'shine', picture: 'shine', y: -70, alpha: 0.5, glows: true },
    { name: 'chains', picture: 'chains', anchor: [0.5, 0.1], y: -98 },
  ],
  actions: {
    nuli: {
      duration: 1800,
      tracks: {
        chains: {
          rotation: [
            [0, -12, 'swing'],
            [900, 12, 'swing'],
            [1800, -12],
          ],
        },
      },
    },
  },
});

/** A captive is questioned: a lantern swings before his face, and beads of sweat fly. */
async function bianda(): Promise<Skeleton> {
  const time = 1500;
  // 500, 900 and the 100 of "after" make up the 1500 of the action.
  const sweat = flight({
    picture: 'drop',
    count: 10,
    seed: 4,
    time: 500,
    starts: 900,
    after: 100,
    from: [30, 8],
    way: [64, 40],
    size: [0.6, 1],
  });
  // "lantern" has no picture: it is the point from which the body and its shine hang. Turning it
  // swings both together, and fading it is written once. The body is anchored at its top edge for
  // this. Each swing takes 375, a quarter of the time; the last one ends upright at 0 while the
  // lantern fades over 150.
  return {
    pictures: {
      lantern: sign('lantern-flame', 'gold', 76),
      shine: shine(170, '#ffc65a'),
      drop: sign('drop', 'blue', 26),
    },
    parts: [
      { name: 'lantern', y: -66 },
      { name: 'shine', parent: 'lantern', picture: 'shine', y: 34, alpha: 0.7, glows: true },
      { name: 'body', parent: 'lantern', picture: 'lantern', anchor: [0.5, 0] },
      ...partsOf(sweat),
    ],
    actions: {
      bianda: {
        duration: time,
        times: 1,
        tracks: {
          lantern: {
            rotation: [
              [0, -34, 'swing'],
              [375, 34, 'swing'],
              [750, -34, 'swing'],
              [1125, 34, 'swing'],
              [time, 0],
            ],
            alpha: [
              [0, 0],
              [150, 1],
              [time - 150, 1],
              [time, 0],
            ],
          },
          ...tracksOf(sweat),
        },
      },
    },
  };
}

/** A captive's city: his own burns (3), over others hang manacles (2). */
async function lunxian(): Promise<Skeleton> {
  const time = 1100;
  // Flames and smoke both fill the action exactly: 520 and 580, 620 and 480 each make 1100.
  const flames = flight({
    picture: 'flame',
    count: 16,
    seed: 12,
    time: 520,
    starts: 580,
    from: [80, 22],
    way: [8, -46],
    size: [0.6, 1.3],
    glows: true,
  });
  const smoke = flight({
    picture: 'smoke',
    count: 8,
    seed: 6,
    time: 620,
    starts: 480,
    from: [70, 10],
    way: [34, -130],
    size: [0.7, 1.5],
  });
  // Four fires that stay in place beneath the flying flames. Their y takes turns between -8 and
  // 12, so they do not stand in a row.
  const hearths = [-70, -26, 24, 66].map((x, i) => ({
    name: `hearth${i}`,
    picture: 'flame',
    glows: true,
    x,
    y: i % 2 ? 12 : -8,
    scaleX: 1.3,
    scaleY: 1.7,
  }));
  // Each hearth flares a little later than the one before, by 0.12 of the time. Hearth 0 has its
  // keys at 220 and 495, hearth 3 at 616 and 891. A sixth hearth would break the order, as 0.45 +
  // 5 * 0.12 is past the end. Start and end are both 1.
  const flicker = (i: number): Key[] => [
    [0, 1, 'swing'],
    [time * (0.2 + i * 0.12), 1.25, 'swing'],
    [time * (0.45 + i * 0.12), 0.85, 'swing'],
    [time, 1],
  ];
  const manacles = { name: 'manacles', picture: '', y: -118 };
  // The palace is the parent of all that burns, so its y of -100 lifts the fire as a whole. The
  // manacles stay outside it and carry their own height.
  const burning = [...partsOf(smoke), ...hearths, ...partsOf(flames)].map((part) => ({
    ...part,
    parent: 'palace',
  }));
  // Action 2 takes its names from the whole burning list, so a new fire is covered there without
  // more work. In action 3 the hearths need their own tracks, because they do not come from flight
  // and tracksOf knows nothing of them.
  return {
    pictures: {
      flame: shine(56, '#ff7a2c'),
      smoke: puff(90, '#4a3442'),
      manacles: sign('manacles', 'red', 62),
    },
    // Its place is the foot of the stairs.
    parts: [{ name: 'palace', y: -100 }, ...burning, manacles],
    actions: {
      2: {
        duration: 1800,
        tracks: {
          ...Object.fromEntries(
            burning.map(({ name }) => [name, { picture: [[0, '']] as [number, string][] }]),
          ),
          manacles: { picture: [[0, 'manacles']], y: sway(-8, 1800) },
        },
      },
      3: {
        duration: time,
        tracks: {
          ...tracksOf(smoke),
          ...tracksOf(flames),
          ...Object.fromEntries(hearths.map(({ name }, i) => [name, { scale: flicker(i) }])),
        },
      },
    },
  };
}

/** Marks the area whose guardians are to be beaten. */
const jsdikuai = async (): Promise<Skeleton> => ({
  pictures: { ring: ring(220, '#ff7a4a'), swords: sign('crossed-swords', 'vermilion', 92) },
  parts: [
    { name: 'ring', picture: 'ring', glows: true },
    { name: 'swords', picture: 'swords', y: -62 },
  ],
  actions: {
    jsdikuai: {
      duration: 1400,
      tracks: {
        ring: {
          scale: [
            [0, 0.7, 'sineOut'],
            [1400, 1.7],
          ],
          alpha: [
            [0, 1],
            [1400, 0],
          ],
        },
        swords: { y: sway(-12, 1400) },
      },
    },
  },
});

/**
 * The keys are the functions' names. Most actions inside have names of their own, so the two need
 * not agree: "zhuangtai" holds "zhiliao" and "siwang".
 */
export const units = { hecheng, yanwu, zhiliao, zhuangtai, nuli, bianda, lunxian, jsdikuai };
