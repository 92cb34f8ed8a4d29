// The tasks: of the story, the main ones and those of the day.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_TaskWnd } from '#ui/bindings/TaskRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { UIWindow } from '#ui/framework/UIWindow';
import { TaskPage } from './pages';
import { TaskDailyPage } from './TaskDailyPage';
import { TaskPlotInfoPage } from './TaskPlotInfoPage';
import { TaskThreadPage } from './TaskThreadPage';

/**
 * Holds three pages behind three tabs and shows one at a time. A page's number is the shared key:
 * it indexes these captions, the tabs, the pages and the PageIndex controller, so their orders
 * must agree. A tap on a tab goes through choose, which may refuse the change, and then showPage
 * fills the page and renews the red marks. Task events renew only the marks.
 */
const TABS = [23150, 23151, 23152] as const;
/** What must have been unlocked for a page. */
const NEEDS: { readonly [Page in TaskPage]?: FunOpenType } = {
  [TaskPage.Main]: FunOpenType.TYPE_1036,
  [TaskPage.Daily]: FunOpenType.TYPE_1037,
};

export class TaskWnd extends UIWindow<UI_TaskWnd> {
  static {
    this.register(UI_TaskWnd, { title: 30044, coversMap: true });
  }

  private page = TaskPage.Story;
  private pages: { showPage(): void }[] = [];
  private tabs: TabButton[] = [];

  override onInit(page = TaskPage.Story): void {
    const { subPlotInfo, subThreadPage, subDailyPage, btnPage1, btnPage2, btnPage3 } = this.view;
    // The order is that of TaskPage: story 0, main 1, daily 2.
    this.pages = [
      this.own(TaskPlotInfoPage.on(subPlotInfo)),
      this.own(TaskThreadPage.on(subThreadPage)),
      this.own(TaskDailyPage.on(subDailyPage)),
    ];
    this.tabs = [btnPage1, btnPage2, btnPage3].map((button) => this.own(TabButton.on(button)));
    for (const [place, tab] of this.tabs.entries()) tab.setTabName(LMgr.TN(TABS[place]), false);
    this.page = page;
    this.showPage();
  }

  protected override regEvent(): void {
    for (const id of [e.e17001, e.e17002, e.e17003] as const) this.listen(id, this.showReds);
    this.listen(e.e99999, this.tellPage);
    // Runs over the tabs that onInit built, so it has to come after it.
    for (const [page, tab] of this.tabs.entries()) tab.view.onClick(() => this.choose(page), this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    CGame.guild?.checkPlotTaskFirstOpen();
  }

  private choose(page: TaskPage): void {
    const needed = NEEDS[page];
    // The story has no entry in NEEDS and opens at once. If a needed function is still locked, the
    // page stays as it was, and showPage below sets PageIndex back to it.
    if (needed === undefined || FunOpen.it().IsFunOpen(needed, true)) this.page = page;
    this.tellPage();
    this.showPage();
  }

  private showPage(): void {
    this.view.PageIndex.selectedIndex = this.page;
    this.pages[this.page]?.showPage();
    this.showReds();
  }

  /** The tutorial's hand points only into the story. */
  private tellPage(): void {
    CGame.dispatchEvent(e.e17005, this.page === TaskPage.Story);
  }

  private showReds(): void {
    const { P } = App;
    // The story tab gets no mark from here; the other two ask their own task data each time.
    this.tabs[TaskPage.Main]?.setHideRed(P.getTaskMData().hasCompleteMainTask());
    this.tabs[TaskPage.Daily]?.setHideRed(P.getTaskDData().hasCompleteDayTask());
  }
}
