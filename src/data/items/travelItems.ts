// Which item moves the city, and which calls a march back: one that the player has, else one that he can buy.
import { App } from '#core/hub/App';
import { Item_Flag, Item_Type, MoveCityType } from '#protocol/index';
import { getTotalAmount } from './amounts';
import { type ItemInfo, itemsOfType } from './itemInfo';

/** Tiles of a city on the world map. */
const CITY_SIZE = 4;

const isForWar = ({ row }: ItemInfo): boolean => row.Flag === Item_Flag.CrossWar;
const isOwned = ({ id }: ItemInfo): boolean => getTotalAmount(id) > 0;
const canBeBought = ({ row }: ItemInfo): boolean => row.BuyId > 0;

/** On the map of the war between servers its own items come first; elsewhere they don't work. */
function owned(items: readonly ItemInfo[]): ItemInfo | undefined {
  const isAtWar = App.CS?.InCSMap ?? false;
  return (
    (isAtWar ? items.find((item) => isForWar(item) && isOwned(item)) : undefined) ??
    usable(items).find(isOwned)
  );
}

const usable = (items: readonly ItemInfo[]): readonly ItemInfo[] =>
  App.CS?.InCSMap ? items : items.filter((item) => !isForWar(item));

/** 0 when there is none. */
export function countMoveCityCostData(type: MoveCityType): number {
  const items = itemsOfType(Item_Type.MoveCity).filter(({ itemType }) => itemType === type);
  const item = owned(items);
  if (item) return item.id;
  // The alliance's item is never sold: the common one does it too.
  if (type === MoveCityType.Gang) return countMoveCityCostData(MoveCityType.Common);
  return usable(items).find(canBeBought)?.id ?? 0;
}

/** Which item moves the city to a tile: on its alliance's own land that of alliances, except in a war between servers. */
export function moveItemAt(x: number, y: number): number {
  const isHome = !App.CS?.InCSMap && App.F.getHasFamily() && App.M?.checkBuildInGangLane(x, y, CITY_SIZE);
  return countMoveCityCostData(isHome ? MoveCityType.Gang : MoveCityType.Common);
}

export function countMarchQuitCostData(): number {
  const items = itemsOfType(Item_Type.MarchBack);
  return (owned(items) ?? usable(items).find(canBeBought))?.id ?? 0;
}
