// Friends and the points they send each other, rulers whom a player doesn't want to hear, and everybody's card.
import type { ById } from '#protocol/common';
import { TokenType } from '#protocol/records/item';
import type { FriendBaseInfo, FriendPointObj, PlayerCard } from '#protocol/records/social';
import settings from '../../../content/settings/limits/friends.json' with { type: 'json' };
import type { Answers, Push } from '../answers';
import { dayOf } from '../day';
import { kept, now, type Player } from '../players';
import { earn, itemOf } from '../purse';
import { cityOf } from '../world/land';
import { type World, worldOf } from '../world/World';
import type { Services } from './index';

const BLOCK = 0;
const TAKE = 2;
/** A point from a friend. */
const [WAITS, TAKEN] = [1, 2];
/** Two neighbours whom the rich player knows. */
const NEIGHBOURS = [50_001, 50_002];

const friendsOf = (player: Player): number[] => kept(player, 'friends', () => []);
const blockedBy = (player: Player): number[] => kept(player, 'blocked', () => []);

export const enrich = (player: Player): void => void friendsOf(player).push(...NEIGHBOURS);

/** Of today. Friends whom nobody plays send one each day. */
function pointsOf(player: Player) {
  const points = kept(player, 'friendPoints', () => ({
    day: 0,
    sent: [] as number[],
    taken: [] as number[],
  }));
  const day = dayOf(now());
  return points.day === day ? points : Object.assign(points, { day, sent: [], taken: [] });
}

function without(list: number[], id: number): boolean {
  const place = list.indexOf(id);
  if (place >= 0) list.splice(place, 1);
  return place >= 0;
}

function cardOf(services: Services, world: World, id: number): PlayerCard | undefined {
  const player = world.players.find(({ user }) => user.UserID === id);
  const city = player ? cityOf(player) : world.land.all().find(({ UId }) => UId === id);
  if (!city) return undefined;
  const { Name = '', Head = '', Lv = 1, Power = 0, Gang } = city;
  return {
    ...{ FriendId: id, FriendName: Name, HeadId: Head, Identity: Lv, Power, Vip: player?.user.Vip ?? 0 },
    ...{ Area: player?.user.Pos ?? '', OffLine: player && !services.isOnline(player) ? player.lastSeen : 0 },
    ...{ GangId: Gang?.Id ?? 0, GangName: Gang?.Name ?? '', SvrId: player?.world ?? world.id },
    ...(player && { TarInfo: player.user.Visit }),
  };
}

export function answers(services: Services): Answers {
  const card = (player: Player, id: number) => cardOf(services, worldOf(services, player), id);
  const cards = (player: Player, ids: readonly number[]): ById<FriendBaseInfo> =>
    Object.fromEntries(ids.flatMap((id) => card(player, id) ?? []).map((one) => [one.FriendId, one]));

  const playerBy = (player: Player, id: number): Player | undefined =>
    services.players.inWorld(player.world).find(({ user }) => user.UserID === id);

  function pointOf(player: Player, friend: number): FriendPointObj {
    const { sent, taken } = pointsOf(player);
    const other = playerBy(player, friend);
    const waits = !other || pointsOf(other).sent.includes(player.user.UserID);
    return {
      ...{ UId: friend, Send: sent.includes(friend) ? 1 : 0 },
      Get: taken.includes(friend) ? TAKEN : waits ? WAITS : 0,
    };
  }

  function send(player: Player, friend: number): boolean {
    if (pointOf(player, friend).Send === 1) return false;
    pointsOf(player).sent.push(friend);
    const other = playerBy(player, friend);
    if (other) services.pushTo(other)('S2C_FriendPointNew', { Obj: pointOf(other, player.user.UserID) });
    return true;
  }

  function take(player: Player, friend: number, push: Push): boolean {
    const { taken } = pointsOf(player);
    if (pointOf(player, friend).Get !== WAITS || taken.length >= settings.FriendPoint.MaxNum) return false;
    taken.push(friend);
    earn(player, [[itemOf(TokenType.FriendPoint), 1]], push);
    return true;
  }

  return {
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
      const isDone = friendsOf(player).includes(UId) && act(player, UId, push);
      const GetNum = pointsOf(player).taken.length;
      return { Ret: isDone ? 1 : 0, Obj: pointOf(player, UId), GetNum };
    },
    C2S_FriendPointAll(player, _, push) {
      const friends = friendsOf(player);
      const done = friends.flatMap((id) => [send(player, id), take(player, id, push)]);
      const List = friends.map((id) => pointOf(player, id));
      return { Ret: done.includes(true) ? 1 : 0, List, GetNum: pointsOf(player).taken.length };
    },
    /** They lose each other. */
    C2S_FriendDel(player, { DelId }) {
      const other = playerBy(player, DelId);
      if (other && without(friendsOf(other), player.user.UserID)) services.pushTo(other)('S2C_NFriendLs', {});
      return { Ret: without(friendsOf(player), DelId) ? 1 : 0 };
    },

    C2S_ShowBlackList: (player) => ({ Ret: 1, BlackMap: cards(player, blockedBy(player)) }),
    C2S_BlackList(player, { BlackUserId, Do }) {
      const blocked = blockedBy(player);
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
