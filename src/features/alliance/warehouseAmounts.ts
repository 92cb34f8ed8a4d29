// How much of each resource the player can bring to the alliance's warehouse, or fetch. What he brings shares a limit by
// weight: the more of one, the less of the others.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { itemInfo } from '#data/items/itemInfo';
import { type ById, CollectType, Item_Type } from '#protocol/index';
import { ResBoxType } from '#types/cdef/items';

const KINDS: Partial<Record<ResBoxType, CollectType>> = {
  [ResBoxType.MONEY]: CollectType.Gold,
  [ResBoxType.FOOD]: CollectType.Food,
  [ResBoxType.WOOD]: CollectType.Wood,
  [ResBoxType.IRON]: CollectType.Iron,
};

/** What can be gathered; -1 for anything else. */
export function getCollectType(itemId: number): CollectType | -1 {
  const item = itemInfo(itemId);
  const resource = item?.type === Item_Type.Token ? App.U.getResTokenType(item.itemType) : 0;
  return (resource && KINDS[resource]) || -1;
}

export function getOneCollectWeightValue(itemId: number): number {
  const kind = getCollectType(itemId);
  return kind === -1 ? 0 : Global.it().getResourceWeight(kind);
}

/** The hall must have reached a level before a resource can be brought. */
export function isStorable(itemId: number): boolean {
  const kind = getCollectType(itemId);
  return kind !== -1 && App.P.getMainCityLev() >= Global.it().getResourceUnlockLev(kind);
}

export const weightOf = (items: ById<number>): number =>
  Global.it()
    .getGangBagItemId()
    .reduce((sum, item) => sum + (items[item] ?? 0) * getOneCollectWeightValue(item), 0);

export interface Load {
  itemId: number;
  /** What the player has, here or there. */
  owned: number;
  chosen: number;
  most: number;
}

const heaviness = ({ chosen, itemId }: Load): number => chosen * getOneCollectWeightValue(itemId);

/** `room`: weight that still fits; without a limit everything can be moved. */
export function choose(loads: readonly Load[], itemId: number, amount: number, room: number): Load[] {
  const others = loads
    .filter((load) => load.itemId !== itemId)
    .reduce((sum, load) => sum + heaviness(load), 0);
  const most = (load: Load, left: number): number =>
    Math.max(0, Math.min(load.owned, Math.floor(left / (getOneCollectWeightValue(load.itemId) || 1))));
  const next = loads.map((load) =>
    load.itemId === itemId
      ? { ...load, chosen: Math.max(0, Math.min(amount, most(load, room - others))) }
      : load,
  );
  const used = next.reduce((sum, load) => sum + heaviness(load), 0);
  return next.map((load) => ({ ...load, most: most(load, room - used + heaviness(load)) }));
}
