// Welfare: cards that bring something each day, the growth fund, offers that run, and gift codes.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { Row } from '#core/tables/Tables';
import { ActivityData } from '#data/activities/ActivityData';
import { type Component, createView, type ViewClass } from '#kit/index';
import { ActivityGroup, type ActivityTab } from '#types/activities';
import { e } from '#types/events';
import {
  UI_JuBaoPenCell,
  UI_LifeCardCell,
  UI_MakeWeekMainCell,
  UI_SpecialMallCell,
  UI_WeekCardCell,
  UI_WelfareMainWnd,
} from '#ui/bindings/WelfareRes';
import { DotLook } from '#ui/common/controls/ComRedDot';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import type { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { ActivityKeyCom } from './ActivityKeyCom';
import { JuBaoPenCell } from './JuBaoPenCell';
import { LifeCardCell } from './LifeCardCell';
import { MakeWeekMainCell } from './MakeWeekMainCell';
import { SpecialMallCell } from './SpecialMallCell';
import { WelfarePage, type WelfareTab, welfareTabs } from './tabs';
import { WeekCardCell } from './WeekCardCell';

/** Pages lie over the frame, below the tabs. */
const ABOVE_FRAME = 1;
const TOP = 212;

interface Page extends UIComponent<Component> {
  upData(tab: WelfareTab): void;
  /** The player has tapped the page's tab. */
  begin?(): void;
}

/** Their package is there: the window stands on it. */
const made = <View extends Component>(view: ViewClass<View>): View => createView(view) as View;

const PAGES: { readonly [Name in WelfarePage]?: () => Page } = {
  [WelfarePage.Offers]: () => SpecialMallCell.on(made(UI_SpecialMallCell)),
  [WelfarePage.Bowl]: () => JuBaoPenCell.on(made(UI_JuBaoPenCell)),
  [WelfarePage.Cards]: () => WeekCardCell.on(made(UI_WeekCardCell)),
  [WelfarePage.Life]: () => LifeCardCell.on(made(UI_LifeCardCell)),
  [WelfarePage.Choice]: () => MakeWeekMainCell.on(made(UI_MakeWeekMainCell)),
};

export class WelfareMainWnd extends UIWindow<UI_WelfareMainWnd> {
  static {
    this.register(UI_WelfareMainWnd, { title: 50401, coversMap: true });
  }

  private tabs: WelfareTab[] = [];
  private open = 0;
  private showTabs!: ShowRows<WelfareTab>;
  private readonly pages = new Map<WelfarePage, Page>();
  private hasSeenNews = false;

  /** Opens on a tab, on that of an activity's kind, or on the first with news. */
  override onInit(
    type: ActivityTab | null = null,
    row: Row<'ActivitySwitch'> | null = null,
    newsFirst = false,
  ): void {
    const { comActivityKey, tabList } = this.view;
    this.own(ActivityKeyCom.on(comActivityKey));
    this.tabs = welfareTabs();
    const isWanted = (tab: WelfareTab): boolean =>
      newsFirst
        ? tab.hasNews()
        : (type !== null && tab.type === type) ||
          (row !== null && tab.activity?.cfg.UIMaxType === row.UIMaxType);
    this.open = Math.max(0, this.tabs.findIndex(isWanted));
    this.showTabs = this.rowsOf(tabList, TabButton, drawTab);
    this.showTabs(this.tabs);
    tabList.selectedIndex = this.open;
    tabList.showRow(this.open);
    this.show();
  }

  protected override regEvent(): void {
    const { tabList } = this.view;
    tabList.onRowClick((_, index) => {
      if (index === this.open) return;
      this.open = index;
      this.show();
      tabList.showRow(index, true);
    }, this);
    this.listen(e.e51000, this.refresh);
    this.listen(e.e51001, this.refresh);
    this.listen(e.e50000, (tabs) => tabs[ActivityGroup.Welfare] && this.refresh());
  }

  protected override onDestroyChildren(): void {
    if (this.hasSeenNews) CGame.dispatchEvent(e.e10020);
  }

  private get tab(): WelfareTab | undefined {
    return this.tabs[this.open];
  }

  private show(): void {
    const { tab } = this;
    if (!tab) return;
    this.see(tab);
    this.view.uiType.selectedIndex = tab.page;
    const page = this.pages.get(tab.page) ?? this.build(tab.page);
    for (const other of this.pages.values()) other.isVisible = other === page;
    page?.begin?.();
    this.refresh();
  }

  private refresh(): void {
    const { tab } = this;
    if (tab) this.pages.get(tab.page)?.upData(tab);
    this.showTabs(this.tabs);
  }

  private build(name: WelfarePage): Page | null {
    const page = PAGES[name]?.();
    if (!page) return null;
    this.own(page);
    this.pages.set(name, page);
    page.view.setXY((this.view.width - page.view.width) / 2, TOP);
    page.view.setSize(page.view.width, this.view.height - TOP - (this.view.width - page.view.width) / 2);
    page.view.liesOn = 'paper';
    this.view.addChildAt(page.view, ABOVE_FRAME);
    return page;
  }

  /** A tab is new until it's opened, and so is a treasure bowl. */
  private see({ activity, isNew }: WelfareTab): void {
    if (!activity) return;
    const { UIMaxType, ActivityId } = activity.cfg;
    const { firstSights } = ActivityData.it();
    if (!isNew() && !firstSights[ActivityId]) return;
    this.hasSeenNews = true;
    ActivityData.it().setCurNewActivityValue(ActivityGroup.Welfare, UIMaxType, ActivityId);
    firstSights[ActivityId] = false;
    App.P.getlimitRechargeData().countDailyBuJieRP();
  }
}

function drawTab(button: TabButton, { title, hasNews, isNew }: WelfareTab): void {
  const isUnseen = !hasNews() && isNew();
  button.setTabName(title);
  button.setRedType(isUnseen ? DotLook.New : DotLook.Plain);
  button.setHideRed(hasNews() || isUnseen);
}
