// Buys an amount of one thing for one currency: what the windows that do so have in common.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { BUY } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { nameOf } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { getEMoneyCfgID, getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import type { UI_CommonBuyPanel } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { InitArgs } from '#ui/framework/UIBase';
import { UIWindow } from '#ui/framework/UIWindow';

const HOW_MANY = 51219;
const EACH = 20323;
const TOTAL = 20324;
const NOT_SO_FEW = 51510;

/** One purchase: what it brings, and what it costs. */
export interface Offer {
  itemId: number;
  amount: number;
  currency: number;
  price: number;
}

type Pairs = readonly Readonly<ItemPair>[];

/** Of lists in tables only the first pairs count; null where one is missing. */
export function offerOf(items: Pairs, costs: Pairs, priceFor: (cost: number) => number): Offer | null {
  const [[itemId, amount] = [], [currency, cost] = []] = [items[0], costs[0]];
  if (itemId === undefined || amount === undefined || currency === undefined || cost === undefined)
    return null;
  return {
    itemId: Number(itemId),
    amount: Number(amount),
    currency: Number(currency),
    price: priceFor(Number(cost)),
  };
}

/** How many the player can pay; gifts are never too dear. */
export const affordable = ({ currency, price }: Offer): number =>
  price > 0 ? Math.floor(getTotalAmount(currency) / price) : Number.POSITIVE_INFINITY;

export abstract class BuyWindow extends UIWindow<UI_CommonBuyPanel> {
  protected offer: Offer | null = null;
  protected slider!: CommonGroupSlider;

  protected abstract buy(count: number): void;

  /** Whoever lacked the money for one thing has found another to buy on his way to more. */
  protected override onOpenedAgain(...args: InitArgs<this>): void {
    this.hiddenSelf();
    CGame.ui.showPanelByName(nameOf(this), args);
  }

  /** Title, what to choose, and the button. */
  protected prepare(title: TextKey = BUY, text: TextKey = HOW_MANY, button = title): void {
    const { barAmount, txtLimit } = this.view;
    this.frame.setTitle(LMgr.TN(title));
    this.captions({ desStr: text, btnBuy: button });
    txtLimit.text = '';
    this.slider = this.own(CommonGroupSlider.on(barAmount));
    this.slider.setChangeFunction(this.showTotal, this);
  }

  protected showOffer(offer: Offer): void {
    this.offer = offer;
    const { itemIcon, txtName, txtCost, btnBuy } = this.view;
    const icon = this.own(CItemIcon.on(itemIcon));
    icon.isShowNum = offer.amount > 1;
    icon.setConfigData(offer.itemId, offer.amount);
    txtName.text = LMgr.TC(itemInfo(offer.itemId)?.row.Name ?? '');
    txtCost.text = LMgr.Targs(EACH, offer.price);
    App.U.setCommonCostInfo(btnBuy.costCom, offer.currency);
  }

  /** From 1, or from 0 where at most one can be bought. */
  protected setMost(most: number, value = 1): void {
    this.slider.setRange(most > 1 ? 1 : 0, Math.max(1, most), value);
    this.showTotal();
  }

  protected get count(): number {
    return this.slider.value;
  }

  protected get total(): number {
    return (this.offer?.price ?? 0) * this.count;
  }

  protected showTotal(): void {
    this.view.txtTotalCost.text = LMgr.Targs(TOTAL, this.total);
    this.view.btnBuy.txtCost.text = CMath.numToString(this.total);
  }

  protected override regEvent(): void {
    this.view.btnBuy.onClick(this.tryToBuy, this);
  }

  private tryToBuy(): void {
    const { offer, count } = this;
    if (!offer) return;
    if (getTotalAmount(offer.currency) < Math.max(this.total, offer.price)) this.lack(offer.currency);
    else if (count <= 0) tell(NOT_SO_FEW, count);
    else this.buy(count);
  }

  private lack(currency: number): void {
    if (currency === getEMoneyCfgID()) App.U.gotoShopUI();
    else App.U.showItemNotEnoughTip(currency);
  }
}
