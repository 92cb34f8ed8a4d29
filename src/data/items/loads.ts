// How much of each resource is carried where all of them share one limit by weight: the more of one, the less of the others.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CollectType, Item_Type } from '#protocol/index';
import { ResBoxType } from '#types/cdef/items';
import { itemInfo } from './itemInfo';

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

export interface Load {
  itemId: number;
  /** What there is of it, here or there. */
  owned: number;
  chosen: number;
  most: number;
}

export const heaviness = ({ chosen, itemId }: Load): number => chosen * getOneCollectWeightValue(itemId);

/** What weighs nothing is limited by what there is of it. */
function mostOf({ owned, itemId }: Load, room: number): number {
  const weight = getOneCollectWeightValue(itemId);
  return Math.max(0, weight > 0 ? Math.min(owned, Math.floor(room / weight)) : owned);
}

/** `room`: weight that still fits; without a limit everything can be moved. */
export function choose(loads: readonly Load[], itemId: number, amount: number, room: number): Load[] {
  const others = loads
    .filter((load) => load.itemId !== itemId)
    .reduce((sum, load) => sum + heaviness(load), 0);
  const next = loads.map((load) =>
    load.itemId === itemId
      ? { ...load, chosen: Math.max(0, Math.min(amount, mostOf(load, room - others))) }
      : load,
  );
  const used = next.reduce((sum, load) => sum + heaviness(load), 0);
  return next.map((load) => ({ ...load, most: mostOf(load, room - used + heaviness(load)) }));
}
