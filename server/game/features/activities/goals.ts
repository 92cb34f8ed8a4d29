// Goals of activities: what the player does counts while they run, and each pays once.
import type { ItemPair } from '#protocol/common';
import { type ActivityGoal, type ActivityProgress, AwardStatu } from '#protocol/records/activity';
import { activities } from '../../../../content/activities';
import { type Activity, type Goal, goalId } from '../../../../content/activities/form';
import type { Answers, Push, Send } from '../../answers';
import { highest, levelsOf } from '../../city/levels';
import { dayOf } from '../../day';
import type { Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import {
  defineCommonKind,
  type Event,
  findActivity,
  type Moment,
  momentOf,
  progressOf,
  report,
  showProgress,
} from './calendar';

// ---- how far the player is ---------------------------------------------------------------------------------------------

/** How many rewards the player has taken, of some goals of the activity or of all on its page. */
export function claimsOf(player: Player, activity: Activity, of?: readonly number[]): number {
  const { id, tab = id } = activity;
  const ofTab = of ? [activity] : activities.filter((other) => (other.tab ?? other.id) === tab);
  const goals = ofTab.flatMap((other) =>
    (other.goals ?? []).flatMap(({ feat }, i) =>
      feat !== 'claims' && (!of || of.includes(i))
        ? (progressOf(player, other)?.Datas?.[goalId(other, i)] ?? [])
        : [],
    ),
  );
  return goals.filter(({ AwardStatu: state }) => state === AwardStatu.Claimed).length;
}

/** What the player has, whenever he got it; nothing where deeds are counted. */
function standing(player: Player, activity: Activity, goal: Goal): number | undefined {
  const { feat, target = 0 } = goal;
  if (feat === 'raise') return highest(player, target);
  if (feat === 'own') return levelsOf(player, target).length;
  if (feat === 'rule') return player.user.IdentityLv;
  if (feat === 'power') return player.user.Power.Sum ?? 0;
  if (feat === 'claims') return claimsOf(player, activity, goal.of);
  return undefined;
}

/** Whether the player is here for the first time today. */
function isNewDay(player: Player, progress: ActivityProgress): boolean {
  const today = dayOf(momentOf(player));
  if (progress.DaysMap?.[today]) return false;
  progress.DaysMap = { ...progress.DaysMap, [today]: 1 };
  return true;
}

/** Counts for all goals that the player has at the moment. True if one has changed. */
export function countGoals(
  { player, activity, progress }: Omit<Moment, 'push'>,
  { feat, count }: Event,
): boolean {
  let isChanged = false;
  const isDay = activity.goals?.some((goal) => goal.feat === 'days') && isNewDay(player, progress);
  for (const [i, goal] of (activity.goals ?? []).entries()) {
    const entry = progress.Datas?.[goalId(activity, i)];
    if (entry?.AwardStatu !== AwardStatu.Running || (feat === 'claims' && goal.feat !== feat)) continue;
    const added = goal.feat === 'days' ? Number(isDay) : goal.feat === feat ? count : 0;
    const value = standing(player, activity, goal) ?? entry.Value + added;
    if (value === entry.Value) continue;
    isChanged = true;
    entry.Value = value;
    if (value >= goal.count) entry.AwardStatu = AwardStatu.Claimable;
  }
  return isChanged;
}

export const freshGoals = (activity: Activity): ActivityProgress['Datas'] =>
  Object.fromEntries(
    (activity.goals ?? []).map((_, i) => {
      const DataID = goalId(activity, i);
      return [DataID, { DataID, Value: 0, AwardStatu: AwardStatu.Running }];
    }),
  );

/** What has been reached and not claimed; from now on it is. */
export function takeGoals(activity: Activity, { Datas = {} }: ActivityProgress): ItemPair[] {
  return (activity.goals ?? []).flatMap((goal, i) => takeGoal(goal, Datas[goalId(activity, i)]) ?? []);
}

function takeGoal({ reward }: Goal, entry?: ActivityGoal): ItemPair[] | undefined {
  if (entry?.AwardStatu !== AwardStatu.Claimable) return undefined;
  entry.AwardStatu = AwardStatu.Claimed;
  return pairsOf(reward);
}

defineCommonKind({
  start(activity, player) {
    const progress = { Id: String(activity.id), Datas: freshGoals(activity) };
    countGoals({ player, activity, progress }, { count: 0 });
    return progress;
  },
  hear: countGoals,
  takeRest: takeGoals,
  enrich({ progress }) {
    for (const [i, entry] of Object.values(progress.Datas ?? {}).entries())
      Object.assign(entry, { AwardStatu: i % 3, Value: i % 3 && 987_654_321 });
  },
});

// ---- claims ------------------------------------------------------------------------------------------------------------

/** Pays for a goal that is reached, once; nothing for any other. Some windows need the progress before the answer. */
export function claimGoal(
  player: Player,
  { AwardID, SwitchId }: { AwardID: number; SwitchId: string },
  push: Push,
  send: Send = push.after,
): ItemPair[] | undefined {
  const activity = findActivity(player, SwitchId);
  const goal = activity?.goals?.find((_, i) => goalId(activity, i) === AwardID);
  const reward = goal && activity && takeGoal(goal, progressOf(player, activity)?.Datas?.[AwardID]);
  if (!reward) return undefined;
  earn(player, reward, push);
  showProgress(player, activity, send);
  report(player, { feat: 'claims', count: 1 }, push);
  return reward;
}

export const answers: Answers = {
  C2S_ActivityCommAward(player, claim, push) {
    const Reward = claimGoal(player, claim, push);
    return { Ret: Reward ? 1 : 0, Reward: Reward ?? [] };
  },
  /** Of the jigsaw. */
  C2S_ActivityHZLHAward: (player, claim, push) => ({
    Ret: claimGoal(player, claim, push) ? 1 : 0,
    AwardID: claim.AwardID,
  }),
};
