// The endless 30 ms tick. It is checked once a frame, fires at most once and drops the rest: 30 times a second at
// 30 and at 60 frames a second, which is what marches are timed for.
import { CallList } from './CallList';

const PERIOD = 30;
/** Milliseconds: frames start a little early or late, and that must not cost a tick. */
const TOLERANCE = 4;
const calls = new CallList();
let last = 0;

export const onTick30 = (fn: () => void, owner?: object): void => calls.add(fn, owner);
export const offTick30 = (fn: () => void, owner?: object): void => calls.remove(fn, owner);

export function runTick30(time: number): void {
  if (time - last < PERIOD - TOLERANCE) return;
  last = time;
  calls.run();
}
