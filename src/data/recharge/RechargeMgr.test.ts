/*
 * Plays purchases against a simulated server and checks which goods the channel is asked to take
 * money for. The replies don't name the goods, so most cases concern answers that come late,
 * twice, after a refusal or after a change of line. `buy` sends an order through the one shared
 * `RechargeMgr`, `answer` replies to it, and `payments` lists what reached the channel. Since that
 * manager outlives each test, the setup opens a new line, logs in again and moves the clock on.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { type FarEnd, openLine } from '#core/net/testing';
import { forgetLastGame } from '#core/start/beforeRecord';
import { csvMgr } from '#core/tables/csvMgr';
import '#data/index';
import { takeLogin } from '#data/player/newRecord';
import { forgetTables, useTables } from '#data/testing';
import { stepFrame, stopClock } from '#engine/index';
import { sampleUser } from '#protocol/samples/user';
import { CommonTip } from '#ui/common/CommonTip';
import { RechargeMgr } from './RechargeMgr';

/**
 * Replaces the real payment, so that calls are only recorded. `clearAllMocks` empties the records
 * before each test but keeps these replacements.
 */
const paid = vi.spyOn(ChannelMgr.it(), 'pay').mockImplementation(() => {});
const told = vi.spyOn(CommonTip, 'showLabelTip').mockImplementation(() => {});
RechargeMgr.it().registerMsg();
// The first login of the page forgets nothing.
forgetLastGame();

const buy = (id: number): void => RechargeMgr.it().requireRechangeAc(csvMgr.getDataById('RechargeShop', id));
/**
 * The frame after the message lets the reply reach the manager before the test looks at the
 * outcome.
 */
function answer(Ret: number, OrderId = ''): void {
  far.say('S2C_Order', { Ret, OrderId });
  stepFrame();
}

let time = 1_700_000_000;
let far: FarEnd;
beforeEach(() => {
  stopClock();
  far = openLine();
  vi.clearAllMocks();
  forgetTables();
  GameConfig.config = {};
  useTables({
    RechargeShop: [
      { Id: 1, UIMoney: 6 },
      { Id: 2, UIMoney: 98 },
    ],
  });
  takeLogin(sampleUser({}));
  // Each test starts 60 seconds after the one before. The furthest any test moves ahead is 25, so
  // the pause between orders can't reach over from an earlier one.
  time += 60;
  CGame.time.setServerTime(time);
});

/** Goods and order that the channel was asked to take money for. */
const payments = (): unknown[] => paid.mock.calls.map(([goods, order]) => [goods.Id, order]);

// The second tap comes 9 seconds later, well past the pause, yet is refused because the first
// order is still unanswered: one request, one tip. Refusal 5 clears the goods, so the next order
// isn't doubtful. The last answer finds nothing ordered.
test('each order pays for the goods it was asked for, whatever was tapped before its answer', () => {
  buy(1);
  CGame.time.setServerTime(time + 9);
  buy(2);
  expect([far.received.length, told.mock.calls.length]).toEqual([1, 1]);
  answer(1, 'a');
  buy(2);
  answer(5);
  CGame.time.setServerTime(time + 18);
  buy(2);
  answer(1, 'b');
  answer(1, 'nobody asked');
  expect(payments()).toEqual([
    [1, 'a'],
    [2, 'b'],
  ]);
});

// Once waiting has ended, a second order can go out while the goods of the first are still noted,
// which makes it doubtful. The first reply then clears everything without paying, and the second
// finds no goods. Only a fresh order pays again.
test('a reply that comes after the player has given up pays for nothing else', () => {
  buy(1);
  stepFrame(1000);
  stepFrame(20_000);
  CGame.time.setServerTime(time + 22);
  buy(2);
  answer(1, 'late');
  answer(1, 'of the second');
  expect([far.received.length, payments()]).toEqual([2, []]);
  CGame.time.setServerTime(time + 25);
  buy(2);
  answer(1, 'd');
  expect(payments()).toEqual([[2, 'd']]);
});

// If the time of the last order were kept, the difference would be -900, which is below the pause,
// and purchases would be refused until the new clock caught up.
test('after a change to a server whose clock is behind, purchases begin anew', () => {
  buy(1);
  far = openLine();
  forgetLastGame();
  CGame.time.setServerTime(time - 900);
  buy(2);
  expect([far.received.length, told.mock.calls.length]).toEqual([1, 0]);
});

// The month's message sets the sum and each paid order adds to it: 10 + 30 + 6 = 46.
test('what a month has cost adds up', () => {
  far.say('S2C_MonthSumMoney', { Money: 10 });
  for (const Money of [30, 6]) far.say('S2C_OrderRet', { ConfId: 1, Money });
  stepFrame();
  expect(RechargeMgr.it().monthBuyMoney).toBe(46);
});

// Were goods 2 still noted after the change of line, the order for goods 1 would count as doubtful
// and its answer would pay for nothing.
test('an order whose reply was lost with the line pays for nothing later', () => {
  buy(2);
  far = openLine();
  forgetLastGame();
  CGame.time.setServerTime(time + 2);
  buy(1);
  answer(1, 'c');
  expect(payments()).toEqual([[1, 'c']]);
});
