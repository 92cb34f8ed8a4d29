// The language choice behind the main screen's "more" button.
import { register } from '#core/registry';
import { UI_ComSwitchLanguageWnd } from '#ui/bindings/CommonRes';
import { LanguageChoice } from '#ui/common/controls/LanguageChoice';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ComSwitchLanguageWnd: ComSwitchLanguageWnd;
  }
}

export class ComSwitchLanguageWnd extends LanguageChoice {
  static {
    register('ComSwitchLanguageWnd', this);
  }

  constructor() {
    super(UI_ComSwitchLanguageWnd);
  }
}
