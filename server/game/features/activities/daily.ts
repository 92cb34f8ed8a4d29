// What players fetch again and again: gifts for being online and taxes; and gifts for features that have opened.
import { cashForLevy } from '#data/city/cash';
import type { ItemPair } from '#protocol/common';
import { BuildType } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { LEVIES_A_DAY, MINUTES_OF_A_LEVY } from '#protocol/supplement/numbers';
import { restTables } from '../../../../content/rules/rest';
import { TAX_BONUS } from '../../../../content/rules/vip';
import settings from '../../../../content/settings/limits/city.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { drawn } from '../../chance';
import { unitsOf } from '../../city/board';
import { building } from '../../city/rows';
import { dayOf } from '../../day';
import type { Done } from '../../deeds';
import { kept, now, type Player } from '../../players';
import { earn, itemOf, pairsOf, payCash } from '../../purse';
import { tables } from '../../tables';

// ---- the day, and the time online --------------------------------------------------------------------------------------

export function follow(player: Player, { name }: Done, push: Push): void {
  const { user } = player;
  const time = now();
  const last = kept(player, 'daily', () => ({ seen: time }));
  const isNewDay = dayOf(last.seen) !== dayOf(time);
  const isNewLine = name === 'C2S_JoinGame';
  if (isNewLine) user.OnlineSecs += Math.max(0, last.seen - user.OnlineStart);
  last.seen = time;
  if (isNewDay) {
    Object.assign(user, { OnlineSecs: 0, OnlineLs: {}, TaxTHit: 0 });
    push('S2C_NTax', { TaxLHit: user.TaxLHit, TaxTHit: user.TaxTHit });
  }
  if (!isNewDay && !isNewLine) return;
  user.OnlineStart = time;
  push('S2C_NOnline', { OnlineSecs: user.OnlineSecs, OnlineStart: time, OnlineLs: user.OnlineLs });
}

/** Seconds, today. */
export const playedToday = ({ user }: Player): number => user.OnlineSecs + now() - user.OnlineStart;

// ---- taxes -------------------------------------------------------------------------------------------------------------

const { Tax } = settings;

const LEVY = { free: Tax.Num, each: Tax.Cash, most: Tax.CostMaxNum };

/** By chance, as the settings weigh it; the highest one when luck has filled up. */
function multiplier({ user }: Player): number {
  if (++user.TaxLHit >= Tax.Luck) {
    user.TaxLHit = 0;
    return Tax.Bei.length;
  }
  return 1 + (drawn([...Tax.Bei.keys()], (i) => Tax.Bei[i] ?? 0) ?? 0);
}

function bestHouse(player: Player): number {
  const rows = Object.values(unitsOf(player)).map(({ CId }) => building(CId));
  return Math.max(0, ...rows.map((row) => (row?.Type === BuildType.House ? row.Value : 0)));
}

// ---- features that open ------------------------------------------------------------------------------------------------

const features = tables.FunOpen;

const hasLevelFor = ({ user }: Player, { MLevel, PLevel, Vip }: (typeof features)[number]): boolean =>
  user.MainLv >= MLevel && user.IdentityLv >= PLevel && user.Vip >= Vip;

/** What a new player has from the start isn't news. */
export function begin(player: Player): void {
  for (const row of features) if (hasLevelFor(player, row)) player.user.OpenFlag[row.Id] = 1;
}

export const answers: Answers = {
  C2S_OnlineAward(player, { AwardId }, push) {
    const { user } = player;
    const online = playedToday(player);
    const due = restTables.OnlineSecsAward.filter(
      ({ Id, Value }) => AwardId.includes(`${Id}`) && !user.OnlineLs[Id] && Value <= online,
    );
    for (const { Id } of due) user.OnlineLs[Id] = 1;
    const Award = due.flatMap(({ Reward }) => pairsOf(Reward));
    earn(player, Award, push);
    return { Ret: due.length > 0 ? 1 : 0, OnlineLs: user.OnlineLs, Award };
  },

  C2S_TaxOpen: ({ user: { TaxLHit, TaxTHit, Vip } }) => ({
    Ret: 1,
    TaxLHit,
    TaxTHit,
    AddF: Vip * TAX_BONUS,
  }),

  C2S_Tax(player, _, push) {
    const { user } = player;
    const AddF = user.Vip * TAX_BONUS;
    if (user.TaxTHit >= LEVIES_A_DAY || !payCash(player, cashForLevy(user.TaxTHit, LEVY), push))
      return { Ret: 0, Bei: 0, AddF, Gold: 0 };
    user.TaxTHit++;
    const Bei = multiplier(player);
    const Gold = Math.round(bestHouse(player) * MINUTES_OF_A_LEVY * (1 + AddF) * Bei);
    earn(player, [[itemOf(TokenType.Gold), Gold]], push);
    push('S2C_NTax', { TaxLHit: user.TaxLHit, TaxTHit: user.TaxTHit });
    return { Ret: 1, Bei, AddF, Gold };
  },

  C2S_FunOpenAward(player, { FunOpenId }, push) {
    const { user } = player;
    const row = features.find(({ Id }) => Id === FunOpenId);
    const isOpen = row && hasLevelFor(player, row);
    const Ret = isOpen && row.UIAward && !user.FunOpenAward.includes(FunOpenId) ? 1 : 0;
    if (Ret === 1) {
      user.FunOpenAward.push(FunOpenId);
      earn(player, JSON.parse(row?.UIAward ?? '[]') as ItemPair[], push);
    }
    return { Ret, FunOpenAward: user.FunOpenAward, FunOpenId };
  },
};
