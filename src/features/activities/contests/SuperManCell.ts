// Lists of tasks on one page, each with a tab of its own.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ActivityData } from '#data/activities/ActivityData';
import type { Entry, Leaf } from '#data/activities/entries';
import { goalsOf } from '#data/activities/goals';
import { ActivityPage } from '#types/activities';
import { UI_SuperMainCell } from '#ui/bindings/ActivityRes';
import { SecondTabButton } from '#ui/common/controls/TabButton';
import { activityPage, viewOf } from '../hubPages';
import { EventPage, type Frame } from '../parts/EventPage';
import { claimGoal, GoalList, notYet } from '../parts/GoalList';
import { TabRow } from '../parts/TabRow';

/**
 * The entry stands for a group of lists. The getter lists finds them, open says which one is
 * chosen, and draw shows a tab for each list but the goals of the chosen one alone.
 */
export class SuperManCell extends EventPage<UI_SuperMainCell> {
  static {
    register('SuperManCell', this);
  }

  private tabs!: TabRow;
  private goals!: GoalList;
  /**
   * An index into the sorted lists, not an id: if the lists change during an update, it may point
   * to another one.
   */
  private open = 0;

  override onInit(): void {
    this.goals = this.own(
      GoalList.on(this.view.awardList, claimGoal, {
        // A goal with jump 0 gets the button of notYet; one with a jump gets undefined here, so
        // notYet is not asked.
        button: (goal) => (goal.jump > 0 ? undefined : notYet(goal)),
      }),
    );
    this.tabs = this.own(TabRow.on(this.view.tabList, SecondTabButton, (index) => this.choose(index)));
  }

  protected override get frame(): Frame {
    const { loadBg, loadIcon, ruleBtn, desStr, overTimeDes } = this.view;
    return { picture: loadBg, sign: loadIcon, rules: ruleBtn, period: desStr, left: overTimeDes };
  }

  upData(entry: Entry): void {
    // A fresh opening starts with the first list, while upDataUI keeps the chosen one.
    this.open = 0;
    this.upDataUI(entry);
  }

  upDataUI(entry: Entry): void {
    this.showFrame(entry);
    this.draw();
  }

  private choose(index: number): void {
    this.open = index;
    // The lists share awardList, so a newly chosen one starts at its top.
    this.view.awardList.scrollToRow(0);
    this.draw();
  }

  /**
   * Finds the lists by four fields of the entry; no entry or no match gives an empty array.
   */
  private get lists(): readonly Leaf[] {
    if (!this.entry) return [];
    const { IsMain, UIMaxType, ActivityId, UIMinType } = this.entry.cfg;
    const lists = ActivityData.it().getUITypeTwoData(IsMain, UIMaxType, ActivityId, UIMinType) ?? {};
    const placeOf = ({ acData }: Leaf): number => acData.cfg.UIThreeType;
    // Object.values makes a new array, so sorting does not disturb the stored data. Places compare
    // as numbers: 2 comes before 10.
    return Object.values(lists).sort((a, b) => placeOf(a) - placeOf(b));
  }

  private draw(): void {
    // Taken once, since the getter gathers and sorts at each read; tabs and goals then use the
    // same order, and open means the same list in both.
    const { lists, open } = this;
    this.tabs.show(
      lists.map(({ acData: { cfg }, rpData }) => ({
        title: LMgr.TC(cfg.UIThreeTitle),
        hasNews: rpData.redNum,
      })),
      open,
    );
    this.goals.show(goalsOf(lists[open]));
  }
}

activityPage(ActivityPage.SuperMan, { make: () => SuperManCell.on(viewOf(UI_SuperMainCell)) });
