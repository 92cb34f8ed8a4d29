// When a feature opens, and what a player is told while it's closed.
import { beforeEach, expect, test, vi } from 'vitest';
import type { Row } from '#core/tables/Tables';
import '../index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import type { UserData } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { FunOpen } from './FunOpen';

const told: string[] = [];
const map = { getMaxMapUnlockedCount: vi.fn(() => 0) };
const milestones = { getSortServerAllData: () => ({ 7: { CloseTime: 100 }, 8: { CloseTime: 9e9 } }) };
const services = {
  CMapData: map,
  MilestoneData: milestones,
  CommonTip: { showLabelTip: (text: string) => told.push(text) },
};
for (const [name, service] of Object.entries(services)) {
  register(
    name,
    class {
      static it() {
        return service;
      }
    },
  );
}

beforeEach(() => {
  forgetTables();
  resetStores();
  told.length = 0;
});

/** The text that a player gets on asking for the feature; without one it's open. */
function ask(row: { [Column in keyof Row<'FunOpen'>]?: number }, user: Partial<UserData> = {}): string {
  useTables({ FunOpen: [{ ...row, Id: 1 }] as never });
  takeLogin(sampleUser({ IdentityLv: 10, MainLv: 5, Vip: 1, ...user }));
  const isOpen = FunOpen.it().IsFunOpen(1, true);
  expect(isOpen).toBe(told.length === 0);
  const text = told.pop() ?? '';
  expect(FunOpen.it().getDataByID(1)?.lack).toBe(text);
  return text;
}

test('the first thing that is missing is told, a level before a VIP level', () => {
  CGame.time.syncServerTime(1000);
  CGame.time.setOpenServerDay(3);
  expect(ask({ PLevel: 10, MLevel: 5, Vip: 1, OpenServerDay: 3, WorldProcess: 8 })).toBe('');
  expect(ask({ Vip: 3, PLevel: 20 })).toBe('50702');
  expect(ask({ Vip: 3, MLevel: 20 })).toBe('21085');
  expect(ask({ MLevel: 6, OpenServerDay: 9 })).toBe('50703');
  expect(ask({ WorldProcess: 7 })).toBe('54307');
  expect(ask({ WorldProcess: 99 }), 'not listed yet').toBe('');
  expect(ask({ OpenServerDay: 4 })).toBe('54308');
  expect(ask({ Vip: 3, PLevel: 20, VipExtend: 1 })).toBe('');
});

test.each([
  [4, 3, '50704'],
  [5, 3, '50704'],
  [5, 0, ''],
  [5, 6, ''],
  [6, 3, ''],
])('five areas asked, %i open, battle %i still guards one: %s', (areas, chapter, text) => {
  map.getMaxMapUnlockedCount.mockReturnValue(areas);
  const List = { [chapter + 1]: { CId: chapter + 1, Pos: { X: 0, Y: 0 }, Stage: 0 } };
  expect(ask({ TileCount: 5 }, { Chapter: { List } })).toBe(text);
});

test('without the table everything is open, and the table counts as soon as it comes', () => {
  takeLogin(sampleUser({ IdentityLv: 1 }));
  expect(FunOpen.it().IsFunOpen(1)).toBe(true);
  useTables({ FunOpen: [{ Id: 1, PLevel: 5 }] });
  expect([FunOpen.it().IsFunOpen(1), FunOpen.it().IsFunOpen(2)]).toEqual([false, true]);
});

test('awards are offered in their order; new openings are told to the server once', () => {
  const send = vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  useTables({
    FunOpen: [
      { Id: 1003 },
      { Id: 1010, ViewSort: 3 },
      { Id: 1012, ViewSort: 2 },
      { Id: 1013, ViewSort: 1, PLevel: 99 },
    ],
  });
  takeLogin(sampleUser({ OpenFlag: { 1003: 1 }, FunOpenAward: [] }));
  expect(FunOpen.it().getFirstAwardFunOpenID()).toBe(1012);
  FunOpen.it().updateAwardList([1012]);
  expect(FunOpen.it().getFirstAwardFunOpenID()).toBe(1010);
  expect(
    FunOpen.it()
      .listed()
      .map(({ funID }) => funID),
  ).toEqual([1010, 1013, 1012]);
  FunOpen.it().updateAwardList([1012, 1010]);
  expect(FunOpen.it().HasFunOpenAward()).toBe(false);
  FunOpen.it().requireFunOpenAc();
  expect(send.mock.lastCall).toEqual(['C2S_OpenFlag', { Ids: ['1010', '1012'] }]);
  App.P.setOpenFlag([1010, 1012]);
  FunOpen.it().requireFunOpenAc();
  expect(send).toHaveBeenCalledTimes(1);
});
