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

  /** A full city has one over each building: they leave it visible. */
  protected override readonly size = 0.84;

  protected makeMenu(): SceneCityObjectMenu | null {
    const view = createView(UI_SceneCityTileMenu);
    return view && SceneCityObjectMenu.on(view);
  }
}
