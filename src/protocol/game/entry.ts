// The way into a game server: key check, player record, role name, joining, and the change of the day.
import type { NoFields, Result, Time } from '../common';
import type { S2C_Close } from '../login';
import type { ResetData, UserData } from '../records/player';

declare module '../catalogue' {
  interface GameRequests {
    /** `Referrer`, `AccID`: who invited the player, from an invitation link. */
    C2S_Auth: {
      Key: string;
      ServerId: number;
      CliType: string;
      CliId: string;
      ChannelId: number;
      Referrer: number;
      AccID: number;
    };
    C2S_Create: { Name: string; Head: string; Pos: string };
    /** Whole seconds that the game's resources took. */
    C2S_LoadTime: { LoadTime: number };
    C2S_JoinGame: NoFields;
  }

  interface GameReplies {
    S2C_Auth: { Err: S2C_Auth };
    /** Follows a good `S2C_Auth` and a good `S2C_Create`. Without a name the player still has to choose one. */
    S2C_User: { User: UserData; NowTime: Time; OpenTime: Time };
    S2C_Create: { Err: S2C_Create };
    S2C_JoinGame: NoFields;
    S2C_Close: { Err: S2C_Close };
    /** A new day has begun. */
    S2C_NotiyTime: { Time: Time };
    /** One daily counter; `Type` is a row of table reset. */
    S2C_Reset: { Type: number; Reset: ResetData };
    S2C_ResetBuy: Result & { Type: number };
  }
}

export const enum S2C_Auth {
  _0 = 0,
  OK = 1,
  AccInvalid = 2,
  NoHave = 3,
  PassError = 4,
}

export const enum S2C_Create {
  _ = 0,
  OK = 1,
  /** The name is taken. */
  Have = 2,
  IDError = 3,
  NameInvalid = 4,
}
