// Columns of the tables about heroes and divine beasts.
import { fromTable } from '#core/tables/fromTable';

declare module '#core/tables/Tables' {
  interface Tables {
    Hero: HeroRow;
    HeroLevel: HeroLevelRow;
    HeroSkillLevel: HeroSkillLevelRow;
    GodBeast: GodBeastRow;
    /** `Id`: the beast × 1000 + its level. */
    GodBeastLevel: { Id: string; Power: string; Exp: string };
    GodBeastSkill: GodBeastSkillRow;
    /** `Type`: 1 the normal pub, 2 the special one. `Rewards`: list of prizes, each beginning with its item. */
    HeroGet: { Id: string; Type: string; Rewards: string };
    HeroSkillGet: { Id: string; Type: string; Rewards: string };
    Appoint: AppointRow;
    HeroTJ: HeroTJRow;
    HeroJB: HeroJBRow;
    ActivityHeroLineLookAward: CardPrizeRow;
  }
}

export interface HeroRow {
  Id: string;
  /** Text keys. */
  Name: string;
  Title: string;
  HeroDes: string;
  /** Whom he leads best. */
  JBDesc: string;
  Sound: string;
  /** List of skills that suit him. */
  TJSkills: string;
  /** `HeroType` and `HeroQuality`. */
  Type: string;
  Quality: string;
  HeadIcon: string;
  /** `ArmType` that he leads best. */
  ArmType: string;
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
  /** Fragments for who has him already. */
  Split: string;
  StarCost: string;
  /** Rows of table Attribute: what he adds at a post, and to who rents him. */
  AppAttrId: string;
  RentAttrId: string;
}

/** What the level costs heroes of a quality. */
export interface HeroLevelRow {
  Id: string;
  Quality: string;
  Level: string;
  Exp: string;
}

/** One level of a skill: what it adds to the player's attributes. Columns ending in AttrId are rows of table Attribute. */
export interface HeroSkillLevelRow {
  Id: string;
  /** The skill's item. */
  SkillId: string;
  Level: string;
  Exp: string;
  Power: string;
  /** List of [item, amount] that forgetting it gives back. */
  Del: string;
  /** 1: the same for every hero; else it grows with his attribute `AttrType`: 1 war, 2 development, 3 support. */
  CalcType: string;
  AttrType: string;
  /** Always, in battle, and at any post. */
  AttrId: string;
  GoAttrId: string;
  AppAttrId: string;
  /** [building, attributes]: only at that building's post. */
  AppAttrIdBuild: string;
  /** Row of table HeroSkillBuff. */
  SkillBuff: string;
  /** A rule of its own: 1 [attributes], 2 [attribute, attribute, share of the first in ten-thousandths, multiplier]. */
  Type: string;
  TypeExt: string;
}

export interface GodBeastRow {
  Id: string;
  /** Text key. */
  Name: string;
  Type: string;
  /** The skill that the player uses himself, and all others. */
  UseSkill: string;
  SkillArr: string;
  /** What hatching costs: [item, amount], and the price in cash of all of it. */
  HatchCost: string;
  HatchCostCash: string;
  /** [beast, level] that must be reached first, and the price in cash of each missing level. */
  HatchLimit: string;
  HatchLimitCash: string;
  /** Minutes, and the price in cash of each. */
  HatchTime: string;
  HatchTimeCash: string;
  /** What plain food costs, as a list of [item, amount], and the item that is the best food. */
  LowEatCost10: string;
  HighEatCost: string;
}

export interface GodBeastSkillRow {
  Id: string;
  /** Text keys. */
  Name: string;
  Desc: string;
  Icon: string;
  /** Level of the beast that unlocks it. */
  Level: string;
  /** The skill acts by a player skill instead. */
  PlayerBuff: string;
  /** Rows of table Attribute: at level 0, and for each level. */
  AttrId: string;
  LvAttrId: string;
  /** Without attributes: the second entry is the value at level 0, `ExtLv` what each level adds. */
  Limit: string;
  ExtLv: string;
}

/** A post in a building; its id is the `BuildType`. */
export interface AppointRow {
  Id: string;
  /** Page of the window. */
  WRType: string;
  /** For each slot the level of the building that opens it. */
  Level: string;
  /** List of the attributes that count here. */
  AttrNames: string;
  /** The hero's attribute that counts (1 war, 2 development, 3 support), and what it's divided by. */
  HeroBaseAttr: string;
  AttrOdds: string;
  /** Text key of the building. */
  LevelDes: string;
  /** Text keys of the post, its picture, and its place on the page. */
  WRTypeName: string;
  WRDesc: string;
  WRIcon: string;
  SortType: string;
}

/** Heroes who belong together. */
export interface HeroJBRow {
  Id: string;
  /** Text keys; the description names attributes in braces. */
  Name: string;
  Desc: string;
  /** Tab of the window. */
  Type: string;
  HeroList: string;
  /** Rows of table Attribute: for each star, and for a hundred levels. */
  StarAttrId: string;
  LvAttrId: string;
}

/** A goal of the catalogue. */
export interface HeroTJRow {
  Id: string;
  /** `HeroTJ_TagType` and `HeroTJ_FunType` */
  TagType: string;
  FunType: string;
  Num: string;
  /** Lists of [item, amount]; the second is for who has bought the page's track. */
  LowAward: string;
  HighAward: string;
}

/** What a line of hero cards wins. */
export interface CardPrizeRow {
  Id: string;
  SwitchId: string;
  /** 0 is the top prize. */
  AwardType: string;
  Reward: string;
  /** Cards of each kind in the line. */
  ANum: string;
  BNum: string;
  CNum: string;
  /** Text key of the tier. */
  Des: string;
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
