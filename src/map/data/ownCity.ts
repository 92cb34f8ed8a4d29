// The player's own city on the world map, and what he last looked for there.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { CWorldSearchData } from '#data/records/CWorldSearchData';
import { MapObjType, type Received, type WorldMap } from '#protocol/index';
import { citySkinOf, objectTables } from './objectTables';
import { WorldMapUnitData } from './WorldMapUnitData';
import { wars } from './wars';
import { worldMarches } from './worldMarches';
import { worldObjects } from './worldObjects';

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

  syncSelfWorldMapData({ Obj, Marches }: Received<WorldMap> = {}): void {
    if (Obj) {
      ownCity.selfInfo = WorldMapUnitData.fromWorld(Obj);
      worldObjects.addOwnCity(ownCity.selfInfo);
    }
    worldMarches.syncSelfWorldMarchList(Marches);
  },

  /** Under which number maps show the player's alliance. On the sea between servers it's one that no other server has. */
  getBanner: (): number => (wars.InCSMap && ownCity.selfInfo.gangId) || App.P.getGangId(),

  /** Picture of the player's own city. */
  getCurrentSkinUrl(): string {
    const { cfgID, mainCityLev } = ownCity.selfInfo;
    if (cfgID === 0) return citySkinOf(0, mainCityLev || App.P.getMainCityLev());
    return csvMgr.getDataById('Castle', cfgID) ? objectTables.getResURL(MapObjType.Player, cfgID) : '';
  },
};
