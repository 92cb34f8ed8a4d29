// The gift for the first recharge: one a day from then on.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Recharge2, Time } from '#protocol/index';
import { storeOf } from '../stores';

const DAY = 86_400;

export class FirstRechargeData {
  static {
    register('FirstRechargeData', this);
  }

  private record: Partial<Recharge2> = {};

  static it(): FirstRechargeData {
    return storeOf(FirstRechargeData);
  }

  syncRechargeInfo(record: Recharge2 | undefined): void {
    if (record) this.record = record;
  }

  /** This day's gift was taken. */
  syncGiftStatue(day: number): void {
    if (day < this.gifts.length) this.gifts[day] = 1;
  }

  private get gifts(): number[] {
    return this.record.Gift ?? [];
  }

  private get days(): number[] {
    return (csvMgr.getCsvDataArray('Recharge2') ?? []).map(({ Id }) => Id);
  }

  IsRecharged(): boolean {
    return (this.record.Time ?? 0) > 0;
  }

  IsComplete(day: number): boolean {
    return this.gifts[day] === 1;
  }

  /** The first on the day of the recharge, the next on the day after. */
  IsCanGetReward(day: number): boolean {
    if (!this.IsRecharged() || day >= this.gifts.length || this.IsComplete(day)) return false;
    const { time } = CGame;
    return time.serverTime >= time.getZeroTime(this.record.Time ?? 0) + day * DAY;
  }

  IsTodayGetReward(): boolean {
    return this.days.some((day) => this.IsCanGetReward(day));
  }

  /** Until all are taken; before the tables have come, too. */
  IsCanShowIcon(): boolean {
    return !csvMgr.hasData('Recharge2') || this.days.some((day) => !this.IsComplete(day));
  }

  /** Until when the offer is prolonged. */
  getExtendTime(): Time {
    return this.record.NTime ?? 0;
  }

  IsDoubleReward(): boolean {
    return (this.record.State ?? 0) > 0;
  }
}
