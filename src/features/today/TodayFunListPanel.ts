// What to do today: in a server's first week the functions of each day, later the activities of this week.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { TodayActData } from '#data/records/TodayActData';
import type { Time } from '#protocol/index';
import { e } from '#types/events';
import { UI_TodayFunListPanel } from '#ui/bindings/HelpRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { dayWatch, entriesOf, firstDays, thisWeek, weekdayOf } from './calendar';
import { TodayDayCell } from './TodayDayCell';
import { TodayFunCell } from './TodayFunCell';

/** A function's number, or an activity. */
type Entry = number | TodayActData;

/**
 * Shows a row of days and, below it, the entries of the chosen one. isWeek decides nearly
 * everything: which days are listed, whether a day can be chosen, and whether the entries are
 * activities from the server or function numbers from a table. beginDay settles that mode, begin
 * picks today, and refresh fills the list.
 */
export class TodayFunListPanel extends UIWindow<UI_TodayFunListPanel> {
  static {
    this.register(UI_TodayFunListPanel, { closedBy: ['btnClose'] });
  }

  private isWeek = false;
  private days: readonly Time[] = [];
  private chosen = 0;
  private activities: readonly TodayActData[] = [];
  private showDays!: ShowRows<Time>;
  private showEntries!: ShowRows<Entry>;

  override onInit(): void {
    const { view } = this;
    view.adLoader.url = 'todayBg_01_png';
    view.imgNone.url = 'today_none_png';
    // chosen is read while a cell is drawn, so after each change of it showDays has to run again
    // to move the selection.
    this.showDays = this.rowsOf(view.lstDay, TodayDayCell, (cell, time, index) => {
      cell.viewName = `todayDayCell_${index}`;
      cell.setDate(index, time);
      cell.isSelected = index === this.chosen;
    });
    view.lstFun.setVirtual();
    this.showEntries = this.rowsOf(view.lstFun, TodayFunCell, (cell, entry, index) => {
      cell.viewName = `todayFunCell_${index}`;
      if (typeof entry === 'number') cell.setFunData(entry);
      else cell.setActivityData(entry);
    });
    this.beginDay();
  }

  protected override regEvent(): void {
    const { lstDay } = this.view;
    lstDay.onRowClick((_, index) => this.choose(index), this);
    // The answer may come well after the window was drawn, so the days and the list are set up
    // once more with it.
    this.listen(e.e30001, (calendar) => {
      this.activities = entriesOf(calendar);
      this.begin();
    });
    const isNewDay = dayWatch();
    this.listen(e.e99999, () => isNewDay() && this.beginDay());
  }

  /** The first week may be over with it. */
  private beginDay(): void {
    this.isWeek = App.U.IsOpeenServerWeek();
    this.view.titleLoader.url = this.isWeek ? 'todayTitle_02_png' : 'todayTitle_01_png';
    // Doesn't wait for the answer: begin draws right away with the activities held so far.
    if (this.isWeek) ActivityMgr.it().C2SActivityCalendar();
    this.begin();
  }

  /** With today. */
  private begin(): void {
    const { serverTime } = CGame.time;
    const midnight = (time: Time): Time => CGame.time.getZeroTime(time);
    this.days = this.isWeek ? thisWeek() : firstDays();
    // Gives a place from 0. In a week, day 3 stands at place 2; among the first days the one with
    // the same midnight as the server's clock is sought.
    const today = this.isWeek
      ? weekdayOf(serverTime) - 1
      : this.days.findIndex((day) => midnight(day) === midnight(serverTime));
    // If none of the first days is today, the search gives -1 and the former choice stays.
    if (today >= 0) this.chosen = today;
    this.showDays(this.days);
    this.refresh();
  }

  /** Of a week only today can be seen; of the first days those that have come. */
  private choose(index: number): void {
    const begins = CGame.time.getZeroTime(this.days[index] ?? 0);
    if (this.isWeek || CGame.time.serverTime < begins) return;
    this.chosen = index;
    this.showDays(this.days);
    this.refresh();
  }

  private refresh(): void {
    const { IsNone, lstFun } = this.view;
    // A week's activities are filtered by the chosen day. The table of the first days counts from
    // 1, so place 0 reads row 1.
    const entries = this.isWeek
      ? this.activities.filter((activity) => activity.IsRun(this.days[this.chosen] ?? 0))
      : listCell<number>(csvMgr.getDataById('TodayFunUI', this.chosen + 1)?.View);
    IsNone.isOn = entries.length === 0;
    this.showEntries(entries);
    // An empty list has no row 0 to scroll to.
    if (entries.length > 0) lstFun.scrollToRow(0);
  }
}
