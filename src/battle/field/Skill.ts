// How a squad strikes: when it can, how many it kills, and how the other side answers.
import { csvMgr } from '#core/tables/csvMgr';
import { type Bonus, shareFor } from '#data/battle/armyBonus';
import type { ArmType, AttributeConf } from '#protocol/records/battle';
import { Consts, Strike } from './Consts';
import type { FormationView } from './FormationView';

/** In the battle that unlocks the first hero his skills decide. */
const HERO_UNLOCK_POWER = 999;

/** As a share: of a side's attributes, and of the heroes' skills that are on a squad. */
export function bonusOf(
  names: Bonus,
  kind: ArmType,
  attributes: AttributeConf | undefined,
  buffs: readonly number[] = [],
  doubled: readonly number[] = [],
): number {
  let sum = shareFor(names, kind, attributes);
  for (const buff of buffs) {
    const id = csvMgr.getDataById('HeroSkillBuff', buff)?.AttrId ?? 0;
    const gain = id > 0 ? shareFor(names, kind, csvMgr.getDataById('Attribute', id)) : 0;
    sum += doubled.includes(buff) ? 2 * gain : gain;
  }
  return sum;
}

export class Skill {
  private sinceStrike = 0;

  constructor(private readonly squad: FormationView) {}

  update(ms: number): void {
    const { squad } = this;
    const target = squad.target;
    if (!target?.isAlive || !squad.isAlive || !this.canAtk()) return;
    this.sinceStrike += ms;
    if (this.sinceStrike < Consts.ATK_TIME) return;
    this.atk(target);
    if (target.isAlive) target.skill.atk(squad);
  }

  /** The next strike comes no sooner than after a whole pause. */
  rest(): void {
    this.sinceStrike = 0;
  }

  /** One soldier who reaches his man is enough. */
  canAtk(): boolean {
    const { hero, soldiers, target } = this.squad;
    for (let i = 0; i < soldiers.length; i++) {
      const soldier = soldiers[i]!;
      if (soldier.target && soldier.isInReach(soldier.target)) return true;
    }
    return target !== null && hero.isInReach(target.hero);
  }

  atk(target: FormationView, strike = Strike.Normal, by: number = -1, isShown = true): void {
    if (!target.isAlive) return;
    this.sinceStrike = 0;
    const { field } = this.squad;
    const power = strike === Strike.Skill && field.isHeroUnlock ? HERO_UNLOCK_POWER : 1;
    const damage = this.getAtkNum(target) * target.singleHp * power;
    if (isShown) field.scene.struck(target, Math.ceil(damage), strike);
    target.delHP(damage, this.squad.hero.x, this.squad.hero.y, by);
  }

  /** At the end of a charge; who survives it strikes back. */
  firstAtk(target: FormationView, by: ArmType): void {
    this.atk(target, Strike.Charge, by);
    if (target.isAlive) target.skill.atk(this.squad);
  }

  skillAtk(target: FormationView | null, isShown: boolean): void {
    if (target) this.atk(target, Strike.Skill, -1, isShown);
  }

  /** How many of the target's troops one strike kills; not a whole number. */
  getAtkNum(target: FormationView): number {
    const { squad } = this;
    const attack = squad.troop.Att * (1 + squad.bonus('attack')) * (1 + squad.bonus('damage'));
    const defence = Math.sqrt(target.troop.Def * (1 + target.bonus('defence')));
    const life = Math.sqrt(target.troop.Hp * (1 + target.bonus('hp')));
    const protection = 1 + target.bonus('protection');
    return (attack * squad.count ** 0.5) / (defence * life * protection * target.count ** 0.25);
  }
}
