// What the planning of battles remembers from one time to the next.
import { fromRecord } from '../player/fromRecord';
import { storeOf } from '../stores';

/** How troops are sorted. */
export const enum TroopOrder {
  Count = 0,
  Level = 1,
  Speed = 2,
}

export class FightData {
  static {
    // What was asked before the line broke isn't answered any more.
    fromRecord(() => {
      FightData.it().asked = 0;
    });
  }

  /** Whom the server has last told about, and how many troops they can lead. */
  heroes: readonly number[] = [];
  private capacity = 0;
  /** Answers about it that are still to come, also to plans that have closed. */
  asked = 0;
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

  countAnswer(): void {
    this.asked = Math.max(0, this.asked - 1);
  }
}
