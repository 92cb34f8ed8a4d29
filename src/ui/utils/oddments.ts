// Small conversions of values that several windows show.
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';

export const oddments = {
  /** Tells the console when an activity is missing. */
  getActivitySwitchCfg(id: number): Row<'ActivitySwitch'> | null {
    const row = csvMgr.getCsvData('ActivitySwitch')?.[id] ?? null;
    if (!row) console.warn(`没有这个活动id:${id}`);
    return row;
  },

  /** One kind of recharge activity counts in hundredths. */
  getSortMoney: (amount: number): number => amount / 100,

  /** Row of a cost table with one row for each quality from 1 to 4. */
  getHeroBFQualityIdx: (quality: number): number => Math.min(4, Math.max(1, quality)) - 1,
};
