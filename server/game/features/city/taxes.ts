// Taxes, which the hall levies a few times a day.
import { cashForLevy } from '#data/city/cash';
import { BuildType } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { LEVIES_A_DAY, MINUTES_OF_A_LEVY } from '#protocol/supplement/numbers';
import { TAX_BONUS } from '../../../../content/rules/vip';
import settings from '../../../../content/settings/limits/city.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { drawn } from '../../chance';
import { unitsOf } from '../../city/board';
import { building } from '../../city/rows';
import { isFirstToday } from '../../everyDay';
import type { Player } from '../../players';
import { earn, itemOf, payCash } from '../../purse';

const { Tax } = settings;

/**
 * What cashForLevy needs to price a levy, given how many were made today.
 */
const LEVY = { free: Tax.Num, each: Tax.Cash, most: Tax.CostMaxNum };

/** By chance, as the settings weigh it; the highest one when luck has filled up. */
function multiplier({ user }: Player): number {
  // The count of luck goes up with each levy and is emptied only when it fills, not when the
  // highest multiplier is drawn by chance. Multipliers run from 1 to the length of Tax.Bei, and
  // entry i is the weight of multiplier i + 1. Should nothing be drawn, it is 1.
  if (++user.TaxLHit >= Tax.Luck) {
    user.TaxLHit = 0;
    return Tax.Bei.length;
  }
  return 1 + (drawn([...Tax.Bei.keys()], (i) => Tax.Bei[i] ?? 0) ?? 0);
}

/**
 * Taxes go by the one house with the highest value, not by the sum. The leading 0 covers a city
 * without houses, where Math.max of nothing would be -Infinity.
 */
function bestHouse(player: Player): number {
  const rows = Object.values(unitsOf(player)).map(({ CId }) => building(CId));
  return Math.max(0, ...rows.map((row) => (row?.Type === BuildType.House ? row.Value : 0)));
}

export function newDay(player: Player, push: Push): void {
  const { user } = player;
  if (!isFirstToday(player, 'taxes')) return;
  // Only the day's count starts over; luck is carried into the new day.
  user.TaxTHit = 0;
  push('S2C_NTax', { TaxLHit: user.TaxLHit, TaxTHit: 0 });
}

export const answers: Answers = {
  C2S_TaxOpen: ({ user: { TaxLHit, TaxTHit, Vip } }) => ({
    Ret: 1,
    TaxLHit,
    TaxTHit,
    AddF: Vip * TAX_BONUS,
  }),

  C2S_Tax(player, _, push) {
    const { user } = player;
    const AddF = user.Vip * TAX_BONUS;
    // The price goes by the levies made before this one, so the first is priced at 0. A full day
    // is refused before any cash is taken.
    if (user.TaxTHit >= LEVIES_A_DAY || !payCash(player, cashForLevy(user.TaxTHit, LEVY), push))
      return { Ret: 0, Bei: 0, AddF, Gold: 0 };
    user.TaxTHit++;
    const Bei = multiplier(player);
    // A best house of 100, a bonus of 0.2 and a multiplier of 2 give 240 times the minutes of a
    // levy.
    const Gold = Math.round(bestHouse(player) * MINUTES_OF_A_LEVY * (1 + AddF) * Bei);
    earn(player, [[itemOf(TokenType.Gold), Gold]], push);
    push('S2C_NTax', { TaxLHit: user.TaxLHit, TaxTHit: user.TaxTHit });
    return { Ret: 1, Bei, AddF, Gold };
  },
};
