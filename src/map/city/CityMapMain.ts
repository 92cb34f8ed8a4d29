// The player's own city: a board of buildings and troops that he moves through, builds on and plays with. It's made once
// and shown again for each stay; what belongs to a stay goes with it.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { SceneManager } from '#core/scenes/SceneManager';
import { FunOpen } from '#data/progress/FunOpen';
import { type Point, resources, type Texture } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import { boardLocks } from '../data/boardLocks';
import { CMapResCache } from '../data/CMapResCache';
import { followUps } from '../data/followUps';
import { mapFiles } from '../data/mapFiles';
import { tutorial } from '../data/tutorial';
import { GMapHotViewLayer } from '../layers/GMapHotViewLayer';
import { GMapMovieLayer } from '../layers/GMapMovieLayer';
import { MapCamera } from '../view/MapCamera';
import { MapFingers } from '../view/MapFingers';
import { MapView } from '../view/MapView';
import { whenLoaded } from '../view/whenLoaded';
import { CityAnchors } from './CityAnchors';
import { CityBoard } from './CityBoard';
import { CityEarnings } from './CityEarnings';
import { CityGround } from './CityGround';
import { CityHint } from './CityHint';
import { CityMenus } from './CityMenus';
import { CityNews } from './CityNews';
import { CityNextArea } from './CityNextArea';
import { CityPlacement } from './CityPlacement';
import type { CityScene } from './CityScene';
import { CitySelection } from './CitySelection';
import { CityStories } from './CityStories';
import { CityTouch } from './CityTouch';
import { greet, offerRepair } from './startOfDay';

const SMALLEST = 0.8;
const LARGEST = 2;
const NORMAL = 1;
/** While a new player sees nothing but his first steps. */
const CLOSE = 1.4;

/** ms that the clouds wait for the first pictures at most. */
const PATIENCE = 5000;

export class CityMapMain extends MapView implements CityScene {
  static {
    register('CityMapMain', this);
  }

  readonly ground = new CityGround('bgLayer', this.camera, false);
  readonly board = new CityBoard(this.camera);
  readonly over = new CityGround('wellLayer', this.camera, true);
  readonly menus = new CityMenus(this.camera);
  /** What the player holds, and what floats at it. */
  readonly hand = new BaseSpriteLayer('handLayer');
  readonly coins = new GMapMovieLayer();
  readonly selection = new CitySelection(this);
  readonly placement = new CityPlacement(this);
  readonly grid = new GMapHotViewLayer();
  readonly nextArea = new CityNextArea(this);
  readonly touch = new CityTouch(this, this.selection, this.placement);
  readonly fingers = new MapFingers(this.camera, this.touch);
  private readonly news = new CityNews(this, this.selection, this.placement, this.touch);
  private readonly hint = new CityHint(this);
  private readonly anchors = new CityAnchors(this, this.selection, this.nextArea);
  /** What hears of the game's events during a stay. */
  private readonly parts = [
    this.news,
    new CityEarnings(this, this.selection, this.coins),
    this.nextArea,
    this.hint,
    new CityStories(this, this.over),
    this.grid,
  ];
  /** Counts the stays: what was begun in one ends with it. */
  private stay = 0;
  private isUp = false;
  private hasGreeted = false;

  constructor() {
    super('cityMapLayer', new MapCamera(SMALLEST, LARGEST));
    const { ground, grid, board, over, menus, hand, coins } = this;
    for (const layer of [ground, grid, board, over, menus, hand, coins]) this.map.addChild(layer);
  }

  // ---- a stay ----------------------------------------------------------------------------------------------------

  /** Shows the city around a tile; the clouds part when its first pictures are there. */
  initMap(x: number, y: number): void {
    if (this.isUp) this.onDestroy();
    void this.open(++this.stay, x, y);
  }

  private async open(stay: number, x: number, y: number): Promise<void> {
    const isOver = (): boolean => stay !== this.stay;
    this.isUp = true;
    const firstPiece = mapFiles.getCurrentBigMapTileUrl(0, 0);
    CMapResCache.it().hold(firstPiece, true);
    await whenLoaded([firstPiece], PATIENCE);
    if (isOver()) return;
    this.layGround(firstPiece, x, y);
    await this.loadPackage(ConstUI.SceneRes);
    if (isOver()) return;
    this.board.fill();
    this.regEvent();
    this.onEnterFrame();
    await whenLoaded(this.board.picturesInSight(), PATIENCE);
    if (isOver()) return;
    SceneManager.it().hideMaskPanel();
    await this.loadPackage(ConstUI.CommonRes);
    if (isOver()) return;
    CGame.initCityMapSuccess = true;
    this.menus.visible = true;
    this.nextArea.refresh();
    this.openMainScreen();
    this.tellReady();
  }

  private layGround(firstPiece: string, x: number, y: number): void {
    const { mapRow, mapCol, tileWidth, tileHeight } = mapFiles.cityMapData;
    const [width, height] = [mapRow * tileWidth, (mapCol * tileHeight) / 2];
    const piece = resources.get<Texture>(firstPiece) ?? resources.get<Texture>(ConstUI.cityMainBgLoop);
    const size = piece?.width ?? 0;
    this.fitStage();
    this.camera.setMap(width, height);
    this.camera.zoomAt(tutorial.showsBuildButton ? NORMAL : CLOSE);
    if (size > 0) for (const layer of [this.ground, this.over]) layer.fill(size, width, height);
    this.jumpToTile(x, y);
  }

  private openMainScreen(): void {
    if (!CGame.ui.getPanelByName('HudWnd')) {
      CGame.ui.showPanelByName('HudWnd');
      CGame.ui.showPanelByName('HUDBannerWnd');
    }
    if (!followUps.checkAutoOpenWnd() && !this.hasGreeted && !tutorial.isNewUser) greet();
    this.hasGreeted = true;
  }

  private tellReady(): void {
    CGame.dispatchEvent(e.e20025);
    CGame.dispatchEvent(e.e12005);
    followUps.checkAutoDispatchEvent();
    offerRepair();
    for (const map of [CMapIndex.WORLD_MAP, CMapIndex.CSMAP_Scuffle]) mapFiles.checkMapData(map);
    FunOpen.it().requireFunOpenAc();
  }

  /** Leaves nothing behind but itself. */
  onDestroy(): void {
    this.stay++;
    this.isUp = false;
    this.unregEvent();
    this.fingers.clear();
    this.camera.stop();
    this.selection.putBack();
    this.touch.onDestroy();
    this.placement.onDestroy();
    this.nextArea.clear();
    this.anchors.clear();
    for (const layer of [this.ground, this.grid, this.board, this.over, this.menus, this.coins])
      layer.clear();
    CMapResCache.it().clearAllRes();
  }

  private regEvent(): void {
    this.takeTouches();
    CGame.event.on(e.e99999, this.onSecond, this);
    for (const listener of this.parts) listener.listen();
  }

  private unregEvent(): void {
    this.ignoreTouches();
    CGame.event.clear(this);
    for (const listener of this.parts) listener.ignore();
  }

  protected override get isHidden(): boolean {
    return super.isHidden || tutorial.playsOpening;
  }

  protected override syncLayers(time: number): void {
    this.ground.sync();
    this.over.sync();
    this.board.sync(time);
    this.menus.sync();
    this.touch.follow();
    this.placement.follow();
    this.nextArea.follow();
    const isCarried = this.placement.isOn || this.touch.isCarrying;
    if (this.grid.visible !== (isCarried && CGame.IsShowMapTile)) this.grid.show(!this.grid.visible);
    this.hint.isShown = !this.fingers.isDragging;
  }

  private onSecond(): void {
    if (!LayerDefine.it().GameMain.visible) return;
    this.news.onLost(boardLocks.syncMapActLockedList());
    boardLocks.syncBuildMessageFlag();
    this.menus.refresh();
    this.selection.menu.refresh();
  }

  // ---- for the tutorial ------------------------------------------------------------------------------------------

  getBuildButtonGlobalPosByType(
    type: number,
    button: string,
    moves?: boolean,
    middle?: boolean,
  ): Point | null {
    return this.anchors.byType(type, button, moves, middle);
  }

  getBuildButtonGlobalPosByCfgID(cfgId: number, button: string, needsRepair: boolean, moves?: boolean) {
    return this.anchors.byRow(cfgId, button, needsRepair, moves);
  }

  getMapUnlockTileButtonGlobalPos(_area: number, button: string, moves?: boolean): Point | null {
    return this.isUp ? this.anchors.ofNextArea(button, moves) : null;
  }

  /** Buttons that float at a unit, by the name of what carries them. */
  getSpecialMenuPos(menu: string, button: string): Point | null {
    if (menu === 'mapTileOption') return this.placement.getButtonPos(button);
    if (menu === 'mapDeleteOption') return this.touch.getButtonPos(button);
    return menu === this.selection.menu.name ? this.selection.menu.getButtonPos(button) : null;
  }

  hideAllMenus(): void {
    this.touch.closeOption();
    this.selection.deselect();
    if (this.placement.isOn) this.placement.giveUp();
  }
}
