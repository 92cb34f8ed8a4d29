// Timers in milliseconds and in frames, run once per frame before everything else of the game.
import { now, ticker } from '#engine/index';
import { type Bound, LiveList } from './LiveList';

type Callback = (elapsed: number) => unknown;
type Complete = () => unknown;

interface TimerHandler extends Bound {
  readonly countsFrames: boolean;
  readonly delay: number;
  readonly complete: Complete | null;
  readonly completeOwner: object | null;
  /** Calls left; endless timers have Infinity. */
  left: number;
  /** Engine time or frame of the next call. */
  due: number;
  /** Engine time of the last call. */
  last: number;
  /** The frame in which it was made: its first turn comes later, or one that renews itself would never let go. */
  readonly made: number;
}

export class TimerManager {
  private static instance: TimerManager | null = null;
  private readonly timers = new LiveList<TimerHandler>();
  private time = now();
  private frame = 0;
  private scale = 1;

  static it(): TimerManager {
    if (!TimerManager.instance) {
      TimerManager.instance = new TimerManager();
      ticker.add(TimerManager.instance.pass, TimerManager.instance);
    }
    return TimerManager.instance;
  }

  /** Calls `fn` every `delay` ms, `repeat` times or without end (0). There is one timer per function and owner. */
  doTimer(
    delay: number,
    repeat: number,
    fn: Callback,
    owner: object,
    complete: Complete | null = null,
    completeOwner: object | null = null,
  ): void {
    this.create(false, delay, repeat, fn, owner, complete, completeOwner);
  }

  /** The same with the delay in frames. */
  doFrame(
    delay: number,
    repeat: number,
    fn: Callback,
    owner: object,
    complete: Complete | null = null,
    completeOwner: object | null = null,
  ): void {
    this.create(true, delay, repeat, fn, owner, complete, completeOwner);
  }

  private create(
    countsFrames: boolean,
    delay: number,
    repeat: number,
    fn: Callback,
    owner: object,
    complete: Complete | null,
    completeOwner: object | null,
  ): void {
    if (delay < 0 || repeat < 0) return;
    this.remove(fn, owner);
    const due = delay + (countsFrames ? this.frame : this.time);
    const left = repeat || Infinity;
    const last = this.time;
    this.timers.add({
      countsFrames,
      delay,
      fn,
      owner,
      complete,
      completeOwner,
      left,
      due,
      last,
      made: this.frame,
      removed: false,
    });
  }

  remove(fn: Callback, owner: object): void {
    this.timers.remove(fn, owner);
  }

  removeAll(owner: object): void {
    this.timers.remove(null, owner);
  }

  /** Scales the elapsed time that callbacks are told, not when they are called. */
  setTimeScale(factor: number): void {
    this.scale = factor;
  }

  get count(): number {
    return this.timers.length;
  }

  private pass(): void {
    this.frame++;
    this.time = now();
    this.timers.walk(this.visit, null);
  }

  /** A late timer catches up by one call per frame. */
  private readonly visit = (timer: TimerHandler): void => {
    const now = timer.countsFrames ? this.frame : this.time;
    if (timer.due > now || timer.made === this.frame) return;
    const elapsed = (this.time - timer.last) * this.scale;
    timer.last = this.time;
    timer.due += timer.delay;
    timer.left--;
    try {
      timer.fn.call(timer.owner, elapsed);
    } finally {
      if (timer.left === 0 && !timer.removed) this.finish(timer);
    }
  };

  private finish(timer: TimerHandler): void {
    timer.removed = true;
    timer.complete?.call(timer.completeOwner);
  }
}
