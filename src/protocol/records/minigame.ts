// The games of the game hall.
import type { Time } from '../common';

/** One game. */
export interface CircusTroupeNode {
  /** Row of table CircusTroupe. */
  Id: number;
  /** Free and paid plays used in the current period, which began at `ScoreT`. */
  Free: number;
  Play: number;
  ScoreT: Time;
}
