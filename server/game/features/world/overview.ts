// The map of the whole world: cities that everybody fights for, the player's allies and their land.
import type { Point } from '#protocol/common';
import type { BigMapQuery } from '#protocol/game/famousCity';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import type { Answers } from '../../answers';
import { cityOf } from '../../world/land';
import { type World, worldOf } from '../../world/World';
import type { Services } from '../index';

/**
 * Answers two requests about the whole map. Both gather the land and every player's city through
 * everythingIn and then narrow that down: one reply keeps the great cities and the places of the
 * asker's alliance, reduced to small marks, the other sorts alliance land and pagodas by the
 * alliance that owns them. Nothing is remembered between requests.
 */
const GREAT: readonly MapObjType[] = [MapObjType.FamousCity, MapObjType.EmperorCity];
const ALLIES: readonly MapObjType[] = [MapObjType.Player, MapObjType.GangLand];

const everythingIn = ({ land, players }: World): WorldMapData[] => [...land.all(), ...players.map(cityOf)];

const markOf = ({ Type, Pos, Gang, Name }: WorldMapData): BigMapQuery => ({
  Type,
  Pos,
  GCode: Gang?.Code ?? '',
  UName: Name ?? '',
});

export const answers = (services: Services): Answers => ({
  C2S_BigMapQuery(player) {
    const { GangId } = player.user;
    // An asker with a GangId of 0 has no allies at all, not even among objects whose Gang carries
    // 0 too.
    const isAllys = ({ Type, Gang }: WorldMapData): boolean =>
      GangId > 0 && Gang?.Id === GangId && ALLIES.includes(Type);
    const all = everythingIn(worldOf(services, player));
    return { Ret: 1, List: all.filter((one) => GREAT.includes(one.Type) || isAllys(one)).map(markOf) };
  },

  C2S_BMGangQuery(player) {
    const alliances = new Map<number, { Id: number; Color: number; LPos: Point[]; TPos: Point[] }>();
    for (const { Type, Pos, Gang } of everythingIn(worldOf(services, player))) {
      if (!Gang || (Type !== MapObjType.GangLand && Type !== MapObjType.GangPagoda)) continue;
      // The first place of an alliance makes its entry and settles its colour; later ones push
      // into the same two lists, so setting the entry again changes nothing.
      const known = alliances.get(Gang.Id) ?? { Id: Gang.Id, Color: Gang.Color, LPos: [], TPos: [] };
      alliances.set(Gang.Id, known);
      (Type === MapObjType.GangLand ? known.LPos : known.TPos).push(Pos);
    }
    return { List: [...alliances.values()] };
  },
});
