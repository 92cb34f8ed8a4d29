// Turns the browser's pointers into touches of display objects, two fingers at most.
import type { DisplayObject } from '../display/DisplayObject';
import { TouchEvent } from '../display/TouchEvent';
import { stage } from './Stage';

const MAX_TOUCHES = 2;

/** The object that each finger went down on, by touch id. */
const began: (DisplayObject | null)[] = Array.from({ length: MAX_TOUCHES }, () => null);
/** The browser's pointer of each touch id. */
const pointers: (number | null)[] = Array.from({ length: MAX_TOUCHES }, () => null);
const event = new TouchEvent();

function send(
  type: Parameters<TouchEvent['send']>[0],
  touchId: number,
  target: DisplayObject,
  x: number,
  y: number,
): void {
  // A handler may cause another touch event: it gets an event of its own.
  const free = event.busy ? new TouchEvent() : event;
  free.busy = true;
  free.touchId = touchId;
  free.stageX = x;
  free.stageY = y;
  free.send(type, target);
  free.busy = false;
}

const under = (x: number, y: number): DisplayObject => stage.hitTest(x, y) ?? stage;

export function touchBegin(pointer: number, x: number, y: number): void {
  const touchId = pointers.indexOf(null);
  if (touchId < 0 || !stage.touchChildren) return;
  const target = under(x, y);
  pointers[touchId] = pointer;
  began[touchId] = target;
  send('touchBegin', touchId, target, x, y);
}

export function touchMove(pointer: number, x: number, y: number): void {
  const touchId = pointers.indexOf(pointer);
  if (touchId >= 0) send('touchMove', touchId, under(x, y), x, y);
}

/** First end; then tap where the finger went down, else release outside for that object, whatever covers it now. */
export function touchEnd(pointer: number, x: number, y: number): void {
  const touchId = pointers.indexOf(pointer);
  const start = began[touchId];
  if (!start) return;
  release(touchId);
  const target = under(x, y);
  send('touchEnd', touchId, target, x, y);
  if (target === start) send('touchTap', touchId, target, x, y);
  else send('touchReleaseOutside', touchId, start, x, y);
}

export function touchCancel(pointer: number, x: number, y: number): void {
  const touchId = pointers.indexOf(pointer);
  const start = began[touchId];
  if (!start) return;
  release(touchId);
  send('touchCancel', touchId, start, x, y);
}

function release(touchId: number): void {
  pointers[touchId] = null;
  began[touchId] = null;
}
