// What a task, a level or an offer brings: a row of icons.
import { App } from '#core/hub/App';
import type { List } from '#kit/index';
import type { ItemPair } from '#protocol/index';
import type { UI_ComAwardIcon, UI_ComItemIcon } from '#ui/bindings/CommonRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/** Amounts are longer from right to left. */
const SIZE = { usual: 35, rightToLeft: 22 };

export class Rewards extends UIComponent<List<UI_ComAwardIcon>> {
  /**
   * Filled by `onInit`, so `show` can't be called before it. Each call hands over a whole new set
   * of pairs.
   */
  private showPairs!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    this.showPairs = this.rowsOf(this.view, CAwardIcon, this.draw, { amount: true });
  }

  show(pairs: readonly Readonly<ItemPair>[]): void {
    // The pairs go through `getSortAwardList` first, so the row needn't keep the caller's order;
    // `ItemRewards` below passes its pairs on as they come.
    this.showPairs(App.U.getSortAwardList(pairs));
  }

  /**
   * Draws one pair. The font size is chosen anew on each draw: 22 where `App.isRTFModel` holds,
   * else 35.
   */
  private draw(icon: CAwardIcon, [item, amount]: Readonly<ItemPair>): void {
    icon.setConfigData(item, amount);
    icon.fontSizeNumber = App.isRTFModel ? SIZE.rightToLeft : SIZE.usual;
  }
}

const ITEM_SIZE = { usual: 26, rightToLeft: 18 };

/** The same where all are items, in the order given. */
export class ItemRewards extends UIComponent<List<UI_ComItemIcon>> {
  private showPairs!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    this.showPairs = this.rowsOf(this.view, CItemIcon, this.draw);
  }

  show(pairs: readonly Readonly<ItemPair>[]): void {
    this.showPairs(pairs);
  }

  /**
   * `Number` turns both halves of the pair into numbers before the icon gets them, so a text such
   * as '5' arrives as 5.
   */
  private draw(icon: CItemIcon, [item, amount]: Readonly<ItemPair>): void {
    icon.isShowNum = true;
    icon.fontSizeNumber = App.isRTFModel ? ITEM_SIZE.rightToLeft : ITEM_SIZE.usual;
    icon.setConfigData(Number(item), Number(amount));
  }
}
