// How long something still lasts, as activities and auctions tell it.
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from './DateUtils';

const LEFT = 51206;

/** With days, hours, minutes and seconds. */
export function timeLeft(seconds: number, text: number | string = LEFT): string {
  const { endDay, endHour, endMinute, endSecond } = DateUtils.it().getFormatBySecond15(seconds);
  return LMgr.Targs(text, Number(endDay), endHour, endMinute, endSecond);
}
