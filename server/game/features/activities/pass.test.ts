// The king's manual: tasks and jade bring levels, levels bring rewards, each once.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { RechType } from '#protocol/supplement/numbers';
import { saleOf } from '../../sales';
import { playWith } from '../../testing';
import * as calendar from './calendar';
import * as goals from './goals';
import * as pass from './pass';

/**
 * Plays the manual through requests on a clock that stands still, and checks levels, rewards,
 * prices and daily tasks by what comes back and by what is left of the jade. `play` sets up a game
 * and gives short names to the requests, which the tests chain in arrays: their entries run from
 * left to right, so the order matters.
 */
const SwitchId = '2601';
const DAY = 86_400_000;
/**
 * `Date.UTC` counts months from 0.
 */
const MONDAY = Date.UTC(2024, 5, 3, 4);

beforeEach(() => void vi.setSystemTime(MONDAY));
afterEach(() => void vi.useRealTimers());

function play(jade = 10_000) {
  const game = playWith([calendar, goals, pass], { ActivityCommMap: {} });
  game.user.Tokens[TokenType.Cash] = jade;
  calendar.renew(game.player);
  // Read anew at each call, so the helpers below see the state after the latest request.
  const progress = () => game.user.ActivityCommMap[38]?.List?.[2601] ?? { Id: '' };
  return {
    ...game,
    progress,
    values: () => progress().InNode?.InV,
    // Tells the tasks of the day from the lasting ones, such as 260112, by their ids.
    daily: () => Object.keys(progress().Datas ?? {}).filter((id) => Number(id) > 260_115),
    buy: (Flag: 0 | 1, Num: number) => game.ask('C2S_ForbesBuy', { Flag, SwitchId, Num })?.Ret,
    take: (Flag: number, AwardLev: number) => game.ask('C2S_ForbesAward', { Flag, SwitchId, AwardLev })?.Ret,
  };
}

test('levels cost jade, the first of a day less', () => {
  const { buy, values, user } = play(701);
  expect([buy(0, 11), buy(0, -1), buy(1, 5)]).toEqual([0, 0, 0]);
  expect(buy(0, 3)).toBe(1);
  // Three levels took 201, or 67 each. The refused requests before didn't use up the discount.
  expect([values()?.[0], user.Tokens[TokenType.Cash]]).toEqual([3, 500]);
  // Now a level costs 100: six are too dear for 500, and five take all of it.
  expect([buy(0, 6), buy(0, 5), user.Tokens[TokenType.Cash]]).toEqual([0, 1, 0]);
});

test('levels are sold as long as their rewards can be claimed', () => {
  const { buy, take, player } = play();
  calendar.setCalendar(player, 6.9);
  expect([buy(0, 1), take(0, 1)]).toEqual([1, 1]);
});

test('each level pays once; golden rewards are for who has bought them', () => {
  const { buy, take, player, push } = play();
  buy(0, 5);
  expect([take(0, 2), take(0, 2), take(0, 6), take(1, 2)]).toEqual([1, 0, 0, 0]);
  const sale = saleOf(RechType.GJJB);
  expect(sale?.refuses?.({ player, index: 1, picked: [] })).toBe(false);
  sale?.bring({ player, index: 1, picked: [], push });
  expect(sale?.refuses?.({ player, index: 1, picked: [] })).toBeTruthy();
  // Flag 2 takes everything that is left, so a second time brings nothing, and level 4 is gone as
  // well.
  expect([take(1, 2), take(2, 5), take(2, 5), take(0, 4)]).toEqual([1, 1, 0, 0]);
});

test('beyond the last level every third one pays', () => {
  const { buy, take } = play(1_000_000);
  for (let i = 0; i < 6; i++) buy(0, 10);
  // Sixty levels were bought: 53, 56 and 59 pay, while 62 would be next in the row but isn't
  // reached.
  expect([51, 52, 53, 54, 56, 59, 62].map((level) => take(0, level))).toEqual([0, 0, 1, 0, 1, 1, 0]);
});

test('tasks bring points; others come each day, and for jade once a day', () => {
  const { did, ask, values, daily, user } = play(10);
  did('C2S_HeroGet', { Ten: 1 }, { Ret: 1 });
  const claim = () => ask('C2S_ActivityForbesAward', { SwitchId, AwardID: 260_112 })?.Ret;
  expect([claim(), claim(), values()?.slice(0, 2)]).toEqual([1, 0, [4, 0]]);

  const first = daily();
  const renew = () => ask('C2S_ActivityForbesDayUp', { SwitchId })?.Ret;
  // The renewal took 3 of 10 jade; the second one was refused before any payment.
  expect([first.length, renew(), renew(), user.Tokens[TokenType.Cash]]).toEqual([4, 1, 0, 7]);
  expect(daily()).toHaveLength(4);
  expect(daily()).not.toEqual(first);
  vi.setSystemTime(MONDAY + DAY);
  // A new day begins with the next event that the activity hears, so something has to happen
  // before renewing.
  did('C2S_JoinGame', {}, {});
  expect(renew()).toBe(1);
});
