// Archers with a quiver on their backs.
import type { Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';
import { onGround, type Pose, soldier } from './soldier';
import { breath, type Unit, wave } from './Unit';
import { bow, quiver } from './weapons';

const DRESS = { coat: 'jade', armour: 'bronze', plume: 'white' } as const;
/** How far the string is pulled, and when it is let go. */
const PULL = 13;
const SHOT = 0.6;

const armed = (pose: Pose, weapon: Solid[]): Solid[] => [...soldier(pose, DRESS), ...weapon, ...quiver()];

function marching(time: number): Solid[] {
  const left: Vector = [13, 0, 6 + wave(time) * 3];
  return armed({ left, right: [-12, 0, 4 - wave(time) * 5], step: time }, bow(onGround(left), 0, [50]));
}

function standing(time: number): Solid[] {
  const low = breath(time) * 1.2;
  const left: Vector = [13, 1 - low, 6];
  return armed({ left, right: [-12, -1, 4], low }, bow(onGround(left), 0, [12]));
}

function shooting(time: number): Solid[] {
  const pull = time < SHOT ? (time / SHOT) * PULL : 0;
  const left: Vector = [5, 7, 17];
  return armed({ left, right: [4 - pull * 0.4, 7, 12 - pull] }, bow(onGround(left), pull));
}

export const archers: Unit = {
  view: { w: 92, h: 100, feet: [46, 68], shadow: 17 },
  actions: {
    run: { frames: 8, pose: marching },
    stand: { frames: 6, pose: standing },
    attack: { frames: 6, pose: shooting },
  },
};
