// Turns the browser's pointers into touches of display objects, two fingers at most.
import type { DisplayObject } from '../display/DisplayObject';
import { TouchEvent, type TouchType } from '../display/TouchEvent';
import { CallList } from '../time/CallList';
import { now } from '../time/clock';
import { stage } from './Stage';

const MAX_TOUCHES = 2;

interface Touch {
  /** The browser's number for the finger. */
  pointer: number;
  /** The object that it went down on, and where. */
  start: DisplayObject;
  startX: number;
  startY: number;
}

interface Place {
  readonly x: number;
  readonly y: number;
}

/** How a finger was lifted. */
export interface TouchDone {
  touchId: number;
  /** The object that it went down on, and the one below it now. */
  start: DisplayObject;
  target: DisplayObject;
  startX: number;
  startY: number;
  stageX: number;
  stageY: number;
}

/** Called after all events of a lifted finger. */
export const touchDone = new CallList<[TouchDone]>();

/** Called when the mouse's wheel is turned: downwards is more than 0. */
export const wheelTurned = new CallList<[deltaY: number, stageX: number, stageY: number]>();

const touches: (Touch | null)[] = Array.from({ length: MAX_TOUCHES }, () => null);

/** px that the taps of one finger lie apart at most. */
const SAME_PLACE = 44;

export const isSamePlace = (one: Place, other: Place): boolean =>
  Math.hypot(one.x - other.x, one.y - other.y) <= SAME_PLACE;

/** ms between the two halves of a double tap at most. */
export const DOUBLE_TAP = 300;

/** Where a finger that was heard has been lifted last, and when. */
const lifted = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY };

/** Around this place no finger is heard that has come before then. */
const deaf = { x: 0, y: 0, until: Number.NEGATIVE_INFINITY };

/** Something else lies under the finger now: the second half of a double tap isn't meant for it. */
export function endDoubleTap(): void {
  const { x, y, time } = lifted;
  Object.assign(deaf, { x, y, until: time + DOUBLE_TAP });
}

export const isDeaf = (place: Place, time = now()): boolean => time < deaf.until && isSamePlace(place, deaf);

const NOBODY = Number.NaN;
/** The finger that went down there. Once it's drawn away it's no tap, but scrolls. */
let unheard = NOBODY;

const idOf = (pointer: number): number => touches.findIndex((touch) => touch?.pointer === pointer);

/** With `touchChildren` off, the stage takes no touches at all. */
export function touchBegin(pointer: number, x: number, y: number, time = now()): void {
  if (isDeaf({ x, y }, time)) unheard = pointer;
  else begin(pointer, x, y, time);
}

function begin(pointer: number, x: number, y: number, time: number): void {
  const id = touches.indexOf(null);
  if (id < 0 || !stage.touchChildren) return;
  const start = under(x, y);
  touches[id] = { pointer, start, startX: x, startY: y };
  send('touchBegin', id, start, x, y, time);
}

export function touchMove(pointer: number, x: number, y: number, time = now()): void {
  const id = idOf(pointer);
  if (id >= 0) send('touchMove', id, under(x, y), x, y, time);
  else if (pointer === unheard && !isSamePlace({ x, y }, deaf)) {
    unheard = NOBODY;
    begin(pointer, x, y, time);
  }
}

/** First end; then tap where the finger went down, else release outside for that object, whatever covers it now. */
export function touchEnd(pointer: number, x: number, y: number, time = now()): void {
  if (pointer === unheard) unheard = NOBODY;
  const id = idOf(pointer);
  const touch = lift(id);
  if (!touch) return;
  Object.assign(lifted, { x, y, time });
  const { start, startX, startY } = touch;
  const target = under(x, y);
  send('touchEnd', id, target, x, y, time);
  send(target === start ? 'touchTap' : 'touchReleaseOutside', id, start, x, y, time);
  touchDone.run({ touchId: id, start, target, startX, startY, stageX: x, stageY: y });
}

export function touchCancel(pointer: number, x: number, y: number, time = now()): void {
  if (pointer === unheard) unheard = NOBODY;
  const id = idOf(pointer);
  const start = lift(id)?.start;
  if (start) send('touchCancel', id, start, x, y, time);
}

function lift(id: number): Touch | null {
  const touch = touches[id];
  if (!touch) return null;
  touches[id] = null;
  return touch;
}

const under = (x: number, y: number): DisplayObject => stage.hitTest(x, y) ?? stage;

/** Events at rest. A handler may cause another touch event, which then takes one of its own. */
const pool: TouchEvent[] = [];

function send(
  type: TouchType,
  touchId: number,
  target: DisplayObject,
  x: number,
  y: number,
  time: number,
): void {
  const event = pool.pop() ?? new TouchEvent();
  event.touchId = touchId;
  event.stageX = x;
  event.stageY = y;
  event.time = time;
  event.send(type, target);
  pool.push(event);
}
