// The wheel of fortune: chance decides by the shares of the prizes; the turns are counted, and open boxes.
import type { ItemPair } from '#protocol/common';
import { type ActivityGoal, type ActivityProgress, ActivitySwitchType } from '#protocol/records/activity';
import { tables } from '../../../../content/activities/wheel';
import type { Answers } from '../../answers';
import { drawn } from '../../chance';
import type { Player } from '../../players';
import { earn, pairsOf, pay } from '../../purse';
import { defineKind, findActivity, progressOf, showProgress } from './calendar';

/**
 * Sells turns on a wheel, draws a prize for each, and hands out boxes once enough turns are made.
 * Both requests go through find, which joins the running activity, the wheel's row and the
 * player's counter. Buying raises the counter's Value; takeBox compares it with what a box asks
 * and marks the box in Info. takeRest uses the same takeBox, so a box taken one way is not given
 * the other way.
 */
const { ActivityDZP } = tables;
type Wheel = (typeof ActivityDZP)[number];

defineKind(ActivitySwitchType.DZP, {
  start: () => ({ Datas: {} }),
  takeRest: ({ id }, progress) =>
    ActivityDZP.filter(({ SwitchId }) => SwitchId === id).flatMap((wheel) => {
      const turns = turnsOf(progress, wheel);
      // takeBox gives undefined for a box that is not reached or already taken; the empty list
      // lets flatMap drop it.
      return wheel.NumReward.flatMap(({ times }) => takeBox(wheel, turns, times) ?? []);
    }),
  enrich({ progress }) {
    const [first] = ActivityDZP;
    // Object.assign replaces the whole Info: the box for 10 turns counts as taken, while others up
    // to 45 can still be claimed.
    if (first) Object.assign(turnsOf(progress, first), { Value: 45, Info: { 10: 1 } });
  },
});

function turnsOf(progress: ActivityProgress, { Id }: Wheel): ActivityGoal {
  // Missing parts are created in place and the stored object itself is returned, so what callers
  // change in it stays in the player's progress.
  progress.Datas ??= {};
  progress.Datas[Id] ??= { DataID: Id, Value: 0, AwardStatu: 0, Info: {} };
  return progress.Datas[Id];
}

/** What is in the box for so many turns, once. */
function takeBox({ NumReward }: Wheel, turns: ActivityGoal, times = 0): ItemPair[] | undefined {
  const box = NumReward.find((one) => one.times === times);
  // With 15 turns made, the box for 10 passes and the box for 20 is refused.
  if (!box || turns.Value < times || turns.Info?.[times]) return undefined;
  turns.Info = { ...turns.Info, [times]: 1 };
  return pairsOf(box.gifts);
}

/** A wheel of an activity that runs, or still takes claims. */
function find(player: Player, { SwitchId, CId }: { SwitchId: string; CId: string }, isOpen: boolean) {
  const activity = findActivity(player, SwitchId, isOpen);
  const progress = activity && progressOf(player, activity);
  // The wheel must belong to the activity that was found, so a CId from another activity finds
  // nothing.
  const wheel = ActivityDZP.find(({ Id, SwitchId: own }) => Id === Number(CId) && own === activity?.id);
  return activity && progress && wheel ? { activity, wheel, turns: turnsOf(progress, wheel) } : undefined;
}

export const answers: Answers = {
  C2S_DZPBuy(player, request, push) {
    const found = find(player, request, true);
    const { Num } = request;
    const cost = found && (Num === 10 ? found.wheel.Ten : found.wheel.One);
    // Paying comes last because it takes from the player: a Num of 3 is priced like a single turn,
    // but is refused before anything is taken.
    if (!found || !cost || ![1, 10].includes(Num) || !pay(player, pairsOf(cost), push))
      return { Ret: 0, Ids: [] };
    // Each turn is a draw of its own, so ten turns may bring the same prize repeatedly. Where the
    // draw gives nothing, the first prize stands in.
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
    const Reward = found && takeBox(found.wheel, found.turns, request.Times);
    if (!Reward) return { Ret: 0, Reward: [] };
    earn(player, Reward, push);
    showProgress(player, found.activity, push);
    return { Ret: 1, Reward };
  },
};
