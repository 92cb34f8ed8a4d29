// AuctionUnionWnd.
import { ComAuctionCell, CommonWindow } from '../CommonRes';
import { component } from '../form';

export const AuctionUnionWnd = component('r7wdkv', { comWindow: CommonWindow, auctionCell: ComAuctionCell });
