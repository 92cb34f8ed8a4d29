// Activities: which run, and how far the player is in each.
import type { ById, Time } from '../common';

/** Progress in all activities of one type, by row of table ActivitySwitch. */
export interface ActivityProgressList {
  List?: ById<ActivityProgress>;
}

export interface ActivityProgress {
  Id: string;
  /** By row of table ActivityComm. */
  Datas?: ById<ActivityGoal>;
  /** Rewards taken, or how often. A draw is free only where there is one. */
  FlagMap?: ById<number> | null;
  OkMap?: ById<number>;
  DaysMap?: ById<number>;
  /** What `InV` and `InF` count depends on the kind of activity. */
  InNode?: { InV?: number[]; InF?: number[][] };
  Str?: string;
}

export interface ActivityGoal {
  DataID: number;
  Value: number;
  AwardStatu: AwardStatu;
  /** Of a wheel: boxes taken, by their number of draws. */
  Info?: ById<number>;
}

export const enum AwardStatu {
  Running = 0,
  Claimable = 1,
  Claimed = 2,
}

/** Daily recharges, by row of table ActivitySwitch. */
export interface DayRechargeState {
  DaRecList?: ById<DayRecharge>;
}

export interface DayRecharge {
  DaySumCash: number;
  ReSetFlag: number;
  /** Start of the current period. */
  OpenTime: Time;
  DayRechData?: ById<{ AwardID: number; AwardStatu: AwardStatu; AwardTime: Time }>;
}

/** Rewards for the number of days with a login. */
export interface GrandLogs {
  AwardList?: { Day: number; Statu: AwardStatu }[];
  LastDay: number;
}

/** A running activity. */
export interface ActivitySwitchData {
  /** Row of table ActivitySwitch. */
  Id: string;
  ActivityType: ActivitySwitchType;
  OpenTime: Time;
  CloseTime: Time;
  /** End of the time for rewards. */
  RewardTime: Time;
}

/** Kinds of activities, 0 to 53. These are treated in a way of their own; the rest is told by the tables. */
export const enum ActivitySwitchType {
  DayRecharge = 1,
  Comm = 31,
  Vip = 32,
  BestOwner = 37,
  /** King's handbook. */
  Forbes = 38,
  Power = 41,
  TeamTask = 42,
  QZBL = 43,
  /** Counts money in hundredths, as type 50 does. */
  Money = 46,
  CZG = 48,
  /** Wheel of fortune. */
  DZP = 49,
  TaskMoney = 50,
  Max = 54,
}
