// The events that go on for a while, a tab for each.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { ActivityTab } from '#types/activities';
import { UI_ActivityMainWnd } from '#ui/bindings/ActivityRes';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { TabBar } from '#ui/common/controls/TabBar';
import { UIWindow } from '#ui/framework/UIWindow';
import { type HubPage, type HubTab, hubTabs } from './hubTabs';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ActivityMainWnd: ActivityMainWnd;
  }
}

const TITLE = 20596;
/** Pages lie over the frame, and below the tabs. */
const ABOVE_FRAME = 1;

interface Entry {
  tab: HubTab;
  key: number;
}

export class ActivityMainWnd extends UIWindow<UI_ActivityMainWnd> {
  static {
    register('ActivityMainWnd', this);
  }

  private entries: Entry[] = [];
  private readonly pages = new Map<HubTab, HubPage>();

  constructor() {
    super(UI_ActivityMainWnd);
  }

  /** Opens on a tab, for one of several events of its kind, or on the first with news. */
  override onInit(type: ActivityTab | null = null, _row: unknown = null, newsFirst = false, key = 0): void {
    const { comWindow, tabList } = this.view;
    this.own(CommonFullScreenWnd.on(comWindow, LMgr.TN(TITLE), this));
    this.entries = hubTabs.flatMap((tab) => tab.keys().map((one) => ({ tab, key: one })));
    const isWanted = ({ tab, key: own }: Entry): boolean =>
      newsFirst ? (tab.hasNews?.(own) ?? false) : tab.type === type && (key === 0 || key === own);
    const open = Math.max(0, this.entries.findIndex(isWanted));
    const tabs = this.entries.map(({ tab, key: own }) => ({
      title: tab.title,
      hasNews: () => tab.hasNews?.(own) ?? false,
    }));
    this.own(TabBar.on(tabList, tabs, (index: number) => this.show(index), open));
    this.show(open);
  }

  private show(index: number): void {
    const entry = this.entries[index];
    if (!entry) return;
    const page = this.pages.get(entry.tab) ?? this.build(entry.tab);
    for (const other of this.pages.values()) other.isVisible = other === page;
    page.upData(entry.key);
  }

  private build(tab: HubTab): HubPage {
    const page = this.own(tab.make());
    this.pages.set(tab, page);
    page.view.setSize(this.view.width, this.view.height);
    page.view.liesOn = 'paper';
    this.view.addChildAt(page.view, ABOVE_FRAME);
    return page;
  }
}
