// A figure that counts to its new value, so that players see what they gain and spend. The first value stands at once.
import { Ease, Tween } from '#engine/index';

/** ms */
const COUNTS = 600;

export class CountingNumber {
  /** On the screen. */
  private shown = Number.NaN;
  private wanted = Number.NaN;

  constructor(private readonly show: (value: number) => void) {}

  set(value: number): void {
    if (value === this.wanted) return;
    const isFirst = Number.isNaN(this.wanted);
    this.wanted = value;
    if (isFirst) {
      this.shown = value;
      this.show(value);
    } else
      Tween.get(this, { override: true, onChange: () => this.show(Math.round(this.shown)) }).to(
        { shown: value },
        COUNTS,
        Ease.sineOut,
      );
  }

  stop(): void {
    Tween.removeAll(this);
  }
}
