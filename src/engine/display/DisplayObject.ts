// Everything that can be seen or touched: place, size, looks, and its way up to the stage.
import type { Container as PixiContainer } from 'pixi.js';
import { EventDispatcher } from '../events/EventDispatcher';
import type { Stage } from '../stage/Stage';
import { type ColorMatrix, GREY } from './ColorMatrix';
import type { Container } from './Container';
import { listenToFrames } from './frameListeners';
import { drawGrey } from './grey';
import { applyFilters, applyMask, syncMask } from './looks';
import { unloadNodes } from './ownNodes';
import { Point } from './Point';
import { Rectangle } from './Rectangle';
import type { TouchEvent } from './TouchEvent';
import { fromParent, type Placed } from './transform';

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
  /** More was typed than fits, or than is allowed. */
  cut: [];
  focusIn: [];
  focusOut: [];
  link: [string];
};

export type BlendMode = 'normal' | 'add' | 'erase';

const RADIANS = Math.PI / 180;

export abstract class DisplayObject extends EventDispatcher<DisplayEvents> implements Placed {
  /** How often anything has become visible. Who waits for that needn't look before it changes. */
  static appearances = 0;

  private static made = 0;

  /** Unlike any other object's. */
  readonly hashCode = ++DisplayObject.made;
  name = '';
  /** Whatever the owner keeps with this object. */
  data: unknown = null;
  /** Whether it takes touches itself. */
  touchEnabled = false;

  /** The container that holds this object. */
  readonly parent: Container | null = null;
  readonly stage: Stage | null = null;

  /** Serves as another object's mask: isn't seen itself. */
  isMask = false;
  /** Nodes of its own that lie below the children's. */
  ownNodes = 0;

  /** The size set for it; undefined while it is measured. */
  protected setWidth: number | undefined = undefined;
  protected setHeight: number | undefined = undefined;

  // Degrees and scales are kept here too: the drawing library gives them back rounded, or makes objects to answer.
  private _scaleX = 1;
  private _scaleY = 1;
  private _rotation = 0;
  private _skewX = 0;
  private _skewY = 0;
  private _anchorX = 0;
  private _anchorY = 0;
  private _mask: DisplayObject | Rectangle | null = null;
  private _filters: readonly ColorMatrix[] = [];
  private _isGrey = false;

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
    return this._scaleX;
  }

  set scaleX(scale: number) {
    this._scaleX = scale;
    this.view.scale.x = scale;
  }

  get scaleY(): number {
    return this._scaleY;
  }

  set scaleY(scale: number) {
    this._scaleY = scale;
    this.view.scale.y = scale;
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return this._rotation;
  }

  set rotation(degrees: number) {
    this._rotation = degrees;
    this.view.rotation = degrees * RADIANS;
  }

  get skewX(): number {
    return this._skewX;
  }

  set skewX(degrees: number) {
    this._skewX = degrees;
    this.view.skew.x = degrees * RADIANS;
  }

  get skewY(): number {
    return this._skewY;
  }

  set skewY(degrees: number) {
    this._skewY = degrees;
    this.view.skew.y = degrees * RADIANS;
  }

  /** The point that position, scale and rotation refer to, in the object's own pixels. */
  get anchorX(): number {
    return this._anchorX;
  }

  set anchorX(x: number) {
    this._anchorX = x;
    this.view.pivot.x = x;
  }

  get anchorY(): number {
    return this._anchorY;
  }

  set anchorY(y: number) {
    this._anchorY = y;
    this.view.pivot.y = y;
  }

  /** Measured until set. */
  get width(): number {
    return this.setWidth ?? this.measure().width;
  }

  set width(width: number) {
    if (width === this.setWidth) return;
    this.setWidth = width;
    this.onSized();
  }

  get height(): number {
    return this.setHeight ?? this.measure().height;
  }

  set height(height: number) {
    if (height === this.setHeight) return;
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

  /** What the object covers, in its own coordinates. */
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
    if (visible && !this.view.visible) DisplayObject.appearances++;
    this.view.visible = visible;
    if (this._mask) syncMask(this);
  }

  /** Left out of the drawing, for what lies out of sight; in all else it counts as visible. */
  get culled(): boolean {
    return this.view.culled;
  }

  set culled(culled: boolean) {
    this.view.culled = culled;
    if (this._mask) syncMask(this);
  }

  /**
   * Shows the object only where the mask is: a rectangle in its own coordinates, or a shape that lies in its parent and
   * isn't drawn itself.
   */
  get mask(): DisplayObject | Rectangle | null {
    return this._mask;
  }

  set mask(mask: DisplayObject | Rectangle | null) {
    applyMask(this, this._mask, mask);
    this._mask = mask;
    syncMask(this);
  }

  /** Change all colours, one after the other; touches stay as they are. */
  get filters(): readonly ColorMatrix[] {
    return this._filters;
  }

  set filters(matrices: readonly ColorMatrix[]) {
    const had = this._filters.length > 0;
    this._filters = matrices;
    if (had || matrices.length > 0) applyFilters(this.view, isJustGrey(matrices) ? [] : matrices);
    this.updateGrey();
  }

  /** Whether it is shown grey, by a filter of its own or of something around it. */
  get isGrey(): boolean {
    return this._isGrey;
  }

  updateGrey(): void {
    const grey = isJustGrey(this._filters) || (this.parent?.isGrey ?? false);
    if (grey === this._isGrey) return;
    this._isGrey = grey;
    this.showGrey(grey);
  }

  protected showGrey(grey: boolean): void {
    if (!drawGrey(this.view, grey)) applyFilters(this.view, grey ? [GREY] : this._filters);
  }

  get blendMode(): BlendMode {
    const mode = this.view.blendMode;
    return mode === 'inherit' ? 'normal' : (mode as BlendMode);
  }

  set blendMode(mode: BlendMode) {
    this.view.blendMode = mode === 'normal' ? 'inherit' : mode;
  }

  /** Neither the object nor anything that holds it is hidden. */
  get isOnShow(): boolean {
    for (let object: DisplayObject | null = this; object; object = object.parent)
      if (!object.visible) return false;
    return true;
  }

  removeFromParent(): void {
    this.parent?.removeChild(this);
  }

  localToGlobal(x: number, y: number, out = new Point()): Point {
    out.set(x, y);
    for (let object: DisplayObject | null = this; object; object = object.parent) {
      // The drawing library reckons it only after a change: movies ask for their place all the time.
      object.view.updateLocalTransform();
      object.view.localTransform.apply(out, out);
    }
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
    return this.measure().contains(x, y);
  }

  /** Whether a mask hides this point of the parent's coordinates. */
  isMaskedAt(x: number, y: number): boolean {
    const mask = this._mask;
    if (!mask) return false;
    const { x: left, y: top } = fromParent(mask instanceof Rectangle ? this : mask, scratch.set(x, y));
    return !(mask instanceof Rectangle ? mask.contains(left, top) : mask.covers(left, top));
  }

  protected override onListening(type: keyof DisplayEvents, listening: boolean): void {
    if (type === 'enterFrame') listenToFrames(this, listening);
  }

  /** Brings what is drawn late up to date, for a picture of objects that aren't on the stage. */
  prepare(): void {}

  /** For what won't be seen for long; drawn once more, it is made anew. */
  unload(): void {
    unloadNodes(this);
  }

  /** Told by the container when the object joins or leaves the stage. */
  setStage(stage: Stage | null): void {
    (this as { stage: Stage | null }).stage = stage;
  }

  /** Adds itself and everything below it that listens to the event. */
  collectListeners(type: 'addedToStage' | 'removedFromStage', into: DisplayObject[]): void {
    if (this.has(type)) into.push(this);
  }
}

const scratch = new Point();

const isJustGrey = (filters: readonly ColorMatrix[]): boolean => filters.length === 1 && filters[0] === GREY;
