// Amounts of gold, food, wood and iron on four texts, whatever else a list of items holds.
import { App } from '#core/hub/App';
import { CMath } from '#core/runtime/CMath';
import { itemInfo } from '#data/items/itemInfo';
import type { TextView } from '#kit/index';
import { Item_Type, type ItemPair } from '#protocol/index';
import { ResBoxType } from '#types/cdef/items';

/** For gold, food, wood and iron. */
export type ResourceTexts = readonly [gold: TextView, food: TextView, wood: TextView, iron: TextView];

const ORDER: readonly (ResBoxType | 0)[] = [
  ResBoxType.MONEY,
  ResBoxType.FOOD,
  ResBoxType.WOOD,
  ResBoxType.IRON,
];

export function writeResources(
  texts: ResourceTexts,
  pairs: readonly Readonly<ItemPair>[],
  say: (amount: string) => string = (amount) => amount,
): void {
  for (const text of texts) text.text = say('0');
  for (const pair of pairs) {
    const item = itemInfo(pair[0]);
    if (pair.length !== 2 || item?.type !== Item_Type.Token) continue;
    const text = texts[ORDER.indexOf(App.U.getResTokenType(item.itemType))];
    if (text) text.text = say(CMath.numToString(pair[1]));
  }
}
