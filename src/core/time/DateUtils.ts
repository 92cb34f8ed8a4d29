// Times and durations as players read them, in the game's time zone.

import type { TextKey } from '#ui/bindings/texts';
import { identity } from '../channel/identity';
import { LMgr } from '../language/LMgr';
import { formatServerTime, twoDigits, zoneDate, zoneOffset } from './serverZone';
import { TimerMgr } from './TimerMgr';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Unit words. */
const MONTH = 11131;
const DAYS = 10508;
const HOURS = 11116;
const MINUTES = 11115;
const SECONDS = 16608;

/** Values from 0 to 9 as texts of two digits, larger ones as numbers. */
export type TwoDigits = string | number;

export interface TimeParts {
  endDay: TwoDigits;
  endHour: TwoDigits;
  endMinute: TwoDigits;
  endSecond: TwoDigits;
}

export interface DateTexts {
  year: string;
  month: string;
  days: string;
  hours: string;
  minute: string;
  second: string;
  /** "0" is Sunday. */
  day: string;
}

/** What has run out stands at 0 until its window hears of it. */
function split(duration: number): [days: number, hours: number, minutes: number, seconds: number] {
  const seconds = Math.max(0, duration);
  return [
    Math.floor(seconds / DAY),
    Math.floor((seconds % DAY) / HOUR),
    Math.floor((seconds % HOUR) / MINUTE),
    Math.floor(seconds % MINUTE),
  ];
}

const paddedBelowTen = (n: number): TwoDigits => (n >= 0 && n < 10 ? twoDigits(n) : n);

/** Number and unit word. */
type Part = [amount: TwoDigits, unit: TextKey];

const joined = (...parts: Part[]): string => parts.map(([amount, unit]) => amount + LMgr.TN(unit)).join('');

/** The two largest units, without what is 0. */
function twoLargest(seconds: number, minuteWord: TextKey, pad: (n: number) => TwoDigits): string {
  if (seconds <= 0) return '';
  const [d, h, m, s] = split(seconds);
  const hourWord = 16610;
  if (d > 0) return joined([d, 11117], ...(h > 0 ? [[pad(h), hourWord] as Part] : []));
  if (h > 0) {
    if (m > 0) return joined([h, hourWord], [pad(m), minuteWord]);
    return joined([h, hourWord], ...(s > 0 ? [[pad(s), SECONDS] as Part] : []));
  }
  const rest: Part[] = s > 0 ? [[s, SECONDS]] : [];
  return m > 0 ? joined([m, minuteWord], ...rest) : joined(...rest);
}

/** Members by the number of their style, from 1 on. */
const STYLES = [
  'getFormatBySecond1',
  'getFormatBySecond2',
  'getFormatBySecond3',
  'getFormatBySecond4',
  'getFormatBySecond5',
  'getFormatBySecond6',
  'getFormatBySecond7',
  'getTimeTip',
  'getFormatBySecond9',
  'getResidueTime',
  'getFormatBySecond11',
  'getResidueTimes',
  'getFormatBySecond13',
  'getFormatBySecond14',
  'getFormatBySecond15',
] as const;

export class DateUtils {
  private static readonly instance = new DateUtils();

  static it(): DateUtils {
    return DateUtils.instance;
  }

  /** ms to add to a time so that the device's own calendar fields show the game's zone. */
  countShiQuCha(): number {
    return zoneOffset() + new Date().getTimezoneOffset() * MINUTE * 1000;
  }

  /** Formats by the number of a style; styles 9 and 15 give parts instead of a text. */
  getFormatBySecond(value: number, style: 9): DateTexts;
  getFormatBySecond(value: number, style: 15): TimeParts;
  getFormatBySecond(value: number, style?: number): string;
  getFormatBySecond(value: number, style = 1): string | DateTexts | TimeParts {
    const member = STYLES[style - 1];
    return member ? this[member](value) : '';
  }

  /** 123:04:05 */
  getFormatBySecond1(seconds = 0): string {
    const [d, h, m, s] = split(seconds);
    return [d * 24 + h, m, s].map(twoDigits).join(':');
  }

  /** 2024-3-5 09:07:02 */
  getFormatBySecond2(instant: number): string {
    const date = zoneDate(instant * 1000);
    const day = [date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate()].join('-');
    return `${day} ${formatServerTime(instant * 1000, 'HH:MM:SS')}`;
  }

  /** 04:05 of the hour. */
  getFormatBySecond3(seconds = 0): string {
    return split(seconds).slice(2).map(twoDigits).join(':');
  }

  /** One rough unit: days, hours or minutes. */
  getFormatBySecond4(seconds: number): string {
    const [d, h, m] = split(seconds);
    const hours = d * 24 + h;
    if (hours > 24) return LMgr.Targs(10109, d);
    return hours >= 1 ? LMgr.Targs(10110, hours) : LMgr.Targs(10111, m);
  }

  getFormatBySecond5(seconds: number): string {
    return twoLargest(seconds, 16609, twoDigits);
  }

  getFormatBySecond11(seconds: number): string {
    return twoLargest(seconds, 76100, (n) => n);
  }

  /** Month, day and time of milliseconds. */
  getFormatBySecond6(ms: number): string {
    const date = zoneDate(ms);
    return joined([date.getUTCMonth() + 1, MONTH], [date.getUTCDate(), DAYS]) + formatServerTime(ms, 'HH:MM');
  }

  /** The same, with midnight as the end of the day before. */
  getFormatBySecond7(ms: number): string {
    const isMidnight = (ms + zoneOffset()) % (DAY * 1000) === 0;
    return isMidnight
      ? this.getFormatBySecond6(ms - DAY * 1000).replace('00:00', '24:00')
      : this.getFormatBySecond6(ms);
  }

  getFormatBySecond8(ms: number): string {
    return this.getFormatBySecond7(ms);
  }

  /** Days and hours, or hours and minutes; never less than a minute. */
  getTimeTip(seconds: number): string {
    const [d, h, m] = split(seconds);
    if (d > 0) return joined([twoDigits(d), DAYS], [twoDigits(h), HOURS]);
    return joined([twoDigits(h), HOURS], [twoDigits(seconds > MINUTE ? m : 1), MINUTES]);
  }

  /** Parts of a date given in milliseconds. */
  getFormatBySecond9(ms: number): DateTexts {
    const [year = '', month = '', days = '', hours = '', minute = '', second = ''] = formatServerTime(
      ms,
      'yyyy mm dd HH MM SS',
    ).split(' ');
    return { year, month, days, hours, minute, second, day: String(zoneDate(ms).getUTCDay()) };
  }

  getResidueTime(seconds: number): string {
    const [d, h, m, s] = split(seconds);
    return joined([d, DAYS], [h, HOURS], [m, MINUTES], [s, SECONDS]);
  }

  getResidueTimes(seconds: number): string {
    const [d, h, m, s] = split(seconds);
    const padded = (n: number): TwoDigits => (n > 0 && n < 10 ? twoDigits(n) : n);
    if (d > 0) return `${d}天${padded(h)}时${padded(m)}分${padded(s)}秒`;
    if (h > 0) return `${padded(h)}时${padded(m)}分${padded(s)}秒`;
    return `${m > 0 ? m : '00'}分${padded(s)}秒`;
  }

  /** The two largest units as a sentence. */
  getFormatBySecond13(seconds: number): string {
    const [d, h, m] = split(seconds);
    if (seconds < 0) return '';
    if (d > 0) return LMgr.Targs(10106, d, h);
    return h > 0 ? LMgr.Targs(10107, h, m) : LMgr.Targs(10108, m);
  }

  /** How long ago. */
  getFormatBySecond14(seconds: number): string {
    const [d, h, m] = split(seconds);
    if (d > 0) return LMgr.Targs(10109, d);
    if (h > 0) return LMgr.Targs(10110, h);
    return m > 0 ? LMgr.Targs(10111, m) : LMgr.TN('刚刚');
  }

  getFormatBySecond15(seconds: number): TimeParts {
    const [endDay, endHour, endMinute, endSecond] = split(seconds).map(paddedBelowTen) as [
      TwoDigits,
      TwoDigits,
      TwoDigits,
      TwoDigits,
    ];
    return { endDay, endHour, endMinute, endSecond };
  }

  /** Midnight before an instant. */
  static getFormatBySecond16(instant: number): number {
    return TimerMgr.it().getZeroTime(instant);
  }

  /** Seconds since midnight. */
  getResidusSecound(instant: number): number {
    return instant - TimerMgr.it().getZeroTime(instant);
  }

  isSameDay(a: number, b: number): boolean {
    return TimerMgr.it().getZeroTime(a) === TimerMgr.it().getZeroTime(b);
  }

  getDayNumBySec(seconds: number): number {
    return Math.floor(seconds / DAY);
  }

  /** What is left until an instant. */
  static countTimeAc(end: number): { sortTimeData: TimeParts; sortTimeStr: string } {
    return DateUtils.countTimeAc_2(TimerMgr.it().getLastSec(end));
  }

  static countTimeAc_2(seconds: number): { sortTimeData: TimeParts; sortTimeStr: string } {
    const sortTimeData = DateUtils.it().getFormatBySecond15(seconds);
    return { sortTimeData, sortTimeStr: DateUtils.it().getFormatBySecond1(seconds) };
  }

  getChannelTime(instant: number): string {
    const { year, month, days } = this.getFormatBySecond9(instant * 1000);
    if (!identity.isStoreBuild) return LMgr.Targs(51202, year, month, days);
    const name = zoneDate(instant * 1000).toLocaleString('en-US', { month: 'short', timeZone: 'UTC' });
    return [name, days, year].join('.');
  }

  /** Reads "minute hour day month year"; "*" takes the field of time 0. The month counts from 0. */
  parseTimeStr(text: string, mode = 1): Record<'y' | 'm' | 'd' | 'h' | 'minute' | 's', number> {
    const zero = zoneDate(0);
    const fallback = [0, zero.getUTCHours(), 1, 1, 1970];
    const fields = text.split(' ');
    const [minute = 0, h = 0, d = 0, month = 0, year = 0] = fallback.map((standard, i) => {
      const field = fields[i];
      return field && field !== '*' ? Number(field) : standard;
    });
    return { y: mode === 2 ? year + 100 : year, m: month - 1, d, h, minute, s: 0 };
  }
}
