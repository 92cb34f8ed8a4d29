// Flies something to a place, straight or in a bow, with its tip ahead: arrows and the like.
import { register } from '#core/registry';
import { Handler } from '#core/runtime/Handler';
import { type Container, Tween } from '#engine/index';

const QUARTER = Math.PI / 4;
/** Things are drawn pointing up. */
const UP = 90;

interface Place {
  x: number;
  y: number;
}

const along = (radian: number): number => (radian * 180) / Math.PI + UP;

export class ComTweenFactor {
  static {
    register('ComTweenFactor', this);
  }

  private moved: Container | null = null;
  private isCurved = true;
  /** Pixels a ms. */
  private speed = 1;
  private bow: readonly [from: Place, over: Place, to: Place] = [
    { x: 0, y: 0 },
    { x: 0, y: 0 },
    { x: 0, y: 0 },
  ];
  private onArrival: Handler | null = null;

  setCB<Args extends unknown[]>(call: (...args: Args) => unknown, owner: object, ...args: Args): void {
    this.onArrival = new Handler(owner, call, args);
  }

  upData(moved: Container, x: number, y: number, speed: number, isCurved = false): void {
    this.moved = moved;
    this.isCurved = isCurved;
    this.speed = speed;
    this.moveParabolaTo(x, y);
  }

  setParabolaSpeed(speed: number): void {
    this.speed = speed;
  }

  getParabolaRadian(x1: number, y1: number, x2: number, y2: number): number {
    return Math.atan2(y2 - y1, x2 - x1);
  }

  moveParabolaTo(x: number, y: number): void {
    const { moved } = this;
    if (!moved) return;
    const from = { x: moved.x, y: moved.y };
    const way = this.getParabolaRadian(from.x, from.y, x, y);
    const length = Math.hypot(x - from.x, y - from.y);
    const lasts = Math.floor(length / this.speed);
    moved.rotation = along(way);
    const arrive = (): void => this.moveParabolaOver();
    if (!this.isCurved) {
      Tween.get(moved, { override: true }).to({ x, y }, lasts).call(arrive);
      return;
    }
    // It rises on its way, whichever side it flies to.
    const rises = way >= -Math.PI / 2 && way < Math.PI / 2 ? way - QUARTER : way + QUARTER;
    const over = {
      x: from.x + (length / 2) * Math.cos(rises),
      y: from.y + (length / 2) * Math.sin(rises),
    };
    this.bow = [from, over, { x, y }];
    Tween.get(this, { override: true }).to({ factor: 1 }, lasts).call(arrive);
  }

  /** The share of the bow that lies behind; a tween starts from 0. */
  get factor(): number {
    return 0;
  }

  set factor(t: number) {
    const { moved } = this;
    if (!moved) return;
    const { x, y } = moved;
    const [from, over, to] = this.bow;
    const at = (axis: 'x' | 'y'): number =>
      (1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * over[axis] + t ** 2 * to[axis];
    moved.x = at('x');
    moved.y = at('y');
    if (moved.x !== x && moved.y !== y)
      moved.rotation = along(this.getParabolaRadian(x, y, moved.x, moved.y));
  }

  moveParabolaOver(): void {
    if (this.moved) Tween.removeAll(this);
    this.onArrival?.run();
  }

  onDestroy(): void {
    this.onArrival = null;
    if (this.moved) Tween.removeAll(this.isCurved ? this : this.moved);
    this.moved = null;
  }
}
