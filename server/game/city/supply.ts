// Camps gather supplies over time, from which troops are made.
import { type ArmValObj, BuildType } from '#protocol/records/city';
import type { Push } from '../answers';
import { now, type Player } from '../players';

/** Seconds for one supply. */
const SECOND = 3;

/**
 * A camp that isn't listed is hastened by the general ArmSpeed alone.
 */
const SPEEDS: { readonly [Camp in BuildType]?: 'BArmSpeed' | 'QArmSpeed' | 'GArmSpeed' } = {
  [BuildType.InfantryCamp]: 'BArmSpeed',
  [BuildType.CavalryCamp]: 'QArmSpeed',
  [BuildType.ArcherCamp]: 'GArmSpeed',
};
/** Ten-thousandths. */
const WHOLE = 10_000;

/**
 * Both bonuses are added before dividing: 2000 for all camps and 3000 for this one make 3 / 1.5 =
 * 2 seconds for each supply.
 */
function paceOf({ user: { Attr } }: Player, camp: BuildType): number {
  const own = SPEEDS[camp];
  const faster = (Attr.ArmSpeed ?? 0) + (own ? (Attr[own] ?? 0) : 0);
  return SECOND / (1 + faster / WHOLE);
}

/** Takes over how fast the camps are now. */
export function keepPace(player: Player, push: Push): void {
  const { ArmVal } = player.user;
  let isSame = true;
  for (const camp of Object.keys(ArmVal.List ?? {}).map(Number)) {
    // Brings Cur and Time up to date at the old pace before Second changes; otherwise the time
    // already passed would be counted at the new one.
    const supply = suppliesOf(player, camp);
    const Second = paceOf(player, camp);
    if (!supply || supply.Second === Second) continue;
    supply.Second = Second;
    isSame = false;
  }
  if (!isSame) push('S2C_ArmVal', { ArmVal });
}

/** The camp's supplies as they are now. */
export function suppliesOf({ user }: Player, camp: BuildType): ArmValObj | undefined {
  const supply = user.ArmVal.List?.[camp];
  if (!supply) return undefined;
  // Only whole supplies count: after 10 seconds at 3 each, 3 are made and Time moves on by 9, so
  // the second left over goes towards the next.
  const made = Math.floor((now() - supply.Time) / supply.Second);
  supply.Cur = Math.min(supply.Max, supply.Cur + made);
  // A full camp starts again from now, so that time spent full yields nothing once supplies are
  // taken.
  supply.Time = supply.Cur < supply.Max ? supply.Time + made * supply.Second : now();
  return supply;
}

/** A gift of so many hundredths of what the camp holds. */
export function supplyCamp(player: Player, camp: BuildType, share: number, push: Push): void {
  const supply = suppliesOf(player, camp);
  if (!supply) return;
  // Rounded up, then capped: a share of 10 in a camp for 25 gives 3.
  supply.Cur = Math.min(supply.Max, supply.Cur + Math.ceil((supply.Max * share) / 100));
  push('S2C_ArmVal', { ArmVal: player.user.ArmVal });
}

export function openCamp({ user }: Player, camp: BuildType, Max: number): void {
  user.ArmVal.List ??= {};
  const supply = user.ArmVal.List[camp];
  // A camp that exists keeps what it holds and its pace; a new one starts full, at the pace
  // without bonuses.
  if (supply) supply.Max = Max;
  else user.ArmVal.List[camp] = { Cur: Max, Max, Time: now(), Second: SECOND };
}
