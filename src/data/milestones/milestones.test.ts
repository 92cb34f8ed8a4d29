// Milestones of the server: what the last one blocks, who may claim, and the player's tasks.
import { beforeEach, expect, test } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { MilestoneData as Progress } from '#protocol/index';
import { sampleUser, task } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { MilestoneData } from './MilestoneData';

const NOW = 1_700_000_000;
const [COUNTED, BY_POWER] = [1, 9];

/**
 * Unless told otherwise, a milestone that was reached 99 seconds ago and closed 9 seconds ago.
 */
const record = (Id: number, CloseTime = NOW - 9, more: Partial<Progress> = {}): Progress => ({
  Id,
  OpenTime: 0,
  CloseTime,
  OkTime: NOW - 99,
  InMapSum: 0,
  ...more,
});

beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.time.syncServerTime(NOW, NOW - 86_400);
  const goal = { AFlag: 0, Comin: 1, SumCondition: 10, Desc: 'not translated', Desc_2: '[]' };
  // FunOpen 1044 has to be there, as getMilestoneRP asks for that feature before anything else.
  // The tasks 31 to 33 all belong to milestone 3.
  useTables({
    FunOpen: [{ Id: 1044 }],
    Milestone: [
      { ...goal, Id: 1, SType: COUNTED },
      { ...goal, Id: 2, SType: COUNTED },
      { ...goal, Id: 3, SType: BY_POWER, AFlag: 2, SumCondition: 2 },
    ],
    TaskMilestone: [1, 2, 3].map((Id) => ({ Id: 30 + Id, Milestone: 3 })),
  });
  // Task 31 is already rewarded and 32 is not, so 32 is the current one. The player has no task
  // 33, although the table does.
  takeLogin(sampleUser({ UserID: 7, GangId: 20_001, MSTaskDatas: [task(31, 2), task(32)] }, NOW));
});

test('the one that runs is not finished', () => {
  const store = MilestoneData.it();
  const ids = () => [store.getOverMilestoneId(), store.getGetMilestoneArmId()];
  expect(ids()).toEqual([0, -1]);
  // OkTime is set, but the milestone closes in 9 seconds, so it counts neither as finished nor as
  // giving troops.
  store.setServerAllData([record(1, NOW + 9)]);
  expect(ids()).toEqual([0, -1]);
  store.setServerAllData([record(1), record(2), record(3, NOW + 9)]);
  expect(ids()).toEqual([2, 2]);
  // The clock now stands exactly at CloseTime, which already counts as over.
  CGame.time.syncServerTime(NOW + 9, NOW - 86_400);
  expect(ids()).toEqual([3, 3]);
});

test('an award waits for its end, a task does not; both are gone once claimed', () => {
  const store = MilestoneData.it();
  // InMapSum 10 just meets the SumCondition of 10, so everybody may claim once the milestone has
  // ended.
  const done = { InMapSum: 10, InMapOne: { 7: 4 } };
  store.setServerAllData([record(1, NOW + 9, done)]);
  expect(store.getMilestoneRP()).toBe(false);
  // Milestone 1 is no longer the last record, and that alone makes it ended, even though its
  // CloseTime still lies ahead.
  store.changeServerData(record(2, NOW + 9));
  expect(store.getMilestoneRP()).toBe(true);
  store.setGetState(1, 7);
  expect(store.getMilestoneRP()).toBe(false);

  store.changeServerData(record(3, NOW + 9));
  // Task 99 isn't among the player's tasks, so it is dropped instead of added, as the final list
  // shows.
  store.setMyTaskData([task(32, 1), task(99, 1)]);
  expect([store.getMilestoneRP(), store.getCurTaskData(3)?.Id]).toEqual([true, 32]);
  store.setMyTaskState(32, 2);
  expect([store.getMilestoneRP(), App.P.getMSTaskData()]).toEqual([false, [task(31, 2), task(32, 2)]]);
});

test('a goal promises what the one before gives, until it has begun without', () => {
  // Each goal shows the buff of the one before it. The first has none before it and takes an id
  // from Global, which finds no text in this table, so its entry stays false throughout.
  useTables({ PlayerBuff: [{ Id: 5, Desc: 'gold' }], Milestone: [1, 2, 3].map((Id) => ({ Id, Buffid: 5 })) });
  const store = MilestoneData.it();
  const gains = () => store.getMilestoneAllArrayCfgData().map((one) => store.gainOf(one) !== '');
  store.setServerAllData([record(1, NOW + 9, { OkTime: 0 })]);
  expect(gains()).toEqual([false, true, true]);
  // Goal 2 has begun while goal 1 has OkTime 0, so its gain is lost. Goal 3 hasn't begun and still
  // promises its own.
  store.setServerAllData([record(1, NOW - 9, { OkTime: 0 }), record(2, NOW + 9)]);
  expect(gains()).toEqual([false, false, true]);
  store.setServerAllData([record(1), record(2, NOW + 9, { OkTime: 0 })]);
  expect(gains()).toEqual([false, true, true]);
});

test('ranked milestones are for whom the server lists', () => {
  const store = MilestoneData.it();
  const milestone = store.getSortMilestoneIdData(3);
  const alliance = (Id: number, SumPower: number) => ({ Id, SumPower }) as never;
  const state = (more: Partial<Progress>) =>
    milestone && store.getMilestoneIdRP(milestone, record(3, 0, more));
  // One alliance is fewer than the SumCondition of 2, so there is no ranking yet and the part
  // stays '0'.
  expect(state({ GangRank: [alliance(20_001, 50)] })).toEqual({ redState: false, numStr: '0', getState: 0 });
  // With two alliances the ranking holds. This kind shows the alliance's power, 50, and not its
  // place, 2; the award is open because UserArr lists user 7.
  expect(state({ GangRank: [alliance(1, 90), alliance(20_001, 50)], UserArr: [7] })).toEqual({
    redState: true,
    numStr: '50',
    getState: 1,
  });
  // A Desc that isn't a list of texts gives no lines.
  expect(milestone?.sortDes).toEqual([]);
});
