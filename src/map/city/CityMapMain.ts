// The player's own city: a board of buildings and troops that he moves through, builds on and plays with. It's made once
// and shown again for each stay; what belongs to a stay goes with it.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { endCutOffGame } from '#data/games/cutOff';
import { FunOpen } from '#data/progress/FunOpen';
import { type Point, resources } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import { bringWindowsAhead } from '#ui/framework/ahead';
import { boardLocks } from '../data/boardLocks';
import { followUps } from '../data/followUps';
import { mapFiles } from '../data/mapFiles';
import { tutorial } from '../data/tutorial';
import { wars } from '../data/wars';
import { GMapHotViewLayer } from '../layers/GMapHotViewLayer';
import { GMapMovieLayer } from '../layers/GMapMovieLayer';
import { MapMgr } from '../messages/MapMgr';
import { MapFingers } from '../view/MapFingers';
import { CityAnchors } from './CityAnchors';
import { CityEarnings } from './CityEarnings';
import { CityHint } from './CityHint';
import { CityNews } from './CityNews';
import { CityNextArea } from './CityNextArea';
import { CityPlacement } from './CityPlacement';
import type { CityScene } from './CityScene';
import { CitySelection } from './CitySelection';
import { CityStories } from './CityStories';
import { CityTouch } from './CityTouch';
import { CityView } from './CityView';
import { greet, offerRepair } from './startOfDay';

/** For channels that follow their players. */
const CITY_LOADED = 8;

/**
 * The helpers below are built in the order of their fields, and several take earlier ones as
 * arguments: touch needs selection, placement and hint, and news needs touch. CityPlacement also
 * puts its ghost into hand while it's constructed, so hand must come first. Moving a field up can
 * hand a helper undefined.
 */
export class CityMapMain extends CityView implements CityScene {
  static {
    register('CityMapMain', this);
  }

  /** What the player holds, and what floats at it. */
  readonly hand = new BaseSpriteLayer('handLayer');
  /**
   * CityNextArea hangs its sign here, apart from the menus, because the sign has to vanish while a
   * building is being placed and the menus don't.
   */
  readonly signs = new BaseSpriteLayer('signLayer');
  readonly coins = new GMapMovieLayer();
  readonly selection = new CitySelection(this);
  readonly placement = new CityPlacement(this);
  readonly grid = new GMapHotViewLayer();
  readonly nextArea = new CityNextArea(this);
  readonly hint = new CityHint(this);
  readonly touch = new CityTouch(this, this.selection, this.placement, this.hint);
  readonly fingers = new MapFingers(this.camera, this.touch);
  private readonly news = new CityNews(this, this.selection, this.placement, this.touch);
  /**
   * Finds the places of buttons for the tutorial's getters further down.
   */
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

  constructor() {
    super('cityMapLayer', { smallest: 0.8, normal: 1, largest: 2 }, false);
    // The order of this list is the order of drawing: a later layer lies over an earlier one. What
    // is carried therefore covers the menus, and coins fly over everything else on the map.
    const { ground, grid, board, over, sky, menus, hand, signs, coins } = this;
    for (const layer of [ground, grid, board, over, sky, menus, hand, signs, coins]) this.map.addChild(layer);
  }

  // ---- a stay ----------------------------------------------------------------------------------------------------

  protected override arrived(): void {
    CGame.initCityMapSuccess = true;
    this.nextArea.refresh();
    this.openMainScreen();
    ChannelMgr.it().report({ type: CITY_LOADED });
    this.tellReady();
  }

  /**
   * Runs at each arrival, but the windows are opened just once: when HudWnd is already there, the
   * first block is skipped and the rest still runs.
   */
  private openMainScreen(): void {
    if (!CGame.ui.getPanelByName('HudWnd')) {
      CGame.ui.showPanel('HudWnd');
      CGame.ui.showPanel('HUDBannerWnd');
      CGame.ui.bringBack();
      bringWindowsAhead();
      for (const key of resources.groupKeys(ConstUI.WorldFirst)) resources.bringAhead(key);
    }
    // The line broke during a war between servers: that's where he is still.
    if (wars.InCSMap) {
      // Leaving here skips the end of the cut-off game and the greeting, since the player is on
      // his way to another map.
      MapMgr.it().sendWorldMapInfo(0, 0);
      return;
    }
    endCutOffGame();
    // checkAutoOpenWnd is called first, and the tutorial is asked only if it returned nothing
    // truthy. greet learns in one flag whether either of them already claims the player's
    // attention.
    greet(followUps.checkAutoOpenWnd() || tutorial.isLed);
  }

  /**
   * Comes last in arrived, after the next area and the main screen have been set up, because
   * listeners may react to these events at once.
   */
  private tellReady(): void {
    // Sent without a position. CityNextArea hears the same event with one when an area is opened;
    // without it, it clears mist and refreshes but shows no panel.
    CGame.dispatchEvent(e.e20025);
    CGame.dispatchEvent(e.e12005);
    followUps.checkAutoDispatchEvent();
    offerRepair();
    for (const map of [CMapIndex.WORLD_MAP, CMapIndex.CSMAP_Scuffle]) mapFiles.checkMapData(map);
    FunOpen.it().requireFunOpenAc();
    // A player without a guild has nothing to check, hence the optional calls.
    CGame.guild?.startHandCheck();
    CGame.guild?.startExGuideCheck();
  }

  /**
   * Listeners go first, so that no event reaches a helper that is already cleared. The helpers
   * stay usable: nextArea and placement drop their menus here and make new ones when next needed.
   * The base class is torn down last, while the selection can still be put back on its board.
   */
  override onDestroy(): void {
    CGame.event.clear(this);
    for (const listener of this.parts) listener.ignore();
    this.selection.putBack();
    this.touch.onDestroy();
    this.placement.onDestroy();
    this.nextArea.clear();
    this.anchors.clear();
    this.grid.clear();
    this.coins.clear();
    super.onDestroy();
  }

  /**
   * The counterpart of onDestroy: whatever is registered here must be taken off there, or a second
   * stay would hear each event twice.
   */
  protected override regEvent(): void {
    this.takeTouches();
    CGame.event.on(e.e99999, this.onSecond, this);
    for (const listener of this.parts) listener.listen();
  }

  protected get hasBirds(): boolean {
    return CGame.IsOpenFullEffect;
  }

  /**
   * The opening of the tutorial counts as closed too. CityNextArea.refresh tests the same flag and
   * hides the area meanwhile.
   */
  protected override get isClosed(): boolean {
    return super.isClosed || tutorial.playsOpening;
  }

  protected override syncLayers(time: number): void {
    super.syncLayers(time);
    this.touch.follow();
    this.placement.follow();
    // They would lie over its buttons, or over what is to be drawn.
    this.menus.visible = !this.hint.isPointing;
    // Depends on the line before, so the order matters. While a building is being placed and the
    // hint isn't pointing, menus stay visible and signs are hidden; while the hint points, both
    // are hidden.
    this.signs.visible = this.menus.visible && !this.placement.isOn;
    // The picked unit's menu is passed along so that the sign can fade when that menu lies over
    // it.
    this.nextArea.follow(this.selection.menu);
    const isCarried = this.placement.isOn || this.touch.isCarrying;
    // show is called only when the wanted state differs from the present one, so flipping the
    // present state gives the wanted one. With something carried, the setting on and the grid
    // hidden, it calls show(true) once and then nothing until either changes.
    if (this.grid.visible !== (isCarried && CGame.IsShowMapTile)) this.grid.show(!this.grid.visible);
    this.hint.isShown = !this.fingers.isDragging;
  }

  private onSecond(): void {
    // With the main scene hidden nothing below runs, the sweep of locks included; it resumes with
    // the first tick after the scene is back.
    if (!LayerDefine.it().GameMain.visible) return;
    // The ids returned are units whose lock has run out without an answer. news puts them back
    // where the model has them.
    this.news.onLost(boardLocks.syncMapActLockedList());
    this.news.watchEgg();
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

  getBoxGlobalPos(moves?: boolean): Point | null {
    return this.anchors.ofBox(moves);
  }

  getMapUnlockTileButtonGlobalPos(_area: number, button: string, moves?: boolean): Point | null {
    // The area asked for is ignored: there is one next area at a time, and its place is given.
    // Before the city is up there is no place to give.
    return this.isUp ? this.anchors.ofNextArea(button, moves) : null;
  }

  /** Buttons that float at a unit, by the name of what carries them. */
  getSpecialMenuPos(menu: string, button: string): Point | null {
    // The name is the one CityPlacement.makeOption gives its buttons; changing it there breaks
    // this lookup.
    if (menu === 'mapTileOption') return this.placement.getButtonPos(button);
    if (menu === 'mapDeleteOption') return this.touch.getButtonPos(button);
    return menu === this.selection.menu.name ? this.selection.menu.getButtonPos(button) : null;
  }

  hideAllMenus(): void {
    this.touch.closeOption();
    this.selection.deselect();
    // giveUp dispatches an event even if nothing is being placed, so it's called only when
    // something is.
    if (this.placement.isOn) this.placement.giveUp();
  }
}
