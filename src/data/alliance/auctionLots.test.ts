// What an auction lets the player do, and what bids cost.
import { expect, test, vi } from 'vitest';
import { App } from '#core/hub/App';
import type { AuctionItem, ItemPair } from '#protocol/index';
import { Badge, Bids, lotsOf, Sale } from './auctionLots';
import { canRaise, nextBid } from './bids';

// Checks the price steps of bids and the lists built by lotsOf against fixed numbers. vitest lifts
// this mock above the imports, so auctionLots already gets the mocked itemInfo, which knows ids
// above 0. The player is user 1 throughout, so a lot led by 2 is one where he was beaten.
vi.mock('../items/itemInfo', () => ({ itemInfo: (id: number) => (id > 0 ? {} : undefined) }));
vi.spyOn(App, 'P', 'get').mockReturnValue({ getUserId: () => 1 } as never);

const JADE = 420001;
/**
 * Amount 0 gives an empty list, which saleOf reads as not on offer in that way.
 */
const price = (amount: number): ItemPair[] => (amount ? [[JADE, amount]] : []);
const bid = (UserId: number, amount: number, DoTime = 0) => ({
  UserId,
  UserName: '',
  Price: price(amount),
  DoTime,
});

/**
 * With leader 0 the spread adds nothing, so nobody has bid. Otherwise player 1 has a logged bid at
 * index 0, to which Last points.
 */
function lot(first: number, buy: number, leader = 0, End = 0, time = 0): AuctionItem {
  const own = bid(1, 100, time);
  return {
    AuctionId: time,
    ShopItem: [[7, 1]],
    StartPrice: price(first),
    BuyPrice: price(buy),
    End,
    EndTime: 0,
    ...(leader && { CurAuctionDo: bid(leader, 200), LogAuctionDo: [own], UserIn: { 1: { Last: 0 } } }),
  };
}

test('bids rise by steps up to the price that buys at once', () => {
  const at = (leading: number, buy = 0) => {
    const item = { ...lot(leading, buy), CurAuctionDo: bid(2, leading) };
    return [0, 1, 2, 3, 4].map((steps) => nextBid(item, 0.05, steps));
  };
  expect(at(1000)).toEqual([1050, 1103, 1155, 1208, 1260]);
  // 200 rises to 210, and two steps make 210 * 1.1. Floating point lands just above 231, so
  // Math.ceil gives 232.
  expect(at(200)[2]).toBe(232);
  expect(at(1000, 1200)).toEqual([1050, 1103, 1155, 1200, 1200]);
  expect(nextBid(lot(1000, 0), 0.05)).toBe(1000);
  const leading = { ...lot(1000, 1200), CurAuctionDo: bid(2, 1000) };
  const mayRaise = (owned: number) => [0, 1, 2].map((steps) => canRaise(leading, 0.05, steps, owned));
  expect(mayRaise(9999), 'not to the full price').toEqual([true, true, false]);
  // canRaise looks one step ahead: 1103 is within 1110, but 1155 isn't.
  expect(mayRaise(1110)).toEqual([true, false, false]);
});

test('lots know what can still be bought, and where the own bids stand', () => {
  const states = (...item: Parameters<typeof lot>) => {
    const { all, own } = lotsOf([lot(...item)]);
    const tab = [Bids.Leading, Bids.Beaten, Bids.Won].find((one) => own[one].length > 0);
    const mine = tab === undefined ? undefined : own[tab][0];
    return [all[0]?.btnState, all[0]?.auctionState, tab, mine?.btnState, mine?.auctionState];
  };
  expect(states(100, 500)).toEqual([Sale.BuyOrBid, Badge.None, undefined, undefined, undefined]);
  expect(states(100, 500, 1)).toEqual([Sale.Buy, Badge.Leading, Bids.Leading, Sale.Buy, Badge.Leading]);
  expect(states(100, 0, 1).slice(2)).toEqual([Bids.Leading, Sale.Nothing, Badge.Leading]);
  expect(states(100, 0, 2, 2)).toEqual([Sale.Over, Badge.Over, Bids.Beaten, Sale.Over, Badge.Beaten]);
  expect(states(100, 0, 1, 2).slice(2)).toEqual([Bids.Won, Sale.Nothing, Badge.Won]);
  expect(states(0, 500, 1, 2)[2]).toBeUndefined();
  // A closed lot has no own tab, although the player did bid.
  expect(states(100, 0, 2, 1).slice(1, 3)).toEqual([Badge.Closed, undefined]);
});

test('the newest twenty of the beaten bids are listed, and final prices are summed anew', () => {
  const items = Array.from({ length: 25 }, (_, time) => lot(100, 0, 2, 2, time));
  const { own, total } = lotsOf(items);
  expect(own[Bids.Beaten].map(({ itemData }) => itemData.AuctionId)).toEqual(
    Array.from({ length: 20 }, (_, i) => 24 - i),
  );
  // 25 lots at 200 each make 5000; beaten lots past the twentieth still count.
  expect([total, lotsOf(items).total]).toEqual([5000, 5000]);
});
