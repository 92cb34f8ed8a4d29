// Swallows taps while the client waits for an answer, and gives up by itself.
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { journey } from '#core/start/journey';
import { tell } from '#data/tell';
import { now } from '#engine/index';
import { e } from '#types/events';
import { UI_CommonDelayPanel } from '#ui/bindings/CommonRes';
import type { DelayPanel } from '#ui/framework/DelayPanel';
import { UIWindow } from '#ui/framework/UIWindow';

/** ms */
const LONGEST = 30_000;
const NO_ANSWER = 20825;

/** The answer is lost: whatever was locked for it must work again. */
export function freeWaiting(): void {
  service('CMapData')?.freeLocks();
  CGame.dispatchEvent(e.e20020);
}

export class CommonDelayPanel extends UIWindow<UI_CommonDelayPanel> implements DelayPanel {
  static {
    this.register(UI_CommonDelayPanel);
  }

  /** Engine time of the last `startWaiting`; 0 while hidden. */
  private m_startTime = 0;

  show(): void {
    this.m_startTime = now();
    this.view?.movWaiting.play(undefined, undefined, -1);
  }

  hidden(): void {
    this.m_startTime = 0;
    this.view?.movWaiting.stop();
    this.removeFromParent();
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.onCheckTimeEvent);
  }

  private onCheckTimeEvent(): void {
    if (this.m_startTime === 0 || journey.isReturning || now() - this.m_startTime <= LONGEST) return;
    tell(NO_ANSWER);
    this.hidden();
    freeWaiting();
  }
}
