// Opens all chests of resources at once, and tells before what they will bring.

import { App } from '#core/hub/App';
import { CANCEL, OK } from '#core/language/commonTexts';
import { CMath } from '#core/runtime/CMath';
import type { BagItemData } from '#data/bag/BagItemData';
import { BagMgr } from '#data/bag/BagMgr';
import { Item_Type } from '#protocol/index';
import { type UI_ResourceOneKeyCell, UI_ResourceOneKeyWnd } from '#ui/bindings/BagRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { type Gain, gainsOf } from './gains';

const CHESTS = 0;

export class ResourceOneKeyWnd extends UIWindow<UI_ResourceOneKeyWnd> {
  static {
    this.register(UI_ResourceOneKeyWnd, { title: 53402, closedBy: ['bgMask', 'cancelBtn'] });
  }

  private boxes: readonly BagItemData[] = [];

  override onInit(kind: number, items: readonly BagItemData[]): void {
    const { list } = this.view;
    this.boxes = items.filter(({ bigType }) => bigType === Item_Type.Box);
    this.captions({ desStr: 54647, cancelBtn: CANCEL, sureBtn: OK });
    if (kind !== CHESTS) return;
    this.captions({ tipStr: 53403 });
    this.rowsOf(list, ResourceOneKeyCell)(gainsOf(this.boxes));
  }

  protected override regEvent(): void {
    const { sureBtn } = this.view;
    sureBtn.onClick(this.openAll, this);
  }

  /** The answer closes the window. */
  private openAll(): void {
    if (this.boxes.length === 0) return;
    BagMgr.it().C2SBagUseItemFast(
      this.boxes.map(({ id }) => id),
      this.boxes.map(({ itemAmount }) => itemAmount),
    );
  }
}

class ResourceOneKeyCell extends UIComponent<UI_ResourceOneKeyCell> {
  show({ itemId, have, after, gain }: Gain): void {
    const { desStr, allValueStr, addValueStr, costIcon, isPromote } = this.view;
    desStr.text = CMath.numToString(have);
    allValueStr.text = CMath.numToString(after);
    addValueStr.text = `+${CMath.numToString(gain)}`;
    isPromote.selectedIndex = gain > 0 ? 0 : 1;
    App.U.setCommonCostInfo(costIcon, itemId);
  }
}
