// The infirmary: the wounded are healed one after the other, also while the player is away.
import { ArmState, BuildType, type HospitalObj, type MainCityObj } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { at } from '../../clock';
import type { Send } from '../answers';
import { now, type Player } from '../players';
import { unitsOf } from './board';
import { building, troops } from './rows';

/** Seconds for a soldier of the first level, and how much longer each level takes. */
const HEALING = { first: 30, growth: 1.6 };

/** Attributes count in ten-thousandths. */
const WHOLE = 10_000;
/** The attribute counts in ten-thousandths of a bed. */
const BED = 10_000;

export function healingTime({ user }: Player, row: number): number {
  const seconds = HEALING.first * HEALING.growth ** ((troops(row)?.Level ?? 1) - 1);
  return Math.round(seconds / (1 + (user.Attr.HospitalSpeed ?? 0) / WHOLE));
}

export function hospitalOf({ user }: Player): { List: HospitalObj[]; Wait: HospitalObj[]; STime: number } {
  user.Hospital.List ??= [];
  user.Hospital.Wait ??= [];
  return user.Hospital as ReturnType<typeof hospitalOf>;
}

export const hasInfirmary = (player: Player): boolean =>
  Object.values(unitsOf(player)).some(
    (unit) =>
      unit.Type === MapObjType.Build && building(unit.CId)?.Type === BuildType.Hospital && unit.State === 0,
  );

/** In the whole infirmary. */
export const bedsOf = ({ user }: Player): number => Math.ceil((user.Attr.Hospital ?? 0) / BED);

/** Each gets a bed while there are any: tells who has one. */
export function bed(player: Player, wounded: readonly MainCityObj[], push: Send): MainCityObj[] {
  const { List, Wait } = hospitalOf(player);
  const free = bedsOf(player) - List.length - Wait.length;
  const patients = hasInfirmary(player) ? wounded.slice(0, Math.max(0, free)) : [];
  for (const unit of patients) {
    Object.assign(unit, { ArmState: ArmState.Hospital, Time: 0 });
    Wait.push({ Id: unit.Id, CId: unit.CId, Time: healingTime(player, unit.CId) });
  }
  if (patients.length === 0) return patients;
  push('S2C_Hospital', { Hospital: player.user.Hospital });
  push('S2C_MCUp', { List: patients });
  return patients;
}

/** Who lies about in the city is carried in. */
export const bedWounded = (player: Player, push: Send): void =>
  void bed(
    player,
    Object.values(unitsOf(player)).filter((unit) => unit.ArmState === ArmState.Hurt),
    push,
  );

/** Seconds until everybody is well. */
export function healingLeft(player: Player): number {
  const { List, STime } = hospitalOf(player);
  return List.length === 0 ? 0 : Math.max(0, STime + List.reduce((sum, { Time }) => sum + Time, 0) - now());
}

/** Lets go who is well by now, and has others carried into the free beds. */
export function releaseHealed(player: Player, push: Send = () => {}): void {
  const hospital = hospitalOf(player);
  const units = unitsOf(player);
  const healed: string[] = [];
  for (
    let first = hospital.List[0];
    first && hospital.STime + first.Time <= now();
    first = hospital.List[0]
  ) {
    hospital.STime += first.Time;
    hospital.List.shift();
    const unit = units[first.Id];
    if (unit) Object.assign(unit, { ArmState: ArmState.Standby, Time: 0 });
    healed.push(first.Id);
  }
  if (healed.length > 0) {
    push('S2C_MCUp', { List: healed.flatMap((id) => units[id] ?? []) });
    push('S2C_HospitalDel', { Ids: healed });
  }
  bedWounded(player, push);
}

const callOffs = new WeakMap<Player, () => void>();

/** Tells the player of each that leaves the infirmary while he plays. */
export function watchHealing(player: Player, push: Send): void {
  callOffs.get(player)?.();
  const { List, STime } = hospitalOf(player);
  const [first] = List;
  if (!first) return;
  const watch = (): void => {
    releaseHealed(player, push);
    watchHealing(player, push);
  };
  callOffs.set(player, at(STime + first.Time, watch));
}
