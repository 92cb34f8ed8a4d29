// The code of everything behind the login screen: it comes while the player logs in, and is there before he enters.
import { Net } from '../net/Net';

let source = async (): Promise<unknown> => null;
let arrival: Promise<void> | null = null;

/** Told by the page's entry: the core knows nothing of what is built on it. */
export function setRestOfGame(load: () => Promise<unknown>): void {
  source = load;
}

export function loadRestOfGame(): Promise<void> {
  arrival ??= source().then(() => Net.registerMsg());
  return arrival;
}
