// What the alliance can bid for after the dragon's visit.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { UI_UnionAuctionCheckAwardWnd } from '#ui/bindings/ActivityRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { ComAwardLine } from '#ui/common/rows/ComAwardLine';
import { inLines } from '#ui/framework/inLines';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    UnionAuctionCheckAwardWnd: UnionAuctionCheckAwardWnd;
  }
}

const TITLE = 53724;
const ABOUT = 53736;
const PER_LINE = 4;

export class UnionAuctionCheckAwardWnd extends UIWindow<UI_UnionAuctionCheckAwardWnd> {
  static {
    register('UnionAuctionCheckAwardWnd', this);
  }

  constructor() {
    super(UI_UnionAuctionCheckAwardWnd);
  }

  override onInit(lots: readonly { ShopItem: string }[] = []): void {
    const { comWindow, list } = this.view;
    this.own(CommonWindow.on(comWindow, LMgr.TN(TITLE), this));
    this.captions({ des: ABOUT });
    list.setVirtual();
    const goods = lots.flatMap(({ ShopItem }) => listCell<ItemPair>(ShopItem));
    this.rowsOf(list, ComAwardLine)(inLines(goods, PER_LINE));
  }
}
