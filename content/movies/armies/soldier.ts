// A small soldier of the old kingdom: a plumed helmet, armour over a long coat, and his hands where his weapon is.
import type { Material } from '../../art/paint';
import { ball, dome, limb, moved, type Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';
import { wave } from './Unit';

export interface Dress {
  coat: Material;
  armour: Material;
  plume: Material;
}

export interface Pose {
  left: Vector;
  right: Vector;
  /** Where his feet are in their step, 0 to 1; standing when absent. */
  step?: number;
  /** How far the head leans to the front. */
  lean?: number;
  /** How far he sinks in. */
  low?: number;
}

const SKIN: Material = 'parchment';
/** Degrees: from above little would be seen of his face. */
const LOOKS_UP = -24;

/** Height of the belt, from which hands are reckoned. */
const BELT = 20;
export const onGround = ([x, y, z]: Vector): Vector => [x, y + BELT, z];

/** Around its own middle. */
const head = ({ armour, plume }: Dress, swing: number): Solid[] => [
  ball([0, 0, 0], [10.5, 10, 10], SKIN),
  ball([3.8, -1, 9.2], [1.3, 2.1, 1], 'ink'),
  ball([-3.8, -1, 9.2], [1.3, 2.1, 1], 'ink'),
  dome([0, 2.5, -0.5], [12, 11, 12], armour, { shine: 0.8 }),
  limb([0, 1.6, -0.5], [0, 4, -0.6], 'bronze', 12.6, { end: 12.2, shine: 0.8 }),
  ball([0, 13.5, -0.5], [2, 3, 2], 'gold', { shine: 1 }),
  ball([0, 17, -2.5 - swing], [2.6, 4.4, 3], plume, { turn: [-28] }),
  ball([0, 16, -7 - swing], [2.2, 5, 2.8], plume, { turn: [-72 - swing * 6] }),
];

function arm(shoulder: Vector, hand: Vector, { coat, armour }: Dress): Solid[] {
  const [x, y, z] = [0, 1, 2].map((axis) => ((shoulder[axis] ?? 0) + (hand[axis] ?? 0)) / 2) as [
    number,
    number,
    number,
  ];
  const elbow: Vector = [x + Math.sign(shoulder[0]) * 2.4, y - 2, z - 1];
  return [
    ball(shoulder, [4.6, 4, 4.6], armour, { shine: 0.5 }),
    limb(shoulder, elbow, coat, 2.9),
    ball(elbow, [2.9, 2.9, 2.9], coat),
    limb(elbow, hand, coat, 2.9, { end: 2.5 }),
    ball(hand, [2.9, 2.9, 2.9], SKIN),
  ];
}

/** From the belt up; the belt is at height 0. */
export function upperBody({ left, right, lean = 0 }: Pose, dress: Dress, swing = 0): Solid[] {
  const { coat, armour } = dress;
  return [
    limb([0, -9, 0], [0, 2, lean * 0.3], coat, 11.5, { end: 7.5 }),
    limb([0, -1, lean * 0.3], [0, 1.5, lean * 0.4], 'bronze', 8.6, { shine: 0.7 }),
    ball([0, 5, lean * 0.5], [9, 8.4, 7], armour, { shine: 0.5 }),
    ball([0, 6, lean * 0.5 + 5.6], [3, 3, 2], 'gold', { shine: 1 }),
    ...arm([9, 9, lean * 0.6], left, dress),
    ...arm([-9, 9, lean * 0.6], right, dress),
    ...moved(head(dress, swing), [0, 21, lean], [LOOKS_UP]),
  ];
}

function leg(side: 1 | -1, step: number | undefined, height: number, coat: Material): Solid[] {
  const phase = side > 0 ? step : step !== undefined && step + 0.5;
  const [forward, lift] =
    typeof phase === 'number' ? [wave(phase) * 8, Math.max(0, wave(phase + 0.25)) * 5] : [0.5, 0];
  return [
    limb([side * 4, height, 0], [side * 4.6, 3 + lift, forward], coat, 3.6, { end: 3 }),
    ball([side * 4.6, 2.4 + lift, forward + 1.4], [3.4, 2.8, 5], 'ink', { turn: [lift * -6] }),
  ];
}

/** On his feet. */
export function soldier(pose: Pose, dress: Dress): Solid[] {
  const { step, low = 0 } = pose;
  const bob = step === undefined ? 0 : Math.abs(wave(step)) * 2;
  const belt = BELT + bob - low;
  return [
    ...leg(1, step, belt - 7, dress.coat),
    ...leg(-1, step, belt - 7, dress.coat),
    ...moved(upperBody(pose, dress, bob), [0, belt, 0]),
  ];
}
