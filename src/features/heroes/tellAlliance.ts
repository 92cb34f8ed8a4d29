// News about heroes go to the chat of the alliance.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { ChatMgr } from '#data/chat/ChatMgr';
import type { SysMsgId } from '#protocol/index';
import { CommonTip } from '#ui/common/CommonTip';

const NO_ALLIANCE = 54172;

export function tellAlliance(kind: SysMsgId, args: readonly number[]): void {
  if (App.F.getHasFamily()) ChatMgr.it().C2SChatShare(kind, args.map(String));
  else CommonTip.showLabelTip(LMgr.TN(NO_ALLIANCE));
}
