// From the first day to the last, as activities tell it.
import type { Time } from '#protocol/index';
import { DateUtils } from './DateUtils';

export const periodOf = (from: Time, to: Time): string =>
  [from, to].map((time) => DateUtils.it().getChannelTime(Number(time))).join(' – ');
