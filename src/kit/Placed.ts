// Place and size of everything in the kit, and how they follow what an object is tied to.
import { type DisplayObject, Point } from '#engine/index';
import { moved, type Relation, resized } from './relations';

/** Every window is one of these with fields of its own: what only the kit may touch is hidden from them by "#". */
export abstract class Placed {
  /** The size in the layout. */
  sourceWidth = 0;
  sourceHeight = 0;
  /** What follows this object's edges and size. */
  readonly ties: Relation[] = [];

  #x = 0;
  #y = 0;
  #width = 0;
  #height = 0;
  #pivotX = 0;
  #pivotY = 0;
  /** How far others have carried and stretched it since it was laid out. */
  #carriedX = 0;
  #carriedY = 0;
  #stretchedX = 0;
  #stretchedY = 0;

  constructor(readonly displayObject: DisplayObject) {}

  /** Told after every change of place or size. */
  protected abstract onPlaced(): void;
  protected abstract onResized(): void;

  get x(): number {
    return this.#x;
  }

  set x(x: number) {
    this.setXY(x, this.y);
  }

  get y(): number {
    return this.#y;
  }

  set y(y: number) {
    this.setXY(this.x, y);
  }

  setXY(x: number, y: number): void {
    const right = x - this.#x;
    const down = y - this.#y;
    if (right === 0 && down === 0) return;
    this.#x = x;
    this.#y = y;
    this.#place();
    if (this.ties.length > 0) moved(this, right, down);
    this.onPlaced();
  }

  get width(): number {
    return this.#width;
  }

  set width(width: number) {
    this.setSize(width, this.height);
  }

  get height(): number {
    return this.#height;
  }

  set height(height: number) {
    this.setSize(this.width, height);
  }

  setSize(width: number, height: number): void {
    const wider = width - this.#width;
    const higher = height - this.#height;
    if (wider === 0 && higher === 0) return;
    this.#width = width;
    this.#height = height;
    if (this.#pivotX !== 0 || this.#pivotY !== 0) this.#place();
    this.fitDisplay();
    if (this.ties.length > 0) resized(this, wider, higher);
    this.onPlaced();
    this.onResized();
  }

  /** Brings the display object in line with the size. */
  protected fitDisplay(): void {
    this.displayObject.width = this.#width;
    this.displayObject.height = this.#height;
  }

  /** Moves along with something that it's tied to. */
  carry(right: number, down: number): void {
    this.#carriedX += right;
    this.#carriedY += down;
    this.setXY(this.x + right, this.y + down);
  }

  stretch(wider: number, higher: number): void {
    this.#stretchedX += wider;
    this.#stretchedY += higher;
    this.setSize(this.width + wider, this.height + higher);
  }

  // Pages and films tell places and sizes as the layout has them, whatever size the window has by now.

  get laidX(): number {
    return this.x - this.#carriedX;
  }
  set laidX(x: number) {
    this.x = x + this.#carriedX;
  }
  get laidY(): number {
    return this.y - this.#carriedY;
  }
  set laidY(y: number) {
    this.y = y + this.#carriedY;
  }
  get laidWidth(): number {
    return this.width - this.#stretchedX;
  }
  set laidWidth(width: number) {
    this.width = width + this.#stretchedX;
  }
  get laidHeight(): number {
    return this.height - this.#stretchedY;
  }
  set laidHeight(height: number) {
    this.height = height + this.#stretchedY;
  }

  /** The point around which the object turns and scales, as a share of its size. */
  get pivotX(): number {
    return this.#pivotX;
  }

  set pivotX(share: number) {
    this.setPivot(share, this.#pivotY);
  }

  get pivotY(): number {
    return this.#pivotY;
  }

  set pivotY(share: number) {
    this.setPivot(this.#pivotX, share);
  }

  setPivot(x: number, y: number): void {
    this.#pivotX = x;
    this.#pivotY = y;
    this.#place();
  }

  /** The display object is placed by its pivot, so that turning and scaling leave x and y alone. */
  #place(): void {
    const { displayObject } = this;
    const anchorX = this.#pivotX * this.#width;
    const anchorY = this.#pivotY * this.#height;
    displayObject.anchorX = anchorX;
    displayObject.anchorY = anchorY;
    displayObject.x = this.#x + anchorX;
    displayObject.y = this.#y + anchorY;
  }

  localToGlobal(x: number, y: number, out = new Point()): Point {
    return this.displayObject.localToGlobal(x, y, out);
  }

  globalToLocal(x: number, y: number, out = new Point()): Point {
    return this.displayObject.globalToLocal(x, y, out);
  }
}
