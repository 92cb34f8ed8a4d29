// The menu over a building of the board.
import { register } from '#core/registry';
import type { UI_SceneCityTileMenu } from '#ui/bindings/SceneRes';
import { BuildingMenu } from './BuildingMenu';

export class SceneCityObjectMenu extends BuildingMenu<UI_SceneCityTileMenu> {
  static {
    register('SceneCityObjectMenu', this);
  }

  protected readonly isPicked = false;
}
