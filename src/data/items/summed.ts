import type { ItemPair } from '#protocol/common';

/** Each item once, with all there is of it. */
export function summed(pairs: readonly (readonly number[])[]): ItemPair[] {
  const amounts = new Map<number, number>();
  for (const [item = 0, amount = 0] of pairs) amounts.set(item, (amounts.get(item) ?? 0) + amount);
  return [...amounts];
}

/** The same by rising id. */
export const summedById = (pairs: readonly (readonly number[])[]): ItemPair[] =>
  summed(pairs).sort(([a], [b]) => a - b);
