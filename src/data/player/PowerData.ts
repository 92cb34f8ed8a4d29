// The player's power and battle statistics.
import type { Power } from '#protocol/index';

export class PowerData {
  constructor(private power: Power | undefined) {}

  getPower(): Power | undefined {
    return this.power;
  }

  setPower(power: Power): void {
    this.power = power;
  }
}
