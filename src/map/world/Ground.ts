// What lies under everything on a map: grass and woods in the world, the sea and its islands in a war between servers.
import type { BaseSpriteLayer } from '#core/scenes/layers';
import type { Sight } from './Sight';

export interface Ground extends BaseSpriteLayer {
  /** Its pictures have not come yet: it looks again each frame. */
  readonly isBare: boolean;
  look(sight: Sight): void;
  /** Once a frame, where something moves by itself. */
  play?(time: number): void;
  clear(): void;
}
