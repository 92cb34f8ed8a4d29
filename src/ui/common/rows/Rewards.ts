// What a task, a level or an offer brings: a row of icons.
import { App } from '#core/hub/App';
import type { List } from '#kit/index';
import type { ItemPair } from '#protocol/index';
import type { UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/** Amounts are longer from right to left. */
const SIZE = { usual: 35, rightToLeft: 22 };

export class Rewards extends UIComponent<List<UI_ComAwardIcon>> {
  private showPairs!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    this.showPairs = this.rowsOf(this.view, CAwardIcon, this.draw, { amount: true });
  }

  show(pairs: readonly Readonly<ItemPair>[]): void {
    this.showPairs(App.U.getSortAwardList(pairs));
  }

  private draw(icon: CAwardIcon, [item, amount]: Readonly<ItemPair>): void {
    icon.setConfigData(item, amount);
    icon.fontSizeNumber = App.isRTFModel ? SIZE.rightToLeft : SIZE.usual;
  }
}
