/*
 * Checks that Sight reaches far enough beyond the screen at several scales and that its edges
 * change seldom, with one Sight kept through each test while cameras are made anew for each look.
 */
import { expect, test } from 'vitest';
import { MapCamera } from '../view/MapCamera';
import { Sight } from './Sight';

const TILE = { width: 120, height: 60 };
/** The largest city of a player: its picture stands on the lowest point of its ground. */
const CITY = { width: 387, height: 340 };

function cameraAt(x: number, y: number, scale: number): MapCamera {
  const camera = new MapCamera(0.8, 1.5);
  camera.setStage(750, 1334);
  camera.setMap(20_000, 20_000);
  camera.zoomAt(scale);
  camera.lookAt(x, y);
  return camera;
}

test('a city is there before any of it comes onto the screen', () => {
  const sight = new Sight();
  for (const scale of [0.8, 1, 1.5]) {
    for (let step = 0; step < 60; step++) {
      const camera = cameraAt(9000 + step * 37, 9000 - step * 53, scale);
      sight.follow(camera);
      const [across, down] = [375 / scale, 667 / scale];
      // Its tile's corner, when the picture just touches an edge of the screen.
      const left = camera.x - across - CITY.width / 2 - TILE.width / 2;
      const right = camera.x + across + CITY.width / 2 - TILE.width / 2;
      const top = camera.y - down - TILE.height;
      // The ground's lowest point is 60 below the corner and the picture rises 340 from there, so
      // its top meets the screen's lower edge.
      const bottom = camera.y + down + CITY.height - TILE.height;
      const corners = [left, right].flatMap((x) => [top, bottom].map((y) => sight.has(x, y)));
      expect(corners, `${scale} ${step}`).toEqual([true, true, true, true]);
    }
  }
});

test('it moves on seldom: not with each frame of a drag', () => {
  const sight = new Sight();
  let moves = 0;
  // 200 frames over 2400 pixels: the centre, rounded to steps of 240, goes from column 38 to 47,
  // which makes ten moves with the first.
  for (let x = 9000; x < 11_400; x += 12) if (sight.follow(cameraAt(x, 9000, 1))) moves++;
  expect(moves).toBeLessThanOrEqual(11);
});
