// What a task brings, in a row.
import { App } from '#core/hub/App';
import type { List } from '#kit/index';
import type { ItemPair } from '#protocol/index';
import type { UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIComponent } from '#ui/framework/UIComponent';

/** Amounts are longer from right to left. */
const SIZE = { usual: 35, rightToLeft: 22 };

/**
 * Draws a row of award icons from pairs of item and amount. The list asks for cells by index, and
 * draw looks each one up in the pairs kept by show.
 */
export class Rewards extends UIComponent<List<UI_ComAwardIcon>> {
  private pairs: readonly Readonly<ItemPair>[] = [];

  override onInit(): void {
    this.list(this.view, CAwardIcon, this.draw, { amount: true });
  }

  show(pairs: readonly Readonly<ItemPair>[]): void {
    // The sorted pairs must be stored before itemCount is set, since drawing reads them by index.
    this.pairs = App.U.getSortAwardList(pairs);
    this.view.itemCount = this.pairs.length;
  }

  private draw(icon: CAwardIcon, index: number): void {
    // An index without a pair draws item 0 with amount 0.
    const [item = 0, amount = 0] = this.pairs[index] ?? [];
    icon.setConfigData(item, amount);
    icon.fontSizeNumber = App.isRTFModel ? SIZE.rightToLeft : SIZE.usual;
  }
}
