// Replies that arrive over HTTP, by the name of the request that they answer.
import type { PosReplies } from '#protocol/index';
import { MessageQueue } from './MessageCenter';

export class MessageCenter_2 extends MessageQueue<PosReplies> {
  private static instance: MessageCenter_2 | null = null;

  static it(): MessageCenter_2 {
    MessageCenter_2.instance ??= new MessageCenter_2();
    return MessageCenter_2.instance;
  }
}
