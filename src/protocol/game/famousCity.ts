// Famous cities, which alliances fight for and hold, and the overview of the world map.
import type { NoFields, Point, Result, Time } from '../common';
import type { RankMemberNode } from '../records/alliance';
import type { BattleInfo } from '../records/battle';
import type {
  FamousCityBase,
  FamousCityOwner,
  FamousCityState,
  FamousCityTask,
  FCReward,
  FCRewardQueryInfo,
  FCRewardType,
  GangFCLoss,
  GangFCSplit,
} from '../records/war';
import type { MapObjType, MarchData } from '../records/world';

declare module '../catalogue' {
  interface GameRequests {
    C2S_FCState: NoFields;
    /** `Type` 1 asks, 2 registers for `CIds`; an empty list withdraws. */
    C2S_FCApply: { Type: number; CIds?: number[] };
    C2S_FCALL: NoFields;
    C2S_FCQuery: { CId: number };
    C2S_FCNowOwner: NoFields;
    C2S_FCOwner: { CId: number };
    C2S_FCGo: { Pos: Point; CId: number; Info: BattleInfo };
    C2S_FCGoList: { CId: number };
    C2S_FCGoNum: { CId: number };
    C2S_FCReturn: { CId: number; Id: string };
    C2S_FCRewardQuery: { CId: number[] };
    C2S_FCRewardSplit: { CId: number; Type: FCRewardType; UserId: number; Num: number };
    C2S_GangFCLoss: NoFields;
    C2S_GangFCSplit: NoFields;
    C2S_BigMapQuery: NoFields;
    C2S_BMGangQuery: NoFields;
  }

  interface GameReplies {
    /** `Time`: end of the state; `NextWeekReset`: end of the holders' buff. */
    S2C_FCState: { Ret: number; State: FamousCityState; Time: Time; NextWeekReset: Time };
    /** `SkillNum`: cities that the alliance may register for. */
    S2C_FCApply: { Ret: number; Type: number; SkillNum: number; CIds: number[]; Owners: FamousCityOwner[] };
    S2C_FCALL: { Ret: number; CIdMap: FamousCityBase[]; FCTask: FamousCityTask; Rank: RankMemberNode[] };
    /** `Flag` 0: a player defends the city. */
    S2C_FCQuery: { Ret: number; Base: FamousCityBase; Flag: number };
    /** Ask again for this city; 0 is all. */
    S2C_FCUpdate: { CId: number };
    S2C_NFCWin: { CId: number; Win: number };
    S2C_NFCTask: { FCTask: FamousCityTask };
    S2C_FCNowOwner: { Ret: number; Owners: FamousCityOwner[] };
    S2C_FCOwner: { Ret: number; Owners: FamousCityOwner[] };
    S2C_FCGo: Result;
    S2C_FCGoList: { Ret: number; CId: number; List: MarchData[] };
    S2C_FCGoNum: { Ret: number; CId: number; Num: number; MNum: number };
    S2C_FCReturn: { Ret: number; CId: number };
    S2C_FCRewardQuery: { Ret: number; Infos: FCRewardQueryInfo[] };
    S2C_FCRewardSplit: { Ret: number; CId: number; Type: FCRewardType; Num: number; Reward: FCReward };
    S2C_GangFCLoss: { Ret: number; Loss: GangFCLoss[] };
    S2C_GangFCSplit: { Ret: number; Split: GangFCSplit[] };
    S2C_BigMapQuery: { Ret: number; List: BigMapQuery[] };
    S2C_BMGangQuery: { List: BMGangQuery[] };
  }
}

/** A point of the overview. */
export interface BigMapQuery {
  Type: MapObjType;
  Pos: Point;
  GCode: string;
  UName: string;
}

/** An alliance's territory on the overview: its lands and towers. */
export interface BMGangQuery {
  Id: number;
  Color: number;
  LPos?: Point[];
  TPos?: Point[];
}
