// Counters that begin again every day, with limits that rise with the VIP level.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ById, ResetData as Counter, ItemPair, Reset } from '#protocol/index';

export class ResetData {
  /** `counters` is the player record's own map and is written in place. */
  constructor(private readonly counters: ById<Counter> = {}) {}

  getData(type: Reset): Counter | null {
    return this.counters[type] ?? null;
  }

  setData(type: Reset, counter: Counter): void {
    this.counters[type] = counter;
  }

  getMaxNum(type: Reset): number {
    return limitOf(type, 'Num');
  }

  getCanUseNum(type: Reset): number {
    const { Num = 0, Unum = 0 } = this.getData(type) ?? {};
    return this.getMaxNum(type) - Num + Unum;
  }

  getCanBuyNum(type: Reset): number {
    return limitOf(type, 'BuyNum') - (this.getData(type)?.Bnum ?? 0);
  }

  getBuyCost(type: Reset): readonly ItemPair[] {
    return listCell(csvMgr.getDataById('reset', type)?.Cost);
  }
}

/** Without VIP the first level's limits hold. */
const limitOf = (type: Reset, column: 'Num' | 'BuyNum'): number =>
  listCell<number>(csvMgr.getDataById('reset', type)?.[column])[Math.max(1, App.P.getVip()) - 1] ?? 0;
