// Main tasks.
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { TaskData } from '#protocol/index';
import { FunOpenType } from '#types/features';
import { FunOpen } from '../progress/FunOpen';
import type { TaskDataInfo } from './TaskDataInfo';
import { TaskList } from './TaskList';

/** More aren't listed. */
const MOST = 15;

export class TaskMData {
  private readonly tasks: TaskList;

  constructor(tasks: readonly TaskData[] = []) {
    this.tasks = new TaskList(tasks);
  }

  updataMTaskData(id: number, task: TaskData): void {
    this.tasks.add([{ ...task, Id: id }]);
  }

  getMainTaskDataByTaskID(id: number): TaskDataInfo | null {
    return this.tasks.get(id);
  }

  /** Rows of the tasks that are listed, in their order. */
  getMTaskCfgArr(): Row<'Task'>[] {
    const rows = csvMgr.getCsvData('Task') ?? {};
    return this.tasks.all.flatMap(({ Id }) => rows[Id] ?? []).slice(0, MOST);
  }

  /** The one to point at: the first that can be claimed, else the first that runs. */
  getFirstMainTask(): TaskDataInfo | null {
    const tasks = (csvMgr.getCsvDataArray('Task') ?? []).flatMap(({ Id }) => this.tasks.get(Id) ?? []);
    return tasks.find((task) => task.IsFinish()) ?? tasks.find((task) => task.IsRuning()) ?? null;
  }

  hasCompleteMainTask(): boolean {
    const { finished } = this.tasks;
    if (finished.length === 0 || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1036)) return false;
    const rows = csvMgr.getCsvData('Task');
    return finished.some(({ Id }) => rows?.[Id]);
  }
}
