// The game of the alliance's hunt, as it runs past: hare, deer, boar, and a goose in the air.
import type { Material } from '../../art/paint';
import { type Unit, wave } from '../armies/Unit';
import { ball, limb, moved, type Solid } from '../figures/solids';

/**
 * Multiplies x, so one description gives both the left and the right half.
 */
const SIDES = [1, -1] as const;

interface Build {
  coat: Material;
  belly: Material;
  /** Length of its legs, and half its trunk: across, up, along. */
  legs: number;
  trunk: readonly [number, number, number];
  /** How far its feet reach at a gallop. */
  stride: number;
}

/** Legs that gallop, fore and hind ones in turn, and a trunk that rises and falls. */
function gallop({ coat, belly, legs, trunk, stride }: Build, time: number): Solid[] {
  const [wide, high, long] = trunk;
  // Runs at twice the pace of the legs.
  const rise = 3 * wave(time * 2);
  const leg = (side: number, end: number): Solid[] => {
    // Hind legs are 0.45 apart from the fore ones, and the two sides 0.12 from each other, so no
    // two feet land together.
    const phase = time + (end > 0 ? 0 : 0.45) + side * 0.06;
    // Moves with `rise`, or the legs would come loose from the trunk.
    const hip = [side * wide * 0.6, legs + high * 0.5 + rise, end * long * 0.65] as const;
    // The foot swings along z and is lifted a quarter ahead of that swing. The lower limit of 0
    // keeps it on the ground instead of below it for the rest.
    const foot = [
      hip[0],
      Math.max(0, stride * 0.45 * wave(phase + 0.25)),
      hip[2] + stride * wave(phase),
    ] as const;
    // Halfway between hip and foot, pushed 3 forward on fore legs and 3 back on hind ones, so that
    // the legs bend.
    const knee = [hip[0], (hip[1] + foot[1]) / 2, (hip[2] + foot[2]) / 2 + end * 3] as const;
    return [
      limb([...hip], [...knee], coat, wide * 0.42, { end: wide * 0.26 }),
      limb([...knee], [...foot], coat, wide * 0.24, { end: wide * 0.18 }),
    ];
  };
  // The centre lies one half height above the legs, so the trunk begins where they end: for the
  // hare, 12 to 38 before it rises.
  return [
    ball([0, legs + high + rise, 0], [wide, high, long], coat),
    ball([0, legs + high * 0.55 + rise, 0], [wide * 0.8, high * 0.62, long * 0.8], belly),
    ...SIDES.flatMap((side) => [1, -1].flatMap((end) => leg(side, end))),
  ];
}

/**
 * Head, tail and eyes stay at fixed heights while the trunk moves; of the added parts, the ears
 * alone follow the time.
 */
const hare = (time: number): Solid[] => [
  ...gallop({ coat: 'bronze', belly: 'parchment', legs: 12, trunk: [11, 13, 24], stride: 17 }, time),
  ball([0, 38, 27], [8, 8, 11], 'bronze'),
  ball([0, 30, -25], [6, 6, 6], 'white'),
  ...SIDES.map((side) =>
    limb([side * 4, 43, 24], [side * 6, 64 + 2 * wave(time), 12], 'bronze', 3.4, { end: 2 }),
  ),
  ...SIDES.map((side) => ball([side * 7, 40, 32], [1.6, 2, 2], 'ink')),
];

const deer = (time: number): Solid[] => {
  // Shared by head, antlers, ears and eyes, which have to move as one. The neck takes it at its
  // upper end and stays fixed at the shoulder.
  const nod = 2 * wave(time);
  return [
    ...gallop({ coat: 'orange', belly: 'parchment', legs: 46, trunk: [14, 17, 40], stride: 30 }, time),
    limb([0, 70, 32], [0, 100 + nod, 52], 'orange', 11, { end: 7 }),
    ball([0, 106 + nod, 59], [7.5, 8, 14], 'orange'),
    ball([0, 72, -41], [5, 7, 5], 'white'),
    ...SIDES.flatMap((side) => [
      limb([side * 4, 112 + nod, 54], [side * 15, 138 + nod, 42], 'parchment', 2.6, { end: 1.6 }),
      limb([side * 10, 126 + nod, 48], [side * 17, 134 + nod, 62], 'parchment', 2, { end: 1 }),
      limb([side * 13, 134 + nod, 44], [side * 19, 148 + nod, 54], 'parchment', 1.8, { end: 0.8 }),
      limb([side * 6, 111 + nod, 52], [side * 15, 114 + nod, 46], 'orange', 3, { end: 1 }),
      ball([side * 7, 108 + nod, 62], [1.6, 2, 2], 'ink'),
    ]),
  ];
};

/**
 * The six bristles run from z = 26 back to -29 and are highest at the third, which gives the back
 * its hump.
 */
const boar = (time: number): Solid[] => [
  ...gallop({ coat: 'ink', belly: 'bronze', legs: 24, trunk: [19, 24, 42], stride: 21 }, time),
  ball([0, 50, 40], [14, 15, 20], 'ink'),
  ball([0, 44, 60], [7, 7, 8], 'red'),
  ...Array.from({ length: 6 }, (_, i) =>
    limb(
      [0, 68 - Math.abs(i - 2) * 2, 26 - i * 11],
      [0, 77 - Math.abs(i - 2) * 2, 20 - i * 11],
      'bronze',
      2.4,
      { end: 0.6 },
    ),
  ),
  ...SIDES.flatMap((side) => [
    limb([side * 7, 41, 56], [side * 11, 51, 64], 'white', 2.4, { end: 0.6 }),
    limb([side * 9, 62, 34], [side * 14, 72, 30], 'ink', 4, { end: 1 }),
    ball([side * 12, 53, 50], [1.8, 2, 2], 'gold'),
  ]),
];

const goose = (time: number): Solid[] => {
  // The body sinks while the wings rise: at a beat of 1 it lies at 57, the wing joints at 96 and
  // the tips at 116. Inner and outer wing name the same joint, so both have to change together.
  const beat = wave(time);
  return [
    ball([0, 60 - 3 * beat, 0], [12, 12, 30], 'white'),
    ball([0, 60 - 3 * beat, -30], [7, 4, 13], 'ink'),
    limb([0, 64 - 3 * beat, 24], [0, 72, 58], 'white', 6, { end: 4 }),
    ball([0, 73, 62], [5, 5, 8], 'ink'),
    limb([0, 72, 68], [0, 71, 79], 'orange', 2.8, { end: 1 }),
    ...SIDES.flatMap((side) => [
      limb([side * 8, 64, 5], [side * 34, 72 + 24 * beat, -2], 'white', 9, { end: 7 }),
      limb([side * 34, 72 + 24 * beat, -2], [side * 60, 70 + 46 * beat, -12], 'stone', 7, { end: 2 }),
    ]),
  ];
};

/** Falls on its side and slides a little. */
const struck = (still: Solid[], time: number): Solid[] => {
  // Complete at 0.7, after which the animal lies still for the remaining frames.
  const fall = Math.min(1, time / 0.7);
  // The hop is zero at both ends, and the power of 1.5 lets the roll begin slowly. At time 0.35,
  // `fall` is 0.5: 8 up, 7 along and about 29 of the 82 degrees.
  return moved(still, [0, 8 * Math.sin(fall * Math.PI), 14 * fall], [0, 0, -82 * fall ** 1.5]);
};

/**
 * Size is applied after the fall, so the slide grows with the animal: 14 becomes 18.2 for the
 * hare. The fall starts from one fixed pose, at 0.1, so the legs stop running. The shadow follows
 * the size unless it is given.
 */
const running = (pose: (time: number) => Solid[], size = 1, shadow = 34 * size): Unit => ({
  view: { w: 210, h: 190, feet: [105, 160], shadow, slant: 14 },
  actions: {
    run: { frames: 8, pose: (time) => moved(pose(time), [0, 0, 0], [], size) },
    die: { frames: 8, pose: (time) => moved(struck(pose(0.1), time), [0, 0, 0], [], size) },
  },
});

/** By the ids of the table of game. */
export const animals: Record<number, Unit> = {
  1: running(hare, 1.3),
  2: running(deer),
  3: running(boar, 1.15),
  // High in the air.
  4: running(goose, 1, 0),
};
