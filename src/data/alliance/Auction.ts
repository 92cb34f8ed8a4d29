// An auction, the alliance's or the world's: what is offered, and where the player was outbid and hasn't seen it yet.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { AuctionItem, Time } from '#protocol/index';

/** The page of lost bids lists no more. */
const MOST_LOST = 20;

export interface Outbid {
  isCLick: boolean;
  /** Of the player's last bid. */
  time: Time;
  itemData: AuctionItem;
}

export class Auction {
  start: Time = 0;
  end: Time = 0;
  /** How often the end was put off. */
  delayNum = 0;
  private items: AuctionItem[] = [];
  /** By auctioned item. */
  private outbid: Record<number, Outbid> = {};

  /** `onLost`: something about lost bids has changed. */
  constructor(private readonly onLost = (): void => {}) {}

  get isRunning(): boolean {
    const { serverTime } = CGame.time;
    return serverTime >= this.start && serverTime < this.end;
  }

  /** Until the server says again when it runs. */
  forgetTimes(): void {
    this.start = this.end = this.delayNum = 0;
  }

  getAuctionList(): readonly AuctionItem[] {
    return this.items;
  }

  /** All items, or only news of some of them: what isn't held is left out then. */
  setAuctionList(items: AuctionItem[], isWhole: boolean): void {
    if (isWhole) this.items = items;
    else
      this.items = this.items.map(
        (held) => items.find(({ AuctionId }) => AuctionId === held.AuctionId) ?? held,
      );
    for (const item of this.items) this.follow(item);
    this.forgetOldest();
    this.onLost();
  }

  private follow(item: AuctionItem): void {
    const time = lostBid(item);
    const known = this.outbid[item.AuctionId];
    if (time === null) delete this.outbid[item.AuctionId];
    else
      this.outbid[item.AuctionId] = {
        isCLick: known?.isCLick === true && known.time === time,
        time,
        itemData: item,
      };
  }

  /** Nor does anybody care for bids on what is no longer offered. */
  private forgetOldest(): void {
    const newest = this.items
      .flatMap(({ AuctionId }) => this.outbid[AuctionId] ?? [])
      .sort((a, b) => b.time - a.time);
    this.outbid = Object.fromEntries(
      newest.slice(0, MOST_LOST).map((lost) => [lost.itemData.AuctionId, lost]),
    );
  }

  get hasNewLostBid(): boolean {
    return Object.values(this.outbid).some(({ isCLick }) => !isCLick);
  }

  /** Without an id all of them. */
  seeLostBids(auctionId?: number): void {
    const seen = auctionId === undefined ? Object.values(this.outbid) : [this.outbid[auctionId]];
    for (const lost of seen) if (lost) lost.isCLick = true;
    this.onLost();
  }
}

/** When the player made the last bid, if somebody else leads now. */
function lostBid({ End, UserIn, CurAuctionDo, LogAuctionDo = [] }: AuctionItem): Time | null {
  const player = App.P.getUserId();
  const own = UserIn?.[player];
  if (End || !own || CurAuctionDo?.UserId === player) return null;
  return LogAuctionDo[own.Last ?? 0]?.DoTime ?? null;
}
