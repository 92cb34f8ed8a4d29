// A line of the main screen's list of buffs.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { Time } from '#protocol/index';

export class HUDBuffData {
  constructor(
    /** 0 is a heading; the lines below it alternate between 1 and 2. */
    readonly viewType: 0 | 1 | 2,
    readonly viewTitle: string,
    /** 0: it doesn't end. */
    readonly endTime: Time = 0,
  ) {}

  getLastTimeDesc(): string {
    const left = this.endTime > 0 ? CGame.time.getLastSec(this.endTime) : 0;
    return left > 0 ? App.U.formatSecSortInfo(left) : '';
  }

  get IsOverTime(): boolean {
    return this.endTime > 0 && CGame.time.serverTime >= this.endTime;
  }
}
