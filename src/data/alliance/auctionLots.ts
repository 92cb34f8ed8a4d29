// Lots of an auction as windows list them: what can still be done, and which bids lead, were beaten or have won.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import type { AuctionItem, ItemPair } from '#protocol/index';
import { itemInfo } from '../items/itemInfo';

/** What can be bought; pages of a row's `btnState`. */
export const enum Sale {
  BuyOrBid = 0,
  Buy = 1,
  Bid = 2,
  Nothing = 3,
  Over = 4,
}

/** Pages of a row's `auctionState`. */
export const enum Badge {
  None = 0,
  Beaten = 1,
  Won = 2,
  Leading = 3,
  Over = 4,
  Closed = 5,
}

/** Tabs of the player's own bids. */
export const enum Bids {
  Leading = 0,
  Beaten = 1,
  Won = 2,
}

/** `AuctionItem.End`. */
const enum End {
  Running = 0,
  Closed = 1,
  Over = 2,
}

export interface Lot {
  itemData: AuctionItem;
  btnState: Sale;
  auctionState: Badge;
  /** Who leads. */
  buyPlayerStr: string;
}

const LEADS = 53739;
/** Of the beaten ones only the newest are listed. */
const MOST_BEATEN = 20;

const isPriced = (price: readonly ItemPair[] | undefined): boolean => (price?.length ?? 0) > 0;

function saleOf({ BuyPrice, StartPrice }: AuctionItem): Sale {
  if (isPriced(BuyPrice)) return isPriced(StartPrice) ? Sale.BuyOrBid : Sale.Buy;
  return isPriced(StartPrice) ? Sale.Bid : Sale.Nothing;
}

/** Who leads can't bid again. */
const withoutBid = (sale: Sale): Sale =>
  sale === Sale.Bid ? Sale.Nothing : sale === Sale.BuyOrBid ? Sale.Buy : sale;

/** Where the player's own bid stands, if he has made one. */
function ownBid(item: AuctionItem, sale: Sale): [Bids, Sale, Badge] | null {
  const player = App.P.getUserId();
  if (!item.UserIn?.[player] || item.End === End.Closed) return null;
  const leads = item.CurAuctionDo?.UserId === player;
  if (item.End === End.Running)
    return leads ? [Bids.Leading, withoutBid(sale), Badge.Leading] : [Bids.Beaten, sale, Badge.Beaten];
  if (!leads) return [Bids.Beaten, Sale.Over, Badge.Beaten];
  return sale === Sale.Buy ? null : [Bids.Won, Sale.Nothing, Badge.Won];
}

const lastBid = ({ UserIn, LogAuctionDo }: AuctionItem): number =>
  LogAuctionDo?.[UserIn?.[App.P.getUserId()]?.Last ?? -1]?.DoTime ?? 0;

export interface Lots {
  all: Lot[];
  own: Record<Bids, Lot[]>;
  /** Final prices together. */
  total: number;
}

/** Lots of things that the tables don't know are left out. */
export function lotsOf(items: readonly AuctionItem[]): Lots {
  const lots: Lots = {
    all: [],
    own: { [Bids.Leading]: [], [Bids.Beaten]: [], [Bids.Won]: [] },
    total: 0,
  };
  for (const itemData of items) {
    const [thing] = itemData.ShopItem ?? [];
    if (!thing || !itemInfo(thing[0])) continue;
    const sale = saleOf(itemData);
    const leader = itemData.CurAuctionDo;
    const buyPlayerStr = leader?.UserId ? LMgr.Targs(LEADS, leader.UserName) : '';
    const own = ownBid(itemData, sale);
    const [, btnState = sale, auctionState = Badge.None] = own ?? [];
    if (own) lots.own[own[0]].push({ itemData, btnState, auctionState, buyPlayerStr });
    const lot: Lot = { itemData, btnState, auctionState, buyPlayerStr };
    if (itemData.End === End.Over) {
      Object.assign(lot, { btnState: Sale.Over, auctionState: Badge.Over });
      lots.total += leader?.Price[0]?.[1] ?? 0;
    } else if (itemData.End === End.Closed) lot.auctionState = Badge.Closed;
    lots.all.push(lot);
  }
  lots.own[Bids.Beaten] = lots.own[Bids.Beaten]
    .sort((a, b) => lastBid(b.itemData) - lastBid(a.itemData))
    .slice(0, MOST_BEATEN);
  return lots;
}
