// The page's own picture and logo, which the player sees while the game loads.
import { delay } from '#engine/index';

/** ms until the login shows its own on a slow phone. */
const STAYS = 3000;

/** It steps behind the transparent stage, so that picture and logo don't go and come again. */
export function leaveLoadingPage(): void {
  const page = globalThis.document?.getElementById('loadingUi');
  if (!page) return;
  page.className = 'behind';
  delay(STAYS, () => page.remove());
}
