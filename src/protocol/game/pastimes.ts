// Things to do beside the war: mini games, mining, treasures, tax hall, ruins, daily gifts and red packets.
import type { ById, Flag, ItemPair, NoFields, Point, Result, Time } from '../common';
import type { GrandLogs } from '../records/activity';
import type { GangRankNode } from '../records/alliance';
import type { BattleInfo } from '../records/battle';
import type { CircusTroupeNode } from '../records/minigame';
import type { RankData } from '../records/player';
import type { RedLog } from '../records/social';
import type { TreasureData } from '../records/world';

declare module '../catalogue' {
  interface GameRequests {
    C2S_CircusTroupeInfo: NoFields;
    /** `PlayNum`: plays spent at once. */
    C2S_CircusTroupeStart: { Flag: number; Id: number; PlayNum: number };
    /** `Ex`: the level chosen or the pairs matched. */
    C2S_CircusTroupeEnd: { Id: number; Point: number; Ex: number };
    C2S_CircusTroupeRank: { Id: number };

    C2S_Mining: NoFields;
    C2S_MiningGet: NoFields;
    C2S_MiningStart: { PlayNum: number };
    C2S_MiningEnd: { Stone: number; GoldPos: number };
    /** Takes up the offer of chat line `ExStr`, posted by `NeedUser`. */
    C2S_MiningEx: { ExStr: string; NeedUser: number; Cost: ItemPair[]; Award: ItemPair[] };

    /** `Id`: the treasure map's bag entry. */
    C2S_UseTreasure: { Id: string; Num: number };
    C2S_TreasureList: NoFields;
    C2S_TreasureTS: { Pos: Point; Cost: ItemPair[] };
    C2S_TreasureSEx: { ExStr: string; NeedUser: number; Cost: ItemPair[]; Award: ItemPair[] };
    C2S_WMTreasure: { Pos: Point; Info: BattleInfo };

    C2S_TaxOpen: NoFields;
    C2S_Tax: NoFields;

    C2S_RuinsProbeInfo: NoFields;
    C2S_RuinsProbeStart: NoFields;
    C2S_RuinsProbeScore: NoFields;
    C2S_RuinsProbeRank: NoFields;

    C2S_OnlineAward: { AwardId: string[] };
    C2S_GrandLog: { Day: number };
    C2S_RRedBag: { Redid: number };
    C2S_LRedBag: NoFields;
  }

  interface GameReplies {
    S2C_CircusTroupeInfo: { Ret: number; CircusTroupeMap: ById<CircusTroupeNode> };
    S2C_CircusTroupeStart: { Ret: number; Node: CircusTroupeNode };
    /** `Log`: the best score of this type of game. */
    S2C_CircusTroupeEnd: {
      Ret: number;
      Node: CircusTroupeNode;
      Id: number;
      Point: number;
      Ex: number;
      Log: number;
      PlayNum: number;
    };
    S2C_CircusTroupeRank: { Ret: number; Arrs: RankData[] };

    S2C_Mining: { Ret: number; MiningTime: Time };
    S2C_NMiningGet: { MiningArr: ItemPair[] };
    S2C_MiningGet: Result;
    S2C_MiningStart: { Ret: number; MiningNum: number };
    S2C_MiningEnd: { Ret: number; Award: ItemPair[] };
    S2C_MiningEx: { Ret: number; ExStr: string };

    S2C_UseTreasure: { Ret: number; TreasureInfo: TreasureData };
    S2C_TreasureList: { Ret: number; TreasurMap: ById<TreasureData> };
    /** `Do` 2: it's gone. */
    S2C_NTreasureInfo: { TreasureInfo: TreasureData; Do: number };
    S2C_TreasureTS: { Ret: number; Award: ItemPair[] };
    S2C_TreasureSEx: Result;
    S2C_WMTreasure: Result;

    /** Luck, levies made today, and the bonus as a fraction. */
    S2C_TaxOpen: { Ret: number; TaxLHit: number; TaxTHit: number; AddF: number };
    /** `Bei`: the multiplier. */
    S2C_Tax: { Ret: number; Bei: number; AddF: number; Gold: number };
    /** Comes before `S2C_Tax`. */
    S2C_NTax: { TaxLHit: number; TaxTHit: number };

    S2C_RuinsProbeInfo: {
      Ret: number;
      StartTime: Time;
      EndTime: Time;
      /** The alliance has started. */
      Flag: Flag;
      /** The step reached, and when the next one comes. */
      StepEd: number;
      NextTime: Time;
      RuinsPos: Point;
      /** Losses. */
      Dead: number;
      /** The player, the alliance has finished. */
      EndFlagUser: Flag;
      EndFlagGang: Flag;
    };
    S2C_RuinsProbeStart: Result;
    S2C_RuinsProbeScore: { Ret: number; ScoreSelf: number; ScoreGang: number };
    S2C_RuinsProbeRank: { Ret: number; UserRank: RankData[]; GangRank: GangRankNode[] };

    S2C_NOnline: { OnlineSecs: number; OnlineStart: Time; OnlineLs: ById<Flag> };
    S2C_OnlineAward: { Ret: number; OnlineLs: ById<Flag>; Award: ItemPair[] };
    S2C_SendGrandLog: { GrandLogs: GrandLogs; Day: number };
    S2C_GrandLog: { Ret: number; Item: ItemPair[] };
    /** A red packet of the system. */
    S2C_NRedBagLog: { RedLog: RedLog };
    S2C_RRedBag: { Ret: number; RedLog: RedLog };
    S2C_LRedBag: { Ret: number; RedLogList: RedLog[] };
  }
}
