// What heroes add to the player's attributes: by their own three attributes, and by their skills always, in battle, at a
// post, or for who rents them. It works for any hero: those of reports and of the table, too.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { HERO_ATTRIBUTES } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { ColorDef } from '#types/ColorDef';
import { AttributeData } from '../attributes/AttributeData';
import { itemInfo } from '../items/itemInfo';
import type { HeroInfoData } from './HeroInfoData';
import type { HeroSkillInfoData } from './HeroSkillInfoData';
import { skillLevelRow } from './levelRows';

type Attr = readonly number[];
export type Lines = ReturnType<typeof App.U.getAttributeCompare>;

const TEN_THOUSAND = 10_000;

/** `Type` of a skill's own rule. */
const enum Rule {
  Attributes = 1,
  Share = 2,
}

export interface BaseBonus {
  sortAttrData: Lines;
  curAttrCfg: Attributes;
  baseNeedData: { icon: string; attrName: string };
  baseAttrValue: number;
}

export interface SkillBonus {
  sortAttrData: Lines;
  itemCfg: Row<'Item'>;
  curHeroSkillLevel: Row<'HeroSkillLevel'>;
  /** What each part of the hero's attribute adds. */
  allAttrCfg: AttributeData;
}

export const getHeroSkillLvCfgId = (skillId: number, level: number): number => skillId * 100 + level;

export type Attributes = Row<'Attribute'>;

/** Cells hold 0 or nothing where a skill adds no attributes. */
export const attributesOf = (id: string | number | undefined): Attributes | null =>
  csvMgr.getCsvData('Attribute')?.[Number(id ?? 0)] ?? null;

export const linesOf = (attributes: Attributes, factor = 1): Lines =>
  App.U.getAttributeCompare(new AttributeData().formatFromData(attributes), factor);

/** How much of a skill's attributes a hero gives. */
export const skillFactor = (
  { CalcType, AttrType }: Row<'HeroSkillLevel'>,
  attr: Attr,
  divisor: number,
): number => (CalcType === 1 ? 1 : (attr[AttrType - 1] ?? 0) / divisor);

export function skillRows(hero: HeroInfoData): Row<'HeroSkillLevel'>[] {
  return hero.lstSkills.flatMap(({ cfgID, level }) => skillLevelRow(cfgID, level) ?? []);
}

// ---- his own attributes ----------------------------------------------------------------------------------------------

/** Counts from 1. */
export const getHeroBaseAttNeedData = (index: number): BaseBonus['baseNeedData'] => ({
  icon: '',
  attrName: LMgr.TN(HERO_ATTRIBUTES[index - 1] ?? HERO_ATTRIBUTES[0]),
});

const baseAttributes = (attr: Attr): { set: Attributes; value: number; index: number }[] =>
  attr.flatMap((value, index) => {
    const set = attributesOf(Global.it().getHeroBaseAttrAdd()[index]);
    return set ? [{ set, value, index }] : [];
  });

export const getCurHeroBaseAttrData = (hero: HeroInfoData): BaseBonus[] =>
  baseAttributes(hero.attr).map(({ set, value, index }) => ({
    sortAttrData: linesOf(set, value / Global.it().getHeroBaseAttrOdds()),
    curAttrCfg: set,
    baseNeedData: getHeroBaseAttNeedData(index + 1),
    baseAttrValue: value,
  }));

export function getCurHeroBaseAttrDataAdd(sum: AttributeData, hero: HeroInfoData | null): void {
  const odds = Global.it().getHeroBaseAttrOdds();
  for (const { set, value } of baseAttributes(hero?.attr ?? [])) sum.addAttr(set, value / odds);
}

// ---- his skills ------------------------------------------------------------------------------------------------------

/** The attributes of a skill that grow with the hero, each with what his attribute is divided by. */
function growing(row: Row<'HeroSkillLevel'>): [id: string | number, divisor: number][] {
  const global = Global.it();
  const ofPost = listCell<number>(row.AppAttrIdBuild);
  const parts: [string | number, number][] = [
    [row.AttrId, global.getHeroSkillBaseAdds()],
    [row.GoAttrId, global.getHeroSkillFightAdds()],
    [row.AppAttrId, global.getAppointSkillAdds()],
    [ofPost.length === 2 ? (ofPost[1] ?? 0) : 0, global.getAppointSkillAdds()],
    [buffOf(row)?.AttrId ?? 0, global.getHeroSkillBuffAdds()],
  ];
  if (row.Type === Rule.Attributes)
    parts.push([listCell<number>(row.TypeExt)[0] ?? 0, global.getHeroSkillBaseAdds()]);
  return parts;
}

const buffOf = ({ SkillBuff }: Row<'HeroSkillLevel'>) =>
  SkillBuff > 0 ? csvMgr.getDataById('HeroSkillBuff', SkillBuff) : null;

function addShares(sum: AttributeData, row: Row<'HeroSkillLevel'>, attr: Attr): void {
  if (row.Type !== Rule.Share) return;
  const [first = '', second = '', share = 0, multiplier = 0] = listCell<never>(row.TypeExt);
  const value = ((attr[row.AttrType - 1] ?? 0) * multiplier) / Global.it().getHeroSkillBaseAdds();
  sum.setData(first, sum.getData(first) + value);
  sum.setData(second, sum.getData(second) + (value * share) / TEN_THOUSAND);
}

/** Of a skill at a level, for any three attributes of a hero. */
export function getNoGetHeroDangeSkillAllAttrData(
  attr: Attr,
  skillId: number,
  level: number,
): SkillBonus | null {
  const row = skillLevelRow(skillId, level);
  const item = row && itemInfo(row.SkillId);
  if (!row || !item) return null;
  const [scaled, unscaled] = [new AttributeData(), new AttributeData()];
  for (const [id, divisor] of growing(row)) {
    const set = attributesOf(id);
    if (!set) continue;
    scaled.addAttr(set, skillFactor(row, attr, divisor));
    unscaled.addAttr(set);
  }
  const fixed = attributesOf(buffOf(row)?.BaseAttrId);
  if (fixed) for (const sum of [scaled, unscaled]) sum.addAttr(fixed);
  addShares(scaled, row, attr);
  return {
    sortAttrData: App.U.getAttributeCompare(scaled),
    itemCfg: item.row,
    curHeroSkillLevel: row,
    allAttrCfg: unscaled,
  };
}

export const getHeroDangeSkillAllAttrData = (
  { attr }: HeroInfoData,
  skill: HeroSkillInfoData,
): SkillBonus | null => getNoGetHeroDangeSkillAllAttrData(attr, skill.cfgID, skill.level);

/** At the given level, if the hero knows the skill. */
export function getCurHeroDangeSkillAllAttrData(
  hero: HeroInfoData,
  skillId: number,
  level: number,
): SkillBonus | null {
  const knows = skillId > 0 && hero.lstSkills.some(({ cfgID }) => cfgID === skillId);
  return knows ? getNoGetHeroDangeSkillAllAttrData(hero.attr, skillId, level) : null;
}

export const getCurHeroSkillAttrData = (hero: HeroInfoData): SkillBonus[] =>
  hero.lstSkills.flatMap((skill) => getHeroDangeSkillAllAttrData(hero, skill) ?? []);

/** In battle. */
export function getHeroDangeSkillFightAttrDataAdd(
  hero: HeroInfoData,
  skill: HeroSkillInfoData,
  sum: AttributeData,
): void {
  const row = skillLevelRow(skill.cfgID, skill.level);
  const set = attributesOf(row?.GoAttrId);
  if (row && set) sum.addAttr(set, skillFactor(row, hero.attr, Global.it().getHeroSkillFightAdds()));
}

/** Skills that act both always and in battle. */
export function getCurHeroSkillAttrDataAdd(sum: AttributeData, hero: HeroInfoData): void {
  for (const row of skillRows(hero)) {
    const [always, inBattle] = [attributesOf(row.AttrId), attributesOf(row.GoAttrId)];
    if (!always || !inBattle) continue;
    sum.addAttr(always, skillFactor(row, hero.attr, Global.it().getHeroSkillBaseAdds()));
    sum.addAttr(inBattle, skillFactor(row, hero.attr, Global.it().getHeroSkillFightAdds()));
  }
}

/** For who rents a hero: it grows with the attribute of the hero's own type (from 1 on). */
export function getHeroExpeditionAttrData(attr: Attr, type: number, attributeId: number): AttributeData {
  const sum = new AttributeData();
  const set = attributesOf(attributeId);
  if (set) sum.addAttr(set, (attr[type - 1] ?? 0) / Global.it().getHeroExpeditionAdds());
  return sum;
}

/** For marked-up fields: the skill's text with the numbers that it has for this hero, owned or not. */
export function getHeroSkillDesc(
  heroId: number,
  skillId: number,
  level: number,
  template: string = ColorDef.defaule_type.yellow_2,
): string {
  const hero = App.P.getHeroData().getDataByID(heroId);
  const row = csvMgr.getCsvData('Hero')?.[heroId];
  const bonus = hero
    ? getCurHeroDangeSkillAllAttrData(hero, skillId, level)
    : row && getNoGetHeroDangeSkillAllAttrData(listCell<number>(row.BaseAttr), skillId, level);
  return bonus ? describeSkill(bonus, template) : '';
}

/** Of a hero that is only shown: each star adds for every level. */
export function attributesOfShown(
  { BaseAttr, StarAttr }: Row<'Hero'>,
  star: number,
  level: number,
): number[] {
  const perLevel = listCell<readonly number[]>(StarAttr)[star];
  return listCell<number>(BaseAttr).map((base, i) => base + (perLevel?.[i] ?? 0) * level);
}

/** The skill's text with its numbers in the colour of the template. */
export function describeSkill(bonus: SkillBonus, template: string = ColorDef.defaule_type.yellow_2): string {
  const coloured = (value: string | number): string => LMgr.TargsStr(template, value);
  const values: Record<string, string> = {};
  for (const { attrTypeName: key, aSortValue, aSortAttrValue } of Object.values(bonus.sortAttrData)) {
    if (aSortValue <= 0) continue;
    values.skillBaseAdd = coloured(Global.it().getHeroSkillBaseAdds());
    values[key] = coloured(`+${aSortAttrValue}`);
    values[`${key}_addValue`] = coloured(App.U.hidePercent(bonus.allAttrCfg.getAttr(key), key));
  }
  return LMgr.TargsStr_2(LMgr.TC(bonus.itemCfg.SkillDesc), values);
}
