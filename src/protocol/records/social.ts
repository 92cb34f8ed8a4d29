// Chat lines and private messages.
import type { Time } from '../common';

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
