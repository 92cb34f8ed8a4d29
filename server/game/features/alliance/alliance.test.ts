// What members of an alliance can buy.
import { afterEach, expect, test, vi } from 'vitest';
import { fullPrice, nextBid } from '#data/alliance/bids';
import type { ItemPair } from '#protocol/common';
import type { AuctionItem } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { ItemId } from '#protocol/samples/items';
import { sampleTokens, sampleUser } from '#protocol/samples/user';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import { now, type Player } from '../../players';
import { playWith } from '../../testing';
import { worldOf } from '../../world/World';
import * as shops from '../shops/shops';
import * as auctions from './auctions';

/**
 * Plays the alliance shop and the auctions through requests, as members would, and checks replies,
 * tokens and letters. Each test starts a game of its own with playWith. The auction tests set the
 * clock to NOON and move it by hand, because lots close by time and not by request.
 */
const HOUR = 3_600_000;
const LIMITED_PAGE = 1;
/** Lots are called all day and closed in the evening. */
const NOON = new Date('2026-12-01T12:00:00+08:00');

// Puts the real clock back, or the faked one of an auction test would reach into the next test.
afterEach(() => void vi.useRealTimers());

test('the shop serves members, as far as honour, stock and limits go', () => {
  const { user, ask } = playWith([shops], { Tokens: sampleTokens({ [TokenType.GangContr]: 15_000 }) });
  const buy = (Idx: number, Num: number, Type = 0) => ask('C2S_GDShopBuy', { Idx, Num, Type }).Ret;
  // Without an alliance both the list and the purchase are refused, though the honour would
  // suffice.
  expect([ask('C2S_GDShopList', {}).Ret, buy(0, 1)]).toEqual([0, 0]);
  user.GangId = 20001;
  expect(ask('C2S_GDShopList', {})?.RandomShows).toHaveLength(6);
  // The factor on the price is read from the list, so the sum below holds whichever one the
  // limited page shows.
  const [{ DShopOdd = 0 } = {}] = ask('C2S_GDShopList', {}).RandomShows;
  // Only the first is a proper purchase; the others ask for none, for a fraction, for too many,
  // and for a row that does not exist.
  expect([buy(0, 1), buy(0, 0), buy(0, 1.5), buy(0, 500), buy(99, 1)]).toEqual([1, 0, 0, 0, 0]);
  expect([buy(0, 1, LIMITED_PAGE), buy(0, 1, LIMITED_PAGE)]).toEqual([1, 0]);
  // One piece at 120 and one from the limited page at 120 times its factor; the refused purchases
  // cost nothing.
  expect(user.Tokens[TokenType.GangContr]).toBe(15_000 - 120 - 120 * DShopOdd);
  expect(ask('C2S_GDShopList', {}).Shows[0]?.DNum).toBe(199);
});

test('a member buys no more than his own limit, however many there are and however much honour he has', () => {
  const { user, ask } = playWith([shops], {
    GangId: 20001,
    Tokens: sampleTokens({ [TokenType.GangContr]: 1_000_000 }),
  });
  const buy = (Num: number) => ask('C2S_GDShopBuy', { Idx: 1, Num, Type: LIMITED_PAGE }).Ret;
  expect(ask('C2S_GDShopList', {}).RandomShows[1]?.DNum).toBe(20);
  // The limit is two: 3 is too many, 1 passes, 2 more would make three, 1 more reaches the limit,
  // and the last is over it. With 20 in stock and a million in honour, nothing else can be the
  // reason.
  expect([buy(3), buy(1), buy(2), buy(1), buy(1)]).toEqual([0, 1, 0, 1, 0]);
  expect(user.Tokens[TokenType.GangContr]).toBeLessThan(1_000_000);
});

test('a lot that is bought at once belongs to the buyer, and nobody pays for it again', () => {
  vi.useFakeTimers({ now: NOON });
  const { user, ask } = playWith([auctions], {
    GangId: 20001,
    Tokens: sampleTokens({ [TokenType.Cash]: 2000 }),
  });
  const lots = ask('C2S_GangAuctionGet', {}).List;
  // A lot may have no price for buying at once, so one that has it is picked.
  const lot = lots.find(({ BuyPrice }) => BuyPrice.length > 0);
  const buy = () => ask('C2S_GangAuctionItemDo', { AuctionId: lot?.AuctionId ?? 0, Do: 1, Price: [] }).Ret;
  // The second try answers 2, for a lot that is gone, and the next check shows that the price was
  // taken once.
  expect([buy(), buy()]).toEqual([1, 2]);
  expect(user.Tokens[TokenType.Cash]).toBe(2000 - (lot?.BuyPrice[0]?.[1] ?? 0));
  const ofWorld = ask('C2S_GlobalAuctionGet', {}).List;
  expect(ofWorld.every(({ End }) => End === 0)).toBe(true);
});

test('members bid against each other: who is outbid has his money back, and half of what is paid is shared once', () => {
  vi.useFakeTimers({ now: NOON });
  // Each player gets a copy of the tokens; with a shared one, a payment by one would also change
  // what the other has.
  const Tokens = sampleTokens({ [TokenType.Cash]: 2000 });
  const { user, ask, askAs, others, news } = playWith([auctions], {
    UserID: 7,
    GangId: 20001,
    Tokens: { ...Tokens },
  });
  const ally: Player = {
    world: 1,
    features: {},
    lastSeen: now(),
    user: sampleUser({ UserID: 8, Name: 'Ben', GangId: 20001, Tokens: { ...Tokens } }, now()),
  };
  others.push(ally);
  const [lot] = ask('C2S_GangAuctionGet', {}).List;
  const bid = (amount: number) => ({
    AuctionId: lot?.AuctionId ?? 0,
    Do: 0 as const,
    Price: [[420001, amount]] as ItemPair[],
  });
  expect([ask('C2S_GangAuctionItemDo', bid(400)).Ret, user.Tokens[TokenType.Cash]]).toEqual([1, 1600]);
  // After a bid of 400, 410 is too little and answers 3, while 420 takes the lead.
  expect([
    askAs(ally, 'C2S_GangAuctionItemDo', bid(410)).Ret,
    askAs(ally, 'C2S_GangAuctionItemDo', bid(420)).Ret,
  ]).toEqual([3, 1]);
  // The first bidder has his 400 back, and the ally has paid only 420 of his 2000, nothing for the
  // refused bid.
  expect([user.Tokens[TokenType.Cash], ally.user.Tokens[TokenType.Cash]]).toEqual([2000, 1580]);
  const letters = () => news('S2C_MailEvent').map(({ TitleD }) => TitleD.Title);
  // Two seconds past 20:00 the lot is closed: one letter brings it to the winner, and each of the
  // two members gets a share. They are sorted, as their order does not matter here.
  vi.advanceTimersByTime(8 * HOUR + 2000);
  expect(letters().sort()).toEqual(['mail.lot', 'mail.share', 'mail.share']);
  // Another whole day brings no further letter, so the share is not paid out again.
  vi.advanceTimersByTime(24 * HOUR);
  expect(letters()).toHaveLength(3);
});

test('where the next bid would be dearer than the lot itself, the full price buys it', () => {
  vi.useFakeTimers({ now: NOON });
  const Tokens = sampleTokens({ [TokenType.Cash]: 2000 });
  const game = playWith([auctions], { UserID: 7, GangId: 20001, Tokens });
  const rival = game.welcome({ UserID: 8, GangId: 20001, Tokens: [...Tokens] });
  // Asked anew each time, because a bid changes the lot and with it the next bid.
  const lot = () => game.ask('C2S_GangAuctionGet', {}).List[0] as AuctionItem;
  const full = fullPrice(lot());
  const bid = (amount: number) => ({
    AuctionId: lot().AuctionId,
    Do: 0 as const,
    Price: [[ItemId.Jade, amount]] as ItemPair[],
  });
  expect(game.askAs(rival, 'C2S_GangAuctionItemDo', bid(full - 10)).Ret).toBe(1);
  const next = nextBid(lot(), settings.Family.AuctionBiddingRate / 10_000);
  // Sent as a bid with Do 0, but answered with Do 1: the lot was bought at once. The buyer pays
  // the full price and no more, and the rival's bid comes back whole.
  expect(game.ask('C2S_GangAuctionItemDo', bid(next))).toEqual({ Ret: 1, Do: 1 });
  expect([game, rival].map(({ user }) => user.Tokens[TokenType.Cash])).toEqual([2000 - full, 2000]);
  expect(game.askAs(rival, 'C2S_GangAuctionItemDo', bid(next)).Ret).toBe(2);
});

test('a lot comes to who leads though nobody looks; when the alliance ends, bids are paid back', () => {
  vi.useFakeTimers({ now: NOON });
  const { user, player, ask, services, news } = playWith([auctions], {
    GangId: 20001,
    Tokens: sampleTokens({ [TokenType.Cash]: 2000 }),
  });
  const letters = () => news('S2C_MailEvent').map(({ TitleD }) => TitleD.Title);
  const bid = () => {
    const [lot] = ask('C2S_GangAuctionGet', {}).List;
    return ask('C2S_GangAuctionItemDo', { AuctionId: lot?.AuctionId ?? 0, Do: 0, Price: [[420001, 400]] })
      .Ret;
  };
  expect([bid(), letters()]).toEqual([1, []]);
  // No request is made in between, so the lot must close by the timer alone.
  vi.advanceTimersByTime(8 * HOUR + 2000);
  expect(letters()).toEqual(['mail.lot', 'mail.share']);
  vi.advanceTimersByTime(12 * HOUR);
  // Two bids of 400 leave 1200 of 2000; the share has come as a letter and is not yet among the
  // tokens.
  expect([bid(), user.Tokens[TokenType.Cash]]).toEqual([1, 1200]);
  const close = () => auctions.closeAuction(worldOf(services, player), 20001);
  // Closing twice shows that the open bid is paid back once: 1200 and 400 make 1600, with a single
  // letter about it.
  close();
  close();
  expect([letters(), user.Tokens[TokenType.Cash]]).toEqual([['mail.lot', 'mail.share', 'mail.bid'], 1600]);
});
