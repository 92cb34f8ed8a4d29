// Tells players of the first soldiers of a kind and the first building of a type that they get.
import type { BuildType } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import type { Push } from '../../answers';
import { unitsOf } from '../../city/board';
import { building } from '../../city/rows';
import type { Done } from '../../deeds';
import { kept, type Player } from '../../players';

interface Kinds {
  /** Rows of table Arms. */
  troops: number[];
  buildings: BuildType[];
}

/** On the board, and at the training ground. Ruins aren't buildings yet. */
function kindsOf(player: Player): Kinds {
  const units = Object.values(unitsOf(player));
  const drilled = Object.values(player.user.MainCity.Square ?? {}).map(({ CId }) => CId);
  const troops = [...drilled, ...units.flatMap(({ Type, CId }) => (Type === MapObjType.Arm ? CId : []))];
  const buildings = units.flatMap(({ Type, CId, State }) =>
    Type === MapObjType.Build && State === 0 ? (building(CId)?.Type ?? []) : [],
  );
  return { troops: [...new Set(troops)], buildings: [...new Set(buildings)] };
}

/** What he has when he comes is no news. */
export function follow(player: Player, { name }: Done, push: Push): void {
  const own = kindsOf(player);
  const seen = kept(player, 'firsts', () => own);
  const buildings = own.buildings.filter((type) => !seen.buildings.includes(type));
  const troops = own.troops.filter((id) => !seen.troops.includes(id));
  seen.buildings.push(...buildings);
  seen.troops.push(...troops);
  if (name === 'C2S_JoinGame') return;
  for (const Type of buildings) push('S2C_NewBuildTypeGet', { Type });
  for (const CId of troops) push('S2C_NewArmGet', { CId });
}
