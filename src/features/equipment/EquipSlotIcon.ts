// A place of an army for a piece: its level, its stars and what is in it.
import { App } from '#core/hub/App';
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { EquipData } from '#data/equipment/EquipData';
import type { UI_EquipBoxCell } from '#ui/bindings/EquipRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { starsOf } from './worth';

/** Pages of `Statue`. */
const enum Look {
  /**
   * Counted from 1: show() picks between these two pages and leaves page 0 of the controller
   * unused.
   */
  Empty = 1,
  Worn = 2,
}

export class EquipSlotIcon extends Tappable<UI_EquipBoxCell> {
  static {
    register('EquipSlotIcon', this);
  }

  private icon!: CItemIcon;

  override onInit(slot: number): void {
    this.icon = this.own(CItemIcon.on(this.view.posItem));
    this.icon.isShowDefaultTip = false;
    // The slot number has no field of its own. It lives in the page of `Type`, and show() reads it
    // back from there.
    this.view.Type.selectedIndex = slot;
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  show(army: number): void {
    const { view } = this;
    // A missing record is drawn like an empty place: no piece, level 0 and the stars for 0.
    const slot = EquipData.it().getEquipSlotInfo(army, view.Type.selectedIndex);
    const piece = slot?.Id ? App.B.getDataByID(slot.Id) : null;
    view.Statue.selectedIndex = piece ? Look.Worn : Look.Empty;
    if (piece) this.icon.setItemData(piece);
    view.txtLevel.text = LMgr.Targs(LV_SHORT, slot?.Enhance ?? 0);
    const stars = [view.start1, view.start2, view.start3, view.start4];
    for (const [i, colour] of starsOf(slot?.Star ?? 0).entries()) {
      const star = stars[i];
      // Colours go to the stars by position; an entry past the fourth star has no picture and is
      // skipped.
      if (star) star.Quality.selectedIndex = colour;
    }
  }
}
