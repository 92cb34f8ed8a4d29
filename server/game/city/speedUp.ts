// Time is bought with an item of a list in the settings, or with premium currency.
import settings from '../../../content/settings/limits/city.json' with { type: 'json' };
import type { Push } from '../answers';
import type { Player } from '../players';
import { owned, pay, payCash } from '../purse';

type Items = readonly (readonly number[])[];

/** What the settings say of one kind of waiting. `perCash` is reckoned a minute. */
export const TRAINING = { items: settings.Build.ArmFastItem, perCash: settings.Build.ArmFastCash };
export const HEALING = { items: settings.Hospital.FastItem, perCash: settings.Hospital.FastCash };

const MINUTE = 60;
/** Instead of an item's place in its list. */
const CASH = -1;

/** The seconds that the player has bought, at most all that are left; 0 when he couldn't pay. */
export function buyTime(
  player: Player,
  { Idx, Num, left }: { Idx: number; Num: number; left: number },
  { items, perCash }: { items: Items; perCash: number },
  push: Push,
): number {
  if (left <= 0) return 0;
  if (Idx === CASH) return payCash(player, Math.ceil((left * perCash) / MINUTE), push) ? left : 0;
  const [item, seconds] = items[Idx] ?? [];
  if (!item || !seconds || !(Num > 0) || owned(player, item) < Num) return 0;
  return pay(player, [[item, Num]], push) ? Math.min(left, seconds * Num) : 0;
}
