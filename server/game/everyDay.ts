// What begins anew each day, for each player at his first request of the day.
import { dayOf } from './day';
import { kept, now, type Player } from './players';

/** True once a day for everything that has a name of its own; also on the very first day. */
export function isFirstToday(player: Player, what: string): boolean {
  const days = kept(player, 'days', (): Record<string, number> => ({}));
  const today = dayOf(now());
  if (days[what] === today) return false;
  days[what] = today;
  return true;
}

/** Claims are noted by their time. */
export const isToday = (time: number): boolean => time > 0 && dayOf(time) === dayOf(now());
