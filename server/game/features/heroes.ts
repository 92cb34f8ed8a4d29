// Heroes: who has enough fragments of one can call him.
import type { HeroObj } from '#protocol/records/hero';
import { heroTables } from '../../../content/heroes/heroes';
import type { Answers } from '../answers';
import { pay } from '../purse';

const POWER = 500;

/**
 * The attributes are copied so that a hero's growth can't change the table. An id of 0 becomes
 * `null` instead of being dropped, which keeps the later skills in their slots.
 */
const newHero = (id: number, attributes: number[], skills: readonly number[]): HeroObj => ({
  Id: id,
  Lv: 1,
  Exp: 0,
  Star: 0,
  State: 0,
  Power: POWER,
  Appoint: 0,
  Attr: [...attributes],
  Skills: skills.map((skill) => (skill > 0 ? { Id: skill, Lv: 1, Exp: 0 } : null)),
});

export const answers: Answers = {
  C2S_HeroMerge(player, { CId }, push) {
    const { Hero } = player.user;
    const row = heroTables.Hero.find(({ Id }) => Id === CId);
    Hero.List ??= [];
    const heroes = Hero.List;
    // Checked before paying, so asking for an unknown hero, or one he has already, costs no
    // fragments.
    if (!row || heroes.some(({ Id }) => Id === CId)) return { Ret: 0, CId };
    if (!pay(player, [[row.Fragment, row.Merge ?? 0]], push)) return { Ret: 0, CId };
    const hero = newHero(CId, row.BaseAttr, row.SkillId);
    heroes.push(hero);
    push('S2C_Hero', { HeroObj: hero });
    return { Ret: 1, CId };
  },
};
