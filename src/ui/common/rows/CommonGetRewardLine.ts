// Up to four rewards beside each other in the reward popup.
import { register } from '#core/registry';
import type { ItemPair } from '#protocol/index';
import type { UI_CommonGetRewardLine, UI_ComTweenAwardIcon } from '#ui/bindings/CommonRes';
import { numbered } from '#ui/common/controls/numbered';
import { ComTweenAwardIcon } from '#ui/common/icons/ComTweenAwardIcon';
import { UIComponent } from '#ui/framework/UIComponent';

export const PER_LINE = 4;

export class CommonGetRewardLine extends UIComponent<UI_CommonGetRewardLine> {
  static {
    register('CommonGetRewardLine', this);
  }

  private icons: ComTweenAwardIcon[] = [];

  override onInit(): void {
    this.icons = numbered<UI_ComTweenAwardIcon>(this.view, 'cell_').map((view, place) => {
      const icon = this.own(ComTweenAwardIcon.on(view));
      icon.viewName = `cell_${place + 1}`;
      return icon;
    });
  }

  /** `isCentred`: a few stand in the middle; else the line begins where the ones above it do. */
  setData(pairs: readonly Readonly<ItemPair>[], isCentred = false): void {
    this.view.NumCount.selectedIndex = isCentred ? pairs.length : PER_LINE;
    for (const [place, icon] of this.icons.entries()) {
      const pair = pairs[place];
      icon.isVisible = pair !== undefined;
      if (pair) icon.getAwardIcon().setConfigData(pair[0], pair[1]);
    }
  }

  getViewItems(): ComTweenAwardIcon[] {
    return this.icons.filter((icon) => icon.isVisible);
  }
}
