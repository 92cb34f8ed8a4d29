// How values change between two keys of an action.
import { Ease } from '../time/Ease';

export const eases = {
  ...Ease,
  /** Slow at both ends, for whatever goes to and fro. */
  swing: (t: number) => (1 - Math.cos(t * Math.PI)) / 2,
  /** Stays until the next key. */
  hold: () => 0,
};

export type EaseName = keyof typeof eases;
