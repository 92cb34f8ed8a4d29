// Carries the menu of one building and stands over it.
import { BaseSpriteLayer } from '#core/scenes/layers';
import type { Point } from '#engine/index';
import type { MapUnitData } from '../data/MapUnitData';
import { mapFiles } from '../data/mapFiles';
import type { BuildingMenu } from '../objects/BuildingMenu';
import type { VisitMenu } from '../objects/VisitMenu';
import { footprintBox } from '../view/footprint';

/** Pixels from the upper tip of the ground down to the buttons. */
const BELOW_TIP = -64;

export abstract class MenuCell extends BaseSpriteLayer {
  private menu: BuildingMenu | VisitMenu | null = null;
  /** Of the building that it belongs to, or empty. */
  unitId = '';

  /** Of its buttons. */
  protected readonly size: number = 1;

  protected abstract makeMenu(): BuildingMenu | VisitMenu | null;

  constructor(name = '') {
    super(name);
    this.visible = false;
  }

  show(unit: MapUnitData): void {
    this.menu ??= this.makeMenu();
    const display = this.menu?.displayObject;
    if (!this.menu || !display) return;
    if (!display.parent) this.addChild(display);
    this.unitId = unit.objId;
    const box = footprintBox(unit.resSize, mapFiles.getTileWidth(), mapFiles.getTileHeight());
    display.scaleX = display.scaleY = this.size;
    display.x = box.x + (box.width - this.menu.view.width * this.size) / 2;
    display.y = box.y + BELOW_TIP;
    const [x, y] = mapFiles.getMapCellPosXY(unit.xTile, unit.yTile);
    this.x = x;
    this.y = y;
    this.visible = true;
    this.menu.show(unit);
  }

  refresh(): void {
    if (this.visible) this.menu?.refresh();
  }

  getButtonPos(name: string): Point | null {
    return this.menu?.getButtonPos(name) ?? null;
  }

  clean(): void {
    this.unitId = '';
    this.visible = false;
    this.menu?.clean();
  }

  onDestroy(): void {
    this.menu?.onDestroy();
    this.menu = null;
    this.unitId = '';
    this.removeFromParent();
  }
}
