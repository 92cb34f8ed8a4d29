// Buys a lot of an auction at once, for its full price.
import { CGame } from '#core/hub/CGame';
import { BUY } from '#core/language/commonTexts';
import type { Lot } from '#data/alliance/auctionLots';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { tell } from '#data/tell';
import { e } from '#types/events';
import { UI_CommonBuyPanel } from '#ui/bindings/CommonRes';
import { BuyWindow, offerOf } from '#ui/common/items/BuyWindow';
import { AuctionKind, auctionOf, isBarred } from './auctions';

/**
 * Adapts the general buy window to a lot that is sold whole. `onInit` keeps the lot and the kind
 * of auction, shows the offer and moves the total into the cost field; `buy` checks the auction's
 * hours and sends the request for the alliance or the world.
 */
const TITLE = 53737;
const HOW_MANY = 51219;
const NO_AUCTION = 53720;

export class AuctionPriceBuyPanel extends BuyWindow {
  static {
    this.register(UI_CommonBuyPanel, { name: 'AuctionPriceBuyPanel' });
  }

  private lot!: Lot;
  private kind = AuctionKind.Alliance;

  override onInit(lot: Lot, kind = AuctionKind.Alliance): void {
    super.onInit();
    this.lot = lot;
    this.kind = kind;
    this.prepare(TITLE, HOW_MANY, BUY);
    this.view.SingleModel.isOn = true;
    // Closes the window if the player is barred from this kind of auction by the time the event
    // comes.
    this.listen(e.e33016, () => isBarred(kind) && this.hiddenSelf());
    const { ShopItem, BuyPrice } = lot.itemData;
    const offer = offerOf(ShopItem, BuyPrice, (price) => price);
    if (!offer) return;
    this.showOffer(offer);
    // Has to run before the total's text is copied to the cost field and blanked.
    this.showTotal();
    // The price is for all of it.
    this.view.txtCost.text = this.view.txtTotalCost.text;
    this.view.txtTotalCost.text = '';
  }

  protected override get count(): number {
    return 1;
  }

  protected buy(): void {
    const { AuctionId, BuyPrice } = this.lot.itemData;
    const { start, end } = auctionOf(this.kind);
    const now = CGame.time.serverTime;
    // The start belongs to the auction and the end does not: with hours from 1000 to 5000, a
    // purchase at 1000 is sent and one at 5000 is refused. The 1 in the requests below marks a
    // purchase at the full price; bids send 0 there.
    if (now < start || now >= end) tell(NO_AUCTION);
    else if (this.kind === AuctionKind.World) UnionMgr.it().C2SGlobalAuctionItemDo(AuctionId, 1, BuyPrice);
    else UnionMgr.it().C2SGangAuctionItemDo(AuctionId, 1, BuyPrice);
  }
}
