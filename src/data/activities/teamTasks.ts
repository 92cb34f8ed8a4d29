// Tasks that a team of players does together: the player's team in each activity, and what is new in it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { type GameReplies, type Received, TaskState, type Time } from '#protocol/index';
import { e } from '#types/events';
import { changed } from '../counted';
import { storeOf } from '../stores';

export type Team = Received<GameReplies['S2C_ActivityTeamTaskShow']>;

/** Seconds until somebody can be invited again, and an invitation be shared again. */
const PAUSE = 60;

/** Smaller teams don't get anything. */
const SMALLEST = 2;

/** By `ActivityId`. */
export class TeamTasks {
  /** The last team that the server has shown. */
  readonly teams: Record<string, Team | undefined> = {};
  /** The award can be claimed. */
  readonly claimable: Record<string, boolean> = {};
  /** The task is another one than the player has seen: on the hub's tab, and in the team's list. */
  readonly isNewTab: Record<string, boolean> = {};
  readonly isNewRow: Record<string, boolean> = {};
  private readonly seen: Record<string, number> = {};
  /** When the player last invited whom. */
  readonly invited = new Map<number, Time>();
  /** When he last shared an invitation with his alliance. */
  sharedAt: Time = 0;

  static it(): TeamTasks {
    return storeOf(TeamTasks);
  }

  isInvited(player: number): boolean {
    return isRecent(this.invited.get(player) ?? 0);
  }

  get canShare(): boolean {
    return !isRecent(this.sharedAt);
  }

  isRed(activityId: number): boolean {
    return (this.isNewTab[activityId] || this.claimable[activityId]) ?? false;
  }

  /** The tab is open. */
  seeTab(activityId: number): void {
    if (!this.isNewTab[activityId]) return;
    this.isNewTab[activityId] = false;
    changed('activities');
    CGame.dispatchEvent(e.e10019);
  }

  /** Progress names the team; "" is none. */
  ask({ Id, ActivityId }: Row<'ActivitySwitch'>, teamId = ''): void {
    if (teamId) Net.ask('C2S_ActivityTeamTaskShow', { TeamID: teamId, SwitchId: Id });
    else this.forget(ActivityId);
  }

  private forget(activityId: number): void {
    this.teams[activityId] = undefined;
    this.claimable[activityId] = false;
  }

  /** Without a team the player has left. */
  update(switchId: string | number, team?: Team): void {
    const row = csvMgr.getCsvData('ActivitySwitch')?.[switchId];
    if (!row) return;
    const activity = row.ActivityId;
    this.forget(activity);
    this.teams[activity] = team;
    const members = team?.Info?.UserArr ?? [];
    const me = members.find(({ UserId }) => UserId === App.P.getUserId());
    if (me?.Task && members.length >= SMALLEST) {
      this.claimable[activity] = me.Task.Do === TaskState.Done;
      const last = this.seen[activity] ?? 0;
      const isOther = last > 0 && last !== me.Task.Id;
      if (isOther && (me.Do > 0 || me.UnDo > 0)) this.isNewTab[activity] = this.isNewRow[activity] = true;
    }
    if (me?.Task) this.seen[activity] = me.Task.Id;
    changed('activities');
    CGame.dispatchEvent(e.e10019);
    if (team) CGame.dispatchEvent(e.e50005, row, true);
  }

  /** The player has reminded a member of his task. */
  remember({ Id, ActivityId }: Row<'ActivitySwitch'>, teamId: string | undefined, member: number): void {
    const team = this.teams[ActivityId];
    if (String(team?.SwitchId) !== String(Id) || team?.TeamID !== teamId) return;
    const me = team?.Info?.UserArr?.find(({ UserId }) => UserId === App.P.getUserId());
    if (me) me.Tip = { ...me.Tip, [member]: CGame.time.serverTime };
  }
}

const isRecent = (time: Time): boolean => time > 0 && CGame.time.serverTime - time <= PAUSE;
