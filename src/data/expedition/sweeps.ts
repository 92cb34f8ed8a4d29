// What the next sweep of the expedition costs.
import type { ItemPair } from '#protocol/common';

/** Null for the day's first one. Beyond the list all cost as much as its last. */
export const sweepCost = (costs: readonly Readonly<ItemPair>[], done: number): Readonly<ItemPair> | null =>
  done > 0 ? (costs[done] ?? costs.at(-1) ?? null) : null;
