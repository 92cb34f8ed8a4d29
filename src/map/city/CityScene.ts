// What the parts of the city's view share.
import type { BaseSpriteLayer } from '#core/scenes/layers';
import type { MapCamera } from '../view/MapCamera';
import type { CityBoard } from './CityBoard';
import type { CityMenus } from './CityMenus';

export interface CityScene {
  readonly camera: MapCamera;
  readonly board: CityBoard;
  readonly menus: CityMenus;
  /** What the player holds, above everything that stands. */
  readonly hand: BaseSpriteLayer;
  /** What must be read whatever the player has picked up, and over it his unit's buttons. */
  readonly signs: BaseSpriteLayer;
}
