// Tasks of one kind by their id. Which of them can be claimed, and their order, are worked out when one changes.
import type { TaskData } from '#protocol/index';
import { changed } from '../counted';
import { TaskDataInfo } from './TaskDataInfo';

export class TaskList {
  private readonly tasks = new Map<number, TaskDataInfo>();
  private sorted: readonly TaskDataInfo[] | null = null;
  private claimable: readonly TaskDataInfo[] = [];

  constructor(tasks: Iterable<TaskData | null> = []) {
    this.add(tasks);
  }

  /** A task takes the place of the one with its id. */
  add(tasks: Iterable<TaskData | null>): void {
    for (const task of tasks) if (task) this.tasks.set(Number(task.Id), new TaskDataInfo(task));
    this.settle();
  }

  remove(id: number): void {
    if (this.tasks.delete(id)) this.settle();
  }

  clear(): void {
    this.tasks.clear();
    this.settle();
  }

  private settle(): void {
    this.sorted = null;
    this.claimable = [...this.tasks.values()].filter((task) => task.IsFinish());
    changed('tasks');
  }

  get(id: number): TaskDataInfo | null {
    return this.tasks.get(Number(id)) ?? null;
  }

  /** What can be claimed first, what is claimed last. */
  get all(): readonly TaskDataInfo[] {
    this.sorted ??= [...this.tasks.values()].sort(TaskDataInfo.compare);
    return this.sorted;
  }

  /** Tasks whose reward waits. */
  get finished(): readonly TaskDataInfo[] {
    return this.claimable;
  }
}
