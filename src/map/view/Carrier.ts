// Lets something on a map follow the finger that holds it. Near the edge of the screen the map moves along.
import type { MapCamera } from './MapCamera';

/** Pixels of the map a millisecond. */
const SCROLL = 0.27;
/** Share of the screen at each edge. */
const EDGE = 0.2;

/** -1, 0 or 1: towards an edge, only when the finger has come from the other side. */
function pull(from: number, to: number, size: number): number {
  if (to > from && to >= size * (1 - EDGE)) return 1;
  return to < from && to <= size * EDGE ? -1 : 0;
}

export class Carrier {
  private startX = 0;
  private startY = 0;
  /** From the finger to what it holds, in pixels of the map. */
  private asideX = 0;
  private asideY = 0;

  constructor(private readonly camera: MapCamera) {}

  /** The finger has gone down on it. */
  hold(held: { x: number; y: number }, x: number, y: number): void {
    this.startX = x;
    this.startY = y;
    this.asideX = held.x - this.camera.toMapX(x);
    this.asideY = held.y - this.camera.toMapY(y);
  }

  carry(held: { x: number; y: number }, x: number, y: number, elapsed: number): void {
    const { camera, startX, startY } = this;
    const way = SCROLL * elapsed * camera.scale;
    const across = pull(startX, x, camera.stageWidth);
    const down = pull(startY, y, camera.stageHeight);
    if (across !== 0 || down !== 0) camera.pan(-across * way, -down * way);
    held.x = camera.toMapX(x) + this.asideX;
    held.y = camera.toMapY(y) + this.asideY;
  }
}
