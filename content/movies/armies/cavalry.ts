// Lancers on horseback.
import { ball, limb, moved, type Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';
import { type Coat, horse, saddle } from './horse';
import { type Dress, upperBody } from './soldier';
import { breath, falling, strike, type Unit } from './Unit';
import { spear } from './weapons';

const DRESS: Dress = { coat: 'blue', armour: 'stone', plume: 'gold' };
const BAY: Coat = { skin: 'bronze', mane: 'ink', cloth: 'vermilion' };

export interface Ride {
  /** Of the gallop, 0 to 1; standing when absent. */
  stride?: number;
  /**
   * Reckoned from the belt, like the weapon; `rider` lifts both to the saddle.
   */
  right: Vector;
  lean?: number;
  /** What his right hand holds. */
  weapon: Solid[];
}

export function rider({ stride, right, lean = 0, weapon }: Ride, dress: Dress, coat: Coat): Solid[] {
  // The belt is 5 above the saddle: 37 when standing, and between 35 and 39 in gallop.
  const seat = saddle(stride) + 5;
  // The legs are already at their height above the ground, so they must stay out of the `moved`
  // below, or the seat would be added twice. Their x of about 10.5 keeps them outside the saddle
  // cloth, which is 9 wide to each side.
  const legs = [1, -1].flatMap((side) => [
    limb([side * 5, seat - 4, 1], [side * 10.5, seat - 13, 6], dress.coat, 3.6, { end: 3 }),
    ball([side * 10.6, seat - 14.5, 8], [2.8, 2.6, 4.6], 'ink'),
  ]);
  const body = upperBody({ left: [6, 0, 12], right, lean }, dress, lean / 3);
  // Body and weapon are moved together, so the weapon stays in the hand at any height of the seat,
  // without `onGround`.
  return [...horse(stride, coat), ...legs, ...moved([...body, ...weapon], [0, seat, -1])];
}

type Gait = Pick<Ride, 'stride' | 'lean'>;

export function cavalryIn(dress: Dress, coat: Coat): Unit {
  // The same `right` goes to the hand and to the spear; a change to only one would part them. The
  // lance is 74 long, against 62 for men on foot.
  const lancer = (right: Vector, tilt: number, gait: Gait = {}): Solid[] =>
    rider({ ...gait, right, weapon: spear(right, [tilt], 74) }, dress, coat);
  return {
    view: { w: 132, h: 140, feet: [66, 90], shadow: 26 },
    actions: {
      run: { frames: 8, pose: (time) => lancer([-13, 2, 6], 40, { stride: time, lean: 4 }) },
      stand: { frames: 6, pose: (time) => lancer([-13, 2 - breath(time), 5], 4) },
      attack: {
        frames: 6,
        // At time 0.35 `strike` is 1: the hand is at z 16, the body leans by 6 and the lance is
        // tilted 96 degrees, a little past level.
        pose: (time) =>
          lancer([-12, 3, 3 + strike(time) * 13], 62 + strike(time) * 34, { lean: strike(time) * 6 }),
      },
      die: { frames: 6, pose: (time) => falling(lancer([-13, 2, 5], 4), time) },
    },
  };
}

export const cavalry = cavalryIn(DRESS, BAY);
