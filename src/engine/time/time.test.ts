/*
 * Checks timers, tweens and frame callbacks on a clock that moves only by hand. A frame is one
 * call that first advances the clock and then runs what is due, so expected values can be worked
 * out exactly. The clock and the lists of callbacks, delays and tweens carry over from test to
 * test, so whatever runs without end must be taken off again.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { advance, stopClock } from './clock';
import { offTick30, onTick30, Timer, Tween, ticker } from './index';
import { runTime } from './runTime';
import { cancelDelay, delay } from './schedule';

const pass = (ms: number): void => {
  advance(ms);
  runTime();
};

beforeAll(stopClock);
// 1000 ms is well past the 30 ms period, so this frame ticks and each test counts its ticks from a
// known point.
beforeEach(() => pass(1000));

test('ticker callbacks run in the order hooked; removed ones stop at once, new ones wait, a failure stops nobody', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const calls: string[] = [];
  const late = () => calls.push('late');
  const second = () => calls.push('second');
  const first = () => {
    calls.push('first');
    ticker.remove(second);
    ticker.add(late);
    throw new Error('broken');
  };
  const third = () => calls.push('third');
  for (const fn of [first, second, third]) ticker.add(fn);
  pass(16);
  expect(calls).toEqual(['first', 'third']);
  pass(16);
  expect(calls).toEqual(['first', 'third', 'first', 'third', 'late']);
  for (const fn of [first, third, late]) ticker.remove(fn);
});

test.each([
  [60, 1000 / 60],
  [30, 1000 / 30],
])(
  'the 30 ms tick comes 30 times a second at %i frames a second, though frames start up to 3 ms late',
  (frames, ms) => {
    let ticks = 0;
    let late = 0;
    const count = (): void => void ticks++;
    onTick30(count);
    for (let i = 0; i < frames * 10; i++) {
      // Lateness goes 0, 3, 2, 1 ms and repeats. At 60 frames a second one frame is at most 19.7
      // ms, under the 26 a tick needs, and two are at least 31.3, so every second frame ticks: 300
      // in 600.
      const later = (i * 7) % 4;
      pass(ms + later - late);
      late = later;
    }
    offTick30(count);
    expect(ticks).toBeGreaterThanOrEqual(299);
    expect(ticks).toBeLessThanOrEqual(301);
  },
);

test('delays run once, never in the same call, the earliest first', () => {
  const calls: string[] = [];
  delay(20, () => calls.push('later'));
  delay(0, () => {
    calls.push('soon');
    delay(0, () => calls.push('next frame'));
  });
  const cancelled = delay(10, () => calls.push('never'));
  cancelDelay(cancelled);
  expect(calls).toEqual([]);
  pass(30);
  expect(calls).toEqual(['soon', 'later']);
  pass(1);
  expect(calls).toEqual(['soon', 'later', 'next frame']);
});

test('a timer ticks its number of times and can be stopped from inside', () => {
  const ticks = vi.fn();
  const end = vi.fn();
  new Timer(100, 3).onTick(ticks).onComplete(end).start();
  for (let i = 0; i < 10; i++) pass(100);
  expect(ticks).toHaveBeenCalledTimes(3);
  expect(end).toHaveBeenCalledTimes(1);

  const endless = new Timer(100);
  // The next tick is already scheduled when this runs, so stop has one to cancel.
  const stopping = vi.fn(() => endless.stop());
  endless.onTick(stopping).start();
  for (let i = 0; i < 5; i++) pass(100);
  expect(stopping).toHaveBeenCalledTimes(1);

  const seconds = new Timer(1000);
  seconds.start();
  // 3600 frames of 16.69 ms make about 60.1 s: the 60th tick is due at 60 s, the 61st not yet.
  for (let i = 0; i < 60 * 60; i++) pass(1000 / 59.9);
  expect(seconds.currentCount).toBe(60);
  seconds.stop();
});

test('tween steps follow each other and carry over what is left of a frame', () => {
  const object = { x: 10, shown: true };
  const end = vi.fn();
  Tween.get(object).to({ x: 20 }, 100).wait(50).set({ shown: false }).to({ x: 0 }, 100).call(end);
  pass(50);
  expect(object.x).toBe(15);
  pass(75);
  expect(object).toEqual({ x: 20, shown: true });
  // Now at 200 ms: the wait ended at 150, set took no time, and 50 of the last 100 ms bring x from
  // 20 to 10.
  pass(75);
  expect(object).toEqual({ x: 10, shown: false });
  pass(50);
  expect(object.x).toBe(0);
  expect(end).toHaveBeenCalledTimes(1);
});

test('loops restart from their start value, or come back the way they went', () => {
  const restart = { x: 0 };
  const swing = { x: 0 };
  Tween.get(restart, { loop: true }).to({ x: 10 }, 100);
  Tween.get(swing, { loop: true, yoyo: true }).to({ x: 10 }, 100);
  // Both reach 10 at 100 ms with 30 left over: one starts again and gets to 3, the other goes back
  // to 7.
  pass(130);
  expect([restart.x, swing.x]).toEqual([3, 7]);
  pass(100);
  expect([restart.x, swing.x]).toEqual([3, 3]);
  Tween.removeAll(restart);
  Tween.removeAll(swing);
});

test('removing the tweens of an object drops its pending calls, also from inside one', () => {
  const object = { x: 0 };
  const never = vi.fn();
  Tween.get(object)
    .call(() => Tween.removeAll(object))
    .call(never);
  Tween.get(object).wait(10).call(never);
  pass(100);
  expect(never).not.toHaveBeenCalled();
});

test('a change without duration still comes at the next frame and completes', () => {
  const object = { x: 0 };
  const end = vi.fn();
  Tween.get(object).to({ x: 5 }, 0).call(end);
  expect(object.x).toBe(0);
  pass(1);
  expect(object.x).toBe(5);
  expect(end).toHaveBeenCalled();
});

test('a tween that begins late in a busy frame does its steps once', () => {
  const object = { x: 1 };
  const call = vi.fn();
  const busy = (): void => {
    ticker.remove(busy);
    // The frame's time was read before this, so the tween begins 5 ms ahead of it. That counts as
    // 0 ms passed, not -5, and both steps, lasting 0 ms, are done in this same frame.
    advance(5);
    Tween.get(object).to({ x: 2 }, 0).call(call);
  };
  ticker.add(busy);
  pass(16);
  pass(16);
  expect(object.x).toBe(2);
  expect(call).toHaveBeenCalledTimes(1);
});
