// News about heroes go to the chat of the alliance.
import { App } from '#core/hub/App';
import { NO_ALLIANCE } from '#core/language/commonTexts';
import { ChatMgr } from '#data/chat/ChatMgr';
import { tell } from '#data/tell';
import type { SysMsgId } from '#protocol/index';

export function tellAlliance(kind: SysMsgId, args: readonly number[]): void {
  if (App.F.getHasFamily()) ChatMgr.it().C2SChatShare(kind, args.map(String));
  else tell(NO_ALLIANCE);
}
