// Spreads work that can wait over the frames: one operation each.
import { TimerManager } from './TimerManager';

type Operation = () => void;

export class DelayOptManager {
  private static readonly instance = new DelayOptManager();
  private readonly waiting: Operation[] = [];

  static it(): DelayOptManager {
    return DelayOptManager.instance;
  }

  addDelayOptFunction<Args extends unknown[]>(target: object, fn: (...args: Args) => void, args: Args): void {
    this.waiting.push(() => fn.apply(target, args));
    // Only the entry that ends an empty list starts the timer; later ones share it.
    if (this.waiting.length === 1) TimerManager.it().doFrame(1, 0, this.runNext, this);
  }

  private runNext(): void {
    const operation = this.waiting.shift();
    // Stopped before the operation runs: one that adds another finds the list empty and starts the
    // timer anew, which a later stop would undo.
    if (this.waiting.length === 0) TimerManager.it().remove(this.runNext, this);
    operation?.();
  }
}
