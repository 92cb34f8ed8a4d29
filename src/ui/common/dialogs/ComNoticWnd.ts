// The announcement in the game, which comes by itself when there is a new one.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { UI_ComNoticWnd } from '#ui/bindings/CommonRes';
import { Announcement } from './Announcement';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ComNoticWnd: ComNoticWnd;
  }
}

export class ComNoticWnd extends Announcement {
  static {
    register('ComNoticWnd', this);
  }

  constructor() {
    super(UI_ComNoticWnd);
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
