// What a hero adds at a post: only the attributes that count there, and what his skills add at that very building.
import { Global } from '#core/config/Global';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { AttributeData } from '#data/attributes/AttributeData';
import {
  type Attributes,
  attributesOf,
  type BaseBonus,
  getHeroBaseAttNeedData,
  type Lines,
  linesOf,
  skillFactor,
  skillRows,
} from '#data/heroes/bonus';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { itemInfo } from '#data/items/itemInfo';
import type { Post } from './AppointData';

type Keys = readonly string[];
type Line = NonNullable<Lines[keyof Lines]>;

const ownAttributes = (hero: HeroInfoData): Attributes | null =>
  attributesOf(csvMgr.getCsvData('Hero')?.[hero.cfgID]?.AppAttrId);

const factorOf = (row: Row<'HeroSkillLevel'>, hero: HeroInfoData): number =>
  skillFactor(row, hero.attr, Global.it().getAppointSkillAdds());

/** What a skill adds at this building only. */
function ofBuilding({ AppAttrIdBuild }: Row<'HeroSkillLevel'>, post: number): Attributes | null {
  const [building, id, ...more] = listCell<number>(AppAttrIdBuild);
  return building === post && more.length === 0 ? attributesOf(id) : null;
}

/** `factor`: the hero's attribute that counts at the post, divided by the post's `AttrOdds`. */
export function getCurHeroAppointAllAttrData(
  hero: HeroInfoData,
  factor: number,
  post: number,
  keys: Keys,
): AttributeData {
  const sum = new AttributeData();
  getCurHeroAppointBaseAttrDataAdd(sum, hero, factor);
  getCurHeroAppointSkillAttrDataAdd(sum, hero);
  const counting = getCurHeroAppointAttrData_3(sum, keys);
  getCurHeroBuildSkillAppointAttrDataAdd(counting, hero, post);
  return counting;
}

export const getCurHeroAppointAllAttrAdd = (set: AttributeData, keys: Keys): number =>
  keys.reduce((sum, key) => sum + set.getData(key), 0);

export function getCurHeroAppointBaseAttrDataAdd(
  sum: AttributeData,
  hero: HeroInfoData,
  factor: number,
): void {
  sum.addAttr(ownAttributes(hero), factor);
}

export function getCurHeroAppointSkillAttrDataAdd(sum: AttributeData, hero: HeroInfoData): void {
  for (const row of skillRows(hero)) sum.addAttr(attributesOf(row.AppAttrId), factorOf(row, hero));
}

export function getCurHeroBuildSkillAppointAttrDataAdd(
  sum: AttributeData,
  hero: HeroInfoData,
  post: number,
): void {
  for (const row of skillRows(hero)) sum.addAttr(ofBuilding(row, post), factorOf(row, hero));
}

/** Only these attributes of the set. */
export function getCurHeroAppointAttrData_3(set: AttributeData, keys: Keys): AttributeData {
  const some = new AttributeData();
  for (const key of keys) some.setData(key, set.getData(key));
  return some;
}

/** The lines of these attributes; `positive` 1 leaves out what adds nothing. */
export const getCurHeroAppointAttrData = (lines: Lines, keys: Keys, positive: 0 | 1 = 0): Line[] =>
  keys.flatMap((key) => {
    const line = lines[key as keyof Lines];
    return line && (positive === 0 || line.aSortValue > 0) ? [line] : [];
  });

interface PostBaseBonus extends Omit<BaseBonus, 'sortAttrData'> {
  sortAttrData: Line[];
}

export function getCurHeroAppointBaseAttrData(hero: HeroInfoData, post: Post): PostBaseBonus | null {
  const attributes = ownAttributes(hero);
  if (!attributes) return null;
  const { HeroBaseAttr, AttrOdds } = post.appointCfg;
  const value = hero.attr[HeroBaseAttr - 1] ?? 0;
  return {
    sortAttrData: getCurHeroAppointAttrData(linesOf(attributes, value / AttrOdds), post.attrNameData, 1),
    curAttrCfg: attributes,
    baseNeedData: getHeroBaseAttNeedData(HeroBaseAttr),
    baseAttrValue: value,
  };
}

interface PostSkillBonus {
  sortAttrData: Lines;
  itemCfg: Row<'Item'>;
  curHeroSkillLevel: Row<'HeroSkillLevel'>;
  curAttrCfg: Attributes;
}

/** Up to two for each skill: what it adds at any post, and at this building. */
export function getCurHeroAppointSkillAttrData(hero: HeroInfoData, post: Post): PostSkillBonus[] {
  return skillRows(hero).flatMap((row) => {
    const itemCfg = itemInfo(row.SkillId)?.row;
    if (!itemCfg) return [];
    const factor = factorOf(row, hero);
    const bonus = (curAttrCfg: Attributes | null, keys?: Keys): PostSkillBonus[] => {
      if (!curAttrCfg) return [];
      const lines = linesOf(curAttrCfg, factor);
      const sortAttrData = keys ? only(lines, keys) : lines;
      return [{ sortAttrData, itemCfg, curHeroSkillLevel: row, curAttrCfg }];
    };
    return [
      ...bonus(attributesOf(row.AppAttrId), post.attrNameData),
      ...bonus(ofBuilding(row, post.appointCfg.Id)),
    ];
  });
}

const only = (lines: Lines, keys: Keys): Lines =>
  Object.fromEntries(Object.entries(lines).filter(([key]) => keys.includes(key)));
