// Messages about weekly, monthly and lifelong cards.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair, RechType } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { manager } from '../manager';
import { showAwards } from '../tell';

/** The day's gift of a card that runs. */
const WAITS = 1;

/**
 * The message handlers below call this only after they have written their values to `App.P`, so
 * whoever reads the getters because of these events finds the new state.
 */
export function tellWelfare(tab: ActivityTab): void {
  CGame.dispatchEvent(e.e51000, tab, true);
  CGame.dispatchEvent(e.e10020);
}

export const WelfareMgr = manager(
  'WelfareMgr',
  {
    S2C_WeekTime({ WeekTime = 0, WeekDayAward = 0 }) {
      App.P.setWeekTime(WeekTime);
      App.P.setWeekDayAward(WeekDayAward);
      tellWelfare(ActivityTab.weekCard);
      CGame.dispatchEvent(e.e51003);
    },
    S2C_NMonthTime({ MonthTime = 0, MonthDayAward = 0 }) {
      App.P.setMonthTime(MonthTime);
      App.P.setMonthDayAward(MonthDayAward);
      tellWelfare(ActivityTab.weekCard);
    },
    S2C_NLifeTime({ LifeTime = 0, LifeDayAward = 0 }) {
      App.P.setLifeCardTime(LifeTime);
      App.P.setLifeCardDayAward(LifeDayAward);
      tellWelfare(ActivityTab.LifeCard);
    },
    // Members that the message leaves out fall back to 0 or an empty list, and these are stored as
    // well, so each message replaces the earlier state of this card completely.
    S2C_NWeekSTime({ WeekSTime = 0, WeekSAward = [], WeekSDayAward = 0 }) {
      App.P.setWeekSTime(WeekSTime);
      App.P.setWeekSAward(WeekSAward);
      App.P.setWeekSDayAward(WeekSDayAward);
      tellWelfare(ActivityTab.MakeWeek);
    },
    S2C_PriDay({ Ret, RechargeType = 0 }) {
      // The message names only the type of card, so its gift is looked up in the table. Any `Ret`
      // but 1, a table that isn't there or a type without a row leaves `row` falsy, and nothing is
      // shown.
      const row = Ret === 1 && csvMgr.getCsvData('Privileges')?.[RechargeType];
      if (row) showAwards(listCell<ItemPair>(row.Gift));
    },
    S2C_WeekSAwardDay({ Ret }) {
      // This handler reads nothing but `Ret`, so it shows the list that the last `S2C_NWeekSTime`
      // stored.
      if (Ret === 1) showAwards(App.P.getWeekSAward());
    },
  },
  {
    get WeekCardGetRP(): boolean {
      // A mark of 2, which `cardOf` reads as taken today, gives false here just as 0 does.
      return App.P.getWeekTime() > 0 && App.P.getWeekDayAward() === WAITS;
    },
    get MonthCardGetRP(): boolean {
      return App.P.getMonthTime() > 0 && App.P.getMonthDayAward() === WAITS;
    },
    get LifeCardGetRP(): boolean {
      return App.P.getLifeCardTime() > 0 && App.P.getLifeCardDayAward() === WAITS;
    },
    C2SPriDay: (RechargeType: RechType) => Net.ask('C2S_PriDay', { RechargeType }),
    C2SWeekSAwardDay: () => Net.ask('C2S_WeekSAwardDay', {}),
  },
);
