// Without its scripts the page is nothing: what fails is tried again, first at once and then ever more slowly.
import { renewPage } from './reload';

/** ms; the last pause holds from then on. */
const PAUSES = [0, 1000, 2000, 5000, 10_000];
/** From this try on the page itself may be at fault. */
const DOUBTFUL = 3;

async function tryAgain<T>(run: () => Promise<T>, tries: number, onDoubt?: () => Promise<void>): Promise<T> {
  try {
    return await run();
  } catch (error) {
    console.error(error);
    if (tries >= DOUBTFUL) await onDoubt?.();
    const pause = PAUSES[Math.min(tries, PAUSES.length - 1)];
    await new Promise((done) => setTimeout(done, pause));
    return tryAgain(run, tries + 1, onDoubt);
  }
}

export const retry = <T>(run: () => Promise<T>): Promise<T> => tryAgain(run, 0);

/**
 * For scripts of our own: `bring(() => import('./city'))`. Some browsers never ask again for one that once failed, and an
 * update takes the old ones away.
 */
export const bring = <T>(load: () => Promise<T>): Promise<T> => tryAgain(load, 0, renewPage);
