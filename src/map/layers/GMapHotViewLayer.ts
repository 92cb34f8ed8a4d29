// The tiles of the open ground, seen while something is carried over them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { type Bitmap, resources, type Texture } from '#engine/index';
import { e } from '#types/events';
import { freePlaces } from '../data/freePlaces';
import { mapFiles } from '../data/mapFiles';

/**
 * Covers the ground tiles of the city with floor pictures and shows or hides them together.
 * `listen` loads both pictures and ties `clear` to an event. The first `show(true)` draws the
 * tiles and fills `pictures`; later calls only switch visibility, until `clear` empties the list
 * and the next one draws afresh. Bitmaps come from a shared cache and go back to it in `clear`.
 */
const KINDS = ['floor_FB_png', 'floor_FA_png'] as const;

export class GMapHotViewLayer extends BaseSpriteLayer {
  static {
    register('GMapHotViewLayer', this);
  }

  private pictures: Bitmap[] = [];

  constructor() {
    super('hotLayer');
    this.touchEnabled = this.touchChildren = false;
    this.visible = false;
  }

  listen(): void {
    for (const kind of KINDS) resources.load(kind);
    CGame.event.on(e.e20025, this.clear, this);
  }

  /** Drawn when it's first seen, and again after areas have opened. */
  show(shown: boolean): void {
    if (shown && this.pictures.length === 0) this.draw();
    this.visible = shown;
  }

  private draw(): void {
    const { mapRow, mapCol } = mapFiles.cityMapData;
    for (let y = 0; y < mapCol; y++) {
      // The picture changes with y: `floor_FB_png` for 0, 2, 4, `floor_FA_png` for 1, 3, 5.
      const texture = resources.get<Texture>(KINDS[y % 2] as string);
      // If the first picture isn't loaded yet, `pictures` stays empty, so the next `show(true)`
      // tries again.
      if (!texture) return;
      for (let x = 0; x < mapRow; x++) if (freePlaces.isGround(x, y)) this.addTile(texture, x, y);
    }
  }

  private addTile(texture: Texture, x: number, y: number): void {
    const picture = App.U.getCacheBitmapData();
    picture.texture = texture;
    [picture.x, picture.y] = mapFiles.getMapCellPosXY(x, y);
    this.pictures.push(picture);
    this.addChild(picture);
  }

  clear(): void {
    for (const picture of this.pictures) App.U.pushCacheBitmap(picture);
    this.pictures = [];
    this.visible = false;
  }

  ignore(): void {
    CGame.event.clear(this);
  }
}
