// What an item is: its row of the item table with the numbers that code asks for.
import { fromTable } from '#core/tables/fromTable';
import type { Row } from '#core/tables/Tables';
import type { Item_Type } from '#protocol/index';

export interface ItemInfo {
  readonly id: number;
  readonly type: Item_Type;
  readonly itemType: number;
  readonly skillType: number;
  readonly quality: number;
  readonly row: Row<'Item'>;
}

const describe = (row: Row<'Item'>): ItemInfo => ({
  id: row.Id,
  type: row.Type,
  itemType: row.ItemType,
  skillType: row.SkillType,
  quality: row.Quality,
  row,
});

/** All items by rising id. */
export const allItems = fromTable('Item', new Map<number, ItemInfo>(), ({ byId }) => {
  const items = Object.values(byId).map(describe);
  return new Map(items.map((item) => [item.id, item]));
});

/** Unknown until the tables have come. */
export const itemInfo = (id: number): ItemInfo | undefined => allItems().get(id);

export const itemsOfType = (type: Item_Type): ItemInfo[] =>
  [...allItems().values()].filter((item) => item.type === type);
