// What turns cards over can also be bought, as many as are missing.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { Entry } from '#data/activities/entries';
import { getTotalAmount } from '#data/items/amounts';
import { CommonBuyPanel_2 } from '#ui/common/items/buyPanels';

/** The item, and how many of it a card takes. */
export function scoutCost(): { item: number; each: number; held: number } {
  const [item = 0, each = 1] = Global.it().getHeroLookCost()[0] ?? [];
  return { item, each, held: getTotalAmount(item) };
}

export function buyScouts(curData: Entry, canBuyNum: number): void {
  const [currency = 0, price = 0] = Global.it().getHeroLookCostBuy()[0] ?? [];
  const owned = getTotalAmount(currency);
  if (price <= 0 || owned < price * canBuyNum) App.U.gotoShopUI();
  else {
    const most = Math.floor(owned / price);
    const purchase = { canBuyNum, curData };
    CGame.ui.showPanel(
      'CommonBuyPanel_2',
      scoutCost().item,
      currency,
      price,
      most,
      CommonBuyPanel_2.type_1,
      purchase,
    );
  }
}
