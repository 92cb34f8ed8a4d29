// A message with one button, for the time before the common package is there.
import { LMgr } from '#core/language/LMgr';
import { UI_LoginTip } from '#ui/bindings/LoginRes';
import { defaultTitle } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows a text with a single button and runs an optional callback when that button is tapped, then
 * hides. Opening the window again while it's open replaces text and callback together, so the
 * latest message counts.
 */
const OK = 23471;

export class LoginTipWnd extends UIWindow<UI_LoginTip> {
  static {
    this.register(UI_LoginTip, { name: 'LoginTipWnd' });
  }

  private onOk: (() => void) | undefined;

  override onInit(text: string, onOk?: () => void): void {
    this.frame.setTitle(defaultTitle());
    this.frame.hideCloseBtn(true);
    this.view.btnSure.title = LMgr.TN(OK);
    this.tell(text, onOk);
  }

  protected override onOpenedAgain(text: string, onOk?: () => void): void {
    this.tell(text, onOk);
  }

  private tell(text: string, onOk: (() => void) | undefined): void {
    this.view.des.text = text;
    // Set even when undefined, or the callback of an earlier message would run for this one.
    this.onOk = onOk;
  }

  protected override regEvent(): void {
    this.view.btnSure.onClick(this.onSure, this);
  }

  private onSure(): void {
    this.onOk?.();
    this.hiddenSelf();
  }
}
