// The announcement on the login screen.
import { register } from '#core/registry';
import { UI_NoticWnd } from '#ui/bindings/LoginRes';
import { Announcement } from '#ui/common/dialogs/Announcement';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    NoticWnd: NoticWnd;
  }
}

export class NoticWnd extends Announcement {
  static {
    register('NoticWnd', this);
  }

  constructor() {
    super(UI_NoticWnd);
  }
}
