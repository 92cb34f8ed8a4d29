// What's missing for an upgrade can be bought, and parts can be joined all at once.
import type { ItemPair } from '#protocol/common';
import { Item_Type } from '#protocol/index';
import type { Answers } from '../../answers';
import { priceOf } from '../../city/missing';
import { building, research } from '../../city/rows';
import type { Player } from '../../players';
import { earn, owned, pay, payCash } from '../../purse';
import { tables } from '../../tables';

/** What the goods are for: a building, a research. */
const STEPS = [undefined, building, research] as const;

/**
 * Each side is a pair of item and amount: what one joining takes, and what it gives.
 */
interface Rule {
  from: ItemPair;
  to: ItemPair;
}

/** How parts are joined, the lowest first. */
function partRules(): Rule[] {
  // Only the first pair of a row's Cost and Item is used. A part without a MergeItem row, or with
  // an empty side, yields no rule. The filter makes a new array, so sorting leaves the table's
  // order alone.
  const { Item, MergeItem } = tables;
  return Item.filter(({ Type }) => Type === Item_Type.ArmPart)
    .sort((a, b) => a.Id - b.Id)
    .flatMap(({ MergeId }) => {
      const row = MergeItem.find(({ Id }) => Id === MergeId);
      const [from] = JSON.parse(row?.Cost ?? '[]') as ItemPair[];
      const [to] = JSON.parse(row?.Item ?? '[]') as ItemPair[];
      return from && to ? [{ from, to }] : [];
    });
}

/**
 * Works out the net change without touching the purse. Made parts count for later rules: if three
 * A make a B and three B make a C, nine A give A -9, B +3 - 3 = 0 and C +1, so nine A are used and
 * one C is made.
 */
function joinParts(player: Player): { used: ItemPair[]; made: ItemPair[] } {
  const change = new Map<number, number>();
  const add = (item: number, by: number): void => void change.set(item, (change.get(item) ?? 0) + by);
  for (const { from, to } of partRules()) {
    const times = Math.floor((owned(player, from[0]) + (change.get(from[0]) ?? 0)) / from[1]);
    add(from[0], -times * from[1]);
    add(to[0], times * to[1]);
  }
  // Parts that were made and used up again cancel out, and so are neither charged nor shown.
  const pairs = [...change].filter(([, by]) => by !== 0);
  return {
    used: pairs.filter(([, by]) => by < 0).map(([item, by]) => [item, -by]),
    made: pairs.filter(([, by]) => by > 0),
  };
}

export const answers: Answers = {
  C2S_EasyBuy(player, { Type, CId, Idx, Num }, push) {
    // A Type outside the list, or 0, finds no step and ends in the refusal below.
    const step = STEPS[Type]?.(CId);
    const [item, needed = 0] = step?.LvCost[Idx] ?? [];
    const price = step && priceOf(step, Idx, Num);
    // No more than the gap can be bought: with 500 needed and 300 owned, Num may be 200 at most.
    const isMissing = item !== undefined && Num <= needed - owned(player, item);
    // Paying comes last in the condition, so a refused request costs nothing.
    if (!isMissing || !price || !payCash(player, price, push)) return { Ret: 0, Items: [] };
    const Items: ItemPair[] = [[item, Num]];
    earn(player, Items, push);
    return { Ret: 1, Items };
  },

  C2S_MergeItemFast(player, _, push) {
    const { used, made } = joinParts(player);
    if (made.length === 0 || !pay(player, used, push)) return { Ret: 0, Rewards: [] };
    earn(player, made, push);
    return { Ret: 1, Rewards: made };
  },
};
