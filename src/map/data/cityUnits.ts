// What stands in the player's city, by id and by tile.
import { CGame } from '#core/hub/CGame';
import { changed } from '#data/counted';
import {
  ArmState,
  BuildType,
  type ById,
  type GameReplies,
  type MainCity,
  type MainCityObj,
  type Received,
} from '#protocol/index';
import { e } from '#types/events';
import type { CMapUnitState } from '#types/records';
import { MapUnitData } from './MapUnitData';
import { tileIndex } from './mapFiles';
import { objectTables } from './objectTables';
import { footprintOf, offsetsAround } from './TMapSpace';
import { tutorial } from './tutorial';

type Unit = Received<MainCityObj>;

const units = new Map<string, MapUnitData>();
/** By tile: who is anchored there, and who covers it. */
const anchors = new Map<number, MapUnitData>();
const covered = new Map<number, MapUnitData>();

const unchanged = (id: string): CMapUnitState => ({
  objectId: id,
  isAddExp: false,
  isSafeModel: false,
  isComplete: false,
  isNew: false,
});

const covers = (unit: MapUnitData, x: number, y: number): boolean =>
  footprintOf(unit.yTile, unit.resSize).some(([dx, dy]) => unit.xTile + dx === x && unit.yTile + dy === y);

export const cityUnits = {
  /** The unit that the player has picked up. */
  selectUnitID: '',

  cleanUnits(): void {
    units.clear();
    anchors.clear();
    covered.clear();
    cityUnits.selectUnitID = '';
    changed('city');
  },

  initMainMapData({ List = {} }: Received<MainCity> = {}): void {
    for (const record of Object.values(List)) cityUnits.addUnit(record);
  },

  // ---- changes ---------------------------------------------------------------------------------------------------

  /** The tiles follow with `syncUnitMapDistance`. */
  addUnit(record: Unit | null): void {
    if (!record) return;
    const unit = MapUnitData.from(record);
    units.set(unit.objId, unit);
    changed('city');
    if (tutorial.playsOpening && unit.buildType === BuildType.MainCity) unit.buildModel = 1;
  },

  /** Tells the map of a unit that is new or looks different. */
  updateUnitData(record: Unit | null, tells: boolean): CMapUnitState | null {
    if (!record) return null;
    const known = units.get(record.Id ?? '');
    if (!known) return addNew(record, tells);
    const { statue: before, cfgID, endTime, buildModel, xTile, yTile } = known;
    const wasLaidUp = before === ArmState.Hurt || before === ArmState.Hospital;
    known.update(record);
    const isHealed = wasLaidUp && known.statue === ArmState.Standby;
    if (xTile !== known.xTile || yTile !== known.yTile || cfgID !== known.cfgID)
      cityUnits.syncUnitMapDistance();
    const isChanged =
      before !== known.statue ||
      cfgID !== known.cfgID ||
      endTime !== known.endTime ||
      buildModel !== known.buildModel;
    if (isChanged) changed('city');
    if (isChanged && tells) CGame.dispatchEvent(e.e20020, known.objId, false, isHealed, false);
    return { ...unchanged(known.objId), isSafeModel: isHealed };
  },

  /** The map hears of it while the unit is still there. */
  delUnit(id: string, tells = false): void {
    if (tells && units.has(id)) CGame.dispatchEvent(e.e20011, id);
    units.delete(id);
    changed('city');
  },

  moveUnit(id: string, x: number, y: number): void {
    const unit = units.get(id);
    if (!unit) return;
    unit.xTile = x;
    unit.yTile = y;
    cityUnits.syncUnitMapDistance();
  },

  /** What a merge has made, and what it has used up. Doing it twice changes nothing. */
  applyMerge({ Objs = [], Adds = [], Dels = [] }: Received<GameReplies['S2C_MCMerge']>): void {
    for (const id of Dels) cityUnits.delUnit(id);
    for (const record of [...Objs, ...Adds]) cityUnits.updateUnitData(record, false);
    cityUnits.syncUnitMapDistance();
  },

  /** Works out anew which tiles are taken, once for a batch of changes. */
  syncUnitMapDistance(): void {
    anchors.clear();
    covered.clear();
    for (const unit of units.values()) {
      if (unit.IsInSchoolYard) continue;
      const { xTile: x, yTile: y } = unit;
      for (const [dx, dy] of footprintOf(y, unit.resSize)) covered.set(tileIndex(x + dx, y + dy), unit);
      anchors.set(tileIndex(x, y), unit);
    }
  },

  // ---- questions -------------------------------------------------------------------------------------------------

  getAllUnit: (): ReadonlyMap<string, MapUnitData> => units,

  getCityUnitByID: (id: string): MapUnitData | null => units.get(id) ?? null,

  boxes: (): MapUnitData[] => [...units.values()].filter((unit) => unit.IsMapBox),

  /** Only the tile that it's anchored on counts. */
  getCityUnitByPos: (x: number, y: number): MapUnitData | null => anchors.get(tileIndex(x, y)) ?? null,

  /** Whoever covers the tile. */
  getCityUnitAt: (x: number, y: number): MapUnitData | null => covered.get(tileIndex(x, y)) ?? null,

  IsRedHotPoint: (x: number, y: number): boolean => covered.has(tileIndex(x, y)),

  /** Units anchored near a tile that cover it, by id; the one anchored on it isn't among them. */
  getUnitIncludeByPos(x: number, y: number): ById<MapUnitData> {
    const found: ById<MapUnitData> = {};
    for (const [dx, dy] of offsetsAround(y, 2)) {
      const unit = anchors.get(tileIndex(x + dx, y + dy));
      if (unit && covers(unit, x, y)) found[unit.objId] = unit;
    }
    return found;
  },

  getUnitIncludePosOnce: (x: number, y: number): MapUnitData | null =>
    Object.values(cityUnits.getUnitIncludeByPos(x, y))[0] ?? null,

  /** A unit of the same size that something put there would meet; one that is `wanted` before the others. */
  getHitUnit(
    x: number,
    y: number,
    size: number,
    except = '',
    wanted: (unit: MapUnitData) => boolean = () => true,
  ): MapUnitData | null {
    const met = footprintOf(y, size).flatMap(([dx, dy]) => {
      const unit = covered.get(tileIndex(x + dx, y + dy));
      return unit && unit.objId !== except && unit.resSize === size ? [unit] : [];
    });
    return met.find(wanted) ?? met[0] ?? null;
  },

  checkInSelectUnit: (x: number, y: number): boolean => {
    const unit = covered.get(tileIndex(x, y));
    return unit !== undefined && unit.objId === cityUnits.selectUnitID;
  },

  ...objectTables,
};

function addNew(record: Unit, tells: boolean): CMapUnitState | null {
  cityUnits.addUnit(record);
  cityUnits.syncUnitMapDistance();
  const { X = 0, Y = 0 } = record.Pos ?? {};
  if (X < 0 || Y < 0 || !tells) return unchanged(record.Id ?? '');
  CGame.dispatchEvent(e.e20023, record.Id ?? '');
  return null;
}
