// The armies: how each one looks and moves. Poses are given for a time from 0 to 1 of the action.
import type { View } from '../figures/render';
import { ball, limb, moved, type Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';
import { horse, saddle } from './horse';
import { soldier, upperBody, wave } from './soldier';
import { bow, quiver, shield, spear } from './weapons';

interface Action {
  frames: number;
  pose(time: number): Solid[];
}

export interface Army {
  view: Omit<View, 'turn'>;
  /** By the names of the game's actions. */
  actions: Record<'run' | 'stand' | 'attack', Action>;
}

const BELT = 20;
const onGround = ([x, y, z]: Vector): Vector => [x, y + BELT, z];

/** Out quickly and back slowly, 0 to 1 and to 0. */
const strike = (time: number): number => (time < 0.35 ? (time / 0.35) ** 2 : ((1 - time) / 0.65) ** 1.5);
const breath = (time: number): number => 0.5 + 0.5 * wave(time);

// ---- infantry ------------------------------------------------------------------------------------------------------

const redCoat = { coat: 'vermilion', armour: 'stone', plume: 'red' } as const;

function spearman(
  left: Vector,
  right: Vector,
  weapon: Solid[],
  pose: { step?: number; lean?: number; low?: number },
) {
  return [...soldier({ ...pose, left, right }, redCoat), ...weapon, ...shield(onGround(left), 'vermilion')];
}

const infantry: Army = {
  view: { w: 116, h: 108, feet: [58, 72], shadow: 17 },
  actions: {
    run: {
      frames: 8,
      pose(time) {
        const right: Vector = [-13, 1 + Math.abs(wave(time)) * 2, 5 - wave(time) * 2];
        return spearman([12, 0, 7 + wave(time) * 2], right, spear(onGround(right), [14]), {
          step: time,
          lean: 3,
        });
      },
    },
    stand: {
      frames: 6,
      pose(time) {
        const low = breath(time) * 1.2;
        const right: Vector = [-13.5, 2, 5];
        return spearman([12, -low, 7], right, spear(onGround(right)), { low });
      },
    },
    attack: {
      frames: 6,
      pose(time) {
        const thrust = strike(time);
        const right: Vector = [-11, 3 + thrust * 2, 2 + thrust * 15];
        return spearman([12, 1, 8 - thrust * 4], right, spear(onGround(right), [88 - (1 - thrust) * 30]), {
          lean: thrust * 6,
          low: thrust * 2,
        });
      },
    },
  },
};

// ---- cavalry -------------------------------------------------------------------------------------------------------

const blueCoat = { coat: 'blue', armour: 'stone', plume: 'gold' } as const;
const bay = { skin: 'bronze', mane: 'ink', cloth: 'vermilion' } as const;

function rider(stride: number | undefined, right: Vector, lean: number, tilt: number): Solid[] {
  const seat = saddle(stride) + 5;
  const legs = ([1, -1] as const).flatMap((side) => [
    limb([side * 5, seat - 4, 1], [side * 10.5, seat - 13, 6], 'blue', 3.6, { end: 3 }),
    ball([side * 10.6, seat - 14.5, 8], [2.8, 2.6, 4.6], 'ink'),
  ]);
  return [
    ...horse(stride, bay),
    ...legs,
    ...moved(
      [...upperBody({ left: [6, 0, 12], right, lean }, blueCoat, lean / 3), ...spear(right, [tilt], 74)],
      [0, seat, -1],
    ),
  ];
}

const cavalry: Army = {
  view: { w: 132, h: 140, feet: [66, 90], shadow: 26 },
  actions: {
    run: { frames: 8, pose: (time) => rider(time, [-13, 2, 6], 4, 40) },
    stand: { frames: 6, pose: (time) => rider(undefined, [-13, 2 - breath(time), 5], 0, 4) },
    attack: {
      frames: 6,
      pose: (time) =>
        rider(undefined, [-12, 3, 3 + strike(time) * 13], strike(time) * 6, 62 + strike(time) * 34),
    },
  },
};

// ---- archers -------------------------------------------------------------------------------------------------------

const greenCoat = { coat: 'jade', armour: 'bronze', plume: 'white' } as const;

function archer(
  left: Vector,
  right: Vector,
  weapon: Solid[],
  pose: { step?: number; low?: number },
): Solid[] {
  return [...soldier({ ...pose, left, right }, greenCoat), ...weapon, ...quiver(BELT)];
}

const archers: Army = {
  view: { w: 92, h: 100, feet: [46, 68], shadow: 17 },
  actions: {
    run: {
      frames: 8,
      pose(time) {
        const left: Vector = [13, 0, 6 + wave(time) * 3];
        return archer(left, [-12, 0, 4 - wave(time) * 5], bow(onGround(left), 0, [50]), { step: time });
      },
    },
    stand: {
      frames: 6,
      pose(time) {
        const low = breath(time) * 1.2;
        const left: Vector = [13, 1 - low, 6];
        return archer(left, [-12, -1, 4], bow(onGround(left), 0, [12]), { low });
      },
    },
    attack: {
      frames: 6,
      pose(time) {
        const draw = time < 0.6 ? (time / 0.6) * 13 : 0;
        const left: Vector = [5, 7, 17];
        return archer(left, [4 - draw * 0.4, 7, 12 - draw], bow(onGround(left), draw), {});
      },
    },
  },
};

/** By the number in the file names. */
export const armies: Record<number, Army> = { 101: infantry, 201: cavalry, 301: archers };
