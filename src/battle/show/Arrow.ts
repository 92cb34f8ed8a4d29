// An arrow on its arc.
import { ObjectPool } from '#core/runtime/ObjectPool';
import { Bitmap, type Container } from '#engine/index';
import type { Effect } from './Effect';
import type { FrameSheets } from './frames';

/** Pixels per ms. */
const SPEED = 0.5;
/**
 * Milliseconds for each picture of the arrow.
 */
const FRAME_TIME = 80;
const DEGREES = 180 / Math.PI;

interface Place {
  readonly x: number;
  readonly y: number;
}

/**
 * Taken from the pool by `create`, moved by `play` until that returns false, and given back by
 * `end`. A used arrow comes with old values, so `create` and `aim` set each field anew.
 */
export class Arrow extends Bitmap implements Effect {
  private sheet = '';
  private sheets: FrameSheets | null = null;
  private elapsed = 0;
  private duration = 0;
  private startX = 0;
  private startY = 0;
  private bendX = 0;
  private bendY = 0;
  private endX = 0;
  private endY = 0;
  private onLanded: (() => void) | null = null;

  static create(
    parent: Container,
    name: string,
    sheets: FrameSheets,
    from: Place,
    to: Place,
    onLanded: (() => void) | null = null,
  ): Arrow {
    const arrow = ObjectPool.it().pop(Arrow);
    arrow.sheet = name;
    arrow.sheets = sheets;
    arrow.onLanded = onLanded;
    arrow.aim(from, to);
    parent.addChild(arrow);
    return arrow;
  }

  /** The arc bulges towards the top of the screen. */
  private aim(from: Place, to: Place): void {
    const dx = to.x - from.x;
    const dy = to.y - from.y;
    const distance = Math.hypot(dx, dy);
    this.elapsed = 0;
    // At 0.5 pixels per ms, a shot over 300 pixels takes 600 ms.
    this.duration = distance / SPEED;
    this.startX = from.x;
    this.startY = from.y;
    this.endX = to.x;
    this.endY = to.y;
    this.bendX = from.x + dx / 2;
    // The point that bends the arc lies half the distance above the middle. The arc reaches half
    // of that height: a level shot over 300 pixels has its bend 150 up and its top 75 up.
    this.bendY = from.y + dy / 2 - distance / 2;
    // The last flight's picture would otherwise show until the first `draw`.
    this.texture = null;
    this.place(0);
  }

  play(ms: number): boolean {
    this.elapsed += ms;
    // A shot at its own starting place lasts 0 ms and lands at once; dividing would give no usable
    // share.
    const share = this.duration > 0 ? Math.min(1, this.elapsed / this.duration) : 1;
    this.place(share);
    this.draw();
    if (share < 1) return true;
    this.onLanded?.();
    return false;
  }

  /**
   * A quadratic Bézier curve from start to end, with t from 0 to 1.
   */
  private place(t: number): void {
    const back = 1 - t;
    this.x = back * back * this.startX + 2 * back * t * this.bendX + t * t * this.endX;
    this.y = back * back * this.startY + 2 * back * t * this.bendY + t * t * this.endY;
    // The direction of the curve at t. Its common factor 2 is left out, as the angle doesn't
    // depend on it.
    const towardsX = back * (this.bendX - this.startX) + t * (this.endX - this.bendX);
    const towardsY = back * (this.bendY - this.startY) + t * (this.endY - this.bendY);
    // The 90 degrees fit a picture that points upwards at rotation 0. A level shot to the right
    // starts at 45, is at 90 on top and lands at 135.
    this.rotation = Math.atan2(towardsY, towardsX) * DEGREES + 90;
  }

  private draw(): void {
    const frames = this.sheets?.get(this.sheet, 1);
    // With four frames, 250 ms gives frame 3 and 330 ms frame 0 again. Without frames the arrow
    // flies on unseen and still lands on time.
    const texture = frames?.[Math.floor(this.elapsed / FRAME_TIME) % frames.length];
    if (!texture || texture === this.texture) return;
    this.texture = texture;
    this.anchorX = texture.width / 2;
    this.anchorY = texture.height / 2;
  }

  end(): void {
    // An arrow ended early doesn't report a landing, and none in the pool holds on to its former
    // battle.
    this.onLanded = null;
    this.sheets = null;
    this.removeFromParent();
    ObjectPool.it().push(this);
  }
}
