// The player's divine beasts.
import type { GodBeast } from '#protocol/index';

/**
 * Lock 1 means unlocked; without any data they count as locked.
 */
export class GodBeastData {
  constructor(private readonly beasts: GodBeast | undefined) {}

  get IsUnLocked(): boolean {
    return this.beasts?.Lock === 1;
  }
}
