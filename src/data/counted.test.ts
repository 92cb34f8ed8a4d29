import { expect, test, vi } from 'vitest';
import { changed, counted, everythingChanged } from './counted';

test('a count is made again only after something that it depends on has changed', () => {
  const count = vi.fn(() => count.mock.calls.length);
  const isRed = counted(['heroes', 'tokens'], count);
  expect([isRed(), isRed()]).toEqual([1, 1]);
  changed('mails');
  expect(isRed()).toBe(1);
  changed('tokens');
  changed('heroes');
  expect([isRed(), isRed()]).toEqual([2, 2]);
  everythingChanged();
  expect(isRed()).toBe(3);
});
