import { expect, test, vi } from 'vitest';
import { beforeRecord, forgetLastGame } from './beforeRecord';

test('the first record of a page finds all that came ahead of it; before the next ones everybody forgets', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const forget = vi.fn();
  beforeRecord(() => {
    throw new Error('broken store');
  });
  beforeRecord(forget);
  forgetLastGame();
  expect(forget).not.toHaveBeenCalled();
  forgetLastGame();
  expect(forget).toHaveBeenCalledOnce();
});
