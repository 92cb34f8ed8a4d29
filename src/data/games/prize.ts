// What a finished game of the hall has won: the server pays by it, and the client shows it.
import type { ItemPair } from '#protocol/index';
import { MiniGameType } from '#types/cdef/screens';

export interface Game {
  type: MiniGameType;
  /** What each level asks for, and what it brings. */
  levels: readonly number[];
  rewards: readonly (readonly Readonly<ItemPair>[])[];
}

/**
 * Cards must reach a level's pairs; the ball must reach the score of the level that was played. `figure`: pairs found,
 * or that level. Each of the plays that were spent at once wins.
 */
export function prize({ type, levels, rewards }: Game, score: number, figure: number, plays = 1): ItemPair[] {
  const isBall = type === MiniGameType.TYPE_2;
  const level = isBall
    ? figure - 1
    : levels.findLastIndex((needed, i) => figure >= needed && i < rewards.length);
  const isWon = isBall ? score >= (levels[level] ?? Number.POSITIVE_INFINITY) : type === MiniGameType.TYPE_1;
  if (!isWon || plays <= 0) return [];
  return (rewards[level] ?? []).map(([item, amount]) => [item, amount * plays]);
}
