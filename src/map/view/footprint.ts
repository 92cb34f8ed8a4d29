// The ground under something that stands on a map, seen from the corner of its lowest tile's box.
import { type Point, Rectangle } from '#engine/index';

/** Tiles along one side. */
const sideOf = (size: number): number => Math.round(Math.sqrt(size));

/** The box around the diamond of its tiles. */
export function footprintBox(size: number, tileWidth: number, tileHeight: number, box = new Rectangle()) {
  const side = sideOf(size);
  box.x = (-(side - 1) * tileWidth) / 2;
  box.y = -(side - 1) * tileHeight;
  box.width = side * tileWidth;
  box.height = side * tileHeight;
  return box;
}

/** How much of the diamond counts: its very edge belongs to nobody. */
const TOUCHED = 0.98;

/** Whether a point lies in the diamond inside a box. */
export function isInDiamond({ x, y }: Point, box: Rectangle): boolean {
  const across = Math.abs(x - box.x - box.width / 2) / (box.width / 2);
  const down = Math.abs(y - box.y - box.height / 2) / (box.height / 2);
  return across + down < TOUCHED;
}
