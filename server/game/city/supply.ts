// Camps gather supplies over time, from which troops are made.
import type { ArmValObj, BuildType } from '#protocol/records/city';
import { now, type Player } from '../players';

/** Seconds for one supply. */
export const SECOND = 3;

/** The camp's supplies as they are now. */
export function suppliesOf({ user }: Player, camp: BuildType): ArmValObj | undefined {
  const supply = user.ArmVal.List?.[camp];
  if (!supply) return undefined;
  const made = Math.floor((now() - supply.Time) / supply.Second);
  supply.Cur = Math.min(supply.Max, supply.Cur + made);
  supply.Time = supply.Cur < supply.Max ? supply.Time + made * supply.Second : now();
  return supply;
}

export function openCamp({ user }: Player, camp: BuildType, Max: number): void {
  user.ArmVal.List ??= {};
  const supply = user.ArmVal.List[camp];
  if (supply) supply.Max = Max;
  else user.ArmVal.List[camp] = { Cur: Max, Max, Time: now(), Second: SECOND };
}
