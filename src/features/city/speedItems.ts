// Which speed-up item suits the time that is left, and how many of it.
export interface SpeedItem {
  id: number;
  seconds: number;
  owned: number;
  /** It also speeds up everything else: better kept. */
  universal: boolean;
}

/** The longest one of which none of its time is lost. */
export function bestItem(items: readonly SpeedItem[], left: number): SpeedItem | null {
  const fitting = items.filter(({ seconds, owned }) => owned > 0 && seconds <= left);
  const special = fitting.filter(({ universal }) => !universal);
  const longest = (best: SpeedItem | null, item: SpeedItem) =>
    best && best.seconds >= item.seconds ? best : item;
  return (special.length > 0 ? special : fitting).reduce(longest, null);
}

/** How many can be used at once without losing time. */
export const countThatFits = ({ seconds, owned }: SpeedItem, left: number, limit: number): number =>
  Math.min(Math.floor(left / seconds), owned, limit);
