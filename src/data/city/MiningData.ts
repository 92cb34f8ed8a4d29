// The mine and its daily games.
import type { ItemPair, Time } from '#protocol/index';

export class MiningData {
  /** The player's setting: the game is chosen for him. */
  IsAutoSelectedFullGame = false;

  constructor(
    readonly startTime: Time = 0,
    readonly found: readonly ItemPair[] = [],
    private played = 0,
  ) {}

  getMiningGameCount(): number {
    return this.played;
  }

  upateMiningGameCount(played: number): void {
    this.played = played;
  }
}
