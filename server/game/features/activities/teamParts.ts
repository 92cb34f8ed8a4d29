// What a member does for his team of tasks, and what the box that they share brings in the end.
import type { ById, ItemPair, Time } from '#protocol/common';
import type { TaskTeam, TaskTeamMember } from '#protocol/game/teamTask';
import { type ActivityProgress, ActivitySwitchType } from '#protocol/records/activity';
import { TaskState } from '#protocol/records/task';
import { BOX, BOX_AWARD, TASKS } from '../../../../content/activities/teamTasks';
import settings from '../../../../content/settings/limits/activities.json' with { type: 'json' };
import { anyOf } from '../../chance';
import { dayOf } from '../../day';
import { kept, type Player } from '../../players';
import { reward } from '../mail';
import { defineKind, momentOf } from './calendar';

/**
 * Holds each member's own share of the team's work and turns the filled box into items. partOf
 * hands out the one record of a player and renews it when the day changes, so everything that
 * reads or changes tasks goes through it. The activity's kind counts feats towards the current
 * task, while the points and the number of members in its progress decide what the mail brings at
 * the close.
 */
const { MNum: TASKS_A_DAY, BoxAddOneAwardOdds: BONUS } = settings.TeamTaskActivity;
const ALL = 10_000;
/** A single player gets no tasks. */
export const COMPANY = 2;

// ---- a member ----------------------------------------------------------------------------------------------------------

interface Part extends Pick<TaskTeamMember, 'Exp' | 'Do' | 'UnDo'> {
  /**
   * The day that Do, UnDo and Tip belong to; partOf clears them when it is another.
   */
  day: number;
  Task: NonNullable<TaskTeamMember['Task']>;
  Tip: ById<Time>;
}

function anotherTask(last = 0): Part['Task'] {
  // Leaves out the task just finished or dropped, so that the same one does not come twice in a
  // row while there are others.
  const others = TASKS.filter(({ id }) => id !== last);
  const drawn = anyOf(others) ?? TASKS[0];
  return { Id: drawn?.id ?? 0, Do: TaskState.Running, CurC: 0 };
}

/** What he does for his team today. */
export function partOf(player: Player): Part {
  const part = kept(player, 'teamTask', (): Part => ({ ...fresh(), Exp: 0 }));
  const day = dayOf(momentOf(player));
  // A new day clears the counts and reminders but keeps Exp. A task still running or done but
  // unclaimed stays with its progress; only one marked as rewarded makes way for a new one.
  if (part.day !== day) {
    const isClaimed = part.Task.Do === TaskState.Rewarded;
    Object.assign(part, { day, Do: 0, UnDo: 0, Tip: {} });
    if (isClaimed) part.Task = anotherTask(part.Task.Id);
  }
  return part;
}

const fresh = (): Omit<Part, 'Exp'> => ({ day: 0, Do: 0, UnDo: 0, Tip: {}, Task: anotherTask() });

/** The next one, if he may have more today. */
export function goOn(part: Part): void {
  // Do or UnDo must be raised before this is called. With five a day, the fifth leaves the task
  // marked as rewarded, and partOf draws the next one on another day.
  if (part.Do + part.UnDo < TASKS_A_DAY) part.Task = anotherTask(part.Task.Id);
  else part.Task.Do = TaskState.Rewarded;
}

export const memberOf = (player: Player): TaskTeamMember => {
  const { UserID: UserId, Name, Head, Power } = player.user;
  const { day: _, ...part } = partOf(player);
  return { ...part, UserId, Name, Head, Power: Power.Sum ?? 0 };
};

// ---- the box -----------------------------------------------------------------------------------------------------------

/** Of the progress: what is in the box, and how many have filled it. */
const boxOf = ({ InNode }: ActivityProgress): [exp: number, members: number] => [
  InNode?.InV?.[0] ?? 0,
  InNode?.InV?.[1] ?? 0,
];

/** As much of it as the team has filled, and more for each further member. */
export function boxAward(exp: number, members: number): ItemPair[] {
  // Points beyond BOX add nothing. If BOX is 600 and BONUS 2500, then 300 points and two members
  // give 0.5 * 1.25 = 0.625, so an amount of 400 pays 250.
  const share = (Math.min(exp, BOX) / BOX) * (1 + ((members - 1) * BONUS) / ALL);
  return BOX_AWARD.flatMap(([item, amount]): ItemPair[] => {
    // Rounds down for each item, and items that come to 0 are left out.
    const part = Math.floor(amount * share);
    return part > 0 ? [[item, part]] : [];
  });
}

/**
 * The copy made at the start is shallow, so InNode is shared: replace it as a whole and do not
 * write into its InV.
 */
export const NOTHING = { Str: '', InNode: { InV: [0, 0] } };

defineKind(ActivitySwitchType.TeamTask, {
  start(_, player) {
    // Exp outlives the day, so a new activity has to set it back itself.
    partOf(player).Exp = 0;
    return { ...NOTHING };
  },
  hear({ player, progress }, { feat, count }) {
    const { Task } = partOf(player);
    const task = TASKS.find(({ id }) => id === Task.Id);
    // Nothing counts until the progress shows enough members, even if the feat fits the task.
    const counts = boxOf(progress)[1] >= COMPANY && Task.Do === TaskState.Running && task?.feat === feat;
    if (!counts || !task) return false;
    // The cap makes the equality below reliable: with a count of 10, 9 + 4 ends at 10 and the task
    // is done.
    Task.CurC = Math.min(task.count, Task.CurC + count);
    if (Task.CurC === task.count) Task.Do = TaskState.Done;
    return true;
  },
  close({ player, progress, push }) {
    // Reads the points and members noted in the player's own progress, so the team itself is not
    // needed at the close.
    const items = progress.Str ? boxAward(...boxOf(progress)) : [];
    if (items.length > 0) reward(player, 'activity.mail.team', items, push);
  },
  enrich({ player, progress }) {
    progress.Str = SAMPLE;
    kept(player, 'sampleTeam', () => sampleTeam(player));
  },
});

// ---- pictures ----------------------------------------------------------------------------------------------------------

export const SAMPLE = 'sample';

function sampleTeam(player: Player): TaskTeam {
  const me = memberOf(player);
  const long = 'The governor of the northern islands';
  const others = [TaskState.Running, TaskState.Rewarded, TaskState.Done].map((Do, i) => ({
    ...me,
    UserId: i + 1,
    Name: i === 1 ? 'Bo' : long,
    Power: 987_654_321,
    Exp: 60 * i,
    Task: { Id: i + 1, Do, CurC: i },
  }));
  // Puts the player second, between the first and the other two made-up members.
  return { CurExp: 320, UserArr: [others[0] ?? me, { ...me, Exp: 120 }, ...others.slice(1)] };
}
