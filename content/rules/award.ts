// How tables list what something brings or costs.
import type { ItemPair } from '../../src/protocol/common';

export type Pairs = readonly Readonly<ItemPair>[];

/** An item and how many of it, then the next: `award(ItemId.Jade, 50, ItemId.BronzeChest, 1)`. */
export const award = (...numbers: number[]): ItemPair[] =>
  numbers.flatMap((item, i): ItemPair[] => (i % 2 === 0 ? [[item, numbers[i + 1] ?? 0]] : []));
