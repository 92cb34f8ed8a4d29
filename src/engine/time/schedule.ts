// Calls that wait for their time. Even without delay they run at the next frame, never in the call that set them.
import { now } from './clock';

interface Waiting {
  id: number;
  due: number;
  run: () => void;
}

const waiting: Waiting[] = [];
let lastId = 0;

export function schedule(ms: number, run: () => void): number {
  waiting.push({ id: ++lastId, due: now() + Math.max(0, ms), run });
  return lastId;
}

export function unschedule(id: number): void {
  const index = waiting.findIndex((call) => call.id === id);
  if (index >= 0) waiting.splice(index, 1);
}

/** Runs what is due, the earliest first; what that sets waits for the next frame. */
export function runTimers(time: number): void {
  if (waiting.length === 0 || !waiting.some((call) => call.due <= time)) return;
  const newest = lastId;
  const due = waiting.filter((call) => call.due <= time).sort((a, b) => a.due - b.due);
  for (const call of due) {
    if (call.id > newest || !waiting.includes(call)) continue;
    unschedule(call.id);
    try {
      call.run();
    } catch (error) {
      console.error(error);
    }
  }
}

/** Calls a function once, later. */
export const delay = (ms: number, fn: () => void, owner?: object): number =>
  schedule(ms, () => fn.call(owner));
export const cancelDelay = unschedule;
