// Friends, blocked players, players' cards and private messages.
import type { ById, Flag, NoFields, Result } from '../common';
import type { ChatToChatLog, FriendBaseInfo, PlayerCard } from '../records/social';

declare module '../catalogue' {
  interface GameRequests {
    C2S_ShowFriendList: NoFields;
    C2S_FriendAddApply: { ApplyUserId: number; Str: string };
    C2S_FriendApplyList: NoFields;
    C2S_FriendDoApply: { ApplyUserId: number; DoIt: Flag; Num: number };
    C2S_FriendDel: { DelId: number };
    /** "" suggests players. `Flag` comes back. */
    C2S_FriendFind: { FindStr: string; Flag: Flag };
    C2S_ShowBaseInfo: { ShowUserId: number };
    /** `Do` 0 blocks, 1 unblocks. */
    C2S_BlackList: { BlackUserId: number; Do: Flag };
    C2S_ShowBlackList: NoFields;

    /** `Do` 1 deletes all conversations. */
    C2S_ChatToChatList: { Do: Flag };
    C2S_ChatToChat: { ChatUserId: number; Txt: string };
    C2S_ChatRead: { UserId: number };

    /** `Type` 1 sends a friendship point, 2 takes one. */
    C2S_FriendPointOne: { UId: number; Type: number };
    C2S_FriendPointAll: NoFields;
  }

  interface GameReplies {
    /** `GetNum`: friendship points taken today. */
    S2C_ShowFriendList: { Ret: number; GetNum: number; FriendMap: ById<FriendBaseInfo> };
    /** Ask again for the friends, for the applications. */
    S2C_NFriendLs: NoFields;
    S2C_NFriendApply: NoFields;
    S2C_FriendAddApply: Result;
    S2C_FriendApplyList: { Ret: number; ApplyMap: ById<FriendBaseInfo> };
    S2C_FriendDoApply: Result;
    S2C_FriendDel: Result;
    S2C_FriendFind: { Ret: number; Flag: Flag; FindStr: string; FindMap: ById<FriendBaseInfo> };
    S2C_ShowBaseInfo: { Ret: number; BaseInfo?: PlayerCard };
    S2C_BlackList: { Ret: number; Do: Flag; BlackUserId: number };
    S2C_ShowBlackList: { Ret: number; BlackMap: ById<FriendBaseInfo> };

    /** Conversations and unread messages by the other player. */
    S2C_ChatToChatList: {
      Ret: number;
      ChatToChatList: ById<ChatToChatLog[]>;
      ChatToChatWait: ById<number>;
    };
    S2C_ChatToChat: { Ret: number; ChatLog: ChatToChatLog };
    S2C_NChatToChat: { ChatLog: ChatToChatLog };
    S2C_ChatRead: { Ret: number; UserId: number };
  }
}
