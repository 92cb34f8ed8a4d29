// The task team: a few players who take daily tasks and fill one box together.
import type { ById, Flag, Result, Time } from '../common';

interface Team {
  TeamID: string;
  SwitchId: string;
}

declare module '../catalogue' {
  interface GameRequests {
    C2S_ActivityTeamTaskCreate: { SwitchId: string };
    C2S_ActivityTeamTaskShow: Team;
    C2S_ActivityTeamTaskAddSend: Team & { AUId: number };
    /** `ChatId`, `Flag` 1: answered from the chat. */
    C2S_ActivityTeamTaskOneAddDo: {
      SwitchId: string;
      TeamID: string;
      SUId: number;
      Do: Flag;
      ChatId: string;
      Flag: Flag;
    };
    /** Removes a member, or oneself. `DPos`: the member's place in the team. */
    C2S_ActivityTeamTaskDelUser: Team & { DUId: number; DPos: number };
    C2S_ActivityTeamTaskDismiss: Team;
    /** `Do` 1 claims the finished task, 0 drops it. */
    C2S_ActivityTeamTaskOk: Team & { TaskId: number; Do: Flag };
    C2S_ActivityTeamTaskTip: Team & { TipUId: number };
  }

  interface GameReplies {
    S2C_ActivityTeamTaskCreate: Result;
    /** The player's team changed; "" is none. */
    S2C_NActivityTeamTask: Team;
    S2C_ActivityTeamTaskShow: { Ret: number; SwitchId: string; TeamID: string; Info: TaskTeam };
    S2C_ActivityTeamTaskAddSend: { Ret: number; AUId: number };
    /** Somebody invites the player. */
    S2C_NActivityTeamTaskOneAdd: Team & { SUId: number; SUName: string; SULv: number };
    S2C_ActivityTeamTaskOneAddDo: { Ret: number; Do: Flag; Flag: Flag; SwitchId: string };
    /** What an invited friend answered. */
    S2C_NActivityTeamTaskAddResult: { Do: Flag; AUName: string; AULv: number };
    S2C_ActivityTeamTaskDelUser: { Ret: number; DUId: number; SwitchId: string };
    S2C_ActivityTeamTaskDismiss: { Ret: number; SwitchId: string };
    /** The player is out; `Flag` 1: the whole team is gone. */
    S2C_NActivityTeamTaskLeave: { Flag: Flag; SwitchId: string };
    S2C_ActivityTeamTaskOk: { Ret: number; Do: Flag; TaskId: number };
    S2C_ActivityTeamTaskTip: { Ret: number; SwitchId: string; TeamID: string; TipUId: number };
  }
}

export interface TaskTeam {
  /** What is in the box. */
  CurExp: number;
  /** The captain first. */
  UserArr?: TaskTeamMember[];
}

export interface TaskTeamMember {
  UserId: number;
  Name: string;
  Head: string;
  Power: number;
  /** What the member put into the box. */
  Exp: number;
  /** Tasks finished, and taken but not finished. */
  Do: number;
  UnDo: number;
  Task?: { Id: number; Do: number; CurC: number };
  /** Added by the client: when this player last reminded whom. */
  Tip?: ById<Time>;
}
