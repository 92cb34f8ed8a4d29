// A better wheel for the collector's office.
import { App } from '#core/hub/App';
import { CMath } from '#core/runtime/CMath';
import { MapMgr } from '#map/messages/MapMgr';
import { e } from '#types/events';
import { UI_TexCollectionUpgradePanel } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { harvester } from './harvester';

const UPGRADE = 23236;
const CURRENT = 23237;
const NEXT = 'taxes.next';

/**
 * `upgrade` sends the request and leaves the window open. The e20032 event then draws the new
 * level with its next price, or closes the window if that level is the last.
 */
export class TexCollectionUpgradePanel extends UIWindow<UI_TexCollectionUpgradePanel> {
  static {
    this.register(UI_TexCollectionUpgradePanel, { title: 20134, closedBy: ['bgMask'] });
  }

  override onInit(): void {
    this.captions({ btnUpgrade: UPGRADE, txtTitle: CURRENT, txtInfo_1: NEXT });
    this.draw();
  }

  protected override regEvent(): void {
    this.view.btnUpgrade.onClick(this.upgrade, this);
    this.listen(e.e20032, this.draw);
  }

  private draw(): void {
    const { view } = this;
    const { level, hours, description, cost, next } = harvester();
    view.txtLevel.text = level;
    // Nothing is left to offer at the last level, whether the window was just opened there or an
    // upgrade has led to it.
    if (!next) {
      this.hiddenSelf();
      return;
    }
    view.txtCurDelay.text = hours;
    view.txtDesc.text = description;
    view.txtNextDelay.text = next.hours;
    view.txtNextDesc.text = next.description;
    // A next level may exist without a price: the texts are then filled, but the cost isn't, and
    // `upgrade` does nothing.
    if (!cost) return;
    App.U.setCommonCostInfo(view.btnUpgrade.costCom, cost[0]);
    view.btnUpgrade.txtCost.text = CMath.numToString(cost[1]);
  }

  private upgrade(): void {
    // The price is read again at the tap, so it belongs to the level that the player has now.
    const { cost } = harvester();
    if (!cost || !App.U.getItemCfg(cost[0])) return;
    // Exactly the needed amount is enough.
    if (App.U.getTotalAmount(cost[0]) >= cost[1]) MapMgr.it().sendHarvesterUpgrade();
    else App.U.showItemNotEnoughTip(cost[0]);
  }
}
