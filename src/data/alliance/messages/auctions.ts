// Auctions of the alliance and of the world.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import type { GameReplies, ItemPair, Received } from '#protocol/index';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { tell } from '../../tell';
import type { Auction } from '../Auction';

/**
 * Runs two auctions through the same code: 0 stands for the alliance's and 1 for the world's, and
 * e33005 carries that number so listeners know which one changed. A request for the list is
 * answered through takeAuction, while pushed lots go straight to setAuctionList with false. Bids
 * and purchases of both auctions end in takeBid.
 */
const BOUGHT = 53701;
const BID_TAKEN = 53702;
const CLOSED = 53703;
const DEARER = 53704;

export const auctions = {
  handlers: {
    S2C_GangAuctionGet: (reply) => takeAuction(App.F.auction, 0, reply),
    S2C_GlobalAuctionGet: (reply) => takeAuction(App.F.worldAuction, 1, reply),
    S2C_GangAuctionItemDo: takeBid,
    S2C_GlobalAuctionItemDo: takeBid,
    S2C_NGangAuctionItem({ List = [] }) {
      App.F.auction.setAuctionList(List, false);
      CGame.dispatchEvent(e.e33005, 0);
    },
    S2C_NGlobalAuctionItem({ List = [] }) {
      App.F.worldAuction.setAuctionList(List, false);
      CGame.dispatchEvent(e.e33005, 1);
    },
  },
  requests: {
    C2SGangAuctionGet(): void {
      Net.ask('C2S_GangAuctionGet', {});
    },
    C2SGlobalAuctionGet(): void {
      Net.ask('C2S_GlobalAuctionGet', {});
    },
    /** `buy` 1 buys at once, 0 bids. */
    C2SGangAuctionItemDo(auctionId: number, buy: 0 | 1, price: ItemPair[]): void {
      // Put up before sending; takeBid takes it down first thing, whatever Ret says.
      CGame.ui.showDelayPanel();
      Net.askAlone('C2S_GangAuctionItemDo', { AuctionId: auctionId, Do: buy, Price: price });
    },
    C2SGlobalAuctionItemDo(auctionId: number, buy: 0 | 1, price: ItemPair[]): void {
      CGame.ui.showDelayPanel();
      Net.askAlone('C2S_GlobalAuctionItemDo', { AuctionId: auctionId, Do: buy, Price: price });
    },
  },
} satisfies Topic;

/** 1: done, 2: the lot is closed, 3: its price has risen. */
function takeBid({ Ret, Do }: Received<GameReplies['S2C_GangAuctionItemDo']>): void {
  CGame.ui.hiddenDelayPanel();
  if (Ret === 1) tell(Do === 1 ? BOUGHT : BID_TAKEN);
  if (Ret === 2) tell(CLOSED);
  if (Ret === 1 || Ret === 2) CGame.ui.hidePanelByName('ComMyAuctionWnd');
  if (Ret === 3) tell(DEARER);
  // After a risen price only a bidder causes e33006. ComMyAuctionWnd stays open in this case,
  // while the price panel closes below.
  if (Ret === 3 && Do !== 1) CGame.dispatchEvent(e.e33006);
  CGame.ui.hidePanelByName('AuctionPriceBuyPanel');
}

function takeAuction(
  auction: Auction,
  which: 0 | 1,
  { Ret, Start = 0, End = 0, DelayNum = 0, List = [] }: Received<GameReplies['S2C_GangAuctionGet']>,
): void {
  if (Ret !== 1) return;
  // Times go in before the list, so code run by setAuctionList sees the new ones.
  Object.assign(auction, { start: Start, end: End, delayNum: DelayNum });
  auction.setAuctionList(List, true);
  CGame.dispatchEvent(e.e33005, which);
}
