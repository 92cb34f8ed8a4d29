// How long something still takes, in the language's own words.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { type MarchData, MarchType, type Time } from '#protocol/index';
import { CDefine } from '#types/map';
import type { TextKey } from '#ui/bindings/texts';

const DAYS = 21765;
const HOURS = 21766;
const MINUTES = 21767;
const SECONDS = 21768;

/** One unit alone, the largest first. */
const SINGLE: readonly (readonly [seconds: number, text: TextKey])[] = [
  [CDefine.DAY_SEC, 21688],
  [CDefine.HOUR_SEC, 21689],
  [CDefine.MIN_SEC, 21690],
];

/** Their time on the way is over: what counts is how long they stay. */
const STAYING = [
  MarchType.Collection,
  MarchType.Ruins,
  MarchType.GangIron,
  MarchType.GangBag,
  MarchType.DarkFortress,
  MarchType.Treasure,
];

const WEEK = 7;

const two = (first: TextKey, amount: number, second: TextKey, rest: number, always = false): string =>
  LMgr.Targs(first, amount) + (rest > 0 || always ? LMgr.Targs(second, rest) : '');

export const durations = {
  /** The largest unit; below a minute as a clock. */
  formatSecByLastTime(time: number): string {
    const unit = SINGLE.find(([seconds]) => time >= seconds);
    return unit ? LMgr.Targs(unit[1], Math.floor(time / unit[0])) : CGame.time.formatSec(time, true);
  },

  /** The two largest units. */
  formatSecSortInfo(time: number): string {
    const seconds = Math.floor(time % 60);
    const minutes = Math.floor(time / 60) % 60;
    const hours = Math.floor(time / 3600) % 24;
    const days = Math.floor(time / 86_400);
    if (days > 0) return two(DAYS, days, HOURS, hours);
    if (hours > 0) return two(HOURS, hours, MINUTES, minutes);
    if (minutes > 0) return two(MINUTES, minutes, SECONDS, seconds, true);
    return LMgr.Targs(SECONDS, seconds);
  },

  /** When a march ends, or the seconds until then, which may be below 0. */
  getMarchLastSec(march: MarchData | null | undefined, asEnd = true): Time {
    if (!march) return 0;
    const { serverTime } = CGame.time;
    const gained = (march.SpeedUp ?? []).reduce((sum, [, seconds = 0]) => sum + seconds, 0);
    const duration = STAYING.includes(march.Type) ? march.ETime - march.STime : march.Sec;
    const left = duration - gained - Math.max(0, serverTime - march.STime);
    return asEnd ? serverTime + left : left;
  },

  /** The server has been open for more than a week; its first day counts. */
  IsOpeenServerWeek(): boolean {
    const { time } = CGame;
    const days =
      (time.getZeroTime(time.serverTime) - time.getZeroTime(time.serverOpenTime)) / CDefine.DAY_SEC;
    return days >= WEEK;
  },
};
