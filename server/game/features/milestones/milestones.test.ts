// The goals of a world: what counts, when the next one begins, and that each pays once.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { MilestoneData } from '#protocol/game/tasks';
import { milestoneTables } from '../../../../content/rules/milestones';
import { playWith } from '../../testing';
import { worldBy } from '../../world/World';
import { courtOf } from '../../world/wars/court';
import { WAR } from '../../world/wars/sea';
import * as tasks from '../tasks';
import * as milestones from './milestones';

/**
 * Plays the goals of a world on a clock that stands still unless a test moves it. Deeds are
 * reported with did, and the list is asked for to see which goals have begun, how far they are and
 * who is ranked. The tests cover both ways a goal can end, by its sum and by its time, and that an
 * award or a task pays once.
 */
const [LEVY, , , LORDS] = milestoneTables.Milestone;
const HOUR = 3_600_000;

beforeEach(() => void vi.useFakeTimers({ now: 1_800_000_000_000 }));
afterEach(() => void vi.useRealTimers());

const play = () => {
  const world = playWith([tasks, milestones], { UserID: 7, Name: 'Ling' });
  // Asking also lets the goals go on to the present time, so after a jump of the clock no tick is
  // needed.
  const list = () => world.ask('C2S_MilestoneInfo', {}).MilestoneDataArr as Required<MilestoneData>[];
  return { ...world, list, claim: (Id: number) => world.ask('C2S_MilestoneAward', { Id }) };
};

test('all soldiers count; who reaches the goal begins the next one, and everybody is paid once', () => {
  const { did, list, claim } = play();
  const train = (times: number): void => {
    for (let i = 0; i < times; i++) did('C2S_ArmMakeEx', {}, { Ret: 1 });
  };
  const goal = LEVY?.SumCondition ?? 0;
  // One short of the goal: nothing is reached yet, and the list must hold just one entry, since
  // toMatchObject compares the length of arrays, too.
  train(goal - 1);
  expect(list()).toMatchObject([{ Id: 1, InMapSum: goal - 1, OkTime: 0 }]);
  expect(claim(1)).toMatchObject({ Ret: 0 });
  train(1);
  // InMapOne counts by UserID. The next goal starts from 0.
  expect(list()).toMatchObject([
    { InMapSum: goal, InMapOne: { 7: goal } },
    { Id: 2, InMapSum: 0, OkTime: 0 },
  ]);
  // The second claim finds the first one noted, and goal 2 isn't reached.
  expect([claim(1), claim(1), claim(2)].map(({ Ret }) => Ret)).toEqual([1, 0, 0]);
});

test('time ends a goal, too; ranks are settled then, and reward those who are listed', () => {
  const { list, claim, user, as, welcome } = play();
  user.Power.Sum = 9e9;
  const away = welcome({ UserID: 8, Name: 'Bo' });
  away.user.Power.Sum = 8e9;
  away.abroad = WAR;
  // Asked once before the clock moves, so that the jumps count from here.
  list();
  vi.setSystemTime(Date.now() + 96 * HOUR + 1000);
  // OkTime stays 0 for goals that only ran out of time; the fourth is still running.
  expect(list().map(({ Id, OkTime }) => [Id, OkTime > 0])).toEqual([
    [1, false],
    [2, false],
    [3, false],
    [4, false],
  ]);
  // Now the fourth is over as well, and its ranks are settled by power: 9e9 before 8e9.
  vi.setSystemTime(Date.now() + 48 * HOUR);
  const lords = list().find(({ Id }) => Id === LORDS?.Id);
  expect(lords?.UserRank[0]).toMatchObject({ U: 7, V: 9e9 });
  const best = milestoneTables.MilestoneRank.find(({ MilestoneId }) => MilestoneId === LORDS?.Id);
  expect(claim(4)).toMatchObject({ Ret: 1, Award: best?.Award });
  expect(as(away).ask('C2S_MilestoneAward', { Id: 4 }).Ret, 'who fights at sea is ranked, too').toBe(1);
});

test('a throne that is empty when its time is over is settled once, and whoever takes it later wins nothing', () => {
  const { list, claim, news, player, services } = play();
  list();
  // The hours of all goals together, so that one second later the last is over, too.
  const hours = milestoneTables.Milestone.reduce((sum, { Hours }) => sum + Hours, 0);
  vi.setSystemTime(Date.now() + hours * HOUR + 1000);
  const world = worldBy(services, player.world);
  milestones.everySecond(world);
  // Counted after the first tick has settled everything; settling again would raise it.
  const told = news('S2C_NMilestoneInfo').length;
  Object.assign(courtOf(world).OwnerCur, { UId: 7, UName: 'Ling' });
  milestones.everySecond(world);
  expect(news('S2C_NMilestoneInfo')).toHaveLength(told);
  expect(claim(milestoneTables.Milestone.length).Ret).toBe(0);
});

test('a task waits until its goal has begun', () => {
  const { did, ask } = play();
  for (let i = 0; i < 10; i++) did('C2S_HeroGet', { Ten: false }, { Ret: 1 });
  // The ten draws don't help: the goal of this task has no stage yet, so the claim is refused
  // before the task is looked at.
  expect(ask('C2S_MSTaskOk', { MSTaskId: 20 })).toMatchObject({ Ret: 0 });
  for (let i = 0; i < 5; i++) did('C2S_ArmMakeEx', {}, { Ret: 1 });
  // Task 10 belongs to a goal that has begun; its second claim gets nothing.
  const claims = [10, 10].map((MSTaskId) => ask('C2S_MSTaskOk', { MSTaskId }).Ret);
  expect(claims).toEqual([1, 0]);
});
