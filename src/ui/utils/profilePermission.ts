// Some windows show the player to others. On the chat platform he must have agreed to that before they open.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { mayReadProfile } from '#core/channel/platform';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';

const OTHERS_SEE_YOU = 53839;

export async function withProfile(open: () => unknown): Promise<void> {
  if (ChannelMgr.it().isWxGameAc() && !(await mayReadProfile()))
    CGame.ui.showPanel('ComShouQuanWnd', LMgr.TN(OTHERS_SEE_YOU), open);
  else open();
}
