// What an upgrade lacks, and its price in cash.
import { cashForPart } from '#data/city/cash';
import type { ItemPair } from '#protocol/index';

export interface Shortfall {
  /** Everything that it costs is there. */
  isEnough: boolean;
  /** Cash for what is missing: its share of the whole price, rounded up for each. */
  cash: number;
}

/** `prices`: cash for all of each cost; 0 or none isn't for sale. */
export function shortfallOf(
  costs: readonly Readonly<ItemPair>[],
  prices: readonly number[],
  owned: (item: number) => number,
): Shortfall {
  const shortfall = { isEnough: true, cash: 0 };
  for (const [place, [item, needed]] of costs.entries()) {
    const missing = needed - owned(item);
    if (!(missing > 0)) continue;
    shortfall.isEnough = false;
    const price = prices[place] ?? 0;
    if (price > 0) shortfall.cash += cashForPart(missing, needed, price);
  }
  return shortfall;
}
