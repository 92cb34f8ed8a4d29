import { beforeEach, expect, test, vi } from 'vitest';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { forgetLastGame } from '#core/start/beforeRecord';
import { csvMgr } from '#core/tables/csvMgr';
import '#data/index';
import { takeLogin } from '#data/player/newRecord';
import { forgetTables, useTables } from '#data/testing';
import { sampleUser } from '#protocol/samples/user';
import { CommonTip } from '#ui/common/CommonTip';
import { RechargeMgr } from './RechargeMgr';

const paid = vi.spyOn(ChannelMgr.it(), 'pay').mockImplementation(() => {});
const told = vi.spyOn(CommonTip, 'showLabelTip').mockImplementation(() => {});
const sent = vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
const handlers = new Map<string, (reply: object) => void>();
vi.spyOn(CGame.msg, 'on').mockImplementation((name, fn, owner) => {
  handlers.set(name, (reply) => fn.call(owner, reply as never));
});
RechargeMgr.it().registerMsg();
// The first login of the page forgets nothing.
forgetLastGame();

const buy = (id: number): void => RechargeMgr.it().requireRechangeAc(csvMgr.getDataById('RechargeShop', id));
const answer = (Ret: number, OrderId = ''): void => handlers.get('S2C_Order')?.({ Ret, OrderId });

let time = 1_700_000_000;
beforeEach(() => {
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
  time += 60;
  CGame.time.setServerTime(time);
});

/** Goods and order that the channel was asked to take money for. */
const payments = (): unknown[] => paid.mock.calls.map(([goods, order]) => [Number(goods.Id), order]);

test('each order pays for the goods it was asked for, whatever was tapped meanwhile', () => {
  buy(1);
  buy(2);
  expect([sent.mock.calls.length, told.mock.calls.length]).toEqual([1, 1]);
  answer(1, 'a');
  expect(payments()).toEqual([[1, 'a']]);
  CGame.time.setServerTime(time + 2);
  buy(2);
  CGame.time.setServerTime(time + 4);
  buy(1);
  answer(5);
  answer(1, 'b');
  answer(1, 'nobody asked');
  expect(payments()).toEqual([
    [1, 'a'],
    [1, 'b'],
  ]);
});

test('after a change to a server whose clock is behind, purchases begin anew', () => {
  buy(1);
  forgetLastGame();
  CGame.time.setServerTime(time - 900);
  buy(2);
  expect([sent.mock.calls.length, told.mock.calls.length]).toEqual([2, 0]);
});

test('what a month has cost adds up', () => {
  handlers.get('S2C_MonthSumMoney')?.({ Money: 10 });
  for (const Money of [30, 6]) handlers.get('S2C_OrderRet')?.({ ConfId: 1, Money });
  expect(RechargeMgr.it().monthBuyMoney).toBe(46);
});

test('an order whose reply was lost with the line pays for nothing later', () => {
  buy(2);
  forgetLastGame();
  CGame.time.setServerTime(time + 2);
  buy(1);
  answer(1, 'c');
  expect(payments()).toEqual([[1, 'c']]);
});
