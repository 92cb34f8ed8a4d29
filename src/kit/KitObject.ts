// What everything in a UI package has in common: place, size, looks, touches and a slot for data.
import {
  type DisplayObject,
  EventDispatcher,
  GREY,
  Point,
  type TouchEvent,
  Tween,
  ticker,
} from '#engine/index';
import type { Component } from './Component';
import { moved, type Relation, resized } from './relations';

export type ClickEvent = { stageX: number; stageY: number; object: KitObject };

type KitEvents = {
  click: [ClickEvent];
  sizeChanged: [];
  added: [];
  removed: [];
  /** Every rendered frame, until the object is disposed of. */
  frame: [];
};

/** Touches as the display object tells them; a cancelled touch counts as released outside. */
const TOUCHES = {
  touchBegin: ['touchBegin'],
  touchMove: ['touchMove'],
  touchEnd: ['touchEnd'],
  releaseOutside: ['touchReleaseOutside', 'touchCancel'],
} as const;

type Touches = { [Type in keyof typeof TOUCHES]: [TouchEvent] };
type AllEvents = KitEvents & Touches;

/** Kit objects by their display objects, to know what was touched. */
const owners = new WeakMap<DisplayObject, KitObject>();

export const ownerOf = (display: DisplayObject): KitObject | null => owners.get(display) ?? null;

export class KitObject {
  private static made = 0;

  readonly id = ++KitObject.made;
  data: unknown = null;
  parent: Component | null = null;
  /** Clicks of this object don't go on to what holds it. */
  keepClicks = false;
  /** Sides that others tie to this object. */
  readonly ties: Relation[] = [];

  private readonly events = new EventDispatcher<KitEvents>();
  private _x = 0;
  private _y = 0;
  private _width = 0;
  private _height = 0;
  private _pivotX = 0;
  private _pivotY = 0;
  private _name = '';
  private _grayed = false;
  private _enabled = true;
  private _touchable = true;
  private _disposed = false;
  /** Reasons to be hidden: code, pages and groups each have their say. */
  private shown = { byCode: true, byPages: true, byGroup: true };
  sourceWidth = 0;
  sourceHeight = 0;

  constructor(readonly displayObject: DisplayObject) {
    owners.set(displayObject, this);
  }

  get name(): string {
    return this._name;
  }

  /** The display object takes the name too; it can be renamed afterwards. */
  set name(name: string) {
    this._name = name;
    this.displayObject.name = name;
  }

  get x(): number {
    return this._x;
  }

  set x(x: number) {
    this.setXY(x, this._y);
  }

  get y(): number {
    return this._y;
  }

  set y(y: number) {
    this.setXY(this._x, y);
  }

  setXY(x: number, y: number): void {
    const right = x - this._x;
    const down = y - this._y;
    if (right === 0 && down === 0) return;
    this._x = x;
    this._y = y;
    this.place();
    if (this.ties.length > 0) moved(this, right, down);
    this.onMoved(right, down);
  }

  protected onMoved(_right: number, _down: number): void {}

  get width(): number {
    return this._width;
  }

  set width(width: number) {
    this.setSize(width, this._height);
  }

  get height(): number {
    return this._height;
  }

  set height(height: number) {
    this.setSize(this._width, height);
  }

  setSize(width: number, height: number): void {
    const wider = width - this._width;
    const higher = height - this._height;
    if (wider === 0 && higher === 0) return;
    this._width = width;
    this._height = height;
    this.place();
    this.onSized();
    if (this.ties.length > 0) resized(this, wider, higher);
    this.events.emit('sizeChanged');
  }

  /** Brings the display object in line with the size. */
  protected onSized(): void {
    this.displayObject.width = this._width;
    this.displayObject.height = this._height;
  }

  /** Takes a size over that the display object has found by itself. */
  protected adoptSize(width: number, height: number): void {
    const wider = width - this._width;
    const higher = height - this._height;
    if (wider === 0 && higher === 0) return;
    this._width = width;
    this._height = height;
    this.place();
    if (this.ties.length > 0) resized(this, wider, higher);
    this.events.emit('sizeChanged');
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

  private place(): void {
    const { displayObject } = this;
    const anchorX = this._pivotX * this._width;
    const anchorY = this._pivotY * this._height;
    displayObject.anchorX = anchorX;
    displayObject.anchorY = anchorY;
    displayObject.x = this._x + anchorX;
    displayObject.y = this._y + anchorY;
  }

  get scaleX(): number {
    return this.displayObject.scaleX;
  }
  set scaleX(scale: number) {
    this.displayObject.scaleX = scale;
  }
  get scaleY(): number {
    return this.displayObject.scaleY;
  }
  set scaleY(scale: number) {
    this.displayObject.scaleY = scale;
  }
  setScale(x: number, y: number): void {
    this.scaleX = x;
    this.scaleY = y;
  }
  get rotation(): number {
    return this.displayObject.rotation;
  }
  set rotation(degrees: number) {
    this.displayObject.rotation = degrees;
  }
  get skewX(): number {
    return this.displayObject.skewX;
  }
  set skewX(degrees: number) {
    this.displayObject.skewX = degrees;
  }
  get skewY(): number {
    return this.displayObject.skewY;
  }
  set skewY(degrees: number) {
    this.displayObject.skewY = degrees;
  }
  get alpha(): number {
    return this.displayObject.alpha;
  }
  set alpha(alpha: number) {
    this.displayObject.alpha = alpha;
  }

  get visible(): boolean {
    return this.shown.byCode;
  }

  set visible(visible: boolean) {
    this.setShown('byCode', visible);
  }

  /** Shows or hides the object for one of the reasons; it is seen when none hides it. */
  setShown(reason: keyof KitObject['shown'], visible: boolean): void {
    this.shown[reason] = visible;
    const { byCode, byPages, byGroup } = this.shown;
    this.displayObject.visible = byCode && byPages && byGroup;
  }

  /** Off: touches fall to what lies below. */
  get touchable(): boolean {
    return this._touchable;
  }

  set touchable(touchable: boolean) {
    this._touchable = touchable;
    this.onTouchable(touchable && this._enabled);
  }

  protected onTouchable(takes: boolean): void {
    this.displayObject.touchEnabled = takes;
  }

  /** Off: grey, and takes no taps. */
  get enabled(): boolean {
    return this._enabled;
  }

  set enabled(enabled: boolean) {
    this._enabled = enabled;
    this.onTouchable(this._touchable && enabled);
    this.showGrey();
  }

  /** Only looks grey. */
  get grayed(): boolean {
    return this._grayed;
  }

  set grayed(grayed: boolean) {
    this._grayed = grayed;
    this.showGrey();
  }

  private showGrey(): void {
    const grey = this._grayed || !this._enabled;
    if (grey !== this.displayObject.filters.includes(GREY)) this.displayObject.filters = grey ? [GREY] : [];
  }

  removeFromParent(): void {
    this.parent?.removeChild(this);
  }

  localToGlobal(x: number, y: number, out = new Point()): Point {
    return this.displayObject.localToGlobal(x, y, out);
  }

  globalToLocal(x: number, y: number, out = new Point()): Point {
    return this.displayObject.globalToLocal(x, y, out);
  }

  on<Type extends keyof AllEvents>(
    type: Type,
    fn: (...args: AllEvents[Type]) => unknown,
    owner?: object,
  ): void {
    if (type in TOUCHES) {
      for (const touch of TOUCHES[type as keyof Touches]) this.displayObject.on(touch, fn as never, owner);
      return;
    }
    if (type === 'frame' && !this.events.has('frame')) ticker.add(this.onFrame, this);
    this.events.on(type as keyof KitEvents, fn as never, owner);
  }

  off<Type extends keyof AllEvents>(
    type: Type,
    fn: (...args: AllEvents[Type]) => unknown,
    owner?: object,
  ): void {
    if (type in TOUCHES) {
      for (const touch of TOUCHES[type as keyof Touches]) this.displayObject.off(touch, fn as never, owner);
      return;
    }
    this.events.off(type as keyof KitEvents, fn as never, owner);
    if (type === 'frame' && !this.events.has('frame')) ticker.remove(this.onFrame, this);
  }

  private onFrame(): void {
    this.events.emit('frame');
  }

  onClick(fn: (event: ClickEvent) => unknown, owner?: object): void {
    this.on('click', fn, owner);
  }

  offClick(fn: (event: ClickEvent) => unknown, owner?: object): void {
    this.off('click', fn, owner);
  }

  /** Called by whoever finds out that the object was clicked. */
  click(event: ClickEvent): void {
    if (!this._disposed) this.events.emit('click', event);
  }

  /** Told by the component that takes the object in or lets it go. */
  setParent(parent: Component | null): void {
    this.parent = parent;
    this.events.emit(parent ? 'added' : 'removed');
  }

  get disposed(): boolean {
    return this._disposed;
  }

  /** The end of the object: nothing fires on it afterwards. */
  dispose(): void {
    if (this._disposed) return;
    this.removeFromParent();
    this._disposed = true;
    Tween.removeAll(this);
    Tween.removeAll(this.displayObject);
    ticker.remove(this.onFrame, this);
    this.events.offAll();
    this.displayObject.offAll();
    this.displayObject.removeFromParent();
    this.ties.length = 0;
    this.data = null;
  }
}
