// Goals of the contest for fortresses, of two kinds, and which of them can be claimed.
import { register } from '#core/registry';
import { type Groups, grouped } from '#core/runtime/grouped';
import { fromTable } from '#core/tables/fromTable';
import type { Row } from '#core/tables/Tables';
import type { ActivityProgress } from '#protocol/index';
import type { RedPoint } from '../redPoint';
import { storeOf } from '../stores';
import { goalOf } from './goalRows';

/**
 * Groups the goals by contest and kind, and works out from the server's progress which are
 * running, claimable or claimed. countRPAc takes the goals of the activity's switch, has stateOf
 * judge each one, and stores the states with their red point in `RPData`. Readers of `RPData` see
 * the result of the last count, and find no entry before the first.
 */
type Goal = ReturnType<typeof goalOf<Row<'QZBL'>>>;

export const enum GoalState {
  Running = 0,
  Claimable = 1,
  Claimed = 2,
}

interface ContestState extends RedPoint {
  /** By kind and row. */
  itemData: Record<string, Record<string, { getState: GoalState; itemData: Goal }>>;
}

/** By activity and kind, in the order in which they are listed. */
const goals = fromTable('QZBL', {} as Readonly<Record<string, Groups<Goal>>>, ({ list }) => {
  // `toSorted` gives a new array, so the table's own list keeps its order.
  const inOrder = list.toSorted((a, b) => a.Order - b.Order);
  const contests = Object.entries(grouped(inOrder.map(goalOf), ({ cfg }) => cfg.SwitchId));
  return Object.fromEntries(contests.map(([id, rows]) => [id, grouped(rows, ({ cfg }) => cfg.Type)]));
});

export class QZBLData {
  static {
    register('QZBLData', this);
  }

  /** By `ActivityId`. */
  readonly RPData: Record<string, ContestState> = {};

  static it(): QZBLData {
    return storeOf(QZBLData);
  }

  getAllQZBLData(switchId: number | string): Groups<Goal> {
    return goals()[switchId] ?? {};
  }

  /**
   * Builds a fresh state each time and replaces the old one, so nothing from an earlier count
   * stays behind. Missing progress counts as 0 for both kinds.
   */
  countRPAc({ Id, ActivityId }: Row<'ActivitySwitch'>, progress: ActivityProgress): void {
    const [first = 0, second = 0] = progress.InNode?.InV ?? [];
    const state: ContestState = { redState: false, redNum: 0, itemData: {} };
    for (const [kind, ofKind] of Object.entries(this.getAllQZBLData(Id))) {
      // Kind 1 is measured by the first value, any other kind by the second. The keys of a record
      // are strings, hence `Number`.
      const reached = Number(kind) === 1 ? first : second;
      const entries = ofKind.map((itemData) => {
        const getState = stateOf(itemData.cfg, reached, progress);
        if (getState === GoalState.Claimable) state.redNum++;
        return [itemData.cfg.Id, { getState, itemData }] as const;
      });
      state.itemData[kind] = Object.fromEntries(entries);
    }
    state.redState = state.redNum > 0;
    this.RPData[ActivityId] = state;
  }
}

/**
 * A claim goes before progress: with 30 reached, goals of 10, 20 and 50, and the first claimed,
 * the states are Claimed, Claimable and Running, so `redNum` is 1.
 */
function stateOf({ Id, Ok }: Row<'QZBL'>, reached: number, { FlagMap }: ActivityProgress): GoalState {
  // The id being present is enough, whatever value stands under it.
  if (FlagMap && Id in FlagMap) return GoalState.Claimed;
  return reached >= Number(Ok) ? GoalState.Claimable : GoalState.Running;
}
