// The player's tasks for his alliance, and the pass whose awards they bring.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { type TaskData, TaskState, type Time } from '#protocol/index';
import { fromRecord } from '../player/fromRecord';
import { storeOf } from '../stores';
import type { TaskDataInfo } from '../tasks/TaskDataInfo';
import { TaskList } from '../tasks/TaskList';

/**
 * Keeps the player's main, daily and weekly alliance tasks, and a pass with a normal and a special
 * row of awards. The user record fills the store first, and the sync methods bring later changes.
 * Weekly tasks and the ids of claimed ones arrive separately, so each of those paths ends in
 * markClaimed, which makes them agree whichever comes first. The red points at the end combine
 * finished tasks with reached but unclaimed levels of the pass. Pass values are compared as
 * numbers: None or less means that nothing is bought.
 */
export const enum Pass {
  None = 0,
  Normal = 1,
  Special = 2,
}

type Tasks = readonly (TaskData | null)[];

/** All others wait until this one is claimed. */
const firstTask = fromTable('GangTask', 0, ({ list }) => Math.min(...list.map(({ Id }) => Id)));

export class UnionTaskData {
  /**
   * Runs when the module is loaded, so importing it is enough to have the user record taken. The
   * store is looked up inside the callback, so each record goes to the instance that it() gives at
   * that moment.
   */
  static {
    register('UnionTaskData', this);
    fromRecord((user) => {
      const tasks = UnionTaskData.it();
      tasks.syncMTaskList(user.GangMTaskDatas);
      // The record brings the whole daily list, so what was held is cleared first; a sync without
      // the flag adds to it.
      tasks.syncDTaskList(user.GangDTaskDatas, true);
      // Only the claimed ids are taken here. The tasks they belong to are marked once
      // syncWTaskList brings them.
      tasks.syncWTaskCompleteInfo(user.GangWTaskOk);
      tasks.initForbesInfo(
        user.GangForbesFlag,
        user.GangForbesTime,
        user.GangForbesCAwards,
        user.GangForbesGAwards,
        user.GangForbesLevBuy,
      );
    });
  }

  private readonly main = new TaskList();
  private readonly daily = new TaskList();
  private readonly weekly = new TaskList();
  /** Weekly tasks claimed since the week began. */
  private claimed = new Set<number>();
  private pass = Pass.None;
  private passTime: Time = 0;
  /** Levels of the pass whose awards are claimed. */
  private normalLevel = 0;
  private specialLevel = 0;
  private boughtPoints = 0;

  static it(): UnionTaskData {
    return storeOf(UnionTaskData);
  }

  // ---- changes -----------------------------------------------------------------------------------------------------

  syncMTaskList(tasks: Tasks = []): void {
    this.main.add(tasks);
  }

  syncDTaskList(tasks: Tasks = [], clear = false): void {
    if (clear) this.daily.clear();
    this.daily.add(tasks);
  }

  syncWTaskList(tasks: Tasks = []): void {
    this.weekly.add(tasks);
    // Has to follow the add, since a task may arrive in a state from before its claim.
    this.markClaimed();
  }

  syncWTaskCompleteInfo(ids: readonly number[] = []): void {
    // A Set doesn't convert when it compares, so '7' and 7 would be different ids. They are made
    // numbers here, in updateWTaskComplete and in the lookup alike. This call replaces the whole
    // set, while the next one adds a single id.
    this.claimed = new Set(ids.map(Number));
    this.markClaimed();
  }

  updateWTaskComplete(id: number): void {
    this.claimed.add(Number(id));
    this.markClaimed();
  }

  private markClaimed(): void {
    // Tasks that are already completed are left out, so nothing is added again without need. A
    // claimed id without a task has no effect yet.
    const late = this.weekly.all.filter((task) => this.claimed.has(task.Id) && !task.IsCompleted());
    // The change goes through add with a copy instead of being written into the held task.
    if (late.length > 0) this.weekly.add(late.map((task) => ({ ...task, Do: TaskState.Rewarded })));
  }

  initForbesInfo(flag = 0, time: Time = 0, normal = 0, special = 0, bought = 0): void {
    this.pass = flag;
    this.passTime = time;
    this.syncGangForbesAwards(normal, special);
    this.boughtPoints = bought;
  }

  /**
   * Both levels are overwritten, so a caller must pass the unchanged one too.
   */
  syncGangForbesAwards(normal: number, special: number): void {
    this.normalLevel = normal;
    this.specialLevel = special;
  }

  syncGangForbeBuyPoint(points: number): void {
    this.boughtPoints = points;
  }

  // ---- tasks -------------------------------------------------------------------------------------------------------

  getFirstMTaskCfgID(): number {
    return firstTask();
  }

  HasFirstMTask(): boolean {
    // The comparison with false matters: a first task that isn't in the list gives undefined,
    // which must not count as open.
    return this.main.get(firstTask())?.IsCompleted() === false;
  }

  getMTaskList(): readonly TaskDataInfo[] {
    const first = this.main.get(firstTask());
    // While the first task is open it is the only one shown. If it is completed or absent, all
    // open ones are.
    return first && !first.IsCompleted() ? [first] : this.main.all.filter((task) => !task.IsCompleted());
  }

  HasMainTask(): boolean {
    return this.main.all.some((task) => !task.IsCompleted());
  }

  getDTaskList(): readonly TaskDataInfo[] {
    return this.daily.all;
  }

  getWTaskList(): readonly TaskDataInfo[] {
    return this.weekly.all;
  }

  checkWTaskCompleteById(id: number): boolean {
    return this.claimed.has(Number(id));
  }

  // ---- pass --------------------------------------------------------------------------------------------------------

  getForbesFlag(): Pass {
    return this.pass;
  }

  IsNeedBuyForbes(): boolean {
    return this.pass <= Pass.None;
  }

  IsBuyNormalAwards(): boolean {
    return this.pass === Pass.Normal;
  }

  IsBuySpacialAwards(): boolean {
    return this.pass === Pass.Special;
  }

  getForbesLastTime(): Time {
    return this.passTime;
  }

  getForbesNormalAwardLevel(): number {
    return this.normalLevel;
  }

  getForbesSpacialAwardLevel(): number {
    return this.specialLevel;
  }

  getForbesBuyPoint(): number {
    return this.boughtPoints;
  }

  /** Of the pass that the player has bought. */
  getCurrentCompletePoint(): number {
    if (this.IsBuyNormalAwards()) return this.normalLevel;
    return this.IsBuySpacialAwards() ? this.specialLevel : 0;
  }

  // ---- red points --------------------------------------------------------------------------------------------------

  IsCanGetMTaskReward(): boolean {
    // While the first task is open, other finished main tasks don't call, in keeping with
    // getMTaskList, which doesn't show them.
    return this.HasFirstMTask()
      ? this.main.get(firstTask())?.IsFinish() === true
      : this.main.finished.length > 0;
  }

  IsCanGetDTaskReward(): boolean {
    return this.daily.finished.length > 0;
  }

  IsCanGetWTaskReward(): boolean {
    return this.weekly.finished.length > 0;
  }

  IsCanGetExAward(): boolean {
    if (this.IsNeedBuyForbes()) return false;
    // Some pass is bought at this point, so whatever isn't Normal is measured by the special
    // level.
    const claimed = this.IsBuyNormalAwards() ? this.normalLevel : this.specialLevel;
    const points = App.P.getGangForbesPoint();
    const levels = csvMgr.getCsvDataArray('GangTaskForbes') ?? [];
    // With levels 10, 30 and 50 and 30 points, a claim up to 10 leaves level 30 to take. A claim
    // up to 30 leaves none, as 50 isn't reached.
    return levels.some(({ Lev }) => claimed < Lev && Lev <= points);
  }

  IsHasTaskRedFlag(): boolean {
    return (
      this.IsCanGetMTaskReward() ||
      this.IsCanGetDTaskReward() ||
      this.IsCanGetWTaskReward() ||
      this.IsCanGetExAward()
    );
  }
}
