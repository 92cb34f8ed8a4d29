// Troops that are given away at some hours of the day.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';

export class TroopGift {
  /** Some can be taken now. */
  isOpen = false;

  private get opensNow(): boolean {
    const { serverTime, zeroServerTime } = CGame.time;
    const second = serverTime - zeroServerTime;
    const hours = Global.it().getArmTimeGet();
    return App.P.getArmValGet().some((taken, i) => {
      const [from, to] = hours[i] ?? [1, 0];
      return taken === 0 && from <= second && second <= to;
    });
  }

  /** Asked each second; tells the windows when it changes, or always. */
  countArmGetRP(always = false): void {
    const opens = this.opensNow;
    if (opens === this.isOpen && !always) return;
    this.isOpen = opens;
    CGame.dispatchEvent(e.e50004, ActivityTab.ArmTimeGet, true);
    CGame.dispatchEvent(e.e10019);
  }
}
