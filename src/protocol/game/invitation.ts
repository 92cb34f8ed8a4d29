// Inviting friends, sharing, and following the official account.
import type { ById, Flag, ItemPair, NoFields, Result, Time } from '../common';

declare module '../catalogue' {
  interface GameRequests {
    C2S_ReferrerList: NoFields;
    C2S_ReferrerBind: { Referrer: number };
    C2S_ReferrerBindAward: NoFields;
    /** `Flag` 1 the inviter's reward, 2 the invited player's; `Flag1User`: whose progress earned it. */
    C2S_ReferrerAward: { AwardId: number; Flag: number; Flag1User: number };

    C2S_WXShare: { ShareId: WXShareType };
    C2S_WXAdRes: { WXAdResId: number };

    C2S_Subscribe: NoFields;
    C2S_SubscribeGet: NoFields;
    C2S_Follow: NoFields;
    C2S_FollowGet: NoFields;
    /** The player accepted reminders of a kind; `Para` is the platform's answer. */
    C2S_WXFollow: { Type: number; Para: string };
    C2S_KVXFollow: { Type: number; Para: string };
    /** The game was added to the desktop or to the favourites. */
    C2S_WeiDuan: { Userid: number };
    C2S_LookAd: { AwardId: number };
  }

  interface GameReplies {
    S2C_ReferrerList: { ReferrerList: ById<InvitedPlayer> };
    S2C_ReferrerBind: { Ret: number; Referrer: number };
    S2C_ReferrerBindAward: { Ret: number; ReferrerAward: Flag };
    S2C_ReferrerAward: { Ret: number; Flag: number; AwardId: number; Flag1User: number };

    S2C_WXShare: { Ret: number; ShareId: WXShareType };
    /** By share type: shares today, and the last one. */
    S2C_NWXShareList: { ShareList: number[]; ShareListTime: Time[] };
    S2C_WXAdRes: { Ret: number; WXAdResId: number };

    S2C_Subscribe: { Ret: number; Subscribe: Flag };
    S2C_SubscribeGet: { Ret: number; SubscribeGet: Flag; Award: ItemPair[] };
    S2C_Follow: { Ret: number; Follow: Flag };
    S2C_FollowGet: { Ret: number; FollowGet: Flag; Award: ItemPair[] };
    S2C_WXFollow: Result;
    S2C_KVXFollow: Result;
    S2C_LookAd: { Ret: number; AwardId: number };
  }
}

export interface InvitedPlayer {
  AccID: number;
  Name: string;
  Head: string;
  Level: number;
  Power: number;
  SumMoney: number;
  LoginDays: number;
  DTaskOkMax: number;
}

/** What a share or a video earns. */
export const enum WXShareType {
  Null = 0,
  /** Upgrades the harvester. */
  _1 = 1,
  /** Tells of new troops. */
  _2 = 2,
  /** Shares of the day. */
  _3 = 3,
  /** Jade, in the gift shop. */
  _4 = 4,
  /** Sweeps an expedition. */
  _5 = 5,
  /** Buys in the video shop. */
  _6 = 6,
  /** Videos of the day. */
  _7 = 7,
  /** Gives resources. */
  _8 = 8,
  Max = 9,
}
