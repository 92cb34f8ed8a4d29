// What the next bid for a lot costs.
import type { AuctionItem, ItemPair } from '#protocol/index';

/** [currency, amount] that stands now: the highest bid, else the first price. */
export const priceNow = ({ CurAuctionDo, StartPrice }: AuctionItem): ItemPair | undefined =>
  CurAuctionDo?.Price[0] ?? StartPrice?.[0];

/** By which share bids rise, and how often the player has raised the least one. */
function risen(item: AuctionItem, rate: number, steps: number): number {
  const now = priceNow(item)?.[1] ?? 0;
  const least = item.CurAuctionDo ? Math.ceil(now * (1 + rate)) : now;
  return Math.ceil(least * (1 + rate * steps));
}

/** For this much it can be had at once. */
export const fullPrice = ({ BuyPrice }: AuctionItem): number =>
  BuyPrice?.[0]?.[1] ?? Number.POSITIVE_INFINITY;

export const nextBid = (item: AuctionItem, rate: number, steps = 0): number =>
  Math.min(risen(item, rate, steps), fullPrice(item));

/** Whether one more step stays within what the player owns, and within the price for which it can be bought. */
export const canRaise = (item: AuctionItem, rate: number, steps: number, owned: number): boolean =>
  risen(item, rate, steps + 1) <= Math.min(owned, fullPrice(item));
