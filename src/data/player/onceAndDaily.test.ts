// What happens once to a player, and what he may do so many times a day.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { Net } from '#core/net/Net';
import { Reset } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { forgetTables, useTables } from '../testing';
import { takeLogin } from './newRecord';
import { OneFlag, OneFlagData } from './OneFlagData';

const sent = vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
const toPortal = vi.spyOn(ChannelMgr.it(), 'EventData').mockImplementation(() => {});
const toApp = vi.spyOn(ChannelMgr.it(), 'report').mockImplementation(() => {});

beforeEach(() => {
  vi.clearAllMocks();
  forgetTables();
  Global.it().setData({ MaiDianData: { MainLvData: [1, 2, 10, 13], PlayerLvData: [5] } });
});

test('channels hear of each level once, in its order', () => {
  ChannelMgr.it().agent = 'vuzevazA5';
  takeLogin(sampleUser({ MainLv: 12 }));
  OneFlagData.it().requireMainLv();
  const reported = toPortal.mock.calls.map(([event]) => (event as { eventType: string }).eventType);
  expect(reported).toEqual([
    'game_castle_level_web_1',
    'game_castle_level_web_2',
    'game_castle_level_web_10',
  ]);
  expect(sent).toHaveBeenCalledExactlyOnceWith('C2S_OneFlag', {
    Key: '1003',
    Val: '{"1":true,"2":true,"10":true}',
  });
  App.P.setOneFlag(OneFlag.CityLevels, '{"1":true,"2":true,"10":true}');
  App.P.setMainCityLev(13);
  OneFlagData.it().requireMainLv();
  expect(toPortal.mock.lastCall).toEqual([
    { eventType: 'game_castle_level_web_13', eventParams: { role_id: '10001', castle_level: '13' } },
  ]);
});

test('apps hear it in their own form, other channels not at all; a damaged flag counts as none', () => {
  takeLogin(sampleUser({ IdentityLv: 5, OneFlag: { [OneFlag.RoleLevels]: '{"5":' } }));
  ChannelMgr.it().agent = 'somebody';
  OneFlagData.it().requirePlayerLv();
  OneFlagData.it().clickFirstTopUpBtn();
  expect([toApp.mock.calls, sent.mock.calls]).toEqual([[], []]);
  ChannelMgr.it().agent = 'deraderEDI';
  OneFlagData.it().requirePlayerLv();
  OneFlagData.it().clickFirstTopUpBtn();
  expect(toApp.mock.calls).toEqual([
    [{ type: 12, eventName: 'game_role_level_app_5', listData: [] }],
    [
      {
        type: 12,
        eventName: 'game_first_recharge_app',
        listData: [{ keyName: 'role_id', keyValue: '10001' }],
      },
    ],
  ]);
});

test('daily limits rise with the VIP level', () => {
  useTables({ reset: [{ Id: Reset.Shop, Num: [3, 5], BuyNum: [1, 2], Cost: [[1, 9]] }] });
  takeLogin(sampleUser({ Vip: 2, Reset: { [Reset.Shop]: { Num: 4, Unum: 1, Bnum: 2 } } }));
  const counters = App.P.getResetData();
  expect([counters.getCanUseNum(Reset.Shop), counters.getCanBuyNum(Reset.Shop)]).toEqual([2, 0]);
  App.P.setVip(0);
  expect(counters.getMaxNum(Reset.Shop)).toBe(3);
});
