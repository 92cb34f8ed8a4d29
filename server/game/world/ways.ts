// How long marches take, where they are, and how they speed up.
import { wayBehind } from '#data/world/wayBehind';
import type { Point } from '#protocol/common';
import { type MarchData, MarchType } from '#protocol/records/world';
import { now } from '../players';

/** Seconds for the width of a tile, and those to get ready. */
const PACE = 2.5;
const START = 3;
/** Scouts ride alone: so many times as fast. */
const SCOUT = 2;

/** In widths of a tile, as the ground lies: rows are half as far apart as they are wide. */
export const distance = (a: Point, b: Point): number => Math.hypot(a.X - b.X, (a.Y - b.Y) / 2);

/** `more`: hundredths of a percent that the army is faster. */
export const secondsFor = (from: Point, to: Point, more = 0): number =>
  Math.ceil(START + (PACE * distance(from, to)) / (1 + more / 10_000));

export const rideFor = (type: MarchType | undefined, from: Point, to: Point, more = 0): number =>
  Math.ceil(secondsFor(from, to, more) / (type === MarchType.Look ? SCOUT : 1));

/** The tile that it has reached. */
export function placeOf(march: MarchData): Point {
  const { Sta, End, STime, Sec, SpeedUp = [] } = march;
  const share = wayBehind(now() - STime, Sec, SpeedUp);
  return {
    X: Math.round(Sta.X + (End.X - Sta.X) * share),
    Y: Math.round(Sta.Y + (End.Y - Sta.Y) * share),
  };
}

/** `share`: hundredths of a percent of what is left. */
export function hurry(march: MarchData, share: number): void {
  const gained = Math.round(((march.ETime - now()) * share) / 10_000);
  march.SpeedUp = [...(march.SpeedUp ?? []), [now() - march.STime, gained]];
  march.ETime -= gained;
}
