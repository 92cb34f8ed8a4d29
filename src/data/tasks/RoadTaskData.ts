// The experience road: chapters of steps with rewards, and a reward for each chapter that must be bought.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { type TaskData, TaskState } from '#protocol/index';
import { e } from '#types/events';
import type { TaskDataInfo } from './TaskDataInfo';
import { TaskList } from './TaskList';

type Step = Row<'TaskRoad'>;

const rowOf = (id: number): Step | undefined => csvMgr.getCsvData('TaskRoad')?.[id];
const isStep = (row: Step | undefined): row is Step => row !== undefined && row.PlotOk === 0;

export class RoadTaskData {
  private readonly tasks = new TaskList();
  private current: TaskDataInfo | null = null;
  /** The last chapter that the player has heard of. */
  private lastChapter = 0;
  /** Chapters whose bought reward he has looked at. */
  private readonly seenChapters = new Set<number>();
  /** The bought reward may light the main screen's red point. */
  isNeedShowCostTip = true;

  constructor(
    private chapter = 0,
    tasks?: readonly TaskData[],
  ) {
    if (tasks) this.updateTaskList(tasks);
  }

  /** `claimedId`: the reply may still list it as claimable. */
  updateTaskList(tasks: readonly TaskData[], claimedId = -1): void {
    const isClaimed = ({ Id }: TaskData): boolean => claimedId > 0 && Number(Id) === Number(claimedId);
    this.tasks.add(tasks.map((task) => (isClaimed(task) ? { ...task, Do: TaskState.Rewarded } : task)));
    this.syncCurrentTask(true);
  }

  setCurrentChapter(chapter: number): void {
    if (chapter !== this.chapter && this.chapter > 0) this.isNeedShowCostTip = true;
    this.chapter = chapter;
  }

  getCurrentChapter(): number {
    const row = this.current && rowOf(this.current.Id);
    return row ? row.PlotB : this.chapter;
  }

  getEndChapterIdx(): number {
    return this.lastChapter;
  }

  getTaskInfoByID(id: number): TaskDataInfo | null {
    return this.tasks.get(id);
  }

  // ---- the current step --------------------------------------------------------------------------------------------

  getCurrentTask(): TaskDataInfo | null {
    this.syncCurrentTask();
    return this.current;
  }

  /** Who listens may ask again: an unforced call that finds nothing stays quiet. */
  syncCurrentTask(force = false): void {
    if (!csvMgr.hasData('TaskRoad') || (this.current && !force)) return;
    this.current = this.chooseTask();
    for (const { Id } of this.tasks.all) this.lastChapter = Math.max(this.lastChapter, rowOf(Id)?.PlotB ?? 0);
    if (force || this.current) CGame.dispatchEvent(e.e38001);
  }

  /** The first step that runs or can be claimed, else the last one claimed. */
  private chooseTask(): TaskDataInfo | null {
    const steps = this.tasks.all.filter(({ Id }) => isStep(rowOf(Id)));
    const level = App.P.getMainCityLev();
    const open = steps.filter(
      (task) => task.IsFinish() || (task.IsRuning() && Number(rowOf(task.Id)?.LimitLv) <= level),
    );
    const claimed = steps.filter((task) => task.IsCompleted());
    return lowest(open) ?? claimed.at(-1) ?? highest(this.tasks.all);
  }

  // ---- chapters and red points -------------------------------------------------------------------------------------

  checkChapterIsComplete(chapter: number): boolean {
    if (chapter < this.getCurrentChapter()) return true;
    const steps = csvMgr.getDataArr('TaskRoad', { PlotB: chapter, PlotOk: 0 });
    return steps.every(({ Id }) => {
      const task = this.tasks.get(Id);
      return task !== null && !task.IsRuning();
    });
  }

  /** A step of the chapter can be claimed. */
  IsCanGetReward(chapter: number): boolean {
    return this.claimable().some(({ row }) => isStep(row) && row.PlotB === chapter);
  }

  /** A step up to the current one can be claimed. */
  HasReward(): boolean {
    const last = this.current?.Id ?? 0;
    return this.claimable().some(({ id, row }) => isStep(row) && id <= last);
  }

  HasCanBuyReward(): boolean {
    const next = this.current?.Id ?? 0;
    return this.isNeedShowCostTip && this.claimable().some(({ id, row }) => !isStep(row) && id < next);
  }

  HasChapterReward(chapter: number): boolean {
    const last = this.current?.Id ?? 0;
    const isNew = !this.seenChapters.has(chapter);
    return this.claimable().some(
      ({ id, row }) => row.PlotB === chapter && id <= last && (isStep(row) || isNew),
    );
  }

  private claimable(): { id: number; row: Step }[] {
    return this.tasks.finished.flatMap(({ Id }) => {
      const row = rowOf(Id);
      return row ? [{ id: Id, row }] : [];
    });
  }

  /** Everything is claimed; so it is while there is nothing. */
  IsFullComplete(): boolean {
    return this.tasks.all.every((task) => task.IsCompleted());
  }

  setChapterBuyFlagClicked(chapter: number): void {
    this.seenChapters.add(chapter);
  }
}

const lowest = (tasks: readonly TaskDataInfo[]): TaskDataInfo | null =>
  tasks.reduce<TaskDataInfo | null>((least, task) => (least && least.Id < task.Id ? least : task), null);

const highest = (tasks: readonly TaskDataInfo[]): TaskDataInfo | null =>
  tasks.reduce<TaskDataInfo | null>((most, task) => (most && most.Id > task.Id ? most : task), null);
