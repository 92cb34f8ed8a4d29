// An enemy comes, falls where the own soldiers strike, and comes again; on mirrored screens from the other side.
import { expect, test } from 'vitest';
import { type Fighter, Line, roll } from './skirmish';

/**
 * Runs Line and roll without any graphics: fighters are plain objects that write each action into
 * a list, so the tests can compare the whole course of a fight. Each test runs for both sides, as
 * mirrored screens need.
 */
const fighter = (x: number, acts: string[] = []): Fighter => ({
  x,
  width: 160,
  resId: 0,
  play: (action) => void acts.push(action),
  show: (isShown) => void acts.push(isShown ? 'shown' : 'hidden'),
});

test.each([
  [1, 100],
  [-1, 490],
])('towards side %i', (side, place) => {
  const [own, enemy, blow]: string[][] = [[], [], []];
  const foe = fighter(0, enemy);
  const line = new Line(fighter(place, own), foe, fighter(0, blow), side, 750);
  line.set(101, 201);
  const start = foe.x;
  expect(Math.abs(start - place)).toBeGreaterThan(600);
  // Until isMoving is set, an update must do nothing and report false, the same value that later
  // ends the loop.
  expect(line.update()).toBe(false);
  line.isMoving = true;
  let updates = 0;
  while (line.update()) updates++;
  expect([own, enemy, blow]).toEqual([
    ['run', 'attack', 'run', 'run'],
    ['run', 'die', 'run'],
    ['hidden', 'shown', 'hit', 'hidden'],
  ]);
  expect(updates).toBeGreaterThan(150);
  expect([line.isMoving, Math.abs(foe.x - start) < 50]).toEqual([false, true]);
});

test.each([
  [1, [0, 600, 1200]],
  [-1, [-1050, -450, 150]],
])('the ground has no gap, towards side %i', (side, places) => {
  const grounds = places.map((x) => ({ x, width: 600 }));
  // The right edge is excluded, so neighbours must touch exactly: 0 to 600, then 600 to 1200.
  const isCovered = (x: number) => grounds.some((ground) => ground.x <= x && x < ground.x + ground.width);
  for (let update = 0; update < 1000; update++) {
    roll(grounds, side, 750);
    // Checks the left edge, the middle and the last whole position of a 750 wide screen; a failure
    // lists the uncovered ones.
    expect([0, 375, 749].filter((x) => !isCovered(x))).toEqual([]);
  }
});
