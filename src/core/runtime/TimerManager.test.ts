/*
 * Drives the shared TimerManager by hand with stepFrame and records the calls in a list, so that
 * their order and number can be compared exactly. Timers belong to one owner, through which they
 * are removed after each test.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { stepFrame, stopClock } from '#engine/index';
import { TimerManager } from './TimerManager';

const timers = TimerManager.it();
const owner = {};
let calls: string[];

beforeAll(stopClock);
beforeEach(() => {
  calls = [];
  stepFrame(0);
});
afterEach(() => timers.removeAll(owner));

const call = (name: string) => (): void => void calls.push(name);

test('a counted timer makes its calls, tells its end once and is gone', () => {
  timers.doTimer(1000, 3, call('tick'), owner, call('end'), owner);
  const before = timers.count;
  // Thirteen steps of 400 ms: the calls due at 1000, 2000 and 3000 come at 1200, 2000 and 3200.
  for (let ms = 0; ms < 5000; ms += 400) stepFrame(400);
  expect(calls).toEqual(['tick', 'tick', 'tick', 'end']);
  expect(timers.count).toBe(before - 1);
});

test('after a stall an endless timer catches up by one call a frame, and tells the scaled time that has passed', () => {
  const passed: number[] = [];
  timers.setTimeScale(2);
  timers.doTimer(100, 0, (ms) => passed.push(ms), owner);
  stepFrame(300);
  stepFrame(10);
  stepFrame(10);
  stepFrame(10);
  // At 300, 310 and 320 ms the calls due at 100, 200 and 300 are made up. At 330 the next is due
  // only at 400, so the fourth frame adds nothing.
  expect(passed).toEqual([600, 20, 20]);
  timers.setTimeScale(1);
});

test('frames are counted from the next one on', () => {
  timers.doFrame(2, 1, call('second'), owner);
  timers.doFrame(1, 1, call('first'), owner);
  stepFrame();
  expect(calls).toEqual(['first']);
  stepFrame();
  expect(calls).toEqual(['first', 'second']);
});

test('timers that end, start again or fail during a pass disturb no other', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const stops = (): void => {
    calls.push('stops');
    timers.remove(stops, owner);
  };
  const restarts = (): void => {
    calls.push('restarts');
    timers.doFrame(3, 1, restarts, owner);
  };
  const fails = (): void => {
    calls.push('fails');
    throw new Error('broken');
  };
  for (const fn of [stops, restarts, fails]) timers.doFrame(1, 1, fn, owner);
  timers.doFrame(1, 0, call('other'), owner);
  stepFrame();
  expect(calls).toEqual(['stops', 'restarts', 'fails', 'other']);
  for (let i = 0; i < 3; i++) stepFrame();
  // Made again in the first frame with a delay of 3, the timer is due three frames later. The
  // failing one doesn't return, as its last call was counted before it threw.
  expect(calls.slice(4).filter((name) => name !== 'other')).toEqual(['restarts']);
});

test('creating a timer again starts it anew', () => {
  const tick = call('tick');
  timers.doTimer(100, 1, tick, owner);
  stepFrame(90);
  timers.doTimer(100, 1, tick, owner);
  stepFrame(90);
  // 180 ms have passed, but the second doTimer moved the due time from 100 to 190.
  expect(calls).toEqual([]);
  stepFrame(10);
  expect(calls).toEqual(['tick']);
});

test('a timer without a delay that renews itself runs once a frame', () => {
  const again = (): void => {
    calls.push('again');
    if (calls.length < 100) timers.doTimer(0, 1, again, owner);
  };
  timers.doTimer(0, 1, again, owner);
  stepFrame();
  stepFrame();
  expect(calls).toHaveLength(2);
  timers.removeAll(owner);
});
