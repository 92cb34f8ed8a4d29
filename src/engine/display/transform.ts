// Maths between an object's own coordinates and its parent's, with a short cut for unturned objects.
import type { Point } from './Point';

const RADIANS = Math.PI / 180;

export interface Placed {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  rotation: number;
  skewX: number;
  skewY: number;
  anchorX: number;
  anchorY: number;
}

const isUpright = (object: Placed): boolean =>
  object.rotation === 0 && object.skewX === 0 && object.skewY === 0;

/** Moves a point from the object's own coordinates into its parent's. */
export function toParent(object: Placed, point: Point): Point {
  const x = point.x - object.anchorX;
  const y = point.y - object.anchorY;
  if (isUpright(object)) return point.set(x * object.scaleX + object.x, y * object.scaleY + object.y);
  const alongX = (object.rotation + object.skewY) * RADIANS;
  const alongY = (object.rotation - object.skewX) * RADIANS;
  const right = x * object.scaleX;
  const down = y * object.scaleY;
  return point.set(
    right * Math.cos(alongX) - down * Math.sin(alongY) + object.x,
    right * Math.sin(alongX) + down * Math.cos(alongY) + object.y,
  );
}

/** Moves a point from the parent's coordinates into the object's own. */
export function fromParent(object: Placed, point: Point): Point {
  const x = point.x - object.x;
  const y = point.y - object.y;
  const { anchorX, anchorY, scaleX, scaleY } = object;
  if (isUpright(object)) return point.set(x / scaleX + anchorX, y / scaleY + anchorY);
  const alongX = (object.rotation + object.skewY) * RADIANS;
  const alongY = (object.rotation - object.skewX) * RADIANS;
  const [a, b] = [Math.cos(alongX), Math.sin(alongX)];
  const [c, d] = [-Math.sin(alongY), Math.cos(alongY)];
  const area = a * d - b * c;
  return point.set((x * d - y * c) / area / scaleX + anchorX, (y * a - x * b) / area / scaleY + anchorY);
}
