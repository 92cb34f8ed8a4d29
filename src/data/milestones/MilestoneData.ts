// Goals that the whole server reaches one after another, and the player's own tasks on the way.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { type MilestoneData as Progress, type TaskData, TaskState } from '#protocol/index';
import { FunOpenType } from '#types/features';
import { FunOpen } from '../progress/FunOpen';
import { storeOf } from '../stores';
import { type Milestone, MilestoneKind, type MilestoneTask, milestones, milestoneTasks } from './tables';

const RANKED = [MilestoneKind.Ranks, MilestoneKind.Cities];

/** `AFlag`: who gets the award. */
const enum Entitled {
  Everybody = 0,
  RankedPlayers = 1,
  RankedAlliances = 2,
}

export interface MilestoneState {
  redState: boolean;
  /** The player's own part or rank. */
  numStr: string;
  /** 1 can be claimed, 2 was. */
  getState: 0 | 1 | 2;
}

const same = (a: unknown, b: unknown): boolean => Number(a) === Number(b);

export class MilestoneData {
  static {
    register('MilestoneData', this);
  }

  /** As the server has reached them; the last one may still run. */
  private reached: Progress[] = [];
  private readonly known: Record<string, Progress | undefined> = {};

  static it(): MilestoneData {
    return storeOf(MilestoneData);
  }

  // ---- the server's milestones ---------------------------------------------------------------------------------------

  getSortMilestoneIdData(id: number): Milestone | undefined {
    return milestones().find(({ cfg }) => same(cfg.Id, id));
  }

  getMilestoneAllArrayCfgData(): readonly Milestone[] {
    return milestones();
  }

  /** Decided by who holds the famous cities. */
  isOfCities(id: number): boolean {
    return this.getSortMilestoneIdData(id)?.cfg.SType === MilestoneKind.Cities;
  }

  setServerAllData(records: Progress[] = []): void {
    this.reached = records;
    for (const record of records) this.known[record.Id] = record;
  }

  changeServerData(record: Progress): void {
    const at = this.reached.findIndex(({ Id }) => same(Id, record.Id));
    this.reached.splice(at < 0 ? this.reached.length : at, at < 0 ? 0 : 1, record);
    this.known[record.Id] = record;
  }

  getServerAllData(): readonly Progress[] {
    return this.reached;
  }

  getSortServerAllData(): Record<string, Progress | undefined> {
    return this.known;
  }

  /** The last one has ended. */
  private get isOver(): boolean {
    return CGame.time.serverTime >= (this.reached.at(-1)?.CloseTime ?? Infinity);
  }

  /** The last one that is finished; 0 for none. */
  getOverMilestoneId(): number {
    const last = this.reached.at(-1);
    return (last && last.OkTime > 0 && this.isOver ? last : this.reached.at(-2))?.Id ?? 0;
  }

  /** The one whose troops are given away; -1 for none. */
  getGetMilestoneArmId(): number {
    const ended = this.isOver ? this.reached : this.reached.slice(0, -1);
    return ended.findLast(({ Id }) => this.getSortMilestoneIdData(Id))?.Id ?? -1;
  }

  setGetState(id: number, userId: number): void {
    const record = this.reached.find(({ Id }) => same(Id, id));
    if (record) record.OkMap = { ...record.OkMap, [userId]: CGame.time.serverTime };
  }

  /** What reaching the goal before gives while this one runs: none once it has begun without. */
  gainOf({ cfg, curIndex, attrDes }: Milestone): string {
    const before = milestones()[curIndex - 1];
    const isMissed = this.known[cfg.Id] && before && !this.known[before.cfg.Id]?.OkTime;
    return isMissed ? '' : attrDes;
  }

  getMilestoneIdRP({ cfg }: Milestone, record: Progress): MilestoneState {
    if (!(record.OkTime > 0)) return { redState: false, numStr: '0', getState: 0 };
    const me = App.P.getUserId();
    const isForAll =
      cfg.AFlag === Entitled.Everybody &&
      cfg.SType !== MilestoneKind.Throne &&
      record.InMapSum >= cfg.SumCondition;
    const isListed = cfg.AFlag !== Entitled.Everybody && (record.UserArr ?? []).includes(me);
    const isClaimed = (record.OkMap?.[me] ?? 0) > 0;
    const redState = !isClaimed && (isForAll || isListed);
    return { redState, numStr: ownPart(cfg, record), getState: isClaimed ? 2 : redState ? 1 : 0 };
  }

  // ---- the player's tasks --------------------------------------------------------------------------------------------

  getMilestoneTaskIdData(taskId: number): MilestoneTask | null {
    return milestoneTasks().get(Number(taskId)) ?? null;
  }

  /** By task; `firstData` is the first one. */
  getMilestoneIdTaskData(
    id: number,
  ): { itemData: Record<string, MilestoneTask>; firstData: MilestoneTask } | null {
    const all = [...milestoneTasks().values()].filter(({ cfg }) => same(cfg.Milestone, id));
    const [firstData] = all;
    return firstData
      ? { itemData: Object.fromEntries(all.map((task) => [task.cfg.Id, task])), firstData }
      : null;
  }

  private tasksOf(id: number): TaskData[] {
    const tasks = App.P.getMSTaskData();
    return tasks.filter((task) => same(this.getMilestoneTaskIdData(task.Id)?.cfg.Milestone, id));
  }

  setMyTaskData(news: readonly TaskData[] = []): void {
    for (const task of news) {
      const at = App.P.getMSTaskData().findIndex(({ Id }) => same(Id, task.Id));
      if (at >= 0) App.P.setMSTaskData(at, task);
    }
  }

  setMyTaskState(taskId: number, state: TaskState): void {
    const at = App.P.getMSTaskData().findIndex(({ Id }) => same(Id, taskId));
    if (at >= 0) App.P.setMSTaskState(at, state);
  }

  getTaskRP(id: number): boolean {
    return this.tasksOf(id).some(({ Do }) => Do === TaskState.Done);
  }

  /** The first that isn't claimed, or the last one. */
  getCurTaskData(id: number): TaskData | undefined {
    const tasks = this.tasksOf(id);
    return tasks.find(({ Do }) => Do !== TaskState.Rewarded) ?? tasks.at(-1);
  }

  /** The award of the one that runs waits for its end; its tasks don't. */
  getMilestoneRP(): boolean {
    if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1044)) return false;
    const ended = this.isOver ? this.reached.length : this.reached.length - 1;
    return this.reached.some((record, i) => {
      const milestone = this.getSortMilestoneIdData(record.Id);
      if (!milestone) return false;
      return (i < ended && this.getMilestoneIdRP(milestone, record).redState) || this.getTaskRP(record.Id);
    });
  }
}

/** What the player or his alliance has done, or the rank among others once there are enough of them. */
function ownPart({ SType, AFlag, Comin, SumCondition }: Milestone['cfg'], record: Progress): string {
  const [me, alliance] = [App.P.getUserId(), App.P.getGangId()];
  const kind = SType;
  if (kind === MilestoneKind.Throne) return '0';
  if (!RANKED.includes(kind)) {
    const owner = Comin === 1 ? me : Comin === 2 ? alliance : 0;
    return String(record.InMapOne?.[owner] ?? 0);
  }
  const { UserRank = [], GangRank = [] } = record;
  const needed = SumCondition;
  if (AFlag === Entitled.RankedPlayers && UserRank.length >= needed)
    return String(1 + UserRank.findIndex(({ U }) => same(U, me)));
  if (AFlag !== Entitled.RankedAlliances || GangRank.length < needed || alliance <= 0) return '0';
  const at = GangRank.findIndex(({ Id }) => same(Id, alliance));
  return String(kind === MilestoneKind.Cities ? (GangRank[at]?.SumPower ?? 0) : at + 1);
}
