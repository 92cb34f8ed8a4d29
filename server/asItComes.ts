// For tests: a message as it reaches the game, without what is 0 or empty, but with whole records.
import { completeMessage } from '#core/net/typedMessages';
import { sparse } from './sparse';

export function asItComes<Message extends object>(name: string, message: Message): Message {
  const received = structuredClone(sparse(name, message));
  completeMessage(name, received);
  return received;
}
