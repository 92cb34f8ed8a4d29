// Woods, mountains and ponds, as the map's file has them. Pictures come and go in blocks of tiles.
import { ObjectPool } from '#core/runtime/ObjectPool';
import { BaseSpriteLayer } from '#core/scenes/layers';
import type { DisplayObject } from '#engine/index';
import { TMapLayerType } from '#types/map';
import { mapFiles } from '../data/mapFiles';
import { tileLeft } from '../data/TMapSpace';
import { GROUND, MapPicture } from '../view/MapPicture';
import type { Ground } from './Ground';
import { KEPT, type Sight } from './Sight';

/** Tiles of a block; it's half as high as it is wide. */
const COLUMNS = 2;
const ROWS = 4;

class Plant extends MapPicture {
  constructor() {
    super(GROUND);
  }
}

/** Lower on the screen is nearer to the eye. */
const byDepth = (a: DisplayObject, b: DisplayObject): number => a.y - b.y || a.x - b.x;

export class WorldScenery extends BaseSpriteLayer implements Ground {
  readonly isBare = false;
  private readonly blocks = new Map<number, Plant[]>();

  constructor() {
    super('floorTopLayer');
    this.touchChildren = false;
  }

  look({ left, top, right, bottom }: Sight): void {
    const { tileWidth, tileHeight, mapRow } = mapFiles.land;
    const [width, height] = [COLUMNS * tileWidth, (ROWS * tileHeight) / 2];
    const across = Math.ceil(mapRow / COLUMNS);
    const isNear = (column: number, row: number): boolean =>
      (column + 1) * width > left - KEPT &&
      column * width < right + KEPT &&
      (row + 1) * height > top - KEPT &&
      row * height < bottom + KEPT;
    for (const [block, plants] of this.blocks) {
      if (isNear(block % across, Math.floor(block / across))) continue;
      this.blocks.delete(block);
      for (const plant of plants) this.giveBack(plant);
    }
    let isNew = false;
    for (let row = Math.max(0, Math.floor(top / height)); row * height < bottom; row++) {
      for (let column = Math.max(0, Math.floor(left / width)); column * width < right; column++) {
        const block = row * across + column;
        if (column >= across || this.blocks.has(block)) continue;
        this.blocks.set(block, this.grow(column * COLUMNS, row * ROWS));
        isNew = true;
      }
    }
    if (isNew) this.sortChildren(byDepth);
  }

  private grow(fromX: number, fromY: number): Plant[] {
    const map = mapFiles.land;
    const plants: Plant[] = [];
    for (let y = fromY; y < fromY + ROWS; y++) {
      for (let x = fromX; x < fromX + COLUMNS; x++) {
        const id = map.getLayerData(TMapLayerType.FLOOR_TOP, x, y);
        const tile = id > 0 ? map.getTileDataByID(id) : null;
        if (!tile) continue;
        const plant = ObjectPool.it().pop(Plant);
        plant.show(tile.resURL);
        plant.dropOld();
        plant.x = tileLeft(x, y, map.tileWidth) + map.tileWidth / 2;
        plant.y = (y / 2 + 1) * map.tileHeight;
        plants.push(plant);
        this.addChild(plant);
      }
    }
    return plants;
  }

  private giveBack(plant: Plant): void {
    plant.removeFromParent();
    ObjectPool.it().push(plant);
  }

  clear(): void {
    for (const plants of this.blocks.values()) {
      for (const plant of plants) {
        plant.show('');
        this.giveBack(plant);
      }
    }
    this.blocks.clear();
  }
}
