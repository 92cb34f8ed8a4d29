// The way of a march: one sign again and again, creeping from its start to its end. Only what lies near the screen is
// there, and all of it moves as one.
import { ObjectPool } from '#core/runtime/ObjectPool';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { MapPicture } from '../view/MapPicture';
import type { Sight } from './Sight';

/** Pixels from one sign to the next. */
const APART = 40;

class Sign extends MapPicture {
  constructor() {
    super([0.5, 0.5]);
  }
}

export class GMapViewLine extends BaseSpriteLayer {
  private readonly signs: Sign[] = [];
  private readonly row = new BaseSpriteLayer('row');
  private length = 0;
  private url = '';

  constructor() {
    super('line');
    this.touchEnabled = this.touchChildren = false;
    this.addChild(this.row);
  }

  drawLine(x0: number, y0: number, x1: number, y1: number, url: string): void {
    this.x = x0;
    this.y = y0;
    this.length = Math.hypot(x1 - x0, y1 - y0);
    this.rotation = (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI;
    this.url = url;
  }

  /** Signs for the part of the way that can be seen. */
  look(sight: Sight): void {
    const [from, to] = this.partIn(sight);
    const first = Math.ceil(from / APART);
    const count = Math.max(0, Math.floor(to / APART) - first);
    while (this.signs.length > count) this.drop(this.signs.pop() as Sign);
    for (let i = 0; i < count; i++) {
      let sign = this.signs[i];
      if (!sign) {
        sign = ObjectPool.it().pop(Sign);
        this.signs.push(sign);
        this.row.addChild(sign);
      }
      sign.show(this.url);
      sign.x = (first + i) * APART;
    }
  }

  /** Where the way enters and leaves the box, as distances from its start. */
  private partIn({ left, right, top, bottom }: Sight): [from: number, to: number] {
    const angle = (this.rotation * Math.PI) / 180;
    let [from, to] = [0, this.length];
    for (const [start, step, low, high] of [
      [this.x, Math.cos(angle), left, right],
      [this.y, Math.sin(angle), top, bottom],
    ] as const) {
      if (Math.abs(step) < 1e-6) {
        if (start < low || start > high) return [0, 0];
        continue;
      }
      const ends = [(low - start) / step, (high - start) / step];
      from = Math.max(from, Math.min(...ends));
      to = Math.min(to, Math.max(...ends));
    }
    return [from, to];
  }

  /** `way`: pixels that the signs have crept since they began. */
  creep(way: number): void {
    this.row.x = way % APART;
  }

  private drop(sign: Sign): void {
    sign.removeFromParent();
    ObjectPool.it().push(sign);
  }

  clear(): void {
    for (const sign of this.signs.splice(0)) this.drop(sign);
  }
}
