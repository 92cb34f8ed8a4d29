// One of the goods of a shop: what it is, what it costs, and how many are left.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { getItemCfg, getItemName } from '#data/items/names';
import type { ShareKind } from '#data/sharing/WXShareData';
import { type Goods, leftOf, priceOf } from '#data/shops/goods';
import type { ItemPair } from '#protocol/index';
import type { UI_ShopGiftCell } from '#ui/bindings/ShopRes';
import { BtnCostIcon_2 } from '#ui/common/controls/priceButtons';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const DISCOUNT = 20138;
/** By `LimitType`: a day, a week, in all. */
const LIMITS = [0, 52546, 52552, 52547] as const;

/** Pages of `costType`. */
export const enum Offer {
  /** The player lacks something: the button says what. */
  Refused = 0,
  Price = 1,
  Locked = 2,
  Share = 3,
}

export interface ShownGoods {
  item: ItemPair;
  offer: Offer;
  goods?: Goods;
  /** In place of the goods' own price. */
  cost?: ItemPair;
  share?: ShareKind;
  isSold?: boolean;
  /** There's one of it: no limit is told, and a discount stands in its place. */
  isSingle?: boolean;
  /** Why it's refused or locked. */
  reason?: string;
  /** What a share gives is for nothing. */
  shareText?: string;
}

/** Tenths that are paid; from right to left, where the text says so, percents that are spared. */
const discountText = (percent: number): string =>
  LMgr.Targs(DISCOUNT, App.isRTFModel ? 100 - percent : Math.floor(percent / 10));

export class ShopGiftCell extends UIComponent<UI_ShopGiftCell> {
  private icon!: CItemIcon;
  private price!: BtnCostIcon_2;
  private onBuy: (() => void) | null = null;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    this.price = this.own(BtnCostIcon_2.on(this.view.costBtn));
    this.captions({ sellDes: 23164, shareBtn: 23163 });
  }

  protected override regEvent(): void {
    const { costBtn, noCostBtn, shareBtn } = this.view;
    for (const button of [costBtn, noCostBtn, shareBtn]) button.onClick(() => this.onBuy?.(), this);
  }

  show(shown: ShownGoods, onBuy: () => void): void {
    const { view } = this;
    const [itemId, amount] = shown.item;
    this.onBuy = onBuy;
    this.icon.isShowNum = amount > 1;
    this.icon.setConfigData(itemId, amount);
    view.itemNameLabel.text = getItemName(itemId);
    view.costType.selectedIndex = shown.offer;
    view.sellType.isOn = shown.isSold ?? false;
    view.noCostBtn.title = view.gqDesStr.text = shown.reason ?? '';
    this.showLabels(shown);
    this.showPrice(shown);
  }

  private showLabels({ goods, isSingle = false }: ShownGoods): void {
    const { disGroup, hitLabel1, buyNumGroup, numLabel } = this.view;
    const percent = goods?.cfg.Discount ?? 100;
    const limit = isSingle ? 0 : (LIMITS[goods?.cfg.LimitType ?? 0] ?? 0);
    const isCheaper = percent < 100;
    disGroup.visible = isCheaper && !isSingle;
    buyNumGroup.visible = limit > 0 || (isCheaper && isSingle);
    hitLabel1.text = numLabel.text = discountText(percent);
    if (goods && limit > 0) numLabel.text = LMgr.Targs(limit, Math.max(0, leftOf(goods)));
  }

  private showPrice({ goods, cost, share, shareText }: ShownGoods): void {
    if (share) {
      App.U.setShareBtn(this.view.shareBtn, share);
      if (shareText) this.view.shareBtn.title = shareText;
    }
    const price = cost ? { itemId: cost[0], amount: cost[1] } : goods && priceOf(goods);
    const currency = price && getItemCfg(price.itemId);
    if (!price || !currency) return;
    const text = CMath.numToString(price.amount);
    const full = goods?.sortCostItem[0]?.[1] ?? 0;
    if (!cost && full > price.amount) this.price.setDisCountBtn(text, CMath.numToString(full), currency);
    else this.price.setNoDisCountBtn(text, currency);
  }
}
