// Which of the chosen troops find a free place in the city.
import type { ById, Point } from '#protocol/index';

export interface TakeOut {
  /** By kind: how many get a place. */
  counts: ById<number>;
  /** Their places, kind after kind. */
  places: Point[];
  /** Those for whom there is none. */
  left: number;
}

/** `chosen`: how many of each kind; `free`: the nearest places first. */
export function planTakeOut(chosen: ReadonlyMap<number, number>, free: readonly Point[]): TakeOut {
  const counts: ById<number> = {};
  const total = [...chosen.values()].reduce((sum, amount) => sum + amount, 0);
  let placed = 0;
  for (const [kind, amount] of [...chosen].sort(([a], [b]) => a - b)) {
    const fit = Math.min(amount, free.length - placed);
    if (amount > 0) counts[kind] = fit;
    placed += fit;
  }
  return { counts, places: free.slice(0, placed), left: total - placed };
}
