// Ways to places of the maps: buildings of the city, the search of the world map, and the searches themselves.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { BuildType, MapObjType, Search } from '#protocol/index';
import { WorldMonsterType, WSearchSubType, WSearchType } from '#types/cdef/world';
import { FunOpenType } from '#types/features';
import { CMapIndex } from '#types/map';
import { FunOpen } from '../progress/FunOpen';
import { tell } from '../tell';
import { type Jump, openWindow } from './jump';

const BUILD_FIRST = 54315;
const REPAIR_FIRST = 'places.ruins';
const JOIN_FIRST = 54111;

// ---- the city ------------------------------------------------------------------------------------------------------

/** The way to the city itself. */
const CITY = 0;
/** The events that the alliance explores: only who is in one has them. */
const PROBE = 15;

interface Place {
  build: BuildType;
  window: string;
  /** It opens on a page. */
  hasPage?: true;
  /** It's about one of several alike. */
  hasUnit?: true;
}

const PLACES: Readonly<Record<number, Place>> = {
  1: { build: BuildType.TaxHall, window: 'TaxHallWnd' },
  2: { build: BuildType.Mine, window: 'MiningMainWnd' },
  3: { build: BuildType.Harvester, window: 'TexCollectionPanel' },
  4: { build: BuildType.Hospital, window: 'HospitalPanel' },
  5: { build: BuildType.SupplyHall, window: 'SupllyHallPanel' },
  6: { build: BuildType.Research, window: 'CollegeWnd', hasPage: true },
  7: { build: BuildType.Arena, window: 'ArenaMainWnd' },
  8: { build: BuildType.BeastAltar, window: 'GodBeastMainWnd' },
  9: { build: BuildType.WarHall, window: 'FightHallWnd' },
  10: { build: BuildType.EquipResearch, window: 'EquipMainWnd', hasPage: true },
  11: { build: BuildType.EquipResearch, window: 'EquipCollegeWnd' },
  12: { build: BuildType.EquipResearch, window: 'EquipWearWnd', hasPage: true },
  13: { build: BuildType.GameHall, window: 'GameHallMainWnd' },
  14: { build: BuildType.Expedition, window: 'ExpeditionMainWnd' },
  [PROBE]: { build: BuildType.WarHall, window: 'WorldRandomEventListPanel' },
  16: { build: BuildType.InfantryCamp, window: 'ArmyBuildInfoPanel', hasUnit: true },
};

export function goToBuilding({ needData: [choice = CITY, page] }: Jump): void {
  CGame.ui.hideAllPanel();
  const place = PLACES[choice];
  const unit = place && App.M?.getBuildUnitByType(place.build);
  if (Number(choice) === PROBE && !App.F.getHasFamily()) tell(JOIN_FIRST);
  else if (place && !unit) tell(BUILD_FIRST, nameOf(place));
  else if (place && unit?.IsNeedRepair) tell(REPAIR_FIRST, nameOf(place));
  else showInCity(place && windowOf(place), place?.hasPage ? [page] : place?.hasUnit ? [unit?.objId] : []);
}

function nameOf({ build }: Place): string {
  const row = csvMgr.getDataBy('Build', { Type: build, Level: 1 });
  return row ? LMgr.TC(row.Name) : '';
}

/** The altar of the beasts has another window until it stands. */
const windowOf = ({ build, window }: Place): string =>
  build === BuildType.BeastAltar && !App.P.getGodBeastData().IsComplete ? 'GodBeastBuildPanel' : window;

function showInCity(window: string | undefined, args: readonly unknown[]): void {
  if (!App.M?.IsInWorldMap) {
    if (window) openWindow(window, args);
    return;
  }
  if (window) App.M.setAutoOpenWnd(window, args);
  CGame.map?.ChangeSceneView(CMapIndex.CITY_MAP);
}

// ---- the world map -------------------------------------------------------------------------------------------------

/** Page of the search, and what it looks for: a number in its place is taken from the way. */
const SEARCHES: Readonly<Record<number, (wanted: number) => readonly number[]>> = {
  1: () => [WSearchType.MONSTER],
  2: () => [WSearchType.RESOURCE],
  3: () => [WSearchType.OTHER, WSearchSubType.BOSS],
  4: () => [WSearchType.OTHER, WSearchSubType.DARK_FORTRESS],
  5: (wanted) => [WSearchType.MONSTER, wanted],
  6: () => [WSearchType.OTHER, WSearchSubType.RUINS],
  7: (wanted) => [WSearchType.RESOURCE, wanted],
};

export function goToWorld({ needData: [choice = 0, wanted = 0] }: Pick<Jump, 'needData'>): void {
  CGame.ui.hideAllPanel();
  const search = SEARCHES[choice]?.(wanted);
  openInWorld(search ? 'WorldSearchPanel' : '', search);
}

/** Opens a window over the world, which comes first if the city is shown. */
export function openInWorld(window: string, args: readonly unknown[] = []): void {
  if (!App.M?.IsInCityMap) {
    if (window) openWindow(window, args);
    return;
  }
  if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
  App.M.upateSearchPos(0, 0);
  if (window) App.M.setAutoOpenWnd(window, args);
  service('MapMgr')?.sendWorldMapInfo(App.M.selfInfo.xTile, App.M.selfInfo.yTile);
}

function find(type: MapObjType, subType: number, cfgId: number): void {
  service('MapMgr')?.sendWorldSearch(type, subType, cfgId);
  CGame.ui.hideAllPanel();
}

export function findMonster({ needData: [type = 0] }: Jump): void {
  const id = Number(type) === WorldMonsterType.TYPE_4 ? chosenBoss() : Search.Any;
  if (id) find(MapObjType.Monster, type, id);
}

/** The boss that the player searched for last, else the weakest; 0 while the server has none. */
function chosenBoss(): number {
  const milestone = service('MilestoneData')?.getOverMilestoneId() ?? 0;
  const bosses = csvMgr
    .getDataArr('WorldMapMonster', { Type: WorldMonsterType.TYPE_4 })
    .filter(({ Milestone }) => Milestone <= milestone)
    .sort((a, b) => a.Level - b.Level);
  const saved = App.M?.searchData.saveBossLev ?? 0;
  return (bosses[saved - 1] ?? bosses[0])?.Id ?? 0;
}

export function findResource({ needData: [type = 0] }: Jump): void {
  const Level = Math.max(1, App.M?.searchData.saveResourceLev ?? 1);
  if (csvMgr.getDataBy('WorldMapResource', { Type: Number(type), Level }))
    find(MapObjType.Resource, type, Search.Any);
}

export const findObject = ({ needData: [type = 0, subType = 0] }: Jump): void =>
  find(type, subType, Number(type) === MapObjType.Ruins ? Search.AnyRuins : Search.Any);
