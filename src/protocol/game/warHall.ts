// Planning marches, saved teams, and the hall that defends the city and helps allies.
import type { NoFields, Point, Result, Time } from '../common';
import type { BattleInfo, SetTeamObj } from '../records/battle';
import type { MarchData } from '../records/world';

declare module '../catalogue' {
  interface GameRequests {
    /** How many troops these heroes lead, and how long they march. `Pos` (-1, -1): for an automatic battle. */
    C2S_PlanNum: { CIds: number[]; GodId: number; Pos: Point; Flag: PlanFor };
    C2S_SetTeam: { Idx: number; Obj: SetTeamObj };
    C2S_SetTeamRename: { Idx: number; Name: string };

    C2S_WarHallPlan: { Info: BattleInfo };
    C2S_WarHallGod: { GodIds: number[] };
    C2S_WarHallGoList: NoFields;
    C2S_WarHallGoNum: { Pos: Point };
    C2S_WarHallGo: { Pos: Point; Info: BattleInfo };
    C2S_WarHallReturn: { Id: string };
    C2S_WarHallGoRecord: NoFields;

    C2S_WMDarkFortress: { Pos: Point; Info: BattleInfo };
  }

  interface GameReplies {
    S2C_PlanNum: { Ret: number; CIds: number[]; Num: number; Flag: PlanFor; Sec: number };
    S2C_SetTeam: { Ret: number; Idx: number; Obj: SetTeamObj };
    S2C_SetTeamRename: { Ret: number; Idx: number; Name: string };

    S2C_WarHallPlan: { Ret: number; Info: BattleInfo };
    S2C_WarHallGod: { Ret: number; GodIds: number[] };
    S2C_WarHallGoList: { Ret: number; List: MarchData[] };
    /** Troops there, and the most that fit. */
    S2C_WarHallGoNum: { Ret: number; Num: number; MNum: number };
    S2C_WarHallGo: Result;
    S2C_WarHallReturn: { Ret: number; March?: MarchData };
    S2C_WarHallGoRecord: { Ret: number; Records: WarHallRecord[] };
    /** Ask again. */
    S2C_WarHallGoUp: NoFields;

    S2C_WMDarkFortress: Result;
  }
}

export const enum PlanFor {
  Window = 0,
  AutoMonster = 1,
  AutoMonsterCom = 2,
}

export interface WarHallRecord {
  Head: string;
  Name: string;
  Num: number;
  Time: Time;
}
