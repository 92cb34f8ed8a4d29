// Puts the player's city, or a building of his alliance, onto the world map: he carries it there and confirms.
import { CGame } from '#core/hub/CGame';
import type { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import { tell } from '#data/tell';
import { cancelDelay, delay, Point, Tween } from '#engine/index';
import { createView } from '#kit/index';
import { WPlaceType } from '#types/cdef/world';
import { e } from '#types/events';
import type { WPlaceData } from '#types/records';
import { UI_CreateOption } from '#ui/bindings/SceneRes';
import { mapFiles } from '../data/mapFiles';
import { ownCity } from '../data/ownCity';
import { worldGround } from '../data/worldGround';
import { Carrier } from '../view/Carrier';
import type { MapCamera } from '../view/MapCamera';
import { GMapPlaceSubObjectCell } from './GMapPlaceSubObjectCell';
import { place } from './placing';
import { WorldPlaceOption } from './WorldPlaceOption';

const COSTS = 'WorldBuildCostPanel';
const GLIDE_MS = 200;
/** ms until the main screen is back: a second tap on a button isn't meant for what lies below it. */
const SECOND_TAP = 350;
/** The buttons never leave the screen. */
const EDGE = 8;
/** Alliances' buildings need a wider view. */
const WIDE = 0.8;
/** Screens from the edge beyond which it's left behind. */
const LOST = { across: 2, down: 1.5 };
/** From the city to where a building appears unless it's told. */
const BESIDE = { x: -1, y: -2 };

const CANCELLED = 20110;
const NO_ROOM = 54246;

const scratch = new Point();

export class WorldPlacement {
  readonly ghost = new GMapPlaceSubObjectCell();
  private readonly carrier: Carrier;
  private option: WorldPlaceOption | null = null;
  private zoomBefore = 0;
  private returning = 0;

  constructor(
    private readonly camera: MapCamera,
    private readonly layer: BaseSpriteLayer,
  ) {
    this.carrier = new Carrier(camera);
    layer.addChild(this.ghost);
  }

  get isOn(): boolean {
    return this.ghost.visible;
  }

  /** Also those that were meant for its buttons. */
  get takesTaps(): boolean {
    return this.isOn || this.returning !== 0;
  }

  private stopReturning(): void {
    cancelDelay(this.returning);
    this.returning = 0;
  }

  listen(): void {
    const { event } = CGame;
    event.on(e.e20062, this.end, this);
    event.on(e.e20063, this.placeBuilding, this);
    event.on(e.e20055, () => this.checkReach(false), this);
    event.on(
      e.e21001,
      (window) => {
        // It has just begun to listen.
        if (window === COSTS) this.ghost.syncPlaceFlag();
      },
      this,
    );
  }

  // ---- the beginning ---------------------------------------------------------------------------------------------

  start(record: WPlaceData): void {
    const { ghost, camera } = this;
    this.zoomBefore = 0;
    this.stopReturning();
    ghost.show(record);
    const isCity = record.type === WPlaceType.MoveCity;
    this.option ??= this.makeOption();
    // For buildings the window with their costs has the buttons.
    this.option?.showAt(isCity ? ghost : null);
    CGame.dispatchEvent(e.e20064);
    camera.easeTowards(ghost.centerX, ghost.centerY);
    if (isCity) return;
    if (csvMgr.getCsvData('GangBuild')?.[record.cfgId]) {
      this.zoomBefore = camera.scale;
      camera.zoomAt(WIDE);
    }
    CGame.ui.showPanel(COSTS, record);
  }

  private makeOption(): WorldPlaceOption | null {
    const view = createView(UI_CreateOption);
    const option =
      view &&
      WorldPlaceOption.on(
        view,
        () => this.confirm(),
        () => CGame.dispatchEvent(e.e20062, false),
      );
    option?.putInto(this.layer, this.camera, 'mapPlaceOption');
    return option;
  }

  /** Without a tile beside the player's city. */
  private placeBuilding(cfgId: number, unitId = '', x = -1, y = -1): void {
    if (cfgId <= 0) return;
    const { xTile, yTile } = ownCity.selfInfo;
    this.start({
      type: WPlaceType.GangBuild,
      cfgId,
      unitId,
      xTile: x < 0 ? xTile + BESIDE.x : x,
      yTile: y < 0 ? yTile + BESIDE.y : y,
    });
  }

  /** A building that was chosen elsewhere. */
  checkGangBuildInfo(): void {
    const { gangBuildCfgID, gangBuildUnitID } = worldGround;
    worldGround.gangBuildCfgID = 0;
    worldGround.gangBuildUnitID = '';
    this.placeBuilding(gangBuildCfgID, gangBuildUnitID);
  }

  // ---- carrying --------------------------------------------------------------------------------------------------

  hold(x: number, y: number): boolean {
    const { ghost } = this;
    if (!ghost.IsTouch(x, y)) return false;
    Tween.removeAll(ghost);
    this.carrier.hold(ghost, x, y);
    return true;
  }

  carry(x: number, y: number, elapsed: number): void {
    const { ghost } = this;
    this.carrier.carry(ghost, x, y, elapsed);
    const [tileX, tileY] = ghost.tileBelow;
    if (tileX !== ghost.tilePos[0] || tileY !== ghost.tilePos[1]) ghost.setTilePos(tileX, tileY);
  }

  /** Into the tile below it. */
  drop(): void {
    const { ghost } = this;
    const [x, y] = mapFiles.getMapCellPosXY(...ghost.tilePos);
    Tween.get(ghost, { override: true }).to({ x, y }, GLIDE_MS);
  }

  /** Once a frame. */
  follow(): void {
    if (!this.isOn) return;
    const { option, camera } = this;
    const { displayObject } = option ?? {};
    if (!option || !displayObject) return;
    const scale = 1 / camera.scale;
    displayObject.scaleX = displayObject.scaleY = scale;
    option.follow();
    const right = camera.toMapX(camera.stageWidth - EDGE) - option.view.width * scale;
    displayObject.x = Math.max(Math.min(displayObject.x, right), camera.toMapX(EDGE));
  }

  /** Left far behind, it's given up. */
  checkReach(tells: boolean): void {
    const { ghost, camera } = this;
    if (!this.isOn) return;
    const { x, y } = camera.toStage(ghost.x, ghost.y, scratch);
    const isNear =
      Math.abs(x) <= LOST.across * camera.stageWidth && Math.abs(y) <= LOST.down * camera.stageHeight;
    if (isNear) return;
    this.end();
    if (tells) tell(CANCELLED);
  }

  // ---- the end ---------------------------------------------------------------------------------------------------

  private confirm(): void {
    const { placed, fits, tilePos } = this.ghost;
    if (!placed) return;
    if (!fits) tell(NO_ROOM);
    else if (place(placed, ...tilePos)) CGame.dispatchEvent(e.e20062, true);
  }

  private end(): void {
    if (!this.isOn) return;
    Tween.removeAll(this.ghost);
    this.ghost.clean();
    this.option?.showAt(null);
    CGame.ui.hidePanelByName(COSTS);
    this.returning = delay(SECOND_TAP, () => {
      this.returning = 0;
      CGame.dispatchEvent(e.e20065);
    });
    if (this.zoomBefore > 0) this.camera.easeTo(this.zoomBefore);
  }

  clear(): void {
    CGame.event.clear(this);
    this.end();
  }
}
