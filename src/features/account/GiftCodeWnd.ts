// Takes a gift code and has the server redeem it.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { SpecialMallMgr } from '#data/recharge/SpecialMallMgr';
import { UI_GiftCodeWnd } from '#ui/bindings/RoleInfoRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    GiftCodeWnd: GiftCodeWnd;
  }
}

export class GiftCodeWnd extends UIWindow<UI_GiftCodeWnd> {
  static {
    register('GiftCodeWnd', this);
  }

  constructor() {
    super(UI_GiftCodeWnd);
  }

  override onInit(): void {
    const { comPanel } = this.view;
    this.own(CommonWindow.on(comPanel, LMgr.TN(21015), this));
    this.captions({ txtInputCode: 54502, getBtn: 10102 });
  }

  protected override regEvent(): void {
    this.view.getBtn.onClick(this.redeem, this);
  }

  private redeem(): void {
    const { txtInputCode } = this.view;
    const code = txtInputCode.text.trim();
    if (code && SpecialMallMgr.it().sendActivktyKey(code)) txtInputCode.text = '';
  }
}
