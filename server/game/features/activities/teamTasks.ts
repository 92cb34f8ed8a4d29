// Teams that do tasks together. Who belongs to a team stands in each member's own progress; the world keeps the box and the
// order of the members.
import type { ById } from '#protocol/common';
import type { TaskTeam, TaskTeamMember } from '#protocol/game/teamTask';
import { type ActivityProgress, ActivitySwitchType } from '#protocol/records/activity';
import { MailFlag } from '#protocol/records/mail';
import type { PlayerCard } from '#protocol/records/social';
import { TaskState } from '#protocol/records/task';
import { TASK_TEAM_MEMBERS } from '#protocol/supplement/numbers';
import type { Activity } from '../../../../content/activities/form';
import { TASK_POINTS, TASKS } from '../../../../content/activities/teamTasks';
import type { Answers, Push } from '../../answers';
import { kept, now, type Player } from '../../players';
import { earn } from '../../purse';
import { homeWorldOf } from '../../world/World';
import { closeInvitations } from '../chat';
import { cardOf, friendsOf } from '../friends';
import type { Services } from '../index';
import { write } from '../mail';
import { findActivity, progressOf, weekOf } from './calendar';
import { COMPANY, goOn, memberOf, NOTHING, partOf, SAMPLE } from './teamParts';

interface Team {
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

/** ms until somebody whom nobody plays has made up his mind. */
const THINKING = 1500;

/** Why somebody can't join. */
const enum Refusal {
  HasTeam = 2,
  Gone = 3,
  Full = 4,
  Over = 5,
}

interface Place {
  activity: Activity;
  progress: ActivityProgress;
}

/** `isOpen`: what isn't a claim needs the activity itself, not only the days on which it rewards. */
function placeOf(player: Player, switchId: string | number, isOpen = true): Place | undefined {
  const activity = findActivity(player, switchId, isOpen);
  const progress = activity && progressOf(player, activity);
  return progress && activity.family === ActivitySwitchType.TeamTask ? { activity, progress } : undefined;
}

export function answers(services: Services): Answers {
  const { players, pushTo } = services;
  const teamsOf = ({ world }: Player) =>
    kept({ features: players.memoryOf(world) }, 'taskTeams', (): Record<string, Team> => ({}));

  const teamBy = (player: Player, id: string): Team | undefined => {
    const team = teamsOf(player)[id];
    return team?.week === weekOf(player) ? team : undefined;
  };

  const playerBy = (player: Player, id: number): Player | undefined =>
    homeWorldOf(services, player).citizen(id);

  const membersOf = (player: Player, { users }: Team): Player[] =>
    users.flatMap((id) => playerBy(player, id) ?? []);

  const infoOf = (player: Player, { exp, users, others }: Team): TaskTeam => ({
    CurExp: exp,
    UserArr: users.flatMap((id) => {
      const member = playerBy(player, id);
      return (member ? memberOf(member) : others[id]) ?? [];
    }),
  });

  /** The team to which the player belongs now, if that's the one he speaks of. */
  function ownTeam(
    player: Player,
    { SwitchId, TeamID }: { SwitchId: string; TeamID: string },
    isOpen = true,
  ) {
    const place = placeOf(player, SwitchId, isOpen);
    const team = teamBy(player, TeamID);
    return place && team && place.progress.Str === TeamID ? { ...place, team } : undefined;
  }

  /** What it's worth stands in each member's progress. */
  function count(player: Player, team: Team, { id }: Activity): void {
    for (const member of membersOf(player, team)) {
      const progress = member.user.ActivityCommMap[ActivitySwitchType.TeamTask]?.List?.[id];
      if (progress) progress.InNode = { InV: [team.exp, team.users.length] };
    }
  }

  /** All look at their team anew; the player himself once his answer is there. */
  function tellAll(player: Player, team: Team, activity: Activity, push: Push): void {
    const news = { TeamID: team.id, SwitchId: String(activity.id) };
    for (const member of membersOf(player, team))
      (member === player ? push.after : pushTo(member))('S2C_NActivityTeamTask', news);
  }

  function closeIfFull(player: Player, team: Team): void {
    if (team.users.length >= TASK_TEAM_MEMBERS) closeInvitations(services, player, team.id);
  }

  function join(player: Player, team: Team, { activity, progress }: Place, push: Push): void {
    const players = team.users.filter((id) => !team.others[id]);
    team.users = [...players, player.user.UserID, ...team.users.filter((id) => team.others[id])];
    team.invited = team.invited.filter((id) => id !== player.user.UserID);
    progress.Str = team.id;
    partOf(player).Exp = 0;
    closeIfFull(player, team);
    count(player, team, activity);
    tellAll(player, team, activity, push);
  }

  /** Who isn't played by anybody comes along, but leaves the tasks to others. */
  function accompany(player: Player, { team, activity }: Place & { team: Team }, card: PlayerCard): void {
    const Task = { Id: 1, Do: TaskState.Rewarded, CurC: 0 };
    const { FriendId: UserId, FriendName: Name, HeadId: Head, Power } = card;
    if (!team.invited.includes(UserId) || team.users.length >= TASK_TEAM_MEMBERS) return;
    team.invited = team.invited.filter((id) => id !== UserId);
    team.users.push(UserId);
    team.others[UserId] = { UserId, Name, Head, Power, Exp: 0, Do: 0, UnDo: 0, Task };
    closeIfFull(player, team);
    count(player, team, activity);
    tellAll(player, team, activity, pushTo(player));
  }

  function leave(player: Player, team: Team, { id }: Activity): void {
    team.users = team.users.filter((user) => user !== player.user.UserID);
    closeInvitations(services, player, team.id, player.user.UserID);
    const progress = player.user.ActivityCommMap[ActivitySwitchType.TeamTask]?.List?.[id];
    if (progress) Object.assign(progress, NOTHING);
    if (membersOf(player, team).length === 0) delete teamsOf(player)[team.id];
  }

  function refusal(player: Player, request: { SwitchId: string; TeamID: string; SUId: number }) {
    const place = placeOf(player, request.SwitchId);
    const team = teamBy(player, request.TeamID);
    if (!place) return Refusal.Over;
    if (place.progress.Str) return Refusal.HasTeam;
    const isInvited =
      team?.invited.includes(player.user.UserID) || isAlly(player, playerBy(player, request.SUId));
    if (!team?.users.includes(request.SUId) || !isInvited) return Refusal.Gone;
    return team.users.length >= TASK_TEAM_MEMBERS ? Refusal.Full : { place, team };
  }

  return {
    C2S_ActivityTeamTaskCreate(player, { SwitchId }, push) {
      const place = placeOf(player, SwitchId);
      if (!place || place.progress.Str) return { Ret: 0 };
      const [teams, week] = [teamsOf(player), weekOf(player)];
      for (const old of Object.values(teams)) if (!(old.week >= week)) delete teams[old.id];
      const id = `${player.user.UserID}-${now()}`;
      const team: Team = { id, week, exp: 0, users: [], invited: [], others: {} };
      teams[id] = team;
      join(player, team, place, push);
      return { Ret: 1 };
    },

    C2S_ActivityTeamTaskShow(player, { SwitchId, TeamID }) {
      const team = teamBy(player, TeamID);
      const Info = team ? infoOf(player, team) : kept(player, 'sampleTeam', (): TaskTeam => ({ CurExp: 0 }));
      return { Ret: team || TeamID === SAMPLE ? 1 : 0, SwitchId, TeamID, Info };
    },

    C2S_ActivityTeamTaskAddSend(player, { SwitchId, TeamID, AUId }) {
      const own = ownTeam(player, { SwitchId, TeamID });
      if (!own) return { Ret: 0, AUId };
      const guest = playerBy(player, AUId);
      const card = cardOf(services, homeWorldOf(services, player), AUId);
      const isAlly = player.user.GangId > 0 && card?.GangId === player.user.GangId;
      if (!card || !(isAlly || friendsOf(player).includes(AUId))) return { Ret: 2, AUId };
      if (guest && placeOf(guest, SwitchId)?.progress.Str) return { Ret: 3, AUId };
      if (!own.team.invited.includes(AUId)) own.team.invited.push(AUId);
      const { UserID: SUId, Name: SUName, IdentityLv: SULv } = player.user;
      if (guest) pushTo(guest)('S2C_NActivityTeamTaskOneAdd', { SwitchId, TeamID, SUId, SUName, SULv });
      else setTimeout(() => accompany(player, own, card), THINKING).unref();
      return { Ret: 1, AUId };
    },

    C2S_ActivityTeamTaskOneAddDo(player, request, push) {
      const { SwitchId, TeamID, SUId, Do, Flag } = request;
      const { UserID, Name: AUName, IdentityLv: AULv } = player.user;
      const found = Do ? refusal(player, request) : null;
      const team = teamBy(player, TeamID);
      if (typeof found === 'number') {
        // Its week may have ended since.
        if (!team || found === Refusal.Over) closeInvitations(services, player, TeamID);
        return { Ret: found, Do, Flag, SwitchId };
      }
      const wasAsked = team?.invited.includes(UserID) ?? false;
      if (team) team.invited = team.invited.filter((id) => id !== UserID);
      if (found) join(player, found.team, found.place, push);
      const host = playerBy(player, SUId);
      if (host && (found || wasAsked)) pushTo(host)('S2C_NActivityTeamTaskAddResult', { Do, AUName, AULv });
      return { Ret: 1, Do, Flag, SwitchId };
    },

    /** Everybody may go; the captain may send others away. */
    C2S_ActivityTeamTaskDelUser(player, { SwitchId, TeamID, DUId }, push) {
      const own = ownTeam(player, { SwitchId, TeamID });
      const { UserID } = player.user;
      const mayDo = own?.team.users.includes(DUId) && (DUId === UserID || own.team.users[0] === UserID);
      if (!own || !mayDo) return { Ret: 0, DUId, SwitchId };
      const member = playerBy(player, DUId);
      if (member) leave(member, own.team, own.activity);
      else own.team.users = own.team.users.filter((id) => id !== DUId);
      count(player, own.team, own.activity);
      tellAll(player, own.team, own.activity, push);
      if (member && member !== player) pushTo(member)('S2C_NActivityTeamTaskLeave', { Flag: 0, SwitchId });
      return { Ret: 1, DUId, SwitchId };
    },

    C2S_ActivityTeamTaskDismiss(player, { SwitchId, TeamID }) {
      const own = ownTeam(player, { SwitchId, TeamID });
      if (own?.team.users[0] !== player.user.UserID) return { Ret: 0, SwitchId };
      for (const member of membersOf(player, own.team)) {
        leave(member, own.team, own.activity);
        if (member !== player) pushTo(member)('S2C_NActivityTeamTaskLeave', { Flag: 1, SwitchId });
      }
      return { Ret: 1, SwitchId };
    },

    C2S_ActivityTeamTaskOk(player, { SwitchId, TeamID, TaskId, Do }, push) {
      const own = ownTeam(player, { SwitchId, TeamID }, !Do);
      const part = partOf(player);
      const { Task } = part;
      const isFit = Task.Id === TaskId && Task.Do === (Do ? TaskState.Done : TaskState.Running);
      if (!own || !isFit || own.team.users.length < COMPANY) return { Ret: 0, Do, TaskId };
      if (Do) {
        earn(player, TASKS.find(({ id }) => id === TaskId)?.reward ?? [], push);
        part.Exp += TASK_POINTS;
        own.team.exp += TASK_POINTS;
        count(player, own.team, own.activity);
      }
      part[Do ? 'Do' : 'UnDo']++;
      goOn(part);
      tellAll(player, own.team, own.activity, push);
      return { Ret: 1, Do, TaskId };
    },

    /** Once a day; who is reminded gets a letter. */
    C2S_ActivityTeamTaskTip(player, { SwitchId, TeamID, TipUId }) {
      const own = ownTeam(player, { SwitchId, TeamID });
      const { Tip } = partOf(player);
      const member = own?.team.users.includes(TipUId) ? playerBy(player, TipUId) : undefined;
      if (!member || member === player || Tip[TipUId]) return { Ret: 0, SwitchId, TeamID, TipUId };
      Tip[TipUId] = now();
      write(
        member,
        `activity.mail.reminder|#${player.user.Name}`,
        'activity.mail.reminder.text',
        MailFlag.SYS,
        pushTo(member),
      );
      return { Ret: 1, SwitchId, TeamID, TipUId };
    },
  };
}

const isAlly = ({ user }: Player, other: Player | undefined): boolean =>
  user.GangId > 0 && other?.user.GangId === user.GangId;
