// What can be put onto the world map, where it fits, and how the server hears of it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { NOT_ENOUGH } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getItemName } from '#data/items/names';
import { moveItemAt } from '#data/items/travelItems';
import { toast } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { UnionBuildType } from '#types/cdef/social';
import { WPlaceType } from '#types/cdef/world';
import type { WPlaceData } from '#types/records';
import { CommonTip, ItemTipType, TipType } from '#ui/common/CommonTip';
import { CMapData } from '../data/CMapData';
import { worldGround } from '../data/worldGround';
import { worldObjects } from '../data/worldObjects';

const USE_TO_MOVE = 50802;
const VAULT_LACKS = 21160;

interface Building {
  fits(x: number, y: number): boolean;
  /** Tiles around it that it claims. */
  reach?(): number;
  send(cfgId: number, x: number, y: number, unitId: string): void;
}

const BUILDINGS: Partial<Record<UnionBuildType, Building>> = {
  [UnionBuildType.GangLand]: {
    fits: worldGround.IsCanPutGangLand,
    reach: () => Global.it().getGangLandRecSize(),
    send: (id, x, y) => UnionMgr.it().C2SGangLandOpen(id, x, y),
  },
  [UnionBuildType.GangFlag]: {
    fits: worldGround.IsCanPutGangFlag,
    reach: () => Global.it().getGangFlagRecSize(),
    send: (id, x, y, unitId) => UnionMgr.it().sendGangPagodaOpen(id, x, y, unitId),
  },
  [UnionBuildType.GangResours]: {
    fits: worldGround.IsCanPutGangResource,
    send: (id, x, y) => UnionMgr.it().C2SGangIronOpen(id, x, y),
  },
  [UnionBuildType.GangWarehouse]: {
    fits: worldGround.IsCanPutGangWarehouse,
    send: (id, x, y) => UnionMgr.it().C2SGangBagOpen(id, x, y),
  },
};

const isCity = ({ type }: WPlaceData): boolean => type === WPlaceType.MoveCity;

const buildingOf = ({ cfgId }: WPlaceData): Building | undefined =>
  BUILDINGS[(csvMgr.getCsvData('GangBuild')?.[cfgId]?.Type ?? 0) as UnionBuildType];

export const fitsAt = (record: WPlaceData, x: number, y: number): boolean =>
  isCity(record) ? worldObjects.IsCanMoveCity(x, y) : (buildingOf(record)?.fits(x, y) ?? false);

export const reachOf = (record: WPlaceData): number =>
  isCity(record) ? 0 : (buildingOf(record)?.reach?.() ?? 0);

/** Whether the server was asked, or the player. */
export function place(record: WPlaceData, x: number, y: number): boolean {
  if (isCity(record)) {
    moveCity(x, y);
    return true;
  }
  const building = buildingOf(record);
  if (!building || !isPaidFor(record)) return false;
  building.send(record.cfgId, x, y, record.unitId);
  return true;
}

// ---- alliances' buildings ------------------------------------------------------------------------------------------

/** The alliance has it already, and only puts it back onto the map. */
export function isOwned({ cfgId, unitId }: WPlaceData): boolean {
  const place = App.F.getGangBuildPos(cfgId, unitId || undefined);
  return place !== null && place.X <= 0 && place.Y <= 0;
}

export const costOf = ({ cfgId }: WPlaceData): readonly ItemPair[] =>
  listCell<ItemPair>(csvMgr.getCsvData('GangBuild')?.[cfgId]?.Cost).filter(({ length }) => length >= 2);

function isPaidFor(record: WPlaceData): boolean {
  const missing = isOwned(record)
    ? undefined
    : costOf(record).find(([item, amount]) => App.F.getGangVaultResAmount(item) < amount);
  if (missing) toast(LMgr.TN(VAULT_LACKS) + LMgr.Targs(NOT_ENOUGH, getItemName(missing[0])));
  return !missing;
}

// ---- the city ------------------------------------------------------------------------------------------------------

/** Asks first: it takes an item, which is bought when the player has none. */
function moveCity(x: number, y: number): void {
  const item = moveItemAt(x, y);
  if (item === 0) return;
  const question = LMgr.Targs(USE_TO_MOVE, getItemName(item, true), 1);
  CommonTip.showItemTip(question, item, 1, ItemTipType.ITEM_TIP_TYPE_0, () => {
    if (App.U.getTotalAmount(item) > 0) UnionMgr.it().C2SWMMoveCity(item, x, y);
    else {
      CMapData.it().curFastBuyData = { x, y };
      App.U.speedyBuyByUse(item, 1, MergeEventType.MOVECITY_GAOJI, TipType.TIP_TYPE_2);
    }
  });
}
