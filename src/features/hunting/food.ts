// What hunters bring home.
import { Global } from '#core/config/Global';
import { itemInfo } from '#data/items/itemInfo';

/**
 * Gives the icon of the first configured food, or an empty text.
 */
export const foodIcon = (): string =>
  itemInfo(Number(Global.it().getHuntingFoodInfo()[0]?.[0]))?.row.Icon ?? '';
