// Counters that begin again every day.
import type { ById, ResetData as Counter, Reset } from '#protocol/index';

export class ResetData {
  /** `counters` is the player record's own map and is written in place. */
  constructor(private readonly counters: ById<Counter> = {}) {}

  getData(type: Reset): Counter | null {
    return this.counters[type] ?? null;
  }

  setData(type: Reset, counter: Counter): void {
    this.counters[type] = counter;
  }
}
