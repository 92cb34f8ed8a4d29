// What the chat makes of what is typed, and how it lists messages.
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { takeLogin } from '#data/player/newRecord';
import { CMapData } from '#map/data/CMapData';
import type { ChatInfo } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { sortChatData } from './chatRows';
import { typedPlace } from './typedPlace';
import { maySpeakToWorld } from './worldQuota';

/**
 * Runs three chat helpers against a pinned server clock and mocked settings, so that a place, a
 * permission to speak and a list of rows come out the same on any day.
 */
const NOW = 1_700_000_000;

beforeEach(() => {
  vi.restoreAllMocks();
  CGame.time.syncServerTime(NOW);
});

test.each([
  ['120,340', ['120', '340']],
  ['0,7', ['0', '7']],
  ['120, 340', null],
  ['120,340,5', null],
  ['1.5,3', null],
  ['0x1A,20', null],
  ['-1,3', null],
  ['a,b', null],
  ['120', null],
  [',', null],
  ['5000,3', null],
])('%s is a place: %j', (text, place) => {
  // Here the world ends at x 1200, so "5000,3" passes the number check and is refused by the map
  // alone.
  vi.spyOn(CMapData.it(), 'getWorldPosAreaAc').mockImplementation((x) => x < 1200);
  expect(typedPlace(text)).toEqual(place);
});

test.each([
  ['the first words of all', 0, 0, 0, true],
  ['soon after the last', 0, 3, 10, false],
  ['the last second of the pause', 0, 3, 60, false],
  ['after the pause', 0, 3, 61, true],
  ['after the pause, too often today', 0, 20, 61, false],
  ['soon and often, as a VIP', 1, 20, 10, true],
])('speaking to the world: %s', (_, Vip, LastWorldChatNum, ago, may) => {
  vi.spyOn(Global.it(), 'getChatWorldSendNum').mockReturnValue(20);
  vi.spyOn(Global.it(), 'getChatWorldLimitTime').mockReturnValue(60);
  // An `ago` of 0 stays 0 as the last time, which stands for never having spoken.
  takeLogin(sampleUser({ Vip, LastWorldChatNum, LastWorldChatTime: ago && NOW - ago }));
  expect(maySpeakToWorld()).toBe(may);
});

test('a time stands before messages that come after a while', () => {
  vi.spyOn(LMgr, 'Targs').mockReturnValue('then');
  // The gaps are 299, 299 and 300 seconds. The second time row needs the full 300 since the
  // previous message; 598 seconds since the first time row bring none.
  const said = [0, 299, 598, 898].map((Time) => ({ Time }) as ChatInfo);
  expect(
    sortChatData(said, 300).map((row) => ('itemData' in row ? row.itemData.Time : row.showTime)),
  ).toEqual([...['then', 0, 299, 598], ...['then', 898]]);
  expect(sortChatData([], 300)).toEqual([]);
});
