// The alliance's tasks: those of a member, once and every day, and the weekly ones that all members do together; and the
// pass, whose rewards the points of the tasks unlock.
import { summed } from '#data/items/summed';
import type { ItemPair } from '#protocol/common';
import { TokenType } from '#protocol/records/item';
import { type TaskData, TaskState } from '#protocol/records/task';
import { RechType } from '#protocol/supplement/numbers';
import { taskTables } from '../../../../content/rules/tasks';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { dayOf, weekOf } from '../../day';
import { type Done, deedOf } from '../../deeds';
import { kept, now, type Player } from '../../players';
import { earn, itemOf, pairsOf, pay } from '../../purse';
import { Refusal, sell } from '../../sales';
import { allianceOf, deedsOf } from '../../world/alliances/allianceBook';
import { postOf } from '../../world/alliances/members';
import { homeWorldOf } from '../../world/World';
import type { Services } from '../index';
import { reward } from '../mail';
import { claim, fresh } from '../tasks';

const { GangTask, GangTaskDay, GangTaskWeek, GangTaskForbes } = taskTables;
const { WeekBuyPointLimit, LCost } = settings.Family.Forbes;

/**
 * The pass points as an item, for rewards and purchases; the same points are held in `user.Tokens`
 * under `GangForbesLev`.
 */
const PASS_POINTS = itemOf(TokenType.GangForbesLev);

/**
 * How often each deed was done, by the deed's name; a missing name counts as 0.
 */
type Counts = Record<string, number>;
type Rule = (typeof GangTask)[number];

const today = (): number => dayOf(now());

/**
 * Made at the first use. `all` is never emptied, `today` is replaced each new day, and `day` and
 * `week` say up to when `turnCalendar` has come.
 */
const bookOf = (player: Player) =>
  kept(player, 'allianceDuties', () => ({
    all: {} as Counts,
    today: {} as Counts,
    day: today(),
    week: weekOf(today()),
  }));

/**
 * Only main and daily tasks are stored with the player. The weekly ones are worked out anew from
 * the alliance's counts whenever they are needed.
 */
export function begin({ user }: Player): void {
  user.GangMTaskDatas = GangTask.map(fresh);
  user.GangDTaskDatas = GangTaskDay.map(fresh);
}

/** Those that have come further. */
const advance = (tasks: readonly TaskData[], rules: readonly Rule[], counts: Counts): TaskData[] =>
  tasks.filter((task) => {
    const rule = rules.find(({ Id }) => Id === task.Id);
    // Capped at the target: with `Tar` 15 and a count of 20 it is 15. A task without a rule
    // reaches 0.
    const reached = Math.min(task.Tar, counts[rule?.Deed ?? ''] ?? 0);
    // Done and rewarded tasks are left alone, so that a claimed one can't become claimable again.
    // Unchanged ones are dropped, and `follow` sends only what has moved.
    if (task.Do !== TaskState.Running || reached === task.CurC) return false;
    task.CurC = reached;
    if (reached >= task.Tar) task.Do = TaskState.Done;
    return true;
  });

// ---- the pass ----------------------------------------------------------------------------------------------------

const tellPass = ({ user }: Player, push: Push): void => {
  push('S2C_NGangForbesReset', {
    GangForbesFlag: user.GangForbesFlag,
    GangForbesCAwards: user.GangForbesCAwards,
    GangForbesGAwards: user.GangForbesGAwards,
    GangForbesLevBuy: user.GangForbesLevBuy,
  });
  // The message takes the points for those of a new week.
  push('S2C_Token', { T: TokenType.GangForbesLev, N: user.Tokens[TokenType.GangForbesLev] ?? 0 });
};

for (const [type, track] of [
  [RechType.GangTaskCJB, 1],
  [RechType.GangTaskGJB, 2],
] as const)
  sell(type, {
    // Either track blocks both, so there is no change from 1 to 2 within a week; `beginWeek` sets
    // the flag back to 0.
    refuses: ({ player }) => player.user.GangForbesFlag > 0 && Refusal.Bought,
    bring({ player, push }) {
      player.user.GangForbesFlag = track;
      tellPass(player, push);
    },
  });

/** Takes all levels that the points have reached since the last claim. */
function takeLevels({ user }: Player): ItemPair[] {
  // Without a bought track nothing is taken and nothing is marked as taken, so a pass bought later
  // in the week still brings the levels reached before.
  if (user.GangForbesFlag === 0) return [];
  const isGolden = user.GangForbesFlag === 2;
  const track = isGolden ? 'GangForbesGAwards' : 'GangForbesCAwards';
  const points = user.Tokens[TokenType.GangForbesLev] ?? 0;
  // With 3 as the last level taken and 5 points, this finds levels 4 and 5; the next line notes 5,
  // and a second call finds none. The last row found has to be the highest, so the table must rise
  // by `Lev`.
  const reached = GangTaskForbes.filter(({ Lev }) => Lev > user[track] && Lev <= points);
  user[track] = reached.at(-1)?.Lev ?? user[track];
  return reached.flatMap(({ CAward, GAward }) => pairsOf(isGolden ? GAward : CAward));
}

const awardOf = (task: number): ItemPair[] => pairsOf(GangTaskWeek.find(({ Id }) => Id === task)?.Award);

/** What the last one's tasks and pass still owe comes by mail. */
function beginWeek(player: Player, tasks: readonly TaskData[], push: Push): void {
  // Settles first and resets afterwards: the claims, the flag, the points and the levels taken are
  // all still those of the old week until the `Object.assign` below.
  const { user } = player;
  // Only finished tasks that were not claimed; those already claimed are `Rewarded` and would
  // otherwise be paid twice.
  const won = tasks.filter(({ Do }) => Do === TaskState.Done).flatMap(({ Id }) => awardOf(Id));
  // Points go straight into the tokens, before `takeLevels` runs, because they may unlock further
  // levels of the old pass. By mail they would count for the new week.
  for (const [item, amount] of won)
    if (item === PASS_POINTS)
      user.Tokens[TokenType.GangForbesLev] = (user.Tokens[TokenType.GangForbesLev] ?? 0) + amount;
  // `takeLevels` needs the old flag and points. The mail carries everything but the points, which
  // are already added above.
  const owed = [...won.filter(([item]) => item !== PASS_POINTS), ...takeLevels(player)];
  if (owed.length > 0) reward(player, 'alliance.mail.pass', summed(owed), push);
  Object.assign(user, {
    GangWTaskOk: [],
    GangForbesFlag: 0,
    GangForbesTime: 0,
    GangForbesCAwards: 0,
    GangForbesGAwards: 0,
  });
  user.GangForbesLevBuy = 0;
  // Points don't carry over: the new week's pass starts at level 0, and what they had unlocked is
  // in the mail by now.
  user.Tokens[TokenType.GangForbesLev] = 0;
  push('S2C_NGangWTaskOkReset', { GangWTaskOk: [] });
  tellPass(player, push);
}

// ---- following ---------------------------------------------------------------------------------------------------

function turnCalendar(player: Player, push: Push, services: Services): void {
  // Runs at a player's next deed, not at midnight, so several days or weeks may have passed since
  // the book was last turned.
  const book = bookOf(player);
  const day = today();
  if (book.day === day) return;
  // `all` stays, since main tasks count over the whole time; only the daily counts start again.
  Object.assign(book, { day, today: {} });
  player.user.GangDTaskDatas = GangTaskDay.map(fresh);
  push('S2C_NGangDTask', { NTaskDatas: player.user.GangDTaskDatas, Flag: 0 });
  // A new day within the same week ends here; a new week is looked for only when the day has
  // changed.
  if (book.week === weekOf(day)) return;
  // He may have been taken in since.
  const wasThere = weekOf(dayOf(postOf(player).since ?? 0)) <= book.week;
  // `book.week` still names the old week, and must until these counts are read. Whoever joined
  // after that week gets no weekly tasks for it, though the alliance may have finished them.
  const tasks = wasThere ? weeklyOf(player, weeklyDeeds(services, player, book.week)) : [];
  book.week = weekOf(day);
  beginWeek(player, tasks, push);
}

/** Of his alliance: they stay with it when members leave. */
function weeklyDeeds(services: Services, player: Player, week?: number): Counts {
  // With no alliance this is a new empty object, so whatever is counted in it is lost.
  const alliance = allianceOf(homeWorldOf(services, player), player.user.GangId);
  return alliance ? deedsOf(alliance, week) : {};
}

/** What all members have done together. */
const weeklyOf = ({ user }: Player, counts: Counts): TaskData[] =>
  GangTaskWeek.map((rule) => {
    const CurC = Math.min(rule.Condition, counts[rule.Deed] ?? 0);
    // Progress belongs to the alliance, but claims to each player, so every member can take the
    // reward once.
    const isClaimed = user.GangWTaskOk.includes(rule.Id);
    const Do = isClaimed ? TaskState.Rewarded : CurC >= rule.Condition ? TaskState.Done : TaskState.Running;
    return { ...fresh(rule), CurC, Do };
  });

export function follow(player: Player, done: Done, push: Push, services: Services): void {
  const { user } = player;
  // Comes before the counting, so that the first deed of a day goes into the new day's counts and
  // not into those about to be thrown away. It also runs for players without an alliance.
  turnCalendar(player, push, services);
  const [deed, count] = deedOf(done) ?? [];
  if (!deed || !count || user.GangId <= 0) return;
  const book = bookOf(player);
  // The same deed counts for the player's whole time, for his day and for the alliance's week. The
  // last object is shared, so members add to each other's progress.
  for (const counts of [book.all, book.today, weeklyDeeds(services, player)])
    counts[deed] = (counts[deed] ?? 0) + count;
  const main = advance(user.GangMTaskDatas, GangTask, book.all);
  const daily = advance(user.GangDTaskDatas, GangTaskDay, book.today);
  if (main.length > 0) push('S2C_NGangMTask', { NTaskDatas: main });
  // Flag 1 goes with the changed tasks alone; `turnCalendar` sends 0 with the whole new list.
  if (daily.length > 0) push('S2C_NGangDTask', { NTaskDatas: daily, Flag: 1 });
}

/**
 * Fills the reply when nothing could be claimed.
 */
const NO_TASK: TaskData = { Id: 0, Type: 0, CurC: 0, Tar: 0, Do: TaskState.Running };

export function answers(services: Services): Answers {
  const thisWeek = (player: Player): TaskData[] => weeklyOf(player, weeklyDeeds(services, player));

  const take = (
    player: Player,
    tasks: readonly TaskData[],
    rules: readonly Rule[],
    id: number,
    push: Push,
  ) => {
    // Tasks stay in the player's lists after he leaves, so membership is checked again at the
    // claim.
    const claimed = player.user.GangId > 0 ? claim(player, tasks, rules, id, push) : undefined;
    return { Ret: claimed ? 1 : 0, Award: claimed?.Award ?? [], Task: claimed?.task ?? NO_TASK };
  };

  return {
    C2S_GangDTaskList: ({ user }) => ({ Ret: user.GangId > 0 ? 1 : 0, GangDTaskDatas: user.GangDTaskDatas }),
    C2S_GangWTaskList: (player) => ({ Ret: player.user.GangId > 0 ? 1 : 0, WTaskDatas: thisWeek(player) }),
    C2S_GangMTaskOk: (player, { GangMTaskId }, push) =>
      take(player, player.user.GangMTaskDatas, GangTask, GangMTaskId, push),
    C2S_GangDTaskOk: (player, { GangDTaskId }, push) =>
      take(player, player.user.GangDTaskDatas, GangTaskDay, GangDTaskId, push),
    C2S_GangWTaskOk(player, { GangWTaskId }, push) {
      const reply = take(player, thisWeek(player), GangTaskWeek, GangWTaskId, push);
      // `thisWeek` builds its tasks anew each time, so a mark on the task would be lost. This id
      // is what makes the next claim fail.
      if (reply.Ret === 1) player.user.GangWTaskOk.push(GangWTaskId);
      return reply;
    },

    C2S_GangForbesAward(player, _, push) {
      // The levels are marked as taken here, so what it gives must be handed out at once; a second
      // request finds nothing and answers 0.
      const Award = takeLevels(player);
      earn(player, Award, push);
      const { GangForbesCAwards, GangForbesGAwards } = player.user;
      return { Ret: Award.length > 0 ? 1 : 0, Award, GangForbesCAwards, GangForbesGAwards };
    },

    C2S_GangForbesBuy(player, { Num }, push) {
      const { user } = player;
      const [[item = 0, price = 0] = []] = LCost;
      // Fractions, zero and negative numbers are refused, as the last would lower the price below
      // nothing. The limit covers the week's sum: with 8 bought and a limit of 10, 2 more pass and
      // 3 don't.
      const isRight = Number.isInteger(Num) && Num > 0 && user.GangForbesLevBuy + Num <= WeekBuyPointLimit;
      // `pay` stands last, so it takes nothing when another condition has already failed.
      if (!isRight || user.GangForbesFlag === 0 || !pay(player, [[item, price * Num]], push))
        return { Ret: 0, GangForbesLevBuy: user.GangForbesLevBuy };
      user.GangForbesLevBuy += Num;
      // Adds the points only; the levels they reach are handed out at the next
      // `C2S_GangForbesAward`.
      earn(player, [[PASS_POINTS, Num]], push);
      return { Ret: 1, GangForbesLevBuy: user.GangForbesLevBuy };
    },
  };
}
