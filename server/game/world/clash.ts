// Battles on the world map, which nobody watches: the stronger army wins, and the closer it was, the more of it fall.
import { strengthFor } from '#data/battle/armyBonus';
import { ArmType, type AttributeConf, type PVPBattleArm, type PVPBattleInfo } from '#protocol/records/battle';
import { troops } from '../city/rows';

/** What a hero's level and stars add to the troops he leads. */
const HERO = { level: 0.01, star: 0.03 };
/** Share of the beaten who are left. */
const RESCUED = 0.1;

/** How many of a squad went into its last battle. */
const entered = new WeakMap<PVPBattleArm['Arm'], number>();

/** How many times as strong as its soldiers alone a squad is, by what its ruler had when he last met somebody. */
const armed = new WeakMap<PVPBattleArm['Arm'], number>();
const armedWith = new WeakMap<PVPBattleInfo, AttributeConf>();

/** What strengthened an army when it last met somebody; nothing if nobody plays its ruler. */
export const strengthsOf = (army: PVPBattleInfo): AttributeConf | undefined => armedWith.get(army);

/** Before armies unite: everybody brings his own attack, defence and health. */
export function arm(army: PVPBattleInfo, attributes: AttributeConf): void {
  armedWith.set(army, attributes);
  for (const { Arm } of army.Plan ?? []) {
    const kind = troops(Arm.CId)?.Type;
    if (kind !== undefined) armed.set(Arm, strengthFor(kind, attributes));
  }
}

export const aliveIn = ({ Arm }: PVPBattleArm): number => Arm.Alive ?? Arm.Num ?? 0;

const kindOf = ({ Arm }: PVPBattleArm): ArmType => troops(Arm.CId)?.Type ?? ArmType.Infantry;

const powerOf = (squad: PVPBattleArm): number =>
  (troops(squad.Arm.CId)?.Power ?? 0) * aliveIn(squad) * (armed.get(squad.Arm) ?? 1);

/** `times`: what a kind of troops counts for against this enemy. */
export function strengthOf(
  { Plan = [], Hero = [] }: PVPBattleInfo,
  times: { readonly [Kind in ArmType]?: number } = {},
): number {
  const led = Hero.reduce((sum, { Lv, Star }) => sum + Lv * HERO.level + Star * HERO.star, 1);
  return led * Plan.reduce((sum, squad) => sum + powerOf(squad) * (times[kindOf(squad)] ?? 1), 0);
}

/** So many are left; all others can be healed. */
export function thin({ Plan = [] }: PVPBattleInfo, left: number): void {
  for (const squad of Plan) {
    const alive = aliveIn(squad);
    const fallen = alive - Math.round(alive * left);
    entered.set(squad.Arm, alive);
    squad.Arm.Alive = alive - fallen;
    squad.Arm.Hurt = (squad.Arm.Hurt ?? 0) + fallen;
  }
}

/** What became of a squad in its last battle, whatever had happened to it before. */
export function fateOf({ Arm }: PVPBattleArm): { Num: number; Alive: number; Hurt: number } {
  const { Alive = Arm.Num ?? 0 } = Arm;
  const Num = entered.get(Arm) ?? Alive;
  return { Num, Alive, Hurt: Num - Alive };
}

/** Whether the attacker wins. Both armies are thinned. */
export function clash(attacker: PVPBattleInfo, defender: PVPBattleInfo): boolean {
  const [attack, defence] = [strengthOf(attacker), strengthOf(defender)];
  const wins = attack > defence;
  const [strong, weak] = wins ? [attack, defence] : [defence, attack];
  const left = strong > 0 ? Math.sqrt(1 - (weak / strong) ** 2) : 1;
  thin(wins ? attacker : defender, Math.max(RESCUED, left));
  thin(wins ? defender : attacker, RESCUED);
  return wins;
}
