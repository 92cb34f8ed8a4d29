// Recruits of the expedition's army.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { e } from '#types/events';
import { manager } from '../manager';

const OK = 1;
const SILENT = 2;

export const ExpeditionMgr = manager(
  'ExpeditionMgr',
  {
    S2C_ExpeditionGetArm({ Ret, ArmNum = 0, Time = 0 }) {
      CGame.ui.hiddenDelayPanel();
      if (Ret !== OK && Ret !== SILENT) return;
      App.P.setExpeditionArmNum(ArmNum);
      App.P.setExpeditionTime(Time);
      if (Ret === OK) CGame.ui.hidePanelByName('CommonItemUsePanel');
      CGame.dispatchEvent(e.e54018);
    },
  },
  {
    C2SExpeditionGetArm(recruits: number): void {
      CGame.ui.showDelayPanel();
      Net.sendMsg('C2S_ExpeditionGetArm', { Num: recruits });
    },
  },
);
