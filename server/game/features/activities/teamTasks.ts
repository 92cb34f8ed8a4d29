// What members of a team ask for: founding, inviting, leaving, and the tasks that fill its box.
import type { TaskTeam } from '#protocol/game/teamTask';
import { MailFlag } from '#protocol/records/mail';
import { TaskState } from '#protocol/records/task';
import { TASK_POINTS, TASKS } from '../../../../content/activities/teamTasks';
import type { Answers } from '../../answers';
import { kept, now } from '../../players';
import { earn } from '../../purse';
import { homeWorldOf } from '../../world/World';
import { closeInvitations } from '../chat';
import { cardOf } from '../friends/cards';
import { friendsOf } from '../friends/friends';
import type { Services } from '../index';
import { write } from '../mail';
import { placeOf, Refusal, TaskTeams } from './TaskTeams';
import { COMPANY, goOn, partOf, SAMPLE } from './teamParts';

/** ms until somebody whom nobody plays has made up his mind. */
const THINKING = 1500;

export function answers(services: Services): Answers {
  const { pushTo } = services;
  // One object serves all the answers below, so they work on the same teams.
  const teams = new TaskTeams(services);

  return {
    C2S_ActivityTeamTaskCreate(player, { SwitchId }, push) {
      const place = placeOf(player, SwitchId);
      // Whoever already has a team in his progress cannot found a second one.
      if (!place || place.progress.Str) return { Ret: 0 };
      teams.found(player, place, push);
      return { Ret: 1 };
    },

    C2S_ActivityTeamTaskShow(player, { SwitchId, TeamID }) {
      const team = teams.find(player, TeamID);
      const Info = team
        ? teams.infoOf(player, team)
        : kept(player, 'sampleTeam', (): TaskTeam => ({ CurExp: 0 }));
      // The sample team is not among the real ones, so its id has to be accepted by itself. Any
      // other id that is not found gives Ret 0.
      return { Ret: team || TeamID === SAMPLE ? 1 : 0, SwitchId, TeamID, Info };
    },

    C2S_ActivityTeamTaskAddSend(player, { SwitchId, TeamID, AUId }) {
      const own = teams.own(player, { SwitchId, TeamID });
      if (!own) return { Ret: 0, AUId };
      const guest = teams.playerBy(player, AUId);
      const card = cardOf(services, homeWorldOf(services, player), AUId);
      // Players without an alliance share the GangId 0, and without the first check they would all
      // pass as allies.
      const isAlly = player.user.GangId > 0 && card?.GangId === player.user.GangId;
      if (!card || !(isAlly || friendsOf(player).includes(AUId))) return { Ret: 2, AUId };
      if (guest && placeOf(guest, SwitchId)?.progress.Str) return { Ret: 3, AUId };
      // The list is what later lets a stranger join, and it holds each id once however often he is
      // asked.
      if (!own.team.invited.includes(AUId)) own.team.invited.push(AUId);
      const { UserID: SUId, Name: SUName, IdentityLv: SULv } = player.user;
      // Somebody who is played gets the question at once and answers by
      // C2S_ActivityTeamTaskOneAddDo. For others the team decides after a while, and unref keeps
      // that timer from holding the process open.
      if (guest) pushTo(guest)('S2C_NActivityTeamTaskOneAdd', { SwitchId, TeamID, SUId, SUName, SULv });
      else setTimeout(() => teams.accompany(player, own, card), THINKING).unref();
      return { Ret: 1, AUId };
    },

    C2S_ActivityTeamTaskOneAddDo(player, request, push) {
      const { SwitchId, TeamID, SUId, Do, Flag } = request;
      const { UserID, Name: AUName, IdentityLv: AULv } = player.user;
      // Either a number that says why he may not join, or the team and place to join with.
      // Declining needs no check and gives null.
      const found = Do ? teams.refusal(player, request) : null;
      const team = teams.find(player, TeamID);
      if (typeof found === 'number') {
        // Its week may have ended since.
        if (!team || found === Refusal.Over) closeInvitations(services, player, TeamID);
        return { Ret: found, Do, Flag, SwitchId };
      }
      // Has to be read before the next line strikes him off the list.
      const wasAsked = team?.invited.includes(UserID) ?? false;
      // Any answer that gets this far uses up the invitation, be it yes or no.
      if (team) team.invited = team.invited.filter((id) => id !== UserID);
      if (found) teams.join(player, found.team, found.place, push);
      const host = teams.playerBy(player, SUId);
      // The host hears of everybody who joins, but of a refusal only from somebody who was really
      // asked.
      if (host && (found || wasAsked)) pushTo(host)('S2C_NActivityTeamTaskAddResult', { Do, AUName, AULv });
      return { Ret: 1, Do, Flag, SwitchId };
    },

    /** Everybody may go; the captain may send others away. */
    C2S_ActivityTeamTaskDelUser(player, { SwitchId, TeamID, DUId }, push) {
      const own = teams.own(player, { SwitchId, TeamID });
      const { UserID } = player.user;
      // The first of users is the captain. Others may name only themselves, and the id must belong
      // to the team in either case.
      const mayDo = own?.team.users.includes(DUId) && (DUId === UserID || own.team.users[0] === UserID);
      if (!own || !mayDo) return { Ret: 0, DUId, SwitchId };
      const member = teams.playerBy(player, DUId);
      // A member with a player behind him has progress of his own to settle; one whom nobody plays
      // is just an id in the list.
      if (member) teams.leave(member, own.team, own.activity);
      else own.team.users = own.team.users.filter((id) => id !== DUId);
      teams.count(player, own.team, own.activity);
      teams.tellAll(player, own.team, own.activity, push);
      // Flag 0 tells somebody that he was sent away, Flag 1 below that the whole team was
      // dismissed. Who goes by himself learns it from the answer.
      if (member && member !== player) pushTo(member)('S2C_NActivityTeamTaskLeave', { Flag: 0, SwitchId });
      return { Ret: 1, DUId, SwitchId };
    },

    C2S_ActivityTeamTaskDismiss(player, { SwitchId, TeamID }) {
      const own = teams.own(player, { SwitchId, TeamID });
      // This also refuses when own is undefined, as no UserID equals undefined.
      if (own?.team.users[0] !== player.user.UserID) return { Ret: 0, SwitchId };
      for (const member of teams.membersOf(player, own.team)) {
        teams.leave(member, own.team, own.activity);
        if (member !== player) pushTo(member)('S2C_NActivityTeamTaskLeave', { Flag: 1, SwitchId });
      }
      return { Ret: 1, SwitchId };
    },

    C2S_ActivityTeamTaskOk(player, { SwitchId, TeamID, TaskId, Do }, push) {
      // Dropping a task asks for more than claiming one: once the activity's time is over, a
      // finished task can still be claimed, but a running one can no longer be dropped.
      const own = teams.own(player, { SwitchId, TeamID }, !Do);
      const part = partOf(player);
      const { Task } = part;
      // A claim needs a finished task and a drop a running one. The id must match as well, so a
      // request repeated after the next task was drawn has no effect.
      const isFit = Task.Id === TaskId && Task.Do === (Do ? TaskState.Done : TaskState.Running);
      if (!own || !isFit || own.team.users.length < COMPANY) return { Ret: 0, Do, TaskId };
      if (Do) {
        earn(player, TASKS.find(({ id }) => id === TaskId)?.reward ?? [], push);
        // The same points go to the member's own record and to the team's box.
        part.Exp += TASK_POINTS;
        own.team.exp += TASK_POINTS;
        teams.count(player, own.team, own.activity);
      }
      // Counts before goOn, which compares the sum of both counters with the day's limit. A
      // dropped task uses up a turn just like a finished one.
      part[Do ? 'Do' : 'UnDo']++;
      goOn(part);
      teams.tellAll(player, own.team, own.activity, push);
      return { Ret: 1, Do, TaskId };
    },

    /** Once a day; who is reminded gets a letter. */
    C2S_ActivityTeamTaskTip(player, { SwitchId, TeamID, TipUId }) {
      const own = teams.own(player, { SwitchId, TeamID });
      // partOf empties Tip when the day changes, and that makes the reminder possible again.
      const { Tip } = partOf(player);
      // Only members with a player behind them can be reminded, as there has to be somebody to
      // write to.
      const member = own?.team.users.includes(TipUId) ? teams.playerBy(player, TipUId) : undefined;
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
