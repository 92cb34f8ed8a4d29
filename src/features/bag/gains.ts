// What all chests of resources bring when they are opened at once.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { BagItemData } from '#data/bag/BagItemData';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { Item_Type, type ItemPair } from '#protocol/index';

export interface Gain {
  itemId: number;
  have: number;
  after: number;
  gain: number;
}

function contentOf(items: readonly BagItemData[]): Map<number, number> {
  const gains = new Map<number, number>();
  for (const { bigType, itemCfgID, itemAmount } of items) {
    if (bigType !== Item_Type.Box) continue;
    const drop = csvMgr.getDataById('dropItem', itemInfo(itemCfgID)?.row.UseGain ?? 0);
    for (const [id, amount] of listCell<ItemPair>(drop?.Reward))
      if (amount > 0) gains.set(Number(id), (gains.get(Number(id)) ?? 0) + amount * itemAmount);
  }
  return gains;
}

/** A resource and its bound kind share a row; resources come first, also those that nothing brings. */
export function gainsOf(items: readonly BagItemData[]): Gain[] {
  const gains = contentOf(items);
  for (const id of Global.it().getBindingItemId()) if (!gains.has(id)) gains.set(id, 0);
  const rows = new Map<number, Gain>();
  for (const [itemId, gain] of [...gains].sort(([a], [b]) => a - b)) {
    const info = itemInfo(itemId);
    const resource = info?.type === Item_Type.Token ? App.U.getCostIndex(info.itemType) : 0;
    const own = resource > 0 ? App.P.getTokenData().getToken(info?.itemType ?? 0) : getTotalAmount(itemId);
    const key = resource || itemId;
    const row = rows.get(key);
    rows.set(key, {
      itemId,
      have: getTotalAmount(itemId),
      after: (row?.after ?? 0) + own + gain,
      gain: (row?.gain ?? 0) + gain,
    });
  }
  return [...rows].sort(([a], [b]) => a - b).map(([, row]) => row);
}
