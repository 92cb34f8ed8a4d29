// Plays are spent when a game begins. If the line breaks before the ruler hears of it, he asks for the same game again once
// he's back: it then begins anew, and costs nothing.
import type { Done } from './deeds';

export interface Startable {
  /** Its ruler has come back since it began; false once it has begun anew. */
  isMissed?: boolean;
}

/** For `follow` of the game's feature. */
export function noteReturn(run: Startable | null, { name }: Done): void {
  if (run && name === 'C2S_JoinGame') run.isMissed ??= true;
}

/** Once for each game. */
export function beginsAgain(run: Startable): boolean {
  const { isMissed = false } = run;
  if (isMissed) run.isMissed = false;
  return isMissed;
}
