// Confirms or gives up what is being placed on the world map.
import { CANCEL, OK } from '#core/language/commonTexts';
import { register } from '#core/registry';
import type { UI_CreateOption } from '#ui/bindings/SceneRes';
import { MapOption } from '../city/MapOption';

export class WorldPlaceOption extends MapOption<UI_CreateOption> {
  static {
    register('WorldPlaceOption', this);
  }

  override onInit(onOk: () => void, onCancel: () => void): void {
    const { btnYes, btnCancel } = this.view;
    this.captions({ btnYes: OK, btnCancel: CANCEL });
    btnYes.onClick(onOk, this);
    btnCancel.onClick(onCancel, this);
  }
}
