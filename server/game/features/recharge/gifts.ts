// Gifts for who pays for the first time, logs in, buys a pack with a hero or knows a code.
import type { ItemPair } from '#protocol/common';
import { AwardStatu } from '#protocol/records/activity';
import { type SHeroGiftObj, SHeroGiftState } from '#protocol/records/item';
import { RechType } from '#protocol/supplement/numbers';
import { giftCodes, rechargeTables } from '../../../../content/rules/recharge';
import type { Answers, Push } from '../../answers';
import { dayOf, secondsToMidnight } from '../../day';
import type { Done } from '../../deeds';
import { isFirstToday } from '../../everyDay';
import { kept, now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import { Refusal, sell } from '../../sales';

/**
 * Sells and pays out gifts that depend on days, purchases, sums or codes. What was bought or
 * claimed is kept on the player; a claim checks that state, moves it on and then gives the items,
 * so that a repeated request finds nothing due. `begin` sets up the packs and the older gift, and
 * `follow` opens the day's offer and counts a login once a day. The sales here change state and
 * tell the client, while `orders.ts` gives the award that belongs to the goods.
 */
const { Recharge2, RechargeGift, DayLogin, GrandLog, SHeroGift } = rechargeTables;

const DAY = 86_400;

// ---- the first recharge ----------------------------------------------------------------------------------------------------

sell(RechType.Recharge2, {
  refuses: ({ player }) => player.user.Recharge2.Time > 0 && Refusal.Bought,
  bring({ player: { user }, push }) {
    // One 0 for each row of the table; `claimFirst` pays a row while its entry is exactly 0.
    user.Recharge2 = { Time: now(), NTime: 0, State: 0, Gift: Recharge2.map(() => 0) };
    push('S2C_Recharge2Up', { Recharge2: user.Recharge2 });
  },
});

function claimFirst(player: Player, day: number, push: Push): ItemPair[] {
  const { Time, Gift = [] } = player.user.Recharge2;
  const row = Recharge2[day];
  // `day` counts from 0, so row 0 is due on the day of purchase itself. What was bought on day 100
  // has row 1 due on day 101, even if fewer than 24 hours have passed. Without a `Gift` array the
  // entry is undefined, not 0, and the claim is refused as well.
  if (!row || Time === 0 || Gift[day] !== 0 || dayOf(now()) < dayOf(Time) + day) return [];
  Gift[day] = 1;
  const gift = pairsOf([...row.Rewards, ...row.OtherRewards]);
  earn(player, gift, push);
  return gift;
}

// ---- logging in ------------------------------------------------------------------------------------------------------------

const dailyGift = ({ user: { DayLoginId, DayLoginBuyTime, DayLoginEndTime } }: Player) => ({
  DayLoginId,
  DayLoginBuyTime,
  DayLoginEndTime,
});

sell(RechType.DayLogin, {
  refuses({ player: { user }, index }) {
    // The end time is also the mark of a sale: `bring` sets it to 0, which closes the offer until
    // `follow` opens the next one.
    if (user.DayLoginEndTime <= now()) return Refusal.Over;
    return DayLogin.find(({ Id }) => Id === user.DayLoginId)?.RechIndex !== index && Refusal.Unknown;
  },
  /** It's sold once a day; the goods' own award comes with every purchase. */
  bring({ player, push }) {
    Object.assign(player.user, { DayLoginBuyTime: now(), DayLoginEndTime: 0 });
    push('S2C_NRechDayLogin', dailyGift(player));
  },
});

const loginDays = ({ user }: Player) => (user.GrandLogs.AwardList ??= []);

/** One more day's gift can be claimed. */
function countLogin(player: Player): void {
  const days = loginDays(player);
  // The length of the list is the number of login days so far, and days missed in between don't
  // matter. With 2 entries the next is day 3; past the last row of the table nothing is added.
  const next = days.length + 1;
  if (next <= GrandLog.length) days.push({ Day: next, Statu: AwardStatu.Claimable });
}

const tellLogins = (player: Player, push: Push): void =>
  push('S2C_SendGrandLog', { GrandLogs: player.user.GrandLogs, Day: loginDays(player).length });

// ---- packs with heroes -----------------------------------------------------------------------------------------------------

/** Days that they are offered, and until the second part comes. */
const OFFERED = 7;
/**
 * Counted from the claim of the first part, not from the purchase.
 */
const LATER = 3;

const packOf = ({ user }: Player, id: number): SHeroGiftObj | undefined =>
  user.SHeroGift.List?.find(({ CId }) => CId === id);

sell(RechType.SHeroGift, {
  refuses({ player, index }) {
    const pack = packOf(player, index);
    // This comes before the look at the time because `bringGoods` in `orders.ts` pays jade only
    // for `Bought`. A pack paid for a second time after its offer has ended must still give that
    // answer.
    if (pack && pack.State !== SHeroGiftState._0) return Refusal.Bought;
    return (!pack || pack.ETime <= now()) && Refusal.Over;
  },
  bring({ player, index, push }) {
    const pack = packOf(player, index);
    if (!pack) return;
    pack.State = SHeroGiftState._1;
    push('S2C_SHeroGiftObj', { Obj: pack });
  },
});

/** Of the part of a pack that is due; 1 is the first. */
function claimPack(player: Player, id: number, part: number): ItemPair[] {
  const pack = packOf(player, id);
  const row = SHeroGift.find(({ Id }) => Id === id);
  if (!pack || !row) return [];
  // A pack goes from `_0`, offered, to `_1`, bought, to `_2`, first part taken, to `_3`, both
  // taken. A claim moves it one step, so the parts come in order and once each.
  if (part === 1 && pack.State === SHeroGiftState._1) {
    Object.assign(pack, { State: SHeroGiftState._2, GTime: now() + LATER * DAY });
    return pairsOf(row.Rewards);
  }
  // At exactly `GTime` the second part is due.
  if (part !== 2 || pack.State !== SHeroGiftState._2 || pack.GTime > now()) return [];
  pack.State = SHeroGiftState._3;
  return pairsOf(row.OtherRewards);
}

// ---- beginning and following -----------------------------------------------------------------------------------------------

export function begin({ user }: Player): void {
  // Both fields are replaced outright, so a second call would offer the packs anew.
  user.RechargeGift = 1;
  user.SHeroGift = {
    List: SHeroGift.map(({ Id }) => ({
      CId: Id,
      State: SHeroGiftState._0,
      ETime: now() + OFFERED * DAY,
      GTime: 0,
    })),
  };
}

export function follow(player: Player, _: Done, push: Push): void {
  // Without this guard each deed would count as a login day and would open again an offer that was
  // bought today.
  if (!isFirstToday(player, 'gifts')) return;
  const { user } = player;
  // The rows take turns by day: with 7 rows, day 100 takes index 100 % 7 = 2. An empty table gives
  // no row, and the id becomes 0.
  user.DayLoginId = DayLogin[dayOf(now()) % DayLogin.length]?.Id ?? 0;
  user.DayLoginEndTime = now() + secondsToMidnight(now());
  push('S2C_NRechDayLogin', dailyGift(player));
  countLogin(player);
  tellLogins(player, push);
}

// ---- claims ----------------------------------------------------------------------------------------------------------------

const usedCodes = (player: Player): string[] => kept(player, 'giftCodes', () => []);

/** `Ret` of a code. */
const enum Code {
  Good = 1,
  Unknown = 2,
  Used = 3,
}

export const answers: Answers = {
  C2S_Recharge2Get(player, { Idx }, push) {
    const Items = claimFirst(player, Idx, push);
    // An empty list is how `claimFirst` says that nothing was due.
    return { Ret: Items.length > 0 ? 1 : 0, Idx, Items };
  },

  /** An older gift, for what was paid in all. */
  C2S_RechargeGift(player, _, push) {
    const { user } = player;
    const gift = RechargeGift.find(({ Id }) => Id === user.RechargeGift);
    // The sum isn't used up by a claim. If it covers two gifts, the client has to ask twice, and a
    // good answer already names the next gift.
    if (!gift || user.SumBaseMoney < gift.Money)
      return { Ret: 0, RechargeGift: user.RechargeGift, Award: [] };
    user.RechargeGift++;
    const Award = pairsOf(gift.Award);
    earn(player, Award, push);
    return { Ret: 1, RechargeGift: user.RechargeGift, Award };
  },

  /** One day after the other. */
  C2S_GrandLog(player, { Day }, push) {
    const { GrandLogs } = player.user;
    const day = loginDays(player).find((one) => one.Day === Day);
    // With `LastDay` 1 only day 2 can be claimed, even if day 3 is waiting too.
    if (day?.Statu !== AwardStatu.Claimable || Day !== GrandLogs.LastDay + 1) return { Ret: 0, Item: [] };
    day.Statu = AwardStatu.Claimed;
    GrandLogs.LastDay = Day;
    const Item = pairsOf(GrandLog.find(({ Id }) => Id === Day)?.Award);
    earn(player, Item, push);
    push.after('S2C_SendGrandLog', { GrandLogs, Day: loginDays(player).length });
    return { Ret: 1, Item };
  },

  C2S_SHeroGiftGet(player, { CId, Type }, push) {
    const Items = claimPack(player, CId, Type);
    const Obj = packOf(player, CId);
    earn(player, Items, push);
    if (Items.length > 0 && Obj) push('S2C_SHeroGiftObj', { Obj });
    return { Ret: Items.length > 0 ? 1 : 0, Items };
  },

  C2S_Activation(player, { Check }, push) {
    // Trimmed and put in capitals before it is looked up and remembered, so ' welcome ' and
    // 'WELCOME' are one code. The keys of the table have to be in capitals to be found.
    const code = Check.trim().toUpperCase();
    // Only the table's own keys count, as a plain lookup would also find what objects inherit.
    const gift = Object.hasOwn(giftCodes, code) ? giftCodes[code] : undefined;
    if (!gift) return { Ret: Code.Unknown, Award: [] };
    if (usedCodes(player).includes(code)) return { Ret: Code.Used, Award: [] };
    // This relies on `usedCodes` handing out the kept list itself and not a copy.
    usedCodes(player).push(code);
    const Award = pairsOf(gift);
    earn(player, Award, push);
    return { Ret: Code.Good, Award };
  },
};
