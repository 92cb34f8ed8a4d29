// The player's power and battle statistics.
import type { Power } from '#protocol/index';
import { changed } from '../counted';

export class PowerData {
  constructor(private power: Power | undefined) {}

  getPower(): Power | undefined {
    return this.power;
  }

  setPower(power: Power): void {
    this.power = power;
    changed('player');
  }
}
