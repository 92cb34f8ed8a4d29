// Calls that wait for their time. Even without delay they run at the next frame, never in the call that set them.
import { now } from './clock';

interface Waiting {
  id: number;
  due: number;
  run: () => void;
}

/** The earliest first; of the same time, in the order set. */
const waiting: Waiting[] = [];
let lastId = 0;

export function scheduleAt(due: number, run: () => void): number {
  let place = waiting.length;
  while (place > 0 && (waiting[place - 1] as Waiting).due > due) place--;
  waiting.splice(place, 0, { id: ++lastId, due, run });
  return lastId;
}

export function unschedule(id: number): void {
  const index = waiting.findIndex((call) => call.id === id);
  if (index >= 0) waiting.splice(index, 1);
}

/** Runs what is due; what that sets waits for the next frame. */
export function runTimers(time: number): void {
  const newest = lastId;
  let next = 0;
  for (let call = waiting[0]; call && call.due <= time; call = waiting[next]) {
    if (call.id > newest) {
      next++;
      continue;
    }
    waiting.splice(next, 1);
    try {
      call.run();
    } catch (error) {
      console.error(error);
    }
    // The call may have cancelled others, or set new ones before them.
    next = 0;
  }
}

/** Calls a function once, later. */
export const delay = (ms: number, fn: () => void, owner?: object): number =>
  scheduleAt(now() + Math.max(0, ms), () => fn.call(owner));
export const cancelDelay = unschedule;
