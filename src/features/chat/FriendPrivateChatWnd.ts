// What the player and another ruler write each other.

import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { onOneLine } from '#core/language/playerText';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { pressLimit } from '#data/pressLimit';
import type { ChatToChatLog } from '#protocol/index';
import { e } from '#types/events';
import { UI_FriendPrivateChatWnd } from '#ui/bindings/ChatRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { PrivateChatCell } from './PrivateChatCell';
import { Writing } from './Writing';

const TITLE = 30084;
const TOO_FAST = 50501;

export class FriendPrivateChatWnd extends UIWindow<UI_FriendPrivateChatWnd> {
  static {
    this.register(UI_FriendPrivateChatWnd, { coversMap: true });
  }

  private sendId = 0;
  private showMessages!: ShowRows<ChatToChatLog>;
  private writing!: Writing;
  private readonly maySend = pressLimit(TOO_FAST);

  override onInit(userId: number, name = ''): void {
    const { chatList, txtInput, ShowPrompt } = this.view;
    this.captions({ desStr: 54648, btnSend: 54108 });
    this.writing = new Writing(txtInput, ShowPrompt);
    chatList.setVirtual();
    this.showMessages = this.rowsOf(chatList, PrivateChatCell);
    this.talkTo(userId, name);
  }

  /** The player may come to somebody else's card while the window is open below. */
  protected override onOpenedAgain(userId: number, name = ''): void {
    if (userId === this.sendId) return;
    FriendsMgr.it().C2SChatRead(this.sendId);
    this.writing.beginAnew();
    this.talkTo(userId, name);
  }

  private talkTo(userId: number, name: string): void {
    this.sendId = userId;
    this.frame.setTitle(onOneLine(name) || LMgr.TN(TITLE));
    this.showMessages([]);
    this.syncMessages();
  }

  protected override regEvent(): void {
    this.view.btnSend.onClick(this.send, this);
    this.listen(e.e56002, ({ SendUser, ReceUser }) => {
      const both = [SendUser?.Userid, ReceUser?.Userid];
      if (both.includes(this.sendId) && both.includes(App.P.getUserId())) this.syncMessages();
    });
    this.listen(e.e56005, () => this.writing.takeBack());
  }

  private syncMessages(): void {
    const messages = App.P.GetChatToChatList()[String(this.sendId)];
    if (!messages) return;
    this.showMessages(messages);
    this.view.chatList.scrollToRow(messages.length - 1);
  }

  private send(): void {
    const { text } = this.writing;
    if (!text || !this.maySend()) return;
    const { sendId } = this;
    ChannelMgr.it().checkText(text, () => {
      const isSent = FriendsMgr.it().sendC2S_ChatToChat(sendId, text);
      if (isSent && !this.isClosed && this.sendId === sendId) this.writing.onSent(text);
    });
  }

  /** It has been read. */
  protected override unregEvent(): void {
    FriendsMgr.it().C2SChatRead(this.sendId);
  }
}
