// When heroes use their skills: the player's after 10 and 20 seconds of battle, the enemy's after 15 and 30.
import { csvMgr } from '#core/tables/csvMgr';
import type { BattleHero } from '#protocol/index';

const OWN_PAUSE = 10;
const ENEMY_PAUSE = 15;

export interface SkillMoment {
  hero: BattleHero;
  isOwn: boolean;
  /** Seconds of battle. */
  at: number;
}

/** The effect of the skill that a hero brings to battles; 0 is none. */
export function battleBuff(hero: BattleHero): number {
  const skill = hero.Skills?.[0];
  return skill ? (csvMgr.getDataById('HeroSkillLevel', skill)?.SkillBuff ?? 0) : 0;
}

function plan(heroes: readonly BattleHero[], isOwn: boolean, pause: number): SkillMoment[] {
  return heroes
    .slice(0, 2)
    .filter((hero) => battleBuff(hero) > 0)
    .map((hero, turn) => ({ hero, isOwn, at: pause * (turn + 1) }));
}

export class SkillClock {
  private seconds = 0;
  private moments: SkillMoment[];

  constructor(own: readonly BattleHero[] = [], enemy: readonly BattleHero[] = []) {
    this.moments = [...plan(own, true, OWN_PAUSE), ...plan(enemy, false, ENEMY_PAUSE)];
  }

  tick(): void {
    this.seconds++;
  }

  /** A hero who has just joined uses his skill at once. */
  add(hero: BattleHero): void {
    this.moments = [{ hero, isOwn: true, at: 0 }, ...this.moments.filter((moment) => moment.hero !== hero)];
  }

  /** Who of a side uses his skill next. */
  upcoming(isOwn: boolean): BattleHero | undefined {
    return this.moments.find((moment) => moment.isOwn === isOwn)?.hero;
  }

  /** The next skill that is due; each comes once. */
  next(): SkillMoment | null {
    const due = this.moments.findIndex(({ at }) => at <= this.seconds);
    if (this.seconds === 0 || due < 0) return null;
    return this.moments.splice(due, 1)[0] ?? null;
  }
}
