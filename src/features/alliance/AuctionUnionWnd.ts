// The auction among members of the alliance.
import { App } from '#core/hub/App';
import { UI_AuctionUnionWnd } from '#ui/bindings/UnionRes';
import { AuctionKind } from '#ui/common/auctions/auctions';
import { ComAuctionCell } from '#ui/common/auctions/ComAuctionCell';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Hands the alliance's auction list to a shared auction cell once, when the window is set up; the
 * cell is owned by the window and does the rest of the display.
 */
export class AuctionUnionWnd extends UIWindow<UI_AuctionUnionWnd> {
  static {
    this.register(UI_AuctionUnionWnd, { title: 53724, is: ['closedInWar', 'membersOnly'] });
  }

  override onInit(): void {
    const { auctionCell } = this.view;
    this.own(ComAuctionCell.on(auctionCell, AuctionKind.Alliance)).setData(App.F.auction.getAuctionList());
  }
}
