// Tasks of the experience road.
import type { TaskData } from '#protocol/index';

export class RoadTaskData {
  private readonly tasks = new Map<number, TaskData>();

  constructor(
    readonly chapter = 0,
    tasks: readonly TaskData[] = [],
  ) {
    for (const task of tasks) this.tasks.set(task.Id, { ...task });
  }

  getTask(id: number): TaskData | null {
    return this.tasks.get(id) ?? null;
  }
}
