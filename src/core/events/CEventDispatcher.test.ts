/*
 * Checks the dispatcher through a shared record: listeners built by `call` push their name and
 * arguments into `calls`, and the tests compare that list after raising events. Bus and record are
 * new for each test, so no registration or count carries over.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { CEventDispatcher } from './CEventDispatcher';

const owner = { name: 'owner' };
const other = { name: 'other' };
let bus: CEventDispatcher;
let calls: unknown[][];

beforeEach(() => {
  bus = new CEventDispatcher();
  calls = [];
});

const call =
  (name: string) =>
  (...args: unknown[]): void =>
    void calls.push([name, ...args]);
const names = (): unknown[] => calls.map(([name]) => name);

test('a listener gets its own arguments before those of the event; a later registration replaces them', () => {
  const fn = call('fn');
  bus.on(5, fn, owner, ['old']);
  // 5 and '5' become the same key, and the same function with the same owner updates its entry, so
  // 'old' is gone and one call remains.
  bus.on('5', fn, owner, ['x', 'y']);
  bus.event(5, ['a', 'b']);
  expect(calls).toEqual([['fn', 'x', 'y', 'a', 'b']]);
});

test('listeners may go, come and fail while the event runs', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const late = call('late');
  const removed = call('removed');
  const leaves = (): void => {
    calls.push(['leaves']);
    bus.off('e', leaves, owner);
    bus.off('e', removed, owner);
    bus.on('e', late, owner);
    throw new Error('broken');
  };
  for (const fn of [leaves, removed, call('last')]) bus.on('e', fn, owner);
  bus.event('e');
  // 'removed' is skipped although it was registered when the event started, the error doesn't keep
  // 'last' from running, and 'late' still joins the same raising.
  expect(names()).toEqual(['leaves', 'last', 'late']);
});

test('one-time listeners run once, also when they raise the event again or wait for the next time', () => {
  const raises = (): void => {
    calls.push(['raises']);
    bus.event('e');
  };
  const waitsAgain = (): void => {
    calls.push(['waits']);
    bus.once('e', waitsAgain, owner);
  };
  bus.once('e', raises, owner);
  // The entry is marked as removed before its function runs; without that the nested raising would
  // call it again without end.
  bus.event('e');
  bus.event('e');
  expect(names()).toEqual(['raises']);
  bus.once('e', waitsAgain, owner);
  // Registering again from inside counts for the next raising, so each call of `event` adds one
  // 'waits'.
  bus.event('e');
  expect(names()).toEqual(['raises', 'waits']);
  bus.event('e');
  expect(names()).toEqual(['raises', 'waits', 'waits']);
});

test('removal by function, by owner, and of all that an owner listens to', () => {
  const both = call('both');
  const mine = call('mine');
  const listen = (): void => {
    for (const name of ['a', 'b']) {
      bus.on(name, both, owner);
      bus.on(name, mine, owner);
      bus.on(name, both, other);
    }
  };
  const heard = (name: string): number => {
    calls = [];
    bus.event(name);
    return calls.length;
  };
  listen();
  bus.off('a', both);
  // 'a' loses `both` for either owner and keeps `mine`: 3 - 2 = 1.
  expect([heard('a'), heard('b')]).toEqual([1, 3]);
  // Brings 'a' back to three; entries still present are updated, not doubled.
  listen();
  bus.off('a', null, owner);
  expect([heard('a'), heard('b')]).toEqual([1, 3]);
  bus.clear(owner);
  expect([heard('a'), heard('b')]).toEqual([1, 1]);
  bus.off('b');
  expect([bus.has('a'), bus.has('b')]).toEqual([true, false]);
});
