// An auction, the alliance's or the world's: all lots, the player's own bids, and the members' share.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { timeLeft } from '#core/time/timeLeft';
import type { Auction } from '#data/alliance/Auction';
import { Badge, Bids, type Lot, type Lots, lotsOf } from '#data/alliance/auctionLots';
import { getCostTotalAmount } from '#data/items/amounts';
import { tell } from '#data/tell';
import { type AuctionItem, TokenType } from '#protocol/index';
import { e } from '#types/events';
import type { UI_ComAuctionCell } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { DotLook } from '#ui/common/controls/ComRedDot';
import { SecondTabButton, SubPageLightButton } from '#ui/common/controls/TabButton';
import { UIComponent } from '#ui/framework/UIComponent';
import { AuctionKind, auctionOf, noticeOf } from './auctions';
import { ComAuctionListCell } from './ComAuctionListCell';

/** Pages of `tabType`. */
const enum Tab {
  /**
   * The values are also the row indexes of `tabList` and the positions in `TABS`, so the three
   * must keep the same order.
   */
  All = 0,
  Own = 1,
  Share = 2,
}

const TABS = [53732, 53733, 53734] as const;
/**
 * Indexed by `Bids`, like `NO_BIDS` and the rows of `minTabList`; a change of order in one must be
 * made in the others.
 */
const BIDS = [53712, 53716, 53702] as const;
const NO_BIDS = [53713, 53714, 53715] as const;
const NO_LOTS = 53711;
const JADE = 53707;
const SOLD = 53708;
const FOR_MEMBERS = 53709;
const BY_MAIL = 53710;
const NO_AUCTION = 53720;
const ONLY_LOOKING = 53719;
const OVER = 53738;
const RULES = { [AuctionKind.Alliance]: 10027, [AuctionKind.World]: 10028 } as const;
const TAB_WIDTH = 160;
/** Of the rates in the settings. */
const WHOLE = 10_000;

/**
 * `setData` sorts the raw items into `lots`, and `upData` redraws tabs, lists and sums from
 * `lots`, `tab` and `bids`. Clicks on either row of tabs meet in `turn`; clicks on a lot's two
 * buttons go through `buy` or `bid` to `open`, which decides whether a window may appear.
 */
export class ComAuctionCell extends UIComponent<UI_ComAuctionCell> {
  static {
    register('ComAuctionCell', this);
  }

  private kind = AuctionKind.Alliance;
  private tab = Tab.All;
  private bids = Bids.Leading;
  /**
   * Empty lots let the lists be drawn before any data has come.
   */
  private lots: Lots = lotsOf([]);

  override onInit(kind = AuctionKind.Alliance): void {
    const { view } = this;
    this.kind = kind;
    this.captions({
      desStr_4: JADE,
      desStr_1: SOLD,
      desStr_2: FOR_MEMBERS,
      desStr_3: BY_MAIL,
      noDateStr_2: NO_LOTS,
    });
    view.auctionType.selectedIndex = kind;
    // The pictures are numbered one higher than the kinds: kind 0 loads 'auction_bg_1_png'.
    view.loadBg.url = `auction_bg_${kind + 1}_png`;
    view.loadBox.url = 'auction_box_png';
    for (const list of [view.allList, view.myAuctionList]) list.setVirtual();
    this.list(view.tabList, SecondTabButton, (tab: SecondTabButton, index: number) => {
      this.drawTab(tab, TABS[index], index === Tab.Own);
      tab.setWidth(TAB_WIDTH);
    });
    this.list(view.minTabList, SubPageLightButton, (tab: SecondTabButton, index: number) =>
      this.drawTab(tab, BIDS[index], index === Bids.Beaten),
    );
    this.list(view.allList, ComAuctionListCell, (row: ComAuctionListCell, index: number) =>
      this.drawLot(row, this.lots.all[index], false),
    );
    // The lot is looked up when the row is drawn, so a new `lots` or another `bids` is picked up
    // without setting the list up again.
    this.list(view.myAuctionList, ComAuctionListCell, (row: ComAuctionListCell, index: number) =>
      this.drawLot(row, this.lots.own[this.bids][index], true),
    );
    this.listen(e.e33005, (changed: number) => {
      if (changed !== this.kind) return;
      // Comes before the event below, so that listeners such as the open bid window get the fresh
      // lots and not the old ones.
      this.setData(this.auction.getAuctionList());
      CGame.dispatchEvent(e.e50009, this.lots.all);
    });
    this.listen(e.e33006, () => CGame.dispatchEvent(e.e50009, this.lots.all));
    this.listen(e.e99999, this.showTime);
  }

  protected override regEvent(): void {
    const { ruleBtn, tabList, minTabList } = this.view;
    ruleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES[this.kind]), this);
    tabList.onRowClick((_, index) => this.turn(index, this.bids), this);
    minTabList.onRowClick((_, index) => this.turn(this.tab, index), this);
  }

  private get auction(): Auction {
    return auctionOf(this.kind);
  }

  private get isOver(): boolean {
    // The end itself counts as over, which matches `open` and the checks in the windows for buying
    // and bidding.
    return CGame.time.serverTime >= this.auction.end;
  }

  setData(items: readonly AuctionItem[] = []): void {
    this.lots = lotsOf(items);
    this.upData();
    this.showTime();
  }

  // ---- tabs --------------------------------------------------------------------------------------------------------

  private turn(tab: Tab, bids: Bids): void {
    // A click on the tab that is already open changes nothing and saves a redraw.
    if (tab === this.tab && bids === this.bids) return;
    this.tab = tab;
    this.bids = bids;
    // Opening the list of beaten bids counts as seeing them. It has to happen before `upData`,
    // because `drawTab` asks `hasNewLostBid` when it draws the dots.
    if (tab === Tab.Own && bids === Bids.Beaten) this.auction.seeLostBids();
    this.upData();
  }

  private drawTab(tab: SecondTabButton, name: TextKey | undefined, canCall: boolean): void {
    tab.setTabName(LMgr.TN(name), false);
    tab.setRedType(DotLook.Plain);
    tab.setNumStr(1);
    // `canCall` is true for the tab of own bids and, below it, for that of beaten bids, so an
    // unseen lost bid is passed on for these two alone.
    tab.setHideRed(canCall && this.auction.hasNewLostBid);
  }

  private upData(): void {
    const { view, tab, lots } = this;
    view.tabType.selectedIndex = tab;
    view.cashValue.text = CMath.numToString(getCostTotalAmount(TokenType.Cash));
    // The world's auction has no members' share. Dropping the last row is enough because
    // `Tab.Share` is the highest index: three rows for the alliance, two for the world.
    view.tabList.itemCount = this.kind === AuctionKind.Alliance ? TABS.length : TABS.length - 1;
    view.minTabList.itemCount = BIDS.length;
    view.tabList.selectedIndex = tab;
    view.minTabList.selectedIndex = this.bids;

    // After the end the list of all lots is emptied and its "nothing here" text appears, though
    // `lots` still holds the data for the sums below.
    const all = this.isOver ? 0 : lots.all.length;
    view.allList.itemCount = all;
    view.noDateStr_2.visible = all === 0;

    // Once the auction is over, leading and beaten bids no longer matter; just the lots won stay
    // listed.
    const own = this.isOver && this.bids !== Bids.Won ? 0 : lots.own[this.bids].length;
    view.myAuctionList.itemCount = own;
    view.noDateStr.visible = own === 0;
    view.noDateStr.text = LMgr.TN(NO_BIDS[this.bids]);

    view.allMoneyStr.text = CMath.numToString(lots.total);
    // The rate counts in ten-thousandths and the result is rounded down: a total of 12345 at a
    // rate of 500 gives 617.25, shown as 617.
    const share = Math.floor((lots.total * Global.it().getAuctionRebateRate()) / WHOLE);
    view.addMoneyStr.text = CMath.numToString(share);
    view.getGroup.visible = this.isOver;
  }

  private showTime(): void {
    const left = this.auction.end - CGame.time.serverTime;
    if (left <= 0) return;
    this.view.timeStr.text = timeLeft(left);
  }

  // ---- lots --------------------------------------------------------------------------------------------------------

  private drawLot(row: ComAuctionListCell, lot: Lot | undefined, isOwn: boolean): void {
    if (!lot) return;
    // The list of all lots passes 0 whatever tab of own bids was last open, so that choice does
    // not change how its rows look.
    row.upData(lot, isOwn ? this.bids : 0, this.kind);
    // Set anew at each drawing, so that the row's buttons act on the lot it now shows.
    row.setCB(this.buy, this, lot);
    row.setCB_2(this.bid, this, lot);
  }

  /** He has seen that he was outbid here. */
  private buy(lot: Lot): void {
    // With an id this marks the one lot, where `turn` calls it without any. The redraw that
    // follows brings the dots up to date.
    this.auction.seeLostBids(lot.itemData.AuctionId);
    this.upData();
    this.open('AuctionPriceBuyPanel', lot);
  }

  private bid(lot: Lot): void {
    this.open('ComMyAuctionWnd', lot);
  }

  private open(window: string, lot: Lot): void {
    const now = CGame.time.serverTime;
    const { start } = this.auction;
    const isLate = lot.auctionState === Badge.Over || lot.auctionState === Badge.Closed;
    // The checks run from the auction as a whole to the single lot, and the first that fails gives
    // the message. With a start at 1000 and a notice of 300, a click at 900 finds no auction, one
    // at 1299 may only look, and one at 1300 goes on to the lot's own state.
    if (now < start || this.isOver) tell(NO_AUCTION);
    else if (now < start + noticeOf(this.kind)) tell(ONLY_LOOKING);
    else if (isLate) tell(OVER);
    else CGame.ui.showPanelByName(window, [lot, this.kind]);
  }
}
