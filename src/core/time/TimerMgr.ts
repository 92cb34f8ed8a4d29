// The server's clock: the time of the last message that told it, plus what has passed on the device since.
import { CDefine } from '#types/map';
import { formatServerTime, twoDigits, zoneDate, zoneOffset } from './serverZone';

const DAY = CDefine.DAY_SEC;

export class TimerMgr {
  private static readonly instance = new TimerMgr();
  private synced = 0;
  private syncedAt = 0;
  private opened = 0;
  private dayStart = 0;
  private openDayNumber = 0;

  static it(): TimerMgr {
    return TimerMgr.instance;
  }

  syncServerTime(now: number, open = 0): void {
    this.opened = open;
    this.setServerTime(now);
  }

  setServerTime(now: number): void {
    this.synced = now;
    this.dayStart = this.getZeroTime(now);
    this.syncedAt = Date.now();
  }

  /** Seconds. */
  get serverTime(): number {
    return this.synced + Math.round((Date.now() - this.syncedAt) / 1000);
  }

  /** Milliseconds. */
  get serverUTime(): number {
    return this.synced * 1000 + Date.now() - this.syncedAt;
  }

  get serverOpenTime(): number {
    return this.opened;
  }

  get zeroServerTime(): number {
    return this.dayStart;
  }

  getOpenServerDay(): number {
    return this.openDayNumber;
  }

  setOpenServerDay(day: number): void {
    this.openDayNumber = day;
  }

  /** Days since the server opened; a begun day counts. */
  getOpenDayByTime(time: number): number {
    return Math.ceil(Math.abs(this.opened - time) / DAY);
  }

  get openDay(): number {
    return this.getOpenDayByTime(this.serverTime);
  }

  /** Seconds left until a time. */
  getLastSec(time: number, clamp = true): number {
    const left = time - this.serverTime;
    return clamp ? Math.max(0, left) : left;
  }

  getDayHour(time: number): number {
    return zoneDate(time * 1000).getUTCHours();
  }

  /** Midnight before a time. */
  getZeroTime(time: number): number {
    const offset = zoneOffset() / 1000;
    return Math.floor((time + offset) / DAY) * DAY - offset;
  }

  getCurDayResiduaTime(): { hours: string; minute: string; second: string } {
    const date = zoneDate(this.serverTime * 1000);
    return {
      hours: twoDigits(23 - date.getUTCHours()),
      minute: twoDigits(59 - date.getUTCMinutes()),
      second: twoDigits(59 - date.getUTCSeconds()),
    };
  }

  /** Start of the next day with this weekday (1 Monday to 7 Sunday), never today. */
  getNextWeekDayTime(weekday: number, extra = 0): number {
    const today = zoneDate(this.synced * 1000).getUTCDay();
    const days = ((weekday - today + 6) % 7) + 1;
    return this.getZeroTime(this.synced) + days * DAY + extra;
  }

  formatDataString(time: number, pattern?: string): string {
    return formatServerTime(time * 1000, pattern);
  }

  /** Hours, minutes and seconds; `short` leaves out a leading zero and hours that are 0. */
  formatSec(seconds: number, short = false, separator = ':'): string {
    const hours = Math.floor(seconds / 3600);
    const rest = [(seconds % 3600) / 60, seconds % 60].map((amount) => twoDigits(Math.floor(amount)));
    if (!short || hours >= 10) return [twoDigits(hours), ...rest].join(separator);
    return (hours > 0 ? [hours, ...rest] : rest).join(separator);
  }
}
