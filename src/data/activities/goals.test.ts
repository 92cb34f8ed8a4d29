// What pages of activities show of goals and ranks.
import { beforeEach, expect, test } from 'vitest';
import type { Row } from '#core/tables/Tables';
import '../index';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { goalsOf, scoreGoals } from './goals';
import { playerRanks } from './ranks';

/**
 * ActivityType 33 and Id '5' are also the keys under which `login` stores progress, and
 * `progressOf` looks it up by these two. A test that overrides either one here finds no progress
 * unless `login` changes as well.
 */
const activity = (more = {}) =>
  ({
    Id: '5',
    ActivityType: 33,
    RankShowUsers: 3,
    RankActUsers: 100,
    ...more,
  }) as Row<'ActivitySwitch'>;

const login = (progress: object): void =>
  takeLogin(
    sampleUser({
      UserID: 7,
      Name: 'Wei',
      ActivityCommMap: { 33: { List: { 5: { Id: '5', ...progress } } } },
    }),
  );

beforeEach(() => {
  forgetTables();
  resetStores();
  // The rows get the Ids 1 to 4 in this order, so goal 1 asks 100, goal 2 asks 20,000, goal 3 asks
  // 5 and goal 4 asks 7.
  useTables({
    ActivityComm: [100, 20_000, 5, 7].map((Value, i) => ({
      Id: i + 1,
      SwitchId: 5,
      Value,
      Reward: [[1, 2]],
    })),
  });
});

test('goals of one place are listed together: those to claim first, claimed ones last', () => {
  const goal = (DataID: number, Value: number, AwardStatu: number) => ({ DataID, Value, AwardStatu });
  // Goal 9 has no row.
  const first = { Id: '5', Datas: { 4: goal(4, 9, 1), 1: goal(1, 120, 2) } };
  const second = { Id: '6', Datas: { 2: goal(2, 30, 0), 3: goal(3, 5, 1), 9: goal(9, 1, 1) } };
  // Goals 3 and 4 can be claimed and stand by id, though goal 4 came first. Values are capped at
  // what is asked: 9 of 7 gives 7, 120 of 100 gives 100.
  expect(goalsOf({ serverData: [first, second] }).map(({ id, value }) => [id, value])).toEqual([
    [3, 5],
    [4, 7],
    [2, 30],
    [1, 100],
  ]);
});

test('money is counted in hundredths, whatever else stands beside it', () => {
  useTables({
    ActivitySwitch: [activity(), activity({ Id: '6', ActivityType: 46 })],
    ActivityComm: [5, 6].map((SwitchId) => ({ Id: SwitchId, SwitchId, Value: 20_000, Reward: [] })),
  });
  const goal = (DataID: number) => ({ DataID, Value: 9900, AwardStatu: 0 });
  const Datas = { 5: goal(5), 6: goal(6) };
  // Both goals come from the place of switch 5, but row 6 belongs to switch 6, so only its numbers
  // are divided: 9900 / 100 = 99 of 200.
  expect(goalsOf({ serverData: [{ Id: '5', Datas }] })).toMatchObject([
    { value: 9900, count: 20_000 },
    { value: 99, count: 200 },
  ]);
});

test('points open rewards, exactly enough too; the table says in what order they stand', () => {
  // Ids fall from 9 to 6 and 250 follows 300, so sorting by Id or by points would break the
  // expected order.
  const rows = [100, 200, 300, 250].map((Value, i) => ({
    Id: 9 - i,
    SwitchId: '5',
    Value,
    Reward: '',
  }));
  login({ InNode: { InV: [200] }, FlagMap: { 9: 1 } });
  expect(scoreGoals(rows, activity()).map(({ count, state }) => [count, state])).toEqual([
    [200, 1],
    [300, 0],
    [250, 0],
    [100, 2],
  ]);
});

test('a ranking lists free places; who is outside a full one is told how many are ranked', () => {
  login({});
  const player = (N: string) => ({ U: 1, H: '', N, V: 9 });
  const ranking = (names: string[], own: number) => ({ Ret: 1, Arrs: [names.map(player)], SelfRank: [own] });
  const outside = playerRanks(activity(), ranking(['A'], -1), 4);
  expect(outside.rows.map(({ name }) => name)).toEqual(['A', '52007', '52007']);
  // Own place -1 means unranked. Only one of three places is taken here; with all three taken the
  // text comes from RankActUsers, as "100+".
  expect([outside.own.place, outside.own.placeText]).toEqual([-1, '20879']);
  expect(playerRanks(activity(), ranking(['A', 'B', 'C'], -1), 4).own.placeText).toBe('100+');
  // SelfRank counts from 0, so 1 becomes place 2. The score is the 4 passed in, not the 9 in the
  // list.
  expect(playerRanks(activity(), ranking(['A', 'Wei'], 1), 4).own).toMatchObject({
    place: 2,
    name: 'Wei',
    score: '4',
  });
});
