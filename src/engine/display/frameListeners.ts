// The objects that want to know of every frame.
import type { DisplayObject } from './DisplayObject';

const listeners = new Set<DisplayObject>();
/** The same, as a list that is made anew only when they change. */
let order: readonly DisplayObject[] | null = null;

export function listenToFrames(object: DisplayObject, listening: boolean): void {
  if (listening) listeners.add(object);
  else listeners.delete(object);
  order = null;
}

/** Listeners may come and go while the others run. */
export function enterFrame(): void {
  order ??= [...listeners];
  const told = order;
  for (let i = 0; i < told.length; i++) {
    const object = told[i] as DisplayObject;
    if (listeners.has(object)) object.emit('enterFrame');
  }
}
