// The part of a map around the screen in which things are ready. It moves on in steps: between them layers do nothing.
import type { MapCamera } from '../view/MapCamera';

/** Pixels of the map between two looks. */
const STEP = 240;
/** What leaves the sight stays so many pixels longer: who drags to and fro finds it as it was. */
export const KEPT = 2 * STEP;
/** Grows and shrinks with the scale in steps, too. */
const GRAIN = 96;
/** How far things reach into the screen from beyond its edges: most stand high and wide above the left corner of their ground. */
const BEYOND = { left: 320, right: 140, top: 110, bottom: 290 } as const;

const inSteps = (size: number): number => Math.ceil(size / GRAIN) * GRAIN + STEP / 2;

export class Sight {
  left = 0;
  top = 0;
  right = 0;
  bottom = 0;

  /** Whether it has moved on. */
  follow({ x, y, scale, stageWidth, stageHeight }: MapCamera): boolean {
    const across = inSteps(stageWidth / 2 / scale);
    const down = inSteps(stageHeight / 2 / scale);
    const column = Math.round(x / STEP) * STEP;
    const row = Math.round(y / STEP) * STEP;
    const left = column - across - BEYOND.left;
    const top = row - down - BEYOND.top;
    const right = column + across + BEYOND.right;
    const bottom = row + down + BEYOND.bottom;
    if (left === this.left && top === this.top && right === this.right && bottom === this.bottom)
      return false;
    this.left = left;
    this.top = top;
    this.right = right;
    this.bottom = bottom;
    return true;
  }

  /** `more`: pixels by which something reaches farther than most. */
  has(x: number, y: number, more = 0): boolean {
    return x >= this.left - more && x < this.right + more && y >= this.top - more && y < this.bottom + more;
  }

  forget(): void {
    this.left = this.top = this.right = this.bottom = 0;
  }
}
