// What players are told of each other: everybody's card.
import type { ById } from '#protocol/common';
import type { PlayerCard } from '#protocol/records/social';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import type { Answers } from '../../answers';
import type { Player } from '../../players';
import { cityOf } from '../../world/land';
import { homeWorldOf, type World, worldOf } from '../../world/World';
import type { Services } from '../index';

/**
 * Gives undefined when the id has neither a player with a city nor a city on this world's map,
 * which lets cardFor go on to the next world.
 */
export function cardOf(services: Services, world: World, id: number): PlayerCard | undefined {
  const player = world.people.find(({ user }) => user.UserID === id);
  // Fields name who gathers there, too.
  const isHis = ({ Type, UId }: WorldMapData): boolean => Type === MapObjType.Player && UId === id;
  // A player's city is reached through himself; the map is searched just for rulers without a
  // player.
  const city = player ? cityOf(player) : world.land.all().find(isHis);
  if (!city) return undefined;
  const { Name = '', Head = '', Lv = 1, Power = 0, Gang } = city;
  // SvrId prefers the player's own world to the one searched, since who is met at sea may come
  // from elsewhere. The defaults above keep Name, Head, Lv and Power filled for a city that lacks
  // them.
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

/** Of whom the player can know: at sea those at home, too. */
export const cardFor = (services: Services, player: Player, id: number): PlayerCard | undefined =>
  cardOf(services, worldOf(services, player), id) ?? cardOf(services, homeWorldOf(services, player), id);

/**
 * Leaves out ids that neither world knows, so the result can be smaller than `ids`. Callers that
 * count or list entries see just rulers with a card.
 */
export const cardsFor = (services: Services, player: Player, ids: readonly number[]): ById<PlayerCard> =>
  Object.fromEntries(
    ids.flatMap((id) => cardFor(services, player, id) ?? []).map((card) => [card.FriendId, card]),
  );

export const answers = (services: Services): Answers => ({
  C2S_ShowBaseInfo(player, { ShowUserId }) {
    const BaseInfo = cardFor(services, player, ShowUserId);
    return BaseInfo ? { Ret: 1, BaseInfo } : { Ret: 0 };
  },
});
