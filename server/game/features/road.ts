// The experience road: its steps are claimed one after the other, and each chapter sells something once it's done.
import { TaskState } from '#protocol/records/task';
import { RechType } from '#protocol/supplement/numbers';
import { roadTables } from '../../../content/rules/road';
import type { Answers } from '../answers';
import type { Player } from '../players';
import { Refusal, sell } from '../sales';
import { claim } from './tasks';

const { TaskRoad } = roadTables;
/**
 * Rows with `PlotOk` 0 are the steps to walk; the row with 1 is what its chapter sells, found by
 * `soldIn`.
 */
const steps = TaskRoad.filter(({ PlotOk }) => PlotOk === 0);

const recordOf = ({ user }: Player, id: number) => user.RoadTaskDatas.find(({ Id }) => Id === id);
/**
 * A task without a record counts as not claimed, so it holds back the steps after it.
 */
const isClaimed = (player: Player, id: number): boolean => recordOf(player, id)?.Do === TaskState.Rewarded;

/** All steps before it are claimed. */
const isNext = (player: Player, step: number): boolean =>
  steps.every(({ Id }) => Id >= step || isClaimed(player, Id));

export const answers: Answers = {
  C2S_RoadTaskOk(player, { RoadTaskId }, push) {
    const { user } = player;
    const row = steps.find(({ Id }) => Id === RoadTaskId);
    // The level and the order are checked here; whether the task itself is done is left to
    // `claim`.
    const mayClaim = row && row.LimitLv <= user.MainLv && isNext(player, RoadTaskId);
    const claimed = mayClaim && claim(player, user.RoadTaskDatas, TaskRoad, RoadTaskId, push);
    if (!claimed) return { Ret: 0, Award: [], TaskDatas: [], RoadTaskId };
    // Searched after the claim, so the step just taken is passed over.
    const next = steps.find(({ Id }) => !isClaimed(player, Id));
    // `Road` changes when the next open step belongs to another chapter. With all steps claimed
    // there is no next, and it stays at the last.
    if (next && next.PlotB !== user.Road) {
      user.Road = next.PlotB;
      push.after('S2C_NRoad', { Road: user.Road });
    }
    return { Ret: 1, Award: claimed.Award, TaskDatas: [claimed.task], RoadTaskId };
  },
};

/**
 * A chapter without such a row looks for id 0.
 */
const soldIn = (player: Player, chapter: number) =>
  recordOf(player, TaskRoad.find(({ PlotB, PlotOk }) => PlotB === chapter && PlotOk === 1)?.Id ?? 0);

sell(RechType.RoadTask, {
  refuses({ player, index }) {
    const state = soldIn(player, index)?.Do;
    if (state === TaskState.Rewarded) return Refusal.Bought;
    // A missing record also ends here and is refused as too early.
    return state !== TaskState.Done && Refusal.TooEarly;
  },
  comesAgain: true,
  bring({ player, index, push }) {
    const sold = soldIn(player, index);
    if (!sold) return;
    // This state makes `refuses` answer `Bought` from now on.
    sold.Do = TaskState.Rewarded;
    push('S2C_NRoadTask', { NTaskDatas: [sold] });
  },
});
