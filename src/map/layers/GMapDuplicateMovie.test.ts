// Six armies strike in turn; only the end of an attack hands the turn on.
import { afterEach, expect, test, vi } from 'vitest';
import '#ui/utils/UIUtils';
import { CMovie2D } from '#core/movie/CMovie2D';
import { Component } from '#kit/index';
import { GMapDuplicateMovie } from './GMapDuplicateMovie';

afterEach(() => {
  vi.restoreAllMocks();
});

test('each attack is answered, and the sixth leads back to the first', () => {
  const ends: (() => void)[] = [];
  const strikes: number[] = [];
  // Nothing is animated here: the callbacks are collected, one for each fighter in order, and the
  // test decides when a movie ends.
  vi.spyOn(CMovie2D.prototype, 'setCompleteFunc').mockImplementation((end) => void ends.push(end));
  vi.spyOn(CMovie2D.prototype, 'playMovie').mockImplementation(function (this: CMovie2D, action) {
    if (action === 'attack') strikes.push(this.movieID);
  });
  const scene = new GMapDuplicateMovie(new Component());
  // Ends of fighters that stand do nothing. As they are called in fighter order, each one passes
  // the turn to the next, and a single round already gets back to the first.
  for (let turn = 0; turn < 6; turn++) for (const end of ends) end();
  expect(strikes.slice(0, 7)).toEqual([31009, 31008, 32001, 30001, 32005, 30002, 31009]);
  scene.onDestroy();
});
