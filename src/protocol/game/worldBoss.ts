// The world boss, who comes in steps.
import type { ById, Flag, ItemPair, NoFields, Point, Result, Time } from '../common';
import type { GangRankNode } from '../records/alliance';
import type { ArmType, BattleInfo } from '../records/battle';
import type { RankData } from '../records/player';
import type { MonsterStatus } from '../records/world';

/**
 * Adds the world boss's messages to the catalogue by declaration merging.
 * `S2C_DragonComingShowInfo` answers with the event's full state, and `S2C_NDragonComingChange`,
 * which has no request of the same name, carries just some of it. Attacks, rankings and both kinds
 * of reward are pairs of request and reply.
 */
declare module '../catalogue' {
  interface GameRequests {
    C2S_DragonComingShowInfo: NoFields;
    C2S_WMDragonComing: { Pos: Point; Info: BattleInfo };
    C2S_DragonComingRank: NoFields;
    C2S_DragonComingScoreAward: { AwardID: number };
    C2S_DragonComingVipAward: { AwardID: number };
  }

  interface GameReplies {
    S2C_DragonComingShowInfo: {
      Ret: number;
      StartTime: Time;
      EndTime: Time;
      /** At `ComeTime` comes 1 the next step, 2 the boss. */
      MonType: number;
      ComeTime: Time;
      /** The troops that do best. */
      SeedArm: ArmType;
      /** Current step. */
      Po: number;
      UserInfo: DragonComingDataInUser;
      Monster: ById<MonsterStatus>;
      AttLogs: AttLog[];
    };
    /**
     * Brings no `Po`, `SeedArm` or `UserInfo`, so a change in those has to come from the full
     * reply. The monsters are a list here but a map by id in `Monster`, so one can't be assigned
     * over the other.
     */
    S2C_NDragonComingChange: {
      MonsterStatus: MonsterStatus[];
      MonType: number;
      ComeTime: Time;
      AttLogs: AttLog[];
    };
    S2C_WMDragonComing: Result;
    S2C_DragonComingRank: { Ret: number; UserRank: RankData[]; GangRank: GangRankNode[] };
    S2C_DragonComingScoreAward: { Ret: number; AwardID: number; Reward: ItemPair[] };
    S2C_DragonComingVipAward: { Ret: number; AwardID: number; Reward: ItemPair[] };
  }
}

export interface DragonComingDataInUser {
  /** Damage done. */
  Score: number;
  /**
   * Holds a flag for each key where `VipLog` holds a count, so it can't express a reward taken
   * several times.
   */
  ScoreAward?: ById<Flag>;
  /** Exchanges made. */
  VipLog?: ById<number>;
  /** One entry an attack. */
  MarchesLog?: ById<Flag>;
}

export interface AttLog {
  UserName: string;
  GangName: string;
  BossId: number;
  Pos: Point;
  /** Kind of entry, 0 to 3. */
  Att: number;
  Hit: number;
}
