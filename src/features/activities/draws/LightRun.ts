// A light that goes from one prize to the next until it rests on what was won. Slow frames don't hold it up.
import { TimerManager } from '#core/runtime/TimerManager';
import { now } from '#engine/index';

/** The light comes to a prize after so many ms. */
export interface Step {
  readonly slot: number;
  readonly wait: number;
}

export class LightRun {
  private way: readonly Step[] = [];
  private at = 0;
  /** When the light should come to the next prize. */
  private due = 0;

  constructor(
    private readonly light: (slot: number) => void,
    private readonly onRest: () => void,
  ) {}

  start(way: readonly Step[]): void {
    this.stop();
    this.way = way;
    this.at = 0;
    this.due = now();
    this.next();
  }

  /** Wherever it is: it doesn't come to rest any more. */
  stop(): void {
    TimerManager.it().removeAll(this);
  }

  private next(): void {
    const step = this.way[this.at];
    if (!step) {
      this.onRest();
      return;
    }
    this.due += step.wait;
    TimerManager.it().doTimer(Math.max(0, this.due - now()), 1, this.step, this);
  }

  private step(): void {
    let step = this.way[this.at++];
    for (let next = this.way[this.at]; next && this.due + next.wait <= now(); next = this.way[this.at]) {
      this.due += next.wait;
      step = next;
      this.at++;
    }
    if (step) this.light(step.slot);
    this.next();
  }
}
