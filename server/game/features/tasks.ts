// Tasks: main, daily, of the story and of the road. They follow what the player does, and pay when he claims them.
import type { GameReplies } from '#protocol/catalogue';
import type { ItemPair } from '#protocol/common';
import { BuildType } from '#protocol/records/city';
import { type TaskData, TaskState } from '#protocol/records/task';
import { milestoneTables } from '../../../content/rules/milestones';
import { roadTables } from '../../../content/rules/road';
import { chapterGains, type Deed, taskTables } from '../../../content/rules/tasks';
import type { Answers, Push } from '../answers';
import { highest, levelsOf } from '../city/levels';
import { dayOf } from '../day';
import { type Done, deedOf } from '../deeds';
import { kept, now, type Player } from '../players';
import { earn, pairsOf } from '../purse';

const { Task, TaskDay, TaskBox, TaskPlot } = taskTables;
const { TaskRoad } = roadTables;

/**
 * What the task tables have in common. Deed says what is measured, Target narrows it (a level or a
 * chapter, say), and Condition is the number to be reached.
 */
interface Rule {
  Id: number;
  Type: number;
  Deed: string;
  Target: number;
  Condition: number;
  Award: readonly (readonly number[])[];
}

/**
 * A deed that hasn't been done yet has no entry and reads as 0.
 */
type Counts = { [Name in Deed]?: number };

/**
 * Two sets of counters: startDay replaces today's and leaves the other alone. The number of open
 * areas is noted when the record is first made, so that only later ones count for tasks.
 */
const memory = (player: Player) =>
  kept(player, 'tasks', () => ({
    /** Of the first day on, and of today. */
    all: {} as Counts,
    today: {} as Counts,
    day: dayOf(now()),
    /** Areas that were open at the beginning. */
    open: player.user.MainCity.Unlock?.length ?? 0,
  }));

// ---- how far the player is ---------------------------------------------------------------------------------------------

function progress(player: Player, { Deed: deed, Target }: Rule, counts: Counts): number {
  // The named cases are read from the player's state as it stands, whatever the counters say; the
  // rest are looked up in the counters that the caller hands over.
  switch (deed) {
    case 'raise':
      return highest(player, Target);
    case 'own':
      // With Target 5, houses of levels 3, 5 and 7 count as 2.
      return levelsOf(player, BuildType.House).filter((level) => level >= Target).length;
    case 'open':
      return (player.user.MainCity.Unlock?.length ?? 0) - memory(player).open;
    case 'chapter':
      // A step counts here once its reward has been claimed; being done isn't enough.
      return stepsOf(Target).filter(({ Id }) => stateIn(player.user.PTaskDatas, Id) === TaskState.Rewarded)
        .length;
    case 'road':
      // Unlike in the story, a step counts as soon as it's done, claimed or not. The states are
      // read live while update() goes through the same list, so a row sees the steps finished
      // before it in that pass, and those after it at the next one.
      return TaskRoad.filter(
        ({ Id, PlotB, PlotOk }) =>
          PlotB === Target &&
          PlotOk === 0 &&
          (stateIn(player.user.RoadTaskDatas, Id) ?? TaskState.Running) !== TaskState.Running,
      ).length;
    default:
      return counts[deed as Deed] ?? 0;
  }
}

/**
 * Rows with PlotOk 0 are the steps of a chapter; the one with PlotOk 1 closes it.
 */
const stepsOf = (chapter: number) =>
  TaskPlot.filter(({ PlotB, PlotOk }) => PlotB === chapter && PlotOk === 0);
const stateIn = (tasks: readonly TaskData[], id: number): TaskState | undefined =>
  tasks.find(({ Id }) => Id === id)?.Do;

export const fresh = ({ Id, Type, Condition }: Rule): TaskData => ({
  Id,
  Type,
  CurC: 0,
  Tar: Condition,
  Do: TaskState.Running,
});

/** Brings a line of tasks up to date; answers those that changed. */
function update(
  player: Player,
  tasks: readonly TaskData[],
  rules: readonly Rule[],
  counts: Counts,
): TaskData[] {
  // The filter changes tasks as it goes, and what it returns are the player's own objects. Tasks
  // that are done or rewarded are left out, so a later fall in progress can't take them back.
  return tasks.filter((task) => {
    const rule = rules.find(({ Id }) => Id === task.Id);
    if (!rule || task.Do !== TaskState.Running) return false;
    // Capped before it's compared: with Condition 5 and progress 7, CurC stays at 5 and nothing is
    // reported again. While a task runs, CurC can also fall.
    const reached = Math.min(rule.Condition, progress(player, rule, counts));
    if (reached === task.CurC) return false;
    task.CurC = reached;
    if (reached >= rule.Condition) task.Do = TaskState.Done;
    return true;
  });
}

// ---- beginning and following -------------------------------------------------------------------------------------------

export function begin(player: Player): void {
  const { user } = player;
  user.MTaskDatas = Task.map(fresh);
  user.PTaskDatas = TaskPlot.map(fresh);
  user.RoadTaskDatas = TaskRoad.map(fresh);
  user.Plot = user.Road = 1;
  // Has to come before the counters are taken out below: it creates the daily tasks and puts a new
  // object in the place of today's counters.
  startDay(player);
  const { all, today } = memory(player);
  // Counts at once what a new player already has, such as the levels of his buildings. Nothing is
  // pushed here.
  update(player, user.MTaskDatas, Task, all);
  update(player, user.PTaskDatas, TaskPlot, all);
  update(player, user.RoadTaskDatas, TaskRoad, all);
  update(player, user.DTaskDatas, TaskDay, today);
}

/** The story may have grown since he was last here. */
export function newDay({ user }: Player): void {
  // Only rows that he lacks are added; the tasks he has keep their progress.
  const isNew = ({ Id }: Rule): boolean => stateIn(user.PTaskDatas, Id) === undefined;
  user.PTaskDatas.push(...TaskPlot.filter(isNew).map(fresh));
  // Whoever claimed the end of the last chapter stayed in it, because there was no next one. If
  // its steps exist by now, he moves on here.
  const reward = TaskPlot.find(({ PlotB, PlotOk }) => PlotB === user.Plot && PlotOk === 1);
  if (reward && stateIn(user.PTaskDatas, reward.Id) === TaskState.Rewarded) goOn(user);
}

/** Whether there's a next chapter. */
function goOn(user: Player['user']): boolean {
  // Plot isn't raised beyond the last chapter that has steps; claiming and newDay() both rely on
  // that.
  const isThere = stepsOf(user.Plot + 1).length > 0;
  if (isThere) user.Plot++;
  return isThere;
}

function startDay(player: Player): void {
  const { user } = player;
  // Being here counts as today's login. Assigning into the kept record leaves the counters of all
  // days and the open areas as they were.
  Object.assign(memory(player), { today: { login: 1 }, day: dayOf(now()) });
  // DTaskOkMax is missing on purpose from what is cleared: it goes on counting over the days,
  // while DTaskOk and the opened boxes start again.
  Object.assign(user, { DTaskDatas: TaskDay.map(fresh), DTaskOk: 0, DTaskRefresh: 0, DTaskOkBox: [] });
}

export function follow(player: Player, done: Done, push: Push): void {
  const { user } = player;
  // The day is changed before the deed is counted, so the first deed after midnight belongs to the
  // new day and isn't wiped.
  const isNewDay = memory(player).day !== dayOf(now());
  if (isNewDay) startDay(player);
  const deed = deedOf(done);
  // Taken after startDay(), which replaces today's counters; an object taken earlier would be the
  // one of yesterday.
  const { all, today } = memory(player);
  if (deed) {
    const [name, count] = deed;
    all[name] = (all[name] ?? 0) + count;
    today[name] = (today[name] ?? 0) + count;
  }
  const daily = update(player, user.DTaskDatas, TaskDay, today);
  // On a new day the whole list goes out with Flag 0. Otherwise Flag 1 carries just the changed
  // tasks, which is why NTaskDatas stands after the spread there and overrides the full list.
  if (isNewDay) push('S2C_NDTask', { Flag: 0, ...dailyState(player) });
  else if (daily.length > 0) push('S2C_NDTask', { ...dailyState(player), Flag: 1, NTaskDatas: daily });
  tell(push, 'S2C_NMTask', update(player, user.MTaskDatas, Task, all));
  tell(push, 'S2C_NPTask', update(player, user.PTaskDatas, TaskPlot, all));
  tell(push, 'S2C_NRoadTask', update(player, user.RoadTaskDatas, TaskRoad, all));
  tell(push, 'S2C_NMSTask', update(player, user.MSTaskDatas, milestoneTables.TaskMilestone, all));
}

const dailyState = ({ user }: Player): Omit<GameReplies['S2C_NDTask'], 'Flag'> => ({
  NTaskDatas: user.DTaskDatas,
  DTaskOk: user.DTaskOk,
  DTaskRefresh: user.DTaskRefresh,
  DTaskOkBox: user.DTaskOkBox,
});

function tell(
  push: Push,
  name: 'S2C_NMTask' | 'S2C_NPTask' | 'S2C_NRoadTask' | 'S2C_NMSTask',
  NTaskDatas: TaskData[],
): void {
  if (NTaskDatas.length > 0) push(name, { NTaskDatas });
}

// ---- claims ------------------------------------------------------------------------------------------------------------

/** Pays for a task that is done; nothing for any other. */
export function claim(
  player: Player,
  tasks: readonly TaskData[],
  rules: readonly Rule[],
  id: number,
  push: Push,
): { task: TaskData; Award: ItemPair[] } | undefined {
  // A task that is running or already rewarded isn't found, and so a second claim of the same id
  // pays nothing.
  const task = tasks.find(({ Id, Do }) => Id === id && Do === TaskState.Done);
  const rule = rules.find(({ Id }) => Id === id);
  if (!task || !rule) return undefined;
  task.Do = TaskState.Rewarded;
  const Award = pairsOf(rule.Award);
  earn(player, Award, push);
  return { task, Award };
}

/** What a chapter gives for good. */
function gain({ user }: Player, attributes: number, push: Push): void {
  // Id is split off so that it isn't added to the attributes as if it were a gain. An unknown row
  // leaves no gains.
  const { Id, ...gains } = chapterGains.find((row) => row.Id === attributes) ?? { Id: 0 };
  const attr = user.Attr as Record<string, number>;
  // Added to what stands there: 100 and a gain of 20 make 120. Running it twice would give the
  // gain twice; the single claim of a chapter's end prevents that.
  for (const [name, value] of Object.entries(gains)) attr[name] = (attr[name] ?? 0) + Number(value);
  push('S2C_Attr', { Attr: user.Attr });
}

/**
 * Fills the task fields of replies that have no task to show. The object is shared by them all and
 * must not be changed.
 */
const NO_TASK: TaskData = { Id: 0, Type: 0, CurC: 0, Tar: 0, Do: TaskState.Running };

export const answers: Answers = {
  C2S_MTaskOk(player, { MTaskId }, push) {
    const claimed = claim(player, player.user.MTaskDatas, Task, MTaskId, push);
    return claimed
      ? { Ret: 1, Award: claimed.Award, TaskData: claimed.task }
      : { Ret: 0, Award: [], TaskData: NO_TASK };
  },

  C2S_DTaskOk(player, { DTaskId }, push) {
    const { user } = player;
    const claimed = claim(player, user.DTaskDatas, TaskDay, DTaskId, push);
    // Put together before the counters rise, so a refusal shows the old DTaskOkMax; the success
    // below overrides it with the new one.
    const reply = { DTaskOkMax: user.DTaskOkMax, Award: [], TaskOld: NO_TASK, TaskNew: NO_TASK };
    if (!claimed) return { Ret: 0, ...reply };
    user.DTaskOk++;
    user.DTaskOkMax++;
    return { ...reply, Ret: 1, DTaskOkMax: user.DTaskOkMax, Award: claimed.Award, TaskOld: claimed.task };
  },

  C2S_DTaskBox(player, { DTaskBoxId }, push) {
    const { user } = player;
    const box = TaskBox.find(({ Id }) => Id === DTaskBoxId);
    // Num is a threshold and uses nothing up: with 3 tasks claimed, a box with Num 3 opens and one
    // with Num 4 doesn't. Its id is then kept until startDay() empties the list.
    if (!box || box.Num > user.DTaskOk || user.DTaskOkBox.includes(box.Id)) return { Ret: 0, Award: [] };
    user.DTaskOkBox.push(box.Id);
    const Award = pairsOf(box.Award);
    earn(player, Award, push);
    return { Ret: 1, Award };
  },

  C2S_PTaskOk(player, { PTaskId }, push) {
    const { user } = player;
    const row = TaskPlot.find(({ Id }) => Id === PTaskId);
    // Tasks of all chapters lie in his list from the beginning, so one of a later chapter may be
    // done already; it can't be claimed before Plot gets there.
    const isOpen = row !== undefined && row.PlotB === user.Plot && row.LimitLv <= user.MainLv;
    const claimed = isOpen ? claim(player, user.PTaskDatas, TaskPlot, PTaskId, push) : undefined;
    if (!claimed) return { Ret: 0, Award: [], TaskDatas: [] };
    if (row?.PlotOk === 1) gain(player, row.AttrId, push);
    // goOn() runs first and raises Plot, so the message carries the new chapter. After the last
    // one it answers false and nothing is sent.
    if (row?.PlotOk === 1 && goOn(user)) push.after('S2C_NPlot', { Plot: user.Plot });
    return { Ret: 1, Award: claimed.Award, TaskDatas: [claimed.task] };
  },
};
