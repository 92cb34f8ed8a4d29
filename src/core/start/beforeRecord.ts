// A player's record comes with every login. What belongs to the game before it is forgotten first: whoever keeps such
// things puts himself on this list where he registers: `beforeRecord(() => ChatData.it().forget())`.
import { attempt } from '../runtime/attempt';
import { journey } from './journey';

const forgetters: (() => unknown)[] = [];
let hasPlayed = false;

export function beforeRecord(forget: () => unknown): void {
  forgetters.push(forget);
}

/** For what a player finds again who only comes back after a broken line. */
export function beforeLogin(forget: () => unknown): void {
  beforeRecord(() => {
    if (!journey.comesBack) forget();
  });
}

/** What the server sends ahead of the first record of the page stays. */
export function forgetLastGame(): void {
  if (hasPlayed) forgetters.forEach(attempt);
  hasPlayed = true;
}
