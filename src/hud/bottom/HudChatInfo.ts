// The last two lines of the main chat channel; a tap opens the chat.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { ChatData } from '#data/chat/ChatData';
import { getSortMainContentStr } from '#data/chat/contents';
import { FunOpen } from '#data/progress/FunOpen';
import { type ChatInfo, ConstChatType } from '#protocol/index';
import { ExChatType } from '#types/cdef/social';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import type { UI_HudChatInfo } from '#ui/bindings/HudRes';
import { UIComponent } from '#ui/framework/UIComponent';

const LINES = 2;
const LINE = 30019;
/** Who speaks when somebody falls in a war between servers. */
const BATTLEFIELD = 21782;
const KILLS: readonly number[] = [ExChatType.CS_CHAT_10000, ExChatType.CS_CHAT_10001];

export class HudChatInfo extends UIComponent<UI_HudChatInfo> {
  static {
    register('HudChatInfo', this);
  }

  protected override regEvent(): void {
    this.listen(e.e24001, this.syncInfo);
    this.listen(e.e24008, this.syncInfo);
    this.view.onClick(this.openChat, this);
  }

  protected override onShowDone(): void {
    this.syncInfo();
  }

  private channel(): ChatData['mainChatType'] {
    const chat = ChatData.it();
    const isMember = App.P.getGangId() > 0;
    if (!chat.initMainChatTypeState && isMember) chat.mainChatType = ConstChatType.Type_3_Guild;
    chat.initMainChatTypeState = true;
    return chat.mainChatType === ConstChatType.Type_3_Guild && !isMember
      ? ConstChatType.Type_0_World
      : chat.mainChatType;
  }

  private syncInfo(): void {
    const channel = this.channel();
    const lines: string[] = [];
    for (const message of ChatData.it().getChatTypeDataArr(channel).toReversed()) {
      const line = lineOf(message);
      if (line) lines.unshift(line);
      if (lines.length === LINES) break;
    }
    const [older = '', newer = ''] = lines;
    this.view.txtInfo.text = older;
    this.view.txtNewer.text = newer;
    this.view.chatType.isOn = channel === ConstChatType.Type_3_Guild;
  }

  private openChat(): void {
    const mayChat = App.P.getUserData()?.GM === 1 || FunOpen.it().IsFunOpen(FunOpenType.TYPE_1007, true);
    if (mayChat) CGame.ui.showPanel('ChatWnd', this.channel());
  }
}

function lineOf(message: ChatInfo): string {
  const text = getSortMainContentStr(message);
  const isKill = KILLS.includes(message.SysMsgId);
  return text && LMgr.Targs(LINE, isKill ? LMgr.TN(BATTLEFIELD) : playerText(message.Name ?? ''), text);
}
