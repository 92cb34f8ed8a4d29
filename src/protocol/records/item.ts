// Everything that a player can own is a row of table Item: bag entries, tokens, shops, gifts and equipment.
import type { ById, Flag, ItemPair, Time } from '../common';

/** One entry of the bag, which is a map from entry ids to these. */
export interface Item {
  ProData: ItemPair;
  /** Only pieces of equipment have it. */
  EData?: EquipData;
  Bind?: Flag;
}

/** Column Type of table Item. What column ItemType means depends on it. */
export const enum Item_Type {
  /** Not kept in the bag. */
  NoBag = 0,
  Mate = 1,
  Box = 2,
  /** ItemType: `FuncType`. */
  Function = 3,
  /** ItemType: `TokenType`. */
  Token = 4,
  /** ItemType: `ArmType`. */
  ArmPart = 5,
  Hero = 6,
  HeroMate = 7,
  Arm = 8,
  Build = 9,
  Skill = 10,
  SkillMate = 11,
  Add = 12,
  /** ItemType: `Item_Gang`. */
  Gang = 13,
  /** ItemType: `MoveCityType`. */
  MoveCity = 14,
  TreasureS = 15,
  TreasureM = 16,
  Equip = 17,
  EquipMould = 18,
  EquipStone = 19,
  MarchSpeed = 20,
  MarchBack = 21,
  FixedReel = 22,
  FindUser = 23,
}

/** Index into the player's `Tokens`. Each resource has a free and a bound balance; both count. */
export const enum TokenType {
  Gold = 0,
  BindGold = 1,
  /** Premium currency. */
  Cash = 2,
  Food = 3,
  BindFood = 4,
  Wood = 5,
  BindWood = 6,
  Iron = 7,
  BindIron = 8,
  GangContr = 9,
  LZYJ = 10,
  Expedition = 11,
  ArenaPoint = 12,
  Hunting = 13,
  CircusTroupe = 14,
  FriendPoint = 15,
  EmperorCityMoney = 16,
  GangForbesLev = 17,
  Max = 18,
}

export const enum FuncType {
  Exp = 1,
  /** Protects the city. */
  Cover = 2,
  Strength = 3,
  ChoiceBox = 4,
  VIPExp = 5,
  CityBuff = 6,
  Castle = 7,
  GangRed = 8,
  Sweep = 9,
  PlayerBuff = 10,
}

export const enum Item_Gang {
  GangGiftExp = 1,
  GangGiftKey = 2,
  GangGift = 3,
}

export const enum MoveCityType {
  Common = 1,
  /** Only into the alliance's territory. */
  Gang = 2,
}

export const enum Item_Flag {
  Common = 0,
  CrossWar = 1,
}

// Equipment -----------------------------------------------------------------------------------------------

export interface EquipData {
  /** Base attributes, and extra ones. */
  AId?: ById<EquipAttr | null>;
  As?: ById<EquipAttr | null>;
  /** Skill and its level; 0 is none. */
  SId: number;
  SLv: number;
  /** Splitting the piece also yields skill items. */
  SJd?: Flag;
  Lock?: Flag;
  Power?: number;
}

export interface EquipAttr {
  /** Row of table EquipAttr. */
  CId: number;
  Val: number;
}

export interface EquipMod {
  College?: EquipCollegeTree;
  TalentVal: number;
  /** Most skill points. */
  TalentPoint: number;
  /** For each `ArmType` a list for each `Equip_Slot`. */
  Equips?: EquipSlotData[][];
}

export interface EquipSlotData {
  /** Bag entry of the piece worn, "" for none. */
  Id: string;
  Power: number;
  Enhance: number;
  EnhanceExp: number;
  Star: number;
}

export interface EquipCollegeTree {
  Attr?: EquipCollegeAttr;
  UsePoint: number;
  List?: ById<EquipCollegeObj>;
}

export interface EquipCollegeObj {
  /** Place in the tree. */
  UIType: number;
  CId: number;
  Lv: number;
}

/** What the equipment research gives. */
export interface EquipCollegeAttr {
  /** Talent points and energy for each `EquipMould`. */
  Mould?: number[];
  MouldEnergy?: number[];
  /** Talent points by quality: other, blue, purple, orange. */
  Artifact?: number[];
  /** For each `EquipMould` what it adds to the chance of each army's moulds. */
  ArmMouldOdds?: number[][];
  StoneLock: Flag;
}

export const enum EquipMould {
  _0 = 0,
  _1 = 1,
  _2 = 2,
  _3 = 3,
  Max = 4,
}

export const enum Equip_Slot {
  Helmet = 0,
  Clothes = 1,
  Arms = 2,
  Max = 3,
}

export const enum AttrQuality {
  Null = 0,
  _1 = 1,
  _2 = 2,
  _3 = 3,
  _4 = 4,
  Max = 5,
}

// Shops ---------------------------------------------------------------------------------------------------

export interface NewShop {
  /** By row of table NewShop: how often it was bought. */
  List?: ById<NewShopObj>;
}

export interface NewShopObj {
  Num: number;
}

/** Column Type of table NewShop. */
export const enum NewShopType {
  Null = 0,
  /** The merchant who comes for a while. */
  _1 = 1,
  /** What jade buys at all times. */
  _2 = 2,
  /** For VIPs. */
  _3 = 3,
  _4 = 4,
  /** Expedition shop. */
  _5 = 5,
  /** Arena shop. */
  _6 = 6,
  _7 = 7,
  _8 = 8,
  /** Exchange shop of an activity. */
  _9 = 9,
  /** Exchange shop for seals of command. */
  _10 = 10,
  /** Exchange shop of the world boss. */
  _11 = 11,
  /** Game hall shop. */
  _12 = 12,
  _13 = 13,
}

/** Column LimitType of table NewShop: no limit, or the period that it counts for. */
export const enum NewShopLimit {
  /** No limit. */
  _0 = 0,
  /** A day. */
  _1 = 1,
  /** A week. */
  _2 = 2,
  _3 = 3,
}

/** The shop that opens for a while. */
export interface ShopUpdate {
  /** Open. */
  Flag: Flag;
  OTime: Time;
  ETime: Time;
  /** Refreshes made. */
  Num: number;
  /** Rows of table NewShop on offer; `Status` tells for each whether it's sold. */
  Shops?: number[];
  Status?: Flag[];
}

/** Goods for watching a video. */
export interface VideoShop {
  /** Refreshes made. */
  Num: number;
  /** `Flag` 1: taken. */
  List?: { CId: number; Flag: Flag }[];
}

/** A free pack. */
export interface Supply {
  Items?: ItemPair[];
  /** It can be taken from then on. */
  Time: Time;
}

// Gifts and first recharge --------------------------------------------------------------------------------

export interface TriggerGift {
  List?: ById<TriggerGiftObj>;
}

export interface TriggerGiftObj {
  CId: number;
  /** End of the offer. */
  Time: Time;
}

/** What sets off a gift offer. */
export const enum TriggerGiftType {
  Null = 0,
  ssjz = 1,
  sswy = 2,
  /** A lost battle. */
  zs = 3,
  zc = 4,
  hero = 5,
  skill = 6,
  college = 7,
  Max = 8,
}

export interface SHeroGift {
  List?: SHeroGiftObj[];
}

export interface SHeroGiftObj {
  CId: number;
  State: SHeroGiftState;
  ETime: Time;
  /** Time of the next reward. */
  GTime: Time;
}

export const enum SHeroGiftState {
  /** To be bought. */
  _0 = 0,
  /** A reward is ready. */
  _1 = 1,
  /** A reward is ready once `GTime` has passed. */
  _2 = 2,
  /** Done. */
  _3 = 3,
}

/** First recharge. */
export interface Recharge2 {
  Time: Time;
  /** End of the extension. */
  NTime: Time;
  /** Above 0: double rewards. */
  State: number;
  /** By reward row: taken. */
  Gift?: Flag[];
}
