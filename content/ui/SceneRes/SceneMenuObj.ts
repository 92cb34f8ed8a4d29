// The menu of the building that the player has picked up.
import { component } from '../form';
import { buildingMenu, MENU_PARTS } from './shared';

export const SceneMenuObj = component('va2mdv', MENU_PARTS, buildingMenu);
