// What the login screen needs. The rest of the game's code loads behind it.
import { type OwnTexts, setOwnTexts } from '#core/language/ownTexts';
import { Main } from '#core/start/Main';
import { setRestOfGame } from '#core/start/restOfGame';
import { enterHost } from '#hosts/enterHost';
import { bring } from './boot/retry';

import '#core/net/GlobalMgr';
import '#login/LoginMgr';
import '#login/windows';
import '#ui/common/dialogs';
import '#ui/framework/UIManage';
import '#ui/framework/UIRegister';

/** Made by tools/ownTexts.ts. */
const ownTexts = import.meta.glob<OwnTexts>('./core/language/made/*.json', { import: 'default' });
/**
 * Imported inside the function, so this file is fetched when it is first needed and not at
 * startup.
 */
const inFirstLanguage = async (): Promise<OwnTexts> => (await import('./core/language/made/cn.json')).default;

export async function startGame(player: HTMLElement): Promise<void> {
  // The glob holds loaders by path, so just the language asked for is fetched. One without a made
  // file falls back to cn.
  setOwnTexts((language) => bring(ownTexts[`./core/language/made/${language}.json`] ?? inFirstLanguage));
  setRestOfGame(() => bring(() => import('./city')));
  // Main.start waits for this; if it fails, startGame rejects and the game isn't started.
  await bring(enterHost);
  await Main.start(player);
}
