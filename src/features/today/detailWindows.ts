// More about an activity of the calendar: when it begins, what it's about, and what it gives.
import { WEEKDAYS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from '#core/time/DateUtils';
import { getSortAwardList_4 } from '#data/items/awards';
import type { TodayActData } from '#data/records/TodayActData';
import { UI_CheckCalendarInfoWnd } from '#ui/bindings/HelpRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Fills one details view from a TodayActData record. All the work is in onInit of the abstract
 * Details; the two classes after it differ only in how they register the same view, so a change in
 * Details shows in both.
 */
const TITLE = 52410;
const REWARDS = 52411;
const ABOUT = 52408;
const BEGINS = 52409;

abstract class Details extends UIWindow<UI_CheckCalendarInfoWnd> {
  override onInit({ name, desc, startTime, awards }: TodayActData): void {
    const { nameStr, desStr_1, desStr_2, list } = this.view;
    this.frame.setTitle(LMgr.TN(TITLE));
    this.captions({ desStr_3: REWARDS });
    nameStr.text = name;
    desStr_2.text = LMgr.TN(ABOUT) + desc;
    // The record's time is in seconds and the formatter is given milliseconds. The day it returns
    // serves as an index into WEEKDAYS.
    const { month, days, day, hours, minute } = DateUtils.it().getFormatBySecond9(startTime * 1000);
    desStr_1.text = LMgr.Targs(BEGINS, month, days, LMgr.TN(WEEKDAYS[Number(day)]), hours, minute);
    list.setVirtual();
    // Only the Id is kept from each sorted award, and every icon gets the number 1, whatever
    // amount an entry may carry.
    this.rowsOf(list, CItemIcon, (icon, item: number) => {
      icon.isShowNum = true;
      icon.setConfigData(item, 1);
    })(getSortAwardList_4(awards).map(({ Id }) => Id));
  }
}

export class TodayActivityInfoPanel extends Details {
  static {
    this.register(UI_CheckCalendarInfoWnd, { name: 'TodayActivityInfoPanel' });
  }
}

/** Opened from the calendar's page. */
export class CheckCalendarInfoWnd extends Details {
  static {
    this.register(UI_CheckCalendarInfoWnd);
  }
}
