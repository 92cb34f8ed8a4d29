// Shows a picture, stretched to the size set for it: evenly, or by its nine-slice grid.
import { NineSliceSprite, Sprite as PixiSprite, Texture as PixiTexture } from 'pixi.js';
import { DisplayObject } from './DisplayObject';
import { isOpaqueAt } from './pixels';
import { Rectangle } from './Rectangle';
import type { Texture } from './Texture';

const WHITE = 0xffffff;

export class Bitmap extends DisplayObject {
  declare view: PixiSprite | NineSliceSprite;
  /** Touches pass through transparent pixels. */
  pixelHitTest = false;
  private shown: Texture | null = null;
  private grid: Rectangle | null = null;

  constructor(texture: Texture | null = null) {
    super(new PixiSprite(PixiTexture.EMPTY));
    if (texture) this.texture = texture;
  }

  get texture(): Texture | null {
    return this.shown;
  }

  set texture(texture: Texture | null) {
    if (texture === this.shown) return;
    this.shown = texture;
    this.view.texture = texture?.source ?? PixiTexture.EMPTY;
    this.onSized();
  }

  /** The middle of the picture that is stretched, in its pixels; corners and edges keep their thickness. */
  get scale9Grid(): Rectangle | null {
    return this.grid;
  }

  set scale9Grid(grid: Rectangle | null) {
    if (!grid !== !this.grid)
      this.replaceView(grid ? new NineSliceSprite(PixiTexture.EMPTY) : new PixiSprite());
    this.grid = grid;
    this.onSized();
  }

  /** Colours the picture: each channel times the tint's. */
  get tint(): number {
    return this.view.tint as number;
  }

  set tint(tint: number) {
    this.view.tint = tint;
  }

  protected override get stretchX(): number {
    return this.stretch(this.setWidth, this.shown?.width);
  }

  protected override get stretchY(): number {
    return this.stretch(this.setHeight, this.shown?.height);
  }

  private stretch(set: number | undefined, own: number | undefined): number {
    return this.grid || set === undefined || !own ? 1 : set / own;
  }

  protected override onSized(): void {
    this.restretch();
    const { view, shown, grid } = this;
    if (!(view instanceof NineSliceSprite) || !shown || !grid) return;
    const width = this.setWidth ?? shown.width;
    const height = this.setHeight ?? shown.height;
    view.leftWidth = grid.x;
    view.topHeight = grid.y;
    view.rightWidth = shown.width - grid.x - grid.width;
    view.bottomHeight = shown.height - grid.y - grid.height;
    view.width = width;
    view.height = height;
  }

  /** The drawing library has two kinds of pictures; the other kind takes this one's place and looks. */
  private replaceView(next: PixiSprite | NineSliceSprite): void {
    const old = this.view;
    next.texture = old.texture;
    next.tint = old.tint;
    next.alpha = old.alpha;
    next.visible = old.visible;
    next.blendMode = old.blendMode;
    next.filters = old.filters as never;
    next.position.copyFrom(old.position);
    next.angle = old.angle;
    next.skew.copyFrom(old.skew);
    this.view = next;
    const parent = old.parent;
    if (parent) {
      parent.addChildAt(next, parent.getChildIndex(old));
      parent.removeChild(old);
    }
    old.destroy();
    const mask = this.mask;
    this.mask = null;
    this.mask = mask;
  }

  measure(): Rectangle {
    return new Rectangle(
      0,
      0,
      this.setWidth ?? this.shown?.width ?? 0,
      this.setHeight ?? this.shown?.height ?? 0,
    );
  }

  override covers(x: number, y: number): boolean {
    const { shown } = this;
    if (!shown) return false;
    const width = this.setWidth ?? shown.width;
    const height = this.setHeight ?? shown.height;
    if (x < 0 || y < 0 || x >= width || y >= height) return false;
    return !this.pixelHitTest || isOpaqueAt(shown, (x / width) * shown.width, (y / height) * shown.height);
  }

  /** Back to a new bitmap's state, for pools. */
  reset(): void {
    this.removeFromParent();
    this.texture = null;
    this.scale9Grid = null;
    this.mask = null;
    if (this.filters.length > 0) this.filters = [];
    this.x = this.y = this.rotation = this.skewX = this.skewY = this.anchorX = this.anchorY = 0;
    this.scaleX = this.scaleY = this.alpha = 1;
    this.tint = WHITE;
    this.visible = true;
    this.width = this.height = 0;
    this.resetSize();
  }
}
