// The two auctions: the alliance's, and the world's.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import type { Auction } from '#data/alliance/Auction';

export const enum AuctionKind {
  Alliance = 0,
  World = 1,
}

export const auctionOf = (kind: AuctionKind): Auction =>
  kind === AuctionKind.World ? App.F.worldAuction : App.F.auction;

/** Its lots are for members. */
export const isBarred = (kind: AuctionKind): boolean =>
  kind === AuctionKind.Alliance && App.P.getGangId() <= 0;

/** Seconds after the start in which lots can only be looked at. */
export const noticeOf = (kind: AuctionKind): number =>
  kind === AuctionKind.World ? Global.it().getWorldAuctionDelayTime() : Global.it().getAuctionDelayTime();
