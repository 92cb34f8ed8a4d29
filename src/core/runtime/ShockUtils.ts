// Shakes the map or a picture for a moment, one thing at a time.
import { TimerManager } from './TimerManager';

type Offsets = readonly (readonly [x: number, y: number])[];
interface Shaken {
  x: number;
  y: number;
}

const enum Kind {
  MAP = 0,
  SPRITE = 1,
}

export class ShockUtils {
  static readonly MAP = Kind.MAP;
  static readonly SPRITE = Kind.SPRITE;
  private static readonly instance = new ShockUtils();

  readonly mapPoss: Offsets = [
    [0, 3],
    [0, 0],
    [0, -2],
  ];
  readonly spritePoss: Offsets = [
    [5, 0],
    [-5, 0],
    [5, 0],
  ];
  repeatCount = 0;
  private target: Shaken | null = null;
  private kind = Kind.MAP;
  private _rx = 0;
  private _ry = 0;
  private _shockCount = 0;

  static it(): ShockUtils {
    return ShockUtils.instance;
  }

  shock(kind: number = Kind.MAP, target: Shaken | null = null, passes = 3): void {
    // A second call during a shake is ignored, so the resting place isn't read from a target that
    // is already displaced.
    if (this.target) return;
    this.kind = kind;
    this.target = target;
    this.start(passes);
  }

  start(passes = 1): void {
    this.repeatCount = passes;
    this._shockCount = 0;
    if (!this.target) return;
    this._rx = this.target.x;
    this._ry = this.target.y;
    // Repeat 0 runs the timer without end; step itself stops it once the passes are used up.
    TimerManager.it().doFrame(1, 0, this.step, this);
  }

  private step(): void {
    const offsets = this.kind === Kind.MAP ? this.mapPoss : this.spritePoss;
    const offset = offsets[this._shockCount % offsets.length];
    // Three offsets and three passes move the target in nine frames; the tenth finds the count at
    // 9 and puts it back.
    if (!this.target || !offset || this._shockCount >= offsets.length * this.repeatCount) {
      this.stop();
      return;
    }
    this._shockCount++;
    this.place(...offset);
  }

  /** The map only moves up and down: the player may be scrolling it. */
  private place(dx: number, dy: number): void {
    if (!this.target) return;
    if (this.kind === Kind.SPRITE) this.target.x = this._rx + dx;
    // Offsets are added to the resting place, not to the present one, so they don't pile up.
    this.target.y = this._ry + dy;
  }

  stop(): void {
    // The target goes back to its resting place before it is let go, since place does nothing
    // without one.
    this.place(0, 0);
    this.target = null;
    TimerManager.it().remove(this.step, this);
  }

  destroy(): void {
    this.stop();
  }
}
