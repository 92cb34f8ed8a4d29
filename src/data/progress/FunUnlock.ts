// Switches that the server sets for the player.
import { register } from '#core/registry';
import { fromRecord } from '../player/fromRecord';
import { storeOf } from '../stores';

export class FunUnlock {
  static {
    register('FunUnlock', this);
    fromRecord(({ FuncUnlock }) => FunUnlock.it().updateFunList(FuncUnlock));
  }

  private readonly switches: number[] = [];

  static it(): FunUnlock {
    return storeOf(FunUnlock);
  }

  /** Switches beyond the list keep their value. */
  updateFunList(values: readonly number[] = []): void {
    for (const [index, value] of values.entries()) this.setFunInfo(index, value);
  }

  setFunInfo(index: number, value: number): void {
    this.switches[index] = value;
  }

  IsFunOpen(index: number): boolean {
    return (this.switches[index] ?? 0) !== 0;
  }
}
