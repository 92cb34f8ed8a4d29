/*
 * Checks the rules of the ball game without a window: the deal, which places are neighbours, and
 * what a chain takes, gives back and pays.
 */
import { expect, test } from 'vitest';
import { CArrow } from '#core/movie/CArrow';
import { BallGame, dealBalls, getArrow } from './BallGame';

test('each colour has six balls at least', () => {
  const balls = dealBalls();
  const counts = [0, 1, 2, 3].map((colour) => balls.filter((ball) => ball === colour).length);
  expect([balls.length, Math.min(...counts) >= 6]).toEqual([36, true]);
});

// Places count row by row, six to a row: 6 opens the second row and 5 ends the first, so they
// don't touch.
test.each([
  ['beside', 7, 8, CArrow.LEFT],
  ['across a corner', 15, 8, CArrow.BOTTOM_RIGHT],
  ['two away', 9, 7, 0],
  ['around the edge', 6, 5, 0],
  ['itself', 8, 8, 0],
])('neighbours: %s', (_, to, from, arrow) => expect(getArrow(to, from)).toBe(arrow));

test('a chain takes neighbours of its colour once, gives the last one back, and pays for its length', () => {
  const game = new BallGame(5, 5);
  game.start();
  // 0 1 2 lie beside each other, 7 below 1.
  game.balls.fill(3);
  game.balls[2] = 1;
  game.begin(0);
  // From 0, 2 is too far; from 1 it has the wrong colour. From 7, 0 is a neighbour, but already in
  // the chain.
  expect([2, 1, 2, 7, 0].map((place) => game.moveTo(place))).toEqual([false, true, false, true, false]);
  expect(game.chain.map(({ index, links }) => [index, links])).toEqual([
    [0, 1 << CArrow.RIGHT],
    [1, (1 << CArrow.LEFT) | (1 << CArrow.BOTTOM)],
    [7, 1 << CArrow.TOP],
  ]);
  expect(game.moveTo(1)).toBe(true);
  expect(game.chain.map(({ links }) => links)).toEqual([1 << CArrow.RIGHT, 1 << CArrow.LEFT]);
  // Two balls pay 1 * 2 * 5 + 5 = 15; the second release finds an empty chain.
  expect([game.release(), game.release(), game.score]).toEqual([15, 0, 15]);
  game.begin(4);
  expect([game.release(), game.score]).toEqual([0, 15]);
});
