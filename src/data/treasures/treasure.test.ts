// How far a treasure is dug out, as members of one alliance see it.
import { beforeEach, expect, test } from 'vitest';
import '../index';
import type { ItemPair, TreasureData, TreasureDataInUser } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { forgetTables, useTables } from '../testing';
import { digAt, ownDonations } from './treasure';

const [ME, ALLY, FOE] = [7, 8, 9];
const [OURS, THEIRS] = [20_000, 20_001];

const digger = (UserId: number, GangId: number, SecWa: number, LogWa = 0): TreasureDataInUser => ({
  UserId,
  GangId,
  SecWa,
  LogWa,
  STime: 1000,
  Arms: 10 * SecWa,
  ...(SecWa > 0 && { MarchesLog: { [`march${UserId}`]: 1 as const } }),
});
const treasure = (...diggers: TreasureDataInUser[]): TreasureData => ({
  Id: 't',
  SId: 1,
  UserId: ALLY,
  UserName: '',
  ItemStr: '',
  GangId: OURS,
  Pos: { X: 1, Y: 1 },
  State: 1,
  ETime: 1200,
  Wa: 4000,
  SecWa: 5,
  Arms: 50,
  MaxArms: 500,
  UserMap: Object.fromEntries(diggers.map((one) => [one.UserId, one])),
});
const MARCHES = new Set([ME, ALLY, FOE].map((id) => `march${id}`));

beforeEach(() => {
  forgetTables();
  useTables({ Treasure: [{ Id: 1, Wa: 4000 }] });
});

test.each([
  // 100 s at 2 and 3 a second, and what somebody dug who has left.
  ['members count together', OURS, 1100, { left: 3300, percent: 82.5, diggers: 2 }],
  ['nobody digs past the end', OURS, 9000, { left: 2800, percent: 70, diggers: 2 }],
  ['without an alliance he sees himself', 0, 1100, { left: 3600, percent: 90, diggers: 1 }],
])('%s', (_, GangId, now, expected) => {
  takeLogin(sampleUser({ UserID: ME, GangId }));
  const all = treasure(digger(ME, OURS, 2), digger(ALLY, OURS, 3), digger(FOE, THEIRS, 0, 200));
  const { left, percent, diggers, ends } = digAt(all, now, MARCHES);
  expect({ left, percent, diggers: diggers.length }).toEqual(expected);
  expect(ends).toBe(now + left / 5);
  expect(diggers[0]?.percent).toBe((Math.min(now, 1200) - 1000) * 2 * (100 / 4000));
});

test('gifts are counted one by one, whatever they are', () => {
  takeLogin(sampleUser({ UserID: ME, GangId: OURS }));
  const TSCost: ItemPair[] = [
    [101, 2],
    [102, 1],
  ];
  const all = treasure({ ...digger(ME, OURS, 0), TSCost }, { ...digger(ALLY, OURS, 0), TSCost: [[101, 4]] });
  expect(ownDonations(all)).toBe(3);
});

test('a treasure at which nobody digs has no end; one that is dug out shows nothing left', () => {
  takeLogin(sampleUser({ UserID: ME, GangId: OURS }));
  const { ends, percent } = digAt({ ...treasure(digger(ME, OURS, 0, 5000)), SecWa: 0 }, 1100, MARCHES);
  expect([ends, percent]).toEqual([0, 0]);
});
