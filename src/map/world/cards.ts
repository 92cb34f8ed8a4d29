// Which card tells about what stands in the world.
import { App } from '#core/hub/App';
import { MapObjType } from '#protocol/index';
import type { WindowName } from '#ui/framework/UIWindow';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';

/**
 * Shared by land and towers in whatever state, and by mines and warehouses until their `BGood` is
 * set.
 */
const BUILDING = 'WorldGangBuildInfoPanel';

type Choice = WindowName | ((unit: WorldMapUnitData) => WindowName | null);

/**
 * A kind that isn't listed has no card: `cardOf` gives null, and `WorldTouch` then returns before
 * it asks the server about an army or shows a panel.
 */
const CARDS: Partial<Record<MapObjType, Choice>> = {
  [MapObjType.Player]: 'WorldPlayerInfoPanel',
  [MapObjType.Monster]: 'WorldMonsterInfoPanel',
  [MapObjType.Resource]: 'WorldRescourceInfoPanel',
  [MapObjType.Camp]: 'WorldCampInfoPanel',
  [MapObjType.Ruins]: 'WorldRuinsInfoPanel',
  [MapObjType.DarkFortress]: 'WorldDarkFortressInfoPanel',
  [MapObjType.DragonComing]: 'WorldBossInfoPanel',
  [MapObjType.GangResource]: 'WorldResTownInfoPanel',
  [MapObjType.FamousCity]: 'WorldEmperorInfoPanel',
  [MapObjType.EmperorCity]: 'WorldEmperorInfoPanel',
  [MapObjType.EmperorCityTa]: 'WorldEmperorInfoPanel',
  [MapObjType.GangLand]: BUILDING,
  [MapObjType.GangPagoda]: BUILDING,
  // Without any `BuildInfo` the mine counts as not yet good and gets the general card.
  [MapObjType.GangIron]: ({ gangIronInfo }) =>
    gangIronInfo?.BuildInfo?.BGood ? 'WorldGangMineInfoPanel' : BUILDING,
  [MapObjType.GangBag]: ({ gangBagInfo }) =>
    gangBagInfo?.BuildInfo?.BGood ? 'WorldGangBagInfoPanel' : BUILDING,
  /** Only the alliance that shares it knows what it is. */
  [MapObjType.Treasure]: ({ objId }) =>
    objId in App.F.getTeamTreasureListData() ? 'WorldTeamTreasurePanel' : null,
};

/**
 * Entries that are functions are asked anew for every call, so the card follows the present state
 * of the unit.
 */
export function cardOf(unit: WorldMapUnitData): WindowName | null {
  const card = CARDS[unit.type] ?? null;
  return typeof card === 'function' ? card(unit) : card;
}
