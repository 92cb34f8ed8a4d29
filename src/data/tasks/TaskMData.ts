// Main tasks.
import type { TaskData } from '#protocol/index';

export class TaskMData {
  private readonly tasks = new Map<number, TaskData>();

  constructor(tasks: readonly TaskData[] = []) {
    for (const task of tasks) this.updataMTaskData(task.Id, task);
  }

  updataMTaskData(id: number, task: TaskData): void {
    this.tasks.set(id, { ...task, Id: id });
  }

  getMainTaskDataByTaskID(id: number): TaskData | null {
    return this.tasks.get(id) ?? null;
  }
}
