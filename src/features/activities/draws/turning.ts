// How the light runs around the wheel: it sets off, goes round twice, and slows down onto the prize.

import type { Step } from './LightRun';

const SLOTS = 12;
const LAST = SLOTS - 1;
/** ms of the first step, and how much longer each of the next takes. */
const STARTS = { steps: 3, first: 40, grows: 20 } as const;
const RUNS = 80;
const ROUNDS = 2;
const SLOWS = 40;

/** `from`: where the light is; -1 for nowhere. */
export function wayTo(target: number, from = -1): Step[] {
  const waits = Array.from({ length: STARTS.steps }, (_, i) => STARTS.first + i * STARTS.grows);
  const started = (from + STARTS.steps) % SLOTS;
  const running = ROUNDS * SLOTS + LAST - started;
  for (let i = 0; i < running; i++) waits.push(RUNS);
  for (let i = 1; i <= target + 1; i++) waits.push(RUNS + i * SLOWS);
  return waits.map((wait, i) => ({ slot: (from + 1 + i) % SLOTS, wait }));
}

/** On a side of the puzzle of two colours: down its right column and up its left one. */
const AROUND = [1, 3, 5, 7, 6, 4, 2, 0];
/** ms of a step of the first round, and how much longer each takes in the next. */
const [STEP, SLOWER] = [83, 50];

/** Over the places that are still open, at least three times round, then on to the prize. */
export function wayAround(open: readonly number[], prize: number): Step[] {
  const places = AROUND.filter((place) => open.includes(place) || place === prize);
  const count = places.length;
  const rounds = 3 + Math.floor((10 - count) / 5);
  const last = count > 1 ? count * rounds + (places.indexOf(prize) || count) : 0;
  return Array.from({ length: last + 1 }, (_, i) => ({
    slot: places[i % count] ?? prize,
    wait: i === 0 ? 0 : STEP + SLOWER * Math.floor((i - 1) / count),
  }));
}
