// Where the player looks at the world, and what the next list of its objects is for.
import { CGame } from '#core/hub/CGame';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import { mapFiles } from './mapFiles';
import { wars } from './wars';
import { type Place, type WorldList, worldObjects } from './worldObjects';

/** A new list of the world is worth asking for when the view has moved this far. */
const FAR = { columns: 1, rows: 2 };
/** What happens within so many tiles of the view may be seen at once, or after a short way. */
const NEAR = { columns: 15, rows: 64 };

let searched: Place = { x: 0, y: 0 };
let view: Place = { x: 0, y: 0 };
let selected: Place | null = null;
let isRefresh = false;

export const worldSight = {
  /** The next list answers a search. */
  isSearchModel: false,
  /** The next list only renews what is around the view. */
  isOnlyRefreshData: false,

  cleanWorldSight(): void {
    searched = view = { x: 0, y: 0 };
    selected = null;
    isRefresh = worldSight.isSearchModel = worldSight.isOnlyRefreshData = false;
  },

  setCurrentViewPos(x: number, y: number): void {
    view = { x, y };
  },
  getCurrentViewPos: (): Place => view,
  isNearView: ({ x, y }: Place): boolean =>
    Math.abs(x - view.x) <= NEAR.columns && Math.abs(y - view.y) <= NEAR.rows,

  /** Where the world was looked at; false when that is too near to the last place. */
  upateSearchPos(x: number, y: number): boolean {
    const isFar = Math.abs(x - searched.x) >= FAR.columns || Math.abs(y - searched.y) >= FAR.rows;
    if (isFar) searched = { x, y };
    return isFar;
  },

  /** The middle of the last list. */
  getSearchPos: (): Place => searched,

  /** The view stays where it is when the next list comes. */
  setWorldMapRefreshFlag(on: boolean): void {
    isRefresh = on;
  },
  getWorldMapRefreshFlag: (): boolean => isRefresh,

  /** What stands there is opened as soon as the world shows it. */
  setAutoSelectPos(x: number, y: number): void {
    selected = { x, y };
  },
  getAutoSelectPos: (): Place | null => selected,
  clearAutoSelectPos(): void {
    selected = null;
  },

  /** A list of the world: what it was asked for says whether the view goes there. */
  syncWorldMap(isSearch: boolean, list: WorldList): void {
    const map = wars.InCSMap ? CMapIndex.CSMAP_Scuffle : CMapIndex.WORLD_MAP;
    const hasLand = worldObjects.replaceWorldObjects(list, mapFiles.currentMap === map ? view : undefined);
    const isQuiet = worldSight.isOnlyRefreshData;
    worldSight.isOnlyRefreshData = false;
    if (!mapFiles.IsInCityMap && !isQuiet) CGame.dispatchEvent(e.e20055);
    const { x, y } = list;
    if (isSearch || x !== searched.x || y !== searched.y || mapFiles.currentMap !== map) {
      const stays = isRefresh && !isSearch;
      isRefresh = false;
      searched = { x, y };
      if (stays) CGame.dispatchEvent(e.e20034);
      else CGame.map?.ChangeSceneView(map, x, y);
    } else if (!isQuiet) {
      CGame.dispatchEvent(e.e20034);
      if (hasLand) CGame.dispatchEvent(e.e20043);
    }
    if (hasLand) worldObjects.syncGangLandTilsInfo();
  },
};
