// Line-ups, the two sides of a battle, and the attributes they fight with.
import type { ById, Point } from '../common';
import type { SkillObj } from './hero';

/**
 * A line-up as the player plans it: heroes, troops and a divine beast. The client sends only `CId` of heroes, and
 * `CId`, `Num`, `Hp` 0 of troops.
 */
export interface BattleInfo {
  Hero?: BattleHero[];
  Plan?: BattleArm[];
  /** Divine beast; 0 is none. */
  GodId: number;
  /** Who leads the side, in battle replies. */
  Name?: string;
  Lv?: number;
  Head?: string;
}

export interface BattleHero {
  CId: number;
  Lv?: number;
  Star?: number;
  /** Rows of table SkillLv; the first is the hero's active skill. */
  Skills?: number[];
}

export interface BattleArm {
  CId: number;
  Num: number;
  Hp?: number;
  Type?: ArmType;
  Attr?: AttributeConf;
}

/** One side of a battle that the client fights. */
export interface BattleInfoEx {
  Info: BattleInfo;
  Attr?: AttributeConf;
}

/** The force of a march or of a guard: troops with what became of them. */
export interface PVPBattleInfo {
  Hero?: PVPBattleHero[];
  /** Divine beast. */
  God?: { CId: number };
  Plan?: PVPBattleArm[];
  /** The marching player, in the marches of a rally. `Name` may be a language key. */
  Base?: { UId?: number; Name: string; Head: string };
  /** All troops together. */
  MArm?: number;
  /** Of a ranked player's team. */
  Attr?: AttributeConf;
}

export interface PVPBattleHero {
  Id: number;
  Star: number;
  Lv: number;
  Skills?: SkillObj[];
}

export interface PVPBattleArm {
  Arm: { CId: number; Num?: number; Alive?: number; Hurt?: number; Loss?: number };
}

export const enum ArmType {
  Infantry = 0,
  Cavalry = 1,
  /** Ranged. */
  Long = 2,
  Max = 3,
}

export const enum HitType {
  Att = 0,
  Crit = 1,
  Miss = 2,
}

/** When a skill's effect applies. */
export const enum SkillBuffEvent {
  Null = 0,
  Att_Before = 1,
  Att_After = 2,
  Hit_Before = 3,
  Hit_After = 4,
  Battle_Before = 5,
  Battle_After = 6,
}

/** Whom a skill's effect applies to. */
export const enum SkillBuffTar {
  Null = 0,
  Self = 1,
  Our = 2,
  Tar = 3,
}

export const enum SkillBuffType {
  Null = 0,
  Attr = 1,
  AddHp = 2,
  DecHp = 3,
}

/**
 * Attributes by name; an absent one is 0. B stands for infantry, Q for cavalry, Y and G for ranged troops,
 * A for all of them.
 */
export type AttributeConf = { [Name in AttributeName]?: number };

export type AttributeName =
  | 'Id'
  | 'BAtt'
  | 'BDef'
  | 'BHp'
  | 'QAtt'
  | 'QDef'
  | 'QHp'
  | 'YAtt'
  | 'YDef'
  | 'YHp'
  | 'AAtt'
  | 'ADef'
  | 'AHp'
  | 'Dam'
  | 'DamDef'
  | 'Speed'
  | 'Crit'
  | 'CritDam'
  | 'Hit'
  | 'CityAtt'
  | 'CityDef'
  | 'BMiss'
  | 'QMiss'
  | 'YMiss'
  | 'Miss'
  | 'MarchNum'
  | 'MarchOdds'
  | 'MarchQueue'
  | 'Hospital'
  | 'ArmSpeed'
  | 'MarchSpeed'
  | 'Gold'
  | 'Wood'
  | 'Food'
  | 'Iron'
  | 'GoldSpeed'
  | 'WoodSpeed'
  | 'FoodSpeed'
  | 'IronSpeed'
  | 'Warehouse'
  | 'Weight'
  | 'Strength'
  | 'HospitalSpeed'
  | 'MonMarchSpeed'
  | 'BArmSpeed'
  | 'QArmSpeed'
  | 'GArmSpeed'
  | 'ArmVal'
  | 'BArmVal'
  | 'QArmVal'
  | 'GArmVal'
  | 'BSquare'
  | 'QSquare'
  | 'YSquare'
  | 'BDam'
  | 'BDamDef'
  | 'BSpeed'
  | 'BCrit'
  | 'BCritDam'
  | 'QDam'
  | 'QDamDef'
  | 'QSpeed'
  | 'QCrit'
  | 'QCritDam'
  | 'YDam'
  | 'YDamDef'
  | 'YSpeed'
  | 'YCrit'
  | 'YCritDam'
  | 'CollegeSpeed'
  | 'BYDam'
  | 'QBDam'
  | 'YQDam'
  | 'ResSpeed'
  | 'HospitalO'
  | 'WarehouseO'
  | 'ArmValO'
  | 'BArmValO'
  | 'QArmValO'
  | 'GArmValO';

/** A saved team. */
export interface SetTeamObj {
  /** Row of table SetTeam. */
  CId: number;
  /** Talent tree in use. */
  Idx: number;
  Info: BattleInfo;
  Name: string;
}

export interface SetTeam {
  Arr?: SetTeamObj[];
}

/** Who defends the city. */
export interface WarHall {
  Info?: BattleInfo;
  GodIds?: number[];
}

/** Battles that guard locked areas of the city. */
export interface Chapter {
  List?: ById<ChapterObj>;
}

export interface ChapterObj {
  CId: number;
  Pos: Point;
  Stage: number;
}
