// What stirs near the city of a member.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { GangProbeType } from '#types/cdef/social';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { showAwards, tell } from '../../tell';

/**
 * Keeps the alliance's current exploration in App.F and sends the player's requests about it.
 * Handlers store what arrives and raise e33041; the requests only send, and their results come
 * back through the handlers.
 */
const STORY_BEGINS = 21863;
const TASK_BEGINS = 21864;

export const adventures = {
  handlers: {
    S2C_NGangProbe({ Do, ProbePos, ProbeOver = 0 }) {
      if (Do === 1 && ProbePos) Object.assign(App.F, { gangProbePos: ProbePos, gangProbeEndTime: ProbeOver });
      if (Do === 2) App.F.clearGangProbeInfo(ProbePos);
      CGame.dispatchEvent(e.e33041);
    },
    S2C_NGangProbeUp({ ProbeId = 0, ProbeTask }) {
      // Compared before the id is overwritten below, so a repeated message about the same event
      // updates the task without a second notice.
      const isNew = App.F.gangProbeEventID !== ProbeId;
      App.F.gangProbeEventID = ProbeId;
      App.F.syncGangProbeTask(ProbeTask);
      // An id that the table lacks becomes type 0.
      if (isNew) tellProbe(csvMgr.getCsvData('GangProbe')?.[ProbeId]?.ProbeType ?? 0);
      CGame.dispatchEvent(e.e33041);
    },
    S2C_GangProbeMarch({ Ret }) {
      if (Ret !== 1) tell(FAILED);
    },
    S2C_GangProbeEnd({ Ret, Award = [], ProbeId = 0, ProbePos = null, ProbeNUm = 0, ProbeTask }) {
      // A refusal leaves the stored event untouched and raises no e33041.
      if (Ret !== 1) {
        tell(FAILED);
        return;
      }
      // The end time comes from the store, since the reply's own fields don't supply it here.
      App.F.syncGangProbeInfo(ProbeId, App.F.gangProbeEndTime, ProbePos, ProbeNUm, ProbeTask);
      if (Award.length > 0) showAwards(Award);
      CGame.dispatchEvent(e.e33041);
    },
  },
  requests: {
    sendGangProbeMarch(x: number, y: number): void {
      Net.ask('C2S_GangProbeMarch', { Pos: { X: x, Y: y }, Info: null });
    },
    sendGangProgeGetAward(eventId: number): void {
      Net.ask('C2S_GangProbeEnd', { ProbeId: eventId });
    },
  },
} satisfies Topic;

function tellProbe(type: number): void {
  if (type === GangProbeType.TYPE_STORY) tell(STORY_BEGINS);
  if (type === GangProbeType.TYPE_TASK) tell(TASK_BEGINS);
}
