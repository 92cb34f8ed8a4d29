// Calendar fields in the game's time zone, whatever the device's own: UTC+8, or UTC+2 on three channels.
import { identity } from '../channel/identity';

const HOUR = 3_600_000;

export const zoneOffset = (): number => (identity.isEuropean() ? 2 : 8) * HOUR;

/** A date whose UTC fields show the wall clock of the game's zone. */
export const zoneDate = (ms: number): Date => new Date(ms + zoneOffset());

export const twoDigits = (n: number): string => String(n).padStart(2, '0');

/** Each token counts once: yyyy, mm (month), dd, HH, MM (minute), SS, sss (milliseconds). */
export function formatServerTime(ms: number, pattern = 'yyyy-mm-dd HH:MM:SS'): string {
  const date = zoneDate(ms);
  return pattern
    .replace('yyyy', String(date.getUTCFullYear()))
    .replace('mm', twoDigits(date.getUTCMonth() + 1))
    .replace('dd', twoDigits(date.getUTCDate()))
    .replace('HH', twoDigits(date.getUTCHours()))
    .replace('MM', twoDigits(date.getUTCMinutes()))
    .replace('SS', twoDigits(date.getUTCSeconds()))
    .replace('sss', String(date.getUTCMilliseconds()).padStart(3, '0'));
}
