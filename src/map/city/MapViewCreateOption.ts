// Confirms or gives up the building that is being placed.
import { CGame } from '#core/hub/CGame';
import { CANCEL } from '#core/language/commonTexts';
import { register } from '#core/registry';
import type { Point } from '#engine/index';
import { e } from '#types/events';
import type { UI_CreateOption } from '#ui/bindings/SceneRes';
import { MapOption } from './MapOption';

export class MapViewCreateOption extends MapOption<UI_CreateOption> {
  static {
    register('MapViewCreateOption', this);
  }

  override onInit(): void {
    const { btnYes, btnCancel } = this.view;
    this.captions({ btnYes: 'map.build', btnCancel: CANCEL });
    btnYes.onClick(() => this.tell(e.e20001), this);
    btnCancel.onClick(() => this.tell(e.e20002), this);
  }

  private tell(event: e.e20001 | e.e20002): void {
    if (this.cell) CGame.dispatchEvent(event);
  }

  getButtonPos(name: string): Point | null {
    const { btnYes, btnCancel } = this.view;
    if (name === 'btnYes') return this.placeOf(btnYes);
    return name === 'btnCancel' ? this.placeOf(btnCancel) : null;
  }
}
