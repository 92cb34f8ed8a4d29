// Chat lines, private messages, friends and red packets.
import type { Flag, Time } from '../common';
import type { SysMsgId } from '../supplement/numbers';
import type { VisitTarInfo } from './city';

export interface ChatInfo {
  Id: string;
  ChatType: ConstChatType;
  /** 0: typed by a player. Else the kind of system message, with `SysMsgArgs`. */
  SysMsgId: SysMsgId;
  SysMsgArgs?: string[];
  Time: Time;
  Text?: string;
  /** Sender. */
  UserId?: number;
  Name?: string;
  HeadId?: string;
  Vip?: number;
  Sex?: number;
  /** Level. */
  Identity?: number;
  Area?: string;
  GangId?: number;
  GangName?: string;
  GangCode?: string;
  ServerId?: number;
}

/** Channels. */
export const enum ConstChatType {
  Type_0_World = 0,
  Type_1_System = 1,
  /** All servers together. */
  Type_2_Service = 2,
  /** Alliance. */
  Type_3_Guild = 3,
}

export interface ChatToChatLog {
  SendUser: ChatToChatUser;
  ReceUser: ChatToChatUser;
  Txt: string;
  ChatTime: Time;
}

export interface ChatToChatUser {
  Userid: number;
  Name: string;
  Head: string;
  Vip: number;
  Sex: number;
  GangCode: string;
  Lv: number;
  Area: string;
}

/** A player in the lists of friends, applications and blocked players. */
export interface FriendBaseInfo {
  FriendId: number;
  FriendName: string;
  HeadId: string;
  Vip: number;
  /** Level. */
  Identity: number;
  Power: number;
  Area: string;
  /** Since when; 0 while online. */
  OffLine: Time;
  /** Greeting of an application. */
  Str?: string;
  /** Friendship point from this player: 1 waits, 2 taken. */
  Get?: number;
  /** A point was sent today. */
  Send?: Flag;
  Flag?: number;
  TarInfo?: VisitTarInfo;
  /** Tag of the alliance. */
  GangCode?: string;
}

/** A player's card. */
export interface PlayerCard extends FriendBaseInfo {
  GangId: number;
  GangName: string;
  SvrId: number;
}

export interface FriendPointObj {
  UId: number;
  Send: Flag;
  /** 1 waits, 2 taken. */
  Get: number;
}

/** A red packet. */
export interface RedLog {
  RedId: number;
  SendUId: number;
  SendName: string;
  SendHead: string;
  Txt: string;
  /** Row of table GangRed, or of table Red for a system packet. */
  RedStatic: number;
  /** Shares, cash inside, cash left. */
  Num: number;
  Total: number;
  Balance: number;
  RecRedLs?: RecRed[];
  CloseTime: Time;
  /** 0 for one just sent. */
  BCheckOut: number;
}

/** One share taken. */
export interface RecRed {
  MemberId: number;
  MemberName: string;
  RecHead: string;
  RecCash: number;
  RecTime: Time;
}
