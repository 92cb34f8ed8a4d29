// What a unit of the maps shows: a pose for every moment of its actions.
import type { View } from '../figures/render';
import { moved, type Solid } from '../figures/solids';

export interface Action {
  frames: number;
  /** At a time from 0 to 1. */
  pose(time: number): Solid[];
}

export interface Unit {
  view: Omit<View, 'turn'>;
  /** By the names of the game's actions. */
  actions: Record<string, Action>;
}

/** To and fro, once from 0 to 1. */
export const wave = (time: number): number => Math.sin(time * 2 * Math.PI);

/** Out quickly and back slowly: 0, 1 and 0 again. */
export const strike = (time: number): number =>
  time < 0.35 ? (time / 0.35) ** 2 : ((1 - time) / 0.65) ** 1.5;

export const breath = (time: number): number => 0.5 + 0.5 * wave(time);

/** Struck from the front: he goes down on his back, bounces a little and lies still. */
export function falling(figure: Solid[], time: number): Solid[] {
  const fall = Math.min(1, time / 0.6);
  const bounce = Math.max(0, Math.sin((time - 0.6) * 7.85)) * 5;
  return moved(figure, [0, 6 * fall + bounce, 26 * fall], [-84 * fall ** 1.6]);
}
