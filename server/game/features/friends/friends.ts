// Friends, who wants to be one, and rulers whom a player doesn't want to hear.
import { MapObjType } from '#protocol/records/world';
import type { Answers } from '../../answers';
import { shuffled } from '../../chance';
import { kept, type Player } from '../../players';
import { homeWorldOf, worldOf } from '../../world/World';
import type { Services } from '../index';
import { cardFor, cardsFor } from './cards';

/**
 * Another value of `Do` lifts the block.
 */
const BLOCK = 0;
/** Two neighbours whom the rich player knows. */
const NEIGHBOURS = [50_001, 50_006];

/**
 * Looked at on both sides before an application is accepted.
 */
const MOST_FRIENDS = 50;
/**
 * Limits a search by name; suggestions have their own, smaller number.
 */
const MOST_FOUND = 20;
const RECOMMENDED = 6;
/**
 * In characters; a longer greeting is cut, not refused.
 */
const LONGEST_GREETING = 100;
/** ms until somebody whom nobody plays becomes a friend. */
const THINKING = 1500;
/** `Flag` of who was found. */
const [STRANGER, ASKED, FRIEND] = [0, 1, 2];
/** `Ret` of an application. */
const enum Applied {
  Refused = 0,
  /**
   * Doesn't promise that the other was told: somebody whom he has blocked gets it, too.
   */
  Done = 1,
  Already = 2,
  OwnListFull = 3,
  OtherListFull = 4,
}

/** Who wants to be the player's friend, with what he says. */
const asking = (player: Player): Record<number, string> => kept(player, 'applications', () => ({}));

/**
 * Shared with the points, which go just to rulers on this list. It returns the kept array, so
 * changing the result changes the friendship.
 */
export const friendsOf = (player: Player): number[] => kept(player, 'friends', () => []);
export const blockedBy = (player: Player): number[] => kept(player, 'blocked', () => []);

/**
 * Fills the lists directly, without messages or limits. The ids must belong to rulers of the
 * player's world, or their cards would be missing from the answers.
 */
export function enrich(player: Player): void {
  friendsOf(player).push(...NEIGHBOURS);
  const words = 'I live beyond the river and would like to see your city some day, if you allow';
  Object.assign(asking(player), { 50008: words, 50004: '' });
  blockedBy(player).push(50_005);
}

/**
 * Changes the list it is given. The result tells callers whether to send a message or answer with
 * success.
 */
function without(list: number[], id: number): boolean {
  const place = list.indexOf(id);
  if (place >= 0) list.splice(place, 1);
  return place >= 0;
}

export function answers(services: Services): Answers {
  const playerBy = (player: Player, id: number): Player | undefined =>
    homeWorldOf(services, player).citizen(id);

  // Looks in the player's own friends, then among the applications that the other has received.
  const relationTo = (player: Player, other: Player | undefined, id: number): number => {
    if (friendsOf(player).includes(id)) return FRIEND;
    return other && asking(other)[player.user.UserID] !== undefined ? ASKED : STRANGER;
  };

  function befriend(player: Player, id: number): void {
    // Several timers can run for one ruler, as his applications aren't stored. The first to end
    // makes the friendship, and the rest stop here instead of listing him twice.
    if (friendsOf(player).includes(id)) return;
    const other = playerBy(player, id);
    friendsOf(player).push(id);
    services.pushTo(player)('S2C_NFriendLs', {});
    // Without a player there is no second list to fill and nobody to tell.
    if (!other) return;
    friendsOf(other).push(player.user.UserID);
    services.pushTo(other)('S2C_NFriendLs', {});
  }

  /** Rulers whom nobody plays like everybody. */
  function apply(player: Player, id: number, words: string): number {
    const other = playerBy(player, id);
    const relation = relationTo(player, other, id);
    // Needs a card from the world the player is in or from home, so made-up ids end here.
    if (id === player.user.UserID || !cardFor(services, player, id) || relation === FRIEND)
      return Applied.Refused;
    if (relation === ASKED) return Applied.Already;
    if (friendsOf(player).length >= MOST_FRIENDS) return Applied.OwnListFull;
    if (other && friendsOf(other).length >= MOST_FRIENDS) return Applied.OtherListFull;
    // Comes after the checks for full lists and before anything is stored, so the blocked
    // applicant sees an ordinary success.
    if (other && blockedBy(other).includes(player.user.UserID)) return Applied.Done;
    // With a player the application waits for C2S_FriendDoApply. Without one befriend runs by
    // itself after 1500 ms, and the timer doesn't keep the process alive.
    if (other) {
      asking(other)[player.user.UserID] = words.slice(0, LONGEST_GREETING);
      services.pushTo(other)('S2C_NFriendApply', {});
    } else setTimeout(() => befriend(player, id), THINKING).unref();
    return Applied.Done;
  }

  const everybody = (player: Player): number[] => {
    const world = worldOf(services, player);
    // Fields are skipped, as their UId names who gathers there, and so are cities without an
    // owner.
    const lords = world.land.all().flatMap(({ Type, UId }) => (Type === MapObjType.Player && UId ? UId : []));
    return [...world.people.map(({ user }) => user.UserID), ...lords];
  };

  return {
    C2S_FriendAddApply: (player, { ApplyUserId, Str }) => ({ Ret: apply(player, ApplyUserId, Str) }),
    C2S_FriendApplyList(player) {
      const waiting = asking(player);
      const people = Object.values(cardsFor(services, player, Object.keys(waiting).map(Number)));
      const ApplyMap = Object.fromEntries(
        people.map((one) => [one.FriendId, { ...one, Str: waiting[one.FriendId] }]),
      );
      return { Ret: 1, ApplyMap };
    },
    C2S_FriendDoApply(player, { ApplyUserId, DoIt }) {
      const waiting = asking(player);
      if (waiting[ApplyUserId] === undefined) return { Ret: 0 };
      delete waiting[ApplyUserId];
      // Another value of DoIt declines: the application is gone and no message is sent.
      if (DoIt === 1) befriend(player, ApplyUserId);
      return { Ret: 1 };
    },
    /** Without a name: some whom the player doesn't know. */
    C2S_FriendFind(player, { FindStr, Flag }) {
      const name = FindStr.trim().toLowerCase();
      // The cards come sorted by id and each ruler once, even if he is listed both as a player and
      // by his city.
      const found = Object.values(cardsFor(services, player, everybody(player))).filter(
        ({ FriendId, FriendName }) =>
          name
            ? FriendName.toLowerCase().includes(name)
            : FriendId !== player.user.UserID && !friendsOf(player).includes(FriendId),
      );
      // Shuffled before the cut, so that repeated requests can suggest different rulers.
      const shown = name ? found.slice(0, MOST_FOUND) : shuffled(found).slice(0, RECOMMENDED);
      const FindMap = Object.fromEntries(
        shown.map((one) => [
          one.FriendId,
          { ...one, Flag: relationTo(player, playerBy(player, one.FriendId), one.FriendId) },
        ]),
      );
      return { Ret: 1, Flag, FindStr, FindMap };
    },
    /** They lose each other. */
    C2S_FriendDel(player, { DelId }) {
      const other = playerBy(player, DelId);
      // Run before the player's own list is changed, but independent of it: each side is cleared
      // if it has an entry.
      if (other && without(friendsOf(other), player.user.UserID)) services.pushTo(other)('S2C_NFriendLs', {});
      return { Ret: without(friendsOf(player), DelId) ? 1 : 0 };
    },

    C2S_ShowBlackList: (player) => ({ Ret: 1, BlackMap: cardsFor(services, player, blockedBy(player)) }),
    C2S_BlackList(player, { BlackUserId, Do }) {
      const blocked = blockedBy(player);
      // Removing first keeps the list free of duplicates when somebody is blocked again.
      const isKnown = without(blocked, BlackUserId);
      const mayBlock =
        BlackUserId !== player.user.UserID && cardFor(services, player, BlackUserId) !== undefined;
      if (Do === BLOCK && mayBlock) blocked.push(BlackUserId);
      // Blocking succeeds if it is allowed, lifting a block if there was one.
      return { Ret: (Do === BLOCK ? mayBlock : isKnown) ? 1 : 0, Do, BlackUserId };
    },
  };
}
