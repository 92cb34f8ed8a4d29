// Messages about the server's milestones.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { TaskState } from '#protocol/index';
import { e } from '#types/events';
import { manager } from '../manager';
import { showAwards } from '../tell';
import { MilestoneData } from './MilestoneData';

/**
 * Sent after the store has changed, since listeners read the new state from MilestoneData.
 */
const tellMilestones = (): void => CGame.dispatchEvent(e.e69001);

export const MilestoneMgr = manager(
  'MilestoneMgr',
  {
    S2C_MilestoneInfo({ Ret, MilestoneDataArr }) {
      // A failed reply leaves the milestones already stored as they were and tells nobody.
      if (Ret !== 1) {
        console.warn('里程碑数据异常');
        return;
      }
      MilestoneData.it().setServerAllData(MilestoneDataArr);
      tellMilestones();
    },
    S2C_NMilestoneInfo({ MilestoneData: record }) {
      // Replaces the record with the same id or appends it, so a push can also begin the next
      // milestone.
      if (record) MilestoneData.it().changeServerData(record);
      tellMilestones();
    },
    S2C_MilestoneAward({ Ret, Id = 0, Award }) {
      if (Ret !== 1) return;
      // Marks the claim under the player's own id, which turns getState to 2 and puts out the red
      // point. An id that isn't among the reached milestones changes nothing.
      MilestoneData.it().setGetState(Id, App.P.getUserId());
      showAwards(Award);
      tellMilestones();
    },
    S2C_NMSTask({ NTaskDatas }) {
      MilestoneData.it().setMyTaskData(NTaskDatas);
      tellMilestones();
    },
    S2C_MilestoneRank(reply) {
      if (reply.Ret !== 1) return;
      // The kind comes from the table, not from the reply; an id the table lacks opens the
      // ordinary rank window.
      const isOfCities = MilestoneData.it().isOfCities(reply.Id ?? 0);
      CGame.ui.showPanel(isOfCities ? 'CheckMiliestoneMcRankWnd' : 'MilestoneRankWnd', reply);
    },
    S2C_MSTaskOk({ Ret, MSTaskId = 0, Award }) {
      if (Ret !== 1) return;
      // Once rewarded, the task no longer counts for the red point, and getCurTaskData moves on to
      // the next unclaimed one.
      MilestoneData.it().setMyTaskState(MSTaskId, TaskState.Rewarded);
      showAwards(Award);
      tellMilestones();
    },
  },
  {
    // The requests change nothing themselves; the store follows when the replies reach the
    // handlers above.
    C2SMilestoneInfo: () => Net.ask('C2S_MilestoneInfo', {}),
    C2SMilestoneAward: (Id: number) => Net.ask('C2S_MilestoneAward', { Id }),
    C2SMSTaskOk: (MSTaskId: number) => Net.ask('C2S_MSTaskOk', { MSTaskId }),
    C2SMilestoneRank: (Id: number) => Net.ask('C2S_MilestoneRank', { Id }),
  },
);
