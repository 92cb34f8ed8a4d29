// Items and what they are good for.
import { expect, test, vi } from 'vitest';
import type { AuctionItem } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { MailFlag } from '#protocol/records/mail';
import { sampleBag, sampleTokens } from '#protocol/samples/user';
import { talentTables } from '../../../content/rules/talents';
import { now } from '../players';
import { earn, unpackPieces } from '../purse';
import { playWith } from '../testing';
import * as auctions from './alliance/auctions';
import * as bag from './bag';
import * as expedition from './expedition/expedition';
import * as heroes from './heroes/heroes';
import * as mail from './mail';

const PART = 180101;
const CHOICE_BOX = 130005;
const CALL = 110019;
const STAMINA = 130004;
const SEAL = 110064;
const BOOK = 130001;
const FAVOUR = 200003;

/**
 * Starts a game with just these items and adds helpers that speak of items, while the requests
 * themselves need the id of a stack.
 */
function play(items: Record<number, number>) {
  const game = playWith([{ answers: bag.answers }, expedition, heroes], {
    Bags: sampleBag(items),
    Tokens: sampleTokens({}),
  });
  // Looked up anew on each call, because stacks come and go as items are used and earned.
  const entry = (item: number): string =>
    Object.entries(game.user.Bags).find(([, { ProData }]) => ProData[0] === item)?.[0] ?? '';
  return {
    ...game,
    owned: (item: number): number => game.user.Bags[entry(item)]?.ProData[1] ?? 0,
    use: (item: number, Num: number, Choice = 0) =>
      game.ask('C2S_BagUseItem', { Id: entry(item), Num, Choice }),
    sell: (item: number, Num: number) => game.ask('C2S_BagSellItem', { Id: entry(item), Num })?.Ret,
  };
}

test('items are used up for what they give; what is worth nothing stays in the bag', () => {
  const { user, owned, use } = play({ [CHOICE_BOX]: 3, [STAMINA]: 2, [PART]: 5 });
  // Two boxes with the first choice give ten, five from each.
  expect(use(CHOICE_BOX, 2, 0)).toEqual({ Ret: 1, Rewards: [[CALL, 10]] });
  expect([owned(CHOICE_BOX), owned(CALL)]).toEqual([1, 10]);
  const before = user.Strength.Value;
  // Each of the two is worth 50 points of strength.
  expect([use(STAMINA, 2)?.Ret, user.Strength.Value - before]).toEqual([1, 100]);
  // Four refusals in turn: more boxes than the one left, a choice that doesn't exist, half a box,
  // and an item without any use.
  expect([use(CHOICE_BOX, 2), use(CHOICE_BOX, 1, 99), use(CHOICE_BOX, 0.5), use(PART, 1)]).toEqual(
    Array(4).fill({ Ret: 0, Rewards: [] }),
  );
  // A refused use must not take anything from the stack.
  expect([owned(CHOICE_BOX), owned(PART)]).toEqual([1, 5]);
});

test('a piece of equipment that is bought, or lay in a stack, can be worn', () => {
  const MAIL = 210003;
  const { user, player, push } = play({ [MAIL]: 2 });
  // Only entries with EData count as wearable pieces; a plain stack has none and is passed over.
  const pieces = () =>
    Object.values(user.Bags).flatMap(({ ProData: [id, amount], EData }) => (EData ? [[id, amount]] : []));
  // The second call shows that unpacking again changes nothing: the stack of two stays two single
  // pieces.
  unpackPieces(player, push);
  unpackPieces(player, push);
  expect(pieces()).toEqual([
    [MAIL, 1],
    [MAIL, 1],
  ]);
  // A piece that is earned arrives unpacked, so there are three entries in the bag and each is a
  // piece.
  earn(player, [[MAIL, 1]], push);
  expect([pieces().length, Object.keys(user.Bags).length]).toEqual([3, 3]);
});

test('a day of favour runs on from the last one', () => {
  const { user, use } = play({ [FAVOUR]: 2 });
  expect([use(FAVOUR, 1)?.Ret, use(FAVOUR, 1)?.Ret]).toEqual([1, 1]);
  // Times are in seconds and are turned into hours left. Two days make 48, on each of the four
  // buffs that the item starts.
  const left = Object.values(user.Buff.List ?? {}).map(({ Time }) => Math.round((Time - now()) / 3600));
  expect(left).toEqual([48, 48, 48, 48]);
});

test('a ruler at the end of all levels keeps his books', () => {
  const { user, owned, use } = play({ [BOOK]: 3 });
  const last = talentTables.Identity.at(-1);
  // One point short of what the last level asks, so the first book still counts and the second is
  // refused, which leaves two of three.
  Object.assign(user, { IdentityLv: last?.Id, Exp: (last?.Exp ?? 0) - 1 });
  expect([use(BOOK, 1)?.Ret, use(BOOK, 1)?.Ret, owned(BOOK)]).toEqual([1, 0, 2]);
});

test('items with a price are sold for gold', () => {
  const { user, owned, sell } = play({ [PART]: 5, [STAMINA]: 1 });
  const gold = user.Tokens[TokenType.Gold] ?? 0;
  // Only the first sale goes through. Then four are asked of the three left, a negative number is
  // tried, and the last item has no price.
  expect([sell(PART, 2), sell(PART, 4), sell(PART, -1), sell(STAMINA, 1)]).toEqual([1, 0, 0, 0]);
  // Two parts at 10 gold each make the 20.
  expect([owned(PART), owned(STAMINA), user.Tokens[TokenType.Gold]]).toEqual([3, 1, gold + 20]);
});

test('fragments call a hero, and only once', () => {
  const { user, ask, owned } = play({ 151001: 45 });
  // With no heroes at all, the first call can't fail because hero 1001 is already there.
  user.Hero.List = [];
  const call = () => ask('C2S_HeroMerge', { CId: 1001 })?.Ret;
  // The call costs 20 of the 45 fragments. The 25 left would pay for another, so the second
  // refusal is due to the hero being there.
  expect([call(), call(), user.Hero.List.map(({ Id }) => Id), owned(151001)]).toEqual([1, 0, [1001], 25]);
});

test('recruits cost seals and need room', () => {
  const { user, ask, owned } = play({ [SEAL]: 3 });
  const free = user.Expedition.ArmNum;
  const recruit = (Num: number) => ask('C2S_ExpeditionGetArm', { Num })?.Ret;
  // Four recruits are more than three seals can pay; two are taken and leave one seal.
  expect([recruit(4), recruit(1_000_000), recruit(2)]).toEqual([0, 0, 1]);
  expect([owned(SEAL), user.Expedition.ArmNum - free]).toEqual([1, 2]);
});

test('auctions take the highest bid and hand over the lot when they end', () => {
  // A fixed clock makes the lots predictable and lets the test jump past their end.
  vi.useFakeTimers({ now: Date.UTC(2026, 0, 5, 8) });
  const { user, ask } = playWith([auctions, mail], {
    Tokens: sampleTokens({ [TokenType.Cash]: 2000 }),
    Bags: {},
  });
  const [calls, boxes] = ask('C2S_GlobalAuctionGet', {}).List;
  // Do 0 places a bid of the given amount; Do 1 buys the lot outright.
  const offer = (lot: AuctionItem | undefined, amount: number, Do: 0 | 1 = 0) =>
    ask('C2S_GlobalAuctionItemDo', { AuctionId: lot?.AuctionId ?? 0, Do, Price: [[420001, amount]] })?.Ret;
  const owned = () => Object.values(user.Bags).map(({ ProData }) => ProData);
  // 299 is too low and answered with 3, 9000 is more than the 2000 in cash, 300 is taken, and 400
  // on top of the player's own bid is refused.
  expect([offer(boxes, 299), offer(boxes, 9000), offer(boxes, 300), offer(boxes, 400)]).toEqual([3, 0, 1, 0]);
  // Buying costs 900 whatever amount is sent, and a lot that is gone answers 2.
  expect([offer(calls, 1, 1), offer(calls, 1, 1), owned()]).toEqual([1, 2, [[110020, 5]]]);
  // The bid of 300 is already paid while the auction still runs.
  expect(user.Tokens[TokenType.Cash]).toBe(2000 - 300 - 900);
  vi.setSystemTime(Date.UTC(2026, 0, 6, 8));
  // Asked again a day later, before the mail is fetched, so that the ended auction is settled and
  // its lot can be in the post.
  ask('C2S_GlobalAuctionGet', {});
  ask('C2S_MailGetByFlag', { Flag: MailFlag.SYS });
  expect(owned()).toContainEqual([CHOICE_BOX, 1]);
  vi.useRealTimers();
});
