// Dismisses troops that the player has picked up.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { Point } from '#engine/index';
import { e } from '#types/events';
import type { UI_ArmyOption } from '#ui/bindings/SceneRes';
import type { GMapSubObjectCell } from '../layers/GMapSubObjectCell';
import { MapOption } from './MapOption';

export class MapViewArmyOption extends MapOption<UI_ArmyOption, GMapSubObjectCell> {
  static {
    register('MapViewArmyOption', this);
  }

  override onInit(): void {
    const { btnDelete } = this.view;
    btnDelete.title = LMgr.TN('map.remove');
    btnDelete.onClick(() => {
      const id = this.cell?.cellData.unitID;
      if (id) CGame.dispatchEvent(e.e20006, id);
    }, this);
  }

  getButtonPos(name: string): Point | null {
    const { btnDelete, btnFast } = this.view;
    if (name === 'btnDelete') return this.placeOf(btnDelete);
    return name === 'btnFast' ? this.placeOf(btnFast) : null;
  }
}
