// While alliances fight for the throne, the towers around the emperor's city shoot at it, but for those that its holder
// has, too.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { EmperorData } from '#data/emperor/EmperorData';
import { MapObjType } from '#protocol/index';
import { e } from '#types/events';
import { mapFiles, tileIndex } from '../data/mapFiles';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { worldObjects } from '../data/worldObjects';

/** Seconds from one volley to the next. */
const PAUSE = 3;
/** Pixels above its tile at which the city is hit. */
const WALL = 320;

const isWith = (tower: WorldMapUnitData, city: WorldMapUnitData): boolean =>
  (tower.occupyTime > 0 && tower.occupyTime === city.occupyTime) ||
  (city.occupyGangId > 0 && tower.occupyGangId === city.occupyGangId);

/** From where it shoots: the table says how far from its tile. */
function muzzleOf({ cfgID, xTile, yTile }: WorldMapUnitData): { X: number; Y: number } | null {
  const look = csvMgr.getDataById('FamousCity', cfgID)?.MapResId;
  const [dx, dy] = listCell<number>(csvMgr.getDataById('MapRes', look ?? 0)?.LongPoint);
  if (dx === undefined || dy === undefined) return null;
  const [x, y] = mapFiles.getMapCellPosXY(xTile, yTile);
  return { X: x + mapFiles.land.tileWidth / 2 + dx, Y: y + dy };
}

export class TowerVolleys {
  private last = 0;

  /** Once a second. */
  update(): void {
    const { serverTime } = CGame.time;
    const data = EmperorData.it();
    if (serverTime - this.last < PAUSE || !data.emperorOpenActivity.isOpen) return;
    const units = [...worldObjects.getWorldUnits().values()];
    const city = units.find(({ type }) => type === MapObjType.EmperorCity);
    const towers = units.filter(({ type }) => type === MapObjType.EmperorCityTa);
    const place = data.getEmperorCity()?.Pos;
    if (!city || towers.length === 0) return;
    this.last = serverTime;
    if (!place || city.occupyTime <= 0) return;
    const [x, y] = mapFiles.getMapCellPosXY(place.X ?? 0, place.Y ?? 0);
    const wall = { X: x + mapFiles.land.tileWidth / 2, Y: y - WALL };
    for (const tower of towers) {
      const muzzle = isWith(tower, city) ? null : muzzleOf(tower);
      if (muzzle) CGame.dispatchEvent(e.e71006, muzzle, wall, tileIndex(tower.xTile, tower.yTile));
    }
  }
}
