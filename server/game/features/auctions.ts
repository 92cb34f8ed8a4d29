// The world's auction: lots that can be bid for or bought at once. Each day has new ones.
import type { ItemPair } from '#protocol/common';
import type { AuctionItem } from '#protocol/records/alliance';
import settings from '../../../content/settings/Global.json' with { type: 'json' };
import type { Answers, Push } from '../answers';
import { kept, now, type Player } from '../players';
import { earn, pay } from '../purse';

/**
 * Sells the goods of the day to the highest bidder or at once for a fixed price. The lots are kept
 * with each player, and both requests fetch them through today, which first settles lots whose
 * time is up and then lays out new ones if the day has changed. A bid is paid when it is made, so
 * winning at the end costs nothing more.
 */
const JADE = 420001;
const DAY = 86_400;
const LASTS = 20 * 3600;
/**
 * Given in ten-thousandths: 500 would be 0.05.
 */
const RATE = settings.Family.AuctionBiddingRate / 10_000;

/** What is sold, its first price and the one that buys it at once; 0 is none. */
const GOODS: readonly [thing: ItemPair, first: number, buy: number][] = [
  [[110020, 5], 400, 900],
  [[130005, 1], 300, 0],
  [[100015, 10], 0, 2500],
  [[120012, 3], 500, 1400],
  [[110070, 8], 200, 600],
  [[210003, 1], 1000, 3000],
];
/**
 * No price is an empty list, so reading its first amount gives undefined, which the checks on bids
 * and purchases refuse.
 */
const price = (amount: number): ItemPair[] => (amount > 0 ? [[JADE, amount]] : []);

interface Day {
  start: number;
  lots: AuctionItem[];
}

/** Who leads at the end has the lot. */
function settle(player: Player, lots: readonly AuctionItem[], push: Push): void {
  for (const lot of lots) {
    if (lot.End !== 0 || now() < lot.EndTime) continue;
    // Closed before paying out, so a later call passes over the lot and the goods are given once.
    lot.End = 2;
    if (lot.CurAuctionDo?.UserId === player.user.UserID) earn(player, lot.ShopItem, push);
  }
}

function today(player: Player, push: Push): Day {
  // Midnight UTC in seconds; lots laid out for this day end at 20:00 UTC.
  const start = Math.floor(now() / DAY) * DAY;
  const day = kept(player, 'auction', (): Day => ({ start: 0, lots: [] }));
  // Must come before the lots are replaced, or a lot won yesterday would be lost with the old
  // list.
  settle(player, day.lots, push);
  if (day.start !== start) {
    const lots = GOODS.map(([thing, first, buy], i) => ({
      AuctionId: `${start}-${i}`,
      ShopItem: [thing],
      StartPrice: price(first),
      BuyPrice: price(buy),
      End: 0,
      EndTime: start + LASTS,
    }));
    Object.assign(day, { start, lots });
  }
  return day;
}

const REFUSED = 0;
const DONE = 1;
const CLOSED = 2;
const DEARER = 3;

export const answers: Answers = {
  C2S_GlobalAuctionGet(player, _, push) {
    const { start, lots } = today(player, push);
    return { Ret: 1, Start: start, End: start + LASTS, DelayNum: 0, List: lots };
  },

  C2S_GlobalAuctionItemDo(player, { AuctionId, Do, Price }, push) {
    const lot = today(player, push).lots.find((one) => one.AuctionId === AuctionId);
    // An unknown lot counts as closed too, because undefined is not 0.
    if (lot?.End !== 0) return { Ret: CLOSED, Do };
    const { UserID, Name } = player.user;
    const leader = lot.CurAuctionDo;
    // Rounded up: at a rate of 0.05, a bid of 401 asks for at least 422.
    const least = leader ? Math.ceil((leader.Price[0]?.[1] ?? 0) * (1 + RATE)) : lot.StartPrice[0]?.[1];
    const amount = Do ? lot.BuyPrice[0]?.[1] : Price[0]?.[1];
    // The leader cannot outbid himself, but he may still buy the lot at once.
    if (!amount || (!Do && (!least || leader?.UserId === UserID))) return { Ret: REFUSED, Do };
    if (!Do && amount < (least ?? 0)) return { Ret: DEARER, Do };
    if (!Number.isInteger(amount) || !pay(player, [[JADE, amount]], push)) return { Ret: REFUSED, Do };
    const bid = { UserId: UserID, UserName: Name, Price: price(amount), DoTime: now() };
    // Whoever led has his money back.
    if (leader?.UserId === UserID) earn(player, leader.Price, push);
    lot.CurAuctionDo = bid;
    lot.LogAuctionDo = [...(lot.LogAuctionDo ?? []), bid];
    lot.UserIn = { ...lot.UserIn, [UserID]: { Last: lot.LogAuctionDo.length - 1 } };
    if (Do) {
      // Without this, settle would hand the goods to the buyer again, since he now leads.
      lot.End = 2;
      earn(player, lot.ShopItem, push);
    }
    push('S2C_NGlobalAuctionItem', { List: [lot] });
    return { Ret: DONE, Do };
  },
};
