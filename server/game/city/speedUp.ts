// Time is bought with an item of a list in the settings, or with premium currency.
import { cashForTime } from '#data/city/cash';
import { WITH_CASH } from '#protocol/supplement/numbers';
import city from '../../../content/settings/limits/city.json' with { type: 'json' };
import research from '../../../content/settings/limits/research.json' with { type: 'json' };
import type { Push } from '../answers';
import type { Player } from '../players';
import { owned, pay, payCash } from '../purse';

const { Build, Hospital } = city;
const { College } = research;

type Items = readonly (readonly number[])[];

/** What the settings say of one kind of waiting: there, its price is that of a minute. */
const wait = (items: Items, cashPerMinute: number) => ({ items, secondsPerCash: 60 / cashPerMinute });

export const TRAINING = wait(Build.ArmFastItem, Build.ArmFastCash);
export const HEALING = wait(Hospital.FastItem, Hospital.FastCash);
export const RESEARCH = wait(College.ArmEnhanceFastItem, College.ArmEnhanceFastCash);

/** The seconds that the player has bought, at most all that are left; 0 when he couldn't pay. */
export function buyTime(
  player: Player,
  { Idx, Num, left }: { Idx: number; Num: number; left: number },
  { items, secondsPerCash }: ReturnType<typeof wait>,
  push: Push,
): number {
  if (left <= 0) return 0;
  if (Idx === WITH_CASH) return payCash(player, cashForTime(left, secondsPerCash), push) ? left : 0;
  const [item, seconds] = items[Idx] ?? [];
  if (!item || !seconds || !(Num > 0) || owned(player, item) < Num) return 0;
  return pay(player, [[item, Num]], push) ? Math.min(left, seconds * Num) : 0;
}
