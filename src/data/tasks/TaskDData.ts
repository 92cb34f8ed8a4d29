// Tasks of the day, and the boxes that open by how many of them are done.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import type { TaskData } from '#protocol/index';
import { FunOpenType } from '#types/features';
import { FunOpen } from '../progress/FunOpen';
import type { TaskDataInfo } from './TaskDataInfo';
import { TaskList } from './TaskList';

export class TaskDData {
  private readonly tasks: TaskList;
  /** The box that was asked for, or 0: replies don't name it. */
  askedBox = 0;

  constructor(tasks: readonly TaskData[] = []) {
    this.tasks = new TaskList(tasks);
  }

  onInitDTaskDataArr(tasks: readonly TaskData[]): void {
    this.tasks.clear();
    this.tasks.add(tasks);
  }

  /** The task takes the place of another one. */
  updateDTaskData(oldId: number, task: TaskData): void {
    this.tasks.remove(oldId);
    this.tasks.add([task]);
  }

  /** What can be claimed first, what is claimed last. */
  getDTaskDataArr(): readonly TaskDataInfo[] {
    return this.tasks.all;
  }

  hasCompleteDayTask(): boolean {
    if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1037)) return false;
    return this.tasks.finished.length > 0 || this.hasTaskDBoxComplete();
  }

  hasTaskDBoxComplete(): boolean {
    const claimed = App.P.getUserData()?.DTaskOkBox;
    if (!claimed || !csvMgr.hasData('TaskBox') || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1037))
      return false;
    const done = App.P.getTaskDOKCount();
    const boxes = csvMgr.getCsvDataArray('TaskBox') ?? [];
    return boxes.some(({ Id, Num }) => Num <= done && !claimed.includes(Id));
  }
}
