/*
 * Checks how many packets the store says the player can still take, with packets put straight into
 * its lists instead of arriving as messages. The setup clears tables and stores first, then sets
 * the clock, the VIP table and the login, so both tests begin with no share taken that day.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { sampleUser } from '#protocol/samples/user';
import { RedPacketData } from './RedPacketData';

const NOW = 1_700_000_000;
const PLAYER = 7;
const share = (MemberId: number) => ({ MemberId, MemberName: '', RecHead: '', RecCash: 1, RecTime: NOW });
const packet = (RedId: number, more: object = {}) => ({ RedId, Num: 2, RecRedLs: [share(1)], ...more });

beforeEach(() => {
  forgetTables();
  resetStores();
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  CGame.time.syncServerTime(NOW);
  useTables({
    Vip: [
      { Id: 0, RedBagRNum: 1 },
      { Id: 1, RedBagRNum: 2 },
    ],
  });
  takeLogin(sampleUser({ UserID: PLAYER, GangId: 20_000, GangName: 'Jade Gate', Vip: 0, RedBagRNum: 0 }));
});

test('the player can take from packets that are open, have shares left, and gave him none yet', () => {
  RedPacketData.it().ofGame.replace([
    packet(1),
    packet(2, { RecRedLs: [share(PLAYER)] }),
    packet(3, { RecRedLs: [share(1), share(2)] }),
    packet(4, { CloseTime: NOW + 10 }),
  ]);
  // Packets 1 and 4 count: 2 has a share of player 7, and both shares of 3 are gone.
  expect(RedPacketData.it().countOfGame()).toBe(2);
  // The clock now equals CloseTime of packet 4, which is already too late.
  CGame.time.syncServerTime(NOW + 10);
  expect(RedPacketData.it().countOfGame()).toBe(1);
});

test('the day has an end for packets of the game, which a higher VIP level puts off', () => {
  RedPacketData.it().ofGame.take(packet(1));
  RedPacketData.it().ofAlliance.take(packet(2));
  App.P.setRedBagRNum(1);
  // One share taken uses up the 1 that VIP level 0 allows; alliance packets ignore this limit.
  expect([RedPacketData.it().countOfGame(), RedPacketData.it().countOfAlliance()]).toEqual([0, 1]);
  App.P.setVip(1);
  expect(RedPacketData.it().countOfGame()).toBe(1);
});
