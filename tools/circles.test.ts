import { expect, test } from 'vitest';
import { circlesOf } from './circles';

test('a circle is told by the files on it; two ways to one file are none', () => {
  expect(
    circlesOf(
      new Map([
        ['a', ['b', 'c']],
        ['b', ['d']],
        ['c', ['d']],
      ]),
    ),
  ).toEqual([]);
  expect(
    circlesOf(
      new Map([
        ['a', ['b']],
        ['b', ['c']],
        ['c', ['d', 'b']],
      ]),
    ),
  ).toEqual([['b', 'c']]);
});
