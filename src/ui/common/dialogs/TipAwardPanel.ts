// Shows what a box or a rank would bring.
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { ItemPair } from '#protocol/index';
import { UI_TipAwardPanel } from '#ui/bindings/CommonRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { ComAwardLine } from '#ui/common/rows/ComAwardLine';
import { inLines } from '#ui/framework/inLines';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    TipAwardPanel: TipAwardPanel;
  }
}

const REWARDS = 20306;
const PER_LINE = 4;

export class TipAwardPanel extends UIWindow<UI_TipAwardPanel> {
  static {
    register('TipAwardPanel', this);
  }

  constructor() {
    super(UI_TipAwardPanel);
  }

  override onInit(awards: readonly Readonly<ItemPair>[], title = LMgr.TN(REWARDS)): void {
    super.onInit();
    const { commonPanel, btnOK, lstAwards } = this.view;
    this.own(CommonWindow.on(commonPanel, title, this));
    btnOK.title = LMgr.TN(OK);
    lstAwards.setVirtual();
    this.rowsOf(lstAwards, ComAwardLine)(inLines(awards, PER_LINE));
  }

  protected override regEvent(): void {
    this.view.btnOK.onClick(this.hiddenSelf, this);
  }
}
