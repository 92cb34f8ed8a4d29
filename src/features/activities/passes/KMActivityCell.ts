// The king's manual: levels with their rewards, tasks that lead to them, and the day's tasks.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityForbesData } from '#data/activities/ActivityForbesData';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { type Goal, goalsOf } from '#data/activities/goals';
import {
  milestoneOf,
  type Pass,
  type PassLevel,
  passLevels,
  passOf,
  placeToShow,
  waitingLevels,
} from '#data/activities/passLevels';
import { tell } from '#data/tell';
import { AwardStatu, type ItemPair, NewShopType } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import { UI_KMActivityCell } from '#ui/bindings/ActivityRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { DotLook } from '#ui/common/controls/ComRedDot';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { payFor } from '#ui/utils/payFor';
import { activityPage, viewOf } from '../hubPages';
import { Countdown } from '../parts/Countdown';
import { GoalList, taskLooks } from '../parts/GoalList';
import { SubMenuButton, TabRow } from '../parts/TabRow';
import { KMAwardCell } from './KMAwardCell';

/**
 * Shows one pass on three pages (tasks, levels, daily tasks) and sends its claims and renewals.
 * upData starts a new visit and leads into upDataUI, which repaints everything from the entry it's
 * given. On the way showRewards fills levels and waiting, showTasks fills daily, and showRenewal
 * sets price and changesLeft; the tap handlers read these fields later. Claims only send requests
 * and change nothing here, so a new state appears with the next upDataUI.
 */
const POINTS = 'pass.points';
const NOTHING = 52119;
const RENEW = 'pass.renew';
const RENEWED = 52121;
const ALL_DONE = 52122;
const CLAIM_FIRST = 52123;

/** Pages of `PageIndex`. */
const enum Page {
  /**
   * The numbers are also places in `pages`, which mark() looks up, so they have to follow the
   * order of maxTab_0 to maxTab_2.
   */
  Tasks = 0,
  Levels = 1,
  Daily = 2,
}
/** `Type` of tasks, and what `C2SForbesAward` claims at once. */
const [TABS, DAILY] = [0, 1];
/**
 * Takes the place of a track, 0 or 1, in the first argument of C2SForbesAward.
 */
const ALL = 2;

export class KMActivityCell extends UIComponent<UI_KMActivityCell> {
  static {
    register('KMActivityCell', this);
  }

  private entry: Entry | null = null;
  /**
   * A place in the tab row, not a key of the task groups. upData resets it, upDataUI keeps it.
   */
  private openTab = 0;
  private waiting = 0;
  private daily: readonly Goal[] = [];

  private bar!: ComProgressbar;
  private clock!: Countdown;
  private pages: TabButton[] = [];
  private taskTabs!: TabRow;
  private tasks!: GoalList;
  private dailyTasks!: GoalList;
  private milestone!: KMAwardCell;
  private showLevels!: ShowRows<PassLevel>;

  override onInit(): void {
    const { view } = this;
    this.captions({
      desStr_1: 'pass.common',
      desStr_2: 52102,
      oneKeyBtn: 54101,
      btnUpgrade: 52105,
      btnBuy: 52106,
      exchangeBtn: 52124,
      maxTab_0: 52103,
      maxTab_1: 52104,
      maxTab_2: 52120,
    });
    this.bar = this.own(ComProgressbar.on(view.barExp));
    this.clock = this.own(Countdown.on(view.timeDes, this));
    this.pages = [view.maxTab_0, view.maxTab_1, view.maxTab_2].map((tab) => this.own(TabButton.on(tab)));
    // Found by their own names, not by that of their kind.
    this.pages.forEach((tab, page) => {
      tab.viewName = `maxTab_${page}`;
    });
    // showTab returns nothing, and TabRow refuses a tab only on false, so a tapped tab opens.
    this.taskTabs = this.own(TabRow.on(view.tabList, SubMenuButton, (tab) => this.showTab(tab)));
    const claim = ({ id, switchId }: Goal) => ActivityMgr.it().C2SActivityForbesAward(id, switchId);
    this.tasks = this.own(GoalList.on(view.lstTask, claim, taskLooks));
    this.dailyTasks = this.own(GoalList.on(view.dayTaskList, claim, taskLooks));
    view.lstExp.setVirtual();
    this.showLevels = this.rowsOf(view.lstExp, KMAwardCell, null, this.claimLevel);
    this.milestone = this.own(KMAwardCell.on(view.awardCell, this.claimLevel));
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnUpgrade.onClick(() => CGame.ui.showPanel('KMUpgradePanel'), this);
    // The entry is read at the tap, so the panel gets the latest one, and nothing opens before the
    // first upData.
    view.btnBuy.onClick(() => this.entry && CGame.ui.showPanel('KMBuyLevelPanel', this.entry), this);
    view.exchangeBtn.onClick(() => CGame.ui.showPanel('ExchangeShopPanel', NewShopType._9), this);
    view.oneKeyBtn.onClick(this.claimAll, this);
    view.costBtn.onClick(this.renewTasks, this);
    view.PageIndex.onChange(() => view.PageIndex.selectedIndex === Page.Levels && this.scrollToNext(), this);
  }

  /**
   * Opens at the levels page and the first tab. scrollToNext has to come after upDataUI, because
   * it reads the entry and the levels that are set there.
   */
  upData(entry: Entry): void {
    this.openTab = 0;
    this.view.PageIndex.selectedIndex = Page.Levels;
    this.view.adImage.url = entry.cfg.AcTypeBg;
    const { CloseTime: closes, RewardTime } = entry.serverData;
    this.clock.until(RewardTime, { closes });
    this.upDataUI(entry);
    this.scrollToNext();
  }

  /**
   * Repaints without changing the page or the open tab. The entry is stored first, since
   * showRewards, showTasks and goalsOfType read it from the field and do nothing without it.
   */
  upDataUI(entry: Entry): void {
    this.entry = entry;
    const pass = passOf(entry.cfg);
    this.showHead(pass);
    this.showRewards(pass);
    this.showTasks(pass);
  }

  private get switchId(): string {
    return this.entry?.cfg.Id ?? '';
  }

  private showHead({ level, points, needed, isBought }: Pass): void {
    const { BuyModel, levIcon } = this.view;
    BuyModel.isOn = levIcon.Type.isOn = isBought;
    levIcon.txtNormal.text = levIcon.txtSpecial.text = level;
    this.bar.max = needed;
    this.bar.value = points;
    this.bar.label = LMgr.Targs(POINTS, points, needed);
  }

  /** The number of what waits on a page. */
  private mark(page: Page, count: number, look = DotLook.Number): void {
    const tab = this.pages[page];
    tab?.setRedType(look);
    tab?.setNumStr(count);
    // True shows the dot, so a count of 0 hides it whatever its look.
    tab?.setHideRed(count > 0);
  }

  // ---- levels --------------------------------------------------------------------------------------------------------

  private levels: readonly PassLevel[] = [];

  private showRewards({ level }: Pass): void {
    if (!this.entry) return;
    this.levels = passLevels(this.entry.cfg);
    this.waiting = waitingLevels(this.levels);
    this.showLevels(this.levels);
    // When there is no further milestone the pinned cell isn't redrawn.
    const next = milestoneOf(this.levels, level);
    if (next) this.milestone.show(next, true);
    this.mark(Page.Levels, this.waiting);
    // Grey is only a look here: claimAll answers a tap on it by telling that nothing waits.
    this.view.oneKeyBtn.grayed = this.waiting === 0;
  }

  private scrollToNext(): void {
    if (this.entry) this.view.lstExp.showRow(placeToShow(this.levels, passOf(this.entry.cfg).level));
  }

  /**
   * An arrow in a field keeps `this` when it's handed over as a bare function, to the rows and to
   * the pinned cell. The level it gets is the `claims` of a track, which KMAwardCell passes on.
   */
  private readonly claimLevel = (track: 0 | 1, level: number): unknown =>
    ActivityMgr.it().C2SForbesAward(track, this.switchId, level);

  private claimAll(): void {
    if (!this.entry || this.waiting === 0) tell(NOTHING);
    else ActivityMgr.it().C2SForbesAward(ALL, this.switchId, passOf(this.entry.cfg).level);
  }

  // ---- tasks ---------------------------------------------------------------------------------------------------------

  private showTasks({ isBought, renewed }: Pass): void {
    if (!this.entry) return;
    const { Id, ActivityId } = this.entry.cfg;
    const store = ActivityForbesData.it();
    // Red points are looked up by ActivityId, the tasks below by Id.
    const { tabs, daily } = store.redPointsOf(ActivityId);
    // The tab row reports places in this order. goalsOfType takes Object.values of the same data,
    // which has the same order, so place 2 is the third group in both. The red points, however,
    // are found by the group's key.
    const groups = Object.entries(store.getActivityForbesAcData(Id, TABS) ?? {});
    this.taskTabs.show(
      groups.map(([tab, [first]]) => ({
        title: LMgr.TC(first?.cfg.TabName ?? ''),
        hasNews: tabs[tab]?.redNum ?? 0,
      })),
      this.openTab,
    );
    // TabRow.show selects a tab without calling back, so the task list has to be filled here. As
    // the tab is the open one, the list isn't sent back to its top.
    this.showTab(this.openTab);
    this.daily = this.goalsOfType(DAILY);
    this.dailyTasks.show(this.daily);
    // The count of tabs with a red state only decides whether the plain dot shows; the daily page
    // below shows its number.
    this.mark(Page.Tasks, Object.values(tabs).filter(({ redState }) => redState).length, DotLook.Plain);
    this.mark(Page.Daily, daily.redNum);
    this.showRenewal(renewed, isBought);
  }

  /** Of all tabs, or of the one in that place. */
  private goalsOfType(type: number, place?: number): Goal[] {
    if (!this.entry) return [];
    const { cfg } = this.entry;
    const tabs = Object.values(ActivityForbesData.it().getActivityForbesAcData(cfg.Id, type) ?? {});
    const rows = place === undefined ? tabs.flat() : (tabs[place] ?? []);
    // The stored rows only tell which ids belong to the type or tab. The goals, with their state
    // and in their own order, come from goalsOf: rows with ids 3 and 5 keep just the goals 3 and
    // 5.
    const ids = new Set(rows.map((row) => row.cfg.Id));
    return goalsOf(ActivityData.it().leafOf(cfg), 'ActivityForbes').filter(({ id }) => ids.has(id));
  }

  private showTab(tab: number): void {
    // Only a real change of tab scrolls to the top; a repaint leaves the player where he was. The
    // comparison needs the old value, so openTab is set after it.
    if (tab !== this.openTab) this.view.lstTask.showRow(0);
    this.openTab = tab;
    this.tasks.show(this.goalsOfType(TABS, tab));
  }

  // ---- other tasks for today -----------------------------------------------------------------------------------------

  private price: ItemPair = [0, 0];
  private changesLeft = 0;

  private showRenewal(used: number, isBought: boolean): void {
    const { costBtn, desStr_3 } = this.view;
    const limits = Global.it();
    const prices = limits.getForbesDayUpCost();
    // With the pass bought there are as many renewals as prices; otherwise a limit of its own
    // applies.
    const most = isBought ? prices.length : limits.getForbesDayUpNum();
    this.changesLeft = most - used;
    // The price rises with use. With three prices, used = 1 takes the second; used = 3 finds none
    // and stays at the last. An empty table gives [0, 0].
    this.price = (prices[used] ?? prices.at(-1))?.[0] ?? [0, 0];
    costBtn.grayed = this.changesLeft <= 0;
    costBtn.hitLabel.text = LMgr.TN(RENEW);
    costBtn.title = CMath.numToString(this.price[1]);
    App.U.setCommonCostInfo(costBtn.costIcon, this.price[0]);
    costBtn.costIcon.comeUp();
    desStr_3.text = LMgr.Targs(RENEWED, used, most);
  }

  private renewTasks(): void {
    if (this.changesLeft <= 0) return;
    const isLeft = (state: AwardStatu): boolean => this.daily.some((task) => task.state === state);
    // Renewing needs at least one daily task still running. If none is, the player is told to
    // claim first when a reward waits, or else that all is done. The request is handed to payFor
    // as a callback, not sent from here.
    if (!isLeft(AwardStatu.Running)) tell(isLeft(AwardStatu.Claimable) ? CLAIM_FIRST : ALL_DONE);
    else payFor({ price: this.price }, () => ActivityMgr.it().C2SActivityForbesDayUp(this.switchId));
  }
}

// Runs when the module is loaded; the cell itself is made when `make` is called.
activityPage(ActivityPage.LevelPass, { make: () => KMActivityCell.on(viewOf(UI_KMActivityCell)) });
