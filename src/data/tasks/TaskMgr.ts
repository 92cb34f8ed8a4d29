// Claims rewards of main, daily and story tasks, and takes what the server says about them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { whenHere } from '#core/start/whenBack';
import type { TaskData } from '#protocol/index';
import { e } from '#types/events';
import { manager } from '../manager';
import { showAwards, tell } from '../tell';

const NOT_CLAIMED = 30035;
const NEW_CHAPTER = 'PlotTaskOpenWnd';

/** True when it worked; the player is told of a refusal. */
function isClaimed(ret: number | undefined): boolean {
  // A reply without Ret counts as a refusal too.
  if (ret !== 1) tell(NOT_CLAIMED);
  return ret === 1;
}

function takeStory(tasks: readonly TaskData[] = []): void {
  App.P.setPTaskDatas(tasks);
  CGame.dispatchEvent(e.e17004);
}

/** A new chapter waits to be shown until the reward's popup is closed. */
let chapterWaits = false;

/**
 * Handlers write to the store before they dispatch, so that listeners who read it on the event
 * find the new state. Keep that order when adding one.
 */
export const TaskMgr = manager(
  'TaskMgr',
  {
    // Main tasks
    S2C_MTaskOk({ Ret, Award, TaskData }) {
      if (!isClaimed(Ret)) return;
      if (TaskData) App.P.getTaskMData().updataMTaskData(TaskData.Id, TaskData);
      App.U.tipIconAc(Award);
      CGame.dispatchEvent(e.e10024);
      CGame.guild?.resetGuideHandTime();
      CGame.dispatchEvent(e.e17001);
    },
    S2C_NMTask({ NTaskDatas = [] }) {
      const tasks = App.P.getTaskMData();
      // Object.values takes a plain array as well as a record with keys.
      for (const task of Object.values(NTaskDatas)) tasks.updataMTaskData(task.Id, task);
      if (tasks.hasCompleteMainTask()) CGame.guild?.resetGuideHandTime();
      CGame.dispatchEvent(e.e17001);
    },

    // Daily tasks
    S2C_DTaskOk({ Ret, DTaskOkMax = 0, Award, TaskOld, TaskNew }) {
      if (!isClaimed(Ret)) return;
      // The new total isn't read from the reply but counted up here, and the boxes of the day open
      // by it.
      App.P.setTaskDOKCount(App.P.getTaskDOKCount() + 1);
      App.P.setDTaskOkMax(DTaskOkMax);
      // A new task with neither Id nor Tar means that none follows. Then the old task is put back
      // in the state the reply gives it, and stays in the list; otherwise the new one replaces it.
      const hasNext = Boolean(TaskNew?.Id || TaskNew?.Tar);
      const kept = hasNext ? TaskNew : TaskOld;
      if (kept) App.P.getTaskDData().updateDTaskData(TaskOld?.Id ?? 0, kept);
      showAwards(Award);
      CGame.dispatchEvent(e.e17002);
    },
    S2C_NDTask({ Flag = 0, NTaskDatas = [], DTaskOk = 0, DTaskRefresh = 0, DTaskOkBox = [] }) {
      const tasks = App.P.getTaskDData();
      // Flag 0, also when it is left out, brings the whole day: counters, claimed boxes and a
      // fresh list. Any other value changes just the tasks that are sent and leaves the counters
      // alone.
      if (Flag === 0) {
        App.P.setTaskDOKCount(DTaskOk);
        App.P.setTaskDRefresh(DTaskRefresh);
        App.P.setTaskDOkBox(DTaskOkBox);
        tasks.onInitDTaskDataArr(Object.values(NTaskDatas));
      } else for (const task of Object.values(NTaskDatas)) if (task) tasks.updateDTaskData(task.Id, task);
      CGame.dispatchEvent(e.e17002);
    },
    S2C_DTaskBox({ Ret, Award }) {
      const tasks = App.P.getTaskDData();
      const { askedBox } = tasks;
      // Forgotten before the result is checked, so that a refused claim leaves no id behind for
      // the next reply to mark as claimed.
      tasks.askedBox = 0;
      if (!isClaimed(Ret)) return;
      if (askedBox) App.P.updateTaskDOkBox(askedBox);
      showAwards(Award);
      CGame.dispatchEvent(e.e17003);
    },
    S2C_DTaskRefresh({ Ret, RefreshId = 0, TaskData }) {
      if (!isClaimed(Ret)) return;
      App.P.setTaskDRefresh(App.P.getTaskDRefresh() + 1);
      // RefreshId is the task that goes; TaskData, usually with another id, comes in its place.
      if (TaskData) App.P.getTaskDData().updateDTaskData(RefreshId, TaskData);
      CGame.dispatchEvent(e.e17002);
    },

    // The story
    S2C_PTaskOk({ Ret, Award, TaskDatas }) {
      if (Ret !== 1) return;
      showAwards(Award);
      takeStory(TaskDatas);
    },
    S2C_NPTask: ({ NTaskDatas }) => takeStory(NTaskDatas),
    S2C_NPlot({ Plot = 0 }) {
      App.P.setPlot(Plot);
      CGame.dispatchEvent(e.e17004);
      // With the reward popup open the chapter is only noted, and showWaitingChapter opens it
      // later.
      chapterWaits = CGame.ui.getPanelByName('CommonGetRewardPanel') !== null;
      if (!chapterWaits) CGame.ui.showPanel(NEW_CHAPTER);
    },
  },
  {
    sendMTaskOk: (id: number) => Net.ask('C2S_MTaskOk', { MTaskId: id }),
    sendDTaskOk: (id: number) => Net.ask('C2S_DTaskOk', { DTaskId: id }),
    sendDTaskBox(id: number): void {
      // The id is kept only if the request was accepted for sending; otherwise askedBox keeps its
      // former value.
      if (Net.askAlone('C2S_DTaskBox', { DTaskBoxId: id })) App.P.getTaskDData().askedBox = id;
    },
    sendDTaskRefresh: (id: number) => Net.ask('C2S_DTaskRefresh', { RefreshId: id }),
    sendC2S_PTaskOk: (id: number) => Net.ask('C2S_PTaskOk', { PTaskId: Number(id) }),

    /** The popup of rewards has closed. */
    showWaitingChapter(): void {
      if (chapterWaits) whenHere(() => CGame.ui.showPanel(NEW_CHAPTER));
      // Cleared each time, so closing further popups doesn't open the same chapter again.
      chapterWaits = false;
    },
  },
);
