// Hero cards of an activity: which cards in a line win which prize.
import { register } from '#core/registry';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import { getSortAwardList_3 } from '../items/awards';
import { storeOf } from '../stores';

type Awards = ReturnType<typeof getSortAwardList_3>;

export interface PrizeGroup {
  /** By the line's cards, such as "112": two of the first kind and one of the second. */
  boxStr: Record<string, Awards>;
  itemData: { cfg: Row<'ActivityHeroLineLookAward'>; awardData: Awards }[];
  /**
   * Runs parallel to `itemData`: the same index in both comes from the same table row.
   */
  boxData: number[][];
}

interface Prizes {
  /** By activity, then by tier. */
  byActivity: Record<string, PrizeGroup[]>;
  /**
   * By the `Id` of the table row, so a single prize can be looked up without its activity or tier.
   */
  byId: Record<string, PrizeGroup>;
}

const emptyGroup = (): PrizeGroup => ({ boxStr: {}, itemData: [], boxData: [] });

const NONE: Prizes = { byActivity: {}, byId: {} };
const prizes = fromTable('ActivityHeroLineLookAward', NONE, ({ list }) => {
  const found: Prizes = { byActivity: {}, byId: {} };
  for (const cfg of list) {
    // Turns counts into a list of kinds: ANum 2, BNum 1 and CNum 0 give [1, 1, 2], and so the key
    // "112". Kinds always ascend, so a line of cards has to be sorted before it is looked up in
    // `boxStr`.
    const cards = [cfg.ANum, cfg.BNum, cfg.CNum].flatMap((count, i) => Array<number>(count).fill(i + 1));
    const key = cards.join('');
    const awardData = getSortAwardList_3(listCell<ItemPair>(cfg.Reward));
    found.byActivity[cfg.SwitchId] ??= [];
    const tiers = found.byActivity[cfg.SwitchId] as PrizeGroup[];
    // `AwardType` is used directly as the array index, so tiers that the table skips stay holes in
    // the list.
    tiers[cfg.AwardType] ??= emptyGroup();
    const tier = tiers[cfg.AwardType] as PrizeGroup;
    found.byId[cfg.Id] ??= emptyGroup();
    const own = found.byId[cfg.Id] as PrizeGroup;
    // A row without cards gets no key in its tier, though it still joins the tier's lists below.
    // If two rows of a tier have the same cards, the later award replaces the earlier one.
    if (key) tier.boxStr[key] = awardData;
    own.boxStr[key] = awardData;
    for (const group of [tier, own]) {
      group.itemData.push({ cfg, awardData });
      // The tier and the prize's own group share the same `cards` and `awardData`, so changing
      // either through one group changes the other.
      group.boxData.push(cards);
    }
  }
  return found;
});

export class HeroLookData {
  static {
    register('HeroLookData', this);
  }

  /** The activity whose cards the player has turned over last. */
  played = '';

  static it(): HeroLookData {
    return storeOf(HeroLookData);
  }

  getAcIdHeroLookCardData(switchId: string | number): readonly PrizeGroup[] {
    return prizes().byActivity[switchId] ?? [];
  }

  getAcHeroLookCardData(switchId: string | number, tier: number): PrizeGroup | null {
    return prizes().byActivity[switchId]?.[tier] ?? null;
  }

  getAcHeroLookCardIdData(prizeId: string | number): PrizeGroup | null {
    return prizes().byId[prizeId] ?? null;
  }
}
