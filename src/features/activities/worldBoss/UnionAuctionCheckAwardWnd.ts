// What the alliance can bid for after the dragon's visit.
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { UI_UnionAuctionCheckAwardWnd } from '#ui/bindings/ActivityRes';
import { ComAwardLine } from '#ui/common/rows/ComAwardLine';
import { inLines } from '#ui/framework/inLines';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the goods of the auction lots it's given, four to a line, in a virtual list.
 */
const ABOUT = 53736;
const PER_LINE = 4;

export class UnionAuctionCheckAwardWnd extends UIWindow<UI_UnionAuctionCheckAwardWnd> {
  static {
    this.register(UI_UnionAuctionCheckAwardWnd, { title: 53724 });
  }

  override onInit(lots: readonly { ShopItem: string }[] = []): void {
    const { list } = this.view;
    this.captions({ des: ABOUT });
    list.setVirtual();
    // A lot can hold several goods, and the lots are joined before they are cut into lines. Lots
    // of 3 and 2 goods give five, shown as lines of 4 and 1.
    const goods = lots.flatMap(({ ShopItem }) => listCell<ItemPair>(ShopItem));
    this.rowsOf(list, ComAwardLine)(inLines(goods, PER_LINE));
  }
}
