// Finds out what was clicked: the finger went down and up on the same component. Clicks go from the inside out.
import { type DisplayObject, touchDone } from '#engine/index';
import { type ClickEvent, type KitObject, ownerOf } from './KitObject';

/** Touches that became something else, such as scrolling. */
const dropped = new Set<number>();

export const dropClick = (touchId: number): void => void dropped.add(touchId);

/** Told once for every click of a button, also of views outside the root. */
export const buttonClicks: ((button: KitObject) => void)[] = [];

function kitObjectsAbove(display: DisplayObject): KitObject[] {
  const objects: KitObject[] = [];
  for (let at: DisplayObject | null = display; at; at = at.parent) {
    const owner = ownerOf(at);
    if (owner) objects.push(owner);
  }
  return objects;
}

/** After all other handlers of the release. */
function onTouchDone(
  touchId: number,
  start: DisplayObject,
  target: DisplayObject,
  stageX: number,
  stageY: number,
): void {
  if (dropped.delete(touchId)) return;
  const below = new Set(kitObjectsAbove(start));
  const clicked = kitObjectsAbove(target).filter((object) => below.has(object));
  const first = clicked[0];
  if (!first) return;
  const event: ClickEvent = { stageX, stageY, object: first };
  for (const object of clicked) {
    object.click(event);
    if ('isButton' in object) for (const tell of buttonClicks) tell(object);
    if (object.keepClicks) return;
  }
}

touchDone.add(onTouchDone);
