// What the login screen needs. The rest of the game's code loads behind it.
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

export async function startGame(player: HTMLElement): Promise<void> {
  setRestOfGame(() => bring(() => import('./city')));
  await bring(enterHost);
  await Main.start(player);
}
