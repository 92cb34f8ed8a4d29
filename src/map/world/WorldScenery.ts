// What grows or lies on the tiles of a map, as its file has them: woods, mountains and ponds over roads and shores. Pictures come and go in blocks of tiles.
import { ObjectPool } from '#core/runtime/ObjectPool';
import { BaseSpriteLayer } from '#core/scenes/layers';
import type { DisplayObject } from '#engine/index';
import { TMapLayerType } from '#types/map';
import { mapFiles } from '../data/mapFiles';
import { tileLeft } from '../data/TMapSpace';
import { CORNER, MapPicture } from '../view/MapPicture';
import type { Ground } from './Ground';
import { KEPT, type Sight } from './Sight';

/** Tiles of a block; it's half as high as it is wide. */
const COLUMNS = 2;
const ROWS = 4;

/**
 * Its constructor needs no arguments, since the pool is handed nothing but the class.
 */
class Plant extends MapPicture {
  constructor() {
    super(CORNER);
  }
}

/** Lower on the screen is nearer to the eye. */
const byDepth = (a: DisplayObject, b: DisplayObject): number => a.y - b.y || a.x - b.x;

export class WorldScenery extends BaseSpriteLayer implements Ground {
  readonly isBare = false;
  /**
   * Plants by block number, which is row * across + column. A block without plants has its empty
   * list here too, so its tiles aren't read again while it's kept.
   */
  private readonly blocks = new Map<number, Plant[]>();
  /** The first block in sight, and the first ones beyond it. */
  private readonly seen = { column: 0, row: 0, columns: 0, rows: 0 };

  constructor(private readonly floor: TMapLayerType.FLOOR_BOTTOM | TMapLayerType.FLOOR_TOP) {
    super(floor === TMapLayerType.FLOOR_TOP ? 'floorTopLayer' : 'floorBottomLayer');
    this.touchChildren = false;
  }

  look(sight: Sight): void {
    const { tileWidth, tileHeight } = mapFiles.land;
    const width = COLUMNS * tileWidth;
    // Rows of tiles lie half a tile apart: with tiles of 120 by 60, four rows make a block 120
    // high and two columns make it 240 wide.
    const height = (ROWS * tileHeight) / 2;
    // Held at 0, as a negative column would give the number of a block in the row before.
    const column = Math.max(0, Math.floor(sight.left / width));
    const row = Math.max(0, Math.floor(sight.top / height));
    const columns = Math.ceil(sight.right / width);
    const rows = Math.ceil(sight.bottom / height);
    const { seen } = this;
    // Within the same blocks nothing is grown or given back, so most small moves of the view end
    // here.
    if (column === seen.column && row === seen.row && columns === seen.columns && rows === seen.rows) return;
    Object.assign(seen, { column, row, columns, rows });
    this.change(sight, width, height);
  }

  /** Other blocks have come into sight, or gone from it. */
  private change({ left, top, right, bottom }: Sight, width: number, height: number): void {
    const { column: firstColumn, row: firstRow, columns, rows } = this.seen;
    // Blocks in one row of the map. With 500 tiles there are 250, and block 1003 is taken apart
    // again into column 3 of row 4.
    const across = Math.ceil(mapFiles.land.mapRow / COLUMNS);
    // Blocks are grown as far as the sight reaches but given back only when they lie KEPT beyond
    // it, so that a view swaying over a border doesn't build the same block over and over.
    const isNear = (column: number, row: number): boolean =>
      (column + 1) * width > left - KEPT &&
      column * width < right + KEPT &&
      (row + 1) * height > top - KEPT &&
      row * height < bottom + KEPT;
    this.blocks.forEach((plants, block) => {
      if (isNear(block % across, Math.floor(block / across))) return;
      this.blocks.delete(block);
      for (const plant of plants) this.giveBack(plant);
    });
    let isNew = false;
    for (let row = firstRow; row < rows; row++) {
      for (let column = firstColumn; column < columns; column++) {
        const block = row * across + column;
        // Beyond the right edge the number would belong to the next row: with 250 across, column
        // 250 of row 4 is 1250, the same as column 0 of row 5.
        if (column >= across || this.blocks.has(block)) continue;
        this.blocks.set(block, this.grow(column * COLUMNS, row * ROWS));
        isNew = true;
      }
    }
    // New plants are added behind all others in the list, whatever their place, so one sort
    // follows after the last block. Taking plants away leaves the order as it was, and needs none.
    if (isNew) this.sortChildren(byDepth);
  }

  private grow(fromX: number, fromY: number): Plant[] {
    const map = mapFiles.land;
    const plants: Plant[] = [];
    for (let y = fromY; y < fromY + ROWS; y++) {
      for (let x = fromX; x < fromX + COLUMNS; x++) {
        const id = map.getLayerData(this.floor, x, y);
        const tile = id > 0 ? map.getTileDataByID(id) : null;
        if (!tile) continue;
        const plant = ObjectPool.it().pop(Plant);
        plant.show(tile.resURL);
        plant.x = tileLeft(x, y, map.tileWidth);
        // Each row starts half a tile below the one before: row 3 lies at 90 when tiles are 60
        // high.
        plant.y = (y * map.tileHeight) / 2;
        plants.push(plant);
        this.addChild(plant);
      }
    }
    return plants;
  }

  private giveBack(plant: Plant): void {
    // It leaves this layer before the pool gets it, because whoever takes it out next adds it to a
    // layer of their own.
    plant.removeFromParent();
    plant.show('');
    ObjectPool.it().push(plant);
  }

  clear(): void {
    for (const plants of this.blocks.values()) {
      for (const plant of plants) this.giveBack(plant);
    }
    this.blocks.clear();
    // Otherwise the next look() at the same place would find its range unchanged and return early,
    // and the layer would stay empty.
    this.seen.columns = 0;
  }
}
