// Bids for one lot: the least that counts, or more, step by step.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from '#core/time/DateUtils';
import type { Lot } from '#data/alliance/auctionLots';
import { canRaise, nextBid, priceNow } from '#data/alliance/bids';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { itemInfo } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import { e } from '#types/events';
import { UI_ComMyAuctionWnd } from '#ui/bindings/CommonRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { AuctionKind, auctionOf, isBarred } from './auctions';

/**
 * Lets the player pick a price in steps above the least bid and sends it. `steps` is the one thing
 * he chooses; `priceAfter` turns it into a price from the lot and the rate, for the display as
 * well as for the request. Fresh lots arrive through an event that the auction's list sends out,
 * and `renew` decides whether his choice survives them. The hours are checked again when he bids.
 */
const BID = 53718;
const NOW = 53727;
const YOURS = 53728;
const NO_AUCTION = 53720;
const LEADS_ALREADY = 53726;
const EXTENDED = 53722;
const ENDS = 53723;
/** Of the rate in the settings. */
const WHOLE = 10_000;

export class ComMyAuctionWnd extends UIWindow<UI_ComMyAuctionWnd> {
  static {
    this.register(UI_ComMyAuctionWnd, { title: BID });
  }

  private lot!: Lot;
  private kind = AuctionKind.Alliance;
  private steps = 0;
  /** What the player could pay when the window opened. */
  private purse = 0;
  /**
   * The setting as a fraction: 500 becomes 0.05, and the two step buttons then read -5% and +5%.
   */
  private readonly rate = Global.it().getAuctionBiddingRate() / WHOLE;

  override onInit(lot: Lot, kind = AuctionKind.Alliance): void {
    const { view } = this;
    this.kind = kind;
    this.captions({ desStr_2: NOW, desStr: YOURS, auctionBtn: BID });
    const percent = Math.round(this.rate * 100);
    view.leftBtn.title = `-${percent}%`;
    view.rightBtn.title = `+${percent}%`;
    const [thing] = lot.itemData.ShopItem;
    if (thing) {
      const icon = this.own(CItemIcon.on(view.itemCell));
      icon.isShowNum = true;
      icon.setConfigData(thing[0], thing[1]);
      view.itemName.text = LMgr.TC(itemInfo(thing[0])?.row.Name ?? '');
    }
    // Must come before the lines below, since `currency` is read from the stored lot.
    this.setData(lot);
    this.purse = App.U.getTotalAmount(this.currency);
    for (const icon of [view.costIcon_1, view.costIcon_2]) App.U.setCommonCostInfo(icon, this.currency);
    this.listen(e.e99999, this.showTime);
    this.listen(e.e33016, () => isBarred(kind) && this.hiddenSelf());
    // The event carries the list of lots, so this window's own is found by its auction id. If it
    // is not among them, the window keeps the lot it has.
    this.listen(e.e50009, (lots) => {
      const fresh = (lots as readonly Lot[]).find(
        ({ itemData }) => itemData.AuctionId === this.lot.itemData.AuctionId,
      );
      if (fresh) this.renew(fresh);
    });
    view.auctionBtn.shownPrice = view.auctionMoney;
    this.showTime();
  }

  protected override regEvent(): void {
    const { leftBtn, rightBtn, auctionBtn } = this.view;
    leftBtn.onClick(() => this.change(-1), this);
    rightBtn.onClick(() => this.change(1), this);
    auctionBtn.onClick(this.bid, this);
  }

  private get currency(): number {
    // The currency of the current price, or 0 when the lot has none.
    return priceNow(this.lot.itemData)?.[0] ?? 0;
  }

  private priceAfter(steps: number): number {
    return nextBid(this.lot.itemData, this.rate, steps);
  }

  setData(lot: Lot): void {
    this.lot = lot;
    // A newly set lot starts at its least bid again.
    this.steps = 0;
    this.showPrice();
  }

  /** What the player has chosen stays until somebody has bid. */
  private renew(lot: Lot): void {
    const before = this.priceAfter(0);
    this.lot = lot;
    // An unchanged least bid means that nobody has bid in between. The lot is replaced all the
    // same, so that a new end time reaches `showTime`, while the chosen steps stay.
    if (this.priceAfter(0) === before) return;
    this.setData(lot);
    this.view.auctionMoney.comeUp();
  }

  private showPrice(): void {
    this.view.curAuctionMoney.text = priceNow(this.lot.itemData)?.[1] ?? 0;
    this.view.auctionMoney.text = this.priceAfter(this.steps);
  }

  private change(by: number): void {
    // Raising is checked against the purse and lowering is not. The steps stop at 0, so a click on
    // minus at the least bid leaves the price as it is.
    if (by > 0 && !canRaise(this.lot.itemData, this.rate, this.steps, this.purse)) return;
    this.steps = Math.max(0, this.steps + by);
    this.showPrice();
  }

  private showTime(): void {
    const now = CGame.time.serverTime;
    const { start, delayNum } = auctionOf(this.kind);
    const end = this.lot.itemData.EndTime;
    // The time is shown from the auction's start up to, but not including, the lot's own end,
    // which can differ from the auction's.
    const isOpen = now >= start && now < end;
    const text = LMgr.TN(delayNum > 0 ? EXTENDED : ENDS);
    this.view.timeStr.text = isOpen ? text + DateUtils.countTimeAc(end).sortTimeStr : '';
  }

  private bid(): void {
    const now = CGame.time.serverTime;
    const { start, end } = auctionOf(this.kind);
    const { AuctionId, CurAuctionDo, StartPrice } = this.lot.itemData;
    const price = this.priceAfter(this.steps);
    if (now < start || now >= end) tell(NO_AUCTION);
    else if (CurAuctionDo?.UserId === App.P.getUserId()) tell(LEADS_ALREADY);
    else if (price > App.U.getTotalAmount(this.currency)) App.U.gotoShopUI();
    else {
      // The bid names the currency of the start price and falls back on that of the current price.
      const cost: [number, number][] = [[StartPrice[0]?.[0] ?? this.currency, price]];
      // The 0 marks a bid, where a purchase at the full price sends 1.
      if (this.kind === AuctionKind.World) UnionMgr.it().C2SGlobalAuctionItemDo(AuctionId, 0, cost);
      else UnionMgr.it().C2SGangAuctionItemDo(AuctionId, 0, cost);
    }
  }
}
