// What is paid for arrives, once; what can't be had isn't sold.
import { afterEach, expect, test, vi } from 'vitest';
import type { ItemPair } from '#protocol/common';
import { AwardStatu } from '#protocol/records/activity';
import { TokenType } from '#protocol/records/item';
import { MailFlag } from '#protocol/records/mail';
import type { UserData } from '#protocol/records/player';
import { sampleTokens } from '#protocol/samples/user';
import { rechargeTables } from '../../../../content/rules/recharge';
import { Refusal } from '../../sales';
import { playWith } from '../../testing';
import * as mail from '../mail';
import * as cards from './cards';
import * as dayRecharge from './dayRecharge';
import * as gifts from './gifts';
import * as orders from './orders';
import * as vip from './vip';

/**
 * Plays whole purchases against the recharge modules and the mail, with a clock that the tests
 * move. `play` starts a game without jade or goods and adds `buy`, `jade` and `nextDay`; `buy`
 * orders and pays at once, while tests of late payments call `orders.deliver` themselves. Many
 * results are gathered in array literals, which are evaluated from left to right, so the order of
 * the entries is the order of play. `NOON` is 04:00 UTC on 3 June 2024, as `Date.UTC` counts
 * months from 0.
 */
const NOON = Date.UTC(2024, 5, 3, 4);
/**
 * In milliseconds, as `Date` counts, while the server's own times are in seconds.
 */
const DAY = 86_400_000;
const JADE = 420_001;

// `play` sets the system time; this gives the real clock back, so that no date is left over for
// the next test.
afterEach(() => void vi.useRealTimers());

function play(changes: Partial<UserData> = {}) {
  vi.setSystemTime(NOON);
  // Jade starts at 0 so that a total shows what the test has brought in. `changes` is spread last
  // and wins over these defaults.
  const game = playWith([orders, cards, dayRecharge, gifts, mail, vip], {
    Tokens: sampleTokens({ [TokenType.Cash]: 0 }),
    Bags: {},
    ...changes,
  });
  return {
    ...game,
    /** `Ret` of the order; a good one is paid at once. */
    buy(id: number, picked: ItemPair[] = []): number {
      const { Ret, OrderId } = game.ask('C2S_Order', { ConfId: id, Ext: {}, NeedItem: picked });
      // The same order is delivered twice and the second time must give `false`, so each good
      // purchase also checks that an order pays once.
      if (Ret === 1)
        expect([OrderId, OrderId].map((order) => orders.deliver(String(order)))).toEqual([true, false]);
      return Number(Ret);
    },
    jade: (): number => game.user.Tokens[TokenType.Cash] ?? 0,
    // Parts of a day are allowed. The clock moves first, and then an unrelated deed is reported,
    // so that the `follow` functions see the new day.
    nextDay: (days = 1) => {
      vi.setSystemTime(Date.now() + days * DAY);
      game.did('C2S_ShopList', {}, {});
    },
  };
}

test('jade and experience are those of the row, also when the payment is told twice', () => {
  const { buy, jade, user } = play({ Vip: 0, VipExp: 0, SumBaseMoney: 0 });
  // The row gives 300 jade, doubled to 600 at the first purchase. Its price of 30 brings 300
  // experience.
  expect([buy(2), buy(999_999), jade(), user.VipExp, user.SumBaseMoney]).toEqual([
    ...[1, Refusal.Unknown],
    ...[600, 300, 30],
  ]);
  // The second purchase isn't doubled: 600 + 300 = 900.
  expect([buy(2), jade()]).toEqual([1, 900]);
});

test('what a minor has spent counts until the month is over', () => {
  const { ask, buy, nextDay } = play();
  const spent = () => ask('C2S_MonthSumMoney', {}).Money;
  // The two prices are 30 and 6, together 36.
  expect([buy(2), buy(1), spent()]).toEqual([1, 1, 36]);
  // 27 days after 3 June is 30 June, still the same month; one day more is 1 July, and the sum
  // starts from 0.
  nextDay(27);
  expect(spent()).toBe(36);
  nextDay();
  expect([spent(), buy(1), spent()]).toEqual([0, 1, 6]);
});

test("the day's free gift is there once, and doesn't come by itself", () => {
  const { ask, jade, nextDay } = play();
  const claim = () => ask('C2S_DayRecharge', { ActivitySwitchId: '1006', AwardID: 10_061 })?.Ret;
  expect([claim(), claim(), jade()]).toEqual([1, 0, 10]);
  // Two days go by, so the gift of the day between is left unclaimed. Jade stays at 10, because
  // `renew` doesn't pay out free gifts.
  nextDay();
  nextDay();
  expect([jade(), claim(), jade()]).toEqual([10, 1, 20]);
});

test('a card gives its gift each day until it ends, and is sold again then', () => {
  const { buy, ask, nextDay, jade, user } = play();
  const claim = () => ask('C2S_PriDay', { RechargeType: 3 })?.Ret;
  expect([claim(), buy(3001), buy(3001), claim(), claim(), jade()]).toEqual([0, 1, Refusal.Bought, 1, 0, 30]);
  nextDay();
  expect([claim(), jade()]).toEqual([1, 60]);
  // 1 + 5.9 = 6.9 days since the purchase, so the week card still runs. The 0.1 that follows makes
  // exactly 7, and there it is over: `follow` sets its time to 0 and it can be bought again.
  nextDay(5.9);
  expect(claim()).toBe(1);
  nextDay(0.1);
  expect([user.WeekTime, claim(), buy(3001)]).toEqual([0, 0, 1]);
});

test('cards that are paid for twice, since the first payment came late, run twice as long', () => {
  const { ask, user } = play();
  const choice: ItemPair[] = [
    [100013, 5],
    [130004, 1],
    [120004, 3],
  ];
  const order = (id: number, picked: ItemPair[] = []): string =>
    String(ask('C2S_Order', { ConfId: id, Ext: {}, NeedItem: picked }).OrderId);
  // Two orders for each card, all made before the first payment, since a card that runs would have
  // its second order refused.
  const twice = [3001, 4001, 6001].flatMap((id) => [1, 2].map(() => order(id, id === 6001 ? choice : [])));
  // The end times are in seconds and are brought to milliseconds before `NOON` is taken away.
  const daysLeft = () =>
    [user.WeekTime, user.MonthTime, user.WeekSTime].map((end) => (end * 1000 - NOON) / DAY);
  twice.forEach((id, i) => {
    orders.deliver(id);
    // What was taken today isn't due again.
    if (i === 0) expect(ask('C2S_PriDay', { RechargeType: 3 })?.Ret).toBe(1);
  });
  // Twice 7, twice 30 and twice 7 days. The last claim gives 0 because the second payment left the
  // mark of today's gift as it was.
  expect([daysLeft(), ask('C2S_PriDay', { RechargeType: 3 })?.Ret]).toEqual([[14, 60, 14], 0]);
});

// The last column is the jade that `jadeFor` works out from the price of the row.
test.each([
  ['the fund', 7001, 680],
  ['the fund abroad', 7101, 606],
  ['the card for life', 5001, 980],
  ['a pack with a hero', 11_001, 680],
  ['the gift of a level', 2001, 60],
])('%s can be had only once: paid for again it brings its worth in jade', (_, ConfId, worth) => {
  // A life card that runs or a fund already bought would have even the first order refused, so
  // both times are cleared.
  const { ask, jade } = play({ Vip: 1, LifeTime: 0, GrowFundTime: 0 });
  // Both orders are made before either is paid; once the first has been delivered, the second
  // would be refused.
  const [first, second] = [1, 2].map(() =>
    String(ask('C2S_Order', { ConfId, Ext: {}, NeedItem: [] }).OrderId),
  );
  const paid = (order = '') => {
    orders.deliver(order);
    // Read after the delivery, so that jade from the goods themselves doesn't count, but only what
    // the mail brings: nothing for the first payment, the worth for the second.
    const before = jade();
    ask('C2S_MailGetByFlag', { Flag: MailFlag.SYS });
    return jade() - before;
  };
  expect([paid(first), paid(second)]).toEqual([0, worth]);
});

test('the card for life brings a second team of smiths', () => {
  const { buy, user } = play({ LifeTime: 0 });
  expect(user.College.MaxNum).toBe(1);
  // The limit goes up with the delivery itself, through the card's `tell`; no claim is needed.
  expect([buy(5001), user.College.MaxNum]).toEqual([1, 2]);
});

test('the card of choice takes what its places allow, and nothing else', () => {
  const { buy, ask, nextDay, user } = play();
  const plain: ItemPair[] = [
    [100013, 5],
    [130004, 1],
    [120004, 3],
  ];
  // Refused in turn: no picks, two instead of three, a wrong amount, an item that isn't on the
  // first shelf, and three picks for a card that takes four.
  expect([
    buy(6001),
    buy(6001, plain.slice(1)),
    buy(6001, [[100013, 500], ...plain.slice(1)]),
    buy(6001, [[110020, 1], ...plain.slice(1)]),
    buy(6002, plain),
  ]).toEqual(Array(5).fill(Refusal.ChooseFirst));
  // Tier 2 has 3 + 2 - 1 = 4 places, and the fourth pick comes from `Award2`.
  expect(buy(6002, [...plain, [110019, 1]])).toBe(1);
  const claim = () => ask('C2S_WeekSAwardDay', {})?.Ret;
  // The second claim gives 2, for already taken today. The smaller card is refused while the
  // larger one runs, since both keep their time in `WeekSTime`.
  expect([claim(), claim(), buy(6001, plain)]).toEqual([1, 2, Refusal.Bought]);
  nextDay();
  // 5 of the item on the first day and 5 on the next make 10.
  expect([
    claim(),
    Object.values(user.Bags).find(({ ProData }) => ProData[0] === 100013)?.ProData[1],
  ]).toEqual([1, 10]);
});

test('the fund pays each level once, when the city has it', () => {
  const { buy, ask, jade } = play({ MainLv: 4 });
  const claim = (GrowFund: number) => ask('C2S_GrowFund', { GrowFund })?.Ret;
  // Level 2 is refused before the fund is bought, 4 is paid once, and 5 is above the city's level.
  expect([claim(2), buy(7001), buy(7001), claim(4), claim(4), claim(5), jade()]).toEqual([
    ...[0, 1, Refusal.Bought],
    ...[1, 0, 0, 400],
  ]);
});

test('offers are claimed once; what is forgotten comes with the next round', () => {
  const { buy, ask, nextDay, jade, user } = play();
  const claim = (AwardID: number) => ask('C2S_DayRecharge', { ActivitySwitchId: '1002', AwardID })?.Ret;
  expect([claim(10_021), buy(20_001), buy(20_001), claim(10_021), claim(10_021), jade()]).toEqual([
    ...[0, 1, Refusal.Bought],
    ...[1, 0, 60],
  ]);
  // Bought and left unclaimed on purpose, to see it paid when the round changes.
  expect(buy(20_002)).toBe(1);
  nextDay();
  // The 60 claimed before and 120 from the forgotten offer make 180. The entry of the new round is
  // `Running`, so the offer can be bought again.
  expect([jade(), user.DayAward.DaRecList?.[1002]?.DayRechData?.[10_022]?.AwardStatu]).toEqual([
    180,
    AwardStatu.Running,
  ]);
});

test('the treasure bowl pays when the time to buy is over, and sells nothing then', () => {
  vi.setSystemTime(NOON);
  const { buy, ask, nextDay } = play();
  const phase = () => dayRecharge.runningActivities().find(({ Id }) => Id === '1009');
  // Rounds are laid out by the clock, so `NOON` may fall late in one. Days pass until the present
  // round began no more than a day ago, which leaves time to buy.
  while ((phase()?.OpenTime ?? 0) * 1000 < Date.now() - DAY) nextDay();
  const claim = () => ask('C2S_DayRecharge', { ActivitySwitchId: '1009', AwardID: 10_091 })?.Ret;
  expect([buy(20_009), claim()]).toEqual([1, 0]);
  // `phase` is worked out anew at each turn, and days pass until buying is over while the round
  // still goes on.
  while ((phase()?.CloseTime ?? 0) * 1000 > Date.now()) nextDay();
  expect([claim(), buy(20_010)]).toEqual([1, Refusal.Over]);
});

test('the days after the first recharge, and the days of logins, come one by one', () => {
  const { ask, buy, nextDay, did, user } = play();
  const first = (Idx: number) => ask('C2S_Recharge2Get', { Idx })?.Ret;
  // Nothing is due before the purchase. Afterwards row 0 is paid once, and row 1 has to wait for
  // the next day.
  expect([first(0), buy(8001), buy(8001), first(0), first(0), first(1)]).toEqual([
    0,
    1,
    Refusal.Bought,
    1,
    0,
    0,
  ]);
  const login = (Day: number) => ask('C2S_GrandLog', { Day })?.Ret;
  // `follow` in the gifts counts the day's login after a deed, and this deed stands for it.
  did('C2S_JoinGame', {}, {});
  expect([login(2), login(1), login(1)]).toEqual([0, 1, 0]);
  nextDay();
  // The next day opens row 1 but not row 2, and login day 2 can be claimed now that day 1 has
  // been.
  expect([first(1), first(2), login(2), user.GrandLogs.LastDay]).toEqual([1, 0, 1, 2]);
});

test('a pack with a hero pays twice: at once, and three days later', () => {
  const { ask, buy, nextDay, jade } = play();
  const claim = (Type: number) => ask('C2S_SHeroGiftGet', { CId: 1, Type })?.Ret;
  // The second part is refused both before the first has been taken and right after it, when its
  // three days have only begun.
  expect([claim(1), buy(11_001), buy(11_001), claim(2), claim(1), claim(2)]).toEqual([
    0,
    1,
    Refusal.Bought,
    0,
    1,
    0,
  ]);
  // Exactly three days after the first claim the time equals `GTime`, which is enough.
  nextDay(3);
  expect([claim(2), claim(2), jade()]).toEqual([1, 0, 680]);
});

test('VIP gifts: those of levels are for who has them, that of the day comes once', () => {
  const { ask, buy, nextDay, user } = play({ Vip: 2, VipExp: 100, VipDay: 0 });
  // At VIP 2 the gift of level 3 is too early, and that of level 2 is sold once and noted in
  // `VipAward`.
  expect([buy(2003), buy(2002), buy(2002), user.VipAward]).toEqual([
    Refusal.TooEarly,
    1,
    Refusal.Bought,
    [2],
  ]);
  const [day, experience] = [() => ask('C2S_VipDayAward', {})?.Ret, () => ask('C2S_LoginCountAward', {})];
  expect([day(), day(), experience()?.Ret, experience()?.Ret]).toEqual([1, 2, 1, 0]);
  nextDay();
  // `toMatchObject` compares just the fields named here, so the answer may hold others as well.
  expect([day(), experience()]).toMatchObject([
    1,
    { Today: [[120_005, 15]], Tomorrow: [[120_005, 20]], LoginCount: 2 },
  ]);
});

test('a code works once, however it is written', () => {
  const { ask, jade } = play();
  const redeem = (Check: string) => ask('C2S_Activation', { Check })?.Ret;
  // 'constructor' is a name that plain objects inherit, and it must count as unknown. The last two
  // spellings are the same code, so the 100 jade come once.
  expect([redeem('nonsense'), redeem('constructor'), redeem(' welcome '), redeem('WELCOME'), jade()]).toEqual(
    [2, 2, 1, 3, 100],
  );
});

test('every row that is sold has a price, and packs name rows that are there', () => {
  const { RechargeShop, SHeroGift } = rechargeTables;
  // Written as not greater than 0, so that a price that is missing or not a number is caught too.
  expect(RechargeShop.filter(({ UIMoney }) => !(UIMoney > 0))).toEqual([]);
  // Orders find their row by `Id`, and `RechArr` counts purchases by it, so two rows must not
  // share one.
  expect(new Set(RechargeShop.map(({ Id }) => Id)).size).toBe(RechargeShop.length);
  // Also fixes that there are two packs, each with jade as the one item of its second part.
  expect(SHeroGift.flatMap(({ OtherRewards }) => OtherRewards.map(([item]) => item))).toEqual([JADE, JADE]);
});
