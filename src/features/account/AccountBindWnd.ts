// Asks for a phone number and its code, or for an e-mail address and its password, and hands them to the app.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { LMgr } from '#core/language/LMgr';
import { now } from '#engine/index';
import { e } from '#types/events';
import { UI_AccountBindWnd } from '#ui/bindings/RoleInfoRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { BindAction, BindKind } from './binding';

/** ms until another code can be asked for. */
const PAUSE = 10_000;
const CONFIRM = 23358;

/**
 * Pages of the phone form, as indexes of the view's phone controller.
 */
const enum Page {
  Number = 0,
  Code = 1,
}

export class AccountBindWnd extends UIWindow<UI_AccountBindWnd> {
  static {
    this.register(UI_AccountBindWnd);
  }

  private action!: BindAction;
  /** Engine time from which on the next code can be sent. */
  private nextCode = 0;

  /**
   * The opener passes both values through showPanel: action decides the title and which host call
   * submit makes, kind which of the two forms is shown.
   */
  override onInit(action: BindAction, kind: BindKind): void {
    const { view } = this;
    this.action = action;
    const title = action === BindAction.Bind ? 'account.bind' : 'account.switch';
    this.frame.setTitle(LMgr.TC(title));
    view.type.selectedIndex = kind === BindKind.Phone ? 0 : 1;
    this.captions({
      txtInfo: 23357,
      phoneBtn: CONFIRM,
      emailBtn: CONFIRM,
      txtInputCode: 23359,
      txtInputPhone: 23360,
      sendTxt: 23361,
      txtInputEmail: 23362,
      txtInputPass: 23363,
    });
    view.txtInputPass.password = true;
    // Sets what is visible before the first frame event; with nextCode at 0 the send button shows.
    this.countDown();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.sendCode.onClick(this.sendCode, this);
    view.phoneBtn.onClick(() => this.submit('phoneCode', view.txtInputCode.text), this);
    view.emailBtn.onClick(() => this.submit('email', view.txtInputEmail.text, view.txtInputPass.text), this);
    view.on('frame', this.countDown, this);
    // Any other answer leaves the page as it is, and the player can ask again after the pause.
    this.listen(e.e70001, ([answer]) => {
      if (answer === 'success') view.phone.selectedIndex = Page.Code;
    });
  }

  /**
   * Does nothing without a number or during the pause. The pause runs from the request, not from
   * the answer: sent at 5000, the next code can go out from 15000.
   */
  private sendCode(): void {
    const phone = this.view.txtInputPhone.text;
    if (!phone || this.nextCode > now()) return;
    this.nextCode = now() + PAUSE;
    this.countDown();
    ChannelMgr.it().host.c2nBind(`phone&${phone}`);
  }

  /**
   * Runs every frame. Seconds are rounded down, so 9400 ms left reads 9S and the last second 0S.
   */
  private countDown(): void {
    const { cdTime, sendCode, sendTxt } = this.view;
    const left = this.nextCode - now();
    const isWaiting = left > 0;
    if (isWaiting) cdTime.text = `${Math.floor(left / 1000)}S`;
    cdTime.visible = isWaiting;
    sendCode.visible = sendTxt.visible = !isWaiting;
  }

  /** What was typed goes on as it is. */
  private submit(kind: string, ...typed: string[]): void {
    // One empty field is enough to send nothing and keep the window open. Otherwise the parts are
    // joined, as in email&name&pass; for a phone only the code goes, since sendCode has already
    // handed over the number.
    if (typed.includes('')) return;
    const { host } = ChannelMgr.it();
    const account = [kind, ...typed].join('&');
    if (this.action === BindAction.Bind) host.c2nBind(account);
    else host.c2nSwitch(account);
    // Closes without waiting for the host's answer.
    this.hiddenSelf();
  }
}
