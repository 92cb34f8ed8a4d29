// Tasks of all kinds, milestones, what has opened, and the tutorial's progress.
import type { ById, ItemPair, NoFields, Time } from '../common';
import type { GangRankNode } from '../records/alliance';
import type { RankData } from '../records/player';
import type { TaskData } from '../records/task';

declare module '../catalogue' {
  interface GameRequests {
    C2S_MTaskOk: { MTaskId: number };
    C2S_DTaskOk: { DTaskId: number };
    C2S_DTaskBox: { DTaskBoxId: number };
    C2S_DTaskRefresh: { RefreshId: number };
    C2S_PTaskOk: { PTaskId: number };
    C2S_RoadTaskOk: { RoadTaskId: number };

    C2S_MilestoneInfo: NoFields;
    C2S_MilestoneAward: { Id: number };
    C2S_MSTaskOk: { MSTaskId: number };
    C2S_MilestoneRank: { Id: number };

    /** Rows of table FunOpen that have just opened, as texts. */
    C2S_OpenFlag: { Ids: string[] };
    C2S_FunOpenAward: { FunOpenId: number };
    /** Has no reply: the ids come back in the player's `GuideId`. */
    C2S_Guide: { Id: number };
  }

  interface GameReplies {
    /** Main tasks. */
    S2C_NMTask: { NTaskDatas: TaskData[] };
    S2C_MTaskOk: { Ret: number; Award: ItemPair[]; TaskData: TaskData };

    /** Daily tasks. `Flag` 0: the whole list and the counters; else changes only. */
    S2C_NDTask: {
      Flag: number;
      NTaskDatas: TaskData[];
      DTaskOk: number;
      DTaskRefresh: number;
      DTaskOkBox: number[];
    };
    /** `TaskNew` takes the place of `TaskOld`, unless its `Id` is 0. */
    S2C_DTaskOk: { Ret: number; DTaskOkMax: number; Award: ItemPair[]; TaskOld: TaskData; TaskNew: TaskData };
    S2C_DTaskBox: { Ret: number; Award: ItemPair[] };
    S2C_DTaskRefresh: { Ret: number; RefreshId: number; TaskData: TaskData };

    /** Story tasks; `S2C_PTaskOk` comes before `S2C_NPlot`, which opens the next chapter. */
    S2C_NPTask: { NTaskDatas: TaskData[] };
    S2C_PTaskOk: { Ret: number; Award: ItemPair[]; TaskDatas: TaskData[] };
    S2C_NPlot: { Plot: number };

    /** Experience road: its chapter and tasks. */
    S2C_NRoad: { Road: number };
    S2C_NRoadTask: { NTaskDatas: TaskData[] };
    S2C_RoadTaskOk: { Ret: number; Award: ItemPair[]; TaskDatas: TaskData[]; RoadTaskId: number };

    /** The opened ones, in the table's order from its first row. */
    S2C_MilestoneInfo: { Ret: number; MilestoneDataArr: MilestoneData[] };
    S2C_NMilestoneInfo: { MilestoneData: MilestoneData };
    S2C_MilestoneAward: { Ret: number; Id: number; Award: ItemPair[] };
    S2C_NMSTask: { NTaskDatas: TaskData[] };
    S2C_MSTaskOk: { Ret: number; MSTaskId: number; Award: ItemPair[] };
    S2C_MilestoneRank: { Ret: number; Id: number; UserRank: RankData[]; GangRank: GangRankNode[] };

    S2C_OpenFlag: { Ids: number[] };
    S2C_FunOpenAward: { Ret: number; FunOpenAward: number[]; FunOpenId: number };
  }
}

/** A goal of the whole server. */
export interface MilestoneData {
  Id: number;
  OpenTime: Time;
  CloseTime: Time;
  /** When it was reached. */
  OkTime: Time;
  /** Counted by all, and by each player or alliance. */
  InMapSum: number;
  InMapOne?: ById<number>;
  /** When each player took the reward. */
  OkMap?: ById<Time>;
  /** Who may take it. */
  UserArr?: number[];
  UserRank?: RankData[];
  GangRank?: GangRankNode[];
}
