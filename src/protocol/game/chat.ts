// Chat lines, things shared into the chat, broadcasts and words over a battle.
import type { Result } from '../common';
import type { ChatInfo, ConstChatType } from '../records/social';
import type { ChatType, SysMsgId } from '../supplement/numbers';

declare module '../catalogue' {
  interface GameRequests {
    C2S_Chat: { Text: string; Horn: number; Type: ConstChatType };
    /** `Ex`: the arguments of that kind of message, as texts. */
    C2S_ChatShare: { SysMsgId: SysMsgId; Ex: string[] };
    C2S_ScreenWord: { Text: string; Flag: ChatType };
  }

  interface GameReplies {
    /** New lines; everybody's own come back this way too. */
    S2C_Chat: { ChatInfos: ChatInfo[] };
    /** The stored lines of a channel. A `Type` below 0 ends the transfer. */
    S2C_NChatList: { Type: ConstChatType | -1; Infos: ChatInfo[] };
    S2C_SelfChat: { Ret: number; Type: ConstChatType };
    S2C_NoChat: Result;
    S2C_NGM: { Ret: number; Tip: string };
    S2C_ChatShare: { Ret: number; SysMsgId: SysMsgId; Ex: string[] };
    /** Offers that are closed: taken by the player, taken by others. */
    S2C_NChatInfoOut: { ChatIds: string[]; Others: string[] };
    S2C_ScreenWord: { Ret: number; Flag: ChatType; Text: string };
    /** Rolling broadcast: a language text; `Str[0]` is JSON text with its arguments. */
    S2C_Bcst: { Type: number; Id: number; Str: string[]; BcstFlag: number };
  }
}
