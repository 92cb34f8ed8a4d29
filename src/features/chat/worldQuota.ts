// Who has no VIP level speaks to the world only now and then.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { tell } from '#data/tell';

const ENOUGH_TODAY = 50553;
const TOO_SOON = 50552;

export function maySpeakToWorld(): boolean {
  const last = App.P.getLastWorldChatTime();
  if (App.P.getVip() > 0 || last <= 0) return true;
  if (App.P.getLastWorldChatNum() >= Global.it().getChatWorldSendNum()) tell(ENOUGH_TODAY);
  else if (CGame.time.serverTime - last <= Global.it().getChatWorldLimitTime()) tell(TOO_SOON);
  else return true;
  return false;
}
