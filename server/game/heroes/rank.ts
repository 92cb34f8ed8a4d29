// What a hero is worth: his attributes and power follow from his level, his stars and his skills.
import { starsOf } from '#data/heroes/stars';
import type { ItemPair } from '#protocol/common';
import { type HeroObj, HeroState, type SkillObj } from '#protocol/records/hero';
import { heroTables } from '../../../content/heroes/heroes';
import { skillTables } from '../../../content/heroes/skills';
import settings from '../../../content/settings/limits/heroes.json' with { type: 'json' };
import type { Push } from '../answers';
import type { Player } from '../players';

const { HeroLevelLimit, SkillLevelLimit } = settings.Hero;
export const NO_SKILL: SkillObj = { Id: 0, Lv: 0, Exp: 0 };

const rows = new Map(heroTables.Hero.map((row) => [row.Id, row]));
const levels = new Map(heroTables.HeroLevel.map(({ Id, Exp }) => [Id, Exp]));
const skillLevels = new Map(skillTables.HeroSkillLevel.map((row) => [row.Id, row]));

export const heroRow = (id: number) => rows.get(id);
/** By its row of table HeroSkillLevel. */
export const skillLevel = (row: number) => skillLevels.get(row);
export const skillRow = (skill: number, level: number) => skillLevel(skill * 100 + level);

export const heroOf = ({ user }: Player, id: number): HeroObj | undefined =>
  user.Hero.List?.find(({ Id }) => Id === id);

/** How good a hero is at war, growth and support. */
export function talentsOf(id: number, level: number, star: number): number[] {
  const row = heroRow(id);
  const gains = row?.StarAttr[star] ?? [];
  return (row?.BaseAttr ?? []).map((base, i) => Math.floor(base + (gains[i] ?? 0) * level));
}

export function measure(hero: HeroObj): void {
  if (!heroRow(hero.Id)) return;
  hero.Attr = talentsOf(hero.Id, hero.Lv, hero.Star);
  const skills = (hero.Skills ?? []).map((skill) => (skill ? (skillRow(skill.Id, skill.Lv)?.Power ?? 0) : 0));
  hero.Power = [...hero.Attr, ...skills].reduce((sum, part) => sum + part, 0);
}

/** Soldiers whom he leads. */
export const leads = ({ Id, Attr = [] }: HeroObj): number =>
  (heroRow(Id)?.MarchNum ?? 0) + Math.floor((Attr[0] ?? 0) / settings.Hero.BaseAttrOdds);

export const measureHeroes = ({ user }: Player): void => user.Hero.List?.forEach(measure);

/** To be called before the reply: clients draw from the hero that they have. */
export function tellHero(hero: HeroObj, push: Push): void {
  measure(hero);
  push('S2C_Hero', { HeroObj: hero });
}

export function addHero({ user }: Player, id: number, push: Push): void {
  const skills = heroRow(id)?.SkillId ?? [];
  const hero: HeroObj = {
    Id: id,
    Lv: 1,
    Exp: 0,
    Star: 0,
    State: HeroState.Standby,
    Power: 0,
    Appoint: 0,
    Attr: [],
    Skills: skills.map((skill) => (skill > 0 ? { Id: skill, Lv: 1, Exp: 0 } : { ...NO_SKILL })),
  };
  user.Hero.List ??= [];
  user.Hero.List.push(hero);
  tellHero(hero, push);
}

// ---- experience ----------------------------------------------------------------------------------------------------

interface Learner {
  Lv: number;
  Exp: number;
}

/** Fills one level after the other; at the highest, what doesn't fit its bar is lost. */
function learn(who: Learner, experience: number, cap: number, neededAt: (level: number) => number): void {
  who.Exp += experience;
  while (who.Lv < cap && neededAt(who.Lv) > 0 && who.Exp >= neededAt(who.Lv)) {
    who.Exp -= neededAt(who.Lv);
    who.Lv++;
  }
  if (who.Lv >= cap) who.Exp = Math.min(who.Exp, neededAt(who.Lv));
}

export const canRise = (hero: HeroObj): boolean => hero.Lv < (HeroLevelLimit[starsOf(hero.Star)] ?? 0);
export const canSkillRise = (hero: HeroObj, skill: SkillObj): boolean =>
  skill.Lv < (SkillLevelLimit[starsOf(hero.Star)] ?? 0);

export const raiseHero = (hero: HeroObj, experience: number): void =>
  learn(hero, experience, HeroLevelLimit[starsOf(hero.Star)] ?? 0, (level) => {
    return levels.get((heroRow(hero.Id)?.Quality ?? 0) * 1000 + level) ?? 0;
  });

export const raiseSkill = (hero: HeroObj, skill: SkillObj, experience: number): void =>
  learn(
    skill,
    experience,
    SkillLevelLimit[starsOf(hero.Star)] ?? 0,
    (level) => skillRow(skill.Id, level)?.Exp ?? 0,
  );

/** What a client wants to spend, in the order of the settings: the cost, and the experience that it gives. */
export function spending(
  items: readonly (readonly number[])[],
  counts: readonly number[],
): { cost: ItemPair[]; experience: number } | undefined {
  if (!Array.isArray(counts) || !counts.every((count) => Number.isInteger(count) && count >= 0)) return;
  const used = items.map(([item = 0, each = 0], i) => ({ item, each, count: counts[i] ?? 0 }));
  const experience = used.reduce((sum, { each, count }) => sum + each * count, 0);
  if (experience === 0) return;
  return { cost: used.filter(({ count }) => count > 0).map(({ item, count }) => [item, count]), experience };
}
