// What the planning of battles remembers from one time to the next.
import { storeOf } from '../stores';

/** How troops are sorted. */
export const enum TroopOrder {
  Count = 0,
  Level = 1,
  Speed = 2,
}

export class FightData {
  /** The troops that the chosen heroes can lead. */
  private capacity = 0;
  defaultSortType = TroopOrder.Level;
  /** The player is in battle: notices wait. */
  isDuplicateModel = false;

  static it(): FightData {
    return storeOf(FightData);
  }

  setPlanNumArr(capacity: number): void {
    this.capacity = Number(capacity) || 0;
  }

  getPlanNum(): number {
    return this.capacity;
  }
}
