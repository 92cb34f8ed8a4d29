// Famous cities, the emperor's city and the cross-server war.
import type { ById, Flag, ItemPair, Point, Time } from '../common';
import type { TaskData } from './task';

export interface FamousCityBase {
  /** Row of table FamousCity. */
  CId: number;
  State: FamousCityState;
  /** Who holds it: player and alliance. */
  UName: string;
  GId: number;
  GCode: string;
  GName: string;
  GFlag: number;
  GColor: number;
  /** End of the state, and when the holder must defend it. */
  Time: Time;
  DefTime: Time;
  NextRewardTime: Time;
  /** Wins of the holder and wins needed. */
  Win: number;
  MaxWin: number;
  WinTime: Time;
  /** Wins of the player's own alliance. */
  Self: number;
}

export const enum FamousCityState {
  Null = 0,
  Apply = 1,
  Battle = 2,
  Reward = 3,
}

/** Who governed a city. */
export interface FamousCityOwner {
  CId: number;
  /** Empty: the city's own garrison. */
  UName: string;
  UHead: string;
  GCode: string;
  GId: number;
  Num: number;
  Time: Time;
}

export interface FamousCityTask {
  /** By city. */
  Detail?: ById<FamousCityDetailTask>;
}

export interface FamousCityDetailTask {
  TaskData: TaskData;
  /** Rounds done. */
  Lun: number;
}

/** What a city yields, to be divided among the members. */
export interface FCRewardQueryInfo {
  CId: number;
  NextRewardTime: Time;
  /** By `FCRewardType`. */
  Rewards?: (FCReward | null)[];
}

export interface FCReward {
  /** The item and how much of it is left. */
  Reward: ItemPair;
  /** What each member got. */
  Split?: ById<number>;
}

export const enum FCRewardType {
  AttSplitReward = 0,
  HoldSplitReward = 1,
  SpecialReward = 2,
  Max = 3,
}

export interface GangFCLoss {
  Time: Time;
  CId: number;
  UName: string;
  ItemId: number;
  Num: number;
}

export interface GangFCSplit {
  Time: Time;
  UName: string;
  TName: string;
  ItemId: number;
  Num: number;
}

// The emperor's city --------------------------------------------------------------------------------------

export interface EmperorCityData {
  OwnerCur?: EmperorCityOwner;
  /** Oldest first. */
  OwnerLogs?: EmperorCityOwner[];
  BattleLogs?: EmperorCityBattleLog[];
  /** Offices by their holder, and when each can be given again. */
  PosList?: ById<EmperorCityPos>;
  PosCD?: ById<Time>;
  /** Decrees in force or being funded, and all issued. */
  GCZLMap?: ById<EmperorCityGCZL>;
  GCZLLog?: EmperorCityGCZLLog[];
  /** Trouble made against the emperor. */
  DLPHData?: ById<DLPHObj>;
  DLPHLogs?: DLPHLog[];
  /** Treasury, and how often it was exchanged today. */
  Money: number;
  Dui: number;
  /** The box that the emperor hands out, its log, and the weight that each player got today. */
  Box?: ItemPair[];
  BoxLogs?: ResLog[];
  BoxUserMap?: ById<number>;
  /** Resource bonus last enacted, and when the next one can follow. */
  ResAddType: number;
  ResAddTime: Time;
  /** By gift, then by receiver. */
  GiftLogs?: ById<ById<GiftULog>>;
}

export interface EmperorCityOwner {
  UId: number;
  UName: string;
  UHead: string;
  GId: number;
  GCode: string;
  Time: Time;
  /** Crowned. */
  Set: Flag;
  /** Name of the realm; empty is the server's name. */
  Name: string;
  Notice?: string;
}

export interface EmperorCityBattleLog {
  UName: string;
  UHead: string;
  GId: number;
  GCode: string;
}

export interface EmperorCityPos {
  /** Row of table EmperorCityPos. */
  Pos: number;
  UId: number;
  UName: string;
  UHead: string;
  GCode: string;
  Power: number;
}

export interface EmperorCityGCZL {
  Id: number;
  /** 0 being funded, 1 and 2 issued. */
  State: number;
  Money: number;
  MaxMoney: number;
  KeepTime: Time;
  CDTime: Time;
  TUid: number;
}

export interface EmperorCityGCZLLog {
  Id: number;
  Time: Time;
  UName: string;
  GCode: string;
  /** At whom it was aimed. */
  TUName?: string;
  TGCode?: string;
  TPos?: Point;
}

export interface DLPHObj {
  Money: number;
  Time: Time;
}

export interface DLPHLog {
  DLPH: number;
  UName: string;
  GCode: string;
  Pos: Point;
  Ex: number;
  Time: Time;
}

export interface ResLog {
  Items: ItemPair[];
  Time: Time;
  Event: number;
  Name1: string;
  Name2: string;
}

export interface GiftULog {
  Gift: number;
  UName: string;
  Time: Time;
}

// Cross-server war ----------------------------------------------------------------------------------------

export interface CrossWarData {
  Base?: {
    /** Row of table CrossWar. */
    CId: number;
    Type: number;
    Round: number;
    StartTime: Time;
    EndTime: Time;
    /** Between them the war is listed. */
    FrontTime: Time;
    AfterTime: Time;
  };
  Round?: ById<{ StartTime: Time; EndTime: Time }>;
  SvrArr?: number[];
}

/** A player on the war's small map. */
export interface CW1MapObj {
  UId: number;
  Pos: Point;
}
