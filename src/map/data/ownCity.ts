// The player's own city on the world map, and what he last looked for there.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { CWorldSearchData } from '#data/records/CWorldSearchData';
import { MapObjType, type Received, type WorldMap } from '#protocol/index';
import { citySkinOf, objectTables } from './objectTables';
import { WorldMapUnitData } from './WorldMapUnitData';

/** A new list of the world is worth asking for when the view has moved this far. */
const FAR = { columns: 1, rows: 2 };

let searched = { x: 0, y: 0 };

export const ownCity = {
  selfInfo: new WorldMapUnitData(),
  searchData: new CWorldSearchData(),
  /** What a purchase interrupted: a march and the item for it, or the tile of a city's move. */
  curActionMarchID: '',
  curAddSpeedItemCfgID: 0,
  curFastBuyData: null as { x: number; y: number } | null,

  cleanOwnCity(): void {
    ownCity.selfInfo = new WorldMapUnitData();
    ownCity.searchData = new CWorldSearchData();
  },

  /** Where the world was looked at; false when that is too near to the last place. */
  upateSearchPos(x: number, y: number): boolean {
    const isFar = Math.abs(x - searched.x) >= FAR.columns || Math.abs(y - searched.y) >= FAR.rows;
    if (isFar) searched = { x, y };
    return isFar;
  },

  syncSelfWorldMapData({ Obj }: Received<WorldMap> = {}): void {
    if (Obj) ownCity.selfInfo = WorldMapUnitData.fromWorld(Obj);
  },

  /** Picture of the player's own city. */
  getCurrentSkinUrl(): string {
    const { cfgID, mainCityLev } = ownCity.selfInfo;
    if (cfgID === 0) return citySkinOf(0, mainCityLev || App.P.getMainCityLev());
    return csvMgr.getDataById('Castle', cfgID) ? objectTables.getResURL(MapObjType.Player, cfgID) : '';
  },
};
