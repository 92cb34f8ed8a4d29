// What the player can bring to the alliance's warehouse, and how much room that takes.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { getCollectType, getOneCollectWeightValue } from '#data/items/loads';
import type { ById } from '#protocol/index';

/** The hall must have reached a level before a resource can be brought. */
export function isStorable(itemId: number): boolean {
  const kind = getCollectType(itemId);
  return kind !== -1 && App.P.getMainCityLev() >= Global.it().getResourceUnlockLev(kind);
}

export const weightOf = (items: ById<number>): number =>
  Global.it()
    .getGangBagItemId()
    .reduce((sum, item) => sum + (items[item] ?? 0) * getOneCollectWeightValue(item), 0);
