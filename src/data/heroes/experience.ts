// Experience in the items that give it.
import type { ItemPair } from '#protocol/common';

/** As many of the largest as fit, then of the next; the rest is lost. `items`: pairs of an item and what one gives. */
export function experienceInItems(experience: number, items: readonly Readonly<ItemPair>[]): ItemPair[] {
  let left = experience;
  const pairs = items.toReversed().map(([item, each]): ItemPair => {
    const count = Math.max(0, Math.floor(left / each));
    left -= count * each;
    return [item, count];
  });
  return pairs.reverse().filter(([, count]) => count > 0);
}
