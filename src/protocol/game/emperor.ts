// The emperor's city: the war for it, its offices, treasury and decrees.
import type { Flag, ItemPair, NoFields, Point, Result, Time } from '../common';
import type { BattleInfo } from '../records/battle';
import type { RankData } from '../records/player';
import type { EmperorCityData } from '../records/war';
import type { MarchData } from '../records/world';

declare module '../catalogue' {
  interface GameRequests {
    C2S_EmperorCityInfo: NoFields;
    C2S_EmperorCityGo: { Pos: Point; Info: BattleInfo };
    C2S_EmperorCityGoList: { Pos: Point };
    C2S_EmperorCityGoNum: { Pos: Point };
    C2S_EmperorCityRecall: { Id: string };
    C2S_EmperorCityMoneyRank: NoFields;

    /** `Pos`: a row of table EmperorCityPos, `TUid`: the player meant. */
    C2S_EmperorCitySetCur: { Pos: number; TUid: number };
    /** `Do` 1 appoints, 0 dismisses. */
    C2S_EmperorCityPos: { Pos: number; TUid: number; Do: Flag };
    C2S_EmperorCityName: { Name: string };
    C2S_EmperorCityNotice: { Notice: string };
    C2S_EmperorCityGift: { Gift: number; TUid: number };
    C2S_EmperorCityDayBox: { Res: ItemPair[]; TUid: number };

    /** `GCZL`: the decree that the donation is for; 0 is the treasury. */
    C2S_EmperorCityMoney: { Money: number; GCZL: number };
    /** `Do` 0 starts to fund a decree, 1 issues it. */
    C2S_EmperorCityGCZL: { GCZL: number; Do: Flag; TUid: number };
    C2S_EmperorCityGCZLSwap: { OldGCZL: number; NewGCZL: number };
    /** Either one is 0; `HSJY` is a deal on the black market. */
    C2S_EmperorCityGCZLOtherUse: { GCZL: number; HSJY: number };
    C2S_EmperorCityResAdd: { Type: number };
    C2S_EmperorCityDLPH: { DLPH: number; Money: number };
  }

  interface GameReplies {
    S2C_EmperorCityInfo: {
      StartTime: Time;
      EndTime: Time;
      /** The war runs. */
      State: Flag;
      EmperorCityData: EmperorCityData;
      EmperorCity: { CId: number; Pos: Point };
    };
    /** Something changed: ask again. Follows every change. */
    S2C_NEmperorCityUpdate: NoFields;
    S2C_EmperorCityGo: Result;
    S2C_EmperorCityGoList: { Ret: number; List: MarchData[] };
    /** Teams inside, and the most allowed. */
    S2C_EmperorCityGoNum: { Ret: number; Num: number; MNum: number };
    S2C_EmperorCityRecall: Result;
    S2C_EmperorCityMoneyRank: { Ret: number; UserRank: RankData[] };
    /** The player's city was knocked away, by an office holder. */
    S2C_EmperorCityHitFly: { Pos: Point; Src: { GCode: string; UName: string; Pos: number } };

    S2C_EmperorCitySetCur: Result;
    S2C_EmperorCityPos: Result;
    S2C_EmperorCityName: Result;
    S2C_EmperorCityNotice: Result;
    S2C_EmperorCityGift: Result;
    S2C_EmperorCityDayBox: Result;

    S2C_EmperorCityMoney: Result;
    S2C_EmperorCityGCZL: { Ret: number; Do: Flag; GCZL: number };
    S2C_EmperorCityGCZLSwap: Result;
    S2C_EmperorCityGCZLOtherUse: { Ret: number; HSJY: number };
    S2C_EmperorCityResAdd: Result;
    S2C_EmperorCityDLPH: { Ret: number; DLPH: number; Ex: number };
  }
}
