// The world map: going there and back, and what stands around a place.
import type { Answers } from '../answers';
import type { Player } from '../players';
import { cityOf, homeOf, Land } from '../world/land';
import type { Services } from './index';

export function begin(player: Player): void {
  const { WorldMap } = player.user;
  if (WorldMap.Obj) WorldMap.Obj.Pos = homeOf(player);
}

export function answers({ players }: Services): Answers {
  const lands = new Map<number, Land>();
  const landOf = ({ world }: Player): Land => {
    const land = lands.get(world) ?? new Land();
    lands.set(world, land);
    return land;
  };

  return {
    C2S_WMEnter: (_, { Type }) => ({ Ret: 1, Type }),

    C2S_WMList(player, { Pos }) {
      const cities = players.inWorld(player.world).map(cityOf);
      return { Ret: 1, Pos, List: landOf(player).around(Pos, cities), GList: [] };
    },

    C2S_QueryMark: () => ({ Ret: 1, List: [] }),
  };
}
