// Claims steps of the experience road, and takes its news.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { e } from '#types/events';
import { manager } from '../manager';
import { showAwards } from '../tell';

export const ExperienceMgr = manager(
  'ExperienceMgr',
  {
    // The store tells of changed steps itself.
    S2C_RoadTaskOk({ Ret, Award, TaskDatas = [], RoadTaskId = 0 }) {
      // Unlike the claims in TaskMgr, a refusal ends here without a message.
      if (Ret !== 1) return;
      showAwards(Award);
      // The id goes along so that the store marks this step as claimed even if the reply still
      // lists it as done. A reply without an id passes 0, which marks nothing.
      App.P.getRoadTaskData().updateTaskList(TaskDatas, RoadTaskId);
      CGame.dispatchEvent(e.e38002, RoadTaskId);
    },
    S2C_NRoadTask: ({ NTaskDatas = [] }) => App.P.getRoadTaskData().updateTaskList(NTaskDatas),
    S2C_NRoad({ Road = 0 }) {
      App.P.getRoadTaskData().setCurrentChapter(Road);
      // setCurrentChapter only stores the number, so the event has to be sent here.
      CGame.dispatchEvent(e.e38001);
    },
  },
  { sendGetRoadTaskRward: (id: number) => Net.ask('C2S_RoadTaskOk', { RoadTaskId: id }) },
);
