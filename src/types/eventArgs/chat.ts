// What the events of the chat, private messages and broadcasts carry.
import type { BroadcastEntry } from '../broadcast';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e24005]: [text: string, channel: Field<'S2C_ScreenWord', 'Flag'>];
    [e.e24006]: [phrase: string];
    [e.e53000]: [entry: BroadcastEntry];
    [e.e56002]: [message: Field<'S2C_NChatToChat', 'ChatLog'>];
    [e.e57002]: [conversations: Field<'S2C_ChatToChatList', 'ChatToChatList'>];
  }
}
