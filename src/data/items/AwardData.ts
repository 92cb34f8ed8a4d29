// One entry of a reward or a cost.
import type { ItemPair } from '#protocol/index';

export class AwardData {
  constructor(
    public itemCfgID = 0,
    public amount = 0,
    /** The bag entry, when the award stands for one particular item. */
    public itemID = '',
  ) {}
}

/** Incomplete pairs are left out. */
export const awardsOf = (pairs: readonly Readonly<ItemPair>[]): AwardData[] =>
  pairs.filter((pair) => pair.length >= 2).map(([id, amount]) => new AwardData(Number(id), amount));
