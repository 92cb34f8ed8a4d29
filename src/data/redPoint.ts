// Tells the player that something waits for him.

/** None is `false` and 0. */
export interface RedPoint {
  redState: boolean;
  redNum: number;
}

export const redPoint = (redNum: number): RedPoint => ({ redState: redNum > 0, redNum });
