// Alliances: what is known of them, their members and their buildings on the world map.
import type { ById, Flag, ItemPair, Point, Time } from '../common';
import type { HeroObj } from './hero';
import type { MapObjType, MarchData, WorldMapData } from './world';

export interface GangData {
  GangDataBase: GangDataBase;
  /** All members together. */
  Power: number;
}

export interface GangDataBase {
  GangId: number;
  Name: string;
  /** Short tag. */
  Code: string;
  /** Banner and its colour. */
  Flag: number;
  Color: number;
  OwerName: string;
  Notice: string;
  Liveness: number;
  /** Members, and the most allowed. */
  Count: number;
  Limit: number;
  /** Picture of the alliance, "" for none. */
  ImageId?: string;
  Sets?: GangSets;
}

/** 0, then whether everybody is let in, then the lowest level. */
export type GangSets = [unused: number, autoAdmit: number, minLevel: number];

/** An alliance in a list. */
export interface GangNode {
  GangDataBase: GangDataBase;
  Power: number;
  /** 0: the player may apply. */
  State: number;
}

export interface GangApplyInfo {
  ApplyId: number;
  ApplyName: string;
  ApplyLevel: number;
  HeadId: string;
  Power: number;
}

/** A member as all see it. */
export interface GangMember {
  MemberId: number;
  MemberName: string;
  MemberLevel: number;
  HeadId: string;
  VipLevel: number;
  Sex: number;
  Power: number;
  Position: GangPosition;
  /** Seconds since the member left; 0 while online. */
  OffLine: number;
  /** Cross-server war that the member is in. */
  CWCId: number;
}

/** The player's own membership. */
export interface GangMemberBase {
  MemberId: number;
  Position: GangPosition;
  MemberSkills?: { ConfID: number }[];
  /** Purchases by row of table GDShop. */
  GDShop?: ById<number>;
  /** Hunting score and food exchanged today. */
  HuntingDayPoint: number;
  HuntingDayFood: number;
  MemberGiftBox: number;
}

/** A row of a ranking inside the alliance. */
export interface RankMemberNode {
  MemberId: number;
  Name: string;
  Head: string;
  Position: GangPosition;
  RankV: number;
  IdentityLv?: number;
  Location?: string;
}

/** A row of a ranking of alliances. */
export interface GangRankNode {
  Id: number;
  Name: string;
  Code: string;
  Flag: number;
  Color: number;
  /** The value that counts. */
  SumPower: number;
  SPower?: number;
}

export const enum GangPosition {
  People = 0,
  Elites = 1,
  /** Elder. */
  Tanger = 2,
  /** Deputy of the leader. */
  Elders = 3,
  /** Leader. */
  Owner = 4,
}

/** A science; ids are 100000 × kind + 1000 × sub-kind + level. */
export interface GangSkillData {
  ConfID: number;
  CurExp: number;
  /** End of the running upgrade; 0 once it's over. */
  CD: Time;
}

export const enum GangScienceSkill {
  _1Lv = 1,
  _2KDDW = 2,
  _3PDJT = 3,
  _4KJLT = 4,
  _5SSZJ = 5,
  _6NYZJ = 6,
  _7MCZJ = 7,
  _8JXJ = 8,
  _9Help = 9,
  _10SGKJ = 10,
  _11ZJSB = 11,
  _12BBZW = 12,
  _13QBZW = 13,
  _14GBZW = 14,
  _15BBKX = 15,
  _16QBKX = 16,
  _17GBKX = 17,
  _18BBSM = 18,
  _19QBSM = 19,
  _20GBSM = 20,
  _21BRes = 21,
  _22CTA = 22,
  _23FC = 23,
}

/** An offer of the alliance shop. */
export interface DShopShow {
  /** Row of table GDShop. */
  DShopId: number;
  /** Price in percent. */
  DShopOdd: number;
  /** Stock; below 0 is no limit. */
  DNum: number;
}

// Give and take -------------------------------------------------------------------------------------------

export interface GGiftData {
  MapId: string;
  /** Row of table GangGiftList. */
  GGift: number;
  OutTime: Time;
}

export interface Wish {
  Id: string;
  UId: number;
  Name: string;
  Head: string;
  Lv: number;
  Need: ItemPair[];
}

/** A call for help. Gathering is helped under the id of its march. */
export interface GHelpData {
  HId: string;
  UId: number;
  Name: string;
  Head: string;
  Type: GHelp;
  /** 0 open, 1 the owner can collect, from 2 closed. */
  Status: number;
  /** What one help gives: seconds, or hundredths for gathering. */
  Secs: number;
  /** Who has helped. */
  Arr?: number[];
  Text?: string;
}

export const enum GHelp {
  Item = 0,
  Hospital = 1,
  /** Research. */
  ArmEnhance = 2,
  /** Gathering. */
  Collection = 3,
}

export interface AuctionItem {
  AuctionId: number;
  ShopItem: ItemPair[];
  StartPrice: ItemPair[];
  BuyPrice: ItemPair[];
  /** The leading bid. */
  CurAuctionDo?: AuctionBid;
  LogAuctionDo?: AuctionBid[];
  /** By bidder: the last own bid in `LogAuctionDo`. */
  UserIn?: ById<{ Last: number }>;
  /** 0 running, 1 closed, 2 ended. */
  End: number;
  EndTime: Time;
}

export interface AuctionBid {
  UserId: number;
  UserName: string;
  Price: ItemPair[];
  DoTime: Time;
}

/** Towns of one kind that feed the vault. */
export interface DetailSupplyInfo {
  SupplyId: number;
  Num: number;
  SupplyVauitItems?: ItemPair[];
}

/** Who set up which building. */
export interface BoxLog {
  Time: Time;
  Name: string;
  Pos: Point;
  BuildId: number;
}

/** A hero for rent. */
export interface GangRentHeroObj {
  Id: string;
  /** Owner. */
  UId: number;
  Name: string;
  Head: string;
  /** Times rented today. */
  Num: number;
  Hero: HeroObj;
}

// Rallies -------------------------------------------------------------------------------------------------

/** A rally, or marches that hold a target together (then without `Obj`). */
export interface GangMuster {
  Obj?: GangMusterObj;
  Marches?: ById<MarchData>;
  DefMarches?: ById<MarchData>;
  /** The target; absent for an empty tile. */
  Tar?: WorldMapData;
  Pos: Point;
}

export interface GangMusterObj {
  Id: string;
  /** The leader's march, and the leader. */
  LId: string;
  LUid: number;
  GangId: number;
  State: MusterType;
  ETime: Time;
  /** Troops gathered and the most allowed; most marches, 0 for no limit. */
  Num: number;
  MNum: number;
  XNum: number;
  Pos?: Point;
  /** Where the leader's city is: armies gather there. */
  LPos?: Point;
}

export const enum MusterType {
  Null = 0,
  /** Gathering. */
  Muster = 1,
  /** Under way. */
  Go = 2,
}

/** `S…` is the own side, `T…` the enemy: head, alliance tag, name. */
export interface GangMusterRecord {
  Type: MapObjType;
  CId: number;
  SHead: string;
  SGang: string;
  SName: string;
  THead: string;
  TGang: string;
  TName: string;
  Win: boolean;
}

// Buildings on the world map ------------------------------------------------------------------------------

/** How far an alliance building is, or how long it holds out. */
export interface GangBuildInfo {
  /** Finished. */
  BGood: boolean;
  /** Durability at `DoTime`, and its change a second. */
  HpCur: number;
  Do: number;
  DoTime: Time;
  HpMax: number;
  /** It's removed then. */
  Check: Time;
  /** Troops inside, and the most allowed. */
  Arms: number;
  MaxArms: number;
}

interface GangBuilding {
  /** Row of table GangBuild. */
  CId: number;
  Pos: Point;
  BuildInfo?: GangBuildInfo;
}

/** Territory. */
export interface GangLandObj extends GangBuilding {
  Time: Time;
  Exp: number;
}

/** Mine. */
export interface GangIronObj extends GangBuilding {
  Time: Time;
}

/** Warehouse. */
export interface GangBagObj extends GangBuilding {
  Exp: number;
  Save: number;
}

/** Banner: the only building of which there may be several of a row. */
export interface GangPagodaObj extends GangBuilding {
  Id: string;
  Time: Time;
}

/** By row of table GangBuild, as are mines and warehouses. */
export interface GangLand {
  List?: ById<GangLandObj>;
}

export interface GangIron {
  List?: ById<GangIronObj>;
}

export interface GangBag {
  List?: ById<GangBagObj>;
}

export interface GangPagoda {
  /** A missing one says nothing. */
  List?: ById<GangPagodaObj> | null;
}

// A player's own counters ---------------------------------------------------------------------------------

export interface UserGangInfo {
  /** Donations to the territory and to the warehouse today, in premium currency and in gold. */
  LandCashNum: number;
  LandGoldNum: number;
  BagCashNum: number;
  BagGoldNum: number;
  /** Hero rentals today: how often allies had the player's own; free ones that he has used, bought ones, and those used. */
  RentHeroNum: number;
  RentHeroFree: number;
  RentHeroBuy: number;
  RentHeroUse: number;
  /** An officer's invitation to move the city there. */
  MoveCity?: { Name: string; Head: string; Pos: Point } | null;
  /** The one free move next to the alliance: done, and offered. */
  MoveCityOne: Flag;
  MoveCityOneFlag: Flag;
}
