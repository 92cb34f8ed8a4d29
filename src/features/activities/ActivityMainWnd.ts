// The activity hub: everything that goes on for a while, a tab for each.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { attempt } from '#core/runtime/attempt';
import type { Row } from '#core/tables/Tables';
import { ActivityData } from '#data/activities/ActivityData';
import { seeFixed } from '#data/activities/fixedNews';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import type { Time } from '#protocol/index';
import { ActivityGroup, ActivityPage, ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { UI_ActivityMainWnd } from '#ui/bindings/ActivityRes';
import { DotLook } from '#ui/common/controls/ComRedDot';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow, type WindowArgs } from '#ui/framework/UIWindow';
import type { HubPage, PageKind, Subject } from './hubPages';
import { type HubTab, hubTabs, wantedTab } from './hubTabs';

/** Pages lie over the frame, and below the tabs. */
const ABOVE_FRAME = 1;

type Page = HubPage<Subject>;

export class ActivityMainWnd extends UIWindow<UI_ActivityMainWnd> {
  static {
    this.register(UI_ActivityMainWnd, { title: 20596, coversMap: true });
  }

  private showTabs!: ShowRows<HubTab>;
  /** They stay as they are until the hub opens again; only their points change. */
  private tabs: HubTab[] = [];
  private open = 0;
  private readonly pages = new Map<PageKind<Subject>, Page>();
  private hasSeenNews = false;
  /** When the round began that the page shows, and its close while that is ahead; 0 where it has none. */
  private round: Time = 0;
  private closes: Time = 0;

  /** Opens on a tab, for one of several events of its kind, on that of an activity, or on the first with news. */
  override onInit(
    type: ActivityTab | null = null,
    row: Row<'ActivitySwitch'> | null = null,
    newsFirst = false,
    key = 0,
  ): void {
    const { tabList } = this.view;
    this.tabs = hubTabs();
    this.open = wantedTab(this.tabs, { type, row, newsFirst, key });
    this.showTabs = this.rowsOf(tabList, TabButton, drawTab);
    this.showTabs(this.tabs);
    tabList.selectedIndex = this.open;
  }

  /** An invitation that the player accepts may lead to another page. */
  protected override onOpenedAgain(...args: WindowArgs<'ActivityMainWnd'>): void {
    if (args.length === 0) return;
    const [type = null, row = null, newsFirst = false, key = 0] = args;
    const wanted = wantedTab(this.tabs, { type, row, newsFirst, key });
    this.view.tabList.selectedIndex = wanted;
    this.choose(wanted);
  }

  protected override regEvent(): void {
    this.view.tabList.onRowClick((_, index) => this.choose(index), this);
    this.listen(e.e50000, (changed) => {
      const pages = changed[ActivityGroup.Hub] ?? {};
      const isChanged = ({ row }: HubTab) => (row && pages[row.UIMaxType]?.[row.ActivityId]) === true;
      if (!this.followRound()) this.refreshFor(isChanged);
    });
    this.listen(e.e99999, () => {
      if (this.followRound() || this.closes === 0 || this.closes > CGame.time.serverTime) return;
      this.closes = 0;
      this.refreshFor((tab) => tab === this.tab);
    });
    this.listen(e.e50003, () =>
      this.refreshFor(({ type }) => type === ActivityTab.dayShare || type === ActivityTab.LookAd),
    );
    this.listen(e.e50004, (tab) => this.refreshFor(({ type }) => type === tab));
    this.listen(e.e50005, ({ UIMaxType, ActivityId }) =>
      this.refreshFor(({ row }) => row?.UIMaxType === UIMaxType && row.ActivityId === ActivityId),
    );
    this.listen(e.e32002, this.drawTabs);
    this.listen(e.e35005, this.drawTabs);
    this.listen(e.e31018, () => {
      if (this.tab?.row?.UIMaxType === ActivityPage.Divination) CGame.dispatchEvent(e.e32019);
    });
    this.listen(e.e32018, () => App.U.buyHeroGiftAc());
  }

  protected override onShowDone(): void {
    super.onShowDone();
    // No other window asks: it would never be known that the cities can be fought for.
    MingChenMgr.it().sendQueryMCState();
    this.show(false);
    this.view.tabList.showRow(this.open);
  }

  protected override onDestroyChildren(): void {
    this.leave();
    if (this.hasSeenNews) CGame.dispatchEvent(e.e10019);
  }

  private get tab(): HubTab | undefined {
    return this.tabs[this.open];
  }

  private get page(): Page | null {
    const kind = this.tab?.kind;
    return (kind && this.pages.get(kind)) ?? null;
  }

  // ---- tabs ----------------------------------------------------------------------------------------------------------

  private choose(index: number): void {
    const isThere = !this.view.State.isOn;
    if (index === this.open && isThere) return;
    this.leave();
    this.open = index;
    this.show(true);
    this.view.tabList.showRow(index, true);
  }

  private leave(): void {
    const { page } = this;
    if (page) attempt(() => page.leave?.());
  }

  private drawTabs(): void {
    this.showTabs(this.tabs);
  }

  /** A tab is new until it's opened. */
  private see({ type, row }: HubTab): void {
    if (type !== null && seeFixed(type)) this.hasSeenNews = true;
    if (!row) return;
    const place = [row.IsMain, row.UIMaxType, row.ActivityId] as const;
    const data = ActivityData.it();
    if (data.getCurNewActivityValue(...place) !== 1) return;
    data.setCurNewActivityValue(...place);
    this.hasSeenNews = true;
  }

  // ---- pages: one that fails leaves the others, the tabs and the way out as they are ----------------------------------------

  private show(isChosen: boolean): void {
    const { tab } = this;
    if (!tab) return;
    this.see(tab);
    const page = this.pageOf(tab.kind);
    for (const other of this.pages.values()) other.isVisible = other === page;
    this.decorate(tab);
    Object.assign(this, this.times(tab));
    const isWell = page !== null && attempt(() => page.upData(tab.shown(), isChosen));
    if (page && !isWell) page.isVisible = false;
    this.view.State.isOn = !isWell;
    this.drawTabs();
  }

  private times({ shown }: HubTab): { round: Time; closes: Time } {
    const subject = shown();
    if (typeof subject === 'number') return { round: 0, closes: 0 };
    const { OpenTime, CloseTime } = subject.serverData;
    return { round: OpenTime, closes: CloseTime > CGame.time.serverTime ? CloseTime : 0 };
  }

  /** The week may change while the page is open; what runs is told before the progress in it, or after. */
  private followRound(): boolean {
    if (!this.tab || this.times(this.tab).round === this.round) return false;
    this.leave();
    this.show(false);
    return true;
  }

  private decorate({ kind, shown }: HubTab): void {
    const picture = kind?.backdrop?.(shown()) ?? '';
    const advert = kind?.advert ?? '';
    this.frame.setExtendBackground(picture);
    this.frame.setExtendBackgroundVisible(picture !== '');
    this.frame.setAdImage(advert);
    this.frame.setAdImageVisible(advert !== '');
  }

  /** The open page shows what has changed if one of these tabs is there, whichever: pages may speak of each other. */
  private refreshFor(isMeant: (tab: HubTab) => boolean): void {
    if (!this.tabs.some(isMeant)) return;
    const { page, tab } = this;
    if (tab) this.see(tab);
    if (page && tab)
      attempt(() => (page.upDataUI ? page.upDataUI(tab.shown()) : page.upData(tab.shown(), false)));
    this.drawTabs();
  }

  private pageOf(kind: PageKind<Subject> | null): Page | null {
    if (!kind) return null;
    if (!this.pages.has(kind)) attempt(() => this.pages.set(kind, this.build(kind)));
    return this.pages.get(kind) ?? null;
  }

  private build(kind: PageKind<Subject>): Page {
    const page = this.own(kind.make());
    page.view.setSize(this.view.width, this.view.height);
    page.view.liesOn = 'paper';
    this.view.addChildAt(page.view, ABOVE_FRAME);
    return page;
  }
}

function drawTab(button: TabButton, { title, news, isNew }: HubTab): void {
  const waiting = news();
  const isUnseen = !waiting && isNew();
  button.setTabName(title);
  button.setRedType(isUnseen ? DotLook.New : typeof waiting === 'number' ? DotLook.Number : DotLook.Plain);
  if (typeof waiting === 'number') button.setNumStr(waiting);
  button.setHideRed(Boolean(waiting) || isUnseen);
}
