// Gifts for logging in on the first seven days.
import { register } from '#core/registry';
import { AwardStatu, type GrandLogs } from '#protocol/index';
import { fromRecord } from '../player/fromRecord';
import { storeOf } from '../stores';

const LAST = 7;

export class GrandLoginData {
  static {
    register('GrandLoginData', this);
    fromRecord(({ GrandLogs }) => GrandLoginData.it().initData(GrandLogs));
  }

  private days: NonNullable<GrandLogs['AwardList']> = [];
  /** The last day whose gift was taken. */
  private taken = 0;
  loginDay = 0;

  static it(): GrandLoginData {
    return storeOf(GrandLoginData);
  }

  initData(logs: GrandLogs | undefined): void {
    // A record without these logs leaves the earlier list and last day as they were.
    if (!logs) return;
    this.days = logs.AwardList ?? [];
    this.taken = logs.LastDay;
  }

  updateLoginDay(day: number): void {
    this.loginDay = day;
  }

  private stateOf(day: number): AwardStatu | undefined {
    return this.days.find(({ Day }) => Day === day)?.Statu;
  }

  /**
   * A day that the list lacks counts as running, so every day is locked until a list has come. Day
   * 1 may be locked here and still pass `IsCanGetReward` while nothing has been taken.
   */
  IsLocked(day: number): boolean {
    return (this.stateOf(day) ?? AwardStatu.Running) === AwardStatu.Running;
  }

  IsComplete(day: number): boolean {
    return this.stateOf(day) === AwardStatu.Claimed;
  }

  /** The first gift waits whatever the list says. */
  IsCanGetReward(day: number): boolean {
    return this.stateOf(day) === AwardStatu.Claimable || (this.taken === 0 && day === 1);
  }

  /**
   * Goes by the last day taken alone, not by the states in the list: 6 still shows the window, 7
   * no longer does.
   */
  IsCanShowServerGiftWnd(): boolean {
    return this.taken < LAST;
  }

  IsTodayHasReward(): boolean {
    const next = this.taken + 1;
    if (this.taken >= LAST || this.IsComplete(next)) return false;
    const before = Array.from({ length: this.taken }, (_, day) => day);
    return [next, ...before].some((day) => this.IsCanGetReward(day));
  }

  /**
   * Moves on to the next day only if its gift can be had: after day 2 it gives 3 when that is
   * claimable, else 2. With nothing taken it gives 1.
   */
  getLastRewardDay(): number {
    return this.IsCanGetReward(this.taken + 1) ? this.taken + 1 : this.taken;
  }
}
