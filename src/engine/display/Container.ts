// An object that holds others. Their order is the order of drawing and, from the top down, of touching.
import { Container as PixiContainer } from 'pixi.js';
import { DisplayObject } from './DisplayObject';
import { Point } from './Point';
import { Rectangle } from './Rectangle';
import { fromParent, toParent } from './transform';

/** Containers whose children changed places since the last frame. */
const disordered = new Set<Container>();

/** Maps re-add hundreds of children in sorted order: the drawing library hears of it once a frame. */
export function settleOrder(): void {
  for (const container of disordered) container.settle();
  disordered.clear();
}

export class Container extends DisplayObject {
  /** Whether touches reach the children. */
  touchChildren = true;
  private readonly list: DisplayObject[] = [];
  /** Nodes of our own below the children's. */
  protected ownNodes = 0;

  constructor(view = new PixiContainer()) {
    super(view);
  }

  get children(): readonly DisplayObject[] {
    return this.list;
  }

  get numChildren(): number {
    return this.list.length;
  }

  /** A present child moves to the top. */
  addChild<T extends DisplayObject>(child: T): T {
    return this.addChildAt(child, this.list.length);
  }

  addChildAt<T extends DisplayObject>(child: T, index: number): T {
    if (child.parent === this) {
      this.setChildIndex(child, index);
      return child;
    }
    child.parent?.removeChild(child);
    child.parent = this;
    if (index >= this.list.length) this.list.push(child);
    else {
      this.list.splice(Math.max(0, index), 0, child);
      disordered.add(this);
    }
    this.view.addChild(child.view);
    child.emit('added');
    if (this.stage && child.parent === this) moveToStage(child, this.stage);
    return child;
  }

  removeChild<T extends DisplayObject>(child: T): T {
    if (child.parent === this) this.removeChildAt(this.list.lastIndexOf(child));
    return child;
  }

  removeChildAt(index: number): DisplayObject | null {
    const child = this.list[index];
    if (!child) return null;
    if (child.stage) announce(child, 'removedFromStage');
    // A handler may have moved the child or its neighbours.
    if (child.parent !== this) return child;
    const place = this.list[index] === child ? index : this.list.lastIndexOf(child);
    this.list.splice(place, 1);
    this.view.removeChild(child.view);
    child.parent = null;
    if (child.stage) child.setStage(null);
    child.emit('removed');
    return child;
  }

  removeChildren(): void {
    for (let i = this.list.length; i > 0 && this.list.length > 0; i--)
      this.removeChildAt(this.list.length - 1);
  }

  getChildAt(index: number): DisplayObject | null {
    return this.list[index] ?? null;
  }

  getChildIndex(child: DisplayObject): number {
    return this.list.indexOf(child);
  }

  setChildIndex(child: DisplayObject, index: number): void {
    const last = this.list.length - 1;
    const target = Math.min(Math.max(index, 0), last);
    if (this.list[target] === child) return;
    const old = this.list.indexOf(child);
    if (old < 0) return;
    this.list.splice(old, 1);
    this.list.splice(target, 0, child);
    disordered.add(this);
  }

  getChildByName(name: string): DisplayObject | null {
    return this.list.find((child) => child.name === name) ?? null;
  }

  contains(child: DisplayObject): boolean {
    for (let object: DisplayObject | null = child; object; object = object.parent)
      if (object === this) return true;
    return false;
  }

  /** Sorts all children in one pass. */
  sortChildren(compare: (a: DisplayObject, b: DisplayObject) => number): void {
    this.list.sort(compare);
    disordered.add(this);
  }

  /** Brings the drawing library's order in line with ours. */
  settle(): void {
    const nodes = this.view.children;
    let changed = false;
    for (let i = 0; i < this.list.length; i++) {
      const node = (this.list[i] as DisplayObject).view;
      if (nodes[i + this.ownNodes] === node) continue;
      nodes[i + this.ownNodes] = node;
      changed = true;
    }
    const group = this.view.renderGroup ?? this.view.parentRenderGroup;
    if (changed && group) group.structureDidChange = true;
  }

  /** The smallest upright rectangle around all visible children. */
  measure(): Rectangle {
    let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
    for (const child of this.list) {
      if (!child.visible) continue;
      const area = child.measure();
      if (area.width <= 0 || area.height <= 0) continue;
      for (let corner = 0; corner < 4; corner++) {
        const point = toParent(
          child,
          scratch.set(area.x + (corner & 1 ? area.width : 0), area.y + (corner & 2 ? area.height : 0)),
        );
        left = Math.min(left, point.x);
        top = Math.min(top, point.y);
        right = Math.max(right, point.x);
        bottom = Math.max(bottom, point.y);
      }
    }
    return right > left ? new Rectangle(left, top, right - left, bottom - top) : new Rectangle();
  }

  override hitTest(x: number, y: number): DisplayObject | null {
    if (this.touchChildren) {
      for (let i = this.list.length - 1; i >= 0; i--) {
        const child = this.list[i] as DisplayObject;
        if (!child.visible || child.scaleX === 0 || child.scaleY === 0 || child.isMaskedAt(x, y)) continue;
        const own = fromParent(child, scratch.set(x, y));
        const hit = child.hitTest(own.x, own.y);
        if (hit) return hit;
      }
    }
    return super.hitTest(x, y);
  }

  /** Without a size of its own a container is touched only where its children are. */
  override covers(x: number, y: number): boolean {
    if (this.setWidth !== undefined && this.setHeight !== undefined) return super.covers(x, y);
    return this.list.some((child) => {
      if (!child.visible || child.isMaskedAt(x, y)) return false;
      const own = fromParent(child, new Point(x, y));
      return child.covers(own.x, own.y);
    });
  }

  override prepare(): void {
    for (const child of this.list) child.prepare();
  }

  override setStage(stage: DisplayObject['stage']): void {
    super.setStage(stage);
    for (const child of this.list) child.setStage(stage);
  }

  override collectListeners(type: 'addedToStage' | 'removedFromStage', into: DisplayObject[]): void {
    super.collectListeners(type, into);
    for (const child of this.list) child.collectListeners(type, into);
  }
}

const scratch = new Point();

function moveToStage(child: DisplayObject, stage: DisplayObject['stage']): void {
  child.setStage(stage);
  announce(child, 'addedToStage');
}

/** Handlers may change the tree: all listeners are found first. */
function announce(child: DisplayObject, type: 'addedToStage' | 'removedFromStage'): void {
  const listeners: DisplayObject[] = [];
  child.collectListeners(type, listeners);
  for (const listener of listeners) if (listener.stage) listener.emit(type);
}
