// A price that comes up under the finger isn't meant by the second half of a double tap, nor is one that it has just paid.
import type { KitObject } from './KitObject';

/** ms that a price must have been seen before a tap in the same place pays it. */
const PAUSE = 500;

type Priced = KitObject & { shownPrice?: KitObject | null };

/** Whether a tap would cost what the player can't have read yet. */
export const hasNewPrice = ({ shownPrice }: Priced): boolean =>
  shownPrice?.isShown === true && shownPrice.seenFor < PAUSE;

/** Who pays again has to mean it. */
export const readAnew = ({ shownPrice }: Priced): void => shownPrice?.comeUp();
