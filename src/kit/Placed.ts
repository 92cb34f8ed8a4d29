// Place and size of everything in the kit, and how they follow what an object is tied to.
import { type DisplayObject, Point } from '#engine/index';
import { moved, type Relation, resized } from './relations';

export abstract class Placed {
  /** The size in the layout. */
  sourceWidth = 0;
  sourceHeight = 0;
  /** What follows this object's edges and size. */
  readonly ties: Relation[] = [];

  private _x = 0;
  private _y = 0;
  private _width = 0;
  private _height = 0;
  private _pivotX = 0;
  private _pivotY = 0;
  /** How far others have carried and stretched it since it was laid out. */
  private carriedX = 0;
  private carriedY = 0;
  private stretchedX = 0;
  private stretchedY = 0;

  constructor(readonly displayObject: DisplayObject) {}

  /** Told after every change of place or size. */
  protected abstract onPlaced(): void;
  protected abstract onResized(): void;

  get x(): number {
    return this._x;
  }

  set x(x: number) {
    this.setXY(x, this.y);
  }

  get y(): number {
    return this._y;
  }

  set y(y: number) {
    this.setXY(this.x, y);
  }

  setXY(x: number, y: number): void {
    const right = x - this._x;
    const down = y - this._y;
    if (right === 0 && down === 0) return;
    this._x = x;
    this._y = y;
    this.place();
    if (this.ties.length > 0) moved(this, right, down);
    this.onPlaced();
  }

  get width(): number {
    return this._width;
  }

  set width(width: number) {
    this.setSize(width, this.height);
  }

  get height(): number {
    return this._height;
  }

  set height(height: number) {
    this.setSize(this.width, height);
  }

  setSize(width: number, height: number): void {
    const wider = width - this._width;
    const higher = height - this._height;
    if (wider === 0 && higher === 0) return;
    this._width = width;
    this._height = height;
    if (this._pivotX !== 0 || this._pivotY !== 0) this.place();
    this.fitDisplay();
    if (this.ties.length > 0) resized(this, wider, higher);
    this.onPlaced();
    this.onResized();
  }

  /** Brings the display object in line with the size. */
  protected fitDisplay(): void {
    this.displayObject.width = this._width;
    this.displayObject.height = this._height;
  }

  /** Moves along with something that it's tied to. */
  carry(right: number, down: number): void {
    this.carriedX += right;
    this.carriedY += down;
    this.setXY(this.x + right, this.y + down);
  }

  stretch(wider: number, higher: number): void {
    this.stretchedX += wider;
    this.stretchedY += higher;
    this.setSize(this.width + wider, this.height + higher);
  }

  // Pages and films tell places and sizes as the layout has them, whatever size the window has by now.

  get laidX(): number {
    return this.x - this.carriedX;
  }
  set laidX(x: number) {
    this.x = x + this.carriedX;
  }
  get laidY(): number {
    return this.y - this.carriedY;
  }
  set laidY(y: number) {
    this.y = y + this.carriedY;
  }
  get laidWidth(): number {
    return this.width - this.stretchedX;
  }
  set laidWidth(width: number) {
    this.width = width + this.stretchedX;
  }
  get laidHeight(): number {
    return this.height - this.stretchedY;
  }
  set laidHeight(height: number) {
    this.height = height + this.stretchedY;
  }

  /** The point around which the object turns and scales, as a share of its size. */
  get pivotX(): number {
    return this._pivotX;
  }

  set pivotX(share: number) {
    this.setPivot(share, this._pivotY);
  }

  get pivotY(): number {
    return this._pivotY;
  }

  set pivotY(share: number) {
    this.setPivot(this._pivotX, share);
  }

  setPivot(x: number, y: number): void {
    this._pivotX = x;
    this._pivotY = y;
    this.place();
  }

  /** The display object is placed by its pivot, so that turning and scaling leave x and y alone. */
  private place(): void {
    const { displayObject } = this;
    const anchorX = this._pivotX * this._width;
    const anchorY = this._pivotY * this._height;
    displayObject.anchorX = anchorX;
    displayObject.anchorY = anchorY;
    displayObject.x = this._x + anchorX;
    displayObject.y = this._y + anchorY;
  }

  localToGlobal(x: number, y: number, out = new Point()): Point {
    return this.displayObject.localToGlobal(x, y, out);
  }

  globalToLocal(x: number, y: number, out = new Point()): Point {
    return this.displayObject.globalToLocal(x, y, out);
  }
}
