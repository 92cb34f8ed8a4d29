// The player's code for friends, to copy and to share.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CommonUtils } from '#core/runtime/CommonUtils';
import { ReferrerMgr } from '#data/activities/ReferrerMgr';
import { tell } from '#data/tell';
import { UI_SendInvitationWnd } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';

const COPIED = 54521;

export class SendInvitationWnd extends UIWindow<UI_SendInvitationWnd> {
  static {
    this.register(UI_SendInvitationWnd, { title: 53533 });
  }

  override onInit(): void {
    const { minGame, desStr_1, desCell_1, btn } = this.view;
    this.captions({ desStr_0: 54516, desCell_0: 54517, desCell_1: 54518, copyBtn: 54519, btn: 54520 });
    desStr_1.text = ReferrerMgr.it().getInvationCode16(App.P.getAccId());
    minGame.isOn = !ChannelMgr.it().isWxGameAc();
    desCell_1.visible = btn.visible = ChannelMgr.it().sdk.canShare;
  }

  protected override regEvent(): void {
    const { copyBtn, btn, desStr_1 } = this.view;
    copyBtn.onClick(() => {
      CommonUtils.it().copyText(desStr_1.text);
      if (!ChannelMgr.it().isWxGameAc()) tell(COPIED);
    }, this);
    btn.onClick(() => ChannelMgr.it().share(), this);
  }
}
