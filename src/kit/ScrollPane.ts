// Moves the inside of a component under the finger, with momentum and a soft stop at the ends.
import { Ease, now, type TouchEvent, ticker } from '#engine/index';
import type { Component } from './Component';
import { dropClick } from './clicks';
import { Drag } from './drag';
import { type Place, ScrollArea } from './ScrollArea';

/** Stage pixels that a finger may tremble without scrolling. */
const TREMBLE = 12;
/** How much of a drag beyond the end the content follows. */
const ELASTIC = 0.4;
/** ms in which the content springs back or is brought to a place. */
const GLIDE = 300;
/** ms after which a resting finger has no momentum left. */
const PAUSE = 100;
/** Pixels a second: slower momentum ends, faster doesn't exist. */
const SLOWEST = 30;
const FASTEST = 6000;
/** The deceleration rate is told for frames of this length in ms. */
const FRAME = 1000 / 60;

const MAX_ATTEMPTS = 10;

/** Movement towards a place. */
interface Glide {
  from: Place;
  to: Place;
  /** Tells the place anew on the way: heights of rows are known only when they come into view. */
  aim: (() => Place) | undefined;
  start: number;
}

export class ScrollPane extends ScrollArea {
  /** Whether the content can be dragged beyond its ends. */
  bouncing = true;
  /** Share of the speed that is left after a 60th of a second. */
  decelerationRate = 0.967;
  /** Gives the place to rest at, for one near which the movement would end. */
  snap: ((place: Place) => Place) | null = null;

  private readonly drag: Drag;
  /** Where finger and content were when the drag began. */
  private grip = { finger: { x: 0, y: 0 }, content: { x: 0, y: 0 } };
  /** Where the finger was a moment ago. */
  private last: Place = { x: 0, y: 0 };
  /** The finger stopped the content, which must come to rest even if it isn't dragged. */
  private wasMoving = false;
  /** Stopping momentum with a tap isn't a click on what happens to be there. */
  private wasCoasting = false;
  private speed: Place = { x: 0, y: 0 };
  private movedAt = 0;
  private glide: Glide | null = null;

  constructor(owner: Component, direction: 'x' | 'y' | 'both') {
    super(owner, direction);
    this.drag = new Drag(
      (event) => this.onMove(event),
      (event, cancelled) => this.onLift(event, cancelled),
    );
    owner.on('touchBegin', this.onBegin, this);
    owner.displayObject.on('removedFromStage', this.onHidden, this);
  }

  protected get isMoved(): boolean {
    return this.drag.taken || this.glide !== null;
  }

  setPos(x: number, y: number, animated = false): void {
    this.halt();
    if (animated) this.startGlide({ x, y });
    else this.moveTo(this.clamp({ x, y }));
  }

  /** To a place that may still change on the way. */
  scrollTo(aim: () => Place, animated: boolean): void {
    this.halt();
    if (animated) this.startGlide(aim(), aim);
    else this.arrive(aim);
  }

  /** What comes into view may move the place. */
  private arrive(aim: () => Place): void {
    for (let attempt = 0; attempt < MAX_ATTEMPTS; attempt++) {
      const place = this.clamp(aim());
      if (place.x === this.posX && place.y === this.posY) return;
      this.moveTo(place);
    }
  }

  /** Everything in the content has moved by this much, and is to stay where it is seen. */
  shift(right: number, down: number): void {
    for (const place of [this.grip.content, this.glide?.from, this.glide?.to]) {
      if (!place) continue;
      place.x += right;
      place.y += down;
    }
    this.moveTo({ x: this.posX + right, y: this.posY + down });
  }

  // ---- under the finger --------------------------------------------------------------------------------------------

  private onBegin(event: TouchEvent): void {
    if (!this.canScroll || !this.drag.begin(event)) return;
    this.wasCoasting = Math.hypot(this.speed.x, this.speed.y) > 0;
    this.wasMoving = this.wasCoasting || this.glide !== null;
    this.halt();
    this.hold(event);
  }

  private hold({ stageX, stageY, time }: TouchEvent): void {
    const finger = this.owner.globalToLocal(stageX, stageY);
    this.grip = { finger, content: { ...this.position } };
    this.last = finger;
    this.speed = { x: 0, y: 0 };
    this.movedAt = time;
  }

  private onMove(event: TouchEvent): void {
    const finger = this.owner.globalToLocal(event.stageX, event.stageY);
    const right = finger.x - this.grip.finger.x;
    const down = finger.y - this.grip.finger.y;
    if (!this.drag.taken) {
      if (this.isAlong(right, down) && this.drag.take()) this.hold(event);
      return;
    }
    const { content } = this.grip;
    this.moveTo({
      x: this.direction === 'y' ? 0 : this.soften(content.x - right, this.maxX),
      y: this.direction === 'x' ? 0 : this.soften(content.y - down, this.maxY),
    });
    this.measureSpeed(finger, event.time);
  }

  /** In a list within a list, the one takes the finger that scrolls the way it goes. */
  private isAlong(right: number, down: number): boolean {
    const [across, along] = [Math.abs(right), Math.abs(down)];
    if (Math.max(across, along) < TREMBLE) return false;
    return across > along ? this.maxX > 0 : this.maxY > 0;
  }

  private soften(position: number, max: number): number {
    const inside = Math.min(max, Math.max(0, position));
    return this.bouncing ? inside + (position - inside) * ELASTIC : inside;
  }

  /** Of the finger, since rows that come into view may shift the content besides. */
  private measureSpeed(finger: Place, time: number): void {
    const { speed, last, direction } = this;
    const seconds = Math.max(1, time - this.movedAt) / 1000;
    const blend = (old: number, moved: number): number =>
      Math.min(FASTEST, Math.max(-FASTEST, old * 0.4 + (moved / seconds) * 0.6));
    this.speed = {
      x: direction === 'y' ? 0 : blend(speed.x, last.x - finger.x),
      y: direction === 'x' ? 0 : blend(speed.y, last.y - finger.y),
    };
    this.last = finger;
    this.movedAt = time;
  }

  private onLift({ touchId, time }: TouchEvent, cancelled: boolean): void {
    const isClick = !this.drag.taken && !this.wasCoasting;
    if (!isClick && !cancelled) dropClick(touchId);
    if (!this.drag.taken && !this.wasMoving) return;
    if (time - this.movedAt > PAUSE) this.speed = { x: 0, y: 0 };
    this.comeToRest();
  }

  // ---- by itself ---------------------------------------------------------------------------------------------------

  private comeToRest(): void {
    if (this.snap) {
      // Where the momentum would end: the sum of all that is left of it.
      const far = FRAME / 1000 / (1 - this.decelerationRate);
      const end = this.clamp({ x: this.posX + this.speed.x * far, y: this.posY + this.speed.y * far });
      this.startGlide(this.snap(end));
    } else this.start();
  }

  private start(): void {
    this.movedAt = now();
    ticker.add(this.step, this);
  }

  private startGlide(to: Place, aim?: () => Place): void {
    this.speed = { x: 0, y: 0 };
    this.glide = { from: { ...this.position }, to: { ...to }, aim, start: now() };
    this.start();
  }

  private step(time: number): void {
    if (this.glide) this.stepGlide(this.glide, time);
    else this.coast(time);
  }

  private stepGlide(glide: Glide, time: number): void {
    const share = Math.min(1, (time - glide.start) / GLIDE);
    const eased = Ease.cubicOut(share);
    const to = this.clamp(glide.aim?.() ?? glide.to);
    this.moveTo({
      x: glide.from.x + (to.x - glide.from.x) * eased,
      y: glide.from.y + (to.y - glide.from.y) * eased,
    });
    if (share < 1 || this.glide !== glide) return;
    this.arrive(glide.aim ?? (() => glide.to));
    if (this.glide === glide) this.rest();
  }

  private coast(time: number): void {
    const ms = time - this.movedAt;
    this.movedAt = time;
    const { speed } = this;
    const place = { x: this.posX + (speed.x * ms) / 1000, y: this.posY + (speed.y * ms) / 1000 };
    const slower = this.decelerationRate ** (ms / FRAME);
    this.speed = { x: speed.x * slower, y: speed.y * slower };
    const inside = this.clamp(place);
    if (inside.x !== place.x || inside.y !== place.y) this.startGlide(inside);
    else if (Math.hypot(speed.x, speed.y) < SLOWEST) this.rest();
    else this.moveTo(place);
  }

  private rest(): void {
    this.halt();
    this.events.emit('end');
  }

  /** Ends whatever moves by itself. */
  private halt(): void {
    ticker.remove(this.step, this);
    this.glide = null;
    this.speed = { x: 0, y: 0 };
  }

  private onHidden(): void {
    this.halt();
    this.drag.end();
    this.moveTo(this.clamp(this.position));
  }

  dispose(): void {
    this.halt();
    this.drag.end();
    this.events.offAll();
  }
}
