// The king's manual: its tasks change every day, and its levels can be reached by tasks, by jade, and beyond the last one.
import { summed } from '#data/items/summed';
import type { ById, ItemPair } from '#protocol/common';
import {
  type ActivityGoal,
  type ActivityProgress,
  ActivitySwitchType,
  AwardStatu,
} from '#protocol/records/activity';
import { RechType } from '#protocol/supplement/numbers';
import { activities, weeklyTables } from '../../../../content/activities';
import { type Activity, type Goal, goalId } from '../../../../content/activities/form';
import { isDaily } from '../../../../content/activities/pass';
import type { Pairs } from '../../../../content/rules/award';
import settings from '../../../../content/settings/limits/activities.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { shuffled } from '../../chance';
import { dayOf } from '../../day';
import type { Player } from '../../players';
import { earn, pay } from '../../purse';
import { Refusal, sell } from '../../sales';
import { defineKind, findActivity, type Moment, momentOf, progressOf, tellProgress } from './calendar';
import { claimGoal, countGoals, freshGoals, takeGoals } from './goals';

/**
 * Keeps the manual in `InNode` of the progress: `InV` holds level, points and purchases, `InF` the
 * levels whose rewards are taken. Points come from claimed tasks or jade and turn into levels in
 * `addPoints`; jade can also buy levels directly. Rewards are then taken by level, on a common
 * track and a golden one that opens when it is bought. The first event of a day goes through
 * `beginDay`, which deals new tasks and resets the daily counts before the event itself is
 * counted.
 */
const { CfMax, CfExp, MaxAddLv, LCost, LMax, LYHZK, FCost, FMax, FPer, DayUpNum, DayUpCost } =
  settings.Forbes;
/** Places in `InV`. */
const [LEVEL, POINTS, DISCOUNTS, BOUGHT] = [0, 1, 2, 4];
/**
 * The first two are also the places of the tracks in `taken`.
 */
const [COMMON, GOLDEN, ALL] = [0, 1, 2] as const;
const TASKS_A_DAY = 4;

interface LevelRow {
  Lev: number;
  Exp: number;
  CAward: Pairs;
  GAward: Pairs;
}

/**
 * The place in the list is the level: a row holds the points needed to leave that level and the
 * rewards for having reached it. The row after `CfMax` serves for all levels beyond.
 */
const levels = (weeklyTables.Forbes ?? []) as unknown as readonly LevelRow[];
const pointsFor = (level: number): number => (level > CfMax ? CfExp : (levels[level]?.Exp ?? CfExp));

interface Pass {
  values: number[];
  /** Levels whose rewards are taken: common and golden ones. */
  taken: [common: number[], golden: number[]];
}

/**
 * Writes the defaults back into the progress, so callers get the stored arrays themselves, and
 * what they change in them stays.
 */
function passOf(progress: ActivityProgress): Pass {
  const { InV = [0, 0, 0, 0, 0], InF = [[], []] } = progress.InNode ?? {};
  progress.InNode = { InV, InF };
  return { values: InV, taken: InF as Pass['taken'] };
}

function addPoints(progress: ActivityProgress, points: number): void {
  const { values } = passOf(progress);
  let [level = 0, left = 0] = values;
  left += points;
  // Each round pays the price of the present level, then raises it. If levels 3 and 4 need 100
  // each and level 5 more than 50, 250 points lead from 3 to 5 with 50 left. The loop needs prices
  // above 0 to end.
  while (left >= pointsFor(level)) left -= pointsFor(level++);
  values[LEVEL] = level;
  values[POINTS] = left;
}

// ---- tasks of the day --------------------------------------------------------------------------------------------------

const dailyIds = (activity: Activity): number[] =>
  (activity.goals ?? []).flatMap((goal, i) => (isDaily(goal) ? [goalId(activity, i)] : []));

const tasksOfDay = (activity: Activity, { Datas = {} }: ActivityProgress): ActivityGoal[] =>
  dailyIds(activity).flatMap((id) => Datas[id] ?? []);

/** Takes some tasks away and deals others, by chance. */
function dealTasks(
  activity: Activity,
  progress: ActivityProgress,
  old: readonly ActivityGoal[],
  count: number,
): void {
  const fresh = freshGoals(activity) ?? {};
  const unused = dailyIds(activity).filter((id) => !progress.Datas?.[id]);
  const removed = old.map(({ DataID }) => DataID);
  const kept = Object.entries(progress.Datas ?? {}).filter(([id]) => !removed.includes(Number(id)));
  // Tasks that the player doesn't have come first, and removed ones fill up only if those run out:
  // with 3 unused, 2 removed and 4 wanted, one comes back. It starts afresh, as its entry is taken
  // from `fresh`.
  const drawn = [...shuffled(unused), ...removed].slice(0, count);
  progress.Datas = Object.fromEntries([
    ...kept,
    ...drawn.map((id) => [id, fresh[id]] as const),
  ]) as ById<ActivityGoal>;
}

/** What is done and not claimed stays for another day. */
function beginDay({ player, activity, progress }: Omit<Moment, 'push'>): boolean {
  const today = dayOf(momentOf(player));
  // A new progress has no `DaysMap`, so the call from `start` gets past this and deals the first
  // tasks.
  if (progress.DaysMap?.[0] === today) return false;
  progress.DaysMap = { 0: today };
  // Counts the renewals that were paid for today.
  progress.FlagMap = { 0: 0 };
  passOf(progress).values[DISCOUNTS] = 0;
  // Tasks that stay are extra: with one still to claim, the player has five after the deal.
  const old = tasksOfDay(activity, progress).filter(
    ({ AwardStatu: state }) => state !== AwardStatu.Claimable,
  );
  dealTasks(activity, progress, old, TASKS_A_DAY);
  return true;
}

defineKind(ActivitySwitchType.Forbes, {
  start(activity, player) {
    const daily = dailyIds(activity);
    // Only the lasting tasks go in here; `beginDay` deals the daily ones, or else all of them
    // would be there at once.
    const lasting = Object.entries(freshGoals(activity) ?? {}).filter(([id]) => !daily.includes(Number(id)));
    const progress: ActivityProgress = { Id: String(activity.id), Datas: Object.fromEntries(lasting) };
    beginDay({ player, activity, progress });
    countGoals({ player, activity, progress }, { count: 0 });
    return progress;
  },
  hear(moment, event) {
    const isNewDay = beginDay(moment);
    // `countGoals` stands on the left because it has to run on a new day, too; the other way round
    // it would be skipped.
    return countGoals(moment, event) || isNewDay;
  },
  // Tasks go first, since their points may raise the level and so add rewards for `takeAll` to
  // find.
  takeRest: (activity, progress) => [...takeTasks(activity, progress), ...takeAll(progress)],
  enrich({ progress }) {
    addPoints(progress, 760);
    passOf(progress).taken[COMMON].push(1, 2, 3);
    for (const [i, task] of Object.values(progress.Datas ?? {}).entries())
      Object.assign(task, { AwardStatu: i % 3, Value: i % 3 ? 987_654_321 : task.Value });
  },
});

const pointsOf = ({ columns }: Goal): number => Number(columns?.AddExp);

/** What is done and not claimed still raises the level. */
function takeTasks(activity: Activity, progress: ActivityProgress): Pairs {
  for (const [i, goal] of (activity.goals ?? []).entries())
    if (progress.Datas?.[goalId(activity, i)]?.AwardStatu === AwardStatu.Claimable)
      addPoints(progress, pointsOf(goal));
  return takeGoals(activity, progress);
}

// ---- rewards of the levels ---------------------------------------------------------------------------------------------

/** Up to the last level each has a reward, beyond it every few. */
const hasReward = (level: number): boolean => level <= CfMax || (level - CfMax) % MaxAddLv === 0;

/** Takes what waits on a level; nothing if it isn't reached, not bought, or taken. */
function takeLevel(progress: ActivityProgress, level: number, track: 0 | 1): Pairs {
  const { values, taken } = passOf(progress);
  const isDue = level >= 1 && level <= (values[LEVEL] ?? 0) && hasReward(level);
  // The record is kept per track, so golden rewards of levels reached before the purchase can
  // still be taken after it.
  if (!isDue || (track === GOLDEN && !values[BOUGHT]) || taken[track].includes(level)) return [];
  // With a `CfMax` of 50, levels 53 and 56 both read row 51.
  const row = levels[Math.min(level, CfMax + 1)];
  const reward = (track === GOLDEN ? row?.GAward : row?.CAward) ?? [];
  // A level without a reward isn't marked, and the request for it is refused like one that isn't
  // due.
  if (reward.length > 0) taken[track].push(level);
  return reward;
}

function takeAll(progress: ActivityProgress): Pairs {
  const [level = 0] = passOf(progress).values;
  return Array.from({ length: level }, (_, i) => i + 1).flatMap((one) => [
    ...takeLevel(progress, one, COMMON),
    ...takeLevel(progress, one, GOLDEN),
  ]);
}

// ---- requests ----------------------------------------------------------------------------------------------------------

function find(player: Player, switchId: string | number, isOpen = false) {
  // Buying and renewing ask with `isOpen`, claiming rewards without it.
  const activity = findActivity(player, switchId, isOpen);
  const progress = activity && progressOf(player, activity);
  return activity?.family === ActivitySwitchType.Forbes && progress ? { activity, progress } : undefined;
}

/**
 * Only the first pair counts as the price, and parts of a unit are dropped.
 */
const priceOf = ([pair]: readonly (readonly number[])[], count: number): ItemPair[] => {
  const [item = 0, each = 0] = pair ?? [];
  return [[item, Math.floor(each * count)]];
};

/** Of levels or points; the day's first levels are cheaper. */
function costOf(flag: number, count: number, isFirst: boolean): ItemPair[] | undefined {
  // The count comes from the client: a negative one would turn the price around, and a fraction
  // would leave a broken level.
  if (!Number.isInteger(count) || count <= 0) return undefined;
  // Points are sold in whole lots: with an `FPer` of 10, 30 points cost three times the price, and
  // 25 are refused.
  if (flag === 1) return count <= FMax && count % FPer === 0 ? priceOf(FCost, count / FPer) : undefined;
  if (count > LMax) return undefined;
  const [[item, full] = [0, 0]] = priceOf(LCost, count);
  // The discount is given in ten-thousandths: at 100 a level and a rate of 6700, three levels cost
  // 201 instead of 300.
  return [[item, isFirst ? Math.floor((full * LYHZK) / 10_000) : full]];
}

export const answers: Answers = {
  C2S_ForbesAward(player, { Flag, SwitchId, AwardLev }, push) {
    const pass = find(player, SwitchId);
    // Any flag other than golden counts as common here; `ALL` is handled separately below.
    const track = Flag === GOLDEN ? GOLDEN : COMMON;
    const reward =
      pass && (Flag === ALL ? takeAll(pass.progress) : takeLevel(pass.progress, AwardLev, track));
    if (!pass || !reward?.length) return { Ret: 0, Award: [] };
    const Award = summed(reward);
    earn(player, Award, push);
    tellProgress(player, pass.activity, push);
    return { Ret: 1, Award };
  },

  C2S_ActivityForbesAward(player, claim, push) {
    const { activity, progress } = find(player, claim.SwitchId) ?? {};
    const goal = activity?.goals?.find((_, i) => goalId(activity, i) === claim.AwardID);
    // `claimGoal` stands last because it carries out the claim; a repeated one fails here and adds
    // no points.
    if (!progress || !goal || !claimGoal(player, claim, push)) return { Ret: 0, AwardID: claim.AwardID };
    addPoints(progress, pointsOf(goal));
    return { Ret: 1, AwardID: claim.AwardID };
  },

  C2S_ForbesBuy(player, { Flag, SwitchId, Num }, push) {
    const pass = find(player, SwitchId, true);
    // Without a pass the empty list only serves to work out a cost; the next test refuses before
    // anything is paid or written.
    const { values } = pass ? passOf(pass.progress) : { values: [] };
    const cost = costOf(Flag, Num, !values[DISCOUNTS]);
    if (!pass || !cost || !pay(player, cost, push)) return { Ret: 0 };
    if (Flag === 1) addPoints(pass.progress, Num);
    else {
      values[LEVEL] = (values[LEVEL] ?? 0) + Num;
      // One purchase uses up the day's discount, however many levels it was for. Points bought
      // with flag 1 leave it alone.
      values[DISCOUNTS] = (values[DISCOUNTS] ?? 0) + 1;
    }
    tellProgress(player, pass.activity, push);
    return { Ret: 1 };
  },

  C2S_ActivityForbesDayUp(player, { SwitchId }, push) {
    const pass = find(player, SwitchId, true);
    if (!pass) return { Ret: 0 };
    const { activity, progress } = pass;
    const used = progress.FlagMap?.[0] ?? 0;
    // Each renewal has its own price in `DayUpCost`, so the list also sets the limit for those who
    // bought the golden track.
    const most = passOf(progress).values[BOUGHT] ? DayUpCost.length : DayUpNum;
    // Only unfinished tasks are exchanged; what is done stays, claimed or not. With none running
    // there is nothing to exchange, and no jade is taken.
    const running = tasksOfDay(activity, progress).filter(
      ({ AwardStatu: state }) => state === AwardStatu.Running,
    );
    if (used >= most || running.length === 0) return { Ret: 0 };
    if (!pay(player, priceOf(DayUpCost[used] ?? [], 1), push)) return { Ret: 0 };
    progress.FlagMap = { 0: used + 1 };
    dealTasks(activity, progress, running, running.length);
    tellProgress(player, activity, push);
    return { Ret: 1 };
  },
};

/**
 * A sale doesn't say which activity it is for, so the first one of this kind is taken, and only
 * while it is open.
 */
const ofPlayer = (player: Player) => {
  const one = activities.find(({ family }) => family === ActivitySwitchType.Forbes);
  return one && find(player, one.id, true);
};

sell(RechType.GJJB, {
  refuses({ player }) {
    const pass = ofPlayer(player);
    if (!pass) return Refusal.Over;
    // False means that the sale may go ahead.
    return passOf(pass.progress).values[BOUGHT] === 1 && Refusal.Bought;
  },
  bring({ player, push }) {
    const pass = ofPlayer(player);
    if (!pass) return;
    // Setting 1 instead of counting up means that a second delivery changes nothing.
    passOf(pass.progress).values[BOUGHT] = 1;
    tellProgress(player, pass.activity, push);
  },
});
