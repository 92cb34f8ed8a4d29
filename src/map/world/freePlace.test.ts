/*
 * Checks the shortest shift that brings a menu into a 100 by 100 frame and clear of taken boxes,
 * or null without room.
 */
import { expect, test } from 'vitest';
import { type Box, wayToFreePlace } from './freePlace';

const box = (left: number, top: number, width: number, height: number): Box => ({
  left,
  top,
  right: left + width,
  bottom: top + height,
});
const SCREEN = box(0, 0, 100, 100);

// Edges may meet. Round the corner, the menu ends at 40 to 70 across and 40 to 60 down, bordering
// on both boxes.
test.each<[what: string, menu: Box, taken: Box[], way: [x: number, y: number] | null]>([
  ['stays where it is free', box(10, 10, 20, 20), [box(30, 10, 9, 9)], [0, 0]],
  ['back onto the screen', box(90, -5, 20, 20), [], [-10, 5]],
  ['out of the icons, the shortest way', box(10, 10, 20, 20), [box(25, 0, 75, 50)], [-5, 0]],
  ['round a corner', box(60, 10, 30, 20), [box(50, 0, 50, 40), box(70, 50, 30, 50)], [-20, 30]],
  ['has no room', box(10, 10, 60, 60), [box(40, 40, 20, 20)], null],
])('a menu %s', (_, menu, taken, way) => {
  expect(wayToFreePlace(menu, SCREEN, taken)).toEqual(way && { x: way[0], y: way[1] });
});
