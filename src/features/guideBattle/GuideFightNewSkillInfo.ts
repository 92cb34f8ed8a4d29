// A hero's skill in the scripted battle, as the tables describe it.
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';

/** Of an effect: what it does, and to whom. */
const enum Does {
  /**
   * These numbers are compared with column ViewType, those of Side with column Target, so they
   * must agree with the tables.
   */
  Strengthens = 1,
  Weakens = 2,
  Damages = 3,
  Heals = 4,
}
const enum Side {
  Own = 1,
  Enemy = 2,
}

export class GuideFightNewSkillInfo {
  isAtkUser = false;
  userID = 0;
  userName = '';
  killCount = 0;

  constructor(
    readonly heroID: number,
    readonly skillID: number,
  ) {}

  getSkillBuffConfig(): Row<'HeroSkillBuff'> | undefined {
    return csvMgr.getCsvData('HeroSkillBuff')?.[this.skillID];
  }

  getEffectConfig(): Row<'HeroSkillBuffEffect'> | undefined {
    // Two steps: the skill's row names the effect, and the effect has a row of its own. A skill
    // without a row asks for effect 0.
    return csvMgr.getCsvData('HeroSkillBuffEffect')?.[this.getSkillBuffConfig()?.EffectId ?? 0];
  }

  /** The same at every level. */
  getSkillBaseID(): number {
    return csvMgr.getCsvData('HeroSkillLevel')?.[this.skillID]?.SkillId ?? this.skillID;
  }

  private is(does: Does, target?: Side): boolean {
    const effect = this.getEffectConfig();
    // Without a target either side will do. A missing effect answers false to every question, as
    // does ViewType 1 with Target 2.
    return effect?.ViewType === does && (target === undefined || effect.Target === target);
  }

  IsDamageSkill(): boolean {
    return this.is(Does.Damages);
  }

  IsSelfBuffSkill(): boolean {
    return this.is(Does.Strengthens, Side.Own);
  }

  IsSelfCureSkill(): boolean {
    return this.is(Does.Heals, Side.Own);
  }

  IsEnemyBuffSkill(): boolean {
    return this.is(Does.Weakens, Side.Enemy);
  }
}
