// A recipe that turns materials into products.
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import { getItemName } from '../items/names';

/** Of an item that is named twice the later amount counts. */
const amounts = (cell: string): ReadonlyMap<number, number> =>
  new Map(listCell<ItemPair>(cell).map(([id, amount]) => [Number(id), amount]));

export class MergeItemData {
  readonly cfgId: number;
  readonly type: number;
  private readonly products: ReadonlyMap<number, number>;
  private readonly materials: ReadonlyMap<number, number>;

  constructor(row: Row<'MergeItem'>) {
    this.cfgId = row.Id;
    this.type = row.Type;
    this.products = amounts(row.Item);
    this.materials = amounts(row.Cost);
  }

  getMeterialAmount(itemId: number): number {
    return this.materials.get(itemId) ?? 0;
  }

  getProductAmount(itemId: number): number {
    return this.products.get(itemId) ?? 0;
  }

  getFirstProductName(): string {
    const [first] = this.products.keys();
    return first === undefined ? '' : getItemName(first, true);
  }
}

const recipes = fromTable(
  'MergeItem',
  new Map<number, MergeItemData>(),
  ({ list }) => new Map(list.map((row) => [row.Id, new MergeItemData(row)])),
);

export const mergeRecipe = (id: number): MergeItemData | null => recipes().get(id) ?? null;
