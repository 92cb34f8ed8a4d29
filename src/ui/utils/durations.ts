// How long something still takes, in the language's own words.
import { LMgr } from '#core/language/LMgr';

const DAYS = 21765;
const HOURS = 21766;
const MINUTES = 21767;
const SECONDS = 21768;

const two = (first: number, amount: number, second: number, rest: number, always = false): string =>
  LMgr.Targs(first, amount) + (rest > 0 || always ? LMgr.Targs(second, rest) : '');

export const durations = {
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
};
