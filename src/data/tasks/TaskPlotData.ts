// Tasks of the story, by chapter. A chapter has a reward of its own once its tasks are done.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { type ItemPair, type TaskData, TaskState } from '#protocol/index';
import { counted } from '../counted';
import { storeOf } from '../stores';

/**
 * What is known of one chapter. Its own task is kept apart from the steps in serverTaskData, but
 * cfgData has the rows of both.
 */
export interface PlotChapter {
  /** The chapter's own task. */
  zjServerTaskData: TaskData | null;
  serverTaskData: Record<number, TaskData>;
  cfgData: Record<number, { cfg: Row<'TaskPlot'>; sortReward: readonly ItemPair[] }>;
}

/**
 * Undefined while the table isn't loaded, as well as for an unknown id.
 */
const rowOf = (id: number): Row<'TaskPlot'> | undefined => csvMgr.getCsvData('TaskPlot')?.[id];

export class TaskPlotData {
  static {
    register('TaskPlotData', this);
  }

  static it(): TaskPlotData {
    return storeOf(TaskPlotData);
  }

  /** The player's own records, by chapter. */
  private readonly chapters = counted(['tasks'], () => {
    const chapters: Record<number, PlotChapter> = {};
    for (const task of App.P.getPTaskDatas()) {
      const cfg = rowOf(task.Id);
      // A task without a row has no chapter to go to and is left out. Before the table is loaded
      // that holds for all of them, and the result is empty.
      if (!cfg) continue;
      chapters[cfg.PlotB] ??= { zjServerTaskData: null, serverTaskData: {}, cfgData: {} };
      const chapter = chapters[cfg.PlotB] as PlotChapter;
      if (cfg.PlotOk === 1) chapter.zjServerTaskData = task;
      else chapter.serverTaskData[task.Id] = task;
      chapter.cfgData[task.Id] = { cfg, sortReward: listCell(cfg.Award) };
    }
    return chapters;
  });

  getZJTaskData(chapter: number): PlotChapter | null {
    return this.chapters()[chapter] ?? null;
  }

  getAllTaskData(): Readonly<Record<number, PlotChapter>> {
    return this.chapters();
  }

  // ---- the current chapter -----------------------------------------------------------------------------------------

  /** The task that comes next. */
  getFirstTaskData(): TaskData | null {
    const chapter = this.getZJTaskData(App.P.getPlot());
    const open = Object.values(chapter?.serverTaskData ?? {}).filter(({ Do }) => Do !== TaskState.Rewarded);
    // A step without a place, or with place 0, goes last. Two such steps give Infinity - Infinity,
    // which is NaN and falsy, so the id decides between them.
    const placeOf = ({ Id }: TaskData): number => Number(rowOf(Id)?.PlotS) || Number.POSITIVE_INFINITY;
    // With step 11 at place 2 and step 12 at place 1, step 12 comes first despite its higher id.
    return open.sort((a, b) => placeOf(a) - placeOf(b) || a.Id - b.Id)[0] ?? null;
  }

  getCurrentPlotTaskID(): number {
    return this.getFirstTaskData()?.Id ?? 0;
  }

  /** The chapter's own reward, until it's claimed. */
  getPlotCompleteData(): TaskData | null {
    const reward = this.getZJTaskData(App.P.getPlot())?.zjServerTaskData;
    return reward && reward.Do !== TaskState.Rewarded ? reward : null;
  }

  /** Announces the next chapter. */
  getNextPlotTask(): Row<'TaskPlot'> | null {
    // Looks in the table and not in the player's records, which needn't hold the next chapter yet.
    // Null after the last chapter.
    return csvMgr.getDataBy('TaskPlot', { PlotB: App.P.getPlot() + 1, PlotOk: 1 });
  }

  IsPlotTaskFinish(task: TaskData | null): boolean {
    if (task?.Do !== TaskState.Done) return false;
    // A done step still doesn't count while the main city is too low: limit 6 fails at level 5.
    // Without a row there is no limit.
    return (rowOf(task.Id)?.LimitLv ?? 0) <= App.P.getMainCityLev();
  }

  /** The main screen's red point. */
  IsHasTaskComplete(): boolean {
    const task = this.getFirstTaskData();
    // As long as a step is unclaimed, it alone decides. The chapter's own reward is looked at only
    // when no step is left.
    return task ? this.IsPlotTaskFinish(task) : this.getPlotCompleteData() !== null;
  }
}
