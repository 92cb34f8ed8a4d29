// The way of a march: one sign again and again, creeping from its start to its end. Only what lies near the screen is
// there, and all of it moves as one.
import { LoadAsync } from '#core/resources/LoadAsync';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { PictureRow, type Texture } from '#engine/index';
import { CMapResCache } from '../data/CMapResCache';
import type { Sight } from './Sight';

/** Pixels from one sign to the next. */
const APART = 40;

export class GMapViewLine extends BaseSpriteLayer {
  private readonly signs = new PictureRow();
  private length = 0;
  private url = '';
  private picture: Texture | null = null;
  /** What can be seen of it, as distances from its start. */
  private from = 0;
  private to = 0;
  /** The signs that are there. */
  private first = 0;
  private count = 0;

  constructor() {
    super('line');
    this.touchEnabled = this.touchChildren = false;
    this.addChild(this.signs);
  }

  drawLine(x0: number, y0: number, x1: number, y1: number, url: string): void {
    this.x = x0;
    this.y = y0;
    this.length = Math.hypot(x1 - x0, y1 - y0);
    this.rotation = (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI;
    if (url === this.url) return;
    this.url = url;
    CMapResCache.it().hold(url);
    LoadAsync.it().load<Texture>(
      url,
      (picture) => {
        if (url !== this.url) return;
        this.picture = picture;
        this.lay();
      },
      this,
    );
  }

  /** Signs for the part of the way that can be seen. */
  look(sight: Sight): void {
    const angle = (this.rotation * Math.PI) / 180;
    this.from = 0;
    this.to = this.length;
    this.cut(this.x, Math.cos(angle), sight.left, sight.right);
    this.cut(this.y, Math.sin(angle), sight.top, sight.bottom);
    const first = Math.ceil(this.from / APART);
    const count = Math.max(0, Math.floor(this.to / APART) - first);
    if (first === this.first && count === this.count) return;
    this.first = first;
    this.count = count;
    this.lay();
  }

  /** Leaves what lies between two edges. `step`: how far the way goes towards them with each pixel. */
  private cut(start: number, step: number, low: number, high: number): void {
    if (Math.abs(step) < 1e-6) {
      if (start < low || start > high) this.to = this.from;
      return;
    }
    const toLow = (low - start) / step;
    const toHigh = (high - start) / step;
    this.from = Math.max(this.from, Math.min(toLow, toHigh));
    this.to = Math.min(this.to, Math.max(toLow, toHigh));
  }

  private lay(): void {
    if (this.picture) this.signs.lay(this.picture, this.first * APART, APART, this.count);
  }

  /** `way`: pixels that the signs have crept since they began. */
  creep(way: number): void {
    this.signs.x = way % APART;
  }

  clear(): void {
    this.from = this.to = this.first = this.count = 0;
    this.lay();
    this.url = '';
    this.picture = null;
  }
}
