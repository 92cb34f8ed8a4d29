// Login and choice of the server.
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { WindowScene } from './WindowScene';

export class LoginScene extends WindowScene {
  protected openWindow(): void {
    service('SoundManager')?.setBgOn(false);
    const open = CGame.ui.getPanel('LoginWindow');
    if (open) open.ResetToLogin();
    else CGame.ui.showPanel('LoginWindow');
  }
}
