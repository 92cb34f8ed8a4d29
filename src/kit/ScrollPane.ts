// Moves the inside of a component under the finger, with momentum and a soft stop at the ends.
import { CallList, Ease, type TouchEvent, Tween, ticker } from '#engine/index';
import type { Component } from './Component';
import { dropClick } from './clicks';

/** Pixels of the stage that a finger may tremble without scrolling. */
const TREMBLE = 12;
/** Share of the drag that moves the content beyond its end. */
const ELASTIC = 0.4;
/** ms in which the content springs back or is brought to a place. */
const SPRING = 260;
/** Slower than this the momentum ends: pixels a frame. */
const REST = 0.4;

export class ScrollPane {
  touchable = true;
  /** Whether content can be dragged beyond its ends. */
  bouncing = true;
  /** Speed that is left after each frame of momentum. */
  decelerationRate = 0.95;
  /** Gives a place at which the content may rest, near the one it would rest at. */
  snap: ((x: number, y: number) => [x: number, y: number]) | null = null;

  private x = 0;
  private y = 0;
  private contentX = 0;
  private contentY = 0;
  private touch: { id: number; x: number; y: number; dragging: boolean } | null = null;
  private speedX = 0;
  private speedY = 0;
  private readonly scrolled = new CallList();
  private readonly ended = new CallList();

  constructor(
    private readonly owner: Component,
    private readonly direction: 'x' | 'y' | 'both',
  ) {
    owner.opaque = true;
    owner.cut();
    owner.on('touchBegin', this.onBegin, this);
    owner.displayObject.on('removedFromStage', this.halt, this);
    this.measureContent();
  }

  get viewWidth(): number {
    return this.owner.width;
  }
  get viewHeight(): number {
    return this.owner.height;
  }
  get contentWidth(): number {
    return this.contentX;
  }
  get contentHeight(): number {
    return this.contentY;
  }

  setContentSize(width: number, height: number): void {
    this.contentX = width;
    this.contentY = height;
    if (!this.touch?.dragging) this.moveTo(this.clampX(this.x), this.clampY(this.y));
  }

  /** Where nobody tells the size, it reaches to the last child. */
  private measureContent(): void {
    const measure = (): void => {
      let right = 0;
      let bottom = 0;
      for (const child of this.owner.children) {
        if (!child.displayObject.visible) continue;
        right = Math.max(right, child.x + child.width);
        bottom = Math.max(bottom, child.y + child.height);
      }
      this.setContentSize(right, bottom);
    };
    for (const child of this.owner.children) child.on('sizeChanged', measure, this);
    measure();
  }

  private get maxX(): number {
    return Math.max(0, this.contentX - this.viewWidth);
  }
  private get maxY(): number {
    return Math.max(0, this.contentY - this.viewHeight);
  }
  private clampX(x: number): number {
    return this.direction === 'y' ? 0 : Math.min(this.maxX, Math.max(0, x));
  }
  private clampY(y: number): number {
    return this.direction === 'x' ? 0 : Math.min(this.maxY, Math.max(0, y));
  }

  get posX(): number {
    return this.x;
  }
  set posX(x: number) {
    this.setPos(x, this.y);
  }
  get posY(): number {
    return this.y;
  }
  set posY(y: number) {
    this.setPos(this.x, y);
  }

  setPos(x: number, y: number, animated = false): void {
    this.halt();
    const [toX, toY] = [this.clampX(x), this.clampY(y)];
    if (animated) this.glideTo(toX, toY);
    else this.moveTo(toX, toY);
  }

  /** Moves the content without ending a drag or momentum. */
  shift(x: number, y: number): void {
    this.moveTo(this.x + x, this.y + y);
  }

  private moveTo(x: number, y: number): void {
    if (x === this.x && y === this.y) return;
    this.x = x;
    this.y = y;
    const content = this.owner.displayListContainer;
    content.x = -x;
    content.y = -y;
    this.scrolled.run();
  }

  private glideTo(x: number, y: number): void {
    if (x === this.x && y === this.y) {
      this.ended.run();
      return;
    }
    const from = { share: 0 };
    const [startX, startY] = [this.x, this.y];
    this.glide = from;
    const onChange = (): void =>
      this.moveTo(startX + (x - startX) * from.share, startY + (y - startY) * from.share);
    Tween.get(from, { onChange })
      .to({ share: 1 }, SPRING, Ease.cubicOut)
      .call(() => this.ended.run());
  }

  private glide: object | null = null;

  onScroll(fn: () => unknown, owner?: object): void {
    this.scrolled.add(fn, owner);
  }
  offScroll(fn: () => unknown, owner?: object): void {
    this.scrolled.remove(fn, owner);
  }
  onScrollEnd(fn: () => unknown, owner?: object): void {
    this.ended.add(fn, owner);
  }
  offScrollEnd(fn: () => unknown, owner?: object): void {
    this.ended.remove(fn, owner);
  }

  onSized(): void {
    this.owner.cut();
    this.moveTo(this.clampX(this.x), this.clampY(this.y));
  }

  private onBegin(event: TouchEvent): void {
    if (!this.touchable || this.touch) return;
    this.halt();
    this.touch = { id: event.touchId, x: event.stageX, y: event.stageY, dragging: false };
    const { stage } = this.owner.displayObject;
    stage?.on('touchMove', this.onMove, this);
    for (const type of ['touchEnd', 'touchCancel'] as const) stage?.on(type, this.onEnd, this);
  }

  private onMove(event: TouchEvent): void {
    const { touch } = this;
    if (!touch || event.touchId !== touch.id) return;
    const right = this.direction === 'y' ? 0 : event.stageX - touch.x;
    const down = this.direction === 'x' ? 0 : event.stageY - touch.y;
    if (!touch.dragging) {
      if (Math.max(Math.abs(right), Math.abs(down)) < TREMBLE || !this.claims(event, touch)) return;
      touch.dragging = true;
      dropClick(touch.id);
    } else {
      const isBeyond = this.x !== this.clampX(this.x) || this.y !== this.clampY(this.y);
      const grip = isBeyond ? ELASTIC : 1;
      this.speedX = -right * grip;
      this.speedY = -down * grip;
      const [x, y] = [this.x + this.speedX, this.y + this.speedY];
      if (this.bouncing) this.moveTo(x, y);
      else this.moveTo(this.clampX(x), this.clampY(y));
    }
    touch.x = event.stageX;
    touch.y = event.stageY;
  }

  /** A list in a list: the one that scrolls the way the finger goes takes the drag. */
  private claims(event: TouchEvent, start: { x: number; y: number }): boolean {
    const across = Math.abs(event.stageX - start.x) > Math.abs(event.stageY - start.y);
    if (this.direction !== 'both' && (this.direction === 'x') !== across) return false;
    return claimed.get(event.touchId) === undefined || claimed.get(event.touchId) === this
      ? Boolean(claimed.set(event.touchId, this))
      : false;
  }

  private onEnd(event: TouchEvent): void {
    const { touch } = this;
    if (!touch || event.touchId !== touch.id) return;
    this.letGo();
    if (!touch.dragging) return;
    const far = this.decelerationRate / (1 - this.decelerationRate);
    if (this.snap) {
      const [x, y] = this.snap(this.x + this.speedX * far, this.y + this.speedY * far);
      this.glideTo(this.clampX(x), this.clampY(y));
    } else ticker.add(this.coast, this);
  }

  private letGo(): void {
    if (this.touch) claimed.delete(this.touch.id);
    this.touch = null;
    const { stage } = this.owner.displayObject;
    stage?.off('touchMove', this.onMove, this);
    for (const type of ['touchEnd', 'touchCancel'] as const) stage?.off(type, this.onEnd, this);
  }

  private coast(): void {
    this.speedX *= this.decelerationRate;
    this.speedY *= this.decelerationRate;
    const [x, y] = [this.x + this.speedX, this.y + this.speedY];
    const isBeyond = x !== this.clampX(x) || y !== this.clampY(y);
    if (!isBeyond && Math.abs(this.speedX) + Math.abs(this.speedY) > REST) {
      this.moveTo(x, y);
      return;
    }
    ticker.remove(this.coast, this);
    this.glideTo(this.clampX(x), this.clampY(y));
  }

  /** Ends whatever moves by itself. */
  private halt(): void {
    ticker.remove(this.coast, this);
    if (this.glide) Tween.removeAll(this.glide);
    this.glide = null;
  }

  dispose(): void {
    this.halt();
    this.letGo();
  }
}

/** Which pane a finger drags, by touch. */
const claimed = new Map<number, ScrollPane>();
