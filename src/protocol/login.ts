// What passes between the client and the login server: accounts, the login key and the list of game servers.
import type { NoFields, Unused } from './common';

export interface LoginRequests {
  /** Asks for a new visitor account. */
  C2S_Visitor: { ChanName: string };
  C2S_Register: { Acc: string; Pass: string; ChanName: string };
  /** Turns a visitor account into a named one. */
  C2S_AccBind: { OldAcc: string; OldPass: string; NewAcc: string; NewPass: string };
  C2S_Login: { Acc: string; Pass: string };
  /** Through a distribution channel. `Url`: its login data as query text; `YName`, `Pass`: a visitor to bind. */
  C2S_SDKLogin: { ChanName: string; Url: string; YName: string; Pass: string };
  C2S_VoskLogin: Unused;
  /** Heartbeat of the login screen. */
  C2S_Ping: NoFields;
}

export interface LoginReplies {
  S2C_Visitor: { Err: S2C_Visitor; Acc: string; Pass: string };
  S2C_Register: { Err: S2C_Register; Acc: string; Pass: string; State: AccData_State };
  S2C_AccBind: { Err: S2C_AccBind; Acc: string; Pass: string; State: AccData_State };
  S2C_Login: {
    Err: S2C_Login;
    /** Shown to the game server in `C2S_Auth`. */
    Key: string;
    List: ServerInfo[];
    /** The server played last. */
    Last: number;
    /** The servers on which the account has a role. */
    LoginList: number[];
    State: AccData_State;
  };
  /** `RetStr`: JSON text with what the channel told the login server about this player. */
  S2C_SDKInfo: { RetStr: string };
  S2C_Ping: NoFields;
  S2C_Close: { Err: S2C_Close };
}

/** One game server. */
export interface ServerInfo {
  Id: number;
  Name: string;
  /** "host:port"; empty while it can't be entered. */
  Ip: string;
  Online: Server_Online;
  State: Server_State;
}

export const enum AccData_State {
  _0 = 0,
  /** Visitor. */
  YK = 1,
  Register = 2,
  /** Bound to a channel or a named account. */
  Bind = 3,
}

/** Age of a server. */
export const enum Server_Online {
  _0 = 0,
  Old = 1,
  New = 2,
}

/** Load of a server. */
export const enum Server_State {
  _0 = 0,
  Good = 1,
  Hot = 2,
}

export const enum S2C_Visitor {
  _0 = 0,
  OK = 1,
  AccInvalid = 2,
  Have = 3,
}

export const enum S2C_Register {
  _0 = 0,
  OK = 1,
  AccInvalid = 2,
  /** The name is taken. */
  Have = 3,
}

export const enum S2C_AccBind {
  _0 = 0,
  OK = 1,
  AccInvalid = 2,
  /** The name is taken. */
  Have = 3,
  /** There is no such visitor account. */
  NoHave = 4,
  PassError = 5,
  /** The old account is no visitor account. */
  NoYK = 6,
}

export const enum S2C_Login {
  _0 = 0,
  OK = 1,
  AccInvalid = 2,
  NoHave = 3,
  PassError = 4,
  NoLogin = 5,
}

/** Why a server ends the connection. Both servers use it; the last reason is the game server's alone. */
export const enum S2C_Close {
  _0 = 0,
  /** The account logged in elsewhere. */
  LoginRepeated = 1,
  InnerError = 2,
  /** The heartbeat was wrong. */
  WG = 3,
  SDKError = 4,
  ServerId = 5,
}
