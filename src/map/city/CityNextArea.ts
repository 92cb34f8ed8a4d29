// The next area of the city: its marker among the buildings, and what opens it above. Mist that has been cleared
// blows away.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { Point, Tween } from '#engine/index';
import { createView } from '#kit/index';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { UI_SceneDuplicateMenu } from '#ui/bindings/SceneRes';
import { CMapData } from '../data/CMapData';
import { tutorial } from '../data/tutorial';
import { GMapSubCityDuplicate } from '../layers/GMapSubCityDuplicate';
import type { MenuCell } from '../layers/MenuCell';
import { MapMgr } from '../messages/MapMgr';
import { SceneCityDuplicateMenu } from '../objects/SceneCityDuplicateMenu';
import type { CityScene } from './CityScene';

/** ms */
const AFTER_MOVE = 300;

/** Pixels of the stage that the main screen's icons take at its edges; `start` is where lines of text begin. */
const ICONS = { start: 100, end: 190, above: 262, below: 320 };
/** How far the sign gives way to them; it fades before it would slide below. */
const GIVES = 280;
/**
 * Pixels over which the sign fades once it would have to give way by more than GIVES.
 */
const FADES = 60;

/**
 * Reused by follow, which runs each frame, to spare a new object. Its values last until the next
 * call, so getButtonPos, whose result goes to a caller, makes its own point.
 */
const onStage = new Point();

/**
 * The marker lies on the board among the buildings, while the sign hangs in the scene's signs
 * layer and is moved after the marker. refresh decides whether and for which area they show;
 * follow only places and fades the sign.
 */
export class CityNextArea {
  readonly marker = new GMapSubCityDuplicate();
  /**
   * Made by the first refresh that needs it. hide keeps it for later, clear destroys it.
   */
  private menu: SceneCityDuplicateMenu | null = null;

  constructor(private readonly scene: CityScene) {}

  listen(): void {
    const { event } = CGame;
    event.on(e.e20025, this.onOpened, this);
    for (const news of [e.e11009, e.e20090, e.e21008, e.e21010] as const) event.on(news, this.refresh, this);
    event.on(e.e21009, this.unlockForTutorial, this);
  }

  ignore(): void {
    CGame.event.clear(this);
  }

  refresh(): void {
    const city = CMapData.it();
    const place = city.getNextUnlockPos();
    // Nothing is shown when no area is left to open, before the tutorial has come to it, or during
    // the opening.
    if (!place || !tutorial.showsNextArea || tutorial.playsOpening) {
      this.hide();
      return;
    }
    const area = city.getMapUnlockIndex(...place);
    // An area with a chapter record is won by a fight; the marker is drawn accordingly.
    const isFought = App.P.getChapterData().getDataByUnlockIndex(area) !== null;
    const { marker, scene } = this;
    scene.board.addChild(marker);
    scene.board.disorder();
    marker.show(...place, isFought);
    this.menu ??= this.makeMenu();
    const display = this.menu?.displayObject;
    // The marker stands even if the sign couldn't be made. The next refresh tries again.
    if (!this.menu || !display) return;
    display.visible = true;
    this.menu.show(area);
    // Places the sign now, so that it doesn't show at its former spot until the next frame.
    this.follow();
  }

  /** Once a frame: the sign stands on its area, but not under the icons at the edges, nor under what was picked up. */
  follow(picked?: MenuCell): void {
    const { marker, menu } = this;
    if (!menu?.displayObject || !menu.isVisible) return;
    const { camera } = this.scene;
    const { x, y } = camera.toStage(marker.centerX, marker.centerY, onStage);
    const across = (menu.view.width / 2) * camera.scale;
    const down = (menu.view.height / 2) * camera.scale;
    // The side that needs the wider margin changes with the direction of writing.
    const [left, right] = App.isRTFModel ? [ICONS.end, ICONS.start] : [ICONS.start, ICONS.end];
    // On a stage 1000 wide, at scale 1, with a sign 200 wide and text from left to right, the
    // sign's middle may lie from 200 to 710. An area at 50 gives 150, one at 900 gives -190, and
    // one at 400 gives 0.
    const aside = wayInto(x, left + across, camera.stageWidth - right - across);
    const below = wayInto(y, ICONS.above + down, camera.stageHeight - ICONS.below - down);
    // Stage pixels are divided by the scale because the sign is a child of the map and is scaled
    // with it. Half its width is taken off since x is its left edge.
    menu.displayObject.x = marker.centerX + (upTo(GIVES, aside) - across) / camera.scale;
    menu.displayObject.y = marker.centerY + (upTo(GIVES, below) - down) / camera.scale;
    // Measures how far the sign falls short of a free place. Having to give way by 310 leaves 30
    // missing, so alpha is 0.5; at 340 it reaches FADES and the sign is gone. Up to 280 the result
    // isn't positive and alpha stays 1.
    const missing = Math.max(Math.abs(aside), Math.abs(below)) - GIVES;
    const isCovered = picked?.liesOver(menu.displayObject, menu.view.width, menu.view.height) ?? false;
    const isFree = missing < FADES && !isCovered && !tutorial.isAtBuilding;
    menu.view.alpha = isFree ? Math.min(1, 1 - missing / FADES) : 0;
    // A sign that can't be seen mustn't catch touches meant for what lies beneath it.
    menu.view.touchable = isFree;
  }

  private makeMenu(): SceneCityDuplicateMenu | null {
    const view = createView(UI_SceneDuplicateMenu);
    const menu = view && SceneCityDuplicateMenu.on(view);
    if (menu?.displayObject) this.scene.signs.addChild(menu.displayObject);
    if (menu) menu.viewName = 'duplicateMenu';
    return menu;
  }

  hide(): void {
    this.marker.clear();
    if (this.menu) this.menu.isVisible = false;
  }

  // ---- the mist goes ---------------------------------------------------------------------------------------------

  private onOpened(x?: number, y?: number): void {
    this.scene.board.clearMist();
    this.refresh();
    const city = CMapData.it();
    const hall = city.getBuildUnitByType(BuildType.MainCity);
    // The main building's menu is drawn again, as it may depend on the areas opened.
    if (hall) this.scene.menus.refreshUnit(hall.objId);
    // Arrival sends the event without a position; only the opening of a particular area goes on to
    // the panel.
    if (x === undefined || y === undefined || !tutorial.isSoft) return;
    const record = App.P.getChapterData().getDataByPos(x, y);
    const row = record && csvMgr.getDataById('Chapter', record.CId);
    if (row && city.getUnlockBuildCfg(row.BuildId)) CGame.ui.showPanel('BuildUnlockInfoPanel', record);
  }

  private unlockForTutorial(area: number): void {
    const place = listCell<number>(csvMgr.getDataById('MapMask', area)?.BasePos);
    const [x, y] = place;
    if (x === undefined || y === undefined) return;
    // Without a cover at that place the camera stays put, but the request is still sent.
    const cover = this.scene.board.coverAt(x, y);
    if (cover) this.scene.camera.easeTowards(cover.centerX, cover.centerY);
    // The tween on this object serves as a timer. override drops a request still waiting, and
    // clear removes it, so leaving within 300 ms sends nothing.
    Tween.get(this, { override: true })
      .wait(AFTER_MOVE)
      .call(() => MapMgr.it().sendMapUnlock(area));
  }

  // ---- for the tutorial ------------------------------------------------------------------------------------------

  /** A button's place, or the middle of the area. */
  getButtonPos(name: string): Point | null {
    if (!this.marker.visible) return null;
    const { marker, menu } = this;
    // A button that isn't found, or a sign that wasn't made, falls back to the middle of the
    // marker.
    return menu?.getButtonPos(name) ?? this.scene.camera.toStage(marker.centerX, marker.centerY, new Point());
  }

  clear(): void {
    Tween.removeAll(this);
    this.marker.clear();
    this.menu?.onDestroy();
    this.menu = null;
  }
}

/** From a place into a stretch; 0 for places in it. */
const wayInto = (place: number, from: number, to: number): number =>
  Math.max(from, Math.min(to, place)) - place;

/**
 * Limits a way in both directions: with 280 as the most, -310 becomes -280 and 150 stays 150.
 */
const upTo = (most: number, way: number): number => Math.max(-most, Math.min(most, way));
