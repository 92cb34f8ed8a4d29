// Asks for the player's profile on the chat platform before a feature that shows it to others. Over its OK button lies
// the platform's own, which brings the answer; where there is none, OK is enough.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { type Profile, platform } from '#core/channel/platform';
import { CANCEL, NOTICE, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { UI_TipPanel } from '#ui/bindings/CommonRes';
import { TipType } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';

const ALLOWED = 'getUserInfo:ok';

export class ComShouQuanWnd extends UIWindow<UI_TipPanel> {
  static {
    this.register(UI_TipPanel, { name: 'ComShouQuanWnd' });
  }

  private goOn = (): void => {};

  override onInit(text: string, goOn: () => void = () => {}): void {
    const { Model, label } = this.view;
    this.frame.setTitle(LMgr.TN(NOTICE));
    this.frame.hideCloseBtn(true);
    Model.selectedIndex = TipType.TIP_TYPE_2;
    label.text = text;
    this.captions({ btnYes: OK, btnCancel: CANCEL });
    this.goOn = goOn;
  }

  protected override regEvent(): void {
    this.view.btnCancel.onClick(() => this.answer(false), this);
    this.view.btnYes.onClick(() => this.answer(true), this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    const callbackAc = ({ errMsg }: Profile): void => this.answer(errMsg === ALLOWED);
    ChannelMgr.it().isShouQuanAc({ btnGropu: this.view.btnYes, callbackAc }, true);
  }

  /** Only the first answer counts: the platform's may still come when the player has turned away. */
  private answer(mayGoOn: boolean): void {
    const { goOn } = this;
    this.goOn = () => {};
    this.hiddenSelf();
    if (mayGoOn) goOn();
  }

  protected override onDestroyChildren(): void {
    void platform.removeShouQuanBtnAc(0);
  }
}
