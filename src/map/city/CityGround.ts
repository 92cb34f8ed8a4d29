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
  private pieceWidth = 0;
  private pieceHeight = 0;

  constructor(
    name: string,
    private readonly camera: MapCamera,
    /** Tree tops and mist, where there is any. */
    private readonly isOver: boolean,
  ) {
    super(name);
    this.touchChildren = false;
  }

  /** Of pieces as large as this one. */
  fill(piece: Pick<Texture, 'width' | 'height'>, width: number, height: number): void {
    this.pieceWidth = piece.width;
    this.pieceHeight = piece.height;
    const meadow = this.isOver ? null : resources.get<Texture>(ConstUI.cityMainBgLoop);
    for (let row = 0; row * piece.height < height; row++) {
      for (let column = 0; column * piece.width < width; column++) {
        const isKnown = resources.has(mapFiles.getCurrentBigMapTileUrl(column, row, this.isOver));
        if (isKnown || meadow) this.addPiece(column, row, meadow, isKnown);
      }
    }
  }

  private addPiece(column: number, row: number, meanwhile: Texture | null, isKnown: boolean): void {
    const piece = ObjectPool.it().pop(GMapSubBigMapCell);
    piece.initObject(this.pieceWidth, this.pieceHeight, meanwhile);
    piece.xTile = column;
    piece.yTile = row;
    piece.x = column * this.pieceWidth;
    piece.y = row * this.pieceHeight;
    this.pieces.push(piece);
    if (isKnown) this.waiting.add(piece);
    this.addChild(piece);
  }

  /** Once a frame; without anything to load it costs nothing. */
  sync(): void {
    const { camera, waiting } = this;
    if (waiting.size === 0) return;
    const [halfWidth, halfHeight] = [this.pieceWidth / 2, this.pieceHeight / 2];
    const across = camera.stageWidth / 2 + MARGIN + halfWidth * camera.scale;
    const down = camera.stageHeight / 2 + MARGIN + halfHeight * camera.scale;
    for (const piece of waiting) {
      const x = (piece.x + halfWidth - camera.x) * camera.scale;
      const y = (piece.y + halfHeight - camera.y) * camera.scale;
      if (Math.abs(x) > across || Math.abs(y) > down) continue;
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
