// Everything that can be seen or touched: place, size, looks, and its way up to the stage.
import type { Container as PixiContainer } from 'pixi.js';
import { EventDispatcher } from '../events/EventDispatcher';
import type { Stage } from '../stage/Stage';
import type { ColorMatrix } from './ColorMatrix';
import type { Container } from './Container';
import { frameListeners } from './frameListeners';
import { applyFilters, applyMask } from './looks';
import { Point } from './Point';
import { Rectangle } from './Rectangle';
import type { TouchEvent } from './TouchEvent';
import { fromParent, type Placed, toParent } from './transform';

export type DisplayEvents = {
  added: [];
  removed: [];
  addedToStage: [];
  removedFromStage: [];
  /** Every frame, on the stage or not. */
  enterFrame: [];
  touchBegin: [TouchEvent];
  touchMove: [TouchEvent];
  touchEnd: [TouchEvent];
  touchTap: [TouchEvent];
  touchReleaseOutside: [TouchEvent];
  touchCancel: [TouchEvent];
  change: [];
  focusIn: [];
  focusOut: [];
  link: [string];
};

export type BlendMode = 'normal' | 'add' | 'erase';

export abstract class DisplayObject extends EventDispatcher<DisplayEvents> implements Placed {
  private static made = 0;

  readonly hashCode = ++DisplayObject.made;
  name = '';
  /** Whatever the owner keeps with this object. */
  data: unknown = null;
  touchEnabled = false;

  /** Set by the container that holds this object. */
  parent: Container | null = null;
  stage: Stage | null = null;

  private scalesX = 1;
  private scalesY = 1;
  private degrees = 0;
  private skewsX = 0;
  private skewsY = 0;
  private anchoredX = 0;
  private anchoredY = 0;
  protected setWidth: number | undefined;
  protected setHeight: number | undefined;
  private masked: DisplayObject | Rectangle | null = null;
  private colours: readonly ColorMatrix[] = [];

  /** `view` is the drawing library's node: only the engine touches it. */
  constructor(public view: PixiContainer) {
    super();
  }

  get x(): number {
    return this.view.position.x;
  }

  set x(x: number) {
    this.view.position.x = x;
  }

  get y(): number {
    return this.view.position.y;
  }

  set y(y: number) {
    this.view.position.y = y;
  }

  get scaleX(): number {
    return this.scalesX;
  }

  set scaleX(scale: number) {
    this.scalesX = scale;
    this.view.scale.x = scale * this.stretchX;
  }

  get scaleY(): number {
    return this.scalesY;
  }

  set scaleY(scale: number) {
    this.scalesY = scale;
    this.view.scale.y = scale * this.stretchY;
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return this.degrees;
  }

  set rotation(degrees: number) {
    this.degrees = degrees;
    this.view.angle = degrees;
  }

  get skewX(): number {
    return this.skewsX;
  }

  set skewX(degrees: number) {
    this.skewsX = degrees;
    this.view.skew.x = (degrees * Math.PI) / 180;
  }

  get skewY(): number {
    return this.skewsY;
  }

  set skewY(degrees: number) {
    this.skewsY = degrees;
    this.view.skew.y = (degrees * Math.PI) / 180;
  }

  /** The point that position, scale and rotation refer to, in the object's own pixels. */
  get anchorX(): number {
    return this.anchoredX;
  }

  set anchorX(x: number) {
    this.anchoredX = x;
    this.view.pivot.x = x / this.stretchX;
  }

  get anchorY(): number {
    return this.anchoredY;
  }

  set anchorY(y: number) {
    this.anchoredY = y;
    this.view.pivot.y = y / this.stretchY;
  }

  /** How much a picture is stretched to the size set for it. */
  protected get stretchX(): number {
    return 1;
  }

  protected get stretchY(): number {
    return 1;
  }

  /** Brings scale and anchor up to date after the stretch has changed. */
  protected restretch(): void {
    this.view.scale.set(this.scalesX * this.stretchX, this.scalesY * this.stretchY);
    this.view.pivot.set(this.anchoredX / this.stretchX, this.anchoredY / this.stretchY);
  }

  /** Measured until set. */
  get width(): number {
    return this.setWidth ?? this.measure().width;
  }

  set width(width: number) {
    this.setWidth = width;
    this.onSized();
  }

  get height(): number {
    return this.setHeight ?? this.measure().height;
  }

  set height(height: number) {
    this.setHeight = height;
    this.onSized();
  }

  /** Takes a set size back. */
  resetSize(): void {
    this.setWidth = undefined;
    this.setHeight = undefined;
    this.onSized();
  }

  protected onSized(): void {}

  /** What the object covers in its own coordinates. */
  abstract measure(): Rectangle;

  get alpha(): number {
    return this.view.alpha;
  }

  set alpha(alpha: number) {
    this.view.alpha = alpha;
  }

  get visible(): boolean {
    return this.view.visible;
  }

  set visible(visible: boolean) {
    this.view.visible = visible;
  }

  /** Shows the object only where the mask is: a rectangle, or an object with the same parent, which isn't drawn. */
  get mask(): DisplayObject | Rectangle | null {
    return this.masked;
  }

  set mask(mask: DisplayObject | Rectangle | null) {
    if (mask === this.masked) return;
    applyMask(this, this.masked, mask);
    this.masked = mask;
  }

  get filters(): readonly ColorMatrix[] {
    return this.colours;
  }

  set filters(matrices: readonly ColorMatrix[]) {
    if (matrices === this.colours) return;
    this.colours = matrices;
    applyFilters(this.view, matrices);
  }

  get blendMode(): BlendMode {
    return this.view.blendMode as BlendMode;
  }

  set blendMode(mode: BlendMode) {
    this.view.blendMode = mode;
  }

  removeFromParent(): void {
    this.parent?.removeChild(this);
  }

  localToGlobal(x: number, y: number, out = new Point()): Point {
    out.set(x, y);
    for (let object: DisplayObject | null = this; object; object = object.parent) toParent(object, out);
    return out;
  }

  globalToLocal(x: number, y: number, out = new Point()): Point {
    if (this.parent) this.parent.globalToLocal(x, y, out);
    else out.set(x, y);
    return fromParent(this, out);
  }

  /** The topmost touchable object at a point of this object's own coordinates. */
  hitTest(x: number, y: number): DisplayObject | null {
    return this.touchEnabled && this.covers(x, y) ? this : null;
  }

  /** Whether a touch at this point of the object's own coordinates meets it. */
  covers(x: number, y: number): boolean {
    if (this.setWidth !== undefined && this.setHeight !== undefined) {
      return x >= 0 && y >= 0 && x < this.setWidth && y < this.setHeight;
    }
    return this.measure().contains(x, y);
  }

  /** Whether a mask hides this point of the parent's coordinates. */
  isMaskedAt(x: number, y: number): boolean {
    const mask = this.masked;
    if (!mask) return false;
    const point = fromParent(mask instanceof Rectangle ? this : mask, scratch.set(x, y));
    return !(mask instanceof Rectangle ? mask.contains(point.x, point.y) : mask.covers(point.x, point.y));
  }

  protected override onListening(type: keyof DisplayEvents, listening: boolean): void {
    if (type !== 'enterFrame') return;
    if (listening) frameListeners.add(this);
    else frameListeners.delete(this);
  }

  /** Brings what is drawn late up to date, for a picture of objects that aren't on the stage. */
  prepare(): void {}

  /** Told by the container when the object joins or leaves the stage. */
  setStage(stage: Stage | null): void {
    this.stage = stage;
  }

  /** Adds itself and everything below it that listens to the event. */
  collectListeners(type: 'addedToStage' | 'removedFromStage', into: DisplayObject[]): void {
    if (this.has(type)) into.push(this);
  }
}

const scratch = new Point();
