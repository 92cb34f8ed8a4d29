// A kit object that holds others: a window, a row, a button. Made from a package's description, or in code.
import { Container, Rectangle } from '#engine/index';
import type { build } from './build';
import type { Controller } from './Controller';
import type { ComponentDescription } from './description';
import { KitObject } from './KitObject';
import { ScrollPane } from './ScrollPane';
import type { Transition } from './Transition';

/** Makes the members of components. They are components themselves, so their maker puts itself in here. */
export const assembly = {} as { build: typeof build };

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
  scrollPane: ScrollPane | null = null;
  private readonly inside: KitObject[] = [];
  private readonly byName = new Map<string, KitObject>();
  private readonly controllers = new Map<string, Controller>();
  private readonly transitions = new Map<string, Transition>();
  /** Children in the order of the layout, which later changes of order don't touch. */
  private laidOut: readonly KitObject[] = [];
  private readonly bound = new Map<string, BoundMember>();
  private opaqueArea = false;
  private passesTouches = true;

  constructor() {
    super(new Container());
    this.displayObject.addChild(this.displayListContainer);
  }

  get children(): readonly KitObject[] {
    return this.inside;
  }

  get numChildren(): number {
    return this.inside.length;
  }

  /** A present child moves to the top. */
  addChild<T extends KitObject>(child: T): T {
    return this.addChildAt(child, this.inside.length);
  }

  addChildAt<T extends KitObject>(child: T, index: number): T {
    if (child.parent === this) {
      this.setChildIndex(child, index);
      return child;
    }
    child.parent?.removeChild(child);
    const place = Math.min(Math.max(index, 0), this.inside.length);
    this.inside.splice(place, 0, child);
    this.displayListContainer.addChildAt(child.displayObject, this.displayIndex(place));
    child.setParent(this);
    return child;
  }

  /** Engine objects put in by code lie above the kit's children and stay there. */
  private displayIndex(index: number): number {
    const below = this.inside[index - 1];
    return below ? this.displayListContainer.getChildIndex(below.displayObject) + 1 : 0;
  }

  removeChild(child: KitObject): void {
    const index = this.inside.lastIndexOf(child);
    if (index < 0) return;
    this.inside.splice(index, 1);
    this.displayListContainer.removeChild(child.displayObject);
    child.setParent(null);
  }

  removeChildren(dispose = false): void {
    for (const child of [...this.inside].reverse()) {
      this.removeChild(child);
      if (dispose) child.dispose();
    }
  }

  getChildAt(index: number): KitObject | null {
    return this.inside[index] ?? null;
  }

  getChildIndex(child: KitObject): number {
    return this.inside.indexOf(child);
  }

  setChildIndex(child: KitObject, index: number): void {
    const old = this.inside.indexOf(child);
    const place = Math.min(Math.max(index, 0), this.inside.length - 1);
    if (old < 0 || old === place) return;
    const neighbour = this.inside[place] as KitObject;
    this.inside.splice(old, 1);
    this.inside.splice(place, 0, child);
    const target = this.displayListContainer.getChildIndex(neighbour.displayObject);
    this.displayListContainer.setChildIndex(child.displayObject, target);
  }

  /** A child of the layout; of equal names the first. */
  getChild(name: string): KitObject | null {
    const known = this.byName.get(name);
    if (known?.parent === this) return known;
    return this.inside.find((child) => child.name === name) ?? null;
  }

  getController(name: string): Controller | null {
    return this.controllers.get(name) ?? null;
  }

  getTransition(name: string): Transition | null {
    return this.transitions.get(name) ?? null;
  }

  /** Looks through everything below, rows of lists too. */
  find(name: string): KitObject | null {
    for (const child of this.inside) {
      if (child.name === name) return child;
      const deeper = child instanceof Component ? child.find(name) : null;
      if (deeper) return deeper;
    }
    return null;
  }

  /** What the layout names, by a name put together as text; null for any other. */
  member(name: string): Member | null {
    return this.bound.get(name)?.value ?? null;
  }

  /** Controllers, children and transitions that the layout names, in this order. */
  members(): readonly BoundMember[] {
    return [...this.bound.values()];
  }

  /** Makes the members; called once, by the packages. Classes that override it call it first. */
  onBuilt(description: ComponentDescription): void {
    this.sourceWidth = description.width;
    this.sourceHeight = description.height;
    this.setSize(description.width, description.height);
    if (description.pivot) this.setPivot(...description.pivot);
    const made = assembly.build(this, description, {
      controller: (controller) => this.controllers.set(controller.name, controller),
      children: (children) => {
        this.laidOut = children;
      },
      transition: (transition) => this.transitions.set(transition.name, transition),
    });
    for (const child of this.laidOut)
      if (child.name && !this.byName.has(child.name)) this.byName.set(child.name, child);
    for (const [name, value] of made) this.bind(name, value);
    if (description.opaque) this.opaque = true;
    if (description.overflow) this.clip(description);
  }

  private bind(name: string, value: Member): void {
    if (this.bound.has(name)) return;
    const kind = 'isList' in value ? 'list' : 'isButton' in value ? 'button' : 'other';
    this.bound.set(name, { name, kind, value });
    Object.defineProperty(this, name, { value, writable: true, enumerable: true, configurable: true });
  }

  private clip({ overflow, scroll = 'y' }: ComponentDescription): void {
    if (overflow === 'scroll') this.scrollPane = new ScrollPane(this, scroll);
    else this.cut();
  }

  /** Shows nothing outside the component's area. */
  cut(): void {
    this.displayObject.mask = new Rectangle(0, 0, this.width, this.height);
  }

  /** A place in the layout's list of children; -1 is the component itself. */
  childOfLayout(place: number): KitObject {
    return this.laidOut[place] ?? this;
  }

  /** Takes touches also where nothing is drawn; otherwise empty areas let them through. */
  get opaque(): boolean {
    return this.opaqueArea;
  }

  set opaque(opaque: boolean) {
    this.opaqueArea = opaque;
    this.onTouchable(this.touchable && this.enabled);
  }

  get touchChildren(): boolean {
    return this.passesTouches;
  }

  set touchChildren(passes: boolean) {
    this.passesTouches = passes;
    this.onTouchable(this.touchable && this.enabled);
  }

  protected override onTouchable(takes: boolean): void {
    this.displayObject.touchEnabled = takes && this.opaqueArea;
    this.displayObject.touchChildren = takes && this.passesTouches;
  }

  protected override onSized(): void {
    super.onSized();
    if (this.displayObject.mask) this.cut();
    this.scrollPane?.onSized();
  }

  override dispose(): void {
    if (this.disposed) return;
    for (const transition of this.transitions.values()) transition.stop();
    this.scrollPane?.dispose();
    this.removeChildren(true);
    super.dispose();
  }
}
