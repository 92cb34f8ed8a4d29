// The announcement on the login screen.
import { UI_NoticWnd } from '#ui/bindings/LoginRes';
import { Announcement } from '#ui/common/dialogs/Announcement';

export class NoticWnd extends Announcement {
  static {
    this.register(UI_NoticWnd);
  }
}
