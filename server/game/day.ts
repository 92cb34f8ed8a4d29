// The change of the day, in the servers' own zone: what a player may do once a day can be done again.
import type { Time } from '#protocol/common';
import type { UserData } from '#protocol/records/player';

const DAY = 86400;
const ZONE = 8 * 3600;

const DAILY_NUMBERS = [
  'GangRedCash',
  'GiftNum',
  'GodNum',
  'HuntingNum',
  'LastWorldChatNum',
  'MemberSkillCash',
  'MiningNum',
  'RedBagRNum',
  'WishNum',
] as const;

/** Days since 1970 at a moment. */
export function dayOf(time: Time): number {
  return Math.floor((time + ZONE) / DAY);
}

/** Weeks begin on Mondays; the first of all days was a Thursday. */
export const weekOf = (day: number): number => Math.floor((day + 3) / 7);

/** Months since the year 0. */
export function monthOf(time: Time): number {
  const date = new Date((time + ZONE) * 1000);
  return date.getUTCFullYear() * 12 + date.getUTCMonth();
}

/** Its first day is 1; each midnight the next one begins. */
export const serverDay = (opened: Time, time: Time): number => dayOf(time) - dayOf(opened) + 1;

/** Whole hours since the day has begun. */
export const hourOf = (time: Time): number => Math.floor(secondsInto(DAY, time) / 3600);

export const secondsToMidnight = (time: Time): number => DAY - secondsInto(DAY, time);

/** How long a span of whole days has run that comes again and again. */
export const secondsInto = (span: number, time: Time): number => (time + ZONE) % span;

export function beginDay(user: Required<UserData>): void {
  for (const name of DAILY_NUMBERS) user[name] = 0;
  for (const counter of Object.values(user.Reset)) Object.assign(counter, { Num: 0, Unum: 0, Bnum: 0 });
  const { MoveCity, MoveCityOne, MoveCityOneFlag, ...donationsAndRentals } = user.GangInfo;
  for (const name in donationsAndRentals) user.GangInfo[name as keyof typeof donationsAndRentals] = 0;
  for (const name in user.Visit) user.Visit[name as keyof typeof user.Visit] = 0;
  user.Expedition.FastNum = 0;
  user.ArmValGet.fill(0);
  user.WXShareList.fill(0);
  user.HuntingLs = [];
  user.LookAd = {};
  user.TotalDay++;
}
