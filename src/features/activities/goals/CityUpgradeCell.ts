// Gifts for the levels of the palace.
import { register } from '#core/registry';
import { ActivityData } from '#data/activities/ActivityData';
import type { Entry } from '#data/activities/entries';
import { goalsOf } from '#data/activities/goals';
import { ActivityPage } from '#types/activities';
import { UI_CityUpgradeCell } from '#ui/bindings/ActivityRes';
import { activityPage, viewOf } from '../hubPages';
import { EventPage, type Frame } from '../parts/EventPage';
import { claimGoal, GoalList } from '../parts/GoalList';

/**
 * Draws a page with one list of goals. `upData` fills the frame from the entry and passes the
 * goals of its leaf to the `GoalList`, which was given `claimGoal` to fetch rewards. No goals are
 * kept here, so each `upData` shows the data as they are then.
 */
export class CityUpgradeCell extends EventPage<UI_CityUpgradeCell> {
  static {
    register('CityUpgradeCell', this);
  }

  private goals!: GoalList;

  override onInit(): void {
    this.goals = this.own(GoalList.on(this.view.awardList, claimGoal));
  }

  /**
   * Read from the view by `showFrame`; this page names no places for a period or the time left.
   */
  protected override get frame(): Frame {
    const { loadBg, loadIcon, ruleBtn } = this.view;
    return { picture: loadBg, sign: loadIcon, rules: ruleBtn };
  }

  upData(entry: Entry): void {
    this.showFrame(entry);
    this.goals.show(goalsOf(ActivityData.it().leafOf(entry.cfg)));
  }
}

activityPage(ActivityPage.CityUpgrade, { make: () => CityUpgradeCell.on(viewOf(UI_CityUpgradeCell)) });
