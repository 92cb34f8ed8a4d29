// The servers' clock. Tests let it run ahead: what is due by then happens at once.
import type { Time } from '#protocol/common';

/** ms by which it is ahead of the machine's. */
let ahead = 0;
const time = (): number => Date.now() + ahead;

/** Seconds, as the client counts them. */
export const now = (): Time => Math.floor(time() / 1000);

interface Call {
  due: number;
  run(): void;
  callOff(): void;
}

const calls = new Set<Call>();

/** For as long as the servers run. */
export function every(ms: number, run: () => void): void {
  const call: Call = {
    due: time() + ms,
    run() {
      call.due = time() + ms;
      run();
    },
    callOff: () => clearInterval(timer),
  };
  calls.add(call);
  const timer = setInterval(call.run, ms);
  timer.unref();
}

/** Once, when it's as late as that. Answers what calls it off. */
export function at(moment: Time, run: () => void): () => void {
  const callOff = (): void => {
    clearTimeout(timer);
    calls.delete(call);
  };
  const call: Call = {
    due: moment * 1000,
    run() {
      callOff();
      run();
    },
    callOff,
  };
  calls.add(call);
  const timer = setTimeout(call.run, Math.max(0, call.due - time()) + 50);
  timer.unref();
  return callOff;
}

/** The servers have stopped: nothing more happens, and the next ones begin at the machine's time. */
export function stopClock(): void {
  for (const call of calls) call.callOff();
  calls.clear();
  ahead = 0;
}

/** For tests. */
export function pass(seconds: number): void {
  ahead += seconds * 1000;
  for (const call of [...calls].sort((one, other) => one.due - other.due)) if (call.due <= time()) call.run();
}
