// Shares out the room of a row or column: when a layout is made, and again when something in it is hidden.

export interface Room {
  at: number;
  size: number;
  gap: number;
  justify: 'start' | 'center' | 'end' | 'between';
}

export interface Sharer {
  size: number;
  /** Takes what is left, and gives way where there is too little. */
  grows?: boolean;
}

export interface Extent {
  at: number;
  size: number;
}

/** What gives way stays at least this large. */
const LEAST = 24;

/** Gaps close before anything sticks out: in the middle on both sides, so that a mirrored row does the same. */
export function spread({ at, size, gap, justify }: Room, sharers: readonly Sharer[]): Extent[] {
  const gaps = Math.max(0, sharers.length - 1);
  const left = size - gaps * gap - sharers.reduce((sum, sharer) => sum + sharer.size, 0);
  const growing = sharers.filter(({ grows }) => grows).length;
  const spare = growing > 0 ? 0 : Math.max(0, left);
  let between = gap;
  if (gaps > 0 && growing === 0) {
    if (left < 0) between = Math.max(0, gap + left / gaps);
    else if (justify === 'between') between = gap + spare / gaps;
  }
  const tooLong = growing > 0 ? 0 : Math.min(0, left + gaps * (gap - between));
  const rest = spare + tooLong;
  const isInMiddle = justify === 'center' || (justify === 'between' && rest < 0);
  let next = at + (isInMiddle ? rest / 2 : justify === 'end' ? rest : 0);
  return sharers.map((sharer) => {
    const least = Math.min(sharer.size, LEAST);
    const extent = {
      at: next,
      size: sharer.grows ? Math.max(least, sharer.size + left / growing) : sharer.size,
    };
    next += extent.size + between;
    return extent;
  });
}
