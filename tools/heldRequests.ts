// A line on which requests of one kind wait until a test lets them through, however long a busy machine takes.
import { onTestFinished } from 'vitest';
import type { Servers } from '../server/main';

export interface HeldRequests {
  /** How many have been sent since the line is bad. */
  readonly count: number;
  /** Those that wait arrive, and later ones at once. */
  letGo(): void;
}

export function holdRequests({ game }: Servers, name: string): HeldRequests {
  let count = 0;
  let letGo = (): void => {};
  const released = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  game.delayOf = (request) => {
    if (request !== name) return 0;
    count++;
    return released;
  };
  const held = {
    get count() {
      return count;
    },
    letGo() {
      game.delayOf = () => 0;
      letGo();
    },
  };
  // A test that fails before would leave the line as it is to all others.
  onTestFinished(held.letGo);
  return held;
}
