/*
 * Checks where placeBeside puts a card for an object at a given point, and which side it returns.
 * The side tells where the object lies as seen from the card, so a card above it gives Below.
 */
import { expect, test, vi } from 'vitest';
import { CGame } from '#core/hub/CGame';
import { type Pointing, placeBeside, Side } from './placeBeside';

const [WIDTH, HEIGHT, TOP] = [750, 1334, 30];

vi.spyOn(CGame, 'stageWidth', 'get').mockReturnValue(WIDTH);
vi.spyOn(CGame, 'stageHeight', 'get').mockReturnValue(HEIGHT);
vi.spyOn(CGame, 'uiStageHeight', 'get').mockReturnValue(HEIGHT - TOP);
// Points are given in stage coordinates, cards stand this much lower, so tops are reckoned from y
// - 30.
CGame.uiTopOffset = TOP;

const W = 400;

// In the first row the left edge is 400 - 400 / 2 = 200 and the top 900 - 30 - 300 - 20 = 550.
// With 9 tiles the gap of 20 grows to 120, hence 450.
test.each([
  ['above it', 300, 400, 900, 1, Side.Below, 200, 550],
  ['below one near the top', 300, 400, 450, 1, Side.Above, 200, 440],
  ['to the right, at the limit and in a corner', 300, 240, 20, 1, Side.Left, 260, 0],
  ['to the left, at the limit', 300, 510, 700, 1, Side.Right, 90, 520],
  ['above it where it would leave the screen below', 600, 400, 880, 1, Side.Below, 200, 230],
  ['farther from a large one', 300, 400, 900, 9, Side.Below, 200, 450],
  ['farther from a large one, but on the screen', 300, 200, 700, 9, Side.Left, 350, 520],
])('a card stands %s', (_, height, x, y, tiles, side, left, top) => {
  const card = { width: W, height, DisplayArrow: {}, pointer: { width: 52, height: 42 } } as Pointing;
  expect(placeBeside(card, { x, y }, tiles)).toBe(side);
  expect([card.x, card.y]).toEqual([left, top]);
  // It points at the object, wherever the card had to go.
  if (side === Side.Left || side === Side.Right)
    expect(card.y + card.pointer.y + card.pointer.height / 2).toBe(y - TOP);
});
