// Messages about the alliance's tasks and its pass.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { TokenType } from '#protocol/index';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { showAwards, tell } from '../../tell';
import { UnionTaskData } from '../UnionTaskData';

const POINTS_BOUGHT = 20322;

export const tasks = {
  handlers: {
    S2C_NGangMTask({ NTaskDatas }) {
      UnionTaskData.it().syncMTaskList(NTaskDatas);
      CGame.dispatchEvent(e.e33043);
    },
    S2C_NGangDTask({ NTaskDatas, Flag }) {
      UnionTaskData.it().syncDTaskList(NTaskDatas, !Flag);
      CGame.dispatchEvent(e.e33043);
    },
    S2C_GangDTaskList({ Ret, GangDTaskDatas }) {
      if (Ret !== 1) return;
      UnionTaskData.it().syncDTaskList(GangDTaskDatas);
      CGame.dispatchEvent(e.e33046);
    },
    S2C_GangWTaskList({ Ret, WTaskDatas }) {
      if (Ret !== 1) return;
      UnionTaskData.it().syncWTaskList(WTaskDatas);
      CGame.dispatchEvent(e.e33045);
    },

    S2C_GangMTaskOk({ Ret, Award, Task }) {
      if (Ret !== 1 || !Task) return;
      UnionTaskData.it().syncMTaskList([Task]);
      showAwards(Award);
      CGame.dispatchEvent(e.e33043);
    },
    S2C_GangDTaskOk({ Ret, Award, Task }) {
      if (Ret !== 1 || !Task) return;
      UnionTaskData.it().syncDTaskList([Task]);
      showAwards(Award);
      CGame.dispatchEvent(e.e33043);
    },
    S2C_GangWTaskOk({ Ret, Award, Task }) {
      if (Ret !== 1 || !Task) return;
      UnionTaskData.it().syncWTaskList([Task]);
      UnionTaskData.it().updateWTaskComplete(Task.Id);
      showAwards(Award);
      CGame.dispatchEvent(e.e33045);
    },
    S2C_NGangWTaskOkReset({ GangWTaskOk }) {
      UnionTaskData.it().syncWTaskCompleteInfo(GangWTaskOk);
      CGame.dispatchEvent(e.e33045);
      CGame.dispatchEvent(e.e33046);
    },

    S2C_GangForbesAward({ Ret, Award, GangForbesCAwards = 0, GangForbesGAwards = 0 }) {
      if (Ret !== 1) return;
      UnionTaskData.it().syncGangForbesAwards(GangForbesCAwards, GangForbesGAwards);
      showAwards(Award);
      CGame.dispatchEvent(e.e33042);
    },
    S2C_GangForbesBuy({ Ret, GangForbesLevBuy = 0 }) {
      if (Ret !== 1) return;
      UnionTaskData.it().syncGangForbeBuyPoint(GangForbesLevBuy);
      CGame.ui.hidePanelByName('UnionTaskExAwardScoreBuyPanel');
      tell(POINTS_BOUGHT);
      CGame.dispatchEvent(e.e33042);
      CGame.dispatchEvent(e.e33044);
    },
    S2C_NGangForbesReset({ GangForbesFlag, GangForbesCAwards, GangForbesGAwards, GangForbesLevBuy }) {
      const pass = UnionTaskData.it();
      pass.initForbesInfo(GangForbesFlag, 0, GangForbesCAwards, GangForbesGAwards, GangForbesLevBuy);
      App.P.getTokenData().setToken(TokenType.GangForbesLev, 0);
      CGame.dispatchEvent(e.e33042);
    },
  },
  requests: {
    sendQueryGangDTaskList(): void {
      Net.ask('C2S_GangDTaskList', {});
    },
    sendQueryGangWTaskList(): void {
      Net.ask('C2S_GangWTaskList', {});
    },
    sendGetGangMTaskAward(id: number): void {
      Net.ask('C2S_GangMTaskOk', { GangMTaskId: id });
    },
    sendGetGangDTaskAward(id: number): void {
      Net.ask('C2S_GangDTaskOk', { GangDTaskId: id });
    },
    sendGetGangWTaskAward(id: number): void {
      Net.ask('C2S_GangWTaskOk', { GangWTaskId: id });
    },
    sendGangForberGetAwards(): void {
      Net.ask('C2S_GangForbesAward', {});
    },
    sendGangForberBuyPoint(amount: number): void {
      Net.askAlone('C2S_GangForbesBuy', { Num: amount });
    },
  },
} satisfies Topic;
