// The two forms of the login screen that ask for an account and a password.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { Button } from '#kit/index';
import type { UI_LoginChangeUser, UI_LoginRegister } from '#ui/bindings/LoginRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonWindow } from '#ui/common/CommonWindow';
import { captions } from '#ui/framework/captions';
import { UIComponent } from '#ui/framework/UIComponent';
import { LoginMgr } from './LoginMgr';

abstract class LoginForm<V extends UI_LoginChangeUser | UI_LoginRegister> extends UIComponent<V> {
  private frame!: CommonWindow;

  protected abstract readonly title: TextKey;
  protected abstract readonly buttonText: TextKey;
  protected abstract get button(): Button;
  protected abstract send(account: string, password: string): void;

  override onInit(): void {
    const { comPanel, txtPassword } = this.view;
    this.frame = this.own(CommonWindow.on(comPanel, LMgr.TN(this.title)));
    this.frame.setCloseFunction(this.hide, this);
    captions<UI_LoginChangeUser | UI_LoginRegister>(this.view, {
      txtInfo_1: 23473,
      txtInfo_2: 23474,
      txtUserName: 23475,
      txtPassword: 23476,
    });
    txtPassword.password = true;
    this.button.title = LMgr.TN(this.buttonText);
    this.hide();
  }

  protected override regEvent(): void {
    this.button.onClick(this.onSend, this);
  }

  private onSend(): void {
    this.send(this.view.txtUserName.text, this.view.txtPassword.text);
    this.hide();
  }

  show(): void {
    this.view.visible = true;
  }

  hide(): void {
    this.view.visible = false;
  }
}

export class LoginChangeUser extends LoginForm<UI_LoginChangeUser> {
  static {
    register('LoginChangeUser', this);
  }

  protected readonly title: TextKey = 10053;
  protected readonly buttonText: TextKey = 23477;

  protected get button(): Button {
    return this.view.btnLogin;
  }

  /** A former visitor finds his way back filled in. */
  override show(): void {
    const mistyped = LoginMgr.it().getMistypedName();
    const visitor = LoginMgr.it().getFormerVisitor();
    if (mistyped) this.view.txtUserName.text = mistyped;
    else if (visitor) {
      this.view.txtUserName.text = visitor.name;
      this.view.txtPassword.text = visitor.password;
    }
    super.show();
  }

  protected send(account: string, password: string): void {
    LoginMgr.it().C2SLogin(account, password);
  }
}

export class LoginRegister extends LoginForm<UI_LoginRegister> {
  static {
    register('LoginRegister', this);
  }

  protected readonly title: TextKey = 10054;
  protected readonly buttonText: TextKey = 23472;

  protected get button(): Button {
    return this.view.btnRegister;
  }

  protected send(account: string, password: string): void {
    LoginMgr.it().C2SRegister(account, password);
  }
}
