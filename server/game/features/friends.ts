// Friends, rulers whom a player doesn't want to hear, and everybody's card.
import type { ById } from '#protocol/common';
import type { FriendBaseInfo, PlayerCard } from '#protocol/records/social';
import type { Answers } from '../answers';
import { kept, type Player } from '../players';
import { cityOf } from '../world/land';
import { type World, worldOf } from '../world/World';
import type { Services } from './index';

const BLOCK = 0;
/** Two neighbours whom the rich player knows. */
const NEIGHBOURS = [50_001, 50_002];

const friendsOf = (player: Player): number[] => kept(player, 'friends', () => []);
const blockedBy = (player: Player): number[] => kept(player, 'blocked', () => []);

export const enrich = (player: Player): void => void friendsOf(player).push(...NEIGHBOURS);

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
    Object.fromEntries(
      ids.map((id) => [id, card(player, id)] as const).flatMap(([id, one]) => (one ? [[id, one]] : [])),
    );

  return {
    C2S_ShowFriendList: (player) => ({ Ret: 1, GetNum: 0, FriendMap: cards(player, friendsOf(player)) }),
    /** They lose each other. */
    C2S_FriendDel(player, { DelId }) {
      const other = services.players.inWorld(player.world).find(({ user }) => user.UserID === DelId);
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
      return BaseInfo ? { Ret: 1, BaseInfo } : { Ret: 0, BaseInfo: {} as never };
    },
  };
}
