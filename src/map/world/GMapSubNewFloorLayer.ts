// A floor whose pieces travel with the view: those that fall off one side of the window come in again at the other.
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import type { TMapLayerType } from '#types/map';
import { mapFiles } from '../data/mapFiles';
import { GROUND, MapPicture } from '../view/MapPicture';
import type { Ground } from './Ground';
import type { Sight } from './Sight';

/** Around the window, for what stands taller than its tile. */
const EDGE = 2;

export interface VTileData {
  xTile: number;
  yTile: number;
  /** 0: nothing lies there. */
  tileID: number;
  /** Made when something lies there for the first time. */
  viewObj: MapPicture | null;
}

/** The tile from `first` on that stands at a place of a ring. */
const inWindow = (place: number, first: number, count: number): number =>
  first + ((((place - first) % count) + count) % count);

export class GMapSubNewFloorLayer extends BaseSpriteLayer implements Ground {
  static {
    register('GMapSubNewFloorLayer', this);
  }

  readonly isBare = false;
  readonly tiles: VTileData[] = [];
  private columns = 0;
  private rows = 0;

  constructor(private readonly layerType: TMapLayerType) {
    super('newFloorLayer');
    this.touchEnabled = this.touchChildren = false;
  }

  look({ left, top, right, bottom }: Sight): void {
    const { tileWidth, tileHeight } = mapFiles.land;
    const rowHeight = tileHeight / 2;
    this.fit(
      Math.ceil((right - left) / tileWidth) + 2 * EDGE,
      Math.ceil((bottom - top) / rowHeight) + 2 * EDGE,
    );
    const [firstX, firstY] = [Math.floor(left / tileWidth) - EDGE, Math.floor(top / rowHeight) - EDGE];
    for (const [place, tile] of this.tiles.entries()) {
      tile.xTile = inWindow(place % this.columns, firstX, this.columns);
      tile.yTile = inWindow(Math.floor(place / this.columns), firstY, this.rows);
      const id = mapFiles.getMapData(this.layerType, tile.xTile, tile.yTile);
      tile.tileID = id;
      this.draw(tile);
    }
  }

  /** The ring is as large as the window. */
  private fit(columns: number, rows: number): void {
    if (columns === this.columns && rows === this.rows) return;
    this.clear();
    this.columns = columns;
    this.rows = rows;
    for (let i = 0; i < columns * rows; i++)
      this.tiles.push({ xTile: 0, yTile: 0, tileID: 0, viewObj: null });
  }

  private draw(tile: VTileData): void {
    const url = tile.tileID > 0 ? (mapFiles.getTileInfo(tile.tileID)?.resURL ?? '') : '';
    if (url && !tile.viewObj) {
      tile.viewObj = new MapPicture(GROUND);
      this.addChild(tile.viewObj);
    }
    const piece = tile.viewObj;
    if (!piece) return;
    piece.show(url, true);
    const [x, y] = mapFiles.getMapCellPosXY(tile.xTile, tile.yTile);
    piece.x = x + mapFiles.land.tileWidth / 2;
    piece.y = y + mapFiles.land.tileHeight;
  }

  clear(): void {
    for (const { viewObj } of this.tiles.splice(0)) {
      viewObj?.show('');
      viewObj?.removeFromParent();
    }
    this.columns = this.rows = 0;
  }
}
