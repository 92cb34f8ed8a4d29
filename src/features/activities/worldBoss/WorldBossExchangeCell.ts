// Something that the points of the hunt buy.

import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { EXCHANGE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import type { UI_WorldBossExchangeCell } from '#ui/bindings/ActivityRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Draws one row of the shop and starts its purchase. `setData` keeps the row, and the getters work
 * out from it and from the player's present state what is left, what it costs and whether the
 * player may buy. `exchange` asks the same getters again at the tap, so its decision does not rest
 * on what was drawn earlier. The purchase itself goes on in `CommonBuyPanel`.
 */
const VIP = 20949;
const LEFT = 20950;
const VIP_TOO_LOW = 21036;
const USED_UP = 21035;

export class WorldBossExchangeCell extends UIComponent<UI_WorldBossExchangeCell> {
  static {
    register('WorldBossExchangeCell', this);
  }

  private icon!: CAwardIcon;
  /**
   * Null until the first `setData`. The getters bear that: `Number(undefined)` is NaN, and
   * comparisons with it are false, so `hasVip` is false too.
   */
  private row: Row<'NewShop'> | null = null;

  override onInit(): void {
    this.icon = this.own(CAwardIcon.on(this.view.iconAward, { amount: true }));
    this.captions({ btnExchange: EXCHANGE, btnSelected: 54604 });
  }

  protected override regEvent(): void {
    const { btnExchange, btnSelected } = this.view;
    btnExchange.onClick(this.exchange, this);
    btnSelected.onClick(this.remind, this);
  }

  /**
   * With a limit of 5 and 2 bought, 3 are left. An item without a purchase record counts as 0
   * bought.
   */
  private get left(): number {
    const bought = App.P.getShopData().getData(this.row?.Id ?? 0)?.Num ?? 0;
    return Number(this.row?.Limit) - bought;
  }

  /**
   * Only the first pair of the cost is used, as item id and amount; undefined if there is none.
   */
  private get cost(): ItemPair | undefined {
    return listCell<ItemPair>(this.row?.Cost)[0];
  }

  private get isAffordable(): boolean {
    const { cost } = this;
    return cost !== undefined && getTotalAmount(cost[0]) >= cost[1];
  }

  private get hasVip(): boolean {
    return Number(this.row?.Vip) <= App.P.getVip();
  }

  setData(row: Row<'NewShop'>): void {
    const { view } = this;
    // Must come before `cost`, `left` and the other getters are read, or they would answer for the
    // previous row.
    this.row = row;
    const [goods] = listCell<ItemPair>(row.Item);
    const { cost, left } = this;
    view.txtCount.text = LMgr.Targs(LEFT, left, row.Limit);
    if (goods) this.icon.setConfigData(...goods);
    const name = LMgr.TC(itemInfo(goods?.[0] ?? 0)?.row.Name ?? '');
    // A row that asks for a VIP level shows that level as its title; others show the name of the
    // goods.
    view.txtTitle.text = row.Vip > 0 ? LMgr.Targs(VIP, row.Vip) : name;
    if (cost) {
      App.U.setCommonCostInfo(view.iconCost, cost[0]);
      view.txtCostNum.text = `${CMath.numToString(getTotalAmount(cost[0]))}/${CMath.numToString(cost[1])}`;
    }
    view.ShowTip.isOn = this.hasVip;
    view.btnSelected.selected = DragonComingData.it().remindsOf(row.Id);
    // Gray is only the look; `exchange` checks each condition again and tells the player which one
    // fails.
    view.btnExchange.grayed = !this.hasVip || !this.isAffordable || left <= 0;
  }

  /**
   * Only the first obstacle is told, in the order VIP level, limit, cost. A row without a cost
   * opens nothing.
   */
  private exchange(): void {
    const { row, cost, left } = this;
    if (!row) return;
    if (!this.hasVip) tell(VIP_TOO_LOW);
    else if (left <= 0) tell(USED_UP);
    else if (cost && !this.isAffordable) App.U.showItemNotEnoughTip(cost[0]);
    else if (cost) CGame.ui.showPanel('CommonBuyPanel', row.Id, left);
  }

  /**
   * The flag is stored before the event goes out, so that listeners already read the new state.
   */
  private remind(): void {
    DragonComingData.it().setExchangeTipFlag(this.row?.Id ?? 0, this.view.btnSelected.selected);
    CGame.dispatchEvent(e.e35005);
  }
}
