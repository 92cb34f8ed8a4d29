// What the story asks of the player now, and what a tap on it does.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { TaskMgr } from '#data/tasks/TaskMgr';
import { TaskPlotData } from '#data/tasks/TaskPlotData';
import { tell } from '#data/tell';
import { BuildType } from '#protocol/index';

const FINISHED = 20771;
const PROGRESS = 54525;
const CHAPTER_DONE = 21099;
const NEXT_CHAPTER = 21101;

/**
 * The text is ready to show, while `open` is bound to the task or chapter that was current when
 * the line was made. Ask `storyLine` again after progress, or the tap acts on the old one.
 */
export interface StoryLine {
  text: string;
  /** Its reward waits. */
  isDone: boolean;
  open(): void;
}

const openTasks = (): unknown => CGame.ui.showPanel('TaskWnd');

/** Null when the story is told. */
export function storyLine(): StoryLine | null {
  // Each step is asked only when the one before gave nothing, so a chapter's reward stays hidden
  // as long as a task is current, and the next chapter is named last.
  return currentTask() ?? chapterReward() ?? nextChapter();
}

function currentTask(): StoryLine | null {
  const task = TaskPlotData.it().getFirstTaskData();
  // A task whose id has no row in the table counts as no task, and the line falls through to the
  // chapter's reward.
  const row = task && csvMgr.getDataById('TaskPlot', task.Id);
  if (!row) return null;
  const what = LMgr.TC(row.Describe);
  if (TaskPlotData.it().IsPlotTaskFinish(task))
    return {
      text: LMgr.Targs(FINISHED, what),
      isDone: true,
      // A finished task is reported straight from the line, without a window in between.
      open: () => TaskMgr.it().sendC2S_PTaskOk(task.Id),
    };
  // With 3 reached in `CurC` and 5 in `Condition`, the text gets the task's description, 3 and 5.
  return {
    text: LMgr.Targs(PROGRESS, what, task.CurC, row.Condition),
    isDone: false,
    open: () => CGame.guild?.showPlotTaskDayGuide(task.Id),
  };
}

function chapterReward(): StoryLine | null {
  // Here the tap only opens the tasks' window; nothing is claimed by the line itself.
  const reward = TaskPlotData.it().getPlotCompleteData();
  const row = reward && csvMgr.getDataById('TaskPlot', reward.Id);
  return row && { text: LMgr.Targs(CHAPTER_DONE, LMgr.TC(row.ZJName)), isDone: true, open: openTasks };
}

/** The palace opens it. */
function nextChapter(): StoryLine | null {
  const row = TaskPlotData.it().getNextPlotTask();
  if (!row) return null;
  // Shared by the line and by the message in `open`, so both name the same level and chapter.
  const told = [row.LimitLv, LMgr.TC(row.ZJName)] as const;
  return {
    text: LMgr.Targs(NEXT_CHAPTER, ...told),
    isDone: false,
    open() {
      // The palace is looked up by the level that the chapter asks for, not by the one the player
      // has. If the table has no such level, the tap repeats the line as a message.
      const palace = csvMgr.getDataBy('Build', { Type: BuildType.MainCity, Level: row.LimitLv });
      if (palace) CGame.guild?.showPlotOpenGuideInfo(palace.Id);
      else tell(NEXT_CHAPTER, ...told);
    },
  };
}

/** Tab of the tasks' window where a reward waits; 0 for none. */
export function finishedTasks(): number {
  // Main tasks go first: with rewards waiting in both, the answer is 1, and 2 comes only when no
  // main task is complete.
  if (App.P.getTaskMData().hasCompleteMainTask()) return 1;
  return App.P.getTaskDData().hasCompleteDayTask() ? 2 : 0;
}
