// The menu of the unit that the player has picked up.
import { register } from '#core/registry';
import { createView } from '#kit/index';
import { UI_SceneMenuObj } from '#ui/bindings/SceneRes';
import { SceneTileMenu } from '../objects/SceneTileMenu';
import { MenuCell } from './MenuCell';

export class GMapSubMenuCell extends MenuCell {
  static {
    register('GMapSubMenuCell', this);
  }

  protected makeMenu(): SceneTileMenu | null {
    const view = createView(UI_SceneMenuObj);
    return view && SceneTileMenu.on(view);
  }
}
