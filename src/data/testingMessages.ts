// How `messages.test.ts` reads what a feature says of its messages in `<feature>/testedMessages.ts`.
import type { GameReplies } from '#protocol/index';
import type { e } from '#types/events';

/** A message, what is asked before and after it, the answer after it, and who hears of it, once and with the change made. */
export type Change<Name extends keyof GameReplies = keyof GameReplies> = {
  [Key in Name]: [
    name: Key,
    message: Partial<GameReplies[Key]>,
    ask: () => unknown,
    answer: unknown,
    events: e[],
  ];
}[Name];

export type Names = readonly (keyof GameReplies)[];

export interface TestedMessages {
  changes?: readonly Change[];
  /** Replies that bring something: it's shown, once; a refusal shows nothing. */
  rewards?: Names;
  /** Replies to requests that cover the screen: a refusal gives it back. */
  covers?: Names;
  /** For each test, once the player has logged in. */
  prepare?(): void;
}
