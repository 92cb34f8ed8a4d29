// An entry of the activity calendar.
import { CGame } from '#core/hub/CGame';
import type { Time } from '#protocol/index';

export class TodayActData {
  /** Entries with the same one are one activity. */
  index = '';
  name = '';
  desc = '';
  /** Items. */
  awards: readonly number[] = [];
  startTime: Time = 0;
  endTime: Time = 0;
  viewImage = '';

  /** Whether it runs on the day of that time; the first and the last day count. */
  IsRun(time: Time): boolean {
    const day = CGame.time.getZeroTime(time);
    return day >= CGame.time.getZeroTime(this.startTime) && day <= CGame.time.getZeroTime(this.endTime);
  }
}
