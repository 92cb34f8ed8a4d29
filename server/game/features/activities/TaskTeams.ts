// The teams that do tasks together. Who belongs to one stands in each member's own progress; the world keeps the box and
// the order of the members.
import type { ById } from '#protocol/common';
import type { TaskTeam, TaskTeamMember } from '#protocol/game/teamTask';
import { type ActivityProgress, ActivitySwitchType } from '#protocol/records/activity';
import type { PlayerCard } from '#protocol/records/social';
import { TaskState } from '#protocol/records/task';
import { TASK_TEAM_MEMBERS } from '#protocol/supplement/numbers';
import type { Activity } from '../../../../content/activities/form';
import type { Push } from '../../answers';
import { kept, now, type Player } from '../../players';
import { homeWorldOf } from '../../world/World';
import { closeInvitations } from '../chat';
import type { Services } from '../index';
import { findActivity, progressOf, weekOf } from './calendar';
import { memberOf, NOTHING, partOf } from './teamParts';

export interface Team {
  id: string;
  /** It ends with it. */
  week: number;
  exp: number;
  /** The captain first, and players before those whom nobody plays. */
  users: number[];
  invited: number[];
  /** Members whom nobody plays. */
  others: ById<TaskTeamMember>;
}

/** Why somebody can't join. */
export const enum Refusal {
  HasTeam = 2,
  Gone = 3,
  Full = 4,
  Over = 5,
}

export interface Place {
  activity: Activity;
  progress: ActivityProgress;
}

/** `isOpen`: what isn't a claim needs the activity itself, not only the days on which it rewards. */
export function placeOf(player: Player, switchId: string | number, isOpen = true): Place | undefined {
  const activity = findActivity(player, switchId, isOpen);
  const progress = activity && progressOf(player, activity);
  return progress && activity.family === ActivitySwitchType.TeamTask ? { activity, progress } : undefined;
}

const isAlly = ({ user }: Player, other: Player | undefined): boolean =>
  user.GangId > 0 && other?.user.GangId === user.GangId;

export class TaskTeams {
  constructor(private readonly services: Services) {}

  private teamsOf({ world }: Player): Record<string, Team> {
    return kept({ features: this.services.players.memoryOf(world) }, 'taskTeams', () => ({}));
  }

  find(player: Player, id: string): Team | undefined {
    const team = this.teamsOf(player)[id];
    return team?.week === weekOf(player) ? team : undefined;
  }

  playerBy(player: Player, id: number): Player | undefined {
    return homeWorldOf(this.services, player).citizen(id);
  }

  /** Those whom somebody plays. */
  membersOf(player: Player, { users }: Team): Player[] {
    return users.flatMap((id) => this.playerBy(player, id) ?? []);
  }

  infoOf(player: Player, { exp, users, others }: Team): TaskTeam {
    const UserArr = users.flatMap((id) => {
      const member = this.playerBy(player, id);
      return (member ? memberOf(member) : others[id]) ?? [];
    });
    return { CurExp: exp, UserArr };
  }

  /** The team to which the player belongs now, if that's the one he speaks of. */
  own(player: Player, { SwitchId, TeamID }: { SwitchId: string; TeamID: string }, isOpen = true) {
    const place = placeOf(player, SwitchId, isOpen);
    const team = this.find(player, TeamID);
    return place && team && place.progress.Str === TeamID ? { ...place, team } : undefined;
  }

  /** Those of weeks that are over make room. */
  found(player: Player, place: Place, push: Push): void {
    const [teams, week] = [this.teamsOf(player), weekOf(player)];
    for (const old of Object.values(teams)) if (!(old.week >= week)) delete teams[old.id];
    const id = `${player.user.UserID}-${now()}`;
    const team: Team = { id, week, exp: 0, users: [], invited: [], others: {} };
    teams[id] = team;
    this.join(player, team, place, push);
  }

  refusal(player: Player, request: { SwitchId: string; TeamID: string; SUId: number }) {
    const place = placeOf(player, request.SwitchId);
    const team = this.find(player, request.TeamID);
    if (!place) return Refusal.Over;
    if (place.progress.Str) return Refusal.HasTeam;
    const isInvited =
      team?.invited.includes(player.user.UserID) || isAlly(player, this.playerBy(player, request.SUId));
    if (!team?.users.includes(request.SUId) || !isInvited) return Refusal.Gone;
    return team.users.length >= TASK_TEAM_MEMBERS ? Refusal.Full : { place, team };
  }

  join(player: Player, team: Team, { activity, progress }: Place, push: Push): void {
    const players = team.users.filter((id) => !team.others[id]);
    team.users = [...players, player.user.UserID, ...team.users.filter((id) => team.others[id])];
    team.invited = team.invited.filter((id) => id !== player.user.UserID);
    progress.Str = team.id;
    partOf(player).Exp = 0;
    this.welcome(player, team, activity, push);
  }

  /** Who isn't played by anybody comes along, but leaves the tasks to others. */
  accompany(player: Player, { team, activity }: Place & { team: Team }, card: PlayerCard): void {
    const Task = { Id: 1, Do: TaskState.Rewarded, CurC: 0 };
    const { FriendId: UserId, FriendName: Name, HeadId: Head, Power } = card;
    if (!team.invited.includes(UserId) || team.users.length >= TASK_TEAM_MEMBERS) return;
    team.invited = team.invited.filter((id) => id !== UserId);
    team.users.push(UserId);
    team.others[UserId] = { UserId, Name, Head, Power, Exp: 0, Do: 0, UnDo: 0, Task };
    this.welcome(player, team, activity, this.services.pushTo(player));
  }

  private welcome(player: Player, team: Team, activity: Activity, push: Push): void {
    if (team.users.length >= TASK_TEAM_MEMBERS) closeInvitations(this.services, player, team.id);
    this.count(player, team, activity);
    this.tellAll(player, team, activity, push);
  }

  leave(player: Player, team: Team, { id }: Activity): void {
    team.users = team.users.filter((user) => user !== player.user.UserID);
    closeInvitations(this.services, player, team.id, player.user.UserID);
    const progress = player.user.ActivityCommMap[ActivitySwitchType.TeamTask]?.List?.[id];
    if (progress) Object.assign(progress, NOTHING);
    if (this.membersOf(player, team).length === 0) delete this.teamsOf(player)[team.id];
  }

  /** What it's worth stands in each member's progress. */
  count(player: Player, team: Team, { id }: Activity): void {
    for (const member of this.membersOf(player, team)) {
      const progress = member.user.ActivityCommMap[ActivitySwitchType.TeamTask]?.List?.[id];
      if (progress) progress.InNode = { InV: [team.exp, team.users.length] };
    }
  }

  /** All look at their team anew; the player himself once his answer is there. */
  tellAll(player: Player, team: Team, activity: Activity, push: Push): void {
    const news = { TeamID: team.id, SwitchId: String(activity.id) };
    for (const member of this.membersOf(player, team))
      (member === player ? push.after : this.services.pushTo(member))('S2C_NActivityTeamTask', news);
  }
}
