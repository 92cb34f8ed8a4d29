// The part of a map around the screen in which things are ready. It moves on in steps: between them layers do nothing.
import type { MapCamera } from '../view/MapCamera';

/** Pixels of the map. */
const STEP = 240;
/** Around the screen; what stands below it reaches up into it. */
const MARGIN = 260;

export class Sight {
  left = 0;
  top = 0;
  right = 0;
  bottom = 0;

  /** Whether it has moved on. */
  follow({ x, y, scale, stageWidth, stageHeight }: MapCamera): boolean {
    const across = stageWidth / 2 / scale + MARGIN;
    const down = stageHeight / 2 / scale + MARGIN;
    const left = Math.floor((x - across) / STEP) * STEP;
    const top = Math.floor((y - down) / STEP) * STEP;
    const right = Math.ceil((x + across) / STEP) * STEP;
    const bottom = Math.ceil((y + down) / STEP) * STEP;
    if (left === this.left && top === this.top && right === this.right && bottom === this.bottom)
      return false;
    Object.assign(this, { left, top, right, bottom });
    return true;
  }

  has(x: number, y: number): boolean {
    return x >= this.left && x < this.right && y >= this.top && y < this.bottom;
  }

  forget(): void {
    this.left = this.top = this.right = this.bottom = 0;
  }
}
