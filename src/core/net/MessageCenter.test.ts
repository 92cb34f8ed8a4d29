/*
 * Checks how MessageQueue shares messages out over frames, and who hears them when handlers come,
 * go or throw. All tests use one queue, which `clear` empties between them. Time moves by hand:
 * `stepFrame` runs the queue once, and `advance` makes a handler look slow.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { advance, stepFrame, stopClock } from '#engine/index';
import { MessageQueue } from './MessageCenter';

interface Messages {
  S2C_Step: { Num: number };
  S2C_Slow: { Num: number };
}

const center = new MessageQueue<Messages>();
const owner = {};
const SLOW = 3;

beforeAll(() => {
  stopClock();
  // The very first run of a queue counts as one after a long gap and would ignore the 5 ms limit,
  // so it's spent here.
  stepFrame();
});
afterEach(() => center.clear());

function collect(name: keyof Messages, ms = 0): number[] {
  const got: number[] = [];
  center.on(
    name,
    ({ Num }) => {
      got.push(Num ?? 0);
      advance(ms);
    },
    owner,
  );
  return got;
}

test('a frame takes messages for 5 ms and leaves the rest, in order, for the next', () => {
  const got = collect('S2C_Slow', SLOW);
  for (const Num of [1, 2, 3]) center.dispatch('S2C_Slow', { Num });
  stepFrame();
  // The limit is checked after each message: 3 ms is within 5, 6 ms is not, so the third one
  // waits.
  expect(got).toEqual([1, 2]);
  stepFrame();
  expect(got).toEqual([1, 2, 3]);
});

test('after a stall everything is handled at once, with what the handlers queue meanwhile', () => {
  const got = collect('S2C_Slow', SLOW);
  center.on('S2C_Step', ({ Num }) => center.dispatch('S2C_Slow', { Num }), owner);
  const sent = Array.from({ length: 10_000 }, (_, Num) => Num);
  for (const Num of sent) center.dispatch('S2C_Step', { Num });
  // 150 ms is over the gap of 100, so the limit is off for this run, which also reaches what is
  // queued during it.
  stepFrame(150);
  expect(got).toEqual(sent);
});

test('a message that nobody handles when it comes is dropped', () => {
  center.dispatch('S2C_Step', { Num: 1 });
  // Comes too late: whether a message has a handler is settled when it's dispatched.
  const got = collect('S2C_Step');
  stepFrame();
  expect(got).toEqual([]);
  center.dispatch('S2C_Step', { Num: 2 });
  // The message had a handler when it was queued, but one removed before the frame no longer hears
  // it.
  center.offAll(owner);
  stepFrame();
  expect(got).toEqual([]);
});

test('each handler is called once for a message, whatever handlers add, remove or break', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const calls: string[] = [];
  const added = (): void => void calls.push('added');
  const removed = (): void => void calls.push('removed');
  const renews = (): void => {
    calls.push('renews');
    center.off('S2C_Step', renews, owner);
    center.on('S2C_Step', renews, owner);
    center.off('S2C_Step', removed, owner);
    center.on('S2C_Step', added, owner);
    throw new Error('broken');
  };
  for (const fn of [renews, removed]) center.on('S2C_Step', fn, owner);
  center.dispatch('S2C_Step', { Num: 1 });
  stepFrame();
  // `renews` put itself back but isn't called twice, `removed` is gone before its turn, and
  // `added` still hears the message despite the error.
  expect(calls).toEqual(['renews', 'added']);
});
