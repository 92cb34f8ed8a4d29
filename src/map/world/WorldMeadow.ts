// The ground under everything: one picture, laid side by side as far as the eye reaches, and on it the borders of
// alliances' land.
import { BaseSpriteLayer } from '#core/scenes/layers';
import { resources, type Texture } from '#engine/index';
import { mapFiles } from '../data/mapFiles';
import { CORNER, MapPicture } from '../view/MapPicture';
import { GMapSubGangRecLayer } from './GMapSubGangRecLayer';
import type { Ground } from './Ground';
import type { Sight } from './Sight';

export class WorldMeadow extends BaseSpriteLayer implements Ground {
  private readonly pieces: MapPicture[] = [];
  private readonly borders = new GMapSubGangRecLayer();
  /** On a slow line its picture comes late. */
  isBare = true;

  constructor() {
    super('bgLayer');
    this.touchChildren = false;
    this.addChild(this.borders);
  }

  static get url(): string {
    return mapFiles.land.getLoopBigMapTileUrl();
  }

  look(sight: Sight): void {
    const { left, top, right, bottom } = sight;
    this.borders.look(sight);
    const side = resources.get<Texture>(WorldMeadow.url)?.width ?? 0;
    this.isBare = side === 0;
    if (this.isBare) return;
    // Pieces that are left over lie where they were: it's ground, too.
    let count = 0;
    for (let y = Math.floor(top / side) * side; y < bottom; y += side)
      for (let x = Math.floor(left / side) * side; x < right; x += side) this.put(count++, x, y);
  }

  private put(index: number, x: number, y: number): void {
    let piece = this.pieces[index];
    if (!piece) {
      piece = new MapPicture(CORNER);
      this.pieces.push(piece);
      this.addChildAt(piece, 0);
    }
    piece.show(WorldMeadow.url);
    piece.x = x;
    piece.y = y;
  }

  clear(): void {
    for (const piece of this.pieces) piece.show('');
    this.borders.clear();
  }
}
