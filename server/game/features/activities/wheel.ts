// The wheel of fortune: chance decides by the shares of the prizes; the turns are counted, and open boxes.
import { type ActivityProgress, ActivitySwitchType } from '#protocol/records/activity';
import { tables } from '../../../../content/activities/wheel';
import type { Answers } from '../../answers';
import { drawn } from '../../chance';
import type { Player } from '../../players';
import { earn, pairsOf, pay } from '../../purse';
import { defineKind, findActivity, progressOf, showProgress } from './calendar';

const { ActivityDZP } = tables;
type Wheel = (typeof ActivityDZP)[number];

defineKind(ActivitySwitchType.DZP, {
  start: () => ({ Datas: {} }),
  enrich({ progress }) {
    const [first] = ActivityDZP;
    if (first) Object.assign(turnsOf(progress, first), { Value: 45, Info: { 10: 1 } });
  },
});

function turnsOf(progress: ActivityProgress, { Id }: Wheel) {
  progress.Datas ??= {};
  progress.Datas[Id] ??= { DataID: Id, Value: 0, AwardStatu: 0, Info: {} };
  return progress.Datas[Id];
}

/** A wheel of an activity that runs, or still takes claims. */
function find(player: Player, { SwitchId, CId }: { SwitchId: string; CId: string }, isOpen: boolean) {
  const activity = findActivity(player, SwitchId, isOpen);
  const progress = activity && progressOf(player, activity);
  const wheel = ActivityDZP.find(({ Id, SwitchId: own }) => Id === Number(CId) && own === activity?.id);
  return activity && progress && wheel ? { activity, wheel, turns: turnsOf(progress, wheel) } : undefined;
}

export const answers: Answers = {
  C2S_DZPBuy(player, request, push) {
    const found = find(player, request, true);
    const { Num } = request;
    const cost = found && (Num === 10 ? found.wheel.Ten : found.wheel.One);
    if (!found || !cost || ![1, 10].includes(Num) || !pay(player, pairsOf(cost), push))
      return { Ret: 0, Ids: [] };
    const prizes = Array.from(
      { length: Num },
      () => drawn(found.wheel.Reward, ({ share }) => share) ?? found.wheel.Reward[0],
    ).flatMap((prize) => prize ?? []);
    earn(player, pairsOf(prizes.flatMap(({ gifts }) => gifts)), push);
    found.turns.Value += Num;
    showProgress(player, found.activity, push);
    return { Ret: 1, Ids: prizes.map(({ id }) => id) };
  },

  C2S_DZPGet(player, request, push) {
    const found = find(player, request, false);
    const box = found?.wheel.NumReward.find(({ times }) => times === request.Times);
    const isReady = found && box && found.turns.Value >= request.Times && !found.turns.Info?.[request.Times];
    if (!isReady) return { Ret: 0, Reward: [] };
    found.turns.Info = { ...found.turns.Info, [request.Times]: 1 };
    const Reward = pairsOf(box.gifts);
    earn(player, Reward, push);
    showProgress(player, found.activity, push);
    return { Ret: 1, Reward };
  },
};
