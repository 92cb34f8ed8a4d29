// A day above the list of what can be done: one of a server's first seven, or of this week.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from '#core/time/DateUtils';
import type { Time } from '#protocol/index';
import type { UI_BtnOpenDay } from '#ui/bindings/HelpRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { weekdayOf } from './calendar';

/** Pages of `Model`. */
const enum Look {
  Day = 0,
  Chosen = 1,
  Locked = 2,
  Weekday = 3,
  Today = 4,
}

const DAYS = [54733, 54734, 54735, 54771, 54772, 54773, 54774] as const;
/** From the first day of the week on: Monday, or Sunday in Arabic. */
const WEEKDAYS = [54775, 54776, 54777, 54778, 54779, 54780, 54781] as const;
const DATE = 52407;

/**
 * Shows one day in either of two ways, chosen anew on each draw by IsOpeenServerWeek. Both setters
 * redraw everything, so the date and the selection may be set in either order.
 */
export class TodayDayCell extends UIComponent<UI_BtnOpenDay> {
  index = 0;
  private time: Time = 0;
  private chosen = false;

  setDate(index: number, time: Time): void {
    this.index = index;
    this.time = time;
    this.draw();
  }

  get isSelected(): boolean {
    return this.chosen;
  }

  set isSelected(chosen: boolean) {
    this.chosen = chosen;
    this.draw();
  }

  get isUnlocked(): boolean {
    // Reads back the page that the last draw set, so it tells something only after setDate.
    // Weekdays are never drawn as locked.
    return this.view.Model.selectedIndex !== Look.Locked;
  }

  private draw(): void {
    if (App.U.IsOpeenServerWeek()) this.drawWeekday();
    else this.drawFirstDay();
  }

  private drawWeekday(): void {
    const { view, time, chosen } = this;
    const day = weekdayOf(time);
    const { month, days } = DateUtils.it().getFormatBySecond9(time * 1000);
    view.LoginDay.selectedIndex = 0;
    view.WeekDay.selectedIndex = day;
    // weekdayOf counts from 1, the list from 0: with weeks from Monday, a Wednesday is 3 and takes
    // the third caption.
    view.desStr_2.text = LMgr.TN(WEEKDAYS[day - 1]);
    view.txtDay.text = LMgr.Targs(DATE, month, days);
    view.Model.selectedIndex = chosen ? Look.Today : Look.Weekday;
  }

  private drawFirstDay(): void {
    const { view, time, chosen } = this;
    const { time: clock } = CGame;
    // Keeps the day within 1 to 7 so that a caption exists: 0 becomes 1, and 9 becomes 7.
    const day = Math.min(DAYS.length, Math.max(1, clock.getOpenDayByTime(time)));
    view.LoginDay.selectedIndex = day;
    view.WeekDay.selectedIndex = 0;
    view.desStr_0.text = view.desStr_1.text = LMgr.TN(DAYS[day - 1]);
    // Measured from the day's midnight, so today is open from its first second.
    const isLocked = clock.serverTime < clock.getZeroTime(time);
    // Locked comes before chosen: a selected day that has not come still looks locked.
    view.Model.selectedIndex = isLocked ? Look.Locked : chosen ? Look.Chosen : Look.Day;
  }
}
