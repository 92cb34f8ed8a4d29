// Who is the strongest: rulers and alliances of a world, those whom nobody plays among them.
import type { Time } from '#protocol/common';
import { Rank_Type, type RankData } from '#protocol/records/player';
import { MapObjType } from '#protocol/records/world';
import type { Answers } from '../answers';
import { membersOf } from '../world/alliances/members';
import { cityOf } from '../world/land';
import { homeWorldOf, type World } from '../world/World';
import { givenInPackets } from './alliance/redPackets';
import { arenaRanks } from './arena/arena';
import { expeditionRanks } from './expedition/fame';
import type { Services } from './index';

const LISTED = 50;

/**
 * Sorts the given array itself, so hand it a fresh one, as rulers does. Equal values keep their
 * order.
 */
export const byValue = (rows: RankData[]): RankData[] => rows.sort((a, b) => b.V - a.V).slice(0, LISTED);

/**
 * Joins two sources that know different things: players have a region and a VIP level, while the
 * lords on the land have just what their city shows.
 */
export const rulers = (world: World): RankData[] => {
  const players = world.citizens.map((player) => ({
    city: cityOf(player),
    region: player.user.Pos,
    vip: player.user.Vip,
    power: player.user.Power.Sum,
  }));
  const lords = world.land
    .all()
    .filter(({ Type, UId }) => Type === MapObjType.Player && UId)
    .map((city) => ({ city, region: '', vip: 0, power: city.Power ?? 0 }));
  return [...players, ...lords].map(({ city, region, vip, power }) => ({
    U: city.UId ?? 0,
    N: city.Name ?? '',
    H: city.Head ?? '',
    L: city.Lv ?? 1,
    P: region,
    I: vip,
    V: power,
  }));
};

function alliances(world: World): RankData[] {
  // There's no list of alliances here; they're found through the cities that bear their mark.
  const all = [...world.citizens.map(cityOf), ...world.land.all()].flatMap(({ Gang }) => Gang ?? []);
  // Many cities name the same alliance, and the map keeps one entry for each Id.
  const known = new Map(all.map((alliance) => [alliance.Id, alliance]));
  return [...known.values()].map(({ Id, Name, Flag, Color }) => {
    const members = membersOf(world, Id);
    const V = members.reduce((sum, { Power }) => sum + Power, 0);
    // U is the alliance's Id here, not a user's. J is the name of the first member in the order of
    // membersOf.
    return { U: Id, N: '', C: Name, J: members[0]?.Name ?? '', H: String(Flag), Co: Color, I: 0, V };
  });
}

/** Some of those whom nobody plays are generous, too. */
function givers(world: World): RankData[] {
  const given = givenInPackets(world);
  // Made from the id, so the same lord gives the same each time. Two of three give nothing: 10 % 3
  // is 1, so 0. For 12 it's 100 + 4 * 50 = 300, and the most is 450.
  const byNature = (id: number): number => (id % 3 ? 0 : 100 + (id % 8) * 50);
  const players = new Set(world.citizens.map(({ user }) => user.UserID));
  const rows = rulers(world).map((row) => ({
    ...row,
    V: given[row.U] ?? (players.has(row.U) ? 0 : byNature(row.U)),
  }));
  // Those who gave nothing are dropped, so this list may be shorter than the others.
  return rows.filter(({ V }) => V > 0);
}

/** In the order of their places. */
const LISTS: { readonly [Type in Rank_Type]?: (world: World, opened: Time) => RankData[] } = {
  [Rank_Type._0]: (world) => byValue(rulers(world)),
  [Rank_Type._1]: (world) => byValue(alliances(world)),
  [Rank_Type._2]: expeditionRanks,
  [Rank_Type._3]: arenaRanks,
  [Rank_Type._4]: (world) => byValue(givers(world)),
};

export const answers = (services: Services): Answers => ({
  C2S_Rank(player, { Type }) {
    // A type without a list is answered with an empty one.
    return { Type, List: LISTS[Type]?.(homeWorldOf(services, player), services.players.opened) ?? [] };
  },
});
