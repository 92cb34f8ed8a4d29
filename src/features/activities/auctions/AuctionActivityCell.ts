// The world's auction as a page of the hub.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { ActivityTab } from '#types/activities';
import { UI_AuctionActivityCell } from '#ui/bindings/ActivityRes';
import { AuctionKind } from '#ui/common/auctions/auctions';
import { ComAuctionCell } from '#ui/common/auctions/ComAuctionCell';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';

/**
 * Shows the world's auction inside the hub by handing its list to an auction cell that the page
 * owns. The list goes in when the hub shows the page; the hub's later refreshes reach the empty
 * upDataUI and so don't set the list again.
 */
export class AuctionActivityCell extends UIComponent<UI_AuctionActivityCell> {
  static {
    register('AuctionActivityCell', this);
  }

  private auction!: ComAuctionCell;

  override onInit(): void {
    this.auction = this.own(ComAuctionCell.on(this.view.auctionCell, AuctionKind.World));
  }

  upData(): void {
    this.auction.setData(App.F.worldAuction.getAuctionList());
  }

  /** The auction hears of its own changes. */
  upDataUI(): void {}
}

fixedPage(ActivityTab.WorldAuction, {
  title: 53735,
  isOpen: () => App.F.worldAuction.isRunning,
  // The hub calls this the first time the page is wanted and keeps what it gets.
  make: () => AuctionActivityCell.on(viewOf(UI_AuctionActivityCell)),
});
