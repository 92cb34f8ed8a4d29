import { expect, test } from 'vitest';
import { fillOf } from './passBar';

const row = (AwardLevel: number, Lev: number) => ({
  Id: AwardLevel,
  ID: 0,
  AwardLevel,
  Lev,
  CAward: '[]',
  GAward: '[]',
});
const [first, second, last] = [row(1, 10), row(2, 30), row(3, 40)];
const rows = [first, second, last];

test.each([
  ['the first fills to its middle', first, 5, 0.25],
  ['and on, towards the second', first, 20, 1],
  ['the second begins halfway from the first', second, 20, 0],
  ['it is half full when it is reached', second, 30, 0.5],
  ['it never overflows', second, 90, 1],
  ['the last ends in its middle', last, 90, 0.5],
])('%s', (_, level, points, fill) => expect(fillOf(rows, level, points)).toBe(fill));

test('a single level has no way', () => expect(fillOf([first], first, 99)).toBe(0));
