// Carries the menu of one building and stands over it.
import { App } from '#core/hub/App';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import { type Point, type Rectangle, resources, type Texture } from '#engine/index';
import type { MapUnitData } from '../data/MapUnitData';
import { mapFiles } from '../data/mapFiles';
import { shownUnit } from '../data/shownUnits';
import type { BuildingMenu } from '../objects/BuildingMenu';
import { buildingPicture } from '../objects/buildingLook';
import type { VisitMenu } from '../objects/VisitMenu';
import { footprintBox } from '../view/footprint';

/** Pixels of a button, and how far it reaches over the roof. */
const BUTTON = 84;
const OVER_ROOF = 26;

/** The top of a building's picture, from its cell; until it's there, the upper tip of its ground. */
function ridgeOf(unit: MapUnitData, { y, height }: Rectangle): number {
  const row = unit.IsBuildUnit ? csvMgr.getDataById('Build', unit.cfgID) : null;
  const name = row ? buildingPicture(row, unit, App.P.getCastle()?.CId ?? 0) : '';
  const picture = resources.get<Texture>(name);
  return picture ? y + height - picture.height + picture.emptyAbove : y;
}

export abstract class MenuCell extends BaseSpriteLayer {
  private menu: BuildingMenu | VisitMenu | null = null;
  /** Of the building that it belongs to, or empty. */
  unitId = '';

  /** Of its buttons. */
  protected readonly size: number = 1;

  protected abstract makeMenu(): BuildingMenu | VisitMenu | null;

  constructor(
    name = '',
    private readonly isVisit = false,
  ) {
    super(name);
    this.visible = false;
  }

  show(unit: MapUnitData): void {
    this.menu ??= this.makeMenu();
    const display = this.menu?.displayObject;
    if (!this.menu || !display) return;
    if (!display.parent) this.addChild(display);
    this.unitId = unit.objId;
    display.scaleX = display.scaleY = this.size;
    this.place(unit);
    const [x, y] = mapFiles.getMapCellPosXY(unit.xTile, unit.yTile);
    this.x = x;
    this.y = y;
    this.visible = true;
    this.menu.show(unit);
  }

  /** Right over the roof, which stays in sight. */
  private place(unit: MapUnitData): void {
    const { menu, size } = this;
    if (!menu?.displayObject) return;
    const box = footprintBox(unit.resSize, mapFiles.getTileWidth(), mapFiles.getTileHeight());
    menu.displayObject.x = box.x + (box.width - menu.view.width * size) / 2;
    menu.displayObject.y = ridgeOf(unit, box) + OVER_ROOF - BUTTON * size;
  }

  /** Once a second: its building may look different now. */
  refresh(): void {
    if (!this.visible) return;
    const unit = shownUnit(this.unitId, this.isVisit);
    if (unit) this.place(unit);
    this.menu?.refresh();
  }

  /** Whether its buttons lie over a part of the map. */
  liesOver({ x, y }: Readonly<{ x: number; y: number }>, width: number, height: number): boolean {
    const { menu, size } = this;
    if (!this.visible || !menu?.displayObject) return false;
    const middle = this.x + menu.displayObject.x + (menu.view.width * size) / 2;
    const top = this.y + menu.displayObject.y;
    const reach = BUTTON * size;
    return middle + reach > x && middle - reach < x + width && top + reach > y && top < y + height;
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
