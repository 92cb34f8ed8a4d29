// Cities, camps and fields near the screen, in the order in which the eye sees them.
import { ObjectPool } from '#core/runtime/ObjectPool';
import { BaseSpriteLayer } from '#core/scenes/layers';
import type { DisplayObject } from '#engine/index';
import { mapFiles } from '../data/mapFiles';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { worldObjects } from '../data/worldObjects';
import { GMapSubWorldObjectCell as Cell } from './GMapSubWorldObjectCell';
import { SceneWorldTileNameMenu } from './SceneWorldTileNameMenu';
import { KEPT, type Sight } from './Sight';

const byDepth = (a: DisplayObject, b: DisplayObject): number =>
  (a as Cell).centerY - (b as Cell).centerY || (a as Cell).centerX - (b as Cell).centerX;

/** Names lie on those behind them; what stands over all names stays there. */
const nearness = (part: DisplayObject): number =>
  part instanceof SceneWorldTileNameMenu ? part.y : Number.POSITIVE_INFINITY;
const byNearness = (a: DisplayObject, b: DisplayObject): number => nearness(a) - nearness(b) || 0;

/** The famous cities are seen from farther away than what covers fewer tiles. */
const LARGE = { tiles: 4, reach: 230 } as const;

export class GMapSubWorldObjectLayer extends BaseSpriteLayer {
  private readonly cells = new Map<string, Cell>();
  /** What they showed is out of sight: the next objects get them as they stand, without leaving the layer. */
  private readonly free: Cell[] = [];

  constructor(
    private readonly sight: Sight,
    /** Lies over all objects. */
    private readonly plates: BaseSpriteLayer,
  ) {
    super('objectLayer');
    this.touchChildren = false;
  }

  /** After changes of what stands there. */
  look(): void {
    const units = this.freeFar(0);
    for (const unit of units.values()) if (this.isNear(unit)) this.cellFor(unit).show(unit);
    this.dropFree();
    this.sort();
  }

  /** After the view has moved on: what was in sight before stays as it is. */
  moveOn(): void {
    const units = this.freeFar(KEPT);
    let isNew = false;
    for (const unit of units.values()) {
      if (this.cells.has(unit.objId) || !this.isNear(unit)) continue;
      this.cellFor(unit).show(unit);
      isNew = true;
    }
    this.dropFree();
    if (isNew) this.sort();
  }

  private sort(): void {
    this.sortChildren(byDepth);
    this.plates.sortChildren(byNearness);
  }

  /** `kept`: pixels beyond the sight where cells may stay. */
  private freeFar(kept: number): ReadonlyMap<string, WorldMapUnitData> {
    const units = worldObjects.getWorldUnits();
    for (const cell of this.cells.values()) {
      const unit = units.get(cell.unitID);
      if (unit && this.isNear(unit, kept)) continue;
      this.cells.delete(cell.unitID);
      cell.free();
      this.free.push(cell);
    }
    return units;
  }

  private dropFree(): void {
    for (const cell of this.free) {
      cell.onDestroy();
      ObjectPool.it().push(cell);
    }
    this.free.length = 0;
  }

  /** `more`: pixels beyond the sight that count, too. */
  private isNear({ xTile, yTile, resSize }: WorldMapUnitData, more = 0): boolean {
    const { tileWidth, tileHeight } = mapFiles.land;
    const reach = resSize > LARGE.tiles ? LARGE.reach : 0;
    return this.sight.has(xTile * tileWidth, (yTile * tileHeight) / 2, reach + more);
  }

  private cellFor({ objId }: WorldMapUnitData): Cell {
    let cell = this.cells.get(objId);
    if (!cell) {
      cell = this.free.pop() ?? this.addCell();
      this.cells.set(objId, cell);
    }
    return cell;
  }

  private addCell(): Cell {
    const cell = this.addChild(ObjectPool.it().pop(Cell));
    this.plates.addChild(cell.plate);
    return cell;
  }

  /** Each second: what time changes. */
  count(): void {
    const units = worldObjects.getWorldUnits();
    for (const [id, cell] of this.cells) {
      const unit = units.get(id);
      if (unit) cell.count(unit);
    }
  }

  isInSight(id: string): boolean {
    const unit = worldObjects.getWorldUnitByID(id);
    return unit !== null && this.isNear(unit);
  }

  idsInSight(fits: (unit: WorldMapUnitData) => boolean): string[] {
    const units = worldObjects.getWorldUnits();
    return [...units.values()].filter((unit) => this.isNear(unit) && fits(unit)).map(({ objId }) => objId);
  }

  /** Over all objects and their names. */
  addOver(child: DisplayObject): void {
    this.plates.addChild(child);
  }

  cellOf(unitId: string): Cell | null {
    return this.cells.get(unitId) ?? null;
  }

  picturesInSight(): string[] {
    return [...new Set([...this.cells.values()].flatMap((cell) => cell.pictures))];
  }

  /** The object that the eye sees in front at a point of the stage. */
  unitAt(stageX: number, stageY: number): WorldMapUnitData | null {
    const { children } = this;
    for (let i = children.length - 1; i >= 0; i--) {
      const cell = children[i] as Cell;
      if (cell.IsTouch(stageX, stageY)) return worldObjects.getWorldUnitByID(cell.unitID);
    }
    return null;
  }

  clear(): void {
    for (const cell of this.cells.values()) {
      cell.onDestroy();
      ObjectPool.it().push(cell);
    }
    this.cells.clear();
  }
}
