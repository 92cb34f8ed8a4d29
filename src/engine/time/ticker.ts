// Callbacks once per frame, strictly in the order hooked; each gets the engine time.
import { CallList } from './CallList';

const calls = new CallList<[time: number]>();

export const ticker = {
  add(fn: (time: number) => unknown, owner?: object): void {
    calls.add(fn, owner);
  },
  remove(fn: (time: number) => unknown, owner?: object): void {
    calls.remove(fn, owner);
  },
};

export const runTicker = (time: number): void => calls.run(time);
