// What follows when the line to the server is lost.
import { SceneConsts } from '#types/screens';
import { ChannelMgr } from '../channel/ChannelMgr';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import type { LineWatcher } from '../net/Connection';
import { ResourceMgr } from '../resources/ResourceMgr';
import { SceneManager } from '../scenes/SceneManager';
import { backToLogin } from './backToLogin';

/** From this many closes since the last opening on, the player is asked. */
const MAX_CLOSES = 2;
const LOST = 10019;
const NO_NETWORK = 10022;

export const lineWatcher: LineWatcher = {
  onClose: () => ResourceMgr.it().setConnectError(),

  onLost(closes: number, mayReconnect: boolean): void {
    const inCity = SceneManager.it().getCurSceneConst() === SceneConsts.City;
    if (inCity && closes < MAX_CLOSES && mayReconnect) {
      CGame.msg.clearMsgCache();
      CGame.ui.showDelayPanel();
      service('LoginMgr')?.autoConnect();
    } else tell(LOST);
  },

  onError: () => tell(NO_NETWORK),
};

function tell(error: number): void {
  service('CommonTip')?.showNetErrorTip(GameConfig.getError(error), startOver, lineWatcher);
}

function startOver(): void {
  service('CMapManage')?.clear();
  if (ChannelMgr.it().isWxGameAc()) {
    CGame.ui.hideAllPanel(true);
    service('LoginMgr')?.loginConnect();
  } else backToLogin();
}
