// Packs of an activity that are exchanged for items, each a few times.
import { ActivitySwitchType } from '#protocol/records/activity';
import { weeklyTables } from '../../../../content/activities';
import type { Pairs } from '../../../../content/rules/award';
import type { Answers } from '../../answers';
import { earn, pairsOf, pay } from '../../purse';
import { defineKind, findActivity, progressOf, tellProgress } from './calendar';

// Exchanges packs for what they cost, and counts in the `FlagMap` of the progress how often each
// was taken. That map starts empty, so a pack without an entry counts as 0.
defineKind(ActivitySwitchType.Vip, { start: () => ({ FlagMap: {} }) });

export const answers: Answers = {
  C2S_ActivityVipAward(player, { AwardID, SwitchId }, push) {
    const activity = findActivity(player, SwitchId);
    const taken = activity && progressOf(player, activity)?.FlagMap;
    const pack = weeklyTables.ActivityVip?.find(
      (row) => row.Id === AwardID && row.SwitchId === Number(SwitchId),
    );
    const times = taken?.[AwardID] ?? 0;
    // With a `Value` of 3 the fourth request is refused, as `times` is then 3.
    const canHave = pack && times < Number(pack.Value) && player.user.Vip >= Number(pack.Vip);
    // Paying stands last, so a refusal for any other reason costs nothing.
    if (!taken || !canHave || !pay(player, pairsOf(pack.Cost as Pairs), push)) return { Ret: 0, Reward: [] };
    taken[AwardID] = times + 1;
    const Reward = pairsOf(pack.Reward as Pairs);
    earn(player, Reward, push);
    tellProgress(player, activity, push);
    return { Ret: 1, Reward };
  },
};
