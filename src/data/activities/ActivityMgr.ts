// Claims and purchases in activities that the shared panels make.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { manager } from '../manager';
import { showAwards, tell } from '../tell';

const NOT_BOUGHT = 20310;

export const ActivityMgr = manager(
  'ActivityMgr',
  {
    S2C_ActivityHZLHAward({ Ret, AwardID = 0 }) {
      const row = Ret === 1 ? csvMgr.getDataById('ActivityHZLH', AwardID) : null;
      showAwards(listCell<ItemPair>(row?.Reward));
    },
    S2C_ActivityHeroLineBuy({ Ret, Reward = [] }) {
      CGame.ui.hiddenDelayPanel();
      if (Ret !== 1) {
        tell(NOT_BOUGHT);
        return;
      }
      App.U.tipIconAc(Reward);
      CGame.dispatchEvent(e.e32022);
      CGame.ui.hidePanelByName('CommonBuyPanel_2');
    },
  },
  {
    /** The reward of a stage of the jigsaw. */
    C2SActivityHZLHAward(awardId: number, switchId: string): void {
      Net.sendMsg('C2S_ActivityHZLHAward', { AwardID: awardId, SwitchId: switchId });
    },
    /** The server knows the price, too, and checks it. */
    C2SActivityHeroLineBuy(switchId: string, cost: ItemPair[], reward: ItemPair[]): void {
      CGame.ui.showDelayPanel();
      Net.sendMsg('C2S_ActivityHeroLineBuy', { SwitchId: switchId, Cost: cost, Reward: reward });
    },
  },
);
