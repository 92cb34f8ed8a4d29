// How the light runs around the wheel: it sets off, goes round twice, and slows down onto the prize.

/** The light comes to a prize after so many ms. */
export interface Step {
  readonly slot: number;
  readonly wait: number;
}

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

/** How far the bar is filled: up to a box when its number of turns is reached, evenly between two. */
export function filled(turns: number, boxes: readonly number[], places: readonly number[]): number {
  const next = boxes.findIndex((needed) => needed >= turns);
  if (next < 0) return 1;
  const [before, from] = next === 0 ? [0, 0] : [boxes[next - 1] ?? 0, places[next - 1] ?? 0];
  const part = (turns - before) / ((boxes[next] ?? 1) - before);
  return from + ((places[next] ?? 1) - from) * part;
}
