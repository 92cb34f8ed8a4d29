/*
 * Walks the miner over the real grid from the settings, with tiles, pots and rocks measured by
 * hand as the window would measure them. It covers where rocks are placed, which pot each line
 * reaches, the forecast of that pot, and both outcomes at a rock.
 */
import { expect, test } from 'vitest';
import settings from '../../../content/settings/limits/games.json' with { type: 'json' };
import { MineWalk, placeRocks } from './MineWalk';

const grid = settings.Mining.GameMapData;
const tile = { w: 44, h: 46 };
/**
 * Each pot is centred on its column: for column 5, x is 198 and the middle 242, which is 5.5 tiles
 * of 44.
 */
const pots = [0, 5, 10, 15].map((column, i) => ({
  id: i + 1,
  x: column * 44 - 22,
  y: 19 * 46,
  w: 88,
  h: 88,
}));
const rockAt = (column: number, row: number) => ({
  x: (column + 1) * 44 - 42,
  y: (row + 1) * 46 - 66,
  w: 84,
  h: 66,
});

/** Goes on until something happens. */
function walk(game: MineWalk) {
  // The bound turns an endless walk into null, so the test fails instead of hanging.
  for (let steps = 0; steps < 2000; steps++) {
    const met = game.step();
    if (met) return met;
  }
  return null;
}

test('three rocks lie in each of the three rows of ways', () => {
  const rocks = placeRocks(grid);
  const groups = rocks.map(([column, row]) => Math.floor((grid[row]?.[column] ?? 0) / 100));
  expect(groups).toEqual([1, 1, 1, 2, 2, 2, 3, 3, 3]);
  expect(new Set(rocks.map(String)).size).toBe(9);
});

test('without rocks every way is taken, and each line leads to a pot of its own', () => {
  const ends = [1, 2, 3, 4].map((path) => {
    const game = new MineWalk(grid, tile, pots);
    game.start(path);
    return walk(game);
  });
  expect(ends.map((end) => end?.what)).toEqual(['pot', 'pot', 'pot', 'pot']);
  expect(ends.map((end) => end?.id).sort()).toEqual([1, 2, 3, 4]);
});

test('where he ends without breaking a rock is known on the way', () => {
  const game = new MineWalk(grid, tile, pots);
  game.rocks.set(7, rockAt(12, 2));
  game.start(3);
  // Asked before the rock, at it and after turning back, the forecast must stay the same, and
  // asking must not move the miner.
  const expected = [game.nextPot];
  walk(game);
  expected.push(game.nextPot);
  game.turnBack();
  expected.push(game.nextPot);
  expect(expected).toEqual(Array(3).fill(walk(game)?.id));
});

test('a rock that is broken lets the miner pass; else he goes back to his line and down', () => {
  const [broken, stands] = [true, false].map((isBroken) => {
    const game = new MineWalk(grid, tile, pots);
    // On the first way of the third line, which leads to the fourth.
    game.rocks.set(7, rockAt(12, 2));
    game.start(3);
    expect(walk(game)).toEqual({ what: 'rock', id: 7 });
    if (isBroken) game.rocks.delete(7);
    else game.turnBack();
    for (let ticks = 0; game.y < 3 * 46; ticks++) if (ticks > 500 || game.step()) break;
    // Turns the middle of a tile back into its column: 682 / 44 - 0.5 is 15.
    return Math.round(game.x / 44 - 0.5);
  });
  expect([broken, stands]).toEqual([15, 10]);
});
