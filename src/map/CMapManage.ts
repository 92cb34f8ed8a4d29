// Shows one map at a time, behind the clouds: the player's city, the world, a war between servers, or a visited city.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { register } from '#core/registry';
import { Handler } from '#core/runtime/Handler';
import { SceneManager } from '#core/scenes/SceneManager';
import type { Container, Point } from '#engine/index';
import { BuildType } from '#protocol/index';
import { LookMapModel } from '#types/cdef/index';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import { CityMapMain } from './city/CityMapMain';
import type { CityView } from './city/CityView';
import { CMapData } from './data/CMapData';
import { LookMapData } from './data/LookMapData';
import { mapFiles } from './data/mapFiles';
import { MapMgr } from './messages/MapMgr';
import { stayHome } from './messages/worldRequests';
import type { MapView } from './view/MapView';
import { LookMapMain } from './visit/LookMapMain';
import { CSMapMain } from './war/CSMapMain';
import { WorldMapMain } from './world/WorldMapMain';

const NOWHERE = -1;

export class CMapManage {
  static {
    register('CMapManage', this);
  }

  private static readonly instance = new CMapManage();
  private node: Container | null = null;
  private city: CityMapMain | null = null;
  private world: WorldMapMain | null = null;
  private war: CSMapMain | null = null;
  private visit: LookMapMain | null = null;

  static it(): CMapManage {
    return CMapManage.instance;
  }

  initLayer(node: Container | null): void {
    if (node) this.node = node;
    for (const heartbeat of ['C2S_WG', 'S2C_WG']) App.addExcludeKey(heartbeat);
  }

  reSize(): void {}

  startGame(): void {
    CMapData.it().currentMap = CMapIndex.NONE;
    service('LoginMgr')?.setSubPackageLoading(true);
    this.changeMap(CMapIndex.CITY_MAP);
  }

  get cityMap(): CityMapMain | null {
    return this.city;
  }

  /** Another player's city is shown; the current map waits behind it. */
  get IsLookModel(): boolean {
    return this.visit?.visible ?? false;
  }

  // ---- changes ---------------------------------------------------------------------------------------------------

  ChangeSceneView(map: CMapIndex, x = NOWHERE, y = NOWHERE): void {
    if (map === CMapData.it().currentMap && !this.IsLookModel) this.changeMap(map, x, y);
    else {
      const covered = new Handler(this, this.onChangeMap, [map, x, y]);
      SceneManager.it().showMaskPanel(covered, map === CMapIndex.WORLD_MAP);
    }
  }

  /** Anew, even if the map has come another way meanwhile: the clouds wait for a map that opens. */
  private onChangeMap(map: CMapIndex, x: number, y: number): void {
    this.changeMap(map, x, y, true);
    CGame.dispatchEvent(e.e10014);
  }

  /** Without a tile, around the player's own palace. */
  changeMap(map: CMapIndex, x = NOWHERE, y = NOWHERE, force = false): void {
    const model = CMapData.it();
    App.U.syncUIRootTop();
    if (map === model.currentMap && !force && !this.IsLookModel) {
      if (map !== CMapIndex.CITY_MAP) this.shown?.jumpToTile(Math.max(0, x), Math.max(0, y));
      return;
    }
    this.clearAllMap(map);
    LookMapData.it().clean();
    model.checkMapData(map);
    CGame.dispatchEvent(e.e11007);
    CGame.ui.hideAllPanel();
    if (map === CMapIndex.CITY_MAP) stayHome();
    else MapMgr.it().sendWorldMapEnter();
    if (map !== CMapIndex.CITY_MAP) MapMgr.it().sendQueryFavorites();
    model.prevMap = model.currentMap;
    model.currentMap = map;
    if (map === CMapIndex.CITY_MAP) this.showCity(x, y);
    else if (map === CMapIndex.WORLD_MAP) this.showWorld(x, y);
    else if (map === CMapIndex.CSMAP_Scuffle) this.showWar(x, y);
  }

  private showCity(x: number, y: number): void {
    const hall = x < 0 && y < 0 ? CMapData.it().getBuildUnitByType(BuildType.MainCity) : null;
    this.city ??= new CityMapMain();
    this.node?.addChild(this.city);
    this.city.visible = true;
    this.city.initMap(hall?.xTile ?? Math.max(0, x), hall?.yTile ?? Math.max(0, y));
  }

  private showWorld(x: number, y: number): void {
    this.world ??= new WorldMapMain();
    this.showLand(this.world, x, y);
  }

  private showWar(x: number, y: number): void {
    this.war ??= new CSMapMain();
    this.showLand(this.war, x, y);
  }

  /** Without a tile, around the player's own city. */
  private showLand(land: WorldMapMain, x: number, y: number): void {
    const { xTile, yTile } = CMapData.it().selfInfo;
    const isHome = x < 0 && y < 0;
    this.node?.addChild(land);
    land.visible = true;
    land.initMap(isHome ? xTile : Math.max(0, x), isHome ? yTile : Math.max(0, y));
  }

  // ---- visits ----------------------------------------------------------------------------------------------------

  /** `LookMapData` knows the city. */
  showLookMap(): void {
    const model = CMapData.it();
    if (model.IsInWorldMap && !this.IsLookModel) {
      model.hasLeftWorld = true;
      MapMgr.it().sendWorldMapQuit();
    }
    SceneManager.it().showMaskPanel(new Handler(this, this.changeViewToLookMap));
  }

  private changeViewToLookMap(): void {
    this.clearAllMap();
    CGame.ui.hideAllPanel();
    CGame.guild?.hideGuideInfo(true);
    mapFiles.visited = LookMapData.it().map;
    this.visit ??= new LookMapMain();
    this.node?.addChild(this.visit);
    this.visit.visible = true;
    const hall = LookMapData.it().getBuildUnitByType(BuildType.MainCity);
    this.visit.initMap(hall?.xTile ?? 0, hall?.yTile ?? 0);
    CGame.dispatchEvent(e.e10014);
  }

  /** Back to the map that was shown before: in the world, to this tile. */
  hiddenLookMap({ x, y }: { readonly x: number; readonly y: number }): void {
    SceneManager.it().showMaskPanel(new Handler(this, this.reshowView, [x, y]), true, true);
  }

  private reshowView(x: number, y: number): void {
    const model = CMapData.it();
    if (model.showLookViewModel === LookMapModel.FRIEND_LST) model.setAutoOpenWnd('FriendsMainWnd');
    model.showLookViewModel = 0;
    if (model.IsInCityMap) this.changeMap(model.currentMap, NOWHERE, NOWHERE, true);
    else this.changeMap(model.currentMap, x, y, true);
  }

  jumpPos(map: CMapIndex, x: number, y: number): void {
    if (map !== CMapData.it().currentMap) this.changeMap(map, x, y);
    else this.shown?.jumpToTile(x, y);
  }

  // ---- the view --------------------------------------------------------------------------------------------------

  private get shown(): MapView | null {
    const { IsInCityMap, IsInWorldMap, IsInCSMap } = CMapData.it();
    if (IsInCityMap) return this.city;
    return IsInWorldMap ? this.world : IsInCSMap ? this.war : null;
  }

  /** Downwards, by pixels of the stage. */
  moveView(down: number): void {
    this.shown?.moveView(down);
  }

  zoomIn(): void {
    this.shown?.zoomIn();
  }

  zoomOut(): void {
    this.shown?.zoomOut();
  }

  // ---- where the tutorial points ---------------------------------------------------------------------------------

  /** A point of the stage; far off it while the view still moves there. */
  getGuideBuildObjectPosByType(type: number, button: string, moves?: boolean): Point | null {
    return this.city?.getBuildButtonGlobalPosByType(type, button, moves) ?? null;
  }

  getGuideBuildObjectPosByCfgID(cfgId: number, button: string, needsRepair: boolean, moves?: boolean) {
    if (!CMapData.it().IsInCityMap) return null;
    return this.city?.getBuildButtonGlobalPosByCfgID(cfgId, button, needsRepair, moves) ?? null;
  }

  getGuideBoxPos(moves?: boolean): Point | null {
    return this.city?.getBoxGlobalPos(moves) ?? null;
  }

  getGuideCityMapSpecialMenuPos(menu: string, button: string): Point | null {
    return (CMapData.it().IsInCityMap && this.city?.getSpecialMenuPos(menu, button)) || null;
  }

  getGuideMapUnlockTilePos(area: number, button = '', moves?: boolean): Point | null {
    return this.city?.getMapUnlockTileButtonGlobalPos(area, button, moves) ?? null;
  }

  /** The menu of a march lies over the map. */
  get showsMarchMenu(): boolean {
    const { shown } = this;
    return shown instanceof WorldMapMain && shown.selection.isMenuOpen;
  }

  /** A finger is on the city. */
  get isTouched(): boolean {
    return (this.city?.fingers.count ?? 0) > 0;
  }

  /** Those whom the hint wants merged don't fit on the screen together. */
  get isMergeFar(): boolean {
    return this.city?.hint.isFar ?? false;
  }

  /** The player looks for the place of a building, or of his city in the world or at sea. */
  get isPlacing(): boolean {
    return [this.city, this.world?.tools, this.war?.tools].some((map) => map?.placement.isOn);
  }

  hideAllMenus(): void {
    this.city?.hideAllMenus();
  }

  // ---- the end ---------------------------------------------------------------------------------------------------

  /** The game is left: maps, the tutorial and all windows go. */
  clear(): void {
    this.clearAllMap();
    CGame.guild?.cleanData();
    CGame.ui.hideAllPanel(true);
  }

  clearAllMap(keep: CMapIndex = CMapIndex.NONE): void {
    if (keep !== CMapIndex.CITY_MAP) takeDown(this.city);
    if (keep !== CMapIndex.WORLD_MAP) takeDown(this.world);
    if (keep !== CMapIndex.CSMAP_Scuffle) takeDown(this.war);
    takeDown(this.visit);
    mapFiles.visited = null;
  }
}

function takeDown(map: CityView | WorldMapMain | null): void {
  if (!map?.visible) return;
  map.onDestroy();
  map.removeFromParent();
  map.visible = false;
}
