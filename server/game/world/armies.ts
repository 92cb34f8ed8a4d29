// Troops and heroes that leave a player's city for a march, and come home.
import type { ItemPair } from '#protocol/common';
import type { AttributeConf, BattleInfo, PVPBattleArm, PVPBattleInfo } from '#protocol/records/battle';
import { ArmState } from '#protocol/records/city';
import { HeroState } from '#protocol/records/hero';
import { MapObjType } from '#protocol/records/world';
import type { Push } from '../answers';
import { type Attributes, addTo } from '../bonuses';
import { unitsOf } from '../city/board';
import { bedWounded, hasInfirmary } from '../city/healing';
import { talentsAtHome } from '../features/talents';
import { attributesUnder } from '../heroes/gains';
import { heroOf } from '../heroes/rank';
import type { Player } from '../players';
import { arm } from './clash';

export const sizeOf = ({ Plan = [] }: BattleInfo): number => Plan.reduce((sum, { Num }) => sum + Num, 0);

/** Only who waits in the city can fight. */
export function hasTroops(player: Player, { Plan = [] }: BattleInfo): boolean {
  const waiting = (row: number): number =>
    inState(player, row, ArmState.Standby).length + (player.user.MainCity.Square?.[row]?.Standby ?? 0);
  return Plan.length > 0 && Plan.every(({ CId, Num }) => Num > 0 && Num <= waiting(CId));
}

/** Soldiers of a kind in the streets. */
export const inState = (player: Player, row: number, state: ArmState) =>
  Object.values(unitsOf(player)).filter(
    ({ Type, CId, ArmState }) => Type === MapObjType.Arm && CId === row && ArmState === state,
  );

/** Who is wounded gets up by himself there: the infirmary takes soldiers from the streets only. */
const ON_GROUND: Partial<Record<ArmState, 'Standby' | 'SetOut'>> = {
  [ArmState.Standby]: 'Standby',
  [ArmState.SetOut]: 'SetOut',
  [ArmState.Hurt]: 'Standby',
};

/** So many of a kind change from one state to another: first those in the streets, then those on the drill ground. */
function change(player: Player, row: number, amount: number, from: ArmState, to: ArmState, push: Push): void {
  if (amount <= 0) return;
  const units = inState(player, row, from).slice(0, amount);
  for (const unit of units) unit.ArmState = to;
  if (units.length > 0) push('S2C_MCUp', { List: units });
  const ground = player.user.MainCity.Square?.[row];
  const rest = amount - units.length;
  if (!ground || rest === 0) return;
  const [left, joined] = [ON_GROUND[from], ON_GROUND[to]];
  if (!left || !joined || left === joined) return;
  const moved = Math.min(rest, ground[left]);
  ground[left] -= moved;
  ground[joined] += moved;
  push('S2C_SquareObjUp', { List: [ground] });
}

function callHeroes({ user }: Player, ids: readonly number[], State: HeroState, push: Push): void {
  for (const hero of Object.values(user.Hero.List ?? {})) {
    if (!ids.includes(hero.Id)) continue;
    hero.State = State;
    push('S2C_Hero', { HeroObj: hero });
  }
}

/** Nobody leads two armies. */
export const isOut = (player: Player, hero: number): boolean =>
  heroOf(player, hero)?.State === HeroState.SetOut;

/** Heroes as an army has them. */
const asTheyAre = ({ user }: Player, ids: readonly number[]): NonNullable<PVPBattleInfo['Hero']> =>
  Object.values(user.Hero.List ?? {}).flatMap(({ Id, Star, Lv, Skills }) =>
    ids.includes(Id) ? [{ Id, Star, Lv, Skills: Skills?.flatMap((skill) => skill ?? []) }] : [],
  );

/** The army as it leaves. */
export function sendOut(
  player: Player,
  { Plan = [], Hero = [], GodId }: BattleInfo,
  push: Push,
): PVPBattleInfo {
  const { UserID, Name, Head } = player.user;
  const ids = Hero.map(({ CId }) => CId).filter((id) => !isOut(player, id));
  for (const { CId, Num } of Plan) change(player, CId, Num, ArmState.Standby, ArmState.SetOut, push);
  callHeroes(player, ids, HeroState.SetOut, push);
  return {
    Base: { UId: UserID, Name, Head },
    Hero: asTheyAre(player, ids),
    ...(GodId > 0 && { God: { CId: GodId } }),
    Plan: Plan.map(({ CId, Num }) => ({ Arm: { CId, Num, Alive: Num, Hurt: 0, Loss: 0 } })),
    MArm: sizeOf({ Plan, GodId }),
  };
}

/** Without an infirmary the wounded get up by themselves. */
export function comeHome(player: Player, { Plan = [], Hero = [] }: PVPBattleInfo, push: Push): void {
  const heals = hasInfirmary(player);
  for (const { Arm } of Plan) {
    const { CId, Num = 0, Hurt = 0 } = Arm;
    const wounded = heals ? Hurt : 0;
    change(player, CId, wounded, ArmState.SetOut, ArmState.Hurt, push);
    change(player, CId, Num - wounded, ArmState.SetOut, ArmState.Standby, push);
  }
  bedWounded(player, push);
  callHeroes(
    player,
    Hero.map(({ Id }) => Id),
    HeroState.Standby,
    push,
  );
}

/** Its ruler's attributes as they are for this army: who leads it and which divine beast it has add theirs. */
export const attributesFor = (player: Player, { Hero = [], God }: PVPBattleInfo = {}): AttributeConf =>
  attributesUnder(
    player,
    Hero.map(({ Id }) => Id),
    God ? [God.CId] : [],
  );

/** The army with all that its ruler has learned and wears. */
export function armedBy(player: Player, army: PVPBattleInfo): PVPBattleInfo {
  arm(army, attributesFor(player, army));
  return army;
}

/** Heroes whom he has chosen to defend his city, unless they are out. */
function wardensOf(player: Player): NonNullable<PVPBattleInfo['Hero']> {
  const chosen = (player.user.WarHall.Info?.Hero ?? []).map(({ CId }) => CId);
  return asTheyAre(
    player,
    chosen.filter((id) => !isOut(player, id)),
  );
}

/** Who is at home, as one army: behind walls, under the heroes and with the talents that were chosen for it. */
export function guardsOf(player: Player): PVPBattleInfo {
  const amounts = new Map<number, number>();
  for (const { Type, CId, ArmState: state } of Object.values(unitsOf(player)))
    if (Type === MapObjType.Arm && state === ArmState.Standby) amounts.set(CId, (amounts.get(CId) ?? 0) + 1);
  for (const { CId, Standby } of Object.values(player.user.MainCity.Square ?? {}))
    if (Standby > 0) amounts.set(CId, (amounts.get(CId) ?? 0) + Standby);
  const guards = { ...armyOf([...amounts]), Hero: wardensOf(player) };
  const wardens = guards.Hero.map(({ Id }) => Id);
  const attributes: Attributes = { ...attributesUnder(player, wardens, player.user.WarHall.GodIds ?? []) };
  addTo(attributes, talentsAtHome(player));
  addTo(attributes, { ADef: attributes.CityDef ?? 0 });
  arm(guards, attributes);
  return guards;
}

/** Guards who fell at home are wounded, too. */
export function woundGuards(player: Player, { Plan = [] }: PVPBattleInfo, push: Push): void {
  if (!hasInfirmary(player)) return;
  for (const { Arm } of Plan) change(player, Arm.CId, Arm.Hurt ?? 0, ArmState.Standby, ArmState.Hurt, push);
  bedWounded(player, push);
}

/** As one army. The soldiers stay those of each: who falls is missing there. */
export const unite = (armies: readonly PVPBattleInfo[]): PVPBattleInfo => ({
  Hero: armies.flatMap(({ Hero = [] }) => Hero),
  Plan: armies.flatMap(({ Plan = [] }) => Plan),
  MArm: armies.reduce((sum, { MArm = 0 }) => sum + MArm, 0),
});

export const armyOf = (troops: readonly ItemPair[]): PVPBattleInfo => ({
  Plan: troops.map(([CId, Num]): PVPBattleArm => ({ Arm: { CId, Num, Alive: Num, Hurt: 0, Loss: 0 } })),
  MArm: troops.reduce((sum, [, amount]) => sum + amount, 0),
});
