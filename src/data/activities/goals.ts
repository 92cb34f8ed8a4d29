// What activities ask of the player, how far he is, and what each goal brings. Pages show goals in one order: what can be
// claimed, what is still to do, what is claimed.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import {
  type ActivityGoal,
  type ActivityProgress,
  ActivitySwitchType,
  AwardStatu,
  type ItemPair,
} from '#protocol/index';
import type { Leaf } from './entries';

export interface Goal {
  readonly id: number;
  readonly switchId: string;
  readonly title: string;
  /** Never more than `count`. */
  readonly value: number;
  readonly count: number;
  readonly state: AwardStatu;
  readonly reward: readonly ItemPair[];
  /** Row of table NewJump that leads to where it can be done; 0 is none. */
  readonly jump: number;
}

/** The columns that all tables of goals have. */
interface GoalRow {
  Id: number;
  SwitchId: string;
  Value: number;
  Reward: string;
  /** Text key of what to do; some tables name it otherwise. */
  Lab?: string;
  BG?: string;
  Jump?: number;
  JumpData?: number;
  /** Points of a pass come with the reward. */
  ItemId?: number;
  AddExp?: number;
}

/** Their progress is money in hundredths. */
const IN_HUNDREDTHS: readonly number[] = [ActivitySwitchType.Money, ActivitySwitchType.TaskMoney];

/** What a goal counts in. The switch that counts it says so; its page may belong to another. */
export function unitOf({ SwitchId }: Pick<GoalRow, 'SwitchId'>): number {
  const { ActivityType = 0 } = csvMgr.getDataById('ActivitySwitch', SwitchId) ?? {};
  return IN_HUNDREDTHS.includes(ActivityType) ? 100 : 1;
}

/** The player's progress in an activity, once the server has told it. */
export const progressOf = ({ ActivityType, Id }: Row<'ActivitySwitch'>): ActivityProgress | undefined =>
  App.P.getActivityCommMap()?.[ActivityType]?.List?.[Id];

/** What the player has of an activity's points; some count several things. */
export const scoreOf = (activity: Row<'ActivitySwitch'>, index = 0): number =>
  Number(progressOf(activity)?.InNode?.InV?.[index] ?? 0);

const ORDER = { [AwardStatu.Claimable]: 0, [AwardStatu.Running]: 1, [AwardStatu.Claimed]: 2 } as const;

/** Those of one state stay in the order in which they come. */
export const inClaimOrder = <Listed extends Pick<Goal, 'state'>>(goals: readonly Listed[]): Listed[] =>
  goals.toSorted((a, b) => ORDER[a.state] - ORDER[b.state]);

export const byId = (a: Pick<Goal, 'id'>, b: Pick<Goal, 'id'>): number => a.id - b.id;

const pointsOf = ({ ItemId = 0, AddExp = 0 }: GoalRow): ItemPair[] => (AddExp > 0 ? [[ItemId, AddExp]] : []);

export function goalOf(row: GoalRow, value: number, state: AwardStatu, unit = 1): Goal {
  const count = row.Value / unit;
  const label = row.Lab ?? row.BG;
  return {
    id: row.Id,
    switchId: row.SwitchId,
    title: label ? LMgr.TargsStr(LMgr.TC(label), CMath.numToString(count)) : '',
    value: Math.min(value / unit, count),
    count,
    state,
    reward: [...listCell<ItemPair>(row.Reward), ...pointsOf(row)],
    jump: row.Jump ?? row.JumpData ?? 0,
  };
}

/** What the server counts in one place of an activity; several switches may share it. */
export const countedIn = (leaf: Pick<Leaf, 'serverData'> | undefined): ActivityGoal[] =>
  leaf?.serverData.flatMap(({ Datas }) => Object.values(Datas ?? {})) ?? [];

/** Their rows stand in the table, which most activities share. */
export function goalsOf(
  leaf: Pick<Leaf, 'serverData'> | undefined,
  table: 'ActivityComm' | 'ActivityForbes' = 'ActivityComm',
): Goal[] {
  const rows = csvMgr.getCsvData(table) ?? {};
  const goals = countedIn(leaf).flatMap(({ DataID, Value, AwardStatu: state }) => {
    const row = rows[DataID];
    return row ? [goalOf(row, Value, state, unitOf(row))] : [];
  });
  return inClaimOrder(goals.sort(byId));
}

/** Rewards for points: the server only tells the points, and which rewards are claimed. */
export function scoreGoals(rows: readonly GoalRow[], activity: Row<'ActivitySwitch'>, index = 0): Goal[] {
  const score = scoreOf(activity, index);
  const claimed = progressOf(activity)?.FlagMap ?? {};
  const stateOf = ({ Id, Value }: GoalRow): AwardStatu => {
    if (claimed[Id]) return AwardStatu.Claimed;
    return score >= Number(Value) ? AwardStatu.Claimable : AwardStatu.Running;
  };
  return inClaimOrder(rows.map((row) => goalOf(row, score, stateOf(row))));
}
