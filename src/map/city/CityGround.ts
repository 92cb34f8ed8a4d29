// The city's ground, or what lies over its units: a grid of pictures that are loaded when they come near the screen.
import { ObjectPool } from '#core/runtime/ObjectPool';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { resources, type Texture } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import { mapFiles } from '../data/mapFiles';
import { GMapSubBigMapCell } from '../layers/GMapSubBigMapCell';
import type { MapCamera } from '../view/MapCamera';

/** Pixels of the stage beyond the screen. */
const MARGIN = 100;

export class CityGround extends BaseSpriteLayer {
  private readonly pieces: GMapSubBigMapCell[] = [];
  /** Pieces whose picture hasn't been asked for. */
  private readonly waiting = new Set<GMapSubBigMapCell>();
  private size = 0;

  constructor(
    name: string,
    private readonly camera: MapCamera,
    /** Tree tops and mist, where there is any. */
    private readonly isOver: boolean,
  ) {
    super(name);
    this.touchChildren = false;
  }

  /** `size`: pixels of a piece along each side. */
  fill(size: number, width: number, height: number): void {
    this.size = size;
    const meadow = this.isOver ? null : resources.get<Texture>(ConstUI.cityMainBgLoop);
    for (let row = 0; row * size < height; row++) {
      for (let column = 0; column * size < width; column++) {
        const isKnown = resources.has(mapFiles.getCurrentBigMapTileUrl(column, row, this.isOver));
        if (isKnown || meadow) this.addPiece(column, row, meadow, isKnown);
      }
    }
  }

  private addPiece(column: number, row: number, meanwhile: Texture | null, isKnown: boolean): void {
    const piece = ObjectPool.it().pop(GMapSubBigMapCell);
    piece.initObject(this.size, this.size, meanwhile);
    piece.xTile = column;
    piece.yTile = row;
    piece.x = column * this.size;
    piece.y = row * this.size;
    this.pieces.push(piece);
    if (isKnown) this.waiting.add(piece);
    this.addChild(piece);
  }

  /** Once a frame; without anything to load it costs nothing. */
  sync(): void {
    const { camera, size } = this;
    for (const piece of this.waiting) {
      const x = (piece.x + size / 2 - camera.x) * camera.scale;
      const y = (piece.y + size / 2 - camera.y) * camera.scale;
      const reach = (size / 2) * camera.scale + MARGIN;
      if (Math.abs(x) > camera.stageWidth / 2 + reach || Math.abs(y) > camera.stageHeight / 2 + reach)
        continue;
      this.waiting.delete(piece);
      const { xTile, yTile } = piece;
      piece.setUrl(xTile, yTile, mapFiles.getCurrentBigMapTileUrl(xTile, yTile, this.isOver));
    }
  }

  /** Names of the pictures that have been asked for. */
  pictures(): string[] {
    return this.pieces.flatMap(({ url }) => url || []);
  }

  clear(): void {
    for (const piece of this.pieces) {
      piece.onDestroy();
      ObjectPool.it().push(piece);
    }
    this.pieces.length = 0;
    this.waiting.clear();
  }
}
