// Ticks at an interval, a number of times or without end (repeat 0).
import { CallList } from './CallList';
import { now } from './clock';
import { scheduleAt, unschedule } from './schedule';

export class Timer {
  private readonly ticks = new CallList();
  private readonly ends = new CallList();
  private waiting: number | null = null;
  private due = 0;
  private count = 0;

  constructor(
    public delay: number,
    public repeat = 0,
  ) {}

  get running(): boolean {
    return this.waiting !== null;
  }

  /** Ticks since the start or the last reset. */
  get currentCount(): number {
    return this.count;
  }

  onTick(fn: () => void, owner?: object): this {
    this.ticks.add(fn, owner);
    return this;
  }

  onComplete(fn: () => void, owner?: object): this {
    this.ends.add(fn, owner);
    return this;
  }

  start(): void {
    if (this.running) return;
    this.due = now();
    this.wait();
  }

  /** Counts from when the last tick was due, so that a minute of seconds is a minute; missed ticks are dropped. */
  private wait(): void {
    this.due = Math.max(this.due + this.delay, now());
    this.waiting = scheduleAt(this.due, this.tick);
  }

  private readonly tick = (): void => {
    this.count++;
    const done = this.repeat > 0 && this.count >= this.repeat;
    if (done) this.waiting = null;
    else this.wait();
    this.ticks.run();
    if (done) this.ends.run();
  };

  stop(): void {
    if (this.waiting !== null) unschedule(this.waiting);
    this.waiting = null;
  }

  reset(): void {
    this.stop();
    this.count = 0;
  }
}
