// The points that friends send each other each day, and the list of friends, which tells of them.
import { TokenType } from '#protocol/records/item';
import type { FriendPointObj } from '#protocol/records/social';
import settings from '../../../../content/settings/limits/friends.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { dayOf } from '../../day';
import { kept, now, type Player } from '../../players';
import { earn, itemOf } from '../../purse';
import { homeWorldOf } from '../../world/World';
import type { Services } from '../index';
import { cardsFor } from './cards';
import { friendsOf } from './friends';

/**
 * Another `Type` sends a point.
 */
const TAKE = 2;
/** A point from a friend. */
const [WAITS, TAKEN] = [1, 2];

/** Of today. Friends whom nobody plays send one each day. */
function pointsOf(player: Player) {
  // Kept with the player and shared by all handlers here; `sent` and `taken` hold the ids of
  // friends.
  const points = kept(player, 'friendPoints', () => ({
    day: 0,
    sent: [] as number[],
    taken: [] as number[],
  }));
  const day = dayOf(now());
  // Yesterday's lists are dropped at the first look on a new day, so no timer is needed at
  // midnight.
  return points.day === day ? points : Object.assign(points, { day, sent: [], taken: [] });
}

export function answers(services: Services): Answers {
  const playerBy = (player: Player, id: number): Player | undefined =>
    homeWorldOf(services, player).citizen(id);

  function pointOf(player: Player, friend: number): FriendPointObj {
    const { sent, taken } = pointsOf(player);
    const other = playerBy(player, friend);
    // A friend without a player always has a point waiting until it is taken; a player must have
    // sent one today.
    const waits = !other || pointsOf(other).sent.includes(player.user.UserID);
    return {
      UId: friend,
      Send: sent.includes(friend) ? 1 : 0,
      Get: taken.includes(friend) ? TAKEN : waits ? WAITS : 0,
    };
  }

  function send(player: Player, friend: number): boolean {
    // One point a day for each friend, as `sent` is emptied just with the day.
    if (pointOf(player, friend).Send === 1) return false;
    pointsOf(player).sent.push(friend);
    const other = playerBy(player, friend);
    // Built from the friend's side after the point is entered above, so his Get already shows it
    // waiting.
    if (other) services.pushTo(other)('S2C_FriendPointNew', { Obj: pointOf(other, player.user.UserID) });
    return true;
  }

  function take(player: Player, friend: number, push: Push): boolean {
    const { taken } = pointsOf(player);
    // With the limit reached, a waiting point stays where it is, but just until the day ends.
    if (pointOf(player, friend).Get !== WAITS || taken.length >= settings.FriendPoint.MaxNum) return false;
    // Entered before the token is earned, so the answer's GetNum includes it.
    taken.push(friend);
    earn(player, [[itemOf(TokenType.FriendPoint), 1]], push);
    return true;
  }

  return {
    C2S_ShowFriendList(player) {
      const friends = Object.values(cardsFor(services, player, friendsOf(player)));
      // Points are looked up per card, so friends without a card are missing here, though GetNum
      // still counts what was taken from them.
      const withPoints = friends.map((one) => {
        const { Get, Send } = pointOf(player, one.FriendId);
        return [one.FriendId, { ...one, Get, Send }];
      });
      return { Ret: 1, GetNum: pointsOf(player).taken.length, FriendMap: Object.fromEntries(withPoints) };
    },
    C2S_FriendPointOne(player, { UId, Type }, push) {
      const act = Type === TAKE ? take : send;
      // The friend check comes first and stops the act; Obj is still returned, so the player sees
      // the unchanged state.
      const isDone = friendsOf(player).includes(UId) && act(player, UId, push);
      const GetNum = pointsOf(player).taken.length;
      return { Ret: isDone ? 1 : 0, Obj: pointOf(player, UId), GetNum };
    },
    C2S_FriendPointAll(player, _, push) {
      const friends = friendsOf(player);
      // Sending doesn't depend on taking: if the limit stops the one, the other still goes through
      // for the remaining friends.
      const done = friends.flatMap((id) => [send(player, id), take(player, id, push)]);
      // Collected in a second pass, so each entry shows the state after all points have moved.
      const List = friends.map((id) => pointOf(player, id));
      return { Ret: done.includes(true) ? 1 : 0, List, GetNum: pointsOf(player).taken.length };
    },
  };
}
