// What stands in the world around the place that the player looks at. Each list from the server tells a part of it anew.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { MapObjType, type Received, type WorldMapData } from '#protocol/index';
import { e } from '#types/events';
import { TMapLayerType } from '#types/map';
import type { CMapDot } from '#types/records';
import { mapFiles, tileIndex } from './mapFiles';
import { footprintOf, TMapSpace } from './TMapSpace';
import { territory } from './territory';
import { WorldMapUnitData } from './WorldMapUnitData';

const units = new Map<string, WorldMapUnitData>();
/** By tile: who is anchored there, and who covers it. */
const anchors = new Map<number, WorldMapUnitData>();
const covered = new Map<number, WorldMapUnitData>();

const CITY_SIZE = 4;

const ALLIANCE_BUILDINGS: readonly MapObjType[] = [
  MapObjType.GangBag,
  MapObjType.GangIron,
  MapObjType.GangLand,
  MapObjType.GangPagoda,
];

function place(unit: WorldMapUnitData): void {
  units.set(unit.objId, unit);
  anchors.set(tileIndex(unit.xTile, unit.yTile), unit);
  for (const [dx, dy] of footprintOf(unit.yTile, unit.resSize || 1))
    covered.set(tileIndex(unit.xTile + dx, unit.yTile + dy), unit);
}

function takeAway(unit: WorldMapUnitData): void {
  const release = (tiles: Map<number, WorldMapUnitData>, tile: number): void => {
    if (tiles.get(tile)?.objId === unit.objId) tiles.delete(tile);
  };
  release(anchors, tileIndex(unit.xTile, unit.yTile));
  for (const [dx, dy] of footprintOf(unit.yTile, unit.resSize || 1))
    release(covered, tileIndex(unit.xTile + dx, unit.yTile + dy));
}

/** A tile of the world. */
export interface Place {
  readonly x: number;
  readonly y: number;
}

/** A part of the world as the server tells it, and its middle. */
export interface WorldList extends Place {
  objects: readonly Received<WorldMapData>[];
  /** Buildings of alliances. */
  buildings: readonly Received<WorldMapData>[];
}

/** Tiles to each side of its middle that a list tells of, even where the land is empty; around the view, what is remembered. */
const TOLD = { columns: 9, rows: 42 };
const REMEMBERED = { columns: 45, rows: 180 };

/** Whether a list is silent about a thing that was seen before, because it stands too far away from its middle. */
function isBeyond({ x, y, objects }: WorldList): (unit: WorldMapUnitData) => boolean {
  let { columns, rows } = TOLD;
  for (const { Pos } of objects) {
    columns = Math.max(columns, Math.abs(Number(Pos?.X ?? x) - x));
    rows = Math.max(rows, Math.abs(Number(Pos?.Y ?? y) - y));
  }
  return ({ xTile, yTile }) => Math.abs(xTile - x) > columns || Math.abs(yTile - y) > rows;
}

const isAround =
  ({ x, y }: Place) =>
  ({ xTile, yTile }: WorldMapUnitData): boolean =>
    Math.abs(xTile - x) <= REMEMBERED.columns && Math.abs(yTile - y) <= REMEMBERED.rows;

export const worldObjects = {
  cleanWorldObjects(): void {
    for (const known of [units, anchors, covered]) known.clear();
    territory.cleanTerritory();
  },

  /**
   * Takes in a whole list without a word; tells whether land of alliances came or went.
   * What was seen around the view stays where the list is silent, so that it's there when the view comes back.
   */
  replaceWorldObjects(list: WorldList, view?: Place): boolean {
    const old = [...units.values()];
    const kept = view ? old.filter(isBeyond(list)).filter(isAround(view)) : [];
    for (const known of [units, anchors, covered]) known.clear();
    for (const unit of kept) place(unit);
    let hasLand = old.some((unit) => unit.IsGangLandRecUnit());
    for (const record of [...list.objects, ...list.buildings]) {
      const unit = WorldMapUnitData.fromWorld(record);
      const before = units.get(unit.objId);
      if (before) takeAway(before);
      place(unit);
      hasLand ||= unit.IsGangLandRecUnit();
    }
    return hasLand;
  },

  /** The player's city is known before any list has come. */
  addOwnCity(city: WorldMapUnitData): void {
    if (units.has(city.objId)) return;
    units.set(city.objId, city.clone());
    CGame.dispatchEvent(e.e20049, city.xTile, city.yTile);
  },

  updateWorldMapObj(record: Received<WorldMapData> | null): void {
    if (!record?.Id) return;
    const old = units.get(record.Id);
    if (old) takeAway(old);
    const unit = WorldMapUnitData.fromWorld(record);
    const hasMoved = old && (old.xTile !== unit.xTile || old.yTile !== unit.yTile);
    place(unit);
    if (unit.IsGangLandRecUnit()) {
      if (hasMoved) territory.deleteGangBuildRecInfo(old.xTile, old.yTile);
      territory.syncClaim(unit);
      CGame.dispatchEvent(e.e20043);
    }
    if (hasMoved) CGame.dispatchEvent(e.e20049, old.xTile, old.yTile);
    CGame.dispatchEvent(e.e20049, unit.xTile, unit.yTile);
    CGame.dispatchEvent(e.e20050, unit.objId);
  },

  deleteWorldMapObj(id: string): void {
    const unit = units.get(id);
    if (!unit) return;
    if (ALLIANCE_BUILDINGS.includes(unit.type)) CGame.dispatchEvent(e.e20070, unit.type);
    if (unit.IsGangLandRecUnit()) {
      territory.deleteGangBuildRecInfo(unit.xTile, unit.yTile);
      CGame.dispatchEvent(e.e20043);
    }
    takeAway(unit);
    units.delete(id);
    CGame.dispatchEvent(e.e20049, unit.xTile, unit.yTile);
    CGame.dispatchEvent(e.e20051, id);
  },

  syncGangLandTilsInfo(): void {
    territory.syncClaims([...units.values()].filter((unit) => unit.IsGangLandRecUnit()));
  },

  createWorldMapData: (record: Received<WorldMapData>): WorldMapUnitData =>
    WorldMapUnitData.fromWorld(record),

  // ---- questions -------------------------------------------------------------------------------------------------

  getWorldUnits: (): ReadonlyMap<string, WorldMapUnitData> => units,

  getWorldUnitByID: (id: string): WorldMapUnitData | null => units.get(id) ?? null,

  /** Only its own tile counts. */
  getWorldUnitByPos: (x: number, y: number): WorldMapUnitData | null => anchors.get(tileIndex(x, y)) ?? null,

  /** Any tile that it covers counts. */
  getWorldUnitAt: (x: number, y: number): WorldMapUnitData | null => covered.get(tileIndex(x, y)) ?? null,

  /** Each tile that something of this size would cover, and whether it's free. */
  getHitTestWorldPoints: (x: number, y: number, size: number): CMapDot[] =>
    TMapSpace.getTileSpacArray(x, y, size).map(([xTile, yTile]) => ({
      xTile,
      yTile,
      isSuccess: isInWorld(xTile, yTile) && !covered.has(tileIndex(xTile, yTile)) && isOpen(xTile, yTile),
    })),

  /** Whether the world has such a tile. */
  getWorldPosAreaAc: isInWorld,

  IsCanPutUnit: (x: number, y: number, size: number): boolean =>
    worldObjects.getHitTestWorldPoints(x, y, size).every(({ isSuccess }) => isSuccess),

  /** The player's city doesn't stand in its own way, but it has to go somewhere. */
  IsCanMoveCity(x: number, y: number): boolean {
    const isOwn = (unit: WorldMapUnitData | undefined): boolean =>
      unit?.type === MapObjType.Player && unit.userID === App.P.getUserId();
    if (isOwn(anchors.get(tileIndex(x, y)))) return false;
    return worldObjects
      .getHitTestWorldPoints(x, y, CITY_SIZE)
      .every(({ xTile, yTile, isSuccess }) => isSuccess || isOwn(covered.get(tileIndex(xTile, yTile))));
  },
};

function isInWorld(x: number, y: number): boolean {
  // The player may not have been there yet.
  mapFiles.land.unZipMapInfo();
  const { mapRow, mapCol } = mapFiles.land;
  return x >= 0 && y >= 0 && x < mapRow && y < mapCol;
}

function isOpen(x: number, y: number): boolean {
  const map = mapFiles.land;
  const at = (layer: TMapLayerType): number => map.getLayerData(layer, x, y);
  if (at(TMapLayerType.ALPHA) > 0 || at(TMapLayerType.MASK) > 0) return false;
  return map.getTileDataByID(at(TMapLayerType.FLOOR_BOTTOM))?.isCanPut ?? true;
}
