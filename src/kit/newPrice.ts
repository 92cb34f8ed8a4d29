// A price that comes up under the finger isn't meant by the second half of a double tap.
import type { KitObject } from './KitObject';

/** ms that a price must have been seen before a tap in the same place pays it. */
const PAUSE = 500;

/** Whether a tap would cost what the player can't have read yet. */
export const hasNewPrice = ({ shownPrice }: KitObject & { shownPrice?: KitObject | null }): boolean =>
  shownPrice?.isShown === true && shownPrice.seenFor < PAUSE;
