// Cards that bring something each day, and the fund that grows with the city.
import type { Flag, ItemPair } from '#protocol/common';
import { MOST_SMITHS, RechType, FuncUnlock as Switch } from '#protocol/supplement/numbers';
import { rechargeTables } from '../../../../content/rules/recharge';
import type { Answers, Push } from '../../answers';
import type { Done } from '../../deeds';
import { isFirstToday, isToday } from '../../everyDay';
import { now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import { Refusal, sell } from '../../sales';

/**
 * Sells the cards and the fund, renews the daily gifts and answers the claims. The state lies in
 * the player's `user` record: a card's time field holds the second at which it ends, while
 * `GrowFundTime` holds the moment of purchase. `sell` registers the `refuses` and `bring` that
 * `orders.ts` calls for an order and its payment; `follow` ends and renews the cards after deeds.
 * The claims in `answers` check the same fields, mark them as taken and then call `earn`. The
 * `tell` functions send the changed fields to the client.
 */
const { Privileges, growfundAward, MakeWeek } = rechargeTables;

const DAY = 86_400;
/** Lasts longer than any player. */
const FOR_LIFE = 36_500 * DAY;

const WAITS: Flag = 1;
/** 1 waits, 2 is taken, 0 without a card. */
const TAKEN = 2 as Flag;

// ---- week, month and life --------------------------------------------------------------------------------------------------

interface Card {
  days: number;
  time: 'WeekTime' | 'MonthTime' | 'LifeTime';
  gift: 'WeekDayAward' | 'MonthDayAward' | 'LifeDayAward';
  tell(player: Player, push: Push): void;
}

const CARDS: { readonly [Type in RechType]?: Card } = {
  [RechType.Week]: {
    days: 7 * DAY,
    time: 'WeekTime',
    gift: 'WeekDayAward',
    tell({ user }, push) {
      const { WeekTime, WeekDayAward, FuncUnlock } = user;
      // Worked out from the end time at each telling, so the switch goes back to 0 once `follow`
      // has set `WeekTime` to 0.
      FuncUnlock[Switch.AutoMonster] = WeekTime > now() ? 1 : 0;
      push('S2C_FuncUnlock', { FuncUnlock });
      push('S2C_WeekTime', { WeekTime, WeekDayAward });
    },
  },
  [RechType.Month]: {
    days: 30 * DAY,
    time: 'MonthTime',
    gift: 'MonthDayAward',
    tell: ({ user: { MonthTime, MonthDayAward } }, push) =>
      push('S2C_NMonthTime', { MonthTime, MonthDayAward }),
  },
  [RechType.Life]: {
    days: FOR_LIFE,
    time: 'LifeTime',
    gift: 'LifeDayAward',
    tell({ user }, push) {
      const { LifeTime, LifeDayAward, College } = user;
      // The limit is raised here and not lowered again: an ended card is told with `LifeTime` 0
      // and changes nothing.
      if (LifeTime > 0 && College.MaxNum < MOST_SMITHS) {
        College.MaxNum = MOST_SMITHS;
        push('S2C_CollegeMaxNum', { MaxNum: MOST_SMITHS });
      }
      push('S2C_NLifeTime', { LifeTime, LifeDayAward });
    },
  },
};

/**
 * The end second itself no longer counts: a card whose time equals `now()` is over.
 */
const runs = ({ user }: Player, { time }: Card): boolean => user[time] > now();

for (const [type, card] of Object.entries(CARDS)) {
  // `Object.entries` gives the keys as strings, so the type is turned back into a number.
  sell(Number(type), {
    refuses: ({ player }) => runs(player, card) && Refusal.Bought,
    comesAgain: card.days < FOR_LIFE,
    /** Two payments may have been under way at once: the second one adds to what still runs. */
    bring({ player, push }) {
      const { user } = player;
      // A lapsed card starts from now with a gift due. One that still runs keeps both fields: a
      // gift taken today stays taken, and a week card with 3 days left then ends in 3 + 7 = 10
      // days.
      if (!runs(player, card)) Object.assign(user, { [card.time]: now(), [card.gift]: WAITS });
      user[card.time] += card.days;
      card.tell(player, push);
    },
  });
}

/** Each morning the gifts wait again; cards that have ended are gone at once, so that they can be had anew. */
export function follow(player: Player, _: Done, push: Push): void {
  const isMorning = isFirstToday(player, 'cards');
  for (const card of Object.values(CARDS)) {
    // Zero means no card. Without this line it would count as over and be told again after every
    // deed.
    if (player.user[card.time] === 0) continue;
    const isOver = !runs(player, card);
    if (isOver) Object.assign(player.user, { [card.time]: 0, [card.gift]: 0 });
    else if (isMorning) player.user[card.gift] = WAITS;
    if (isOver || isMorning) card.tell(player, push);
  }
}

// ---- the card whose rewards are chosen ---------------------------------------------------------------------------------------

const PLAIN = 3;

/** As many as the card has places, each from its own shelf, none twice. */
function mayPick(tier: number, picked: readonly ItemPair[]): boolean {
  const isOn = (shelf: 'Award1' | 'Award2' | 'Award3', [item, amount]: ItemPair): boolean =>
    MakeWeek.some((row) => pairsOf(row[shelf]).some(([id, each]) => id === item && each === amount));
  // Tier 1 needs 3 + 1 - 1 = 3 picks, tier 2 needs 4. The set holds item ids without amounts, so
  // the same item in two amounts is a duplicate too.
  if (picked.length !== PLAIN + tier - 1 || new Set(picked.map(([item]) => item)).size < picked.length)
    return false;
  // Places count from 0: 0 to 2 are looked up in `Award1`, 3 in `Award2`, later ones in `Award3`.
  return picked.every((pair, place) =>
    isOn(place < PLAIN ? 'Award1' : place === PLAIN ? 'Award2' : 'Award3', pair),
  );
}

const tellWeek = ({ user: { WeekSTime, WeekSAward, WeekSDayAward } }: Player, push: Push): void =>
  push('S2C_NWeekSTime', { WeekSTime, WeekSAward, WeekSDayAward });

sell(RechType.WeekS, {
  refuses({ player, index, picked }) {
    if (player.user.WeekSTime > now()) return Refusal.Bought;
    return !mayPick(index, picked) && Refusal.ChooseFirst;
  },
  comesAgain: true,
  /** Paid for twice, the card with more gifts runs for both weeks. */
  bring({ player: { user }, player, picked, push }) {
    if (user.WeekSTime <= now()) Object.assign(user, { WeekSTime: now(), WeekSAward: [], WeekSDayAward: 0 });
    // With picks of equal length the later choice wins. If three gifts run and four were picked,
    // the four take over; the other way round the four stay.
    if (picked.length >= user.WeekSAward.length) user.WeekSAward = [...picked];
    user.WeekSTime += 7 * DAY;
    tellWeek(player, push);
  },
});

// ---- the fund --------------------------------------------------------------------------------------------------------------

const tellFund = ({ user: { GrowFundTime, GrowFundAward } }: Player, push: Push): void =>
  push('S2C_GrowFundTime', { GrowFundTime, GrowFundAward });

sell(RechType.GrowFund, {
  // There is no comparison with the clock, as the fund doesn't run out.
  refuses: ({ player }) => player.user.GrowFundTime > 0 && Refusal.Bought,
  bring({ player, push }) {
    player.user.GrowFundTime = now();
    tellFund(player, push);
  },
});

export const answers: Answers = {
  C2S_PriDay(player, { RechargeType }, push) {
    const card = CARDS[RechargeType];
    const gift = Privileges.find(({ Id }) => Id === RechargeType);
    if (!card || !gift || !runs(player, card) || player.user[card.gift] !== WAITS)
      return { Ret: 0, RechargeType };
    player.user[card.gift] = TAKEN;
    earn(player, pairsOf(gift.Gift), push);
    card.tell(player, push);
    return { Ret: 1, RechargeType };
  },

  C2S_WeekSAwardDay(player, _, push) {
    const { user } = player;
    if (user.WeekSTime <= now()) return { Ret: 0 };
    // The field holds the time of the last claim, not a flag, so `follow` has nothing to reset for
    // this card.
    if (isToday(user.WeekSDayAward)) return { Ret: 2 };
    user.WeekSDayAward = now();
    earn(player, user.WeekSAward, push);
    tellWeek(player, push);
    return { Ret: 1 };
  },

  C2S_GrowFund(player, { GrowFund }, push) {
    const { user } = player;
    const row = growfundAward.find(({ Id }) => Id === GrowFund);
    // `GrowFundAward` lists the levels already paid. They needn't be claimed in order: a city of
    // level 4 can claim 4 before 2, but not 5.
    const isDue = user.GrowFundTime > 0 && user.MainLv >= GrowFund && !user.GrowFundAward.includes(GrowFund);
    if (!row || !isDue) return { Ret: 0, GrowId: GrowFund };
    user.GrowFundAward.push(GrowFund);
    earn(player, pairsOf(row.Reward), push);
    tellFund(player, push);
    return { Ret: 1, GrowId: GrowFund };
  },
};
