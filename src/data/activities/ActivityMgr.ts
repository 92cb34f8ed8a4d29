// Claims and purchases of the activities that the shared panels make.
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';

const handlers: Handlers<ServerMessages> = {
  S2C_ActivityHZLHAward({ Ret, AwardID = 0 }) {
    const row = Ret === 1 && csvMgr.getDataById('ActivityHZLH', AwardID);
    if (row) service('CommonTip')?.showAwards(listCell<ItemPair>(row.Reward));
  },
  S2C_ActivityHeroLineBuy({ Ret, Reward = [] }) {
    CGame.ui.hiddenDelayPanel();
    if (Ret !== 1) return;
    service('UIUtils')?.tipIconAc(Reward);
    CGame.dispatchEvent(e.e32022);
    CGame.ui.hidePanelByName('CommonBuyPanel_2');
  },
};

export class ActivityMgr {
  static {
    register('ActivityMgr', this);
  }

  private static readonly instance = new ActivityMgr();

  static it(): ActivityMgr {
    return ActivityMgr.instance;
  }

  registerMsg(): void {
    CGame.msg.onAll(handlers);
  }

  C2SActivityHZLHAward(awardId: number, switchId: string): void {
    Net.sendMsg('C2S_ActivityHZLHAward', { AwardID: awardId, SwitchId: switchId });
  }

  /** The server knows the price, too, and checks it. */
  C2SActivityHeroLineBuy(switchId: string, cost: ItemPair[], reward: ItemPair[]): void {
    CGame.ui.showDelayPanel();
    Net.sendMsg('C2S_ActivityHeroLineBuy', { SwitchId: switchId, Cost: cost, Reward: reward });
  }
}
