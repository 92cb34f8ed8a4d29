// What heroes add at a post, as lines of windows.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { AttributeData } from '#data/attributes/AttributeData';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import type { Post } from '#data/posts/AppointData';
import { getCurHeroAppointAllAttrData } from '#data/posts/postBonus';
import { ColorDef } from '#types/ColorDef';
import { type ComAttrCell_0, Trend } from '#ui/common/rows/attributeRows';

/**
 * The value is finished text, sign and colour included, and can't be calculated with any more.
 */
export interface BonusRow {
  name: string;
  value: string;
  trend: Trend;
}

/** The attribute of a hero that counts at the post. */
export const countingAttribute = ({ appointCfg }: Post, hero: HeroInfoData): number =>
  hero.attr[appointCfg.HeroBaseAttr - 1] ?? 0;

/**
 * With an attribute of 200 and AttrOdds of 100 the factor is 2.
 */
export const factorOf = (post: Post, hero: HeroInfoData): number =>
  countingAttribute(post, hero) / post.appointCfg.AttrOdds;

/**
 * Each call starts a new sum, so the result belongs to the caller. Every hero is weighed by his
 * own factor before he is added; empty places are skipped, and no heroes at all give an empty sum.
 */
export function bonusOf(post: Post, heroes: readonly (HeroInfoData | null)[]): AttributeData {
  const sum = new AttributeData();
  for (const hero of heroes) {
    if (!hero) continue;
    const { appointCfg, attrNameData } = post;
    sum.addData(getCurHeroAppointAllAttrData(hero, factorOf(post, hero), appointCfg.Id, attrNameData));
  }
  return sum;
}

const { green_2: GREEN, red: RED } = ColorDef.defaule_type;
/**
 * The sign is a plus even for a loss, because changes passes the new bonus and not the difference:
 * 30 falling to 20 reads +20 in red.
 */
const plus = (value: string | number, isWorse = false): string =>
  LMgr.TargsStr(isWorse ? RED : GREEN, `+${value}`);

/**
 * Attributes that add nothing are left out, so an empty result means that there is no bonus to
 * show.
 */
export const gains = (bonus: AttributeData): BonusRow[] =>
  Object.values(App.U.getAttributeCompare(bonus))
    .filter(({ aSortValue }) => aSortValue > 0)
    .map(({ attrName, aSortAttrValue }) => ({
      name: attrName,
      value: plus(aSortAttrValue),
      trend: Trend.Same,
    }));

/** Only what would change. */
export const changes = (before: AttributeData, after: AttributeData): BonusRow[] =>
  Object.values(App.U.getAttributeCompare_2(before, after))
    .filter(({ aAttrValue, bAttrValue }) => aAttrValue !== bAttrValue)
    .map(({ attrName, aAttrValue, bAttrValue, bSortAttrValue }) => ({
      name: attrName,
      value: plus(bSortAttrValue, bAttrValue < aAttrValue),
      trend: bAttrValue > aAttrValue ? Trend.Up : Trend.Down,
    }));

export function showBonus(cell: ComAttrCell_0, row: BonusRow | undefined): void {
  if (!row) return;
  cell.setAttrDes(row.name);
  cell.setAttrValue(row.value);
  // True for Up and Down, false for the rows that gains makes.
  cell.hideJianTou(row.trend !== Trend.Same);
  cell.hideJianTouType(row.trend);
}
