// Messages of the tasks that a team does together: founding it, inviting, answering, leaving, and its daily tasks.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { playerText } from '#core/language/playerText';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { FriendsMgr } from '../../friends/FriendsMgr';
import type { Topic } from '../../manager';
import { showAwards, tell } from '../../tell';
import { ActivityData } from '../ActivityData';
import { TeamTasks } from '../teamTasks';

/**
 * This name serves both to look the panel up and to open it, so the two calls must agree.
 */
const PROMPT = 'TeamTaskTipPanel';

const REFUSED = 53529;
const JOINED = 53526;
/** Why an invitation didn't go out, and why joining failed, by `Ret`. */
const NOT_INVITED: Readonly<Record<number, TextKey>> = { 2: 53524, 3: 53525 };
/**
 * A code without an entry here is silent, such as a successful answer that declined the
 * invitation.
 */
const NOT_JOINED: Readonly<Record<number, TextKey>> = { 3: 53527, 4: 53528, 2: 53543, 5: 53544 };
/**
 * Besides its message, this code makes the handler fetch the friend list anew.
 */
const NO_FRIEND = 2;

/**
 * Undefined while the table isn't there or for an id it doesn't hold, so callers check the row
 * first.
 */
const rowOf = (switchId: string | number) => csvMgr.getCsvData('ActivitySwitch')?.[switchId];

/**
 * Stores the team's id under the five tab columns of the activity's row; an unknown activity
 * changes nothing.
 */
function setTeam(switchId: string, teamId: string): void {
  const row = rowOf(switchId);
  if (!row) return;
  const { IsMain, UIMaxType, ActivityId, UIMinType, UIThreeType } = row;
  ActivityData.it().setTamTaskActivityAc(IsMain, UIMaxType, ActivityId, UIMinType, UIThreeType, teamId);
}

/**
 * Clears the id first, then the stored team, and sends the notice last, so that whoever listens
 * finds both already gone. Invitation times stay, unlike in `leave`.
 */
function forgetTeam(switchId: string): void {
  setTeam(switchId, '');
  TeamTasks.it().update(switchId);
  CGame.dispatchEvent(e.e50002);
}

/** The player is out of his team: whom he had invited can be invited anew. */
function leave(switchId: string): void {
  // The map is keyed by player alone, so this ends the pause for all activities. It comes before
  // `forgetTeam`, whose events may make windows ask `isInvited`.
  TeamTasks.it().invited.clear();
  forgetTeam(switchId);
}

/**
 * The requests only ask the server and change nothing here; state changes once a message reaches a
 * handler.
 */
export const teams = {
  handlers: {
    // On any other `Ret` the team shown before stays as it is.
    S2C_ActivityTeamTaskShow(team) {
      if (team.Ret !== 1) return;
      TeamTasks.it().update(team.SwitchId ?? '', team);
      CGame.dispatchEvent(e.e50002, team);
    },
    // The notice brings only the id. With a team, its details are asked for, and
    // `S2C_ActivityTeamTaskShow` stores them; without one, the team is forgotten at once.
    S2C_NActivityTeamTask({ TeamID = '', SwitchId = '' }) {
      if (!TeamID) {
        forgetTeam(SwitchId);
        return;
      }
      setTeam(SwitchId, TeamID);
      Net.ask('C2S_ActivityTeamTaskShow', { TeamID, SwitchId });
    },

    S2C_ActivityTeamTaskAddSend({ Ret = 0, AUId = 0 }) {
      if (Ret === 1) {
        // Server time, because `isInvited` compares with it. With a pause of 60 seconds, a friend
        // invited at 1000 is still blocked at 1060 and free at 1061.
        TeamTasks.it().invited.set(AUId, CGame.time.serverTime);
        CGame.dispatchEvent(e.e50007, AUId);
      } else if (NOT_INVITED[Ret]) tell(NOT_INVITED[Ret]);
      if (Ret === NO_FRIEND) FriendsMgr.it().sendC2S_ShowFriendList();
    },
    // Only a refusal is told; an acceptance passes silently here.
    S2C_NActivityTeamTaskAddResult({ Do, AUName = '', AULv = 0 }) {
      if (!Do) tell(REFUSED, playerText(AUName), AULv);
    },
    /** Whom the tutorial leads isn't disturbed. */
    S2C_NActivityTeamTaskOneAdd(invitation) {
      // Only an explicit false holds the invitation back; without a guild object it is shown.
      if (CGame.guild?.IsFreeStatue === false) return;
      // An open prompt gets further invitations by event instead of being opened a second time.
      if (CGame.ui.getPanelByName(PROMPT)) CGame.dispatchEvent(e.e50008, invitation);
      else CGame.ui.showPanel(PROMPT, invitation);
    },
    // The closing event goes out whatever the result, so listeners hear of failures and refusals
    // too.
    S2C_ActivityTeamTaskOneAddDo(answer) {
      const { Ret = 0, Do, Flag, SwitchId = '' } = answer;
      const row = rowOf(SwitchId);
      if (Ret === 1 && Do === 1) {
        tell(JOINED);
        // With an unknown activity the player is still told that he joined, but no window opens.
        if (Flag && row) CGame.ui.showPanel('ActivityMainWnd', null, row);
      } else if (NOT_JOINED[Ret]) tell(NOT_JOINED[Ret]);
      CGame.dispatchEvent(e.e50010, answer);
    },

    // Whoever was removed can be invited again without waiting out the pause. If it was the player
    // himself, his team is forgotten as well.
    S2C_ActivityTeamTaskDelUser({ Ret, DUId = 0, SwitchId = '' }) {
      if (Ret !== 1) return;
      TeamTasks.it().invited.delete(DUId);
      if (DUId === App.P.getUserId()) leave(SwitchId);
    },
    S2C_ActivityTeamTaskDismiss({ Ret, SwitchId = '' }) {
      if (Ret === 1) leave(SwitchId);
    },
    // Both branches forget the team; only `Flag` 1 also clears the invitation times.
    S2C_NActivityTeamTaskLeave({ Flag, SwitchId = '' }) {
      if (Flag === 1) leave(SwitchId);
      else forgetTeam(SwitchId);
    },

    S2C_ActivityTeamTaskOk({ Ret, Do, TaskId = 0 }) {
      // The reply also answers a dropped task, where `Do` isn't 1; then no row is looked up and no
      // award is read.
      const row = Ret === 1 && Do === 1 ? csvMgr.getCsvData('ActivityTeamTaskDay')?.[TaskId] : null;
      showAwards(listCell<ItemPair>(row?.Award));
    },
    S2C_ActivityTeamTaskTip({ Ret, SwitchId = '', TeamID, TipUId = 0 }) {
      const row = rowOf(SwitchId);
      if (Ret !== 1 || !row) return;
      // Notes the time in the stored team before the event, so that a redraw already finds it.
      TeamTasks.it().remember(row, TeamID, TipUId);
      CGame.dispatchEvent(e.e50005, row, true);
    },
  },
  requests: {
    C2SActivityTeamTaskCreate: (SwitchId: string) => Net.ask('C2S_ActivityTeamTaskCreate', { SwitchId }),
    C2SActivityTeamTaskShow: (TeamID: string, SwitchId: string) =>
      Net.ask('C2S_ActivityTeamTaskShow', { TeamID, SwitchId }),
    C2SActivityTeamTaskDismiss: (TeamID: string, SwitchId: string) =>
      Net.ask('C2S_ActivityTeamTaskDismiss', { TeamID, SwitchId }),
    /** `place`: of the member in the team. */
    C2SActivityTeamTaskDelUser: (TeamID: string, SwitchId: string, member: number, place: number) =>
      Net.ask('C2S_ActivityTeamTaskDelUser', { TeamID, SwitchId, DUId: member, DPos: place }),
    // Doesn't check the pause itself: callers ask `isInvited`, and the time is noted only when the
    // reply reports success.
    C2SActivityTeamTaskAddSend: (TeamID: string, SwitchId: string, friend: number) =>
      Net.ask('C2S_ActivityTeamTaskAddSend', { TeamID, SwitchId, AUId: friend }),
    /** Answers who has invited the player; from the chat with the message's id. `opens`: the hub, once he has joined. */
    C2SActivityTeamTaskOneAddDo: (
      SwitchId: string,
      TeamID: string,
      inviter: number,
      answer: 0 | 1,
      ChatId = '',
      opens: 0 | 1 = 0,
    ) =>
      Net.ask('C2S_ActivityTeamTaskOneAddDo', {
        SwitchId,
        TeamID,
        SUId: inviter,
        Do: answer,
        ChatId,
        Flag: opens,
      }),
    /** Claims the task's reward, or drops the task. */
    C2SActivityTeamTaskOk: (TeamID: string, SwitchId: string, TaskId: number, claims: 0 | 1) =>
      Net.ask('C2S_ActivityTeamTaskOk', { TeamID, SwitchId, TaskId, Do: claims }),
    // The reply, not this call, records when the member was reminded.
    C2SActivityTeamTaskTip: (TeamID: string, SwitchId: string, member: number) =>
      Net.ask('C2S_ActivityTeamTaskTip', { TeamID, SwitchId, TipUId: member }),
  },
} satisfies Topic;
