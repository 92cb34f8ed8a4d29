// A chest that fills while an activity runs: each goal adds a gift, and it opens when the time is over.
import { ActivitySwitchType, AwardStatu } from '#protocol/records/activity';
import { goalId } from '../../../../content/activities/form';
import type { Answers } from '../../answers';
import { earn, pairsOf } from '../../purse';
import { defineKind, findActivity, phaseOf, progressOf, tellProgress } from './calendar';
import { claimsOf } from './goals';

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
  enrich({ progress }) {
    for (const entry of Object.values(progress.Datas ?? {}))
      Object.assign(entry, { Value: 128, AwardStatu: AwardStatu.Claimable });
  },
});

export const answers: Answers = {
  C2S_ActivityTaskNumAward(player, { AwardID, SwitchId }, push) {
    const activity = findActivity(player, SwitchId);
    const entry = activity && progressOf(player, activity)?.Datas?.[AwardID];
    const goal = activity?.goals?.[0];
    const isClosed = activity && phaseOf(player, activity) === 'claiming';
    if (!isClosed || !goal || activity.family !== ActivitySwitchType.Comm) return { Ret: 0, Reward: [] };
    if (entry?.AwardStatu !== AwardStatu.Claimable) return { Ret: 0, Reward: [] };
    entry.AwardStatu = AwardStatu.Claimed;
    const gifts = Math.min(entry.Value, goal.count);
    const Reward = pairsOf(goal.reward, gifts);
    earn(player, Reward, push);
    tellProgress(player, activity, push);
    return { Ret: 1, Reward };
  },
};
