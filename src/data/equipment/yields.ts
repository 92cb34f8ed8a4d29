// What the workshop's furnaces yield: the chances of each army's moulds, and the items that old pieces give back.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import { Item_Type, type ItemPair } from '#protocol/index';
import { AwardData, awardsOf } from '../items/AwardData';
import { itemInfo } from '../items/itemInfo';

interface Chances {
  all: number;
  byArmy: number[];
}

/**
 * Shared by all moulds without a row, so callers must not write to it.
 */
const NONE: Chances = { all: 0, byArmy: [] };

/**
 * Adds up the weights of a furnace's drops, in total and by army. Drops of 30 for army 0, 50 for
 * army 1 and 20 for an item that is no mould give a total of 100 and [30, 50, 0].
 */
function weigh(drops: string): Chances {
  const chances: Chances = { all: 0, byArmy: [0, 0, 0] };
  for (const [itemId = 0, , weight] of listCell<number[]>(drops)) {
    // A drop without a weight is passed over; adding undefined would turn the total into NaN.
    if (weight === undefined) continue;
    // Counted before the kind of item is checked, since other items take their share of the chance
    // as well.
    chances.all += weight;
    const item = itemInfo(itemId);
    if (item?.type !== Item_Type.EquipMould) continue;
    // A mould's itemType serves as the index of the army. The fallback covers an index beyond the
    // three prepared ones.
    chances.byArmy[item.itemType] = (chances.byArmy[item.itemType] ?? 0) + weight;
  }
  return chances;
}

const chances = fromTable('EquipMould', new Map<number, Chances>(), ({ list }) => {
  // If two rows have the same Type, the later one replaces the earlier; they are not added
  // together.
  return new Map(list.map((row) => [row.Type, weigh(row.DropItem)]));
});

/** By `EquipMould`: how often the furnace gives which army's mould. */
export const chancesOf = (mould: number): Chances => chances().get(mould) ?? NONE;

const parts = fromTable('EquipMake', new Map<number, readonly ItemPair[]>(), ({ list }) => {
  return new Map(list.map(({ Id, Split }) => [Id, listCell<ItemPair>(Split)]));
});

/** What taking these pieces of the bag apart gives; known skills give more. */
export function getEquipArtifaceSplitItems(bagIds: readonly string[] | null | undefined): AwardData[] {
  // Ids that are not in the bag, or that name something other than equipment, drop out here. An id
  // given twice counts twice.
  const pieces = (bagIds ?? []).flatMap((id) => {
    const item = App.P.getBagData().getDataByID(id);
    return item?.bigType === Item_Type.Equip ? [item] : [];
  });
  const skills = pieces.filter(
    ({ equpInfo: known }) => known && known.SId > 0 && known.SLv > 0 && known.SJd === 1,
  );
  // Sorted as a copy, to fix the order of the result: a Map keeps the order in which keys were
  // first set, so materials follow the item ids of the pieces and what skills add comes after.
  const sorted = pieces.toSorted((a, b) => a.itemCfgID - b.itemCfgID);
  const sum = new Map<number, AwardData>();
  for (const { itemCfgID, amount } of [
    ...sorted.flatMap((item) => awardsOf(parts().get(item.itemCfgID) ?? [])),
    ...skills.flatMap(() => awardsOf(Global.it().getEquipSkillSplitItems())),
  ]) {
    // The first amount of an item goes into an AwardData made here, so adding to it later leaves
    // the objects from awardsOf unchanged.
    const held = sum.get(itemCfgID);
    if (held) held.amount += amount;
    else sum.set(itemCfgID, new AwardData(itemCfgID, amount));
  }
  return [...sum.values()];
}
