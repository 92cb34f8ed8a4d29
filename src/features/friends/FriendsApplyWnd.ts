// Asks somebody to become a friend, with a few words.
import { LMgr } from '#core/language/LMgr';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { UI_FriendsApplyWnd } from '#ui/bindings/FriendsRes';
import { placeholder } from '#ui/common/controls/placeholder';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Sends a friend request to the user whose id the window was opened with. The click handler keeps
 * that id and reads the input only when pressed.
 */
const GREETING = 30104;

export class FriendsApplyWnd extends UIWindow<UI_FriendsApplyWnd> {
  static {
    this.register(UI_FriendsApplyWnd, { title: 30103, closedBy: ['maskBg'] });
  }

  override onInit(userId: number): void {
    const { sendBtn, inputField, ShowPromptInfo } = this.view;
    this.captions({ desStr: 54738, hitLabel: 30102, sendBtn: 54108 });
    placeholder(inputField, ShowPromptInfo);
    // An empty field sends the GREETING text in its place, so the request still carries words.
    sendBtn.onClick(
      () => FriendsMgr.it().sendC2S_FriendAddApply(userId, inputField.text || LMgr.TN(GREETING)),
      this,
    );
  }
}
