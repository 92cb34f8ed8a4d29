// Between the battles members work for the cities that their alliance holds but hasn't taken yet: each round of tasks brings
// wins, and sometimes awards for all.
import type { RankMemberNode } from '#protocol/records/alliance';
import { type TaskData, TaskState } from '#protocol/records/task';
import { type FamousCityDetailTask, FamousCityState, type FamousCityTask } from '#protocol/records/war';
import { cityTaskTables } from '../../../../content/rules/cityTasks';
import type { Deed } from '../../../../content/rules/tasks';
import { reward } from '../../features/mail';
import { now, type Player } from '../../players';
import { pairsOf } from '../../purse';
import { alliesOf, postOf } from '../alliances/members';
import type { World } from '../World';
import { asGovernor, type City, count, heldCities, phaseAt } from './famousCities';

const { FamousCityTask: TASKS, FamousCityTaskAward: AWARDS } = cityTaskTables;

/**
 * The progress of one alliance on one city, kept on the city itself. The count of deeds starts
 * again with each round, while zeal runs on through all rounds until another alliance holds the
 * city.
 */
export interface Work {
  alliance: number;
  done: number;
  rounds: number;
  /** By member: deeds for this city. */
  zeal: Record<number, number>;
}

const begun = (alliance: number): Work => ({ alliance, done: 0, rounds: 0, zeal: {} });

/** Whoever takes the city from others begins anew, also in a later round. */
function workFor(city: City): Work {
  // A city without any work fails this comparison too, so the first call creates it. Callers get
  // the stored object and change it in place.
  if (city.work?.alliance !== city.alliance) city.work = begun(city.alliance);
  return city.work;
}

/**
 * Starts over after the last task: with 5 tasks, round 5 asks for the first one again. Only an
 * empty table gives undefined.
 */
const taskOf = ({ rounds }: Work) => TASKS[rounds % TASKS.length];

/**
 * Once a city has an owner it is taken, and drops out of the tasks, the ranking and the counting
 * of deeds.
 */
const openCities = (world: World, alliance: number): [id: number, city: City][] =>
  heldCities(world, alliance).filter(([, { owner }]) => !owner);

function seen(work: Work): FamousCityDetailTask {
  const { Id = 0, Value = 0 } = taskOf(work) ?? {};
  const TaskData: TaskData = { Id, Type: 0, CurC: work.done, Tar: Value, Do: TaskState.Running };
  return { TaskData, Lun: work.rounds };
}

export const tasksFor = (world: World, alliance: number): FamousCityTask => ({
  Detail: Object.fromEntries(openCities(world, alliance).map(([id, city]) => [id, seen(workFor(city))])),
});

/** Who has done most for all cities, the first first. */
export function zealousOf(world: World, alliance: number): RankMemberNode[] {
  // Only cities still open count, so zeal for a city leaves the ranking as soon as that city is
  // taken.
  const works = openCities(world, alliance).map(([, city]) => workFor(city));
  const ranks = alliesOf(world, alliance).map((ally): RankMemberNode => {
    const { UserID: MemberId, Name, Head } = ally.user;
    const RankV = works.reduce((sum, { zeal }) => sum + (zeal[MemberId] ?? 0), 0);
    return { MemberId, Name, Head, Position: postOf(ally).position, RankV };
  });
  return ranks.filter(({ RankV }) => RankV > 0).sort((a, b) => b.RankV - a.RankV);
}

/** A member has done something that a task may have asked for. */
export function work(world: World, player: Player, deed: Deed, times: number): void {
  const { GangId, UserID } = player.user;
  // Rulers without an alliance have no cities to work for, and during the battles deeds don't
  // count.
  if (GangId <= 0 || phaseAt(now()).state === FamousCityState.Battle) return;
  // One deed counts in full for each open city whose current task asks for it; it isn't divided
  // among them.
  for (const [id, city] of openCities(world, GangId)) {
    const own = workFor(city);
    const task = taskOf(own);
    if (!task || task.Deed !== deed) continue;
    own.done += times;
    own.zeal[UserID] = (own.zeal[UserID] ?? 0) + times;
    // A surplus is lost. If a task asks for 10 and 8 are done, 5 more make 13, which finishes one
    // round and leaves 0, not 3.
    if (own.done >= task.Value) finish(world, id, own, task.Add);
    // Built after the round may have been finished, so that members see the next task with its
    // count at 0 rather than the full old one.
    const FCTask = { Detail: { [id]: seen(own) } };
    for (const ally of alliesOf(world, GangId)) world.push(ally)('S2C_NFCTask', { FCTask });
  }
}

/**
 * The round is raised before the award is looked up, so awards are listed by rounds finished: the
 * first one is 1, not 0. Without a matching row nobody gets a mail, but the wins count all the
 * same.
 */
function finish(world: World, id: number, own: Work, wins: number): void {
  const { alliance } = own;
  own.done = 0;
  own.rounds++;
  const award = AWARDS.find(({ FId, Lun }) => FId === id && Lun === own.rounds);
  const items = pairsOf(award?.Reward);
  const allies = alliesOf(world, alliance);
  if (award) for (const ally of allies) reward(ally, 'mail.city.task', items, world.push(ally));
  const zeal = ({ user }: Player): number => own.zeal[user.UserID] ?? 0;
  // The governor is handed over as a function, so zeal is compared only if and when it is called.
  // Among equals the one who comes first in the list of allies is chosen, and without allies there
  // is none.
  count(world, id, alliance, wins, () => {
    const [first] = allies.toSorted((a, b) => zeal(b) - zeal(a));
    return first && asGovernor(first);
  });
}
