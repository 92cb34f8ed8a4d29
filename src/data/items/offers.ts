// What it takes to buy what an action lacks. The reply of the purchase goes on with the action.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import type { MergeEventType } from '#types/cdef/items';
import { BagMgr } from '../bag/BagMgr';
import { getTotalAmount } from './amounts';
import { itemInfo } from './itemInfo';
import { getItemName } from './names';

/** "Buy {3} {0} for {1} {2}?" */
const QUESTION = 20625;

export interface Offer {
  /** Row of table MergeItem. */
  recipe: number;
  item: number;
  needed: number;
  missing: number;
  currency: number;
  price: number;
  question: string;
}

/** Nothing for items that aren't sold. */
export function offerOf(item: number, needed: number): Offer | undefined {
  const recipe = csvMgr.getCsvData('MergeItem')?.[itemInfo(item)?.row.BuyId ?? 0];
  const [cost] = listCell<ItemPair>(recipe?.Cost);
  if (!recipe || !cost) return undefined;
  const [currency, each] = cost;
  const missing = needed - getTotalAmount(item);
  const price = each * missing;
  const question = LMgr.Targs(QUESTION, getItemName(item, true), price, getItemName(currency, true), needed);
  return { recipe: recipe.Id, item, needed, missing, currency, price, question };
}

/** Tells whether the player can pay it. */
export function accept(offer: Offer, action: MergeEventType): boolean {
  const { recipe, item, needed, missing, currency, price } = offer;
  if (getTotalAmount(currency) < price) return false;
  if (BagMgr.it().sendMergeItem(recipe, missing, action)) App.B.lacked = [item, needed];
  return true;
}
