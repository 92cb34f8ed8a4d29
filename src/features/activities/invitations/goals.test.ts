// Which of a friend's goals is shown: the next one that can still be had.
import { beforeEach, expect, test } from 'vitest';
import { ReferrerData } from '#data/activities/ReferrerData';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import type { InvitedPlayer } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { goalsFor, invitedGoals, inviterGoals } from './goals';

const ME = 50;
/** Friends count up to two for each goal of level. */
const rows = [
  { Id: 1, Type: 0, Ok: 1, Order: 1, Num1: 0 },
  { Id: 2, Type: 0, Ok: 3, Order: 2, Num1: 0 },
  { Id: 11, Type: 1, Ok: 10, Order: 1, Num1: 2 },
  { Id: 12, Type: 1, Ok: 20, Order: 2, Num1: 2 },
  { Id: 13, Type: 1, Ok: 30, Order: 3, Num1: 2 },
].map((row) => ({ ...row, Txt: '', Award1: '[[1,1]]', Award2: '[[1,2]]' }));

const friend = (Level: number): InvitedPlayer => ({
  AccID: 7,
  Head: '',
  Name: 'Bo',
  Level,
  Power: 0,
  SumMoney: 0,
  LoginDays: 0,
  DTaskOkMax: 0,
});

function login(claims: Record<string, Record<string, number>>, changes = {}): void {
  takeLogin(sampleUser({ AccID: ME, IdentityLv: 12, ReferrerAwardPrevious: claims, ...changes }));
}

beforeEach(() => {
  forgetTables();
  resetStores();
  useTables({ Referrer: rows });
});

test.each([
  // level, claims by friends, the goal that is shown, its state, whether its friends are all rewarded
  ['below the first', 5, {}, 11, 0, false],
  ['the first is claimed', 15, { 11: { 7: 1 } }, 12, 0, false],
  ['full, but the next can be had', 25, { 11: { 8: 1, 9: 1 } }, 12, 1, false],
  ['full, and nothing else can be had', 15, { 11: { 8: 1, 9: 1 } }, 11, 2, true],
  ['all claimed', 35, { 11: { 7: 1 }, 12: { 7: 1 }, 13: { 7: 1 } }, 13, 2, false],
])('%s', (_, level, claims, id, state, isFull) => {
  login(claims as never);
  expect(goalsFor('7', friend(level))).toMatchObject([{ id, state, isFull }]);
});

test('rewards for the number of friends; own progress counts once somebody has invited the player', () => {
  login({ 1: { [ME]: 1 } });
  ReferrerData.it().setInvitationListData({ ReferrerList: { 7: friend(1), 8: friend(1), 9: friend(1) } });
  expect(inviterGoals().map(({ id, state }) => [id, state])).toEqual([
    [2, 1],
    [1, 2],
  ]);
  expect(invitedGoals()).toMatchObject([{ id: 11, state: 0 }]);
  login({}, { Referrer: 3 });
  expect(invitedGoals()).toMatchObject([{ id: 11, state: 1, reward: [[1, 2]] }]);
});
