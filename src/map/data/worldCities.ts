// Cities and towns of the world that no player has founded.
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { MapObjType } from '#protocol/index';
import { mapFiles } from './mapFiles';
import type { WorldMapUnitData } from './WorldMapUnitData';
import { worldObjects } from './worldObjects';

export const worldCities = {
  /** The famous city or the emperor's that is anchored on a tile: the map's file names them all. */
  getWorldCityConfigByPos(x: number, y: number): Row<'FamousCity'> | null {
    const map = mapFiles.land;
    const city = map.getCityList().find(([column, row]) => column === x && row === y);
    const tile = city ? map.getTileDataByID(city[2]) : null;
    if (!tile) return null;
    // Several may look alike.
    const alike = csvMgr.getDataArr('FamousCity', { MapResId: tile.cfgID });
    return alike.find(({ Pos }) => listCell<number>(Pos).join() === `${x},${y}`) ?? alike[0] ?? null;
  },

  getWorldCityNameByPos(x: number, y: number): string {
    const row = worldCities.getWorldCityConfigByPos(x, y);
    return row ? LMgr.TC(row.Name) : '';
  },

  /** Towns that make an alliance stronger, as far as they are known. */
  getBuffTownerList: (): WorldMapUnitData[] =>
    [...worldObjects.getWorldUnits().values()].filter(
      ({ type, cfgID }) => type === MapObjType.GangResource && Global.it().checkIsWorldBuffTown(cfgID),
    ),
};
