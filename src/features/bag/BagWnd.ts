// The bag: everything that the player carries, by pages.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { BagItemData } from '#data/bag/BagItemData';
import { BagMgr } from '#data/bag/BagMgr';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { wars } from '#map/data/wars';
import { CSMapMgr } from '#map/messages/CSMapMgr';
import { Item_Type, type ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_ExBagWnd } from '#ui/bindings/BagRes';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { TabBar } from '#ui/common/controls/TabBar';
import { UIWindow } from '#ui/framework/UIWindow';
import { BagLine, PER_LINE } from './BagLine';
import { BagPage, TABS } from './pages';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    BagWnd: BagWnd;
  }
}

const TITLE = 20301;
const USED = 20730;
const FEWEST_LINES = 6;

/** Pages of `InfoType`. */
const enum Actions {
  None = 0,
  Use = 2,
}

/** What can't be used by itself. */
const MATERIALS = [
  Item_Type.ArmPart,
  Item_Type.Mate,
  Item_Type.HeroMate,
  Item_Type.Equip,
  Item_Type.EquipMould,
];

export class BagWnd extends UIWindow<UI_ExBagWnd> {
  static {
    register('BagWnd', this);
  }

  private tabs!: TabBar;
  private tab = 0;
  private items: BagItemData[] = [];
  private chosen: BagItemData | null = null;

  constructor() {
    super(UI_ExBagWnd);
  }

  override onInit(page = BagPage.Special): void {
    const { comPanel, btnUse, tabList, lstItem } = this.view;
    this.own(CommonFullScreenWnd.on(comPanel, LMgr.TN(TITLE), this));
    btnUse.title = LMgr.TN(20728);
    const first = TABS.findIndex((tab) => tab.page === page);
    this.tab = Math.max(0, first);
    const tabs = TABS.map(({ title, filters }) => ({ title, hasNews: () => App.B.hasNewItems(filters) }));
    this.tabs = this.own(TabBar.on(tabList, tabs, (index) => this.openTab(index), this.tab));
    lstItem.setVirtual();
    this.list(lstItem, BagLine, this.drawLine, (item) => this.choose(item));
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.btnUse.onClick(this.onUse, this);
    this.listen(e.e23001, this.refresh);
    this.listen(e.e23002, this.refresh);
    this.listen(e.e23003, this.onUsed);
  }

  protected override onDestroyChildren(): void {
    App.B.clearNewFlag();
  }

  private openTab(index: number): void {
    this.tab = index;
    this.chosen = null;
    this.refresh();
    this.view.lstItem.scrollToRow(0);
  }

  private refresh(): void {
    this.items = App.B.getItemsByType(TABS[this.tab]?.filters ?? []).sort(byInterest);
    if (this.chosen && !this.items.includes(this.chosen)) this.chosen = null;
    this.view.lstItem.itemCount = Math.max(FEWEST_LINES, Math.ceil(this.items.length / PER_LINE));
    this.tabs.refresh();
    this.showActions();
  }

  private drawLine(line: BagLine, index: number): void {
    const first = index * PER_LINE;
    line.show(this.items.slice(first, first + PER_LINE), this.chosen);
  }

  private choose(item: BagItemData | null): void {
    this.chosen = item === this.chosen ? null : item;
    if (item) App.B.clearNewFlag(item.id);
    this.view.lstItem.refresh();
    this.tabs.refresh();
    if (this.chosen) this.view.lstItem.showRow(Math.floor(this.items.indexOf(this.chosen) / PER_LINE), true);
    this.showActions();
  }

  private showActions(): void {
    const isUsable = this.chosen !== null && !MATERIALS.includes(this.chosen.bigType);
    this.view.InfoType.selectedIndex = isUsable ? Actions.Use : Actions.None;
  }

  private onUse(): void {
    const item = this.chosen;
    if (!item) return;
    if (isForWar(item)) {
      if (!mayUseInWar(item)) return;
      this.hiddenSelf();
      if (item.bigType === Item_Type.FixedReel) CGame.dispatchEvent(e.e100104);
      else CSMapMgr.it().sendUseFindUser(item.itemCfgID);
    } else BagMgr.it().sendUseItem(item.id, 1);
  }

  private onUsed(rewards: readonly ItemPair[]): void {
    if (rewards.length > 0) App.U.tipIconAc(App.U.getSortAwardList(rewards));
    else tell(USED);
  }
}

const isForWar = ({ bigType }: BagItemData): boolean =>
  bigType === Item_Type.FixedReel || bigType === Item_Type.FindUser;

/** Players are searched for anywhere in a war between servers; cities are bound to their place on its map. */
const mayUseInWar = ({ bigType }: BagItemData): boolean =>
  bigType === Item_Type.FindUser ? wars.InCSMap : wars.IsInCrossServiceSucffleMap && CMapData.it().IsInCSMap;

/** New ones first, then by kind, the best first. */
function byInterest(a: BagItemData, b: BagItemData): number {
  return (
    Number(b.isNewItem) - Number(a.isNewItem) ||
    a.bigType - b.bigType ||
    b.quality - a.quality ||
    b.itemCfgID - a.itemCfgID
  );
}
