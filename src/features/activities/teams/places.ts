// The five places of a task team as the page shows them: who is there, what he does, and how far he is.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import {
  type ItemPair,
  TASK_TEAM_MEMBERS,
  TaskState,
  type TaskTeam,
  type TaskTeamMember,
} from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';
import { TeamPart } from '#ui/common/rows/TeamTaskHeadCell';

const DONE_TODAY = 53506;
const WAITS_FOR_NEXT = 53507;
const NEEDS_COMPANY = 53508;
const SHARE = 53509;
const TODAY = 53510;
const POWER = 20985;
const IS_DONE = 52306;
const IS_BUSY = 53545;
const PROGRESS = 30046;

/** What a member works on; tasks that the tables don't know have no row. */
export interface MemberTask {
  id: number;
  state: TaskState;
  title: string;
  reward: readonly ItemPair[];
  /** Row of table NewJump; -1 is led by the tutorial, 0 can't be led to. */
  jump: number;
}

export interface Member {
  record: TaskTeamMember;
  part: TeamPart;
  power: string;
  today: string;
  share: string;
  task: MemberTask | null;
  /** Stands instead of the task. */
  note: TextKey | 0;
  /** Below a teammate's head. */
  status: TextKey | 0;
  isDone: boolean;
}

/** Bonus on the box, in percent. */
export const bonusOf = (members: number): number =>
  100 + (Math.max(1, members) - 1) * (Global.it().getTeamTaskBoxAddOneAwardOdds() / 100);

export const boxSize = (switchId: string): number =>
  csvMgr.getCsvData('ActivityTeamTask')?.[switchId]?.SumExp ?? 1;

export const shareText = (exp: number, box: number): string =>
  LMgr.Targs(SHARE, Math.floor(CMath.percentOf(exp, box)));

export const powerText = (power: number | string): string =>
  LMgr.Targs(POWER, CMath.numToString(Number(power)));

export const isMe = ({ UserId }: Pick<TaskTeamMember, 'UserId'>): boolean => UserId === App.P.getUserId();

function taskOf({ Task }: TaskTeamMember): MemberTask | null {
  const row = Task && csvMgr.getCsvData('ActivityTeamTaskDay')?.[Task.Id];
  if (!row) return null;
  return {
    id: Task.Id,
    state: Task.Do,
    jump: row.Jump ?? 0,
    reward: listCell<ItemPair>(row.Award),
    title: LMgr.TC(row.Describe) + LMgr.Targs(PROGRESS, Task.CurC, row.Condition),
  };
}

/** Why no task is shown; 0 if one is. */
function noteOn({ Do, UnDo, Task }: TaskTeamMember, members: number): TextKey | 0 {
  if (members === 1) return NEEDS_COMPANY;
  if (Do + UnDo >= Global.it().getTeamTaskMNum()) return DONE_TODAY;
  return Task?.Do === TaskState.Rewarded ? WAITS_FOR_NEXT : 0;
}

/** The members in their order, then empty places. */
export function placesOf({ UserArr = [] }: TaskTeam, box: number): (Member | null)[] {
  const members = UserArr.slice(0, TASK_TEAM_MEMBERS).map((record, i): Member => {
    const isOwn = isMe(record);
    const isDone = record.Task?.Do === TaskState.Rewarded;
    return {
      record,
      isDone,
      task: taskOf(record),
      note: noteOn(record, UserArr.length),
      part: isOwn ? TeamPart.Me : i === 0 ? TeamPart.Leader : TeamPart.Member,
      power: powerText(record.Power),
      today: LMgr.Targs(TODAY, record.Do + record.UnDo, Global.it().getTeamTaskMNum()),
      share: shareText(record.Exp, box),
      status: isOwn ? 0 : isDone ? IS_DONE : IS_BUSY,
    };
  });
  return Array.from({ length: TASK_TEAM_MEMBERS }, (_, i) => members[i] ?? null);
}
