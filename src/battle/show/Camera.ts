// Which part of the battle map is seen. It glides in the battle's own time.
import { Consts } from '../field/Consts';

interface Place {
  readonly x: number;
  readonly y: number;
}

/** Never beyond the edges of the map. */
const within = (at: number, half: number, size: number): number =>
  Math.min(Math.max(at, half), Math.max(size - half, size / 2));

/**
 * Starts and ends gently: a quarter of the time covers about 0.16 of the way, half the time
 * exactly half.
 */
const smooth = (t: number): number => t * t * (3 - 2 * t);

/**
 * Holds the middle of the visible part, in units of the map.
 */
export class Camera {
  x: number = Consts.MAP_W / 2;
  y: number = Consts.MAP_H / 2;
  private glide: {
    fromX: number;
    fromY: number;
    to: Place;
    ms: number;
    elapsed: number;
    done?: () => void;
  } | null = null;

  constructor(private readonly stage: { readonly stageWidth: number; readonly stageHeight: number }) {}

  /**
   * A stage 1000 wide at scale 2 shows 500 of the map, so x stays at least 250 from each side.
   * Where the map is smaller than the view, its middle is taken. A glide under way overwrites this
   * at its next update.
   */
  setPos(x: number, y: number, scale = 1): void {
    this.x = within(x, this.stage.stageWidth / 2 / scale, Consts.MAP_W);
    this.y = within(y, this.stage.stageHeight / 2 / scale, Consts.MAP_H);
  }

  /**
   * Replaces a glide under way, whose `done` is then not called. The target is copied, so later
   * changes to `to` have no effect.
   */
  moveTo(to: Place, ms: number, done?: () => void): void {
    this.glide = {
      fromX: this.x,
      fromY: this.y,
      to: { x: to.x, y: to.y },
      ms,
      elapsed: 0,
      ...(done && { done }),
    };
  }

  update(ms: number): void {
    const { glide } = this;
    if (!glide) return;
    glide.elapsed += ms;
    const share = smooth(Math.min(1, glide.elapsed / glide.ms));
    this.x = glide.fromX + (glide.to.x - glide.fromX) * share;
    this.y = glide.fromY + (glide.to.y - glide.fromY) * share;
    if (glide.elapsed < glide.ms) return;
    // Cleared before the call, so that `done` can start the next glide without losing it.
    this.glide = null;
    glide.done?.();
  }

  /** The finger takes over. */
  stop(): void {
    // Leaves the camera where it is, and `done` is not called.
    this.glide = null;
  }
}
