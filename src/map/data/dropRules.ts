// What happens when the player lets go of a unit over a tile: it merges with its like, swaps places, moves or goes back.
import { FunOpen } from '#data/progress/FunOpen';
import { BuildType, type Point } from '#protocol/index';
import { FunOpenType } from '#types/features';
import { boardLocks } from './boardLocks';
import { cityBuildings } from './cityBuildings';
import { cityUnits } from './cityUnits';
import { freePlaces } from './freePlaces';
import type { MapUnitData } from './MapUnitData';
import { mapFiles } from './mapFiles';
import type { Tile } from './TMapSpace';

export interface Merge {
  kind: 'merge';
  units: string[];
  /** Where the results stand, the nearest to the place of the drop first. */
  kept: Point[];
  freed: Point[];
}

export type Drop =
  | Merge
  | { kind: 'swap'; other: string }
  | { kind: 'move'; to: Tile }
  /** A wounded soldier, dropped where he stood. */
  | { kind: 'heal' }
  | { kind: 'hospital' }
  /** Research doesn't let them go higher yet. */
  | { kind: 'research' }
  | { kind: 'highest' }
  | { kind: 'back' };

/** Rows and columns at the edge of the map that stay empty. */
const RIM = 2;

const BACK: Drop = { kind: 'back' };

const isIdle = ({ objId }: MapUnitData): boolean => !boardLocks.checkIsActLocked(objId);

const isAlike = (a: MapUnitData, b: MapUnitData): boolean =>
  a !== b && a.type === b.type && a.cfgID === b.cfgID && (a.IsArmyUnit || a.buildType === BuildType.House);

/** Who would be met there: whoever is anchored on the tile, or else a unit of the same size in the way, its like first. */
function unitBelow(unit: MapUnitData, [x, y]: Tile): MapUnitData | null {
  const inTheWay = () =>
    cityUnits.getHitUnit(x, y, unit.resSize, unit.objId, (other) => isAlike(unit, other));
  return cityUnits.getCityUnitByPos(x, y) ?? inTheWay();
}

/** Everybody who would take part, the unit itself first. */
function groupOf(unit: MapUnitData, target: MapUnitData): string[] {
  const all = FunOpen.it().IsFunOpen(FunOpenType.TYPE_1015)
    ? cityBuildings.getCellsList(unit)
    : [target.objId];
  return [...new Set([unit.objId, target.objId, ...all])];
}

/** What the player sees coming while he holds a unit over another. */
export function previewMerge(
  unit: MapUnitData,
  tile: Tile,
): { target: MapUnitData; becomes: number; group: string[] } | null {
  const target = unitBelow(unit, tile);
  if (!target || !isAlike(unit, target) || !unit.IsComplete || !target.IsComplete || !isIdle(target))
    return null;
  const becomes = cityBuildings.getTileUpgradeInfo(unit.type, unit.cfgID)?.nextCfgID ?? 0;
  if (becomes <= 0) return null;
  return { target, becomes, group: groupOf(unit, target).filter((id) => id !== unit.objId) };
}

/** The wounded may try: the server's refusal tells the player why nothing comes of it. */
const mayJoin = (unit: MapUnitData): boolean => (unit.IsComplete || unit.IsHurt) && !unit.IsNeedRepair;

/** All of them into units of the next level, around a place. */
export function planMerge(ids: readonly string[], [x, y]: Tile): Merge | null {
  const units = ids
    .map((id) => cityUnits.getCityUnitByID(id))
    .filter((unit) => unit !== null && isIdle(unit) && mayJoin(unit)) as MapUnitData[];
  if (units.length < 2) return null;
  const [toX, toY] = mapFiles.getMapCellPosXY(x, y);
  const distance = (unit: MapUnitData): number => {
    const [left, top] = mapFiles.getMapCellPosXY(unit.xTile, unit.yTile);
    return Math.hypot(left - toX, top - toY);
  };
  const places = [...units]
    .sort((a, b) => distance(a) - distance(b))
    .map(({ xTile, yTile }) => ({ X: xTile, Y: yTile }));
  const stay = Math.ceil(places.length / 2);
  return {
    kind: 'merge',
    units: units.map(({ objId }) => objId),
    kept: places.slice(0, stay),
    freed: places.slice(stay),
  };
}

function join(unit: MapUnitData, target: MapUnitData): Drop {
  const next = cityBuildings.getTileUpgradeInfo(unit.type, unit.cfgID);
  if (!next || next.nextCfgID <= 0) return { kind: 'highest' };
  const merge = planMerge(groupOf(unit, target), [target.xTile, target.yTile]);
  if (!merge) return BACK;
  return next.IsCanUpgrade() ? merge : { kind: 'research' };
}

function stay(unit: MapUnitData): Drop {
  if (unit.IsHurt) return { kind: 'heal' };
  return unit.IsNeedHospital && cityBuildings.isHasBuildBuilding(BuildType.Hospital)
    ? { kind: 'hospital' }
    : BACK;
}

const isInside = ([x, y]: Tile): boolean => {
  const { mapRow, mapCol } = mapFiles.cityMapData;
  return x > RIM && y > RIM && x < mapRow - RIM && y < mapCol - RIM;
};

export function decideDrop(unit: MapUnitData, tile: Tile): Drop {
  const below = unitBelow(unit, tile);
  if (below === unit) return stay(unit);
  if (!isIdle(unit)) return BACK;
  if (below && isAlike(unit, below) && !unit.IsInHospital) return join(unit, below);
  const anchored = cityUnits.getCityUnitByPos(...tile);
  if (anchored && anchored.resSize === unit.resSize && isIdle(anchored))
    return { kind: 'swap', other: anchored.objId };
  const free = freePlaces.checkIsCanUse(...tile, unit.resSize);
  return free && isInside(free) ? { kind: 'move', to: free } : BACK;
}
