// How long something still lasts, as activities and auctions tell it.
import { LMgr } from '#core/language/LMgr';
import type { TextKey } from '#ui/bindings/texts';
import { DateUtils } from './DateUtils';

const LEFT = 51206;

/** In days, hours, minutes and seconds: a text of one's own has places for all four. */
export function timeLeft(seconds: number, text: TextKey = LEFT): string {
  const { endDay, endHour, endMinute, endSecond } = DateUtils.it().getFormatBySecond15(seconds);
  return LMgr.Targs(text, Number(endDay), endHour, endMinute, endSecond);
}
