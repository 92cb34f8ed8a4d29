// What everything in a UI package has in common: looks, touches, events and a slot for data.
import {
  CallList,
  type DisplayObject,
  EventDispatcher,
  GREY,
  now,
  type TouchEvent,
  Tween,
  ticker,
} from '#engine/index';
import type { Component } from './Component';
import { Placed } from './Placed';
import { isReleasedIn, setOwner } from './touched';

export interface ClickEvent {
  stageX: number;
  stageY: number;
  /** The innermost object that was clicked. */
  object: KitObject;
}

type KitEvents = {
  click: [ClickEvent];
  /** The finger that went down on the object was lifted elsewhere, or the touch was cancelled. */
  releaseOutside: [TouchEvent];
  sizeChanged: [];
  /** Joined a component, or left it. */
  added: [];
  removed: [];
  /** A button was switched on or off. */
  selected: [];
  /** The player has changed a value. */
  change: [];
  rowClick: [row: Component, index: number];
};

/** Heard of everything inside, too. */
type Touches = { touchBegin: [TouchEvent]; touchMove: [TouchEvent]; touchEnd: [TouchEvent] };
/** `frame`: every frame, whether the object is seen or not. */
type AllEvents = KitEvents & Touches & { frame: [] };

const isTouch = (type: string): type is keyof Touches =>
  type === 'touchBegin' || type === 'touchMove' || type === 'touchEnd';

/** Why an object is hidden; it's seen when no reason is left. */
export const Hidden = { byCode: 1, byPages: 2, byGroup: 4, empty: 8, byRows: 16 } as const;

export class KitObject extends Placed {
  static #made = 0;

  readonly id = ++KitObject.#made;
  data: unknown = null;
  readonly parent: Component | null = null;
  /** Clicks of this object don't go on to what holds it. */
  keepClicks = false;

  readonly #events = new EventDispatcher<KitEvents>();
  #frames: CallList | null = null;
  #hiddenBy = 0;
  #name = '';
  #grayed = false;
  #enabled = true;
  #touchable = true;
  #disposed = false;
  #cameUp = Number.NEGATIVE_INFINITY;

  constructor(displayObject: DisplayObject) {
    super(displayObject);
    setOwner(displayObject, this);
  }

  get name(): string {
    return this.#name;
  }

  /** The display object takes the name too; it can be renamed afterwards. */
  set name(name: string) {
    this.#name = name;
    this.displayObject.name = name;
  }

  protected override onPlaced(): void {
    this.parent?.childChanged();
  }

  protected override onResized(): void {
    this.#events.emit('sizeChanged');
  }

  // ---- looks -------------------------------------------------------------------------------------------------------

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

  /** What code has set; pages and groups can hide the object besides. */
  get visible(): boolean {
    return (this.#hiddenBy & Hidden.byCode) === 0;
  }

  set visible(visible: boolean) {
    this.setHidden(Hidden.byCode, !visible);
  }

  /** Whether nothing hides it. */
  get isShown(): boolean {
    return this.#hiddenBy === 0;
  }

  setHidden(reason: number, hidden: boolean): void {
    this.#hiddenBy = hidden ? this.#hiddenBy | reason : this.#hiddenBy & ~reason;
    if (this.displayObject.visible === this.isShown) return;
    this.displayObject.visible = this.isShown;
    if (this.isShown) this.comeUp();
    this.parent?.childChanged();
    this.parent?.closeRanks();
  }

  /** What it shows is new to the player from now on. */
  comeUp(): void {
    this.#cameUp = now();
  }

  /** ms since it came up, or what holds it. */
  get seenFor(): number {
    return Math.min(now() - this.#cameUp, this.parent?.seenFor ?? Number.POSITIVE_INFINITY);
  }

  /** Off: grey, and takes no taps. */
  get enabled(): boolean {
    return this.#enabled;
  }

  set enabled(enabled: boolean) {
    this.#enabled = enabled;
    this.updateTouch();
    this.#showGrey();
  }

  /** Only looks grey. */
  get grayed(): boolean {
    return this.#grayed;
  }

  set grayed(grayed: boolean) {
    this.#grayed = grayed;
    this.#showGrey();
  }

  #showGrey(): void {
    const grey = this.#grayed || !this.#enabled;
    if (grey !== this.displayObject.filters.includes(GREY)) this.displayObject.filters = grey ? [GREY] : [];
  }

  // ---- touches and other events ------------------------------------------------------------------------------------

  /** Off: looks the same, and touches fall to what lies below. */
  get touchable(): boolean {
    return this.#touchable;
  }

  set touchable(touchable: boolean) {
    this.#touchable = touchable;
    this.updateTouch();
  }

  protected updateTouch(): void {
    this.takeTouches(this.#touchable && this.#enabled);
  }

  protected takeTouches(takes: boolean): void {
    this.displayObject.touchEnabled = takes;
  }

  /** Someone wants to hear of touches: what lets them through until then takes them from now on. */
  protected beTouchable(): void {}

  on<Type extends keyof AllEvents>(
    type: Type,
    fn: (...args: AllEvents[Type]) => unknown,
    owner?: object,
  ): void {
    if (this.#disposed) return;
    if (type === 'click' || type === 'releaseOutside' || isTouch(type)) this.beTouchable();
    if (isTouch(type)) this.displayObject.on(type, fn as () => void, owner);
    else if (type === 'frame') this.#hearFrames(fn, owner);
    else {
      if (type === 'releaseOutside') this.#hearReleases();
      this.#events.on(type as keyof KitEvents, fn as () => void, owner);
    }
  }

  off<Type extends keyof AllEvents>(
    type: Type,
    fn: (...args: AllEvents[Type]) => unknown,
    owner?: object,
  ): void {
    if (isTouch(type)) this.displayObject.off(type, fn as () => void, owner);
    else if (type === 'frame') this.#frames?.remove(fn, owner);
    else this.#events.off(type as keyof KitEvents, fn as () => void, owner);
  }

  protected raise<Type extends keyof KitEvents>(type: Type, ...args: KitEvents[Type]): void {
    this.#events.emit(type, ...args);
  }

  #hearFrames(fn: () => void, owner?: object): void {
    this.#frames ??= new CallList();
    this.#frames.add(fn, owner);
    ticker.add(this.#runFrame, this);
  }

  #runFrame(): void {
    this.#frames?.run();
  }

  #hearReleases(): void {
    this.displayObject.on('touchReleaseOutside', this.#onReleased, this);
    this.displayObject.on('touchCancel', this.#onCancelled, this);
  }

  /** The display tells everything above the touched part; but the finger may still be inside of this object. */
  #onReleased(event: TouchEvent): void {
    if (!isReleasedIn(this.displayObject, event)) this.#events.emit('releaseOutside', event);
  }

  #onCancelled(event: TouchEvent): void {
    this.#events.emit('releaseOutside', event);
  }

  onClick(fn: (event: ClickEvent) => unknown, owner?: object): void {
    this.on('click', fn, owner);
  }

  /** Whether something happens when it's tapped. */
  get takesTaps(): boolean {
    return this.hears('click') || this.followsFingers;
  }

  protected hears(type: keyof KitEvents): boolean {
    return this.#events.has(type);
  }

  protected get followsFingers(): boolean {
    return this.displayObject.has('touchBegin') || this.displayObject.has('touchTap');
  }

  offClick(fn: (event: ClickEvent) => unknown, owner?: object): void {
    this.off('click', fn, owner);
  }

  /** Called when a finger went down and up on the object. */
  takeClick(event: ClickEvent): void {
    this.#events.emit('click', event);
  }

  // ---- coming and going --------------------------------------------------------------------------------------------

  removeFromParent(): void {
    this.parent?.removeChild(this);
  }

  /** Called by the component that takes the object in or lets it go. */
  setParent(parent: Component | null): void {
    (this as { parent: Component | null }).parent = parent;
    if (parent) this.comeUp();
    this.#events.emit(parent ? 'added' : 'removed');
  }

  get disposed(): boolean {
    return this.#disposed;
  }

  /** The end of the object: nothing fires on it afterwards. */
  dispose(): void {
    if (this.#disposed) return;
    this.#disposed = true;
    this.removeFromParent();
    const { displayObject } = this;
    if (this.#frames) {
      this.#frames.clear();
      ticker.remove(this.#runFrame, this);
    }
    Tween.removeAll(this);
    Tween.removeAll(displayObject);
    displayObject.removeFromParent();
    displayObject.offAll();
    displayObject.unload();
    this.#events.offAll();
    this.ties.length = 0;
    this.data = null;
  }
}
