// How a feature adds its answers: a file in `features/` exports a map from request names to functions.
//
//   export const answers: Answers = {
//     C2S_BagSellItem(player, { Id, Num }, push) {
//       push('S2C_Token', { T: TokenType.Gold, N: … });
//       return { Ret: 1 };
//     },
//   };
import type { GameReplies, GameRequests } from '#protocol/catalogue';
import type { Result } from '#protocol/common';
import type { Player } from './players';

export type Answers = {
  [Name in keyof GameRequests]?: (
    player: Player,
    request: GameRequests[Name],
    push: Push,
  ) => ReplyTo<Name> | undefined;
};

export const DONE: Result = { Ret: 1 };
export const REFUSED: Result = { Ret: 0 };

/** The reply to `C2S_X` is `S2C_X`; where there is none, a handler returns nothing. */
export type ReplyTo<Request> = Request extends `C2S_${infer Name}`
  ? `S2C_${Name}` extends keyof GameReplies
    ? GameReplies[`S2C_${Name}`]
    : never
  : never;

export type Send = <Name extends keyof GameReplies>(name: Name, message: GameReplies[Name]) => void;

/**
 * Sends a message to the player, also long after the request: when a building is done, say. What a reply relies on
 * (items, tokens, heroes, units) goes before it, by a plain `push`; tasks and progress follow it, by `push.after`.
 */
export interface Push extends Send {
  after: Send;
  /** To everybody in the player's world, the player too. */
  all: Send;
}
