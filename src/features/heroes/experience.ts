// The items that give heroes and their skills experience.
import { App } from '#core/hub/App';
import type { ItemPair } from '#protocol/index';

type Items = readonly Readonly<ItemPair>[];

/** What a request carries: a count for each item, in the order of the settings. */
export const countsOf = (items: Items, used: readonly Readonly<ItemPair>[]): number[] =>
  items.map(([id]) => used.find(([item]) => item === id)?.[1] ?? 0);

export const ownedOf = (items: Items): number =>
  items.reduce((sum, [item]) => sum + App.U.getTotalAmount(item), 0);
