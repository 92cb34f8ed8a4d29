// Columns of the tables about heroes and divine beasts.
import { fromTable } from '#core/tables/fromTable';

declare module '#core/tables/Tables' {
  interface Tables {
    Hero: HeroRow;
    HeroLevel: HeroLevelRow;
    HeroSkillLevel: HeroSkillLevelRow;
    GodBeast: GodBeastRow;
    /** `Id`: the beast × 1000 + its level. */
    GodBeastLevel: { Id: string; Power: string };
    GodBeastSkill: GodBeastSkillRow;
  }
}

export interface HeroRow {
  Id: string;
  /** Text key. */
  Name: string;
  /** `HeroType` and `HeroQuality`. */
  Type: string;
  Quality: string;
  HeadIcon: string;
  /** Troops that he leads without his war attribute. */
  MarchNum: string;
  /** His skill items by slot; the first is his own. */
  SkillId: string;
  /** War, development and support: at the start, and what each star adds. */
  BaseAttr: string;
  StarAttr: string;
  /** The item whose pieces make him (`Merge` of them) and raise his stars (a number for each star). */
  Fragment: string;
  Merge: string;
  StarCost: string;
}

/** What the level costs heroes of a quality. */
export interface HeroLevelRow {
  Id: string;
  Quality: string;
  Level: string;
  Exp: string;
}

export interface HeroSkillLevelRow {
  Id: string;
  /** The skill's item. */
  SkillId: string;
  Level: string;
  Exp: string;
  Power: string;
}

export interface GodBeastRow {
  Id: string;
  /** The skill that the player uses himself. */
  UseSkill: string;
}

export interface GodBeastSkillRow {
  Id: string;
  /** Level of the beast that unlocks it. */
  Level: string;
  Desc: string;
  /** The skill acts by a player skill instead. */
  PlayerBuff: string;
  /** Rows of table Attribute: at level 0, and for each level. */
  AttrId: string;
  LvAttrId: string;
  /** Without attributes: the second entry is the value at level 0, `ExtLv` what each level adds. */
  Limit: string;
  ExtLv: string;
}

const LEVELS = 1000;

const heroLevels = fromTable('HeroLevel', new Map<number, HeroLevelRow>(), ({ list }) => {
  return new Map(list.map((row) => [Number(row.Quality) * LEVELS + Number(row.Level), row]));
});

const skillLevels = fromTable('HeroSkillLevel', new Map<number, HeroSkillLevelRow>(), ({ list }) => {
  return new Map(list.map((row) => [Number(row.SkillId) * LEVELS + Number(row.Level), row]));
});

export const heroLevelRow = (quality: number, level: number): HeroLevelRow | undefined =>
  heroLevels().get(quality * LEVELS + level);

export const skillLevelRow = (skillId: number, level: number): HeroSkillLevelRow | undefined =>
  skillLevels().get(skillId * LEVELS + level);
