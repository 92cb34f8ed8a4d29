// The menu over a building of the board.
import { component, stack } from '../form';
import { buildingMenu, FastMenuCell, MENU_PARTS } from './shared';

/** The fourth button is on no page yet. */
export const SceneCityTileMenu = component(
  'bp1u0t',
  { ...MENU_PARTS, btnFour: FastMenuCell },
  ({ btnFour, ...parts }) => stack(buildingMenu(parts), btnFour({ left: 0, top: 0, show: parts.MenuType() })),
);
