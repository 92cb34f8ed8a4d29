// A chest that fills while an activity runs: each goal adds a gift, and it opens when the time is over.
import type { ItemPair } from '#protocol/common';
import { type ActivityProgress, ActivitySwitchType, AwardStatu } from '#protocol/records/activity';
import { type Activity, goalId } from '../../../../content/activities/form';
import type { Answers } from '../../answers';
import { earn, pairsOf } from '../../purse';
import { defineKind, findActivity, phaseOf, progressOf, tellProgress } from './calendar';
import { claimsOf } from './goals';

/** Takes all gifts that are in it; none if it's empty or has been opened. */
function empty({ goals }: Activity, { Datas = {} }: ActivityProgress): ItemPair[] {
  const [goal] = goals ?? [];
  const [entry] = Object.values(Datas);
  if (!goal || entry?.AwardStatu !== AwardStatu.Claimable) return [];
  entry.AwardStatu = AwardStatu.Claimed;
  return pairsOf(goal.reward, Math.min(entry.Value, goal.count));
}

defineKind(ActivitySwitchType.Comm, {
  start(activity) {
    const DataID = goalId(activity, 0);
    return { Datas: { [DataID]: { DataID, Value: 0, AwardStatu: AwardStatu.Running } } };
  },
  hear({ player, activity, progress }, { feat }) {
    const [entry] = Object.values(progress.Datas ?? {});
    if (feat !== 'claims' || !entry || entry.AwardStatu === AwardStatu.Claimed) return false;
    entry.Value = claimsOf(player, activity);
    entry.AwardStatu = entry.Value > 0 ? AwardStatu.Claimable : AwardStatu.Running;
    return true;
  },
  /** It can be opened from now on. */
  close: ({ player, activity, push }) => tellProgress(player, activity, push),
  takeRest: empty,
  enrich({ progress }) {
    for (const entry of Object.values(progress.Datas ?? {}))
      Object.assign(entry, { Value: 128, AwardStatu: AwardStatu.Claimable });
  },
});

export const answers: Answers = {
  C2S_ActivityTaskNumAward(player, { AwardID, SwitchId }, push) {
    const activity = findActivity(player, SwitchId);
    const progress = activity && progressOf(player, activity);
    const isChest = activity?.family === ActivitySwitchType.Comm && progress?.Datas?.[AwardID];
    const isClosed = activity && phaseOf(player, activity) === 'claiming';
    const Reward = isChest && isClosed ? empty(activity, progress) : [];
    if (Reward.length === 0) return { Ret: 0, Reward };
    earn(player, Reward, push);
    if (activity) tellProgress(player, activity, push);
    return { Ret: 1, Reward };
  },
};
