// The menus over the buildings that are on the screen. A few are made each frame, so that nothing stutters.
import { BaseSpriteLayer } from '#core/scenes/layers';
import type { Point } from '#engine/index';
import type { MapUnitData } from '../data/MapUnitData';
import { mapFiles } from '../data/mapFiles';
import { shownUnit, shownUnits } from '../data/shownUnits';
import { GMapSubCityObjectMenuCell } from '../layers/GMapSubCityObjectMenuCell';
import type { MapCamera } from '../view/MapCamera';

/** Pixels of the map beyond the screen. */
const MARGIN = 200;
const STEP = 100;
const A_FRAME = 2;

export class CityMenus extends BaseSpriteLayer {
  private readonly cells = new Map<string, GMapSubCityObjectMenuCell>();
  /** Cells whose building has left the screen. */
  private readonly idle: GMapSubCityObjectMenuCell[] = [];
  private readonly waiting = new Set<string>();
  private lookedAt: { x: number; y: number; scale: number } | null = null;
  /** The unit whose menu stands elsewhere. */
  private away = '';

  constructor(
    private readonly camera: MapCamera,
    /** The city is another player's. */
    private readonly isVisit = false,
  ) {
    super('menuLayer');
    this.visible = false;
  }

  /** Once a frame. */
  sync(): void {
    if (!this.visible) return;
    const { camera, lookedAt: last } = this;
    const isMoved =
      !last ||
      last.scale !== camera.scale ||
      Math.abs(last.x - camera.x) > STEP ||
      Math.abs(last.y - camera.y) > STEP;
    if (isMoved) this.look();
    this.makeSome();
  }

  /** The view or the units have changed. */
  look(): void {
    const { x, y, scale, stageWidth, stageHeight } = this.camera;
    this.lookedAt = { x, y, scale };
    const across = stageWidth / 2 / scale + MARGIN;
    const down = stageHeight / 2 / scale + MARGIN;
    const isSeen = (unit: MapUnitData): boolean => {
      const [left, top] = mapFiles.getMapCellPosXY(unit.xTile, unit.yTile);
      return Math.abs(left - x) < across && Math.abs(top - y) < down;
    };
    for (const [id, cell] of this.cells) {
      const unit = shownUnit(id, this.isVisit);
      if (!unit || !isSeen(unit)) this.retire(id, cell);
    }
    for (const unit of shownUnits(this.isVisit).values())
      if (unit.IsBuildUnit && !this.cells.has(unit.objId) && isSeen(unit)) this.waiting.add(unit.objId);
  }

  private retire(id: string, cell: GMapSubCityObjectMenuCell): void {
    cell.clean();
    this.removeChild(cell);
    this.cells.delete(id);
    this.idle.push(cell);
  }

  private makeSome(): void {
    let made = 0;
    for (const id of this.waiting) {
      if (made++ === A_FRAME) return;
      this.waiting.delete(id);
      const unit = shownUnit(id, this.isVisit);
      if (unit && !this.cells.has(id)) this.showUnit(unit);
    }
  }

  showUnit(unit: MapUnitData): void {
    if (!unit.IsBuildUnit) return;
    const cell = this.cells.get(unit.objId) ?? this.idle.pop() ?? new GMapSubCityObjectMenuCell(this.isVisit);
    this.cells.set(unit.objId, cell);
    if (!cell.parent) this.addChild(cell);
    cell.show(unit);
    cell.visible = unit.objId !== this.away;
  }

  /** Redraws a building's menu, if it's on the screen. */
  refreshUnit(id: string): void {
    const unit = shownUnit(id, this.isVisit);
    if (unit && this.cells.has(id)) this.showUnit(unit);
  }

  removeUnit(id: string): void {
    this.waiting.delete(id);
    const cell = this.cells.get(id);
    if (cell) this.retire(id, cell);
  }

  /** While the player holds a building, its menu goes with it. */
  set awayId(id: string) {
    const before = this.cells.get(this.away);
    this.away = id;
    if (before) before.visible = true;
    const now = this.cells.get(id);
    if (now) now.visible = false;
  }

  /** A building that is about to merge shows no buttons. */
  setShown(id: string, shown: boolean): void {
    const cell = this.cells.get(id);
    if (cell) cell.visible = shown && id !== this.away;
  }

  /** Once a second: times and red dots. */
  refresh(): void {
    for (const cell of this.cells.values()) cell.refresh();
  }

  getButtonPos(id: string, button: string): Point | null {
    return this.cells.get(id)?.getButtonPos(button) ?? null;
  }

  clear(): void {
    for (const cell of [...this.cells.values(), ...this.idle]) cell.onDestroy();
    this.cells.clear();
    this.idle.length = 0;
    this.waiting.clear();
    this.lookedAt = null;
    this.away = '';
    this.visible = false;
  }
}
