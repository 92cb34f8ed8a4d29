// What stands between the messages: when they were written, and news of the war.

import { LMgr } from '#core/language/LMgr';
import type { UI_SystemNoticeCell, UI_TimeChatCell } from '#ui/bindings/ChatRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { goToTile } from '#ui/utils/links';

const BATTLEFIELD = 21782;
const BELOW = 10;

export class TimeChatCell extends UIComponent<UI_TimeChatCell> {
  setData(time: string): void {
    this.view.timeStr.text = time;
  }

  getViewHeight(): number {
    return this.view.height;
  }
}

export class SystemNoticeCell extends UIComponent<UI_SystemNoticeCell> {
  private jumpPos: readonly [x: number, y: number] | null = null;

  protected override regEvent(): void {
    this.view.onClick(() => this.jumpPos && goToTile(...this.jumpPos), this);
  }

  /** The notice, and "x,y" where there is something to see. */
  setData([text, place = '']: readonly string[]): void {
    if (text !== undefined) this.view.txtNotice.text = LMgr.TN(BATTLEFIELD) + text;
    const [x = 0, y = 0] = place.split(',').map(Number);
    this.jumpPos = x > 0 && y > 0 ? [x, y] : null;
  }

  getViewHeight(): number {
    return this.view.height + BELOW;
  }
}
