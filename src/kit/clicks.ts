// Finds out what was clicked: the finger went down and up on the same object. Clicks go from the inside out.
import { EventDispatcher, endDoubleTap, isSamePlace, now, type TouchDone, touchDone } from '#engine/index';
import { buttonNear } from './buttonNear';
import type { ClickEvent, KitObject } from './KitObject';
import { hasNewPrice, readAnew } from './newPrice';
import { isButton, ownersOf } from './touched';

/** What the kit reports to whoever runs the game. */
export const reports = new EventDispatcher<{
  packageAdded: [name: string];
  packageRemoved: [name: string];
  /** A click that should be heard. */
  clickSound: [button: KitObject];
  /** Before the button's own handlers, which may take it away. */
  buttonClick: [button: KitObject];
}>();

/** Touches that became something else, such as scrolling. */
const dropped = new Set<number>();

/** To be called when the finger is lifted. */
export const dropClick = (touchId: number): void => void dropped.add(touchId);

let lastClick = Number.NEGATIVE_INFINITY;
/** Where that was. */
const lastPlace = { x: Number.NaN, y: Number.NaN };

/** What that was, from the inside out. */
let lastClicked: readonly KitObject[] = [];

/** ms since the player clicked something. */
export const sinceClick = (): number => now() - lastClick;

/** What was clicked closes, and what lies beneath comes up. */
export function closeClicked(closed: KitObject): void {
  if (!lastClicked.includes(closed)) return;
  lastClicked = [];
  endDoubleTap();
}

/** After all other handlers of the release. */
function onTouchDone({ touchId, start, target, startX, startY, stageX, stageY }: TouchDone): void {
  if (dropped.delete(touchId)) return;
  const pressed = ownersOf(start);
  const missed = start === target ? buttonNear(pressed, startX, startY) : null;
  const isMissed = missed !== null && missed === buttonNear(pressed, stageX, stageY);
  const clicked = isMissed
    ? ownersOf(missed.displayObject)
    : ownersOf(target).filter((object) => pressed.includes(object));
  const first = clicked[0];
  const place = { x: stageX, y: stageY };
  lastClicked = clicked;
  if (!first || (isSamePlace(place, lastPlace) && clicked.some(hasNewPrice))) return;
  lastClick = now();
  Object.assign(lastPlace, place);
  clicked.forEach(readAnew);
  const event: ClickEvent = { stageX, stageY, object: first };
  const button = clicked.find(isButton);
  for (const object of clicked) {
    if (object === button) reportButton(object);
    object.takeClick(event);
    if (object.keepClicks) return;
  }
}

function reportButton(button: KitObject): void {
  if (!('silent' in button && button.silent)) reports.emit('clickSound', button);
  reports.emit('buttonClick', button);
}

touchDone.add(onTouchDone);
