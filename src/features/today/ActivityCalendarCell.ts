// The calendar as a page: what goes on each day of this week, small things and large ones.
import { CGame } from '#core/hub/CGame';
import { WEEKDAYS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { DateUtils } from '#core/time/DateUtils';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Time } from '#protocol/index';
import { e } from '#types/events';
import type { UI_ActivityCalendarWnd, UI_CalendarCell, UI_CalendarNumCell } from '#ui/bindings/HelpRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { type CalendarEntry, dayWatch, Tab, thisWeek, timetableOf } from './calendar';

/**
 * Draws a week of days, each with the entries that run on it under the chosen tab. request picks
 * the daily tab and asks for the calendar; the answer comes as e30001, is turned into entries and
 * kept. From then on refresh only filters what is held, so changing tabs needs no new request.
 * Data flows down from the page to a day cell and on to its small cells.
 */
const RULE = 10009;
const DATE = 52407;
const MORE = 52414;

export class ActivityCalendarCell extends UIComponent<UI_ActivityCalendarWnd> {
  static {
    register('ActivityCalendarCell', this);
  }

  /** Things that are shown of a day. */
  static readonly maxNum = 6;

  private entries: readonly CalendarEntry[] = [];
  private showDays!: ShowRows<Time>;

  override onInit(): void {
    const { view } = this;
    this.captions({
      desStr: 52402,
      desStr_2: 52403,
      desStr_3: 52404,
      dailyTabBtn: 52405,
      largeTabBtn: 52406,
    });
    const [note = ''] = LMgr.list(csvMgr.getDataById('Rule', RULE)?.Value ?? '');
    view.desStr_4.text = note;
    view.loadBg.url = 'calendar_bg_png';
    view.loadTitle.url = 'calendar_title_png';
    // Cuts a day to maxNum entries, as many as CalendarCell has small cells; a higher limit would
    // need more cells in the view.
    this.showDays = this.rowsOf(view.list, CalendarCell, (cell, day: Time) =>
      cell.show(day, this.on(day).slice(0, ActivityCalendarCell.maxNum)),
    );
  }

  protected override regEvent(): void {
    this.view.acType.onChange(this.refresh, this);
    this.listen(e.e30001, (calendar) => {
      this.entries = timetableOf(calendar);
      this.refresh();
    });
    // One watcher serves all the events below, and the calendar is asked for again only when it
    // reports a new day.
    const isNewDay = dayWatch();
    this.listen(e.e99999, () => isNewDay() && ActivityMgr.it().C2SActivityCalendar());
  }

  /** Begins with what goes on every day. */
  request(): void {
    this.view.acType.selectedIndex = Tab.Daily;
    ActivityMgr.it().C2SActivityCalendar();
  }

  private on(day: Time): CalendarEntry[] {
    const tab = this.view.acType.selectedIndex;
    return this.entries.filter((entry) => entry.tab === tab && entry.IsRun(day));
  }

  private refresh(): void {
    this.showDays(thisWeek());
  }
}

/**
 * Shows one day with its date, weekday and entries. Its six small cells are wrapped once and
 * refilled on each show.
 */
class CalendarCell extends UIComponent<UI_CalendarCell> {
  private cells: readonly CalendarNumCell[] = [];

  override onInit(): void {
    const { numCell_0, numCell_1, numCell_2, numCell_3, numCell_4, numCell_5 } = this.view;
    this.cells = [numCell_0, numCell_1, numCell_2, numCell_3, numCell_4, numCell_5].map((cell) =>
      this.own(CalendarNumCell.on(cell)),
    );
  }

  show(day: Time, entries: readonly CalendarEntry[]): void {
    const { desStr_0, chooseState, numState } = this.view;
    // Days are counted in seconds, while the formatter is given milliseconds.
    const { month, days, day: weekday } = DateUtils.it().getFormatBySecond9(day * 1000);
    // Taken out of its object, getZeroTime would lose its this, so the calls below pass CGame.time
    // back in.
    const { getZeroTime, serverTime } = CGame.time;
    // Comparing midnights makes any hour of the same day count as today.
    const isToday = getZeroTime.call(CGame.time, day) === getZeroTime.call(CGame.time, serverTime);
    desStr_0.text = `${LMgr.Targs(DATE, month, days)}\n${LMgr.TN(WEEKDAYS[Number(weekday)])}`;
    chooseState.isOn = isToday;
    // Page 0 serves both no entry and one; six entries give page 5.
    numState.selectedIndex = Math.max(0, entries.length - 1);
    // Places past the end get undefined, which clears what a reused cell showed before.
    for (const [place, cell] of this.cells.entries()) cell.show(entries[place], isToday);
  }
}

class CalendarNumCell extends UIComponent<UI_CalendarNumCell> {
  private entry: CalendarEntry | undefined;

  override onInit(): void {
    this.captions({ desStr_2: MORE });
  }

  protected override regEvent(): void {
    // Reads the entry at the time of the tap, so one handler serves every refill, and an empty
    // cell opens nothing.
    this.view.onClick(() => this.entry && CGame.ui.showPanel('CheckCalendarInfoWnd', this.entry), this);
  }

  show(entry: CalendarEntry | undefined, isToday: boolean): void {
    this.entry = entry;
    this.view.isData.isOn = entry !== undefined;
    this.view.chooseState.isOn = isToday;
    this.view.desStr.text = entry?.name ?? '';
  }
}
