// The pages of the chat, and the channels that they show.
import { ConstChatType } from '#protocol/index';

export const enum Page {
  World = 0,
  Guild = 1,
  Private = 2,
  AllWorld = 3,
}

type Channel = Exclude<ConstChatType, ConstChatType.Type_1_System>;

/** Private messages are no channel. */
export const CHANNELS: Readonly<Record<Page, Channel | null>> = {
  [Page.World]: ConstChatType.Type_0_World,
  [Page.Guild]: ConstChatType.Type_3_Guild,
  [Page.Private]: null,
  [Page.AllWorld]: ConstChatType.Type_2_Service,
};

export const pageOf = (channel: number): Page => {
  if (channel === ConstChatType.Type_3_Guild) return Page.Guild;
  return channel === ConstChatType.Type_2_Service ? Page.AllWorld : Page.World;
};
