// The ground under everything: one picture, laid like bricks as far as the eye reaches, and on it the borders of alliances'
// land.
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
    const picture = resources.get<Texture>(WorldMeadow.url);
    this.isBare = !picture;
    if (!picture) return;
    // Neighbours share a pixel, so that no line shines through.
    const [width, height] = [picture.width - 1, picture.height - 1];
    // Pieces that are left over lie where they were: it's ground, too.
    let count = 0;
    for (let row = Math.floor(top / height); row * height < bottom; row++) {
      const aside = row % 2 === 0 ? 0 : width / 2;
      for (let x = Math.floor((left - aside) / width) * width + aside; x < right; x += width)
        this.put(count++, x, row * height);
    }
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
