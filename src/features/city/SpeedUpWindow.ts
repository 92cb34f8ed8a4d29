// A window that shortens a wait, by speed-up items or by cash. It offers the item that suits the time left; a tap on an
// item uses one, and the button over it uses as many as fit.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { cashForTime } from '#data/city/cash';
import type { Component, Controller, List } from '#kit/index';
import { type ItemPair, TokenType } from '#protocol/index';
import { e } from '#types/events';
import type { UI_ComItemIcon, UI_EMoneyButton } from '#ui/bindings/CommonRes';
import type { UI_ComFastUsee } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { bestItem, countThatFits, type SpeedItem } from './speedItems';

const WASTEFUL = 21213;

/**
 * The parts that a view must have for this window to work; the subclass's own view may hold more.
 */
type SpeedUpView = Component & {
  lstSpeedItem: List<UI_ComItemIcon>;
  comFast: UI_ComFastUsee;
  ShowTipButton: Controller;
  btnFast: UI_EMoneyButton;
};

/**
 * A subclass calls startSpeedUp once and then showItems. From there selectBest picks an item,
 * offerMore works out how many fit, and use sends them. The time comes from the subclass through
 * showTimeLeft, which must also call showPrice if cash is to work.
 */
export abstract class SpeedUpWindow<V extends SpeedUpView> extends UIWindow<V> {
  /** As the server counts them. */
  protected abstract readonly setting: readonly Readonly<ItemPair>[];
  protected abstract readonly secondsPerCash: number;
  /** Asked before cash is paid. */
  protected abstract readonly cashQuestion: TextKey;
  private items: readonly Readonly<ItemPair>[] = [];
  /**
   * Id of the item under the button, or 0 when none suits.
   */
  private selected = 0;
  /** The player's own choice stands as long as it fits. */
  private tapped = 0;
  /**
   * How many the button would use now; 0 hides the button.
   */
  private offered = 0;
  private price = 0;

  /** Shows the time left, and tells it. */
  protected abstract showTimeLeft(): number;
  protected abstract sendItems(index: number, amount: number): void;
  protected abstract sendCash(): void;

  protected startSpeedUp(): void {
    const { lstSpeedItem, comFast } = this.view;
    // Copied here and not in a field initialiser, because the subclass's setting does not exist
    // yet while the base class is being built.
    this.items = this.setting;
    this.list(lstSpeedItem, CItemIcon, this.drawItem);
    comFast.btnFast.onClick(this.useOffered, this);
    this.cashButton.onClick(this.payCash, this);
    this.listen(e.e99999, () => {
      // The time is rewritten at each such event, but once nothing is left the choice is no longer
      // touched.
      if (this.showTimeLeft() > 0) this.selectBest();
    });
  }

  protected showItems(): void {
    this.view.lstSpeedItem.itemCount = this.items.length;
    this.selectBest();
  }

  private drawItem(icon: CItemIcon, index: number): void {
    // An index without an item falls back to id 0.
    const [id] = this.items[index] ?? [0];
    // The tutorial points at it.
    icon.viewName = `ItemCell_${index}`;
    icon.isShowDefaultTip = false;
    icon.isShowNum = icon.isShowName = true;
    icon.setConfigData(id, App.U.getTotalAmount(id));
    icon.isGrayModel = icon.itemAmount === 0;
    // The id is bound to the callback, so a tap needs no look at the row's place.
    icon.setCB(this.tapItem, this, id);
  }

  private itemOf([id, seconds]: Readonly<ItemPair>): SpeedItem {
    // Universal means that the id is also in the common list of speed-up items; bestItem gets this
    // along with the owned amount.
    const universal = Global.it()
      .getCommonAddSpeedItems()
      .some(([common]) => common === id);
    return { id, seconds, owned: App.U.getTotalAmount(id), universal };
  }

  private itemWith(id: number): SpeedItem | undefined {
    const pair = this.items.find(([other]) => other === id);
    return pair && this.itemOf(pair);
  }

  // ---- what is offered -----------------------------------------------------------------------------------------------

  private selectBest(): void {
    const left = this.showTimeLeft();
    const own = this.itemWith(this.tapped);
    // The player's item is kept while some are owned and it wastes nothing. A 60 second item stays
    // with 60 seconds left; at 59 it is dropped and bestItem decides.
    const isKept = own !== undefined && own.owned > 0 && own.seconds <= left;
    if (!isKept) {
      this.tapped = 0;
      this.selected =
        bestItem(
          this.items.map((pair) => this.itemOf(pair)),
          left,
        )?.id ?? 0;
    }
    this.offerMore();
  }

  /** `used`: already on their way. */
  private offerMore(used = 0): void {
    const item = this.itemWith(this.selected);
    // Counts against the time left now and against the largest number that may be used at once.
    const fit = item ? countThatFits(item, this.showTimeLeft(), Global.it().getBagMaxUseCount()) : 0;
    // The bag still counts an item that has just been tapped, so it is taken off here: 5 that fit
    // with 1 used leave 4 on the button.
    this.offered = Math.max(0, fit - used);
    this.view.ShowTipButton.isOn = this.offered > 0;
    if (this.offered === 0) return;
    this.view.comFast.btnFast.title = `x${this.offered}`;
    this.placeButton();
  }

  /** Over the selected item, a little into it. */
  private placeButton(): void {
    const { lstSpeedItem, comFast } = this.view;
    const icon = lstSpeedItem.rowAt(this.items.findIndex(([id]) => id === this.selected));
    // The row may not exist at the moment, and then the button stays where it was.
    if (!icon) return;
    // Centres the button on the icon: a list at x 20, an icon at 0 that is 100 wide and a button
    // 80 wide give 30.
    comFast.x = lstSpeedItem.x + icon.x + (icon.width - comFast.width) / 2;
    // The button's lower edge ends a quarter of the icon's height below the icon's top.
    comFast.y = lstSpeedItem.y + icon.y + icon.height / 4 - comFast.height;
  }

  // ---- using them ----------------------------------------------------------------------------------------------------

  private tapItem(id: number): void {
    const item = this.itemWith(id);
    if (!item) return;
    if (item.owned === 0) {
      App.U.showItemNotEnoughTip(id);
      return;
    }
    // Both are set before offerMore, which reads selected. Setting tapped as well lets the choice
    // outlive the next selectBest.
    this.selected = this.tapped = id;
    // Seconds that would be wasted; negative when the item fits completely.
    const lost = item.seconds - this.showTimeLeft();
    this.offerMore(1);
    // A loss up to the length of the shortest item is accepted without asking. With a shortest of
    // 60 and an item of 300, 250 seconds left lose 50 and it is used; 200 left lose 100 and the
    // player is asked.
    if (lost <= this.shortest()) this.use(id, 1);
    else
      CommonTip.showTip({
        text: LMgr.TN(WASTEFUL),
        title: LMgr.TN(NOTICE),
        type: TipType.TIP_TYPE_2,
        onOk: () => this.use(id, 1),
      });
  }

  private shortest(): number {
    return Math.min(...this.items.map(([, seconds]) => seconds));
  }

  private useOffered(): void {
    if (this.selected > 0) this.use(this.selected, this.offered);
  }

  private use(id: number, amount: number): void {
    // The request names the item by its place in setting, so the id is turned back into an index.
    // An unknown id or an amount of 0 sends nothing.
    const index = this.setting.findIndex(([other]) => other === id);
    if (amount > 0 && index >= 0) this.sendItems(index, amount);
  }

  // ---- cash ----------------------------------------------------------------------------------------------------------

  protected showPrice(left: number): void {
    // Remembered for payCash, which checks and charges the same figure that stands on the button.
    this.price = cashForTime(left, this.secondsPerCash);
    this.cashButton.txtCost.text = CMath.numToString(this.price);
  }

  /**
   * A getter, so that a subclass whose view has its cash button elsewhere can point to another
   * one.
   */
  protected get cashButton(): UI_EMoneyButton {
    return this.view.btnFast;
  }

  protected payCash(): unknown {
    // Brings the price up to date before it is compared, as time has passed since the last
    // drawing.
    this.showTimeLeft();
    if (this.price < 1) return null;
    // Too little cash leads to the shop and no question is asked. The request itself goes out only
    // after the player agrees.
    if (App.P.getEMoney() < this.price) return App.U.gotoShopUI();
    const cash = App.P.getTokenCfgID(TokenType.Cash);
    return CommonTip.showItemTip(LMgr.TN(this.cashQuestion), cash, this.price, undefined, () =>
      this.sendCash(),
    );
  }
}
