// Prices of buildings, written in red where the player has too little.
import { CMath } from '#core/runtime/CMath';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { getTotalAmount } from '#data/items/amounts';
import type { TextView } from '#kit/index';
import type { ItemPair } from '#protocol/index';

const ENOUGH = 0xffffff;
const SHORT = 0xff6a55;

export const pricesOf = (row: Row<'Build'>): readonly ItemPair[] => listCell<ItemPair>(row.Cost);

export const isPayable = (row: Row<'Build'>): boolean =>
  pricesOf(row).every(([item, amount]) => getTotalAmount(item) >= amount);

/** How many of them the player can pay; 0 for what costs nothing. */
export const payableCount = (row: Row<'Build'>): number => {
  const counts = pricesOf(row).map(([item, amount]) => Math.floor(getTotalAmount(item) / amount));
  return counts.length > 0 ? Math.min(...counts) : 0;
};

export function showPrice(field: TextView, [item, amount]: ItemPair): void {
  field.text = CMath.numToString(amount);
  field.color = getTotalAmount(item) >= amount ? ENOUGH : SHORT;
}
