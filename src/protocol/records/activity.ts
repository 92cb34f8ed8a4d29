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
  /** Rewards taken, or how often. */
  FlagMap?: ById<number>;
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
