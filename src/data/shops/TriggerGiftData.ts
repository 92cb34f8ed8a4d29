// Gift packs that the server offers when something has happened.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { storeOf } from '#data/stores';
import type { ItemPair } from '#protocol/index';

export interface TriggerGift {
  readonly cfg: Row<'TriggerGift'>;
  /** Price, background, picture of the text, two titles, icon and its name, badge of the discount. */
  readonly sortDes: readonly string[];
  readonly awardData: readonly ItemPair[];
}

const gifts = fromTable('TriggerGift', {} as Readonly<Record<string, TriggerGift>>, ({ byId }) => {
  const describe = (cfg: Row<'TriggerGift'>): TriggerGift => ({
    cfg,
    sortDes: LMgr.list(cfg.Des),
    awardData: listCell(cfg.Rewards),
  });
  return Object.fromEntries(Object.entries(byId).map(([id, row]) => [id, describe(row)]));
});

export class TriggerGiftData {
  static {
    register('TriggerGiftData', this);
  }

  static it(): TriggerGiftData {
    return storeOf(TriggerGiftData);
  }

  getGiftIdData(id: number | string): TriggerGift | null {
    return gifts()[id] ?? null;
  }

  getAllData(): Readonly<Record<string, TriggerGift>> {
    return gifts();
  }
}
