// Shows what a box or a rank would bring.
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { ItemPair } from '#protocol/index';
import { UI_TipAwardPanel } from '#ui/bindings/CommonRes';
import { ComAwardLine } from '#ui/common/rows/ComAwardLine';
import { inLines } from '#ui/framework/inLines';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Puts the given awards into rows with `inLines`, using `PER_LINE` as the line size, and hands
 * them to a virtual list; the title falls back to a general one, and OK merely closes the window.
 */
const REWARDS = 20306;
const PER_LINE = 4;

export class TipAwardPanel extends UIWindow<UI_TipAwardPanel> {
  static {
    this.register(UI_TipAwardPanel, { closedBy: ['btnOK'], layer: 'UITips' });
  }

  override onInit(awards: readonly Readonly<ItemPair>[], title = LMgr.TN(REWARDS)): void {
    const { btnOK, lstAwards } = this.view;
    this.frame.setTitle(title);
    btnOK.title = LMgr.TN(OK);
    lstAwards.setVirtual();
    this.rowsOf(lstAwards, ComAwardLine)(inLines(awards, PER_LINE));
  }
}
