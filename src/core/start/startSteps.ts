// The line under the loading bar of the page.
import { GameConfig } from '../config/GameConfig';

const FIRST_TEXT = 20001;

/** What the page offers while the game starts. */
export interface StartPage {
  setsLoadingProgressAc(): void;
}

/** Shows the text of a step (0 to 7) and advances the bar. */
export function showStartStep(step: number): void {
  const line = globalThis.document?.getElementById('gameText');
  if (line) line.textContent = GameConfig.getError(FIRST_TEXT + step);
  (globalThis as { h5sdkTmv?: StartPage }).h5sdkTmv?.setsLoadingProgressAc();
}
