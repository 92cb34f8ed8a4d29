// The auction of the alliance.
import { ComAuctionCell, CommonFullScreenWnd } from '../CommonRes';
import { component, FILL, SCREEN, stack } from '../form';

/**
 * Fills the screen with a window frame and lays the auction over it, from 94 below the top.
 */
export const AuctionUnionWnd = component(
  'r7wdkv',
  { comWindow: CommonFullScreenWnd, auctionCell: ComAuctionCell },
  (m) => stack(SCREEN, m.comWindow(FILL), m.auctionCell({ w: SCREEN.w, top: 94, bottom: 0 })),
);
