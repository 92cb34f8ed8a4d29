// A lot of an auction, with its two prices.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { Handler } from '#core/runtime/Handler';
import { DateUtils } from '#core/time/DateUtils';
import { Badge, Bids, type Lot, Sale } from '#data/alliance/auctionLots';
import { priceNow } from '#data/alliance/bids';
import { itemInfo } from '#data/items/itemInfo';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import type { UI_ComAuctionListCell } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { BtnCostIcon_3 } from '#ui/common/controls/priceButtons';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { type AuctionKind, auctionOf, noticeOf } from './auctions';

/**
 * Draws one lot and passes clicks on its two buttons to whoever set the callbacks. `upData` stores
 * the lot and its kind, fills in icon, name, state and prices, and ends with `showTime`. That
 * method also runs on an event of its own and works from the stored fields, so the time can change
 * without a new call of `upData`.
 */
const SOLD_FOR = 53721;
const BUY = 53717;
const BID = 53718;
const OPENS = 53740;
const EXTENDED = 53722;
const ENDS = 53723;

export class ComAuctionListCell extends UIComponent<UI_ComAuctionListCell> {
  static {
    register('ComAuctionListCell', this);
  }

  private icon!: CItemIcon;
  private buying!: BtnCostIcon_3;
  private bidding!: BtnCostIcon_3;
  private lot: Lot | null = null;
  private kind: AuctionKind = 0;
  /**
   * Whether the row shows a time at all; `upData` sets it for rows drawn with `Bids.Leading`.
   */
  private tells = false;
  private onBuy: Handler | null = null;
  private onBid: Handler | null = null;

  override onInit(): void {
    const { view } = this;
    this.icon = this.own(CItemIcon.on(view.itemCell));
    this.icon.isShowNum = true;
    this.buying = this.own(BtnCostIcon_3.on(view.yiKouJiaBtn));
    this.bidding = this.own(BtnCostIcon_3.on(view.jingPaiBtn));
    this.setBtnName(LMgr.TN(BUY));
    this.setBtnName_2(LMgr.TN(BID));
    view.desStr.text = LMgr.TN(SOLD_FOR);
    this.listen(e.e99999, this.showTime);
  }

  protected override regEvent(): void {
    // The handler is looked up at the click, so `setCB` can replace it without registering the
    // click again. Before one is set, a click does nothing.
    this.view.yiKouJiaBtn.onClick(() => this.onBuy?.run(), this);
    this.view.jingPaiBtn.onClick(() => this.onBid?.run(), this);
  }

  setCB<Args extends unknown[]>(call: (...args: Args) => void, owner: object, ...args: Args): void {
    // Replaces the former callback. The arguments are kept with it, so the lot given here is the
    // one handed back at the click.
    this.onBuy = new Handler(owner, call, args);
  }

  setCB_2<Args extends unknown[]>(call: (...args: Args) => void, owner: object, ...args: Args): void {
    this.onBid = new Handler(owner, call, args);
  }

  setBtnName(text: string): void {
    this.buying.setBtnName(text);
  }

  setBtnName_2(text: string): void {
    this.bidding.setBtnName(text);
  }

  /** `bids`: the tab of own bids; 0 also for the list of all lots. */
  upData(lot: Lot, bids: Bids, kind: AuctionKind): void {
    const { view } = this;
    const { itemData, btnState, auctionState, buyPlayerStr } = lot;
    // Lot, kind and `tells` must be stored before `showTime` runs at the end, as it reads all
    // three.
    this.lot = lot;
    this.kind = kind;
    this.tells = bids === Bids.Leading;
    const [thing] = itemData.ShopItem;
    if (thing) {
      this.icon.setConfigData(thing[0], thing[1]);
      view.nameStr.text = LMgr.TC(itemInfo(thing[0])?.row.Name ?? '');
    }
    view.btnState.selectedIndex = btnState;
    view.auctionState.selectedIndex = auctionState;
    view.buyPlayerName.text = buyPlayerStr;
    view.loadAuctionIcon.url = auctionState === Badge.None ? '' : `auction_type_${auctionState}_png`;
    // A lot counts as sold when it is in the player's list of won lots or when its own state says
    // so. Its final price is then shown, taken from the current bid, or 0 if there is none.
    const isSold = bids === Bids.Won || btnState === Sale.Over;
    view.hideTime.isOn = !isSold;
    view.moneyStr.text = isSold ? CMath.numToString(itemData.CurAuctionDo?.Price[0]?.[1] ?? 0) : '';
    // Clicks on a closed lot are answered by `open` in `ComAuctionCell`, which tells the player
    // that it is over.
    view.yiKouJiaBtn.grayed = view.jingPaiBtn.grayed = auctionState === Badge.Closed;
    showPrice(this.buying, itemData.BuyPrice?.[0]);
    // The price to bid against is worked out only for a lot that has a start price.
    showPrice(this.bidding, itemData.StartPrice?.length ? priceNow(itemData) : undefined);
    this.showTime();
  }

  private showTime(): void {
    const { lot, kind, view } = this;
    // Rows that tell no time, and lots without an end, get an empty text, which also clears what
    // an earlier lot left there.
    if (!lot || !this.tells || !lot.itemData.EndTime) {
      view.timeStr.text = '';
      return;
    }
    const now = CGame.time.serverTime;
    const { start, delayNum } = auctionOf(kind);
    // Bidding opens later than the auction starts: during the notice the lots can just be looked
    // at.
    const opens = start + noticeOf(kind);
    const left = (text: TextKey, end: number): string =>
      LMgr.TN(text) + DateUtils.countTimeAc(end).sortTimeStr;
    // With a start at 1000, a notice of 300 and an end at 5000, the text is empty before 1000,
    // counts down to 1300 until then, counts down to 5000 after that, and is empty again from 5000
    // on. A `delayNum` above 0 changes the words of the last countdown, not its end.
    if (now < start || now >= lot.itemData.EndTime) view.timeStr.text = '';
    else if (now < opens) view.timeStr.text = left(OPENS, opens);
    else view.timeStr.text = left(delayNum > 0 ? EXTENDED : ENDS, lot.itemData.EndTime);
  }

  protected override onDestroyChildren(): void {
    // The handlers hold their owner and a lot, so they are let go together with the row's own lot.
    this.onBuy = this.onBid = this.lot = null;
  }
}

/**
 * The button is filled in only if there is a price and its currency is a known item, because the
 * currency's config is needed to draw it.
 */
function showPrice(button: BtnCostIcon_3, price: ItemPair | undefined): void {
  const currency = price && App.U.getItemCfg(price[0]);
  if (currency) button.setNoDisCountBtn(CMath.numToString(price[1]), currency);
}
