// One of the things that the world can be searched for.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { WSearchSubType } from '#types/cdef/world';
import type { UI_WorldSearchInfoCell } from '#ui/bindings/SceneRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** By code. */
const NAMES = [0, 23186, 23187, 23188, 23189, 23190, 23191, 23192, 23193, 23194, 23195] as const;

/**
 * Draws one choice of the search list. The caller decides which one is selected, so after another
 * choice the rows must be drawn again.
 */
export class WorldSearchCell extends UIComponent<UI_WorldSearchInfoCell> {
  static {
    register('WorldSearchCell', this);
  }

  show(code: WSearchSubType, isSelected: boolean): void {
    const { ViewType, IsSelected, txtName } = this.view;
    // The code is both the page index of ViewType and the place in NAMES, so a new code needs an
    // entry in each.
    ViewType.selectedIndex = code;
    IsSelected.isOn = isSelected;
    txtName.text = LMgr.TN(NAMES[code]);
  }
}
