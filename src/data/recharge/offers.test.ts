// Which offers the player sees, and what he can take.
import { beforeEach, expect, test } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { Flag, UserData } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { ActivityData } from '../activities/ActivityData';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { FirstRechargeData } from './FirstRechargeData';
import { GrandLoginData } from './GrandLoginData';
import { MakeWeekData } from './MakeWeekData';
import { WelfareMgr } from './WelfareMgr';

const DAY = 86_400;
const NOW = 1_700_013_600;
/** On the server's clock. */
const midnight = (): number => CGame.time.getZeroTime(NOW);

/**
 * Ids count up from `from`: the sums 100, 500 and 2000 with 20 become rows 20, 21 and 22. The
 * column is a parameter because the two kinds of offers keep their sum in different ones.
 */
const offers = (sums: number[], column: 'SumCash' | 'TJMoney', SwitchId: number, from: number) =>
  sums.map((sum, i) => ({ Id: from + i, SwitchId, [column]: sum, Reward: [[1, 1]] }));

/**
 * Builds the player's record for one switch, with ids counted as in `offers`. `states(10, 2, 0,
 * 1)` gives award 10 status 2, award 11 status 0 and award 12 status 1. In these tests 1 can be
 * claimed and 2 is done.
 */
const states = (from: number, ...list: number[]) => ({
  DaySumCash: 0,
  ReSetFlag: 0,
  OpenTime: 0,
  DayRechData: Object.fromEntries(
    list.map((AwardStatu, i) => [i, { AwardID: from + i, AwardStatu, AwardTime: 0 }]),
  ),
});

const login = (changes: Partial<UserData>): void => takeLogin(sampleUser(changes, NOW));

// Tables, stores and the clock are shared by the tests, so they are set anew before each one. The
// clock must stand at `NOW`, because the records below place their times around it.
beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.time.syncServerTime(NOW, NOW - 9 * DAY);
  useTables({
    ActivitySwitch: [
      { Id: 1, IsMain: 1, UIMaxType: 1, ActivityId: 1, UIMinType: 1 },
      { Id: 2, IsMain: 1, UIMaxType: 3, ActivityId: 2, UIMinType: 3 },
      { Id: 3, IsMain: 1, UIMaxType: 1, ActivityId: 3, UIMinType: 3 },
      { Id: 9, IsMain: 1, UIMaxType: 9, ActivityId: 9 },
    ],
    DayRecharge: [
      ...offers([3000, 10_000, 20_000], 'SumCash', 1, 10),
      ...offers([100, 500, 2000], 'TJMoney', 2, 20),
      ...offers([100], 'TJMoney', 3, 30),
    ],
    Recharge2: [{ Id: 0 }, { Id: 1 }, { Id: 2 }],
    growfundAward: [{ Id: 10 }, { Id: 20 }, { Id: 30 }, { Id: 40 }],
  });
});

const listed = (switchId: number): number[] =>
  App.P.getlimitRechargeData()
    .getAddRechargeData(switchId)
    .map(({ other }) => other.Id);

// The offer for 10,000 is still hidden at 4000 and there at 6000; the one for 20,000 is hidden at
// 6000 and there at 10,000.
test.each([
  [4000, [10]],
  [6000, [10, 11]],
  [10_000, [10, 11, 12]],
])('great sums appear once the player comes near: %i', (DaySumCash, ids) => {
  login({ DayAward: { DaRecList: { 1: { ...states(10, 0, 0, 0), DaySumCash } } } });
  expect(listed(1)).toEqual(ids);
});

// With nothing claimed, 300 spent leads to the offer of 500, and 3000 to the dearest, 2000. An
// award that waits, here 21, goes before the one that the spending would pick. Once all are done
// the list is empty, as it is for switch 3, whose only offer has status 2.
test.each([
  [[0, 0, 0], 300, [21]],
  [[0, 0, 0], 3000, [22]],
  [[0, 1, 0], 3000, [21]],
  [[2, 2, 2], 0, []],
])('one offer at a time: %j at %i', (list, SumMoney, ids) => {
  login({ SumMoney, DayAward: { DaRecList: { 2: states(20, ...list), 3: states(30, 2) } } });
  expect([listed(2), listed(3)]).toEqual([ids, []]);
});

test('what can be claimed comes first, what is done last', () => {
  login({ DayAward: { DaRecList: { 1: { ...states(10, 2, 0, 1), DaySumCash: 20_000 } } } });
  expect(listed(1)).toEqual([12, 11, 10]);
});

test('a treasure bowl pays only after buying has ended', () => {
  login({ DayAward: { DaRecList: { 9: states(90, 1, 1) } } });
  const bowl = (CloseTime: number) => {
    // `RewardTime` stays ahead of the clock in every case, so only `CloseTime` decides between the
    // results.
    const record = { Id: '9', ActivityType: 1, OpenTime: 0, CloseTime, RewardTime: NOW + 99 };
    ActivityData.it().setAllActivityData({ 9: record });
    return App.P.getlimitRechargeData().getDailyBuJiTypeRPData(1, 9, 9).redNum;
  };
  expect([bowl(NOW + 9), bowl(NOW - 9)]).toEqual([1, 2]);
  // Both awards have status 1, yet they don't count while buying is open. The single point seen
  // before came from the first sight, and clearing that leaves 0.
  ActivityData.it().firstSights[9] = false;
  expect(bowl(NOW + 9)).toBe(0);
});

// The ids of the fund's rows act as city levels. At level 30, row 30 is due while only 10 and 20
// are taken. Once it is taken too, row 40 is still out of reach, so there is no red point, but the
// fund isn't over until 40 is in the list.
test('the growth fund pays by the level of the city', () => {
  const fund = (GrowFundAward: number[]) => {
    login({ MainLv: 30, GrowFundTime: 5, GrowFundAward });
    const data = App.P.getlimitRechargeData();
    return [data.checkGrowRp(), data.growfundGetOver];
  };
  expect([fund([10, 20]), fund([10, 20, 30]), fund([10, 20, 30, 40])]).toEqual([
    [true, false],
    [false, false],
    [false, true],
  ]);
});

test('a gift a day follows the first recharge', () => {
  const gifts = FirstRechargeData.it();
  const claimable = () => [0, 1, 2].map((day) => gifts.IsCanGetReward(day));
  // The recharge lies 30 seconds before the server's midnight, so `NOW` already falls on the
  // second calendar day. Gifts 0 and 1 are due although a full day hasn't passed; gift 2 has to
  // wait.
  gifts.syncRechargeInfo({ Time: midnight() - 30, NTime: 0, State: 0, Gift: [0, 0] });
  expect(claimable()).toEqual([true, true, false]);
  gifts.syncGiftStatue(0);
  gifts.syncGiftStatue(1);
  // The list has no entry for the third day yet.
  expect([claimable(), gifts.IsCanShowIcon(), gifts.IsTodayGetReward()]).toEqual([
    [false, false, false],
    true,
    false,
  ]);
});

// Columns are the last day, the list, the expected next day and whether today has a gift. After
// day 3, status 1 on day 4 moves the result to 4. With day 4 at status 2 it stays at 3, and the
// waiting entry of day 2 doesn't change that. Day 7 has no successor.
test.each([
  [0, [], 1, true],
  [3, [{ Day: 4, Statu: 1 }], 4, true],
  [
    3,
    [
      { Day: 4, Statu: 2 },
      { Day: 2, Statu: 1 },
    ],
    3,
    false,
  ],
  [7, [], 7, false],
])('login gifts after day %i', (LastDay, AwardList, next, isToday) => {
  const gifts = GrandLoginData.it();
  gifts.initData({ LastDay, AwardList });
  expect([gifts.getLastRewardDay(), gifts.IsTodayHasReward()]).toEqual([next, isToday]);
});

// Exactly one flag is set in each call, so a getter that read another card's flag would show up in
// two of the three results.
test('each card has a gift of its own', () => {
  const [TAKEN, WAITS] = [0, 1] as const;
  const gifts = (week: Flag, month: Flag, life: Flag) => {
    login({
      WeekTime: NOW + DAY,
      WeekDayAward: week,
      MonthTime: NOW + DAY,
      MonthDayAward: month,
      LifeTime: NOW,
      LifeDayAward: life,
    });
    const cards = WelfareMgr.it();
    return [cards.WeekCardGetRP, cards.MonthCardGetRP, cards.LifeCardGetRP];
  };
  expect(gifts(WAITS, TAKEN, TAKEN)).toEqual([true, false, false]);
  expect(gifts(TAKEN, WAITS, TAKEN)).toEqual([false, true, false]);
  expect(gifts(TAKEN, TAKEN, WAITS)).toEqual([false, false, true]);
});

// `WeekSDayAward` holds the time of the last claim, not a flag. Five seconds after midnight counts
// as today and gives state 2; five seconds before it was yesterday, so the gift waits again with
// state 1. A card that has ended gives 0 and the index -1, whatever was claimed.
test('a weekly card pays once a server day until it ends', () => {
  const card = (WeekSTime: number, WeekSDayAward: number) => {
    login({
      WeekSTime,
      WeekSDayAward,
      WeekSAward: [
        [1, 1],
        [2, 1],
        [3, 1],
        [4, 1],
      ],
    });
    return [MakeWeekData.it().getMakeWeekGetState(), MakeWeekData.it().getCurTopUpIndex()];
  };
  expect([card(NOW + DAY, midnight() + 5), card(NOW + DAY, midnight() - 5), card(NOW - 1, 0)]).toEqual([
    [2, 2],
    [1, 2],
    [0, -1],
  ]);
});
