/*
 * Pins down the edge cases of three small helpers: key order and list caching in the dictionary,
 * the pool's need to know a class first, and the handler's arguments.
 */
import { expect, test } from 'vitest';
import { Handler } from './Handler';
import { ObjectPool } from './ObjectPool';
import { QDictionary } from './QDictionary';

test('a dictionary lists whole numbers first, rising, then the others as they came', () => {
  const ages = new QDictionary<number | null>();
  for (const [key, age] of [
    ['b', 1],
    [10, 2],
    ['a', 3],
    [2, 4],
    ['constructor', 5],
  ] as const)
    ages.set(key, age);
  expect(ages.keys).toEqual(['2', '10', 'b', 'a', 'constructor']);
  // Key 2 goes first and 'constructor' last, which leaves 10, 'b' and 'a'.
  expect([ages.shift(), ages.pop(), ages.length]).toEqual([4, 5, 3]);
  const { values } = ages;
  expect(ages.values).toBe(values);
  ages.set('b', null);
  // The list taken earlier still holds 1: a change drops the remembered list instead of altering
  // it.
  expect([ages.values, values]).toEqual([
    [2, null, 3],
    [2, 1, 3],
  ]);
  // A stored null looks like a missing key to get, so contentsKey tells them apart.
  expect([ages.get('b'), ages.contentsKey('b'), ages.contentsKey('toString')]).toEqual([null, true, false]);
});

test('the pool gives back what it got, by class, once somebody has asked for the class', () => {
  class Arrow {}
  class Stone {}
  const pool = ObjectPool.it();
  const arrow = new Arrow();
  expect(pool.push(arrow)).toBe(false);
  pool.pop(Arrow);
  pool.pop(Stone);
  expect([pool.push(arrow), pool.push(null)]).toEqual([true, false]);
  expect(pool.pop(Stone)).toBeInstanceOf(Stone);
  expect(pool.pop(Arrow)).toBe(arrow);
});

test('a handler needs an owner, puts its own arguments first, and may run once only', () => {
  const calls: unknown[][] = [];
  const record = (...args: unknown[]): void => void calls.push(args);
  new Handler(null, record).run();
  const handler = new Handler({}, record, ['own'], true);
  handler.runWith(['a', 'b']);
  handler.runWith('late');
  // An argument that isn't a list is passed on as a single one.
  new Handler({}, record).runWith('one');
  expect(calls).toEqual([['own', 'a', 'b'], ['one']]);
});
