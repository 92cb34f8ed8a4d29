// Red packets: cash in shares, from members for their alliance, and now and then from the game for everybody.
import type { RedLog } from '#protocol/records/social';
import { ItemId } from '#protocol/samples/items';
import { allianceTables } from '../../../../content/rules/alliance';
import { vipLevels } from '../../../../content/rules/vip';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { kept, now, type Player } from '../../players';
import { earn, pay, takeFrom } from '../../purse';
import { alliesOf, membersOf } from '../../world/alliances/members';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { stir } from './zeal';

/**
 * SHARES is how many shares a packet has; Limit is a percentage, used when packets are bought.
 */
const { Num: SHARES, Limit } = settings.Family.RedBag;
const { GangRed } = allianceTables;
/** Seconds between two of the game's own, and for how long they can be taken. */
const PAUSE = 900;
const OPEN = 600;
const OF_GAME = 300;
/** Rulers whom nobody plays take a share every few seconds, but leave some to players. */
const HANDS = 6;
/**
 * A packet of 10 shares is left alone by them once 6 are taken.
 */
const LEFT = 4;
/**
 * Most packets kept in one purse.
 */
const MOST = 20;

/** `Ret` of taking a share. */
const enum Taking {
  Failed = 0,
  Done = 1,
  Twice = 2,
  Gone = 3,
  DayIsOver = 4,
}

interface Purse {
  /**
   * RedId for the next packet. It counts up from 1 in everybody's purse, and from 1_000_001 in
   * that of alliance 10_000.
   */
  next: number;
  /**
   * Oldest first. Packets that have run out of time stay until the next one is sent, so read them
   * through packetsOf.
   */
  packets: RedLog[];
}

/** Of an alliance; 0 is everybody's. */
const purseOf = (world: World, id: number): Purse =>
  kept(world, `redPackets${id}`, (): Purse => ({ next: 1 + id * 100, packets: [] }));

/** What each ruler has given in packets, all in all. */
export const givenInPackets = (world: World): Record<number, number> =>
  kept(world, 'givenInPackets', () => ({}));

/**
 * A CloseTime of 0 never runs out; members' packets are sent that way.
 */
const isOpen = ({ CloseTime }: RedLog): boolean => CloseTime === 0 || CloseTime > now();
const packetsOf = (world: World, id: number): RedLog[] => purseOf(world, id).packets.filter(isOpen);

type Sender = Pick<RedLog, 'SendUId' | 'SendName' | 'SendHead' | 'Txt' | 'RedStatic'>;

/**
 * Stores the packet, then shows it to those who may take from it. Payment and permission are up to
 * the caller.
 */
function send(world: World, id: number, sender: Sender, Total: number, CloseTime = 0): RedLog {
  const purse = purseOf(world, id);
  const packet: RedLog = {
    ...sender,
    RedId: purse.next++,
    Num: SHARES,
    Total,
    Balance: Total,
    RecRedLs: [],
    CloseTime,
    BCheckOut: 0,
  };
  // Closed ones go first, and only then is the list cut to the newest 20, so they don't push out
  // packets that are still open.
  purse.packets = [...purse.packets.filter(isOpen), packet].slice(-MOST);
  tell(world, id, packet);
  return packet;
}

/**
 * Everybody's purse has a message of its own and reaches all citizens; an alliance's packet
 * reaches only the players among its members.
 */
function tell(world: World, id: number, RedLog: RedLog): void {
  const name = id > 0 ? 'S2C_NGRedBagLog' : 'S2C_NRedBagLog';
  for (const player of id > 0 ? alliesOf(world, id) : world.citizens) world.push(player)(name, { RedLog });
}

/** A share at random, about as much as the others; the last takes what is left. */
function shareOf({ Num, Balance, RecRedLs = [] }: RedLog): number {
  const left = Num - RecRedLs.length;
  // Handing over the whole rest makes the shares add up to exactly Total.
  if (left <= 1) return Balance;
  // Twice the average of what is left: with 300 for 10 shares the draw lies between 1 and 60, so
  // about 30 on average.
  const most = Math.floor((Balance / left) * 2);
  // The cap keeps at least 1 for each share still to come: with 10 for 10 shares most would be 2,
  // but 10 - 10 + 1 allows just 1. The outer max covers a draw of exactly 0.
  return Math.max(1, Math.min(Balance - left + 1, Math.ceil(Math.random() * most)));
}

const hasTaken = ({ RecRedLs = [] }: RedLog, id: number): boolean =>
  RecRedLs.some(({ MemberId }) => MemberId === id);

/**
 * Changes the packet in place and gives the amount drawn. It doesn't check whether a share is left
 * or whether this ruler has had one; callers do that first.
 */
function take(
  world: World,
  id: number,
  packet: RedLog,
  who: { Id: number; Name: string; Head: string },
): number {
  // Drawn before the new share is listed, as shareOf counts the listed ones to know how many
  // remain.
  const RecCash = shareOf(packet);
  packet.Balance -= RecCash;
  packet.BCheckOut = 1;
  const share = { MemberId: who.Id, MemberName: who.Name, RecHead: who.Head, RecCash, RecTime: now() };
  packet.RecRedLs = [...(packet.RecRedLs ?? []), share];
  // Told last, so that everybody sees the new balance along with the new share.
  tell(world, id, packet);
  return RecCash;
}

/**
 * Finds the packet, refuses if it must, and pays the share out as jade. The caller picks the purse
 * by id: 0 or the player's alliance.
 */
function takeAsPlayer(world: World, id: number, player: Player, redId: number, push: Push) {
  const { UserID: Id, Name, Head } = player.user;
  // Only open packets are searched, so one whose time is over is answered like one that never was:
  // Failed.
  const packet = packetsOf(world, id).find(({ RedId }) => RedId === redId);
  const refuse = (Ret: Taking) => ({ Ret, RedLog: packet ?? NO_PACKET });
  if (!packet) return refuse(Taking.Failed);
  // Asked before Gone, so that who already has a share is told so even when the packet is empty.
  if (hasTaken(packet, Id)) return refuse(Taking.Twice);
  if ((packet.RecRedLs ?? []).length >= packet.Num) return refuse(Taking.Gone);
  earn(player, [[ItemId.Jade, take(world, id, packet, { Id, Name, Head })]], push);
  return { Ret: Taking.Done, RedLog: packet };
}

/**
 * What a refusal carries when there is no packet to show. It may stand below takeAsPlayer because
 * that reads it only when called, after the module has loaded.
 */
const NO_PACKET: RedLog = {
  RedId: 0,
  SendUId: 0,
  SendName: '',
  SendHead: '',
  Txt: '',
  RedStatic: 0,
  Num: 0,
  Total: 0,
  Balance: 0,
  CloseTime: 0,
  BCheckOut: 0,
};

/** Rulers whom nobody plays help themselves. */
function helpThemselves(world: World, id: number): void {
  // The oldest packet with more than LEFT shares remaining. When it is down to those, the next one
  // gets its turn.
  const packet = packetsOf(world, id).find(({ Num, RecRedLs = [] }) => RecRedLs.length < Num - LEFT);
  const players = alliesOf(world, id).map(({ user }) => user.UserID);
  // Players are left out, as they take for themselves; the first ruler without a share in this
  // packet comes next.
  const ruler =
    packet && membersOf(world, id).find(({ Id }) => !players.includes(Id) && !hasTaken(packet, Id));
  // The share just leaves the packet: nothing is credited to the ruler.
  if (packet && ruler) take(world, id, packet, ruler);
}

function tend(world: World): void {
  // After a start the first packet of the game comes only when a full PAUSE has passed, while the
  // helping hands may begin at once.
  const clock = kept(world, 'redPacketClock', () => ({ next: now() + PAUSE, hands: now() }));
  if (now() >= clock.next) {
    // Moved on even if nobody is online, so a packet isn't sent the moment somebody returns.
    clock.next = now() + PAUSE;
    const sender = { SendUId: 0, SendName: '', SendHead: '', Txt: 'redPacket.wish', RedStatic: 1 };
    if (world.citizens.some((player) => world.isOnline(player)))
      send(world, 0, sender, OF_GAME, now() + OPEN);
  }
  if (now() - clock.hands < HANDS) return;
  clock.hands = now();
  // The set makes an alliance with several players count once, and alliances without any player
  // are passed over.
  for (const id of new Set(world.citizens.map(({ user }) => user.GangId)))
    if (id > 0) helpThemselves(world, id);
}

export const everySecond = tend;

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => homeWorldOf(services, player);
  // A member gets one share at most, so an alliance with fewer members than shares could never
  // empty a packet.
  const isBigEnough = (player: Player): boolean =>
    player.user.GangId > 0 && membersOf(worldFor(player), player.user.GangId).length >= SHARES;

  // The common end of buying a packet and of using one from the bag. Both must have checked and
  // charged the player before.
  function sendAs(player: Player, row: (typeof GangRed)[number], Txt: string): RedLog {
    const { UserID: SendUId, Name: SendName, Head: SendHead, GangId } = player.user;
    const world = worldFor(player);
    const given = givenInPackets(world);
    // Grows by the packet's full worth at once, however much of it is taken later.
    given[SendUId] = (given[SendUId] ?? 0) + row.Num;
    stir(world, GangId, 5);
    return send(world, GangId, { SendUId, SendName, SendHead, Txt, RedStatic: row.Id }, row.Num);
  }

  return {
    C2S_LRedBag: (player) => ({ Ret: 1, RedLogList: packetsOf(worldFor(player), 0) }),
    C2S_GLRedBag(player) {
      const { GangId } = player.user;
      return { Ret: GangId > 0 ? 1 : 0, RedLogList: GangId > 0 ? packetsOf(worldFor(player), GangId) : [] };
    },

    C2S_GBuyRedBag(player, { StaicId, Txt }, push) {
      const { user } = player;
      const row = GangRed.find(({ Id }) => Id === StaicId);
      const refused = { Ret: 0, RedLog: NO_PACKET, GangRedCash: user.GangRedCash };
      // Limit percent of SumCash, rounded down. With a SumCash of 1990 and a Limit of 10, packets
      // worth 199 in all may be bought.
      const most = Math.floor((user.SumCash * Limit) / 100);
      // Reaching the limit exactly is still allowed. GangRedCash holds what was bought so far, so
      // the worth of this packet is added before comparing.
      if (!row || !isBigEnough(player) || user.GangRedCash + row.Num > most) return refused;
      const [[item = 0, amount = 0] = []] = row.Cost;
      if (!pay(player, [[item, amount]], push)) return refused;
      // Only after paying, so a refused purchase doesn't use up the allowance.
      user.GangRedCash += row.Num;
      return { Ret: 1, RedLog: sendAs(player, row, Txt), GangRedCash: user.GangRedCash };
    },

    /** One of the bag. */
    C2S_GSRedBag(player, { Id, Txt }, push) {
      const item = player.user.Bags[Id]?.ProData[0];
      const row = GangRed.find(({ ItemId }) => ItemId === item);
      // takeFrom comes last because it removes the item; before it, nothing has changed.
      if (!row || !isBigEnough(player) || !takeFrom(player, Id, 1, push))
        return { Ret: 0, RedLog: NO_PACKET };
      return { Ret: 1, RedLog: sendAs(player, row, Txt) };
    },

    C2S_GRRedBag(player, { Redid }, push) {
      const { GangId } = player.user;
      if (GangId <= 0) return { Ret: Taking.Failed, RedLog: NO_PACKET };
      return takeAsPlayer(worldFor(player), GangId, player, Redid, push);
    },

    C2S_RRedBag(player, { Redid }, push) {
      const { user } = player;
      // An unknown VIP level allows 0, and so refuses. Only packets for everybody are counted
      // here, not those of the alliance.
      if (user.RedBagRNum >= (vipLevels[user.Vip]?.RedBagRNum ?? 0))
        return { Ret: Taking.DayIsOver, RedLog: NO_PACKET };
      const reply = takeAsPlayer(worldFor(player), 0, player, Redid, push);
      // A failed or repeated attempt doesn't use up one of the day's.
      if (reply.Ret === Taking.Done) user.RedBagRNum++;
      return reply;
    },
  };
}
