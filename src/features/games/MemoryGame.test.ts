/*
 * Checks the deal, then plays a fixed hand of four cards through a miss and two pairs to see how
 * score and level follow.
 */
import { expect, test } from 'vitest';
import { deal, MemoryGame } from './MemoryGame';

test('every face is dealt twice', () => {
  expect(deal().sort()).toEqual([1, 2, 3, 4, 5, 6, 7, 8].flatMap((face) => [face, face]));
});

test('equal cards count, others close; hasty and useless taps change nothing', () => {
  const game = new MemoryGame((level) => [1, 2, 9][level - 1] ?? 0, 20);
  game.start();
  game.cards = [1, 2, 1, 2];
  // After the miss at place 1 the fourth tap is refused, since settle has not run yet.
  const turns = [0, 0, 1, 3].map((place) => game.turn(place)[0]);
  expect([turns, game.score]).toEqual([['first', 'no', 'miss', 'no'], 0]);
  game.settle();
  expect([game.turn(0), game.turn(2), game.settle()]).toEqual([['first', 0], ['pair', 0], false]);
  expect([game.turn(0)[0], game.score, game.level, game.next]).toEqual(['no', 20, 1, 2]);
  game.turn(1);
  game.turn(3);
  expect([game.settle(), game.level, game.next]).toEqual([true, 2, 9]);
});
