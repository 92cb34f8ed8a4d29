// The language choice of the login screen.
import { register } from '#core/registry';
import { UI_LoginSwitchLanguageWnd } from '#ui/bindings/LoginRes';
import { LoginLanguageCell } from '#ui/common/ComLanguageCell';
import { LanguageChoice } from '#ui/common/LanguageChoice';

export class LoginSwitchLanguageWnd extends LanguageChoice {
  static {
    register('LoginSwitchLanguageWnd', this);
  }

  constructor() {
    super(UI_LoginSwitchLanguageWnd, LoginLanguageCell);
  }
}
