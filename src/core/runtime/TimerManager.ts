// Timers in milliseconds and in frames, run once per frame before everything else of the game.
import { now, ticker } from '#engine/index';

type Callback = (elapsed: number) => unknown;

interface TimerHandler {
  countsFrames: boolean;
  /** Calls left; endless timers have Infinity. */
  left: number;
  delay: number;
  fn: Callback;
  owner: object;
  onComplete: (() => unknown) | null;
  completeOwner: object | null;
  /** Engine time or frame of the next call. */
  due: number;
  last: number;
  ended: boolean;
}

export class TimerManager {
  private static instance: TimerManager | null = null;
  private timers: TimerHandler[] = [];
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
    onComplete: (() => unknown) | null = null,
    completeOwner: object | null = null,
  ): void {
    this.create(false, delay, repeat, fn, owner, onComplete, completeOwner);
  }

  /** The same with the delay in frames. */
  doFrame(
    delay: number,
    repeat: number,
    fn: Callback,
    owner: object,
    onComplete: (() => unknown) | null = null,
    completeOwner: object | null = null,
  ): void {
    this.create(true, delay, repeat, fn, owner, onComplete, completeOwner);
  }

  private create(
    countsFrames: boolean,
    delay: number,
    repeat: number,
    fn: Callback,
    owner: object,
    onComplete: (() => unknown) | null,
    completeOwner: object | null,
  ): void {
    if (delay < 0 || repeat < 0) return;
    this.remove(fn, owner);
    this.timers.push({
      countsFrames,
      left: repeat || Infinity,
      delay,
      fn,
      owner,
      onComplete,
      completeOwner,
      due: delay + (countsFrames ? this.frame : this.time),
      last: this.time,
      ended: false,
    });
  }

  remove(fn: Callback, owner: object): void {
    for (const timer of this.timers) if (timer.fn === fn && timer.owner === owner) timer.ended = true;
  }

  removeAll(owner: object): void {
    for (const timer of this.timers) if (timer.owner === owner) timer.ended = true;
  }

  /** Scales the elapsed time that callbacks are told, not when they are called. */
  setTimeScale(factor: number): void {
    this.scale = factor;
  }

  get count(): number {
    return this.timers.reduce((count, timer) => count + (timer.ended ? 0 : 1), 0);
  }

  /** A late timer catches up by one call per frame. Timers made in a pass are visited in it. */
  private pass(): void {
    this.frame++;
    this.time = now();
    let hasEnded = false;
    for (let i = 0; i < this.timers.length; i++) {
      const timer = this.timers[i] as TimerHandler;
      if (!timer.ended && timer.due <= (timer.countsFrames ? this.frame : this.time)) this.call(timer);
      hasEnded ||= timer.ended;
    }
    if (hasEnded) this.timers = this.timers.filter((timer) => !timer.ended);
  }

  private call(timer: TimerHandler): void {
    try {
      timer.fn.call(timer.owner, (this.time - timer.last) * this.scale);
      if (timer.ended) return;
      timer.last = this.time;
      timer.due += timer.delay;
      if (--timer.left > 0) return;
      timer.ended = true;
      timer.onComplete?.call(timer.completeOwner);
    } catch (error) {
      console.error(error);
    }
  }
}
