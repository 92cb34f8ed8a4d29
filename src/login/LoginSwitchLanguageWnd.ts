// The language choice of the login screen.
import { UI_LoginSwitchLanguageWnd } from '#ui/bindings/LoginRes';
import { LanguageChoice } from '#ui/common/controls/LanguageChoice';
import { LoginLanguageCell } from '#ui/common/rows/ComLanguageCell';

/**
 * Gives the shared language choice the login screen's own view and its own kind of row; the rest
 * is inherited.
 */
export class LoginSwitchLanguageWnd extends LanguageChoice {
  static {
    this.register(UI_LoginSwitchLanguageWnd);
  }

  protected override readonly Cell = LoginLanguageCell;
}
