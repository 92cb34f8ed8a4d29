// The auctions of the world and of the alliance: lots that can be bid for or bought at once. Each day has new ones.
import { fullPrice, nextBid } from '#data/alliance/bids';
import type { GameRequests } from '#protocol/catalogue';
import type { ItemPair } from '#protocol/common';
import type { AuctionItem } from '#protocol/records/alliance';
import { MailFlag } from '#protocol/records/mail';
import { ItemId } from '#protocol/samples/items';
import { LOTS } from '../../../../content/rules/worldBoss';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { secondsInto } from '../../day';
import { kept, now, type Player } from '../../players';
import { earn, pay } from '../../purse';
import { alliancesOf } from '../../world/alliances/allianceBook';
import { alliesOf } from '../../world/alliances/members';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { reward, write } from '../mail';

const DAY = 86_400;
const LASTS = 20 * 3600;
const RATE = settings.Family.AuctionBiddingRate / 10_000;

const price = (amount: number): ItemPair[] => (amount > 0 ? [[ItemId.Jade, amount]] : []);

/** Of what an alliance's members pay, this comes back to all of them. */
const SHARED = settings.Family.AuctionRebateRate / 10_000;

interface Day {
  start: number;
  lots: AuctionItem[];
  isShared?: boolean;
}

function give(world: World, id: number | undefined, items: ItemPair[]): void {
  const player = world.citizen(id);
  if (player) earn(player, items, world.push(player));
}

/** What the world's memory calls them: its own, or that of an alliance. */
type Which = 'auction' | `auction${number}`;

const dayOf = (world: World, which: Which): Day => kept(world, which, (): Day => ({ start: 0, lots: [] }));

/** Once the day's auction of an alliance has ended. */
function share(world: World, which: Which): void {
  const day = dayOf(world, which);
  const members = alliesOf(world, Number(which.replace('auction', '')));
  if (day.isShared || members.length === 0 || now() < day.start + LASTS) return;
  day.isShared = true;
  const paid = day.lots.reduce((sum, { CurAuctionDo }) => sum + (CurAuctionDo?.Price[0]?.[1] ?? 0), 0);
  const part = price(Math.floor((paid * SHARED) / members.length));
  if (part.length > 0) for (const member of members) reward(member, 'mail.share', part, world.push(member));
}

/** Who leads when a lot's time is up has it, and hears of it by mail. Gives those that have ended just now. */
function settle(world: World, which: Which): AuctionItem[] {
  const ended = dayOf(world, which).lots.filter(({ End, EndTime }) => End === 0 && now() >= EndTime);
  for (const lot of ended) {
    lot.End = SOLD;
    const winner = world.citizen(lot.CurAuctionDo?.UserId);
    if (winner) reward(winner, 'mail.lot', lot.ShopItem, world.push(winner));
  }
  share(world, which);
  return ended;
}

/** An alliance is no more: what is still called there goes to nobody, and who leads has his money back. */
export function closeAuction(world: World, alliance: number): void {
  const which: Which = `auction${alliance}`;
  settle(world, which);
  for (const { End, CurAuctionDo } of dayOf(world, which).lots) {
    const leader = End === 0 && world.citizen(CurAuctionDo?.UserId);
    if (!leader || !CurAuctionDo) continue;
    earn(leader, CurAuctionDo.Price, world.push(leader));
    write(leader, 'mail.bid', 'mail.bid.text', MailFlag.SYS, world.push(leader));
  }
  delete world.features[which];
}

function tellAll(world: World, List: AuctionItem[]): void {
  world.tell('S2C_NGlobalAuctionItem', { List });
}

function tellAllies(world: World, alliance: number, List: AuctionItem[]): void {
  for (const ally of alliesOf(world, alliance)) world.push(ally)('S2C_NGangAuctionItem', { List });
}

function today(world: World, which: Which): Day {
  const start = now() - secondsInto(DAY, now());
  settle(world, which);
  const day = dayOf(world, which);
  if (day.start !== start) {
    const lots = LOTS.map(([thing, first, buy], i) => ({
      AuctionId: start + i,
      ShopItem: [thing],
      StartPrice: price(first),
      BuyPrice: price(buy),
      End: 0,
      EndTime: start + LASTS,
    }));
    Object.assign(day, { start, lots, isShared: false });
  }
  return day;
}

type Bid = GameRequests['C2S_GangAuctionItemDo'];

/** `End` of a lot. */
const SOLD = 2;

const REFUSED = 0;
const DONE = 1;
const CLOSED = 2;
const DEARER = 3;

function lotsOf(world: World, which: Which) {
  const { start, lots } = today(world, which);
  return { Ret: 1, Start: start, End: start + LASTS, DelayNum: 0, List: lots };
}

/** Tells how it went, and the lot if it has changed. */
function take(
  world: World,
  player: Player,
  which: Which,
  { AuctionId, Do, Price }: Bid,
  push: Push,
): [number, AuctionItem?] {
  const lot = today(world, which).lots.find((one) => one.AuctionId === AuctionId);
  if (lot?.End !== 0) return [CLOSED];
  const { UserID, Name } = player.user;
  const leader = lot.CurAuctionDo;
  const full = fullPrice(lot);
  const amount = Do ? full : Math.min(full, Price[0]?.[1] ?? 0);
  const mayBid = lot.StartPrice.length > 0 && leader?.UserId !== UserID;
  if (!amount || (!Do && !mayBid)) return [REFUSED];
  if (!Do && amount < nextBid(lot, RATE)) return [DEARER];
  if (!Number.isInteger(amount) || !pay(player, [[ItemId.Jade, amount]], push)) return [REFUSED];
  const bid = { UserId: UserID, UserName: Name, Price: price(amount), DoTime: now() };
  // Whoever led has his money back.
  if (leader) give(world, leader.UserId, leader.Price);
  lot.CurAuctionDo = bid;
  lot.LogAuctionDo = [...(lot.LogAuctionDo ?? []), bid];
  lot.UserIn = { ...lot.UserIn, [UserID]: { Last: lot.LogAuctionDo.length - 1 } };
  // Whoever bids the full price has bought it.
  if (amount === full) {
    lot.End = SOLD;
    earn(player, lot.ShopItem, push);
  }
  return [DONE, lot];
}

/** Also where nobody looks. Whoever is there hears which lots are sold; he asks for a new day's. */
export function everySecond(world: World): void {
  const ended = settle(world, 'auction');
  if (ended.length > 0) tellAll(world, ended);
  for (const { Id } of alliancesOf(world)) {
    const own = settle(world, `auction${Id}`);
    if (own.length > 0) tellAllies(world, Id, own);
  }
}

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => homeWorldOf(services, player);

  return {
    C2S_GlobalAuctionGet: (player) => lotsOf(worldFor(player), 'auction'),

    C2S_GlobalAuctionItemDo(player, bid, push) {
      const world = worldFor(player);
      const [Ret, lot] = take(world, player, 'auction', bid, push);
      if (lot) tellAll(world, [lot]);
      return { Ret, Do: lot?.End === SOLD ? 1 : bid.Do };
    },

    C2S_GangAuctionGet(player) {
      const { GangId } = player.user;
      if (GangId <= 0) return { Ret: 0, Start: 0, End: 0, DelayNum: 0, List: [] };
      return lotsOf(worldFor(player), `auction${GangId}`);
    },

    C2S_GangAuctionItemDo(player, bid, push) {
      const world = worldFor(player);
      const { GangId } = player.user;
      const [Ret, lot] =
        GangId > 0 ? take(world, player, `auction${GangId}`, bid, push) : [REFUSED, undefined];
      if (lot) tellAllies(world, GangId, [lot]);
      return { Ret, Do: lot?.End === SOLD ? 1 : bid.Do };
    },
  };
}
