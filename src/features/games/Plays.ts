// Who grants plays of a small game and takes its result: the game server, or before the opening the reservation service.
import type { GameWnd } from './GameWnd';

export interface Plays {
  /** Shows how many are left. */
  refresh(): void;
  /** Asks for a game; once it's granted the window hears `begin`. */
  start(): void;
  /** A game has been asked for, and nobody has answered yet. */
  readonly isAsked: boolean;
  /** Seconds until there are new ones; null where nobody knows. */
  readonly renewal: number | null;
  /** The player has never been told how the game goes: asked once for each game that begins. */
  needsHelp(): boolean;
  /** Called each second of a game: what has been reached so far. */
  note?(score: number, figure: number): void;
  /** Called each second from the end of a game on, until its result is known: then the window hears `finish`. */
  report(score: number, figure: number): void;
  onDestroy(): void;
}

export type Game = Pick<GameWnd, 'begin' | 'finish' | 'rest'>;
