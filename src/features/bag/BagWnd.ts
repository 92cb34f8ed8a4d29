// The bag: everything that the player carries, by pages.

import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { GO, USE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { BagItemData } from '#data/bag/BagItemData';
import type { EquipSelectInfo } from '#data/bag/equipFilter';
import { tell } from '#data/tell';
import { now } from '#engine/index';
import { wars } from '#map/data/wars';
import { Item_Type, type ItemPair } from '#protocol/index';
import { ItemActionModel } from '#types/cdef/items';
import { e } from '#types/events';
import { GiftShopPage } from '#types/shops';
import { UI_ExBagWnd } from '#ui/bindings/BagRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { TabBar } from '#ui/common/controls/TabBar';
import { UIWindow } from '#ui/framework/UIWindow';
import { actionsFor, type PageState } from './actions';
import { BagLine, PER_LINE } from './BagLine';
import { BagPage, TABS } from './pages';
import { SPEED_UP_NAMES, speedUpTotals, spelledOut } from './speedUps';
import { askHowMany, goToUse, refusedInWar, useItem } from './using';

/**
 * Shows the bag page by page and offers the actions that suit the chosen item. Data flows one way:
 * an event or a new tab leads to `refresh`, which fetches and sorts the items, works out `state`
 * and sets the number of lines; each line then draws its slice of `items`. Touching an item goes
 * through `choose`, which redraws the lines and picks the buttons for it. Events in quick
 * succession are gathered by `refreshSoon`, and the tick of e99999 draws what was put off.
 */
const USED = 20730;
const SPEED_UPS = 21058;
const VIP_NEEDED = 50602;
const CAPTIONS = {
  btnUse: USE,
  btnSell: 20727,
  btnComp: 20729,
  btnJump: GO,
  btnRepair: 54646,
  btnCheck: 52712,
  btnUseOneKey: 53402,
  btnMergeOneKey: 20934,
  btnAddSpeedSumit: SPEED_UPS,
  btnEquipSplitAll: 21555,
  btnEquipSelect: 21509,
  txtEmpty: 'bag.empty',
} as const;

/**
 * A bag with few or no items still shows this many rows of empty places.
 */
const FEWEST_LINES = 6;
/** ms: items that come one after the other are shown together. */
const PAUSE = 300;

export class BagWnd extends UIWindow<UI_ExBagWnd> {
  static {
    this.register(UI_ExBagWnd, { name: 'BagWnd', title: 20301, coversMap: true });
  }

  /**
   * The tabs that are really shown; `tab` is an index into this list, not into TABS.
   */
  private pages = TABS;
  private tabs!: TabBar;
  private tab = 0;
  private items: BagItemData[] = [];
  private chosen: BagItemData | null = null;
  private filter: EquipSelectInfo | null = null;
  /**
   * What the choice of buttons depends on besides the chosen item; replaced as a whole by each
   * refresh.
   */
  private state: PageState = { page: BagPage.Special, canUseAll: false, canMerge: false };
  /**
   * Minus infinity makes any time since the last drawing longer than the pause.
   */
  private drawnAt = Number.NEGATIVE_INFINITY;
  private needsDrawing = false;

  override onInit(page = BagPage.Special): void {
    const { tabList, lstItem } = this.view;
    this.captions(CAPTIONS);
    // The page for treasures is left out while InCSMap is set. Later indexes shift with it, which
    // is why all look-ups go through `pages`.
    this.pages = TABS.filter((tab) => tab.page !== BagPage.Treasure || !wars.InCSMap);
    const first = this.pages.findIndex((tab) => tab.page === page);
    // findIndex gives -1 for a page that isn't shown, and the first tab opens instead.
    this.tab = Math.max(0, first);
    const tabs = this.pages.map((tab) => ({ title: tab.title, hasNews: () => hasNews(tab) }));
    this.tabs = this.own(TabBar.on(tabList, tabs, (index) => this.openTab(index), this.tab));
    lstItem.setVirtual();
    // The last two functions are handed on to each BagLine: one reports a touched item or an empty
    // place, the other that a line has unfolded.
    this.list(
      lstItem,
      BagLine,
      this.drawLine,
      (item) => this.choose(item),
      () => this.showChosen(),
    );
    this.refresh();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnUse.onClick(() => this.withChosen(useItem), this);
    view.btnJump.onClick(() => this.withChosen(goToUse), this);
    view.btnSell.onClick(() => this.withChosen((item) => askHowMany(item, ItemActionModel.ITEM_SELL)), this);
    view.btnComp.onClick(() => this.withChosen((item) => askHowMany(item, ItemActionModel.ITEM_GROUP)), this);
    view.btnRepair.onClick(() => this.withChosen(openTreasure), this);
    view.btnCheck.onClick(() => this.withChosen(openTreasure), this);
    view.btnUseOneKey.onClick(() => CGame.ui.showPanel('ResourceOneKeyWnd', 0, this.items), this);
    view.btnMergeOneKey.onClick(mergeAll, this);
    view.btnAddSpeedSumit.onClick(tellSpeedUps, this);
    // The panel gets the current filter, so it opens with what was chosen last; null means no
    // filter.
    view.btnEquipSelect.onClick(() => CGame.ui.showPanel('BagEquipSelectFactorPanel', this.filter), this);
    // A true answer from refusedInWar ends it there, and the panel stays closed.
    view.btnEquipSplitAll.onClick(() => refusedInWar() || CGame.ui.showPanel('BagEquipSplitAllPanel'), this);

    this.listen(e.e23001, this.refreshSoon);
    this.listen(e.e23002, this.refreshSoon);
    this.listen(e.e64000, this.refreshSoon);
    this.listen(e.e99999, this.everySecond);
    this.listen(e.e23003, tellUsed);
    this.listen(e.e23006, () => this.refreshAfter(BagPage.Parts));
    this.listen(e.e23007, () => this.refreshAfter(BagPage.Resources));
    // The event carries the id of a kind of item. The choice is dropped only if the chosen item is
    // of that kind.
    this.listen(e.e23008, (item) => item === this.chosen?.itemCfgID && this.choose(null));
    this.listen(e.e23009, (filter) => {
      this.filter = filter;
      this.refreshSoon();
    });
  }

  protected override onDestroyChildren(): void {
    // Whoever closes the bag has seen it: nothing in it counts as new next time.
    App.B.clearNewFlag();
  }

  private openTab(index: number): void {
    this.tab = index;
    // Choice and filter belong to the page that is being left and must not act on the next one.
    this.chosen = this.filter = null;
    // Comes before scrolling, so that the list already has the rows of the new page.
    this.refresh();
    this.view.lstItem.scrollToRow(0);
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private refreshSoon(): void {
    // Drawn at 1000 ms, an event at 1200 is put off, while one at 1300 draws at once. However many
    // events fall into the pause, one drawing makes up for them.
    this.needsDrawing = now() - this.drawnAt < PAUSE;
    if (!this.needsDrawing) this.refresh();
  }

  private everySecond(): void {
    // Asks refreshSoon again instead of drawing directly, so the pause also holds if another
    // drawing has just taken place.
    if (this.needsDrawing) this.refreshSoon();
    // Some treasures are lost after a while: their time stands on them.
    else if (this.state.page === BagPage.Treasure) this.view.lstItem.refresh();
  }

  /** What was chosen on this page has become something else. */
  private refreshAfter(page: BagPage): void {
    // Only the page concerned loses its choice; the redraw happens on any page and without a
    // pause.
    if (this.state.page === page) this.chosen = null;
    this.refresh();
  }

  private refresh(): void {
    this.drawnAt = now();
    this.needsDrawing = false;
    const { page = BagPage.Special, filters = [] } = this.pages[this.tab] ?? {};
    // The filter applies to the page of artifacts alone; other pages fetch by the kinds of their
    // tab.
    const found =
      this.filter && page === BagPage.Artifacts
        ? App.B.getSelectEquipArtiface(this.filter)
        : App.B.getItemsByType(filters);
    this.items = found.sort(page === BagPage.Parts ? byMerging : byInterest);
    // Using all needs at least one box on the page; merging all needs parts that can be merged and
    // a player who may do it or could pay for it.
    this.state = {
      page,
      canUseAll: page === BagPage.Resources && this.items.some(({ bigType }) => bigType === Item_Type.Box),
      canMerge: page === BagPage.Parts && App.B.getBagArmPartIsMerget() && mayMergeAll(),
    };
    // Compared as objects, not by id. A chosen item that is gone must be dropped before lines and
    // buttons are drawn, or the buttons would act on something no longer listed.
    if (this.chosen && !this.items.includes(this.chosen)) this.chosen = null;
    this.view.IsEmpty.isOn = this.items.length === 0;
    // Rounded up so that a last, partly filled line counts: 26 items need 7 lines, while 0 to 24
    // give the minimum of 6.
    this.view.lstItem.itemCount = Math.max(FEWEST_LINES, Math.ceil(this.items.length / PER_LINE));
    this.showActions();
  }

  private drawLine(line: BagLine, index: number): void {
    const first = index * PER_LINE;
    line.show(this.items.slice(first, first + PER_LINE), this.chosen);
  }

  private choose(item: BagItemData | null): void {
    // Touching the chosen item again lets go of it, and so does touching an empty place, which
    // arrives as null.
    this.chosen = item === this.chosen ? null : item;
    // Only this item stops being new. The list is not sorted again here, so the item stays under
    // the player's finger.
    if (item) App.B.clearNewFlag(item.id);
    this.view.lstItem.refresh();
    this.showActions();
  }

  private showChosen(): void {
    const place = this.chosen ? this.items.indexOf(this.chosen) : -1;
    if (place >= 0) this.view.lstItem.showRow(Math.floor(place / PER_LINE), true);
  }

  private showActions(): void {
    const { InfoType, btnComp } = this.view;
    InfoType.selectedIndex = actionsFor(this.chosen, this.state);
    // The button can be visible for a part that has too few of its kind; it is then disabled.
    btnComp.enabled = this.chosen !== null && App.B.getArmPartIsMerget(this.chosen);
    // Also renews the marks of news on the tabs, as touching an item may have cleared the last new
    // one.
    this.tabs.refresh();
  }

  private withChosen(act: (item: BagItemData) => void): void {
    // The buttons stay connected all the time, so a tap without a chosen item has to do nothing.
    if (this.chosen) act(this.chosen);
  }
}

/**
 * Parts that can be merged count as news even when none of them is new.
 */
const hasNews = ({ page, filters }: (typeof TABS)[number]): boolean =>
  (page === BagPage.Parts && App.B.getBagArmPartIsMerget()) || App.B.hasNewItems(filters);

/** The popup of what it gave comes by itself. */
function tellUsed(rewards: readonly ItemPair[]): void {
  // Speaks up only for an item that gave nothing; otherwise the player would be told twice.
  if (rewards.length === 0) tell(USED);
}

function openTreasure(item: BagItemData): void {
  if (refusedInWar()) return;
  // Pieces of a treasure lead to the team's demands, every other item that gets here to the
  // limited task.
  const isPiece = item.bigType === Item_Type.TreasureS;
  CGame.ui.showPanel(isPiece ? 'TeamTreasureDemandWnd' : 'TreasureLimitTaskWnd', item);
}

const hasVipForMerging = (): boolean => App.P.getVip() >= Global.it().getVipArmPart();

/** Or can become a VIP, at least. */
const mayMergeAll = (): boolean => hasVipForMerging() || !ChannelMgr.it().hidesPayment();

function mergeAll(): void {
  // Three cases: a sufficient VIP level opens the merging, a lower one gets an offer to buy, and
  // where payment is hidden the tap does nothing.
  if (hasVipForMerging()) CGame.ui.showPanel('StrongPartOneKeyMergePanel');
  else if (mayMergeAll()) offerVip(Global.it().getVipArmPart());
}

function offerVip(needed: number): void {
  CommonTip.showTip({
    text: LMgr.Targs(VIP_NEEDED, needed),
    type: TipType.TIP_TYPE_2,
    onOk: () => CGame.ui.showPanel('GiftShopWnd', GiftShopPage.PAGE_EMONEY),
  });
}

function tellSpeedUps(): void {
  const totals = speedUpTotals();
  // flatMap drops the kinds for which nothing is saved, since an empty array adds no line.
  const lines = SPEED_UP_NAMES.flatMap(([kind, name]) => {
    const saved = totals.get(kind);
    return saved ? LMgr.TN(name) + spelledOut(saved) : [];
  });
  // With no speed-ups at all no popup appears, rather than an empty one.
  if (lines.length > 0) CommonTip.showTip({ text: lines.join('\n'), title: LMgr.TN(SPEED_UPS) });
}

/** New ones first, then by kind, the best first. */
function byInterest(a: BagItemData, b: BagItemData): number {
  // Each difference decides only if those before it are 0. A new `b` against an old `a` gives 1,
  // which puts `b` first; only bigType rises, the rest falls.
  return (
    Number(b.isNewItem) - Number(a.isNewItem) ||
    a.bigType - b.bigType ||
    b.quality - a.quality ||
    b.itemCfgID - a.itemCfgID
  );
}

/** What can be merged now comes first, then the best. */
function byMerging(a: BagItemData, b: BagItemData): number {
  // Works like the order above. Of two parts that are equally ready to merge, the higher quality
  // wins, then the higher level, then the higher id.
  return (
    Number(App.B.getArmPartIsMerget(b)) - Number(App.B.getArmPartIsMerget(a)) ||
    b.quality - a.quality ||
    b.level - a.level ||
    b.itemCfgID - a.itemCfgID
  );
}
