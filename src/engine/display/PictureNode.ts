// The drawing library's picture, drawn at any size whatever its texture's, so that its scale stays the game's own.
import { Sprite as PixiSprite } from 'pixi.js';

export class PictureNode extends PixiSprite {
  private stretchX = 1;
  private stretchY = 1;

  stretch(x: number, y: number): void {
    if (x === this.stretchX && y === this.stretchY) return;
    this.stretchX = x;
    this.stretchY = y;
    this.onViewUpdate();
  }

  /** The corners that are drawn. */
  override get visualBounds(): PixiSprite['visualBounds'] {
    return this.stretched(super.visualBounds);
  }

  /** What filters and masks reckon with. */
  protected override updateBounds(): void {
    super.updateBounds();
    this.stretched(this._bounds);
  }

  private stretched<Bounds extends PixiSprite['visualBounds']>(bounds: Bounds): Bounds {
    bounds.minX *= this.stretchX;
    bounds.maxX *= this.stretchX;
    bounds.minY *= this.stretchY;
    bounds.maxY *= this.stretchY;
    return bounds;
  }
}
