// Redeems gift codes.
import { SpecialMallMgr } from '#data/recharge/SpecialMallMgr';
import type { UI_ActivityKeyCom } from '#ui/bindings/WelfareRes';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Sends the typed code, without spaces around it, when the button is tapped; an empty one is not
 * sent.
 */
export class ActivityKeyCom extends UIComponent<UI_ActivityKeyCom> {
  override onInit(): void {
    this.view.imgBg.url = 'activityKey_bg_png';
    this.captions({ btnUse: 23019, txtInput: 23020 });
  }

  protected override regEvent(): void {
    this.view.btnUse.onClick(this.redeem, this);
  }

  private redeem(): void {
    const { txtInput } = this.view;
    const code = txtInput.text.trim();
    // The input is emptied only if the call reports success, so otherwise the code stays there to
    // be corrected.
    if (code && SpecialMallMgr.it().sendActivktyKey(code)) txtInput.text = '';
  }
}
