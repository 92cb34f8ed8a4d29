// The code of everything behind the login screen: it comes while the player logs in, and is there before he enters.
import { CGame } from '../hub/CGame';
import { Net } from '../net/Net';

let source = async (): Promise<unknown> => null;
let arrival: Promise<void> | null = null;
let isHere = false;

/** Told by the page's entry: the core knows nothing of what is built on it. */
export function setRestOfGame(load: () => Promise<unknown>): void {
  source = load;
}

export function loadRestOfGame(): Promise<void> {
  arrival ??= source().then(() => {
    isHere = true;
    Net.registerMsg();
  });
  return arrival;
}

/** For a player who can go no further without it: he sees that he waits. */
export async function waitForRestOfGame(): Promise<void> {
  if (isHere) return;
  CGame.ui.showDelayPanel();
  await loadRestOfGame();
  CGame.ui.hiddenDelayPanel();
}
