// A task and how far the player is with it.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { type TaskData, TaskState } from '#protocol/index';

/** What can be claimed first, what is claimed last. */
const PLACES = { [TaskState.Done]: 0, [TaskState.Running]: 1, [TaskState.Rewarded]: 2 };

/** As the server tells of it. */
export class TaskThreadData implements TaskData {
  readonly Id: number;
  readonly Type: number;
  readonly CurC: number;
  readonly Tar: number;
  readonly Do: TaskState;

  /** Of the server's record, which leaves out what is 0. */
  constructor({ Id = 0, Type = 0, CurC = 0, Tar = 0, Do = TaskState.Running }: Partial<TaskData> = {}) {
    this.Id = Id;
    this.Type = Type;
    this.CurC = CurC;
    this.Tar = Tar;
    this.Do = Do;
  }
}

export class TaskDataInfo extends TaskThreadData {
  IsRuning(): boolean {
    return this.Do === TaskState.Running;
  }

  /** Its reward waits. */
  IsFinish(): boolean {
    return this.Do === TaskState.Done;
  }

  IsCompleted(): boolean {
    return this.Do === TaskState.Rewarded;
  }

  /** Of a main task. */
  override toString(withProgress = true): string {
    const row = csvMgr.getDataById('Task', this.Id);
    if (!row) return '';
    return LMgr.TC(row.Describe) + (withProgress ? ` (${this.CurC}/${row.Condition})` : '');
  }

  /** The order in which tasks are listed. */
  static compare(a: TaskData, b: TaskData): number {
    return PLACES[a.Do] - PLACES[b.Do] || a.Id - b.Id;
  }
}
