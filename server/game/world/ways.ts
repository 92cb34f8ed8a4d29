// How long marches take, where they are, and how they speed up.
import type { Point } from '#protocol/common';
import type { MarchData } from '#protocol/records/world';
import { now } from '../players';

/** Seconds for the width of a tile, and those to get ready. */
const PACE = 2.5;
const START = 3;
/** Scouts ride alone. */
export const SCOUT = 2;

/** In widths of a tile, as the ground lies: rows are half as far apart as they are wide. */
export const distance = (a: Point, b: Point): number => Math.hypot(a.X - b.X, (a.Y - b.Y) / 2);

/** `more`: hundredths of a percent that the army is faster. */
export const secondsFor = (from: Point, to: Point, more = 0): number =>
  Math.ceil(START + (PACE * distance(from, to)) / (1 + more / 10_000));

/** The share of the way behind it. Speed-ups shorten what was left just then. */
function shareOf({ STime, Sec, SpeedUp = [] }: MarchData): number {
  let [way, mark, left] = [0, 0, Sec];
  const past = now() - STime;
  for (const [at, gained] of SpeedUp) {
    if (left <= 0) return 1;
    way += ((1 - way) * (at - mark)) / left;
    left -= at - mark + gained;
    mark = at;
  }
  return left <= 0 ? 1 : Math.min(1, way + ((1 - way) * (past - mark)) / left);
}

/** The tile that it has reached. */
export function placeOf(march: MarchData): Point {
  const { Sta, End } = march;
  const share = shareOf(march);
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
