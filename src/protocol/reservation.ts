// What passes between a build in pre-registration mode and the reservation service, one HTTP post a message.
// Replies are told apart by the request's name.
import type { ById, Flag, ItemPair, NoFields, Result, Time } from './common';
import type { RankData } from './records/player';

export interface PosRequests {
  /** `Flag` 1: the reservation period has ended. */
  C2S_Appoint: { Flag: Flag };
  /** `InviteId`: who invited this player into a team, or "". */
  C2S_Login: { OpenId: string; UId: string; InviteId: string };
  C2S_GetPhoneCode: { Phone: number; GameId: string };
  C2S_SubPhoneCode: { PhoneCode: string; GameId: string };
  C2S_PhoneCodeAward: NoFields;
  C2S_QueryBag: NoFields;
  C2S_ShareQuery: NoFields;
  C2S_Share: NoFields;
  C2S_ShareAward: { CId: string };
  C2S_TeamQuery: NoFields;
  C2S_WXInfo: { Head: string; Name: string; Area: string };
  C2S_GameQuery: NoFields;
  C2S_GameStart: NoFields;
  /** `Ex`: pairs matched; `CId`: the difficulty step that they reached, or "0". */
  C2S_GameEnd: { Point: number; Ex: number; CId: string };
  C2S_GameRank: NoFields;
}

export interface PosReplies {
  /** `State` 0: the game is open; 2: players may reserve until `EndTime`. */
  C2S_Appoint: { Flag: Flag; State: number; SvrTime: Time; EndTime: Time };
  C2S_Login: { Ret: number; Token: string; State: ReservationState; AppointNum: number };
  /** `Time`: from then on a new code may be asked for. */
  C2S_GetPhoneCode: { Ret: number; Time: Time };
  C2S_SubPhoneCode: { Ret: number; State: ReservationState };
  C2S_PhoneCodeAward: { Ret: number; State: ReservationState };
  C2S_QueryBag: { Ret: number; Bags: ItemPair[] };
  /** `Share`: the rewards taken. */
  C2S_ShareQuery: { Ret: number; ShareNum: number; Share: ById<Flag> };
  C2S_Share: { Ret: number; ShareNum: number };
  C2S_ShareAward: { Ret: number; CId: string; ShareNum: number; Share: ById<Flag> };
  /** The leader comes first. */
  C2S_TeamQuery: { Ret: number; List: TeamMem[] };
  C2S_WXInfo: Result;
  /** `GameNum`: plays left. */
  C2S_GameQuery: { Ret: number; GameNum: number; GamePoint: number };
  C2S_GameStart: { Ret: number; GameNum: number };
  C2S_GameEnd: { Ret: number; Ex: number; GameMaxPoint: number; GamePoint: number };
  C2S_GameRank: { Ret: number; Arrs: RankData[] };
}

export interface TeamMem {
  Head: string;
  Name: string;
}

export const enum ReservationState {
  Open = 0,
  Reserved = 1,
  Rewarded = 2,
}
