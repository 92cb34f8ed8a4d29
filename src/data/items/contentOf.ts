// What may be in a box.
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { dropAwardAndDrop } from './awards';

/** Of anything but a box the item itself. */
export function contentOf(item: number): readonly Readonly<ItemPair>[] {
  const drop = csvMgr.getDataById('dropItem', csvMgr.getDataById('Item', item)?.UseGain ?? 0);
  return drop ? dropAwardAndDrop(drop.DropList, listCell<ItemPair>(drop.Reward)) : [[item, 1]];
}
