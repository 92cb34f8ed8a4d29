// The language choice behind the main screen's "more" button.
import { UI_ComSwitchLanguageWnd } from '#ui/bindings/CommonRes';
import { LanguageChoice } from '#ui/common/controls/LanguageChoice';

export class ComSwitchLanguageWnd extends LanguageChoice {
  static {
    this.register(UI_ComSwitchLanguageWnd);
  }
}
