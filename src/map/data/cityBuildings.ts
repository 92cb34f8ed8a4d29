// Questions about the buildings of the player's city.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { TileUpgradeInfo } from '#data/city/TileUpgradeInfo';
import { counted } from '#data/counted';
import { type Build, BuildType, MapObjType, type Received } from '#protocol/index';
import { boardLocks } from './boardLocks';
import { cityUnits } from './cityUnits';
import { armyTypeOfCamp, type MapUnitData } from './MapUnitData';
import { mapFiles } from './mapFiles';

/** Below it a number is a type, above it a row of the table. */
const FIRST_ROW = 10;

function* buildings(type?: BuildType): Generator<MapUnitData> {
  for (const unit of cityUnits.getAllUnit().values()) {
    if (unit.IsBuildUnit && (type === undefined || unit.buildType === type)) yield unit;
  }
}

/** Each menu of the city asks for them each second. */
const highestByType = counted(['city'], () => {
  const highest = new Map<number, MapUnitData>();
  for (const unit of buildings())
    if (unit.level > (highest.get(unit.buildType)?.level ?? 0)) highest.set(unit.buildType, unit);
  return highest;
});

/** How many of each row stand; ruins don't count. */
function countRows(type: BuildType): Map<number, number> {
  const counts = new Map<number, number>();
  for (const { cfgID, IsNeedRepair } of buildings(type))
    if (!IsNeedRepair) counts.set(cfgID, (counts.get(cfgID) ?? 0) + 1);
  return counts;
}

/** By row, then from left to right. */
const sortByYPos = (a: MapUnitData, b: MapUnitData): number => a.yTile - b.yTile || a.xTile - b.xTile;

export const cityBuildings = {
  /** Levels of buildings that have one of their own. */
  initBuildLevData({ List = {} }: Received<Build> = {}): void {
    for (const level of Object.values(List)) App.P.getBuildData().setData(level);
  },

  /** Of houses the one that can be collected. */
  getBuildUnitByType(type: BuildType, onlyInCity = false, skipRepair = false): MapUnitData | null {
    if (onlyInCity && !mapFiles.IsInCityMap) return null;
    let first: MapUnitData | null = null;
    for (const unit of buildings(type)) {
      if (type === BuildType.House && CGame.time.getLastSec(unit.houseTime) === 0) return unit;
      if (skipRepair && unit.IsNeedRepair) continue;
      first ??= unit;
    }
    return first;
  },

  getMaxLevelBuildUnitByType: (type: BuildType): MapUnitData | null => highestByType().get(type) ?? null,

  /** Units that can be used now, the highest on the screen first. */
  getUnitListByType(objectType: MapObjType, cfgId: number, onlyRepair = false, onlyComplete = false) {
    if (!mapFiles.IsInCityMap) return [];
    return [...cityUnits.getAllUnit().values()]
      .filter(
        (unit) =>
          unit.type === objectType &&
          unit.cfgID === cfgId &&
          unit.xTile > 0 &&
          unit.yTile > 0 &&
          !boardLocks.checkIsActLocked(unit.objId) &&
          (onlyRepair ? unit.IsNeedRepair : !onlyComplete || unit.IsComplete),
      )
      .sort(sortByYPos);
  },

  // ---- rows of the table -----------------------------------------------------------------------------------------

  /**
   * Row of the player's building, or 0. Houses of all levels stand side by side: theirs is the row that the server builds
   * now.
   */
  getBuildID(type: BuildType): number {
    const standing = cityBuildings.getMaxLevelBuildUnitByType(type);
    if (!standing || type !== BuildType.House) return standing?.cfgID ?? 0;
    const built = App.P.getBuildData().getData(type);
    return built || (csvMgr.getDataBy('Build', { Type: type, Level: 1 })?.Id ?? 0);
  },

  getMaxBuildIDByType(type: BuildType): number {
    let highest = 0;
    for (const { cfgID } of buildings(type)) highest = Math.max(highest, cfgID);
    return highest;
  },

  /** The camp that trains such troops. */
  getMaxArmyBuildIDByType: (armyType: number): number =>
    cityBuildings.getMaxBuildIDByType(BuildType.InfantryCamp + armyType),

  getBuildTypeByID: (cfgId: number): number => csvMgr.getDataById('Build', cfgId)?.Type ?? -1,

  /** The troops that belong to a camp or its drill ground. */
  getBuildArmyType(cfgId: number): number {
    const type = cityBuildings.getBuildTypeByID(cfgId);
    const ground = type - BuildType.InfantryGround;
    return ground >= 0 && ground < 3 ? ground : armyTypeOfCamp(type);
  },

  getBuildAmountByID(cfgId: number): number {
    let count = 0;
    for (const unit of buildings()) if (unit.cfgID === cfgId) count++;
    return count;
  },

  checkBuildByCfgID: (cfgId: number): boolean => cityBuildings.getBuildAmountByID(cfgId) > 0,

  isHasBuildBuilding: (type: BuildType): boolean => cityBuildings.getBuildUnitByType(type) !== null,

  /** By type; types that the player hasn't built are absent. */
  getAllBuildTypeMaxLv(): Record<string, number> {
    const levels: Record<string, number> = {};
    for (const { buildType, level } of buildings())
      levels[buildType] = Math.max(level, levels[buildType] ?? 0);
    return levels;
  },

  // ---- merging ---------------------------------------------------------------------------------------------------

  /** What merging two of them makes; null for what can't be merged. */
  getTileUpgradeInfo(objectType: MapObjType, cfgId: number): TileUpgradeInfo | null {
    if (!mapFiles.IsInCityMap) return null;
    if (objectType === MapObjType.Build) {
      const row = csvMgr.getDataById('Build', cfgId);
      const isHouse = row?.Type === BuildType.House;
      return isHouse ? new TileUpgradeInfo(objectType, cfgId, row?.NextId ?? 0) : null;
    }
    const next = objectType === MapObjType.Arm ? (csvMgr.getDataById('Arms', cfgId)?.NextId ?? 0) : 0;
    return next > 0 ? new TileUpgradeInfo(objectType, cfgId, next) : null;
  },

  /** Units that merge together with one, itself among them. */
  getCellsList({ type, cfgID }: MapUnitData): string[] {
    return [...cityUnits.getAllUnit().values()]
      .filter(
        (unit) =>
          unit.type === type &&
          unit.cfgID === cfgID &&
          !unit.IsInSchoolYard &&
          unit.IsComplete &&
          !unit.IsNeedRepair &&
          !boardLocks.checkIsActLocked(unit.objId),
      )
      .map(({ objId }) => objId);
  },

  /** The row of a type that the player has most of, at least so many; or 0. */
  getGroupBuildByType(typeOrRow: number, least = 1): number {
    const type = typeOrRow < FIRST_ROW ? typeOrRow : cityBuildings.getBuildTypeByID(typeOrRow);
    if (type <= 0) return 0;
    const [most] = [...countRows(type)].sort((a, b) => b[1] - a[1] || b[0] - a[0]);
    return most && most[1] >= least ? most[0] : 0;
  },

  /** The highest row below another of the same type of which two stand, or 0. */
  getPairBelow(row: number): number {
    const counts = countRows(cityBuildings.getBuildTypeByID(row));
    return Math.max(0, ...[...counts].flatMap(([id, count]) => (id < row && count >= 2 ? id : [])));
  },
};
