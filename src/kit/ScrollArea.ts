// Which part of a component's inside is in view.
import { EventDispatcher } from '#engine/index';
import type { Component } from './Component';

export interface Place {
  x: number;
  y: number;
}

export abstract class ScrollArea {
  /**
   * How far the content is scrolled, in its own pixels: it grows to the right and downwards, while
   * the container moves the opposite way.
   */
  protected readonly position: Place = { x: 0, y: 0 };
  protected readonly events = new EventDispatcher<{ scroll: []; end: [] }>();
  private readonly content = { width: 0, height: 0 };
  private takesTouches = true;

  constructor(
    protected readonly owner: Component,
    readonly direction: 'x' | 'y' | 'both',
  ) {}

  abstract setPos(x: number, y: number, animated?: boolean): void;

  /** By a finger or by itself, so that it may be beyond its ends for a while. */
  protected abstract get isMoved(): boolean;

  /** Off: fingers don't move the content. */
  get touchable(): boolean {
    return this.takesTouches;
  }

  set touchable(touchable: boolean) {
    this.takesTouches = touchable;
    // The owner hears of this as it does of a new size, since `canScroll` depends on both.
    this.owner.onScrollable();
  }

  get viewWidth(): number {
    return this.owner.width;
  }
  get viewHeight(): number {
    return this.owner.height;
  }
  get contentWidth(): number {
    return this.content.width;
  }
  get contentHeight(): number {
    return this.content.height;
  }

  /** Around all children that are shown. */
  measureContent(): void {
    let [width, height] = [0, 0];
    for (const child of this.owner.children) {
      if (!child.isShown) continue;
      // Edges count from 0: a child at x 50 that is 100 wide needs 150, and one wholly left of 0
      // adds nothing.
      width = Math.max(width, child.x + child.width);
      height = Math.max(height, child.y + child.height);
    }
    this.setContentSize(width, height);
  }

  setContentSize(width: number, height: number): void {
    if (width === this.content.width && height === this.content.height) return;
    this.content.width = width;
    this.content.height = height;
    this.onSized();
  }

  onSized(): void {
    this.owner.onScrollable();
    // Content under a finger or in a glide may be beyond its ends, and clamping would tear it
    // away. Otherwise a shrunken range pulls the position back at once: at 800, with a new limit
    // of 500, it goes to 500.
    if (!this.isMoved) this.moveTo(this.clamp(this.position));
  }

  protected get maxX(): number {
    return this.direction === 'y' ? 0 : Math.max(0, this.contentWidth - this.viewWidth);
  }

  /**
   * The furthest position: content 1000 high in a view of 200 gives 800. Content that fits gives
   * 0, never less, so `clamp` keeps it at its beginning.
   */
  protected get maxY(): number {
    return this.direction === 'x' ? 0 : Math.max(0, this.contentHeight - this.viewHeight);
  }

  get canScroll(): boolean {
    return this.touchable && (this.maxX > 0 || this.maxY > 0);
  }

  protected clamp({ x, y }: Place): Place {
    return { x: Math.min(this.maxX, Math.max(0, x)), y: Math.min(this.maxY, Math.max(0, y)) };
  }

  get posX(): number {
    return this.position.x;
  }
  set posX(x: number) {
    // Through `setPos`, not `moveTo`, so that the value is clamped and a running movement ends
    // first.
    this.setPos(x, this.posY);
  }
  get posY(): number {
    return this.position.y;
  }
  set posY(y: number) {
    this.setPos(this.posX, y);
  }

  /**
   * Takes the place as it is, also beyond the ends; callers clamp where they need to. The position
   * is stored before the event, so listeners read the new one, and moving to the same place again
   * raises nothing.
   */
  protected moveTo({ x, y }: Place): void {
    const { position } = this;
    if (x === position.x && y === position.y) return;
    position.x = x;
    position.y = y;
    const container = this.owner.displayListContainer;
    container.x = -x;
    container.y = -y;
    this.events.emit('scroll');
  }

  /** Every movement. */
  onScroll(fn: () => unknown, owner?: object): void {
    this.events.on('scroll', fn, owner);
  }
  /** The content has come to rest. */
  onScrollEnd(fn: () => unknown, owner?: object): void {
    this.events.on('end', fn, owner);
  }
}
