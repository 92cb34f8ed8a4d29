// Everything that stands in the city: a cell for each unit and each locked area, drawn when it comes near the screen and
// in the order in which the eye sees them.
import { CGame } from '#core/hub/CGame';
import { ObjectPool } from '#core/runtime/ObjectPool';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { type DisplayObject, Point, Tween } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { TMapLayerType } from '#types/map';
import type { MapUnitData } from '../data/MapUnitData';
import { MapViewCellData } from '../data/MapViewCellData';
import { mapFiles, tileIndex } from '../data/mapFiles';
import { shownUnit, shownUnits } from '../data/shownUnits';
import { tutorial } from '../data/tutorial';
import { GMapSubCityObjectCell } from '../layers/GMapSubCityObjectCell';
import type { SceneCityObject } from '../objects/SceneCityObject';
import type { MapCamera } from '../view/MapCamera';

/** Pixels of the map that cells reach from their lowest tile: what stands below the screen towers into it. */
const REACH = { aside: 260, up: 420, down: 60 };
/** How far the view may move before it's looked at again what is near. */
const STEP = 100;
/** What has left the screen stays on the map for as far: putting it there again costs more than leaving it. */
const STAYS = 500;
const MIST_MS = 800;
/** ms; soldiers move little. */
const BREATH_EVERY = 50;

/** Has a middle, by which it's drawn over others. */
interface Standing extends DisplayObject {
  readonly centerX: number;
  readonly centerY: number;
}

/** Lower on the screen is nearer to the eye. */
const byDepth = (a: DisplayObject, b: DisplayObject): number =>
  (a as Standing).centerY - (b as Standing).centerY || (a as Standing).centerX - (b as Standing).centerX;

const record = new MapViewCellData();
const place = new Point();

export class CityBoard extends BaseSpriteLayer {
  private readonly cells = new Map<string, GMapSubCityObjectCell>();
  /** Covers of locked areas, by the tile of their head. */
  private readonly mists = new Map<number, GMapSubCityObjectCell>();
  private readonly all: GMapSubCityObjectCell[] = [];
  /** On the screen and standing still. */
  private readonly soldiers: SceneCityObject[] = [];
  private isDisordered = false;
  private lastBreath = 0;
  private lastX = 0;
  private lastY = 0;
  /** Where the view was when it was last looked; a scale of 0 asks for another look. */
  private readonly culledAt = { x: 0, y: 0, scale: 0 };

  constructor(
    private readonly camera: MapCamera,
    /** The city is another player's. */
    private readonly isVisit = false,
  ) {
    super('objLayer');
    this.touchChildren = false;
  }

  fill(): void {
    for (const unit of shownUnits(this.isVisit).values()) if (!unit.IsInSchoolYard) this.showUnit(unit);
    const map = mapFiles.current;
    for (let y = 0; y < map.mapCol; y++)
      for (let x = 0; x < map.mapRow; x++) if (isCovered(x, y, map)) this.addCover(x, y);
  }

  clear(): void {
    for (const cell of this.all) this.giveBack(cell);
    this.all.length = 0;
    this.cells.clear();
    this.mists.clear();
    this.soldiers.length = 0;
    this.culledAt.scale = 0;
    this.removeChildren();
  }

  // ---- cells -----------------------------------------------------------------------------------------------------

  cellOf(unitId: string): GMapSubCityObjectCell | null {
    return this.cells.get(unitId) ?? null;
  }

  coverAt(x: number, y: number): GMapSubCityObjectCell | null {
    return this.mists.get(tileIndex(x, y)) ?? null;
  }

  get units(): IterableIterator<GMapSubCityObjectCell> {
    return this.cells.values();
  }

  private take(): GMapSubCityObjectCell {
    const cell = ObjectPool.it().pop(GMapSubCityObjectCell);
    cell.initObject();
    cell.isVisitModel = this.isVisit;
    this.all.push(cell);
    this.culledAt.scale = 0;
    return cell;
  }

  private giveBack(cell: GMapSubCityObjectCell): void {
    cell.onDestroy();
    ObjectPool.it().push(cell);
  }

  private addCover(x: number, y: number): void {
    record.setData(x, y, 0, 0, '', 0, mapFiles.current.getLayerData(TMapLayerType.MASK, x, y));
    const cell = this.take();
    this.mists.set(tileIndex(x, y), cell);
    cell.setData(record);
    this.putOnTile(cell, x, y);
  }

  /** Its cell, drawn anew as the model has it now. */
  showUnit(unit: MapUnitData): GMapSubCityObjectCell {
    let cell = this.cells.get(unit.objId);
    if (!cell) {
      cell = this.take();
      this.cells.set(unit.objId, cell);
    }
    record.showUnit(unit);
    cell.setData(record);
    // In the opening movie the troops are still on their way.
    if (tutorial.playsOpening && unit.IsArmyUnit) cell.isAway = true;
    if (cell.parent) cell.resetDisplay();
    this.putOnTile(cell, unit.xTile, unit.yTile);
    return cell;
  }

  putOnTile(cell: DisplayObject, x: number, y: number): void {
    const { x: left, y: top } = mapFiles.getMapCellPos(x, y, place);
    cell.x = left;
    cell.y = top;
    this.isDisordered = true;
  }

  /** Takes the cell out for an effect of its own; whoever asks gives it back with `drop`. */
  release(unitId: string): GMapSubCityObjectCell | null {
    const cell = this.cells.get(unitId) ?? null;
    this.cells.delete(unitId);
    return cell;
  }

  drop(cell: GMapSubCityObjectCell): void {
    const index = this.all.indexOf(cell);
    if (index < 0) return;
    this.all.splice(index, 1);
    this.culledAt.scale = 0;
    this.giveBack(cell);
  }

  removeUnit(unitId: string): void {
    const cell = this.release(unitId);
    if (cell) this.drop(cell);
  }

  /** Mist blows away where the model has none any longer. */
  clearMist(): void {
    for (const [tile, cell] of this.mists) {
      if (isCovered(cell.xTile, cell.yTile)) continue;
      this.mists.delete(tile);
      Tween.get(cell).to({ alpha: 0 }, MIST_MS).call(this.drop, this, [cell]);
    }
  }

  /** Units that have gone, come or changed while nobody told. */
  catchUp(): void {
    const units = shownUnits(this.isVisit);
    for (const [id, { cellData }] of this.cells) {
      const unit = units.get(id);
      if (!unit || unit.IsInSchoolYard) this.removeUnit(id);
      else if (
        unit.cfgID !== cellData.cfgID ||
        unit.xTile !== cellData.xTile ||
        unit.yTile !== cellData.yTile
      )
        this.showUnit(unit);
    }
    for (const unit of units.values())
      if (!unit.IsInSchoolYard && !this.cells.has(unit.objId)) this.showUnit(unit);
  }

  // ---- what is seen ----------------------------------------------------------------------------------------------

  /** Sorts again before the next picture. */
  disorder(): void {
    this.isDisordered = true;
  }

  /** Once a frame; there's something to do only after changes or when the view has moved far enough. */
  sync(time: number): void {
    if (!this.isCulled()) this.cull();
    if (time - this.lastBreath > BREATH_EVERY) this.breathe(time);
    if (!this.isDisordered) return;
    this.isDisordered = false;
    this.sortChildren(byDepth);
  }

  /** Nobody sees it while the view moves. */
  private breathe(time: number): void {
    const { x, y } = this.camera;
    this.lastBreath = time;
    const hasMoved = x !== this.lastX || y !== this.lastY;
    this.lastX = x;
    this.lastY = y;
    if (!hasMoved && CGame.IsOpenFullEffect) for (const soldier of this.soldiers) soldier.breathe(time);
  }

  private isCulled(): boolean {
    const { camera, culledAt: last } = this;
    return (
      last.scale === camera.scale && Math.abs(last.x - camera.x) < STEP && Math.abs(last.y - camera.y) < STEP
    );
  }

  private cull(): void {
    const { x, y, scale } = this.camera;
    const { culledAt } = this;
    culledAt.x = x;
    culledAt.y = y;
    culledAt.scale = scale;
    const { stageWidth, stageHeight } = this.camera;
    const across = stageWidth / 2 / scale + REACH.aside + STEP;
    const top = y - stageHeight / 2 / scale - REACH.down - STEP;
    const bottom = y + stageHeight / 2 / scale + REACH.up + STEP;
    for (const cell of this.all) {
      const reach = cell.parent ? STAYS : 0;
      const isNear = Math.abs(cell.x - x) < across + reach && cell.y > top - reach && cell.y < bottom + reach;
      // What isn't on the stage yet is drawn faster.
      if (isNear && !cell.isDrawn) {
        cell.resetDisplay();
        this.isDisordered = true;
      }
      if (isNear && !cell.parent) {
        this.addChild(cell);
        this.isDisordered = true;
      } else if (!isNear && cell.parent) this.removeChild(cell);
    }
    this.soldiers.length = 0;
    if (CGame.IsShowMapUnitMovie) return;
    for (const { parent, cellData, unitView } of this.all)
      if (parent && unitView && cellData.resType === MapObjType.Arm) this.soldiers.push(unitView);
  }

  /** Names of the pictures that are on their way to the screen. */
  picturesInSight(): string[] {
    return [...new Set(this.all.filter(({ parent }) => parent).flatMap((cell) => cell.pictures))];
  }

  /** The unit that the eye sees in front at a point of the stage. */
  unitAt(stageX: number, stageY: number): MapUnitData | null {
    const { children } = this;
    for (let i = children.length - 1; i >= 0; i--) {
      const cell = children[i];
      if (!(cell instanceof GMapSubCityObjectCell) || !cell.IsTouch(stageX, stageY)) continue;
      return shownUnit(cell.cellData.unitID, this.isVisit);
    }
    return null;
  }
}

/** Whether a locked area's head lies here, under its cover. */
function isCovered(x: number, y: number, map = mapFiles.current): boolean {
  return map.getTileDataByID(map.getLayerData(TMapLayerType.MASK, x, y))?.IsMaskTileHead ?? false;
}
