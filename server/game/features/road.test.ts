// The road's steps are claimed in their order; its chapters sell once, and only when they are done.
import { expect, test } from 'vitest';
import { TaskState } from '#protocol/records/task';
import { RechType } from '#protocol/supplement/numbers';
import { saleOf } from '../sales';
import { playWith } from '../testing';
import * as road from './road';
import * as tasks from './tasks';

test('a chapter is walked step by step, then sells its treasure once', () => {
  const { player, user, ask, did, push, pushed } = playWith([tasks, road], { MainLv: 8 });
  const record = (id: number) => user.RoadTaskDatas.find(({ Id }) => Id === id);
  const claim = (RoadTaskId: number) => ask('C2S_RoadTaskOk', { RoadTaskId }).Ret;
  const order = { player, index: 1, picked: [] };
  const sale = saleOf(RechType.RoadTask);
  // These are marked as done by hand, so that what holds back 102 is the unclaimed 101 before it.
  for (const id of [102, 103, 104]) Object.assign(record(id) ?? {}, { Do: TaskState.Done });
  expect([claim(102), sale?.refuses?.(order)]).toEqual([0, 3]);
  // Twenty rounds of making complete both the step 101 and the treasure 109, which then may be
  // sold.
  for (let i = 0; i < 20; i++) did('C2S_ArmMakeEx', {}, { Ret: 1 });
  expect([record(101)?.Do, record(109)?.Do, sale?.refuses?.(order)]).toEqual([1, 1, false]);

  // Drops what the making has pushed, so the checks below see the claims and the sale.
  pushed.length = 0;
  // The second claim of 101 fails, and the others pass because they come in order. Once 104 is
  // claimed, the next open step lies in chapter 2.
  expect([101, 101, 102, 103, 104].map(claim)).toEqual([1, 0, 1, 1, 1]);
  expect(pushed).toContainEqual(['S2C_NRoad', { Road: 2 }]);
  sale?.bring({ ...order, push });
  expect(pushed.at(-1)).toMatchObject(['S2C_NRoadTask', { NTaskDatas: [{ Id: 109, Do: 2 }] }]);
  expect(sale?.refuses?.(order)).toBe(4);
});
