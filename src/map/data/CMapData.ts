// The model of everything that the maps show, as one face of many parts: `CMapData.it().getUnitByPos(x, y)`. Managers
// write it from the server's messages; it raises events after each change and never sends anything itself.
import type { Ports } from '#core/hub/ports';
import { register } from '#core/registry';
import { beforeRecord } from '#core/start/beforeRecord';
import { MapInitData } from '#data/records/MapInitData';
import type { MainCity, Received } from '#protocol/index';
import { boardLocks } from './boardLocks';
import { captures } from './captures';
import { cityAreas } from './cityAreas';
import { cityArmies } from './cityArmies';
import { cityBuildings } from './cityBuildings';
import { cityPictures } from './cityPictures';
import { cityUnits } from './cityUnits';
import { combine } from './combine';
import { favourites } from './favourites';
import { followUps } from './followUps';
import { freePlaces } from './freePlaces';
import { hospital } from './hospital';
import { houseIncome } from './houseIncome';
import type { MapUnitData } from './MapUnitData';
import { mapFiles } from './mapFiles';
import { newBuildings } from './newBuildings';
import { ownCity } from './ownCity';
import { territory } from './territory';
import { visits } from './visits';
import type { WorldMapUnitData } from './WorldMapUnitData';
import { worldCities } from './worldCities';
import { worldGround } from './worldGround';
import { worldMarches } from './worldMarches';
import { worldObjects } from './worldObjects';
import { worldSight } from './worldSight';

/** What concerns several parts. */
const whole = {
  /** A touch on a unit picks it up at once. */
  isFastDragModel: true,
  setFastDrag(on: boolean): void {
    whole.isFastDragModel = on;
  },

  /** How far the city's pictures are prepared. */
  cacheData: new MapInitData(),

  /** Empties the model for another player record. What was opened or waited for on the way stays. */
  cleanData(_full = true): void {
    mapFiles.cityMapData.resetMapData();
    mapFiles.worldMapData.resetMapData();
    cityUnits.cleanUnits();
    cityAreas.cleanAreas();
    cityArmies.cleanArmies();
    hospital.updateHospitalInfo({});
    boardLocks.cleanMapActLocked();
    visits.cleanVisits();
    ownCity.cleanOwnCity();
    worldObjects.cleanWorldObjects();
    worldMarches.cleanMarches();
    worldSight.cleanWorldSight();
    favourites.cleanFavorites();
  },

  initMainMapData(city: Received<MainCity> = {}): void {
    cityUnits.initMainMapData(city);
    cityAreas.setUnlocked(city.Unlock);
    cityArmies.initSchoolYard(city.Square);
  },

  /** Units that are gone are healed no longer either. */
  delUnitList(ids: readonly string[] = []): void {
    hospital.delHospital(ids);
    for (const id of ids) cityUnits.delUnit(id);
    cityUnits.syncUnitMapDistance();
  },

  /** On the map that is shown; only its own tile counts. */
  getUnitByPos: (x: number, y: number): MapUnitData | null =>
    mapFiles.showsLand
      ? worldObjects.getWorldUnitByPos(x, y)
      : mapFiles.IsInCityMap
        ? cityUnits.getCityUnitByPos(x, y)
        : null,

  getUnitByID: (id: string): MapUnitData | WorldMapUnitData | null =>
    cityUnits.getCityUnitByID(id) ?? worldObjects.getWorldUnitByID(id),
};

const model = combine(
  mapFiles,
  cityUnits,
  cityBuildings,
  cityArmies,
  cityAreas,
  newBuildings,
  freePlaces,
  hospital,
  houseIncome,
  captures,
  visits,
  boardLocks,
  favourites,
  followUps,
  cityPictures,
  ownCity,
  worldObjects,
  worldCities,
  worldGround,
  worldMarches,
  worldSight,
  territory,
  whole,
) satisfies Ports['CMapData'];

export type MapModel = typeof model;

export class CMapData {
  static {
    register('CMapData', this);
    beforeRecord(() => model.cleanData(true));
  }

  static it(): MapModel {
    return model;
  }
}
