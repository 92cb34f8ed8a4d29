// What stands on the world map and what marches across it.
import type { ById, Flag, ItemPair, Point, Time } from '../common';
import type { GangBagObj, GangIronObj, GangLandObj, GangPagodaObj } from './alliance';
import type { BattleInfo, PVPBattleInfo } from './battle';

export interface WorldMapData {
  Id: string;
  Type: MapObjType;
  /** Row of the table that belongs to `Type`. */
  CId: number;
  Pos: Point;
  /** Owner. */
  UId?: number;
  Name?: string;
  Lv?: number;
  Power?: number;
  Head?: string;
  SvrId?: number;
  /** Cross-server war that the city takes part in, and the end of its protection there. */
  CWCId?: number;
  CWTime?: Time;
  /** End of the object, or of the protection of a city. */
  Time?: Time;
  /** Level of the owner's main city. */
  MLv?: number;
  /** The city burns until then. */
  Fire?: Time;
  /** City defence; absent is full, 0 is none. */
  Def?: number;
  /** Skin of a city, or what is left in a gathering point. */
  Castle?: number;
  /** Alliance and player who occupy the object. */
  Flag?: number;
  FTime?: number;
  /** The city can't move until then. */
  Fixed?: Time;
  /** Who holds the city's lord captive. */
  Master?: { UId: number; UName?: string; GId?: number; GCode?: string };
  Gang?: WorldMapGang;
}

export interface WorldMapGang {
  Id: number;
  Name: string;
  Code: string;
  /** Banner and its colour. */
  Flag: number;
  Color: number;
  /** The alliance building that the object is. */
  Land?: GangLandObj;
  Iron?: GangIronObj;
  Bag?: GangBagObj;
  Pagoda?: GangPagodaObj;
}

/** The player's own city on the world map, and the own marches. */
export interface WorldMap {
  Obj?: WorldMapData;
  Marches?: ById<MarchData>;
}

export const enum MapObjType {
  MapTile = 0,
  Build = 1,
  Arm = 2,
  Decorate = 3,
  /** A player's city. */
  Player = 4,
  Monster = 5,
  /** Gathering point. */
  Resource = 6,
  GangLand = 7,
  Camp = 8,
  FamousCity = 9,
  EmperorCity = 10,
  Ruins = 11,
  GangIron = 12,
  /** Alliance warehouse. */
  GangBag = 13,
  DarkFortress = 14,
  /** World boss. */
  DragonComing = 15,
  Treasure = 16,
  GangResource = 17,
  /** Alliance banner. */
  GangPagoda = 18,
  MapBox = 19,
  /** Tower of the emperor's city. */
  EmperorCityTa = 20,
  Max = 21,
}

export interface MarchData {
  Id: string;
  Type: MarchType;
  Arrow: ArrowType;
  Sta: Point;
  End: Point;
  STime: Time;
  ETime: Time;
  /** Seconds of the way before speed-ups. */
  Sec: number;
  /** Speed-ups: seconds after departure, seconds gained. */
  SpeedUp?: [at: number, gained: number][];
  UId: number;
  UName: string;
  UHead: string;
  ULv: number;
  /** Tile of the marching player's city. */
  UPos?: Point;
  GangId: number;
  GangCode: string;
  /** Who is marched at. */
  EndUId: number;
  EndGangId: number;
  TType: MapObjType;
  TCId: number;
  /** Tiles that the target covers. */
  Tiles: number;
  Info?: PVPBattleInfo;
  Collect?: MarchCollect;
  Items?: ItemPair[];
  /** The leader's march, the rally and where it gathers. */
  LId?: string;
  MusterId?: string;
  MusterPos?: Point;
  /** Skin of the marching army. */
  MCastle?: number;
  /** At an alliance warehouse: 1 stores, 2 takes out. */
  GangBagT?: number;
}

/** What a standing march gathers. */
export interface MarchCollect {
  /** 0 a point of table WorldMapResource, 2 a building of table GangBuild, 1 and 3 treasures. */
  Type: number;
  CId: number;
  /** `Num` gathered before `Time`, then `Speed` a second. */
  Speed?: number;
  Time?: Time;
  Num?: number;
  /** What the army carries. */
  Items?: ItemPair[];
  /** Alliance members who helped. */
  Help?: number;
  /** Additions to the speed in hundredths of a percent, by `CollectAddType`. */
  Adds?: ById<number>;
}

export const enum CollectAddType {
  Null = 0,
  /** By the alliance's help. */
  Help = 1,
}

/** A march without its troops, in short keys: lists of hundreds are sent this way. */
export interface MarchMsg {
  /** Id */
  A: string;
  /** Type */
  B: MarchType;
  /** Arrow */
  C: ArrowType;
  /** Sta */
  D: Point;
  /** End */
  E: Point;
  /** STime */
  F: Time;
  /** ETime */
  G: Time;
  /** Sec */
  H: number;
  /** SpeedUp */
  J?: [at: number, gained: number][];
  /** Tiles */
  K: number;
  /** UId */
  L: number;
  /** UName */
  N: string;
  /** UHead */
  O: string;
  /** ULv */
  P: number;
  /** MCastle */
  Q?: number;
  /** EndUId */
  T: number;
  /** EndGangId */
  U: number;
  /** LId */
  W?: string;
  /** MusterId */
  X?: string;
  /** MusterPos */
  Y?: Point;
  /** GangId */
  Z: number;
  /** GangCode */
  AA: string;
  /** GangBagT */
  EE?: number;
  /** TType */
  FF: MapObjType;
  /** TCId */
  GG: number;
}

export const enum MarchType {
  Null = 0,
  /** Reinforces. */
  Help = 1,
  /** Scouts. */
  Look = 2,
  Player = 3,
  Monster = 4,
  /** Gathers. */
  Collection = 5,
  GangLand = 6,
  Camp = 7,
  /** Rally. */
  Muster = 8,
  FamousCity = 9,
  Ruins = 10,
  RuinsProbe = 11,
  GangIron = 12,
  GangBag = 13,
  DarkFortress = 14,
  DragonComing = 15,
  Treasure = 16,
  GangBuild = 17,
  /** A free gift, shown only to the player who gets it. */
  ZSFreeGift = 18,
  Capture = 19,
  EmperorCity = 20,
  Probe = 21,
}

export const enum ArrowType {
  ReCall = 0,
  Go = 1,
  Return = 2,
  /** Stays at the target. */
  Stop = 3,
  /** Waits for the rally. */
  Muster = 4,
  /** The rally is on its way. */
  MusterGo = 5,
  RuinsProbeStop = 6,
}

export const enum CollectType {
  Null = 0,
  Food = 1,
  Wood = 2,
  Iron = 3,
  Gold = 4,
  Max = 5,
}

// Automatic battles ---------------------------------------------------------------------------------------

export interface AutoMonster<Settings> {
  /** Running. */
  Open: Flag;
  Info?: BattleInfo;
  Set?: Settings;
  /** The march under way. */
  MarchId: string;
}

interface AutoBattleSettings {
  /** Send the wounded to the hospital. */
  Hospital: Flag;
  /** Go on after a defeat. */
  Fail: Flag;
  /** Battles to fight; -1 is no limit. */
  MNum: number;
  /** Use stamina items. */
  Strength: Flag;
  /** Kept by the server: battles fought, and the end. */
  Num?: number;
  Time?: Time;
}

/** Against monsters of a level. */
export interface AutoMonsterSet extends AutoBattleSettings {
  TarLv: number;
}

/** Against one kind of monster. */
export interface AutoMonsterComSet extends AutoBattleSettings {
  /** Row of table WorldMapMonster. */
  TarCId: number;
}

// World boss and treasures --------------------------------------------------------------------------------

export interface MonsterStatus {
  Id: string;
  /** Row of table WorldMapMonster. */
  BossId: number;
  CurHp: number;
  MaxHp: number;
  Pos?: Point;
}

export interface TreasureData {
  /** The same as the id of its map object. */
  Id: string;
  /** Row of table Treasure. */
  SId: number;
  /** Who found it, by which map from the bag. */
  UserId: number;
  UserName: string;
  ItemStr: string;
  /** The alliance that shares it; 0 is none. */
  GangId: number;
  Pos: Point;
  /** 0 being explored, 1 being dug. */
  State: Flag;
  ETime: Time;
  /** Items given. */
  TSCost?: ItemPair[];
  /** What there is to dig; what players have dug counts against it. */
  Wa: number;
  /** Dug a second, by how many troops, and the most that may dig. */
  SecWa: number;
  Arms: number;
  MaxArms: number;
  UserMap?: ById<TreasureDataInUser>;
}

export interface TreasureDataInUser {
  UserId: number;
  GangId: number;
  TSCost?: ItemPair[];
  /** By march; there while the player digs, since `STime`. */
  MarchesLog?: ById<Flag> | null;
  STime: Time;
  SecWa: number;
  Arms: number;
  /** Dug by marches that have left. */
  LogWa: number;
}
