// Heroes with their skills, the hero handbook, and divine beasts.
import type { ById, Flag, Time } from '../common';

export interface Hero {
  List?: HeroObj[];
  HeroGet: HeroGetObj;
  SkillGet: SkillGetObj;
  /** The hero searched for in the normal and in the special pub; 0 is none. */
  LowCId: number;
  HighCId: number;
}

export interface HeroObj {
  /** Row of table Hero. */
  Id: number;
  Lv: number;
  Exp: number;
  Star: number;
  State?: HeroState;
  Power: number;
  /** The post that the hero holds; 0 is none. */
  Appoint: number;
  /** War, development and support. */
  Attr?: number[];
  /** By slot. */
  Skills?: (SkillObj | null)[];
}

export interface SkillObj {
  /** The skill's item; 0 is an empty slot. */
  Id: number;
  Lv: number;
  Exp: number;
}

/** Recruiting heroes. */
export interface HeroGetObj {
  /** Free normal searches used, and when the next one is due. */
  LowNum: number;
  LowTime: Time;
  /** Normal and special searches made today. */
  LowMax: number;
  HighMax: number;
  /** Searches made since the wanted hero last came, and special searches ever made. */
  LowLook?: number;
  HighLook?: number;
  HighSum?: number;
}

/** Recruiting skills. */
export interface SkillGetObj {
  LowNum: number;
  LowTime: Time;
  LowMax: number;
}

export const enum HeroState {
  Standby = 0,
  SetOut = 1,
  Defend = 2,
}

export const enum HeroType {
  Null = 0,
  /** War. */
  ZhanZheng = 1,
  /** Development. */
  FaZhan = 2,
  /** Support. */
  FuZhu = 3,
}

export const enum HeroQuality {
  Null = 0,
  _1 = 1,
  _2 = 2,
  _3 = 3,
  _4 = 4,
}

export const enum SkillQuality {
  Null = 0,
  /** Common. */
  PuTong = 1,
  /** Rare. */
  XiYou = 2,
}

export const enum SkillType {
  Null = 0,
  _1 = 1,
  _2 = 2,
  _3 = 3,
}

// Handbook ------------------------------------------------------------------------------------------------

export interface HeroTJ {
  List?: ById<HeroTJObj>;
  /** By `HeroTJ_TagType`: the page's advanced rewards are bought. */
  Tag?: ById<Flag>;
}

export interface HeroTJObj {
  /** Row of table HeroTJ. */
  CId: number;
  /** Whether the ordinary and the advanced reward are taken. */
  Get?: number[];
}

/** Pages of the handbook. */
export const enum HeroTJ_TagType {
  Null = 0,
  /** Heroes of the highest quality. */
  _1 = 1,
  /** Those of the second. */
  _2 = 2,
  /** All others. */
  _3 = 3,
  Max = 4,
}

/** What a goal of the handbook counts. */
export const enum HeroTJ_FunType {
  Null = 0,
  /** Heroes owned. */
  _1 = 1,
  /** Their stars. */
  _2 = 2,
}

// Divine beasts -------------------------------------------------------------------------------------------

export interface GodBeast {
  /** The nest is complete. */
  State: Flag;
  /** The nest is unlocked. */
  Lock: Flag;
  /** How much of each building material was delivered. */
  Item?: number[];
  /** The beast shown in the city. */
  ViewId: number;
  List?: ById<GodBeastObj>;
}

export interface GodBeastObj {
  CId: number;
  Type: GodBeastType;
  Lv: number;
  Exp: number;
  /** End of hatching. */
  Time: Time;
  /** Free and paid feedings used today, and feedings that hit. */
  FreeNum: number;
  HighNum: number;
  CritNum: number;
}

export const enum GodBeastType {
  _0 = 0,
  _1 = 1,
  /** Those that go to war. */
  _2 = 2,
  Max = 3,
}
