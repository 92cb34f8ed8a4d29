// Puts the parts of a page below each other, and keeps them so when one of them becomes longer or shorter.
import type { KitObject } from '#kit/index';

/** Gives the function that does it again: after one was shown or hidden. `onEnd` hears where the last one ends. */
export function pile(
  parts: readonly KitObject[],
  gap: number,
  onEnd: (bottom: number) => void = () => {},
): () => void {
  const top = parts[0]?.y ?? 0;
  const lay = (): void => {
    let y = top;
    for (const part of parts) {
      if (!part.isShown || part.height === 0) continue;
      part.y = y;
      y += part.height + gap;
    }
    onEnd(y - gap);
  };
  for (const part of parts) part.on('sizeChanged', lay, part);
  lay();
  return lay;
}
