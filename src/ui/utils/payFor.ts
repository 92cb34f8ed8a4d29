// An action that costs something: asks before it is spent, and offers what is missing.
import { App } from '#core/hub/App';
import { getEMoneyCfgID, getTotalAmount } from '#data/items/amounts';
import { GlobalData } from '#data/player/GlobalData';
import type { ItemPair } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { CommonTip, ItemTipType } from '../common/CommonTip';
import { purchases } from './purchases';
import { shortages } from './shortages';

interface Payment {
  price: Readonly<ItemPair> | undefined;
  /** Without one it's paid at once. */
  question?: string;
  /** A switch: the question has a box to tick against being asked again. */
  asks?: keyof typeof GlobalData;
}

/** `act` runs once the player has agreed to a price that he can pay. What he buys before, he has to use himself. */
export function payFor({ price: [item, amount] = [0, 0], question, asks }: Payment, act: () => void): void {
  if (getTotalAmount(item) < amount) {
    if (item === getEMoneyCfgID()) shortages.gotoShopUI();
    else {
      App.B.speedBuyItem = 0;
      purchases.speedyBuyByUse(item, amount, MergeEventType.BUY_AND_USE);
    }
  } else if (amount <= 0 || question === undefined || (asks && !GlobalData[asks])) act();
  else
    CommonTip.showItemTip(
      question,
      item,
      amount,
      asks ? ItemTipType.ITEM_TIP_TYPE_1 : ItemTipType.ITEM_TIP_TYPE_0,
      (ticked) => {
        if (asks) GlobalData[asks] = !ticked;
        act();
      },
    );
}
