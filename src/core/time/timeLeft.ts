// How long something still lasts, as activities and auctions tell it.
import { LMgr } from '#core/language/LMgr';
import type { TextKey } from '#ui/bindings/texts';
import { DateUtils } from './DateUtils';

const LEFT = 51206;
/** "{0} left" */
const LEFT_TODAY = 'time.left';

/** With hours, minutes and seconds, and the days if there are any; a text of one's own always has all four. */
export function timeLeft(seconds: number, text: TextKey = LEFT): string {
  const { endDay, endHour, endMinute, endSecond } = DateUtils.it().getFormatBySecond15(seconds);
  if (Number(text) === LEFT && Number(endDay) === 0)
    return LMgr.Targs(LEFT_TODAY, [endHour, endMinute, endSecond].join(':'));
  return LMgr.Targs(text, Number(endDay), endHour, endMinute, endSecond);
}
