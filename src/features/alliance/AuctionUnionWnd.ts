// The auction among members of the alliance.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { UI_AuctionUnionWnd } from '#ui/bindings/UnionRes';
import { AuctionKind } from '#ui/common/auctions/auctions';
import { ComAuctionCell } from '#ui/common/auctions/ComAuctionCell';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    AuctionUnionWnd: AuctionUnionWnd;
  }
}

const TITLE = 53724;

export class AuctionUnionWnd extends UIWindow<UI_AuctionUnionWnd> {
  static {
    register('AuctionUnionWnd', this);
  }

  constructor() {
    super(UI_AuctionUnionWnd);
  }

  override onInit(): void {
    const { comWindow, auctionCell } = this.view;
    this.own(CommonFullScreenWnd.on(comWindow, LMgr.TN(TITLE), this));
    this.own(ComAuctionCell.on(auctionCell, AuctionKind.Alliance)).setData(App.F.auction.getAuctionList());
  }
}
