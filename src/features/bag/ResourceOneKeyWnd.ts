// Opens all chests of resources at once, and tells before what they will bring.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import type { BagItemData } from '#data/bag/BagItemData';
import { BagMgr } from '#data/bag/BagMgr';
import { Item_Type } from '#protocol/index';
import { type UI_ResourceOneKeyCell, UI_ResourceOneKeyWnd } from '#ui/bindings/BagRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { type Gain, gainsOf } from './gains';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ResourceOneKeyWnd: ResourceOneKeyWnd;
  }
}

const TITLE = 53402;
const CHESTS = 0;

export class ResourceOneKeyWnd extends UIWindow<UI_ResourceOneKeyWnd> {
  static {
    register('ResourceOneKeyWnd', this);
  }

  private boxes: readonly BagItemData[] = [];

  constructor() {
    super(UI_ResourceOneKeyWnd);
  }

  override onInit(kind: number, items: readonly BagItemData[]): void {
    const { comWindow, list } = this.view;
    this.boxes = items.filter(({ bigType }) => bigType === Item_Type.Box);
    this.own(CommonWindow.on(comWindow, LMgr.TN(TITLE), this));
    this.captions({ desStr: 54647, cancelBtn: 10101, sureBtn: 10102 });
    if (kind !== CHESTS) return;
    this.captions({ tipStr: 53403 });
    this.rowsOf(list, ResourceOneKeyCell)(gainsOf(this.boxes));
  }

  protected override regEvent(): void {
    const { bgMask, cancelBtn, sureBtn } = this.view;
    bgMask.onClick(this.hiddenSelf, this);
    cancelBtn.onClick(this.hiddenSelf, this);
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
