// Room for a menu between what the main screen shows over the map.

export interface Box {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

const touch = (a: Box, b: Box): boolean =>
  a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;

/** The shortest way on which the box comes to lie inside the frame, free of all others; null where there's no room. */
export function wayToFreePlace(
  box: Box,
  frame: Box,
  others: readonly Box[],
): { x: number; y: number } | null {
  const [width, height] = [box.right - box.left, box.bottom - box.top];
  // The nearest free place touches something, or lies straight beside or below where the box is.
  const lefts = [box.left, frame.left, frame.right - width];
  const tops = [box.top, frame.top, frame.bottom - height];
  for (const { left, right, top, bottom } of others) {
    lefts.push(left - width, right);
    tops.push(top - height, bottom);
  }
  let way: { x: number; y: number } | null = null;
  let shortest = Number.POSITIVE_INFINITY;
  // Asked again whenever a drag has reached the next tile: most places are farther away than the best one so far.
  for (const left of lefts) {
    if (left < frame.left || left + width > frame.right) continue;
    for (const top of tops) {
      if (top < frame.top || top + height > frame.bottom) continue;
      const length = Math.hypot(left - box.left, top - box.top);
      if (length >= shortest) continue;
      const place = { left, top, right: left + width, bottom: top + height };
      if (others.some((other) => touch(place, other))) continue;
      shortest = length;
      way = { x: left - box.left, y: top - box.top };
    }
  }
  return way;
}
