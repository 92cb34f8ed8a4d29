// Keeps downloads behind the game from taking the whole line: measures for a while, then allows a part of it.
import type { VersionRecord } from './records';

export class SpeedLimit {
  private measuring = false;
  private end = 0;
  private greatest = 0;

  constructor(private readonly limit: (value: number) => void) {}

  begin(): void {
    this.measuring = true;
    this.end = 0;
  }

  measure(value: number, { limitDownTime = 0, limitDownTimeAdds = 0 }: VersionRecord): void {
    if (!this.measuring || limitDownTime === 0) return;
    if (this.end === 0) {
      this.end = Date.now() + limitDownTime;
      return;
    }
    if (Date.now() < this.end) {
      this.greatest = Math.max(this.greatest, value);
      return;
    }
    this.measuring = false;
    const limit = this.greatest * limitDownTimeAdds;
    if (limit > 0) this.limit(limit);
  }
}
