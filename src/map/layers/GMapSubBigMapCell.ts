// One piece of a map's background. Until its picture is there it may show another one, stretched to its size.
import { register } from '#core/registry';
import type { Texture } from '#engine/index';
import { CORNER, MapPicture } from '../view/MapPicture';

export class GMapSubBigMapCell extends MapPicture {
  static {
    register('GMapSubBigMapCell', this);
  }

  xTile = 0;
  yTile = 0;

  constructor() {
    super(CORNER);
  }

  initObject(width: number, height: number, meanwhile: Texture | null): void {
    this.width = width;
    this.height = height;
    this.texture = meanwhile;
  }

  setUrl(column: number, row: number, name: string): void {
    this.xTile = column;
    this.yTile = row;
    this.name = `tile_${column}_${row}`;
    this.show(name);
  }

  /** Pieces at the edges may be smaller. */
  protected override take(texture: Texture | null): void {
    this.resetSize();
    super.take(texture);
  }

  onDestroy(): void {
    this.show('');
    this.texture = null;
    this.removeFromParent();
  }
}
