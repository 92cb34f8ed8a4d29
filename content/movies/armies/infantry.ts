// Spearmen with round shields.
import type { Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';
import { type Dress, onGround, type Pose, soldier } from './soldier';
import { breath, falling, strike, type Unit, wave } from './Unit';
import { shield, spear } from './weapons';

const DRESS: Dress = { coat: 'vermilion', armour: 'stone', plume: 'red' };

/**
 * The weapon must come with its place above the ground. The shield is placed here from the left
 * hand, and has the colour of the coat.
 */
const armed = (pose: Pose, weapon: Solid[], dress: Dress): Solid[] => [
  ...soldier(pose, dress),
  ...weapon,
  ...shield(onGround(pose.left), dress.coat),
];

/**
 * The default dress matters: the company hands this function on as one that takes only a time.
 */
export function marching(time: number, dress = DRESS): Solid[] {
  // Without its sign the wave lifts the hand twice in a stride, once for each step, while the hand
  // goes to and fro only once.
  const right: Vector = [-13, 1 + Math.abs(wave(time)) * 2, 5 - wave(time) * 2];
  const left: Vector = [12, 0, 7 + wave(time) * 2];
  return armed({ left, right, step: time, lean: 3 }, spear(onGround(right), [14]), dress);
}

export function thrusting(time: number, dress = DRESS): Solid[] {
  // At time 0.35 the thrust is 1: the right hand is at z 17, the spear is tilted 88 degrees,
  // nearly level, and the shield hand is drawn back from z 8 to 4. At times 0 and 1 it is 0, so
  // the attack ends as it began.
  const thrust = strike(time);
  const right: Vector = [-11, 3 + thrust * 2, 2 + thrust * 15];
  const left: Vector = [12, 1, 8 - thrust * 4];
  return armed(
    { left, right, lean: thrust * 6, low: thrust * 2 },
    spear(onGround(right), [58 + thrust * 30]),
    dress,
  );
}

function standing(time: number, dress: Dress): Solid[] {
  const low = breath(time) * 1.2;
  const right: Vector = [-13.5, 2, 5];
  // No turn is given, so the spear stands upright.
  return armed({ left: [12, -low, 7], right, low }, spear(onGround(right)), dress);
}

/**
 * The fall starts from the standing pose at time 0, held still, so that only `falling` moves him;
 * spear and shield go down with him.
 */
export const infantryIn = (dress: Dress): Unit => ({
  view: { w: 116, h: 108, feet: [58, 72], shadow: 17 },
  actions: {
    run: { frames: 8, pose: (time) => marching(time, dress) },
    stand: { frames: 6, pose: (time) => standing(time, dress) },
    attack: { frames: 6, pose: (time) => thrusting(time, dress) },
    die: { frames: 6, pose: (time) => falling(standing(0, dress), time) },
  },
});

export const infantry = infantryIn(DRESS);
