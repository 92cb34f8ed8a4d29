// Which tasks are listed, which comes next, and when the main screen says that something can be claimed.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { type TaskData, TaskState } from '#protocol/index';
import { sampleUser, task } from '#protocol/samples/user';
import { e } from '#types/events';
import { takeLogin } from '../player/newRecord';
import { forgetTables, useTables } from '../testing';
import { TaskPlotData } from './TaskPlotData';

const Running = TaskState.Running;
const Done = TaskState.Done;
const Rewarded = TaskState.Rewarded;

beforeEach(() => {
  forgetTables();
  // Drops listeners added with App as their owner, such as the one for e38001 below, so they don't
  // hear later tests.
  CGame.event.clear(App);
});

test('main tasks: fifteen at most, what can be claimed first', () => {
  // Ids run from 40 down to 1, so that the order of the table differs from the order by id.
  const ids = Array.from({ length: 40 }, (_, i) => 40 - i);
  useTables({ Task: ids.map((Id) => ({ Id })) });
  const stateOf = (id: number): TaskState => (id > 38 ? Done : id > 20 ? Running : Rewarded);
  // Task 99 is done but has no row: it must neither be listed nor light the red point.
  takeLogin(sampleUser({ MTaskDatas: [...ids, 99].map((id) => task(id, id === 99 ? Done : stateOf(id))) }));
  const tasks = App.P.getTaskMData();
  expect(tasks.getMTaskCfgArr().map(({ Id }) => Id)).toEqual([
    39, 40, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31, 32, 33,
  ]);
  // This goes by the order of the table, where 40 stands before 39, while the list above sorts by
  // id.
  expect(tasks.getFirstMainTask()?.Id).toBe(40);
  expect(tasks.hasCompleteMainTask()).toBe(true);
  for (const id of [39, 40]) tasks.updataMTaskData(id, task(id, Rewarded));
  expect([tasks.hasCompleteMainTask(), tasks.getFirstMainTask()?.Id]).toEqual([false, 38]);
});

test('daily tasks: a new one takes the place of the claimed one; boxes open by their number', () => {
  useTables({ TaskBox: [{ Id: 1, Num: 2 }] });
  takeLogin(sampleUser({ DTaskDatas: [task(3), task(2, Done), task(1)], DTaskOk: 1, DTaskOkBox: [] }));
  const tasks = App.P.getTaskDData();
  expect(tasks.getDTaskDataArr().map(({ Id }) => Id)).toEqual([2, 1, 3]);
  // Task 2 alone is the reason here, as the box needs 2 done tasks and only 1 is counted.
  expect(tasks.hasCompleteDayTask()).toBe(true);
  tasks.updateDTaskData(2, task(9));
  expect(tasks.getDTaskDataArr().map(({ Id }) => Id)).toEqual([1, 3, 9]);
  expect(tasks.hasCompleteDayTask()).toBe(false);
  // Now the count reaches the box's Num of 2, though no task in the list is done. Claiming box 1
  // below puts the point out again.
  App.P.setTaskDOKCount(2);
  expect(tasks.hasCompleteDayTask()).toBe(true);
  App.P.updateTaskDOkBox(1);
  expect(tasks.hasCompleteDayTask()).toBe(false);
});

test('the story: steps of the chapter in their order, then the chapter itself', () => {
  useTables({
    TaskPlot: [
      { Id: 11, PlotB: 1, PlotS: 2 },
      { Id: 12, PlotB: 1, PlotS: 1, LimitLv: 6 },
      { Id: 19, PlotB: 1, PlotOk: 1 },
      { Id: 29, PlotB: 2, PlotOk: 1, ZJName: 'next' },
    ],
  });
  // Task 77 has no row and must not disturb the chapter.
  takeLogin(
    sampleUser({ Plot: 1, MainLv: 5, PTaskDatas: [task(11), task(12, Done), task(19, Done), task(77)] }),
  );
  const story = TaskPlotData.it();
  // Step 12 comes first by its place, but needs city level 6 while the player has 5.
  expect([story.getCurrentPlotTaskID(), story.IsHasTaskComplete()]).toEqual([12, false]);
  App.P.setMainCityLev(6);
  expect(story.IsHasTaskComplete()).toBe(true);
  // Only the changed task is handed over; step 11 from the login must still be there to come next.
  App.P.setPTaskDatas([task(12, Rewarded)]);
  expect([story.getCurrentPlotTaskID(), story.IsHasTaskComplete()]).toEqual([11, false]);
  App.P.setPTaskDatas([task(11, Rewarded)]);
  // Both steps are claimed, so the chapter's own task 19 lights the point.
  expect([story.getFirstTaskData(), story.IsHasTaskComplete()]).toEqual([null, true]);
  App.P.setPTaskDatas([task(19, Rewarded)]);
  expect([story.IsHasTaskComplete(), story.getNextPlotTask()?.ZJName]).toEqual([false, 'next']);
});

test('the road: the first open step is the current one, and level limits hold it back', () => {
  const road = (tasks: TaskData[]) => {
    takeLogin(sampleUser({ Road: 1, MainLv: 5, RoadTaskDatas: tasks }));
    return App.P.getRoadTaskData();
  };
  const tasks = [task(101), task(103, Done), task(109, Done), task(201)];
  // The tables come later than the first login.
  expect(road(tasks).getCurrentTask()).toBeNull();
  useTables({
    TaskRoad: [
      { Id: 101, PlotB: 1, PlotOk: 0, LimitLv: 6 },
      { Id: 103, PlotB: 1, PlotOk: 0, LimitLv: 1 },
      { Id: 109, PlotB: 1, PlotOk: 1 },
      { Id: 201, PlotB: 2, PlotOk: 0, LimitLv: 1 },
    ],
  });
  const store = App.P.getRoadTaskData();
  // Step 101 runs but asks for level 6, so 103 is current. The bought reward 109 doesn't count
  // yet, because its id isn't below 103.
  expect([store.getCurrentTask()?.Id, store.HasReward(), store.HasCanBuyReward()]).toEqual([
    103,
    true,
    false,
  ]);
  App.P.setMainCityLev(6);
  // Force is needed: a current step is already chosen, and a plain call would keep it although the
  // level has changed.
  store.syncCurrentTask(true);
  expect([store.getCurrentTask()?.Id, store.getEndChapterIdx()]).toEqual([101, 2]);

  // The list still calls 103 done, but the claimed id turns it into a claimed one. That leaves 201
  // as the first open step.
  store.updateTaskList([task(101, Rewarded), task(103, Done)], 103);
  expect([store.getCurrentTask()?.Id, store.getCurrentChapter()]).toEqual([201, 2]);
  // The reward 109 now lies before the current step 201. It isn't a step, so HasReward stays
  // false, but chapter 1 shows it until it has been looked at.
  expect([store.HasReward(), store.HasCanBuyReward(), store.HasChapterReward(1)]).toEqual([
    false,
    true,
    true,
  ]);
  store.setChapterBuyFlagClicked(1);
  expect(store.HasChapterReward(1)).toBe(false);
});

test('who asks for the current step while there is none is not told to ask again', () => {
  useTables({ TaskRoad: [{ Id: 1 }] });
  takeLogin(sampleUser({ RoadTaskDatas: [] }));
  // The listener asks again from within the event. If a fruitless plain call sent the event too,
  // the two would call each other without end.
  const onChange = vi.fn(() => App.P.getRoadTaskData().getCurrentTask());
  CGame.event.on(e.e38001, onChange, App);
  expect(App.P.getRoadTaskData().getCurrentTask()).toBeNull();
  expect(onChange).not.toHaveBeenCalled();
});

test('alliance tasks: the first one comes alone; weekly claims hold in either order', () => {
  useTables({
    GangTask: [{ Id: 5002 }, { Id: 5001 }],
    GangTaskForbes: [10, 20, 30, 40].map((Lev) => ({ Id: Lev, Lev })),
  });
  const { UTask } = App;
  UTask.syncMTaskList([task(5001), task(5002, Done)]);
  // Task 5002 is done but stays hidden and can't be claimed before 5001 is. The table lists them
  // the other way round, so the id decides.
  expect([UTask.getMTaskList().map(({ Id }) => Id), UTask.IsCanGetMTaskReward()]).toEqual([[5001], false]);
  UTask.syncMTaskList([task(5001, Rewarded)]);
  expect([UTask.getMTaskList().map(({ Id }) => Id), UTask.IsCanGetMTaskReward()]).toEqual([[5002], true]);

  // Claim 1 is known before the list arrives and claim 2 comes after it; both must end as
  // rewarded.
  UTask.syncWTaskCompleteInfo([1]);
  UTask.syncWTaskList([task(1, Done), task(2, Done)]);
  UTask.updateWTaskComplete(2);
  expect(UTask.getWTaskList().map(({ Do }) => Do)).toEqual([Rewarded, Rewarded]);

  const Tokens = (points: number) => Array.from({ length: 18 }, (_, type) => (type === 17 ? points : 0));
  const canClaim = (points: number, flag: number): boolean => {
    takeLogin(sampleUser({ Tokens: Tokens(points), GangForbesFlag: flag, GangForbesCAwards: 20 }));
    return App.UTask.IsCanGetExAward();
  };
  // With 35 points level 30 is reached and lies above the 20 already claimed. With 29 points
  // nothing new is reached, and with flag 0 even 35 points give nothing.
  expect([canClaim(35, 1), canClaim(29, 1), canClaim(35, 0)]).toEqual([true, false, false]);
});
