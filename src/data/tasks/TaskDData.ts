// Tasks of the day.
import type { TaskData } from '#protocol/index';

export class TaskDData {
  private tasks: TaskData[] = [];

  constructor(tasks: readonly TaskData[] = []) {
    this.onInitDTaskDataArr(tasks);
  }

  onInitDTaskDataArr(tasks: readonly TaskData[]): void {
    this.tasks = tasks.map((task) => ({ ...task }));
  }

  getDTaskDataArr(): readonly TaskData[] {
    return this.tasks;
  }
}
