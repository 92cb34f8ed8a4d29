// Asks somebody to become a friend, with a few words.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { UI_FriendsApplyWnd } from '#ui/bindings/FriendsRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { placeholder } from '#ui/common/controls/placeholder';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    FriendsApplyWnd: FriendsApplyWnd;
  }
}

const TITLE = 30103;
const GREETING = 30104;

export class FriendsApplyWnd extends UIWindow<UI_FriendsApplyWnd> {
  static {
    register('FriendsApplyWnd', this);
  }

  constructor() {
    super(UI_FriendsApplyWnd);
  }

  override onInit(userId: number): void {
    const { titleBg, maskBg, sendBtn, inputField, ShowPromptInfo } = this.view;
    this.own(CommonWindow.on(titleBg, LMgr.TN(TITLE), this));
    this.captions({ desStr: 54738, hitLabel: 30102, sendBtn: 54108 });
    placeholder(inputField, ShowPromptInfo);
    maskBg.onClick(this.hiddenSelf, this);
    sendBtn.onClick(
      () => FriendsMgr.it().sendC2S_FriendAddApply(userId, inputField.text || LMgr.TN(GREETING)),
      this,
    );
  }
}
