// The menu of the building that the player has picked up.
import { register } from '#core/registry';
import { BuildingMenu } from './BuildingMenu';

export class SceneTileMenu extends BuildingMenu {
  static {
    register('SceneTileMenu', this);
  }

  protected readonly isPicked = true;
}
