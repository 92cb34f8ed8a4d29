// One of the things that the world can be searched for.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { WSearchSubType } from '#types/cdef/world';
import type { UI_WorldSearchInfoCell } from '#ui/bindings/SceneRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** The number of the code 0. */
const NAMES = 23185;

export class WorldSearchCell extends UIComponent<UI_WorldSearchInfoCell> {
  static {
    register('WorldSearchCell', this);
  }

  show(code: WSearchSubType, isSelected: boolean): void {
    const { ViewType, IsSelected, txtName } = this.view;
    ViewType.selectedIndex = code;
    IsSelected.isOn = isSelected;
    txtName.text = code > WSearchSubType.NONE ? LMgr.TN(NAMES + code) : '';
  }
}
