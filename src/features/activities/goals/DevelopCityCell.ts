// What a city grows by: lists of tasks that lead the way to where they are done.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ActivityData } from '#data/activities/ActivityData';
import type { Entry, Leaf } from '#data/activities/entries';
import { goalsOf } from '#data/activities/goals';
import { ActivityPage } from '#types/activities';
import { UI_DevelopCityCell } from '#ui/bindings/ActivityRes';
import { SecondTabButton } from '#ui/common/controls/TabButton';
import { activityPage, viewOf } from '../hubPages';
import { EventPage, type Frame } from '../parts/EventPage';
import { claimGoal, GoalList, taskLooks } from '../parts/GoalList';
import { TabRow } from '../parts/TabRow';

/**
 * Shows the task lists of one activity, a tab for each leaf. `upData` starts at the first tab and
 * the top of the list, while `upDataUI` redraws and leaves both where the player has them. Both go
 * through `draw`, as does a tap on a tab.
 */
export class DevelopCityCell extends EventPage<UI_DevelopCityCell> {
  static {
    register('DevelopCityCell', this);
  }

  private tabs!: TabRow;
  private goals!: GoalList;
  /** The first is 0, also from right to left. */
  private open = 0;

  override onInit(): void {
    const { tabList, awardList } = this.view;
    this.tabs = this.own(TabRow.on(tabList, SecondTabButton, (tab) => this.openTab(tab)));
    this.goals = this.own(GoalList.on(awardList, claimGoal, taskLooks));
  }

  protected override get frame(): Frame {
    const { loadBg, loadTitle, btnRule, timeDes, timeDes_2 } = this.view;
    return { picture: loadBg, sign: loadTitle, rules: btnRule, period: timeDes, left: timeDes_2 };
  }

  upData(entry: Entry): void {
    this.open = 0;
    this.upDataUI(entry);
    this.view.awardList.scrollToRow(0);
  }

  upDataUI(entry: Entry): void {
    this.showFrame(entry);
    this.draw();
  }

  private get leaves(): Leaf[] {
    // Empty until the page has an entry.
    if (!this.entry) return [];
    const { IsMain, UIMaxType, ActivityId, UIMinType } = this.entry.cfg;
    const lists = ActivityData.it().getUITypeTwoData(IsMain, UIMaxType, ActivityId, UIMinType) ?? {};
    // Sorted by `UIThreeType`, since a tab's number is the position in this array; in another
    // order the tabs would change places.
    return Object.values(lists).sort((a, b) => a.acData.cfg.UIThreeType - b.acData.cfg.UIThreeType);
  }

  private openTab(tab: number): void {
    this.open = tab;
    this.draw();
    // A new tab starts at its top and not where the last one was scrolled to.
    this.view.awardList.scrollToRow(0);
  }

  private draw(): void {
    // Read once, so that tabs and goals come from the same array and `open` means the same leaf in
    // both.
    const { leaves } = this;
    this.tabs.show(
      leaves.map(({ acData, rpData }) => ({
        title: LMgr.TC(acData.cfg.UIThreeTitle),
        hasNews: rpData.redState && rpData.redNum,
      })),
      this.open,
    );
    // Without leaves `leaves[0]` is undefined, and `goalsOf` is called with that.
    this.goals.show(goalsOf(leaves[this.open]));
  }
}

activityPage(ActivityPage.CityGrowth, { make: () => DevelopCityCell.on(viewOf(UI_DevelopCityCell)) });
