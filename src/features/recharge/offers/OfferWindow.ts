// What the gift of the day and leap gifts have in common: a picture, what is in it, and its price.
import { App } from '#core/hub/App';
import { PRICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import type { ItemPair } from '#protocol/index';
import type { UI_LeapGiftWnd } from '#ui/bindings/FirstTopUpRes';
import type { TextKey } from '#ui/bindings/texts';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Gives gift windows their shared part: captions, a list of contents, a pay button and two ways to
 * close. A subclass calls prepare first and then offer whenever another gift is to be shown,
 * because offer needs the list function that prepare makes. The goods that offer keeps are what
 * the pay button asks to buy.
 */
const WORTH = 21263;
const CLAIM = 23409;

export abstract class OfferWindow extends UIWindow<UI_LeapGiftWnd> {
  protected goods: Row<'RechargeShop'> | null = null;
  private showContent!: ShowRows<ItemPair>;

  protected prepare(title: TextKey, note: TextKey): void {
    this.captions({ txtTitle: title, desStr: note, btnGet: CLAIM });
    this.showContent = this.rowsOf(this.view.list, CItemIcon, null, { name: true, amount: true });
  }

  protected override regEvent(): void {
    const { bgMask, btnClose, btnPay } = this.view;
    bgMask.onClick(this.hiddenSelf, this);
    btnClose.onClick(this.hiddenSelf, this);
    // goods is read at the tap, not when the handler is set, so after the next offer the same
    // button buys the new goods.
    btnPay.onClick(() => RechargeMgr.it().requireRechangeAc(this.goods), this);
  }

  /** `worth`: what it would cost otherwise. */
  protected offer(goods: Row<'RechargeShop'>, content: readonly ItemPair[], worth: number): void {
    this.goods = goods;
    this.view.btnPay.title = LMgr.Targs(PRICE, goods.UIMoney);
    this.view.btnPay.desStr.text = LMgr.Targs(WORTH, worth);
    this.showContent(App.U.getSortAwardList(content) as readonly ItemPair[]);
  }
}
