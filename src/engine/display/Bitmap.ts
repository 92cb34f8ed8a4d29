// Shows a picture, stretched to the size set for it: evenly, or by its nine-slice grid.
import { NineSliceSprite, Texture as PixiTexture } from 'pixi.js';
import { DisplayObject } from './DisplayObject';
import { drawGrey } from './grey';
import { PictureNode } from './PictureNode';
import { isOpaqueAt } from './pixels';
import { Rectangle } from './Rectangle';
import type { Texture } from './Texture';

const WHITE = 0xffffff;

export class Bitmap extends DisplayObject {
  declare view: PictureNode | NineSliceSprite;
  /** Touches pass through transparent pixels. */
  pixelHitTest = false;
  /** Alpha from which a pixel counts, up to 255: a shadow isn't touched. */
  touchedAlpha = 1;
  private _texture: Texture | null = null;
  private _scale9Grid: Rectangle | null = null;

  /** A grid given here costs less than one that is set later. */
  constructor(texture: Texture | null = null, grid: Rectangle | null = null) {
    super(grid ? new NineSliceSprite(PixiTexture.EMPTY) : new PictureNode(PixiTexture.EMPTY));
    this._scale9Grid = grid;
    if (texture) this.texture = texture;
  }

  get texture(): Texture | null {
    return this._texture;
  }

  set texture(texture: Texture | null) {
    if (texture === this._texture) return;
    this._texture = texture;
    this.view.texture = texture?.source ?? PixiTexture.EMPTY;
    this.onSized();
  }

  /** The middle of the picture that is stretched, in its pixels; corners and edges keep their thickness. */
  get scale9Grid(): Rectangle | null {
    return this._scale9Grid;
  }

  set scale9Grid(grid: Rectangle | null) {
    if (!grid !== !this._scale9Grid)
      this.replaceView(grid ? new NineSliceSprite(PixiTexture.EMPTY) : new PictureNode(PixiTexture.EMPTY));
    this._scale9Grid = grid;
    this.onSized();
  }

  /** Colours the picture: each channel times the tint's. */
  get tint(): number {
    return this.view.tint as number;
  }

  set tint(tint: number) {
    this.view.tint = tint;
  }

  protected override onSized(): void {
    const { view, _texture: texture, _scale9Grid: grid } = this;
    if (!texture) return;
    const width = this.setWidth ?? texture.width;
    const height = this.setHeight ?? texture.height;
    if (view instanceof PictureNode) {
      view.stretch(width / texture.width, height / texture.height);
    } else if (grid) {
      view.leftWidth = grid.x;
      view.topHeight = grid.y;
      view.rightWidth = texture.width - grid.x - grid.width;
      view.bottomHeight = texture.height - grid.y - grid.height;
      view.setSize(width, height);
    }
  }

  /** The drawing library has two kinds of pictures; the other kind takes this one's place and looks. */
  private replaceView(next: PictureNode | NineSliceSprite): void {
    const old = this.view;
    const { mask, filters } = this;
    this.mask = null;
    this.filters = [];
    next.texture = old.texture;
    next.tint = old.tint;
    next.alpha = old.alpha;
    next.visible = old.visible;
    next.blendMode = old.blendMode;
    next.position.copyFrom(old.position);
    next.scale.copyFrom(old.scale);
    next.pivot.copyFrom(old.pivot);
    next.skew.copyFrom(old.skew);
    next.rotation = old.rotation;
    old.parent?.addChildAt(next, old.parent.getChildIndex(old));
    old.destroy();
    this.view = next;
    if (this.isGrey) drawGrey(next, true);
    this.filters = filters;
    this.mask = mask;
  }

  measure(): Rectangle {
    const { _texture: texture } = this;
    return new Rectangle(0, 0, this.setWidth ?? texture?.width ?? 0, this.setHeight ?? texture?.height ?? 0);
  }

  override covers(x: number, y: number): boolean {
    const { _texture: texture } = this;
    const { width, height } = this;
    if (!texture || x < 0 || y < 0 || x >= width || y >= height) return false;
    return !this.pixelHitTest || isOpaqueAt(texture, x / width, y / height, this.touchedAlpha);
  }

  /** Back to a new bitmap's state, for pools. */
  reset(): void {
    this.removeFromParent();
    this.texture = null;
    this.scale9Grid = null;
    this.mask = null;
    this.filters = [];
    this.x = this.y = this.rotation = this.skewX = this.skewY = this.anchorX = this.anchorY = 0;
    this.scaleX = this.scaleY = this.alpha = 1;
    this.blendMode = 'normal';
    this.tint = WHITE;
    this.visible = true;
    this.touchEnabled = this.pixelHitTest = false;
    this.touchedAlpha = 1;
    this.name = '';
    this.data = null;
    this.resetSize();
  }
}
