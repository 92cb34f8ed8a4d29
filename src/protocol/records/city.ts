// A player's city: its units, research, hospital, drill grounds, visits and captives.
import type { ById, Flag, ItemPair, Point, Time } from '../common';
import type { PVPBattleInfo } from './battle';
import type { MapObjType, WorldMapData } from './world';

export interface MainCity {
  /** Areas opened, rows of table MapMask. */
  Unlock?: number[];
  List?: ById<MainCityObj>;
  /** Troops on the drill grounds, by row of table Arms. */
  Square?: ById<SquareObj>;
}

/** One unit of the city: a building, troops, a decoration or a box. */
export interface MainCityObj {
  Id: string;
  Type: MapObjType;
  /** Row of table Build or Arms. */
  CId: number;
  /** Both below 0: the troops stand on the drill ground. */
  Pos: Point;
  /** End of what the unit is doing; of a house, the start of its current yield. */
  Time: Time;
  ArmState: ArmState;
  /** 1: the building needs repair. */
  State: number;
}

export const enum ArmState {
  /** In training. */
  Make = 0,
  Standby = 1,
  /** Marching. */
  SetOut = 2,
  Hospital = 3,
  /** Wounded; in reports: lost. */
  Hurt = 4,
}

/** Column Type of table Build. */
export const enum BuildType {
  InfantryCamp = 1,
  CavalryCamp = 2,
  ArcherCamp = 3,
  House = 4,
  Hospital = 5,
  InfantryGround = 6,
  CavalryGround = 7,
  ArcherGround = 8,
  Research = 9,
  TaxHall = 10,
  MainCity = 11,
  SupplyHall = 12,
  WarHall = 13,
  Harvester = 14,
  Mine = 15,
  MagicBox = 16,
  Arena = 17,
  BeastAltar = 18,
  HeroPub = 19,
  Milestone = 20,
  GiftShop = 21,
  GameHall = 22,
  Expedition = 23,
  Prison = 24,
  EquipResearch = 25,
}

/** Buildings that have a level of their own instead of being merged. */
export interface Build {
  List?: ById<{ Type: BuildType; CId: number }>;
}

export interface College {
  List?: ById<CollegeObj>;
  /** Researches that may run at once. */
  MaxNum: number;
  /** Parts put in: for each `ArmType` five slots; 0 is empty. */
  ArmPart?: number[][];
}

/** One line of research. */
export interface CollegeObj {
  Type: number;
  /** Row of table College that was reached. */
  CId: number;
  /** End of the running upgrade. */
  Time: Time;
}

export interface Hospital {
  /** Being healed one after the other since `STime`. */
  List?: HospitalObj[];
  STime: Time;
  /** Waiting to be healed. */
  Wait?: HospitalObj[];
}

export interface HospitalObj {
  Id: string;
  /** Row of table Arms. */
  CId: number;
  /** Seconds that healing takes. */
  Time: number;
}

/** Supply of the three camps, by `BuildType`. */
export interface ArmVal {
  List?: ById<ArmValObj>;
}

/** Supply of a camp, from which it makes troops. It's full at `Time` + `Second` × (`Max` − `Cur`). */
export interface ArmValObj {
  Cur: number;
  Max: number;
  Time: Time;
  /** Seconds for one unit of supply. */
  Second: number;
}

/** Troops of one kind on the drill ground. */
export interface SquareObj {
  CId: number;
  Num: number;
  Standby: number;
  SetOut: number;
  Hurt: number;
}

/** A bookmark of the world map, with what stands there. */
export interface Mark {
  Obj: MarkObj;
  MObj?: WorldMapData;
}

export interface MarkObj {
  Id: string;
  /** 0 to 2: the page that lists it. */
  Type: number;
  Pos: Point;
}

// Visits --------------------------------------------------------------------------------------------------

/** Help and visits that a city has had today. */
export interface Visit {
  BHelpArmNum: number;
  BHelpHospitalNum: number;
  BHelpCollegeNum: number;
  BHelpGodBeastNum: number;
  BVisitAwardNum: number;
  /** Gifts that its ruler has taken in other cities. */
  VisitAwardNum?: number;
}

/** The same of a city that is visited. */
export type VisitTarInfo = Visit;

export interface VisitRecord {
  Time: Time;
  Type: VisitType;
  Name: string;
}

export const enum VisitType {
  Null = 0,
  /** Troops. */
  _1 = 1,
  /** The sick. */
  _2 = 2,
  /** Scholars. */
  _3 = 3,
  /** The divine beast. */
  _4 = 4,
}

// Captives ------------------------------------------------------------------------------------------------

export interface Capture {
  /** Who holds the player captive; absent while free. */
  Master?: CaptureObj;
  /** Players who are held or can't be captured again yet. */
  Arr?: CapturePlayer[];
  /** By prison: its captive. */
  List?: ById<CaptureObj>;
}

/** One captivity, seen from either side. */
export interface CaptureObj {
  Id: string;
  /** The other player: the captive, or the captor. */
  Obj: CapturePlayer;
  /** Who guards the captive. */
  Info?: PVPBattleInfo;
  /** Ransom. */
  Money?: ItemPair[];
  /** End of the captivity. */
  Time: Time;
  /** Gold a minute, and since when it waits to be collected. */
  Tax?: number;
  TaxTime?: Time;
  /** The captive can be beaten again from then on. */
  HitTime?: Time;
}

export interface CapturePlayer {
  UId: number;
  UName: string;
  ULv: number;
  UHead: string;
  UPower: number;
  GId: number;
  GName: string;
  GCode: string;
  Pos?: Point;
  /** Home region. */
  UPos?: string;
  /** Level of the main city: row of table Capture. */
  UMLv?: number;
  /** Gold a minute that the captive brings. */
  Tax?: number;
  /** Of an offer: when it ends. Afterwards: he can't be captured again before then. */
  Time?: Time;
}

/** City buffs. */
export interface Buff {
  List?: ById<BuffObj>;
}

export interface BuffObj {
  /** Row of table CityBuff. */
  CId: number;
  /** End of the effect. */
  Time: Time;
  /** Which entry of the row's lists applies. */
  Idx: number;
}

/** Skins worn by the castle. */
export interface Castle {
  CId: number;
  MCId: number;
}

/** A skin that the player owns. */
export interface CastleInfo {
  CId: number;
  /** Worn. */
  State: Flag;
  /** 0: it's there to stay. */
  EndTime: Time;
}
