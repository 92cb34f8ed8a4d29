// What players leave at home when they go to a war between servers: they find it again as it was.
import type { WorldMapData } from '#protocol/records/world';
import { kept, type Player } from '../players';

/** His place in the world, and its protection. */
export const homeOf = (
  player: Player,
): Pick<Player['user'], 'WorldMap' | 'CoverTime' | 'CoverCD' | 'CoverKeep'> =>
  kept(player, 'home', () => {
    const { WorldMap, CoverTime, CoverCD, CoverKeep } = player.user;
    return { WorldMap, CoverTime, CoverCD, CoverKeep };
  });

/** Cities whose ground is kept free. */
export const awaited = (citizens: readonly Player[]): WorldMapData[] =>
  citizens.flatMap((player) => (player.abroad === undefined ? [] : (homeOf(player).WorldMap.Obj ?? [])));
