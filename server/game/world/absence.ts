// What players leave at home when they go to a war between servers: they find it again as it was.
import type { Point } from '#protocol/common';
import type { WorldMapData } from '#protocol/records/world';
import { kept, type Player } from '../players';
import { cityOf } from './land';

/** His place in the world, and its protection. */
export const homeOf = (
  player: Player,
): Pick<Player['user'], 'WorldMap' | 'CoverTime' | 'CoverCD' | 'CoverKeep'> =>
  kept(player, 'home', () => {
    const { WorldMap, CoverTime, CoverCD, CoverKeep } = player.user;
    return { WorldMap, CoverTime, CoverCD, CoverKeep };
  });

/** Where his city stands at home, or stood when he left. */
export const placeAtHome = (player: Player): Point =>
  (player.abroad === undefined ? player.user : homeOf(player)).WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };

/** As others know him where he lives. */
export const cityAtHome = (player: Player): WorldMapData => ({
  ...cityOf({ ...player, abroad: undefined }),
  Pos: placeAtHome(player),
});

/** Cities whose ground is kept free. */
export const awaited = (citizens: readonly Player[]): WorldMapData[] =>
  citizens.flatMap((player) => (player.abroad === undefined ? [] : (homeOf(player).WorldMap.Obj ?? [])));
