// What players share with others goes out once in two seconds at most: who presses more often is told so.
import { now } from '#engine/index';
import type { TextKey } from '#ui/bindings/texts';
import { tell } from './tell';

/** ms */
const PAUSE = 2000;

/** Gives a question that is asked before each send: may it go out? */
export function pressLimit(refusal: TextKey): () => boolean {
  let last = Number.NEGATIVE_INFINITY;
  return () => {
    if (now() - last <= PAUSE) {
      tell(refusal);
      return false;
    }
    last = now();
    return true;
  };
}
