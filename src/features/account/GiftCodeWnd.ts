// Takes a gift code and has the server redeem it.
import { OK } from '#core/language/commonTexts';
import { SpecialMallMgr } from '#data/recharge/SpecialMallMgr';
import { UI_GiftCodeWnd } from '#ui/bindings/RoleInfoRes';
import { UIWindow } from '#ui/framework/UIWindow';

export class GiftCodeWnd extends UIWindow<UI_GiftCodeWnd> {
  static {
    this.register(UI_GiftCodeWnd, { title: 21015 });
  }

  override onInit(): void {
    this.captions({ txtInputCode: 54502, getBtn: OK });
  }

  protected override regEvent(): void {
    this.view.getBtn.onClick(this.redeem, this);
  }

  /**
   * Spaces around the code are cut off, and a blank one isn't sent. The field is emptied only if
   * sendActivktyKey returns a true value; otherwise the text stays and can be corrected.
   */
  private redeem(): void {
    const { txtInputCode } = this.view;
    const code = txtInputCode.text.trim();
    if (code && SpecialMallMgr.it().sendActivktyKey(code)) txtInputCode.text = '';
  }
}
