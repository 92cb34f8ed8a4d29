// Where a hero's bonuses come from: his own attributes and his skills, at a post or everywhere.
import { App } from '#core/hub/App';
import { HERO_ATTRIBUTES } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { AttributeData } from '#data/attributes/AttributeData';
import {
  getCurHeroBaseAttrData,
  getCurHeroBaseAttrDataAdd,
  getCurHeroSkillAttrData,
  getCurHeroSkillAttrDataAdd,
} from '#data/heroes/bonus';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import type { Post } from '#data/posts/AppointData';
import {
  getCurHeroAppointAttrData_3,
  getCurHeroAppointBaseAttrData,
  getCurHeroAppointBaseAttrDataAdd,
  getCurHeroAppointSkillAttrData,
  getCurHeroAppointSkillAttrDataAdd,
  getCurHeroBuildSkillAppointAttrDataAdd,
} from '#data/posts/postBonus';
import { ColorDef } from '#types/ColorDef';
import type { TextKey } from '#ui/bindings/texts';
import { type ComparedAttribute, type IconAttribute, Trend } from '#ui/common/rows/attributeRows';

const OWN = 51319;
const SKILLS = 51320;
const OWN_COMPARED = 51322;
const FROM_ATTRIBUTES = 51323;
const FROM_SKILLS = 51324;
const { green_3: GREEN, red: RED } = ColorDef.defaule_type;

const green = (value: string | number): string => LMgr.TargsStr(GREEN, value);
/**
 * Seen from the second value: 120 against 100 is Down, 100 against 120 is Up.
 */
const trendOf = (before: number, after: number): Trend =>
  after === before ? Trend.Same : after > before ? Trend.Up : Trend.Down;

export interface Group<Row> {
  titleStr: string;
  listData: readonly Row[];
}
/**
 * Returns a list of one group or none, so that callers can spread it and a title without rows does
 * not appear.
 */
const groupOf = <Row>(title: TextKey, listData: readonly Row[]): Group<Row>[] =>
  listData.length > 0 ? [{ titleStr: LMgr.TN(title), listData }] : [];

// ---- one hero --------------------------------------------------------------------------------------------------------

interface Line {
  attrName: string;
  /**
   * Decides whether the line is shown, as linesFrom drops zero and below; the text itself comes
   * from aSortAttrValue.
   */
  aSortValue: number;
  aSortAttrValue: string | number;
}

/** The source stands before its first line. */
const linesFrom = (
  icon: string,
  name: string,
  value: string | number,
  lines: readonly Line[],
): IconAttribute[] =>
  lines
    .filter(({ aSortValue }) => aSortValue > 0)
    .map(({ attrName, aSortAttrValue }, index) => ({
      icon: index === 0 ? icon : '',
      des_0: index === 0 ? name : '',
      value_0: index === 0 ? value : '',
      des_1: attrName,
      value_1: green(`+${aSortAttrValue}`),
      hideState: 0,
    }));

const ofSkill = ({
  sortAttrData,
  itemCfg,
}: {
  /**
   * Typed just as object, so Object.values yields entries the compiler does not check against
   * Line. They must carry its three fields.
   */
  sortAttrData: object;
  itemCfg: Row<'Item'>;
}): IconAttribute[] => linesFrom(itemCfg.Icon, LMgr.TC(itemCfg.Name), '', Object.values(sortAttrData));

/**
 * Without a post the hero's general bonuses are listed, with one those that count there. A post
 * gives a single base bonus, wrapped in a list so that both cases run through the same steps
 * below.
 */
export function detailsOf(hero: HeroInfoData, post?: Post): Group<IconAttribute>[] {
  const base = post ? [getCurHeroAppointBaseAttrData(hero, post)] : getCurHeroBaseAttrData(hero);
  const skills = post ? getCurHeroAppointSkillAttrData(hero, post) : getCurHeroSkillAttrData(hero);
  const own = base.flatMap((bonus) => {
    // A missing bonus adds no lines. One whose values are all zero or less vanishes as well, name
    // and icon included, since linesFrom puts these on the first line that remains.
    if (!bonus) return [];
    const { icon, attrName } = bonus.baseNeedData;
    return linesFrom(icon, attrName, bonus.baseAttrValue, Object.values(bonus.sortAttrData));
  });
  return [...groupOf(OWN, own), ...groupOf(SKILLS, skills.flatMap(ofSkill))];
}

// ---- two heroes ------------------------------------------------------------------------------------------------------

export function comparison(name: string, before: number, after: number): ComparedAttribute {
  // The first value is green in any case; the second turns red when it is lower. For 300 and 250
  // the second is red, for two equal values both are green.
  const trend = trendOf(before, after);
  return {
    des_0: name,
    value_0: green(before),
    value_1: LMgr.TargsStr(trend === Trend.Down ? RED : GREEN, after),
    hideJianTou: true,
    jianTouType: trend,
  };
}

/** Of the sets that `add` fills for each hero. */
function compareSets(
  heroes: readonly [HeroInfoData, HeroInfoData],
  add: (hero: HeroInfoData) => AttributeData,
): ComparedAttribute[] {
  // The order of the heroes is kept, so the a-values below belong to the first and the b-values to
  // the second.
  const [before, after] = heroes.map(add);
  // An attribute is left out when both heroes have zero. If one of them has it, the line stays, so
  // that a gain from nothing or a full loss can be seen.
  return Object.values(App.U.getAttributeCompare_2(before ?? null, after ?? null))
    .filter(({ aAttrValue, bAttrValue }) => aAttrValue !== 0 || bAttrValue !== 0)
    .map(({ attrName, aAttrValue, bAttrValue, aSortAttrValue, bSortAttrValue }) => {
      // The trend compares the plain numbers, while the texts below use the prepared sort values,
      // which may be strings.
      const trend = trendOf(aAttrValue, bAttrValue);
      return {
        des_0: attrName,
        value_0: green(`+${aSortAttrValue}`),
        value_1: LMgr.TargsStr(trend === Trend.Down ? RED : GREEN, `+${bSortAttrValue}`),
        hideJianTou: true,
        jianTouType: trend,
      };
    });
}

/**
 * Turns a function that adds into a given sum into one that returns a sum. Each call makes a fresh
 * AttributeData, so the totals of the two heroes cannot mix.
 */
const filled =
  (fill: (sum: AttributeData, hero: HeroInfoData) => void) =>
  (hero: HeroInfoData): AttributeData => {
    const sum = new AttributeData();
    fill(sum, hero);
    return sum;
  };

/**
 * Builds up to three groups: the heroes' own attributes, what these attributes give, and what the
 * skills give. The order of the pair matters, because the trends tell how the second hero differs
 * from the first.
 */
export function compareHeroes(
  heroes: readonly [HeroInfoData, HeroInfoData],
  post?: Post,
): Group<ComparedAttribute>[] {
  const [before, after] = heroes;
  // HeroBaseAttr counts from 1 and the attr array from 0: a value of 2 picks index 1. Without a
  // post this is undefined and all three attributes are compared. The filter tests for undefined
  // because index 0 is a valid choice.
  const counting = post && post.appointCfg.HeroBaseAttr - 1;
  const own = [0, 1, 2]
    .filter((i) => counting === undefined || i === counting)
    .map((i) => comparison(LMgr.TN(HERO_ATTRIBUTES[i]), before.attr[i] ?? 0, after.attr[i] ?? 0));
  // This one is a filler that still needs filled around it, whereas ofSkills already maps a hero
  // to his sum. The two helpers for posts stand further down as constants, which works because
  // compareHeroes runs after the module has loaded.
  const ofAttributes = post ? atPost(post) : getCurHeroBaseAttrDataAdd;
  const ofSkills = post ? skillsAtPost(post) : filled(getCurHeroSkillAttrDataAdd);
  return [
    ...groupOf(OWN_COMPARED, own),
    ...groupOf(FROM_ATTRIBUTES, compareSets(heroes, filled(ofAttributes))),
    ...groupOf(FROM_SKILLS, compareSets(heroes, ofSkills)),
  ];
}

const atPost =
  ({ appointCfg, attrNameData }: Post) =>
  (sum: AttributeData, hero: HeroInfoData): void => {
    // The hero's bonuses are collected apart and go through the post's attrNameData before they
    // reach sum. Adding them to sum directly would skip that step.
    const all = new AttributeData();
    const value = hero.attr[appointCfg.HeroBaseAttr - 1] ?? 0;
    // The attribute the post counts is divided by AttrOdds: 500 with odds of 100 hands on 5. An
    // attribute the hero lacks counts as 0.
    getCurHeroAppointBaseAttrDataAdd(all, hero, value / appointCfg.AttrOdds);
    sum.addData(getCurHeroAppointAttrData_3(all, attrNameData));
  };

/**
 * Like atPost, but returns the set itself, so compareHeroes passes it on without filled.
 */
const skillsAtPost =
  ({ appointCfg, attrNameData }: Post) =>
  (hero: HeroInfoData): AttributeData => {
    const counting = getCurHeroAppointAttrData_3(
      filled(getCurHeroAppointSkillAttrDataAdd)(hero),
      attrNameData,
    );
    // Added after the step with attrNameData, so these bonuses do not go through it. Moving the
    // call up would change which values it works on.
    getCurHeroBuildSkillAppointAttrDataAdd(counting, hero, appointCfg.Id);
    return counting;
  };
