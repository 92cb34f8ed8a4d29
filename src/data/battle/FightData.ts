// What the planning of battles remembers from one time to the next.
import { storeOf } from '../stores';

/** How troops are sorted. */
export const enum TroopOrder {
  Count = 0,
  Level = 1,
  Speed = 2,
}

export class FightData {
  /** Whom the server has last told about, and how many troops they can lead. */
  heroes: readonly number[] = [];
  private capacity = 0;
  defaultSortType = TroopOrder.Level;
  /** The player is in battle: notices wait. */
  isDuplicateModel = false;

  static it(): FightData {
    return storeOf(FightData);
  }

  setPlanNumArr(heroes: readonly number[], capacity: number): void {
    this.heroes = heroes;
    this.capacity = Number(capacity) || 0;
  }

  getPlanNum(): number {
    return this.capacity;
  }
}
