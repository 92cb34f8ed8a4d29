// While a city is protected nobody attacks it: its ruler and all who pass by see how long.
import type { Time } from '#protocol/common';
import { CityBuffType } from '#types/cdef/world';
import type { Push } from '../answers';
import { now, type Player } from '../players';
import { cityOf } from './land';

function protect(player: Player, until: Time, push: Push, name: 'S2C_Cover' | 'S2C_CoverNew'): void {
  const { user } = player;
  user.CoverTime = until;
  user.CoverKeep = Math.max(0, until - now());
  if (user.WorldMap.Obj) user.WorldMap.Obj.Time = until;
  push(name, { CoverTime: until, CoverCD: user.CoverCD, CoverKeep: user.CoverKeep });
  push('S2C_WorldMap', { WorldMap: user.WorldMap });
  push.all('S2C_WMObjUp', { List: [cityOf(player)] });
}

/** Runs on from the end of what is in effect already. */
export const raiseShield = (player: Player, seconds: number, push: Push): void =>
  protect(player, Math.max(now(), player.user.CoverTime) + seconds, push, 'S2C_Cover');

/** Nobody can scout him. */
export const isInMist = ({ user }: Player): boolean =>
  (user.Buff.List?.[CityBuffType.TYPE_6]?.Time ?? 0) > now();

/** Who attacks others gives up his own protection. */
export function dropShield(player: Player, push: Push): void {
  if (player.user.CoverTime > now()) protect(player, 0, push, 'S2C_CoverNew');
}
