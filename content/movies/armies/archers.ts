// Archers with a quiver on their backs.
import type { Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';
import { type Dress, onGround, type Pose, soldier } from './soldier';
import { breath, falling, type Unit, wave } from './Unit';
import { bow, quiver } from './weapons';

const DRESS: Dress = { coat: 'jade', armour: 'bronze', plume: 'white' };
/** How far the string is pulled, and when it is let go. */
const PULL = 13;
const SHOT = 0.6;

/**
 * The pose is reckoned from the belt but the weapon from the ground, so callers pass the hand
 * through `onGround` before they give it to `bow`.
 */
type Armed = (pose: Pose, weapon: Solid[]) => Solid[];

/**
 * The hands swing against each other: at time 0.25 the left is at z 9 and the right at z -1. All
 * of it runs on `wave`, so time 1 joins time 0 without a jump.
 */
function marching(armed: Armed, time: number): Solid[] {
  const left: Vector = [13, 0, 6 + wave(time) * 3];
  return armed({ left, right: [-12, 0, 4 - wave(time) * 5], step: time }, bow(onGround(left), 0, [50]));
}

function standing(armed: Armed, time: number): Solid[] {
  const low = breath(time) * 1.2;
  const left: Vector = [13, 1 - low, 6];
  return armed({ left, right: [-12, -1, 4], low }, bow(onGround(left), 0, [12]));
}

function shooting(armed: Armed, time: number): Solid[] {
  // The pull grows evenly and drops to 0 at once at SHOT: at time 0.3 it is 6.5, from 0.6 on it is
  // 0, and then `bow` leaves out the arrow too.
  const pull = time < SHOT ? (time / SHOT) * PULL : 0;
  const left: Vector = [5, 7, 17];
  // The right hand stays at the string: the bow is at z 17 and its string 5 behind, so 12 - pull
  // is just where `bow` puts the pulled point.
  return armed({ left, right: [4 - pull * 0.4, 7, 12 - pull] }, bow(onGround(left), pull));
}

export function archersIn(dress: Dress): Unit {
  // The quiver has a fixed place and doesn't follow the pose.
  const armed: Armed = (pose, weapon) => [...soldier(pose, dress), ...weapon, ...quiver()];
  return {
    view: { w: 92, h: 100, feet: [46, 68], shadow: 17 },
    actions: {
      run: { frames: 8, pose: (time) => marching(armed, time) },
      stand: { frames: 6, pose: (time) => standing(armed, time) },
      attack: { frames: 6, pose: (time) => shooting(armed, time) },
      die: { frames: 6, pose: (time) => falling(standing(armed, 0), time) },
    },
  };
}

export const archers = archersIn(DRESS);
