// A kit object that holds others: a window, a row, a button. Made from a package's description, or in code.
import { Container, Rectangle, Tween } from '#engine/index';
import type { build } from './build';
import type { Controller } from './Controller';
import type { ComponentDescription, Ground } from './description';
import { KitObject } from './KitObject';
import { Rank } from './Rank';
import { ScrollPane } from './ScrollPane';
import type { Transition } from './Transition';
import { isButton } from './touched';

/** Makes the members of components. They are components themselves, so their maker puts itself in here. */
export const assembly = {} as { build: typeof build };

/** Pixels by which names may be wider than their icons. */
export const BESIDE = 16;
const NO_RANKS: readonly Rank[] = [];

export type Member = KitObject | Controller | Transition;
export interface BoundMember {
  name: string;
  kind: 'button' | 'list' | 'other';
  value: Member;
}

export class Component extends KitObject {
  declare readonly displayObject: Container;
  /** Holds what is inside; engine objects can be put there too. */
  readonly displayListContainer = new Container();
  readonly scrollPane: ScrollPane | null = null;

  readonly #inside: KitObject[] = [];
  /** Children in the order of the layout, which later changes of order don't touch. */
  #laidOut: readonly KitObject[] = [];
  readonly #byName = new Map<string, KitObject>();
  readonly #controllers = new Map<string, Controller>();
  readonly #transitions = new Map<string, Transition>();
  #ranks: readonly Rank[] = NO_RANKS;
  #hanging: readonly KitObject[] = [];
  /** What it lies on, where it isn't what its parent lies on. */
  liesOn: Ground | null = null;
  readonly #bound = new Map<string, BoundMember>();
  /** Shows what a tap costs. */
  shownPrice: KitObject | null = null;
  /** What is still to be made inside. */
  #unbuilt: ComponentDescription | null = null;
  #isOpaque = false;
  #letsTouchesIn = true;
  #movedX = 0;
  #movedY = 0;

  constructor() {
    super(new Container());
    this.displayObject.addChild(this.displayListContainer);
  }

  // ---- children ----------------------------------------------------------------------------------------------------

  get children(): readonly KitObject[] {
    return this.#inside;
  }

  get numChildren(): number {
    return this.#inside.length;
  }

  /** A present child moves to the top. */
  addChild<T extends KitObject>(child: T): T {
    return this.addChildAt(child, this.#inside.length);
  }

  addChildAt<T extends KitObject>(child: T, index: number): T {
    if (child.parent === this) {
      this.setChildIndex(child, index);
      return child;
    }
    child.removeFromParent();
    const place = Math.min(Math.max(index, 0), this.#inside.length);
    this.displayListContainer.addChildAt(child.displayObject, this.#displayIndex(place));
    this.#inside.splice(place, 0, child);
    child.setParent(this);
    this.childChanged();
    return child;
  }

  /** Engine objects put in by code lie above the kit's children and stay there. */
  #displayIndex(index: number): number {
    const below = this.#inside[index - 1];
    return below ? this.displayListContainer.getChildIndex(below.displayObject) + 1 : 0;
  }

  removeChild(child: KitObject): void {
    const index = this.#inside.lastIndexOf(child);
    if (index < 0) return;
    this.#inside.splice(index, 1);
    this.displayListContainer.removeChild(child.displayObject);
    child.setParent(null);
    this.childChanged();
  }

  removeChildren(dispose = false): void {
    for (const child of this.#inside.slice().reverse()) {
      this.removeChild(child);
      if (dispose) child.dispose();
    }
  }

  getChildAt(index: number): KitObject | null {
    return this.#inside[index] ?? null;
  }

  getChildIndex(child: KitObject): number {
    return this.#inside.indexOf(child);
  }

  setChildIndex(child: KitObject, index: number): void {
    const old = this.#inside.indexOf(child);
    const place = Math.min(Math.max(index, 0), this.#inside.length - 1);
    const neighbour = this.#inside[place];
    if (old < 0 || old === place || !neighbour) return;
    this.#inside.splice(old, 1);
    this.#inside.splice(place, 0, child);
    const target = this.displayListContainer.getChildIndex(neighbour.displayObject);
    this.displayListContainer.setChildIndex(child.displayObject, target);
  }

  /** A child was moved, resized, shown or hidden. */
  childChanged(): void {
    if (!this.scrollPane) return;
    this.scrollPane.measureContent();
    this.parent?.closeRanks();
  }

  /** A child was shown, hidden or written: the others may take its room, or give it some. */
  closeRanks(): void {
    for (const rank of this.#ranks) rank.close();
  }

  /** How far something that is seen stands out below, such as the name of an icon. */
  get overhang(): number {
    let lowest = this.height;
    for (const child of this.#hanging) {
      if (!child.isShown) continue;
      const below = child instanceof Component ? child.overhang : 0;
      const height =
        'writtenHeight' in child ? Math.min(child.height, child.writtenHeight as number) : child.height;
      lowest = Math.max(lowest, child.y + height + below);
    }
    return lowest - this.height;
  }

  // ---- members -----------------------------------------------------------------------------------------------------

  /** A child by the name in the layout, the first of equal ones; or by the name that code has given it. */
  getChild(name: string): KitObject | null {
    const known = this.#byName.get(name);
    if (known?.parent === this) return known;
    return this.#inside.find((child) => child.name === name) ?? null;
  }

  getController(name: string): Controller | null {
    return this.#controllers.get(name) ?? null;
  }

  getTransition(name: string): Transition | null {
    return this.#transitions.get(name) ?? null;
  }

  /** Looks through everything below, rows of lists too. */
  find(name: string): KitObject | null {
    for (const child of this.#inside) {
      if (child.name === name) return child;
      const deeper = child instanceof Component ? child.find(name) : null;
      if (deeper) return deeper;
    }
    return null;
  }

  /** What the layout names, by a name put together as text; null for any other. */
  member(name: string): Member | null {
    return this.#bound.get(name)?.value ?? null;
  }

  /** Controllers, children and transitions that the layout names, in this order. */
  members(): readonly BoundMember[] {
    return [...this.#bound.values()];
  }

  /** A place in the layout's list of children; -1 is the component itself. */
  childOfLayout(place: number): KitObject {
    return this.#laidOut[place] ?? this;
  }

  /** Called once, by the packages. */
  buildFrom(description: ComponentDescription): void {
    const { width, height, pivot, overflow, scroll = 'y' } = description;
    this.sourceWidth = width;
    this.sourceHeight = height;
    this.setSize(width, height);
    if (pivot) this.setPivot(...pivot);
    const members = assembly.build(this, description, {
      controller: (controller) => this.#controllers.set(controller.name, controller),
      children: (children) => this.#keepLayout(children),
      transition: (transition) => this.#transitions.set(transition.name, transition),
    });
    for (const member of members) this.#bind(member);
    if (description.hanging)
      this.#hanging = description.hanging.flatMap((place) => this.#laidOut[place] ?? []);
    if (description.ranks) {
      const ranks: Rank[] = [];
      for (const rank of description.ranks) ranks.push(new Rank(rank, this.#laidOut, ranks));
      this.#ranks = ranks;
      this.closeRanks();
    }
    if (description.price) this.shownPrice = this.getChild(description.price);
    if (description.opaque) this.opaque = true;
    if (overflow === 'scroll') this.makeScrollable(scroll);
    else if (overflow === 'hidden') this.clipInside();
    this.onBuilt(description);
  }

  /** In place of `buildFrom`, for what most players never see. */
  buildWhenShown(description: ComponentDescription): void {
    this.setSize(description.width, description.height);
    this.#unbuilt = description;
  }

  override setHidden(reason: number, hidden: boolean): void {
    super.setHidden(reason, hidden);
    const description = this.#unbuilt;
    if (!description || !this.isShown) return;
    this.#unbuilt = null;
    const { width, height, sourceWidth, sourceHeight } = this;
    this.buildFrom(description);
    this.sourceWidth = sourceWidth;
    this.sourceHeight = sourceHeight;
    this.setSize(width, height);
  }

  /** For classes of their own: everything inside is there. */
  protected onBuilt(_description: ComponentDescription): void {}

  #keepLayout(children: readonly KitObject[]): void {
    this.#laidOut = children;
    for (const child of children)
      if (child.name && !this.#byName.has(child.name)) this.#byName.set(child.name, child);
  }

  #bind(value: Member): void {
    const { name } = value;
    if (this.#bound.has(name)) return;
    const isObject = value instanceof KitObject;
    const kind = isObject && 'isList' in value ? 'list' : isObject && isButton(value) ? 'button' : 'other';
    this.#bound.set(name, { name, kind, value });
    // Defining costs more: only where the class has something else by that name.
    if (name in this)
      Object.defineProperty(this, name, { value, writable: true, enumerable: true, configurable: true });
    else (this as Record<string, unknown>)[name] = value;
  }

  // ---- touches, clipping and size -----------------------------------------------------------------------------------

  protected makeScrollable(direction: 'x' | 'y' | 'both'): ScrollPane {
    const pane = new ScrollPane(this, direction);
    (this as { scrollPane: ScrollPane }).scrollPane = pane;
    this.clipInside();
    pane.measureContent();
    return pane;
  }

  /** Shows nothing outside the component's area; beside what scrolls down, names may be wider than their icons. */
  clipInside(): void {
    const beside = this.scrollPane?.direction === 'y' ? BESIDE : 0;
    this.displayObject.mask = new Rectangle(-beside, 0, this.width + 2 * beside, this.height);
  }

  /** Takes touches also where nothing is drawn; otherwise empty areas let them through. */
  get opaque(): boolean {
    return this.#isOpaque;
  }

  set opaque(opaque: boolean) {
    this.#isOpaque = opaque;
    this.updateTouch();
  }

  get touchChildren(): boolean {
    return this.#letsTouchesIn;
  }

  set touchChildren(lets: boolean) {
    this.#letsTouchesIn = lets;
    this.updateTouch();
  }

  protected override takeTouches(takes: boolean): void {
    this.displayObject.touchEnabled = takes && (this.#isOpaque || (this.scrollPane?.canScroll ?? false));
    this.displayObject.touchChildren = takes && this.#letsTouchesIn;
  }

  /** Scrolling isn't tapping. */
  protected override get followsFingers(): boolean {
    return this.scrollPane === null && super.followsFingers;
  }

  /** What can be dragged can be dragged anywhere. */
  onScrollable(): void {
    this.updateTouch();
  }

  protected override fitDisplay(): void {
    super.fitDisplay();
    if (this.displayObject.mask) this.clipInside();
    this.scrollPane?.onSized();
  }

  /** How far a film of its own has moved the component from where it stands. */
  get shiftX(): number {
    return this.#movedX;
  }

  set shiftX(x: number) {
    const right = x - this.#movedX;
    this.#movedX = x;
    this.x += right;
  }

  get shiftY(): number {
    return this.#movedY;
  }

  set shiftY(y: number) {
    const down = y - this.#movedY;
    this.#movedY = y;
    this.y += down;
  }

  /** Takes everything inside with it, but for engine objects: whoever put them in keeps them. */
  override dispose(): void {
    if (this.disposed) return;
    super.dispose();
    for (const transition of this.#transitions.values()) transition.dispose();
    for (const controller of this.#controllers.values()) controller.dispose();
    this.scrollPane?.dispose();
    Tween.removeAll(this.displayListContainer);
    this.displayListContainer.offAll();
    this.displayListContainer.removeChildren();
    this.displayObject.removeChildren();
    for (const child of this.#inside.splice(0)) {
      child.setParent(null);
      child.dispose();
    }
  }
}
