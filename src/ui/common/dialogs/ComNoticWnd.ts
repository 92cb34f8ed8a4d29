// The announcement in the game, which comes by itself when there is a new one.
import { CGame } from '#core/hub/CGame';
import { UI_ComNoticWnd } from '#ui/bindings/CommonRes';
import { Announcement } from './Announcement';

export class ComNoticWnd extends Announcement {
  static {
    this.register(UI_ComNoticWnd);
  }

  /** What is on today can follow it. */
  override onInit(leadsToToday = false): void {
    super.onInit();
    if (leadsToToday) this.frame.setCloseFunction(this.goToToday, this);
  }

  private goToToday(): void {
    this.hiddenSelf();
    CGame.ui.showPanel('TodayFunListPanel');
  }
}
