// Offers that count what the player recharges in a day.
import type { DayRechargeState } from '#protocol/index';

export class LimitRechargeData {
  constructor(readonly state: DayRechargeState | undefined) {}
}
