// Friends and the points they send each other, rulers whom a player doesn't want to hear, and everybody's card.
import type { ById } from '#protocol/common';
import { TokenType } from '#protocol/records/item';
import type { FriendBaseInfo, FriendPointObj, PlayerCard } from '#protocol/records/social';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import settings from '../../../content/settings/limits/friends.json' with { type: 'json' };
import type { Answers, Push } from '../answers';
import { shuffled } from '../chance';
import { dayOf } from '../day';
import { kept, now, type Player } from '../players';
import { earn, itemOf } from '../purse';
import { cityOf } from '../world/land';
import { homeWorldOf, type World, worldOf } from '../world/World';
import type { Services } from './index';

/**
 * `Do` of a request to block; another value just lifts the block.
 */
const BLOCK = 0;
/**
 * `Type` of a request to take a point; another value sends one.
 */
const TAKE = 2;
/** A point from a friend. */
const [WAITS, TAKEN] = [1, 2];
/** Two neighbours whom the rich player knows. */
const NEIGHBOURS = [50_001, 50_002];

/**
 * Checked for both sides when somebody applies: with 49 friends he still may, with 50 he gets a
 * list-full answer.
 */
const MOST_FRIENDS = 50;
const MOST_FOUND = 20;
const RECOMMENDED = 6;
const LONGEST_GREETING = 100;
/** ms until somebody whom nobody plays becomes a friend. */
const THINKING = 1500;
/** `Flag` of who was found. */
const [STRANGER, ASKED, FRIEND] = [0, 1, 2];
/** `Ret` of an application. */
const enum Applied {
  /**
   * For an application to himself, to an unknown id or to somebody who is a friend already.
   */
  Refused = 0,
  /**
   * Also told to an applicant whom the other has blocked, though nothing is stored then.
   */
  Done = 1,
  Already = 2,
  OwnListFull = 3,
  OtherListFull = 4,
}

/** Who wants to be the player's friend, with what he says. */
const asking = (player: Player): Record<number, string> => kept(player, 'applications', () => ({}));

/**
 * The stored array itself, not a copy: handlers push to it and splice it, and that is how a change
 * is kept.
 */
export const friendsOf = (player: Player): number[] => kept(player, 'friends', () => []);
export const blockedBy = (player: Player): number[] => kept(player, 'blocked', () => []);

/**
 * Appends without looking for duplicates, so a second call for the same player would list the
 * neighbours twice.
 */
export function enrich(player: Player): void {
  friendsOf(player).push(...NEIGHBOURS);
  const words = 'I live beyond the river and would like to see your city some day, if you allow';
  Object.assign(asking(player), { 50003: words, 50004: '' });
  blockedBy(player).push(50_005);
}

/** Of today. Friends whom nobody plays send one each day. */
function pointsOf(player: Player) {
  // Day 0 differs from today's number, so the first use fills in the current day.
  const points = kept(player, 'friendPoints', () => ({
    day: 0,
    sent: [] as number[],
    taken: [] as number[],
  }));
  const day = dayOf(now());
  // On a new day the same object is refilled, since a fresh one would not be the one that is kept.
  // The arrays are new, however, so a caller should fetch them again and not hold them over
  // midnight.
  return points.day === day ? points : Object.assign(points, { day, sent: [], taken: [] });
}

/**
 * Removes the first match in place and tells whether there was one. The check matters: indexOf
 * gives -1 for a missing id, and splice(-1, 1) would drop the last entry.
 */
function without(list: number[], id: number): boolean {
  const place = list.indexOf(id);
  if (place >= 0) list.splice(place, 1);
  return place >= 0;
}

/**
 * Looks for a player first and then for a city on the map, so rulers whom nobody plays get a card,
 * too. Without a city there is no card, and callers take that as an unknown ruler.
 */
export function cardOf(services: Services, world: World, id: number): PlayerCard | undefined {
  const player = world.people.find(({ user }) => user.UserID === id);
  // Fields name who gathers there, too.
  const isHis = ({ Type, UId }: WorldMapData): boolean => Type === MapObjType.Player && UId === id;
  const city = player ? cityOf(player) : world.land.all().find(isHis);
  if (!city) return undefined;
  const { Name = '', Head = '', Lv = 1, Power = 0, Gang } = city;
  // What a player's own record says goes before what his city says: GangId comes from the user,
  // then from the city's gang, then is 0. OffLine is 0 for who is online and for rulers whom
  // nobody plays, otherwise the time last seen. TarInfo is left out without a player, as spreading
  // undefined adds no field.
  return {
    FriendId: id,
    FriendName: Name,
    HeadId: Head,
    Identity: Lv,
    Power,
    Vip: player?.user.Vip ?? 0,
    Area: player?.user.Pos ?? '',
    OffLine: player && !services.isOnline(player) ? player.lastSeen : 0,
    GangId: player?.user.GangId ?? Gang?.Id ?? 0,
    GangName: Gang?.Name ?? '',
    GangCode: Gang?.Code ?? '',
    SvrId: player?.world ?? world.id,
    ...(player && { TarInfo: player.user.Visit }),
  };
}

export function answers(services: Services): Answers {
  /** At sea friends at home are known, too. */
  const card = (player: Player, id: number) =>
    cardOf(services, worldOf(services, player), id) ?? cardOf(services, homeWorldOf(services, player), id);
  // Ids without a card drop out, and an id given twice yields one entry. Object.values of the
  // result runs by ascending id, not in the order of `ids`, because integer keys are sorted.
  const cards = (player: Player, ids: readonly number[]): ById<FriendBaseInfo> =>
    Object.fromEntries(ids.flatMap((id) => card(player, id) ?? []).map((one) => [one.FriendId, one]));

  // Undefined stands for a ruler whom nobody plays; the code below then skips his lists and
  // messages. The home world is asked even while the player is at sea.
  const playerBy = (player: Player, id: number): Player | undefined =>
    homeWorldOf(services, player).citizen(id);

  // Both directions of one friendship as the player sees them. Get is 0 when nothing came, 1 when
  // a point waits and 2 once it is taken; taken is tested first, as the friend's `sent` still
  // names the player afterwards.
  function pointOf(player: Player, friend: number): FriendPointObj {
    const { sent, taken } = pointsOf(player);
    const other = playerBy(player, friend);
    // pointsOf also brings the friend's record to today, so a point he sent yesterday no longer
    // waits.
    const waits = !other || pointsOf(other).sent.includes(player.user.UserID);
    return {
      UId: friend,
      Send: sent.includes(friend) ? 1 : 0,
      Get: taken.includes(friend) ? TAKEN : waits ? WAITS : 0,
    };
  }

  function send(player: Player, friend: number): boolean {
    if (pointOf(player, friend).Send === 1) return false;
    // Must come before the message: pointOf(other, …) reads this list, and without the entry the
    // friend would be told Get 0 instead of 1.
    pointsOf(player).sent.push(friend);
    const other = playerBy(player, friend);
    if (other) services.pushTo(other)('S2C_FriendPointNew', { Obj: pointOf(other, player.user.UserID) });
    return true;
  }

  function take(player: Player, friend: number, push: Push): boolean {
    const { taken } = pointsOf(player);
    // Needs a waiting point and room under the daily limit, which counts points from all friends
    // together.
    if (pointOf(player, friend).Get !== WAITS || taken.length >= settings.FriendPoint.MaxNum) return false;
    // Marks the friend as done for today, so a second request finds TAKEN and earns nothing.
    taken.push(friend);
    earn(player, [[itemOf(TokenType.FriendPoint), 1]], push);
    return true;
  }

  // Friendship goes before an open application. Applications lie with whoever receives them, so
  // ASKED is possible just for a ruler with a player behind him.
  const relationTo = (player: Player, other: Player | undefined, id: number): number => {
    if (friendsOf(player).includes(id)) return FRIEND;
    return other && asking(other)[player.user.UserID] !== undefined ? ASKED : STRANGER;
  };

  // Writes the friendship into both lists and tells both sides. A ruler whom nobody plays has no
  // list, so there it ends after the player's own half.
  function befriend(player: Player, id: number): void {
    const other = playerBy(player, id);
    friendsOf(player).push(id);
    services.pushTo(player)('S2C_NFriendLs', {});
    if (!other) return;
    friendsOf(other).push(player.user.UserID);
    services.pushTo(other)('S2C_NFriendLs', {});
  }

  /** Rulers whom nobody plays like everybody. */
  function apply(player: Player, id: number, words: string): number {
    const other = playerBy(player, id);
    const relation = relationTo(player, other, id);
    // These checks come first, so a full list is reported just for somebody who could become a
    // friend.
    if (id === player.user.UserID || !card(player, id) || relation === FRIEND) return Applied.Refused;
    if (relation === ASKED) return Applied.Already;
    if (friendsOf(player).length >= MOST_FRIENDS) return Applied.OwnListFull;
    if (other && friendsOf(other).length >= MOST_FRIENDS) return Applied.OtherListFull;
    // Answers as if the application had arrived, so the applicant doesn't learn that he is
    // blocked.
    if (other && blockedBy(other).includes(player.user.UserID)) return Applied.Done;
    // A player gets the greeting, cut to 100 characters, and decides himself. Nobody would answer
    // for the others, so a timer does it; unref keeps that timer from holding the process open.
    if (other) {
      asking(other)[player.user.UserID] = words.slice(0, LONGEST_GREETING);
      services.pushTo(other)('S2C_NFriendApply', {});
    } else setTimeout(() => befriend(player, id), THINKING).unref();
    return Applied.Done;
  }

  // An id can come from both lists, as a player and as the owner of a city; cards() merges the
  // two.
  const everybody = (player: Player): number[] => {
    const world = worldOf(services, player);
    const lords = world.land.all().flatMap(({ Type, UId }) => (Type === MapObjType.Player && UId ? UId : []));
    return [...world.people.map(({ user }) => user.UserID), ...lords];
  };

  return {
    C2S_FriendAddApply: (player, { ApplyUserId, Str }) => ({ Ret: apply(player, ApplyUserId, Str) }),
    C2S_FriendApplyList(player) {
      const waiting = asking(player);
      // Object keys are strings, while cards are looked up by number. An applicant without a card
      // is not shown but stays stored.
      const people = Object.values(cards(player, Object.keys(waiting).map(Number)));
      const ApplyMap = Object.fromEntries(
        people.map((one) => [one.FriendId, { ...one, Str: waiting[one.FriendId] }]),
      );
      return { Ret: 1, ApplyMap };
    },
    C2S_FriendDoApply(player, { ApplyUserId, DoIt }) {
      const waiting = asking(player);
      // Compared with undefined because an empty greeting is an application, too.
      if (waiting[ApplyUserId] === undefined) return { Ret: 0 };
      // Goes whatever the answer is, so a second answer to the same application gets Ret 0.
      delete waiting[ApplyUserId];
      if (DoIt === 1 && !friendsOf(player).includes(ApplyUserId)) befriend(player, ApplyUserId);
      return { Ret: 1 };
    },
    /** Without a name: some whom the player doesn't know. */
    C2S_FriendFind(player, { FindStr, Flag }) {
      const name = FindStr.trim().toLowerCase();
      // A search by name can also find friends and the player himself; the suggestions leave both
      // out.
      const found = Object.values(cards(player, everybody(player))).filter(({ FriendId, FriendName }) =>
        name
          ? FriendName.toLowerCase().includes(name)
          : FriendId !== player.user.UserID && !friendsOf(player).includes(FriendId),
      );
      // A search shows the 20 lowest matching ids, suggestions are 6 at random.
      const shown = name ? found.slice(0, MOST_FOUND) : shuffled(found).slice(0, RECOMMENDED);
      const FindMap = Object.fromEntries(
        shown.map((one) => [
          one.FriendId,
          { ...one, Flag: relationTo(player, playerBy(player, one.FriendId), one.FriendId) },
        ]),
      );
      // This Flag is the request's own, handed back; the one in each card tells the relation to
      // that ruler.
      return { Ret: 1, Flag, FindStr, FindMap };
    },
    C2S_ShowFriendList(player) {
      const friends = Object.values(cards(player, friendsOf(player)));
      const withPoints = friends.map((one) => {
        const { Get, Send } = pointOf(player, one.FriendId);
        return [one.FriendId, { ...one, Get, Send }];
      });
      return { Ret: 1, GetNum: pointsOf(player).taken.length, FriendMap: Object.fromEntries(withPoints) };
    },
    C2S_FriendPointOne(player, { UId, Type }, push) {
      const act = Type === TAKE ? take : send;
      // Who is no friend gets neither branch, so points can't be sent to or taken from strangers.
      const isDone = friendsOf(player).includes(UId) && act(player, UId, push);
      // Read after the act, as is Obj, so the answer already counts a point just taken.
      const GetNum = pointsOf(player).taken.length;
      return { Ret: isDone ? 1 : 0, Obj: pointOf(player, UId), GetNum };
    },
    C2S_FriendPointAll(player, _, push) {
      const friends = friendsOf(player);
      // Both calls run for each friend, whatever the first returns. One success among them is
      // enough for Ret 1.
      const done = friends.flatMap((id) => [send(player, id), take(player, id, push)]);
      const List = friends.map((id) => pointOf(player, id));
      return { Ret: done.includes(true) ? 1 : 0, List, GetNum: pointsOf(player).taken.length };
    },
    /** They lose each other. */
    C2S_FriendDel(player, { DelId }) {
      const other = playerBy(player, DelId);
      // The other side is told just when his list really changed, so a repeated request sends no
      // second message.
      if (other && without(friendsOf(other), player.user.UserID)) services.pushTo(other)('S2C_NFriendLs', {});
      return { Ret: without(friendsOf(player), DelId) ? 1 : 0 };
    },

    C2S_ShowBlackList: (player) => ({ Ret: 1, BlackMap: cards(player, blockedBy(player)) }),
    C2S_BlackList(player, { BlackUserId, Do }) {
      const blocked = blockedBy(player);
      // Done for both values of `Do`. Blocking somebody twice thus leaves one entry and answers 1
      // both times; lifting it twice answers 1, then 0.
      const isKnown = without(blocked, BlackUserId);
      const mayBlock = BlackUserId !== player.user.UserID && card(player, BlackUserId) !== undefined;
      if (Do === BLOCK && mayBlock) blocked.push(BlackUserId);
      return { Ret: (Do === BLOCK ? mayBlock : isKnown) ? 1 : 0, Do, BlackUserId };
    },

    C2S_ShowBaseInfo(player, { ShowUserId }) {
      const BaseInfo = card(player, ShowUserId);
      return BaseInfo ? { Ret: 1, BaseInfo } : { Ret: 0 };
    },
  };
}
