// The emblem of an alliance: a symbol on a ground.
import { register } from '#core/registry';
import { ConstUI } from '#types/ConstUI';
import type { UI_ComUnionIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

export class ComUnionIcon extends UIComponent<UI_ComUnionIcon> {
  static {
    register('ComUnionIcon', this);
  }

  protected override onShowDone(): void {
    this.setIcon(1, 1);
  }

  /** 0 leaves the emblem as it is; below 0 is none yet, which shows the first. */
  setIcon(symbol: number, ground: number): void {
    if (symbol === 0 || ground === 0) return;
    this.view.unionIconBg.url = ConstUI.getUnionBgImage(Math.max(1, ground));
    this.view.unionIconTop.url = ConstUI.getUnionTopImage(Math.max(1, symbol));
  }
}
