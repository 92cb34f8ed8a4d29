// An object that holds others. Their order is the order of drawing and, from the top down, of touching.
import { Container as PixiContainer } from 'pixi.js';
import { beforeDrawing } from '../stage/beforeDrawing';
import type { Stage } from '../stage/Stage';
import { DisplayObject } from './DisplayObject';
import { drawGrey } from './grey';
import { Point } from './Point';
import { Rectangle } from './Rectangle';
import { joinStage, leaveStage } from './stageEvents';
import { fromParent, toParent } from './transform';

/** What a container writes into its children; to everyone else it is read only. */
type Held = { parent: Container | null };

/**
 * Containers whose children changed places. Maps re-add hundreds of children in sorted order: the drawing library
 * hears of it once a frame.
 */
const disordered = new Set<Container>();
beforeDrawing.push(() => {
  if (disordered.size === 0) return;
  for (const container of disordered) container.settle();
  disordered.clear();
});

export class Container extends DisplayObject {
  /** Whether touches reach the children. */
  touchChildren = true;
  private list: DisplayObject[] = [];

  constructor(view = new PixiContainer()) {
    super(view);
  }

  /**
   * Drawn as a layer of its own: moving it costs nothing, whatever it holds, and a change inside doesn't redo what lies
   * beside it. For a few large things such as a map; each layer is sent to the graphics card by itself.
   */
  get isLayer(): boolean {
    return this.view.isRenderGroup;
  }

  set isLayer(layer: boolean) {
    this.view.isRenderGroup = layer;
  }

  /** What the drawing library has put together for a layer would stay for good. Seen again, it is made anew. */
  private forgetLayer(): void {
    const { renderGroup } = this.view;
    if (!renderGroup) return;
    renderGroup.instructionSet.destroy();
    renderGroup.structureDidChange = true;
  }

  get children(): readonly DisplayObject[] {
    return this.list;
  }

  get numChildren(): number {
    return this.list.length;
  }

  /** A present child moves to the top, which raises no event. */
  addChild<T extends DisplayObject>(child: T): T {
    return this.addChildAt(child, this.list.length);
  }

  addChildAt<T extends DisplayObject>(child: T, index: number): T {
    if (child.parent === this) {
      this.setChildIndex(child, index);
      return child;
    }
    if (child instanceof Container && child.contains(this)) throw new Error('a container cannot hold itself');
    child.parent?.removeChild(child);
    // A handler of the removal has put it elsewhere.
    if (child.parent) return child;
    (child as Held).parent = this;
    if (index >= this.list.length) this.list.push(child);
    else {
      this.list.splice(Math.max(0, index), 0, child);
      disordered.add(this);
    }
    this.view.addChild(child.view);
    child.updateGrey();
    child.emit('added');
    joinStage(child);
    return child;
  }

  removeChild<T extends DisplayObject>(child: T): T {
    if (child.parent !== this) return child;
    // The last one comes and goes most; for the others browsers search forwards much faster than backwards.
    const last = this.list.length - 1;
    this.removeChildAt(this.list[last] === child ? last : this.list.indexOf(child));
    return child;
  }

  removeChildAt(index: number): DisplayObject | null {
    const child = this.list[index];
    if (!child) return null;
    this.list.splice(index, 1);
    this.view.removeChild(child.view);
    this.letGo(child);
    return child;
  }

  removeChildren(): void {
    if (this.list.length === 0) return;
    const children = this.list;
    this.list = [];
    this.view.removeChildren(this.ownNodes);
    for (const child of children) this.letGo(child);
  }

  private letGo(child: DisplayObject): void {
    (child as Held).parent = null;
    child.updateGrey();
    child.emit('removed');
    leaveStage(child);
  }

  getChildAt(index: number): DisplayObject | null {
    return this.list[index] ?? null;
  }

  getChildIndex(child: DisplayObject): number {
    return this.list.indexOf(child);
  }

  setChildIndex(child: DisplayObject, index: number): void {
    const target = Math.min(Math.max(index, 0), this.list.length - 1);
    if (this.list[target] === child) return;
    const old = this.list.indexOf(child);
    if (old < 0) return;
    this.list.splice(old, 1);
    this.list.splice(target, 0, child);
    disordered.add(this);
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

  measure(): Rectangle {
    const { setWidth: width, setHeight: height } = this;
    if (width !== undefined && height !== undefined) return new Rectangle(0, 0, width, height);
    const area = this.measureContent();
    if (width !== undefined) return new Rectangle(0, area.y, width, area.height);
    if (height !== undefined) return new Rectangle(area.x, 0, area.width, height);
    return area;
  }

  /** The smallest upright rectangle around all visible children. */
  protected measureContent(): Rectangle {
    let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
    for (const child of this.list) {
      if (!child.visible || child.isMask) continue;
      const area = child.measure();
      if (area.width <= 0 || area.height <= 0) continue;
      for (let corner = 0; corner < 4; corner++) {
        const x = area.x + (corner & 1 ? area.width : 0);
        const y = area.y + (corner & 2 ? area.height : 0);
        const point = toParent(child, scratch.set(x, y));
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
        if (!isMetAt(child, x, y)) continue;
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
      if (!isMetAt(child, x, y)) return false;
      const own = fromParent(child, scratch.set(x, y));
      return child.covers(own.x, own.y);
    });
  }

  protected override showGrey(grey: boolean): void {
    for (let i = 0; i < this.ownNodes; i++) drawGrey(this.view.getChildAt(i), grey);
    for (const child of this.list) child.updateGrey();
  }

  override prepare(): void {
    for (const child of this.list) child.prepare();
  }

  override setStage(stage: Stage | null): void {
    super.setStage(stage);
    for (const child of this.list) child.setStage(stage);
    if (!stage) this.forgetLayer();
  }

  override collectListeners(type: 'addedToStage' | 'removedFromStage', into: DisplayObject[]): void {
    super.collectListeners(type, into);
    for (const child of this.list) child.collectListeners(type, into);
  }
}

const scratch = new Point();

/** Whether a touch at this point of the parent's coordinates can meet the child at all. */
function isMetAt(child: DisplayObject, x: number, y: number): boolean {
  const { visible, isMask, scaleX, scaleY } = child;
  return visible && !isMask && scaleX !== 0 && scaleY !== 0 && !child.isMaskedAt(x, y);
}
