// The smallest rectangle around two others; empty ones don't count.
import { Rectangle } from './Rectangle';

export function union(a: Rectangle, b: Rectangle): Rectangle {
  if (a.width <= 0 || a.height <= 0) return b;
  if (b.width <= 0 || b.height <= 0) return a;
  const x = Math.min(a.x, b.x);
  const y = Math.min(a.y, b.y);
  const right = Math.max(a.x + a.width, b.x + b.width);
  const bottom = Math.max(a.y + a.height, b.y + b.height);
  return new Rectangle(x, y, right - x, bottom - y);
}
