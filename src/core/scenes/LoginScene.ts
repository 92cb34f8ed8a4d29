// Login and choice of the server.
import { ChannelMgr } from '../channel/ChannelMgr';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { WindowScene } from './WindowScene';

export class LoginScene extends WindowScene {
  /** On the chat platform players enter by themselves, behind the host's loading page. */
  protected openWindow(): void {
    service('SoundManager')?.setBgOn(false);
    const open = CGame.ui.getPanel('LoginWindow');
    if (ChannelMgr.it().isWxGameAc() && !ChannelMgr.it().isYuYueAc()) {
      service('LoginMgr')?.setSubPackageLoading(false);
      service('LoginMgr')?.loginConnect();
    } else if (open) open.ResetToLogin();
    else CGame.ui.showPanel('LoginWindow');
  }
}
