// Light that shines from a picture ends with it.
import { Rectangle } from '#engine/index';
import type { KitObject } from '#kit/index';

export function keepInside(picture: KitObject, light: KitObject): void {
  const [left, top] = [picture.x - light.x, picture.y - light.y];
  light.displayObject.mask = new Rectangle(left, top, picture.width, picture.height);
}
