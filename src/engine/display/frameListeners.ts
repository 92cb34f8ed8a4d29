// The objects that want to know of every frame.
import type { DisplayObject } from './DisplayObject';

export const frameListeners = new Set<DisplayObject>();

const running: DisplayObject[] = [];

/** Listeners may come and go while the others run. */
export function enterFrame(): void {
  let count = 0;
  for (const object of frameListeners) running[count++] = object;
  for (let i = 0; i < count; i++) {
    const object = running[i] as DisplayObject;
    if (frameListeners.has(object)) object.emit('enterFrame');
  }
  running.length = 0;
}
