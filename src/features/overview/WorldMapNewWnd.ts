// The whole world at once, with the places that matter to the player: a tap on one of them, or on any tile, goes there.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { WorldMapMgr } from '#data/world/WorldMapMgr';
import { delay, Sprite } from '#engine/index';
import { createView } from '#kit/index';
import { MapMgr } from '#map/messages/MapMgr';
import type { BigMapQuery, BMGangQuery } from '#protocol/index';
import { e } from '#types/events';
import { WMPType } from '#types/map';
import type { TextKey } from '#ui/bindings/texts';
import { UI_ComPos, UI_WorldMapNewWnd } from '#ui/bindings/WorldMapRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { OverviewMap } from './OverviewMap';
import { WMapPoint } from './WMapPoint';
import { isShown, marksOf } from './worldMarks';

/**
 * Puts signs and alliance land on the painted map and leads from there to a tile. The picture and
 * the server's answers arrive in any order, so each answer is stored, and both the loaded picture
 * and each answer call the drawing methods, which return until everything they need is there.
 * Filters only show or hide signs that exist. A tap on a tile offers a button that goes there,
 * while a tap on a sign goes at once; both ways end in the same jump, which closes the window.
 */
const TITLE = 21090;
const GO_THERE = 23075;

/** By filter. */
const FILTERS: readonly TextKey[] = [23010, 23014, 23011, 23012, 23013, 23009, 21808];
/** Who is in no alliance doesn't look for its places. */
const ALONE = [WMPType.TYPE_FULL, WMPType.TYPE_SELF, WMPType.TYPE_BUFF_TOWNER];

/** Of alliances, by their number. */
const COLORS = [0xd8452f, 0x4f8fd8, 0x58b368, 0xe0a82e, 0x9a63c9, 0x3fb3b0, 0xd879a8];
/** Columns and rows from the middle of a land to its corners. */
const LAND = { across: 3.5, down: 7 };
/**
 * Such a claim spans 3 columns and 6 rows, against 7 and 14 for a land.
 */
const TOWER = { across: 1.5, down: 3 };

export class WorldMapNewWnd extends UIWindow<UI_WorldMapNewWnd> {
  static {
    this.register(UI_WorldMapNewWnd, { closedBy: ['closeBtn'] });
  }

  private map!: OverviewMap;
  private readonly land = new Sprite();
  private filters: readonly WMPType[] = [];
  private filter = WMPType.TYPE_FULL;
  /**
   * Null until the answer is there; an empty list is an answer and clears the signs.
   */
  private places: readonly BigMapQuery[] | null = null;
  private points: WMapPoint[] = [];
  private alliances: readonly BMGangQuery[] = [];
  private goal: readonly [x: number, y: number] = [0, 0];

  override onInit(): void {
    const { view } = this;
    this.captions({ title: TITLE, btnGoto: GO_THERE });
    this.filters = App.P.getGangId() > 0 ? FILTERS.map((_, filter) => filter) : ALONE;
    view.lstMenu.renderer = (index, row) => {
      // A filter's number is its WMPType, its index in FILTERS and its page of ViewType at once,
      // so the three orders have to agree. The row index can differ, as ALONE skips some.
      const filter = this.filters[index] ?? WMPType.TYPE_FULL;
      row.title = LMgr.TN(FILTERS[filter]);
      row.ViewType.selectedIndex = filter;
    };
    view.lstMenu.itemCount = this.filters.length;
    // Works before the map exists, because it touches only the view and the points, of which there
    // are none yet.
    this.choose(WMPType.TYPE_FULL);
    this.map = new OverviewMap(
      (x, y) => this.tap(x, y),
      () => this.hideGoal(),
    );
    this.map.land.addChild(this.land);
    // Attached before open, which gives up after loading if the map has no parent. The drawing
    // methods then find it not ready and do nothing.
    view.comView.displayListContainer.addChild(this.map);
    void this.map.open().then(() => {
      this.drawMarks();
      this.drawLand();
    });
    WorldMapMgr.it().sendQueryWorldMapInfo();
    service('MingChenMgr')?.sendQueryMCApply();
  }

  protected override regEvent(): void {
    const { btnSelected, maskSelected, lstMenu, btnRes, btnTown, btnGoto, ShowList } = this.view;
    btnSelected.onClick(() => {
      ShowList.isOn = !ShowList.isOn;
    }, this);
    maskSelected.onClick(() => {
      ShowList.isOn = false;
    }, this);
    lstMenu.onRowClick((_, index) => this.choose(this.filters[index] ?? WMPType.TYPE_FULL), this);
    btnRes.onClick(() => this.map.switchRiches(), this);
    btnTown.onClick(this.switchLand, this);
    btnGoto.onClick(() => this.jump(...this.goal), this);
    this.listen(e.e19001, (list) => {
      this.places = list;
      this.drawMarks();
    });
    this.listen(e.e19002, this.jump);
    this.listen(e.e19003, (list) => {
      this.alliances = list;
      this.drawLand();
    });
    this.listen(e.e32001, () => {
      for (const point of this.points) point.syncMCApplyInfo();
    });
  }

  // ---- marks -------------------------------------------------------------------------------------------------------

  private choose(filter: WMPType): void {
    const { btnSelected, ShowList } = this.view;
    this.filter = filter;
    btnSelected.ViewType.selectedIndex = filter;
    btnSelected.title = LMgr.TN(FILTERS[filter]);
    ShowList.isOn = false;
    this.applyFilter();
  }

  private applyFilter(): void {
    for (const point of this.points)
      point.isVisible = point.mark !== null && isShown(point.mark, this.filter);
  }

  /** Once the picture and the answer are there, in whichever order. */
  private drawMarks(): void {
    const { map, places } = this;
    if (!map.isReady || !places || !this.view) return;
    // Old signs go first, or a second answer would put new ones on top of them.
    for (const point of this.points.splice(0)) point.onDestroy();
    for (const mark of marksOf(places)) {
      const view = createView(UI_ComPos);
      if (!view) return;
      const point = this.own(WMapPoint.on(view));
      point.setData(mark);
      this.points.push(point);
      map.putSign(view.displayObject, view.width, view.height, mark.xTile, mark.yTile);
      if (mark.type === WMPType.TYPE_SELF) map.lookAtTile(mark.xTile, mark.yTile);
    }
    this.applyFilter();
  }

  // ---- land of alliances -------------------------------------------------------------------------------------------

  private switchLand(): void {
    const { land } = this.map;
    land.visible = !land.visible;
    // Asked for each time the land is switched on; until the answer comes, the last drawing is
    // visible.
    if (land.visible) WorldMapMgr.it().sendQueryWorldTownList();
  }

  /** Once the picture is there, too. */
  private drawLand(): void {
    const { graphics } = this.land;
    if (!this.map.isReady || !this.view) return;
    graphics.clear();
    for (const { Color, LPos = [], TPos = [] } of this.alliances) {
      // Color counts from 1: 1 takes the first entry, 7 the last. 0 or 8 finds none and falls back
      // to the first.
      const color = COLORS[Color - 1] ?? COLORS[0] ?? 0;
      for (const [places, size] of [
        [LPos, LAND],
        [TPos, TOWER],
      ] as const)
        for (const { X, Y } of places) this.drawClaim(X, Y, size, color);
    }
  }

  private drawClaim(x: number, y: number, size: typeof LAND, color: number): void {
    const { graphics } = this.land;
    // This is the middle of the diamond, despite the names. With a spacing of 10 by 5 a land
    // reaches 35 pixels from it to each side, up and down.
    const [left, top] = this.map.placeOf(x, y);
    const [across, down] = this.map.spacing;
    const [w, h] = [across * size.across, down * size.down];
    graphics.fill(color, 0.6);
    graphics
      .moveTo(left - w, top)
      .lineTo(left, top - h)
      .lineTo(left + w, top);
    graphics.lineTo(left, top + h).lineTo(left - w, top);
  }

  // ---- going there -------------------------------------------------------------------------------------------------

  private tap(stageX: number, stageY: number): void {
    const { btnGoto } = this.view;
    // While the button is visible, a tap only puts it away; the next one picks a tile.
    const tile = btnGoto.visible ? null : this.map.tileAt(stageX, stageY);
    btnGoto.visible = tile !== null;
    if (!tile) return;
    this.goal = tile;
    btnGoto.txtPos.text = LMgr.Targs(PLACE, ...tile);
    const { width, height } = btnGoto;
    // Centered on the tap but kept on the stage: with a width of 100 on a stage of 720, a tap at
    // 30 gives 0 and one at 700 gives 620.
    btnGoto.x = Math.min(Math.max(stageX - width / 2, 0), CGame.uiStageWidth - width);
    // The finger that is being lifted doesn't touch it yet.
    btnGoto.y = stageY - CGame.uiTopOffset - height - 1;
  }

  private hideGoal(): void {
    if (this.view) this.view.btnGoto.visible = false;
  }

  private jump(x: number, y: number): void {
    CGame.ui.showDelayPanel();
    this.hiddenSelf();
    // Sent after the window is hidden. The tile comes in as arguments, so the delayed call needs
    // nothing from the window.
    delay(0, () => MapMgr.it().sendWorldMapInfo(x, y, true));
  }

  protected override onDestroyChildren(): void {
    // The map was never handed to own, so it has to be closed here to drop its touches and release
    // its pictures.
    this.map.close();
  }
}
