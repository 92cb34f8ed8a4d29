// Steps of buildings and of research can be paid with premium currency for what is missing.
import { cashForPart } from '#data/city/cash';
import type { Push } from '../answers';
import type { Player } from '../players';
import { owned, pairsOf, pay, payCash } from '../purse';

interface Step {
  LvCost: readonly (readonly number[])[];
  /** Premium currency for all of each. */
  FinishCost: readonly number[];
}

/** Pays what he has, and premium currency for the rest; `more` of it for the time, say. */
export function payAnyhow(player: Player, { LvCost, FinishCost }: Step, push: Push, more = 0): boolean {
  const parts = pairsOf(LvCost).map(([item, amount], i) => {
    const have = Math.min(amount, owned(player, item));
    const missing = amount - have;
    // Without a price it isn't for sale.
    const price = FinishCost[i] || Number.POSITIVE_INFINITY;
    return { item, have, cash: missing > 0 ? cashForPart(missing, amount, price) : 0 };
  });
  const cash = parts.reduce((sum, part) => sum + part.cash, more);
  if (!Number.isFinite(cash) || !payCash(player, cash, push)) return false;
  return pay(
    player,
    parts.map(({ item, have }) => [item, have]),
    push,
  );
}

/** Buys a part of one of the costs; nothing when it isn't for sale. */
export function priceOf({ LvCost, FinishCost }: Step, index: number, amount: number): number | undefined {
  const [, all] = LvCost[index] ?? [];
  const price = FinishCost[index];
  return all && price && amount > 0 ? cashForPart(amount, all, price) : undefined;
}
