import type { ItemPair } from '#protocol/index';

/** One pair for each item, by rising id. */
export function summed(pairs: readonly Readonly<ItemPair>[]): ItemPair[] {
  const amounts = new Map<number, number>();
  for (const [id, amount] of pairs) amounts.set(id, (amounts.get(id) ?? 0) + amount);
  return [...amounts].sort(([a], [b]) => a - b);
}
