// Gifts for logins; in the supply house, those of the day.
import { register } from '#core/registry';
import { ActivityData } from '#data/activities/ActivityData';
import type { Entry } from '#data/activities/entries';
import { goalsOf } from '#data/activities/goals';
import { ActivityPage } from '#types/activities';
import { UI_TotalLoginCell } from '#ui/bindings/ActivityRes';
import { activityPage, viewOf } from '../hubPages';
import { EventPage, type Frame } from '../parts/EventPage';
import { claimGoal, GoalList } from '../parts/GoalList';
import { claimGift, dailyGifts, giftLooks } from './dailyGifts';

/**
 * Serves two kinds of gifts with one list: the goals of an activity, or the gifts of the day when
 * onInit is given true. That flag picks the claim function and the looks once, and the source of
 * the rows at each upData, so the two choices have to agree.
 */
export class TotalLoginCell extends EventPage<UI_TotalLoginCell> {
  static {
    register('TotalLoginCell', this);
  }

  private rows!: GoalList;
  private isDaily = false;

  override onInit(isDaily = false): void {
    const { list, ruleBtn, tabType } = this.view;
    this.isDaily = isDaily;
    tabType.isOn = isDaily;
    ruleBtn.visible = false;
    this.rows = this.own(isDaily ? GoalList.on(list, claimGift, giftLooks) : GoalList.on(list, claimGoal));
  }

  /** Gifts of the day have no end. */
  protected override get frame(): Frame {
    const { loadBg, timeStr_0, timeStr_1 } = this.view;
    // Spreading false adds no fields, so the daily form hands over only the picture, without the
    // two time texts.
    return { picture: loadBg, ...(!this.isDaily && { period: timeStr_0, left: timeStr_1 }) };
  }

  upData(entry: Entry): void {
    this.showFrame(entry);
    this.rows.show(this.isDaily ? dailyGifts(entry.cfg) : goalsOf(ActivityData.it().leafOf(entry.cfg)));
  }
}

// The hub passes no flag, so its page shows goals; DailySignInWnd passes true.
activityPage(ActivityPage.Logins, { make: () => TotalLoginCell.on(viewOf(UI_TotalLoginCell)) });
