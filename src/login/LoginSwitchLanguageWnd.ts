// The language choice of the login screen.
import { register } from '#core/registry';
import { UI_LoginSwitchLanguageWnd } from '#ui/bindings/LoginRes';
import { LanguageChoice } from '#ui/common/controls/LanguageChoice';
import { LoginLanguageCell } from '#ui/common/rows/ComLanguageCell';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    LoginSwitchLanguageWnd: LoginSwitchLanguageWnd;
  }
}

export class LoginSwitchLanguageWnd extends LanguageChoice {
  static {
    register('LoginSwitchLanguageWnd', this);
  }

  constructor() {
    super(UI_LoginSwitchLanguageWnd, LoginLanguageCell);
  }
}
