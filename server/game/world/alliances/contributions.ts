// What members have given to their alliance: today, this week, and all in all.
import { dayOf, hourOf, weekOf } from '../../day';
import { kept, now, type Player } from '../../players';

/** Honour that the alliance gives for each help. */
export const THANKS_FOR_HELP = 50;

const WEEK = 7;

interface Given {
  day: number;
  today: number;
  week: number;
  thisWeek: number;
  total: number;
}

export function givenBy(player: Player): Given {
  const day = dayOf(now());
  const given = kept(
    player,
    'givenToAlliance',
    (): Given => ({ day, today: 0, week: weekOf(day), thisWeek: 0, total: 0 }),
  );
  if (given.day !== day) Object.assign(given, { day, today: 0 });
  if (given.week !== weekOf(day)) Object.assign(given, { week: weekOf(day), thisWeek: 0 });
  return given;
}

export function noteGift(player: Player, points: number): void {
  const given = givenBy(player);
  for (const span of ['today', 'thisWeek', 'total'] as const) given[span] += points;
}

/** Rulers whom nobody plays give a little every hour. */
export function givenByRuler(id: number): Pick<Given, 'today' | 'thisWeek' | 'total'> {
  const day = dayOf(now());
  const aDay = 40 + (id % 9) * 15;
  const today = Math.floor((aDay * hourOf(now())) / 24);
  return { today, thisWeek: today + aDay * ((day + 3) % WEEK), total: today + aDay * (30 + (id % 50)) };
}
