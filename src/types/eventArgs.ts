// What each event carries: each feature has a file in `eventArgs/`. The compiler checks who raises and who listens. An
// event that isn't listed carries nothing. The types below are known there without an import.
import type { GameReplies, ItemPair, Received } from '#protocol/index';
import type { GameEvent } from './events';

export type Reply<Name extends keyof GameReplies> = Received<GameReplies[Name]>;
export type Field<
  Name extends keyof GameReplies,
  Key extends keyof GameReplies[Name],
> = GameReplies[Name][Key];
export type Rewards = readonly ItemPair[];
export type Tile = [column: number, row: number];

// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface EventArgs {}

export type ArgsOf<Id extends GameEvent> = Id extends keyof EventArgs ? EventArgs[Id] : [];
