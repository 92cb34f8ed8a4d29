// The games of the game hall.

export interface CircusTroupeNode {
  Id: number;
  /** Plays used today. */
  PlayNum: number;
  /** Best score. */
  Point: number;
}
