// The menu over one building of the board.
import { register } from '#core/registry';
import { createView } from '#kit/index';
import { UI_SceneCityTileMenu } from '#ui/bindings/SceneRes';
import { SceneCityObjectMenu } from '../objects/SceneCityObjectMenu';
import { MenuCell } from './MenuCell';

export class GMapSubCityObjectMenuCell extends MenuCell {
  static {
    register('GMapSubCityObjectMenuCell', this);
  }

  protected makeMenu(): SceneCityObjectMenu | null {
    const view = createView(UI_SceneCityTileMenu);
    return view && SceneCityObjectMenu.on(view);
  }
}
