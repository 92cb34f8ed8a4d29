// What heroes add to their ruler's attributes: some skills and the bonds between them for good; what they are good at, and
// their skills for marches, only for the army that they lead.
import { starsOf } from '#data/heroes/stars';
import type { AttributeConf, BattleHero } from '#protocol/records/battle';
import type { HeroObj } from '#protocol/records/hero';
import { bondTables } from '../../../content/heroes/bonds';
import { heroTables } from '../../../content/heroes/heroes';
import { skillTables } from '../../../content/heroes/skills';
import settings from '../../../content/settings/limits/heroes.json' with { type: 'json' };
import type { Push } from '../answers';
import { giftsOf } from '../beastGifts';
import { type Attributes, addTo, giveBonus } from '../bonuses';
import type { Player } from '../players';
import { heroOf, heroRow, skillLevel, skillRow, talentsOf } from './rank';

const { BaseAttrAdd, BaseAttrOdds } = settings.Hero;
/** A bond's second row counts for so many levels. */
const LEVELS = 100;

const rows = new Map<number, object>(
  [heroTables, skillTables, bondTables].flatMap(({ Attribute }) => Attribute.map((row) => [row.Id, row])),
);
const attributes = (row: number | undefined): object => rows.get(row ?? 0) ?? {};

type SkillLevel = NonNullable<ReturnType<typeof skillRow>>;
type Where = 'AttrId' | 'GoAttrId' | 'AppAttrId';

/** What a skill adds there; most grow with what the hero is good at. */
export function addSkill(sum: Attributes, skill: SkillLevel, talents: readonly number[], where: Where): void {
  const factor = skill.CalcType === 1 ? 1 : (talents[skill.AttrType - 1] ?? 0) / BaseAttrOdds;
  addTo(sum, attributes(skill[where]), factor);
}

export const skillsOf = ({ Skills = [] }: HeroObj): SkillLevel[] =>
  Skills.flatMap((skill) => (skill && skillRow(skill.Id, skill.Lv)) ?? []);

// ---- for an army -----------------------------------------------------------------------------------------------------

/** The player's own heroes, as they go to battle. */
export const leadersOf = (player: Player, ids: readonly number[]): BattleHero[] =>
  ids.flatMap((id) => {
    const hero = heroOf(player, id);
    return hero
      ? [{ CId: id, Lv: hero.Lv, Star: hero.Star, Skills: skillsOf(hero).map((skill) => skill.Id) }]
      : [];
  });

/** By `ArmType` of the hero; who leads all alike has none. */
const BEST_WITH = ['BAtt', 'QAtt', 'YAtt'];
/** What these troops gain beside all others; like that, it grows with what the hero knows of war. */
const BEST = 500;

/** What those who lead an army add to it, and to no other. */
export function leadersGains(leaders: readonly BattleHero[]): Attributes {
  const sum: Attributes = {};
  for (const { CId, Lv = 1, Star = 0, Skills = [] } of leaders) {
    const talents = talentsOf(CId, Lv, Star);
    for (const [i, value] of talents.entries()) addTo(sum, attributes(BaseAttrAdd[i]), value / BaseAttrOdds);
    const kind = BEST_WITH[heroRow(CId)?.ArmType ?? BEST_WITH.length];
    if (kind) addTo(sum, { [kind]: BEST }, (talents[0] ?? 0) / BaseAttrOdds);
    for (const id of Skills) {
      const skill = skillLevel(id);
      if (skill) addSkill(sum, skill, talents, 'GoAttrId');
    }
  }
  return Object.fromEntries(Object.entries(sum).map(([name, value]) => [name, Math.round(value)]));
}

/** The ruler's attributes as they are for an army under these heroes, which takes these divine beasts along. */
export function attributesUnder(
  player: Player,
  heroes: readonly number[],
  beasts: readonly number[],
): AttributeConf {
  const sum: Attributes = { ...player.user.Attr };
  addTo(sum, leadersGains(leadersOf(player, heroes)));
  for (const [name, value] of Object.entries(giftsOf(player, beasts)))
    addTo(sum, { [name]: Math.round(value) });
  return sum;
}

// ---- for good --------------------------------------------------------------------------------------------------------

export function countHeroes(player: Player, push?: Push): void {
  const gives: Attributes = {};
  for (const hero of player.user.Hero.List ?? [])
    for (const skill of skillsOf(hero)) addSkill(gives, skill, hero.Attr ?? [], 'AttrId');
  for (const { HeroList, StarAttrId, LvAttrId } of bondTables.HeroJB)
    for (const { Star, Lv } of HeroList.flatMap((id) => heroOf(player, id) ?? [])) {
      addTo(gives, attributes(StarAttrId), starsOf(Star));
      addTo(gives, attributes(LvAttrId), Lv / LEVELS);
    }
  giveBonus(player, 'heroes', gives, push);
}
