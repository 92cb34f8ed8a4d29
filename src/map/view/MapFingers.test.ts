// The map under the player's fingers: what they touch stays below them.
import { beforeEach, expect, test, vi } from 'vitest';
import { now, TouchEvent } from '#engine/index';
import { MapCamera } from './MapCamera';
import { type Grip, MapFingers } from './MapFingers';

/**
 * Has to equal the SLOP in MapFingers, which isn't exported.
 */
const SLOP = 10;

/**
 * press answers false, so no finger holds anything: a drag pans the map, and carry and release
 * aren't called.
 */
const grip = {
  press: vi.fn(() => false),
  carry: vi.fn(),
  release: vi.fn(),
  panBegins: vi.fn(),
  tap: vi.fn(),
  ends: vi.fn(),
} satisfies Grip;

let camera: MapCamera;
let fingers: MapFingers;

beforeEach(() => {
  vi.clearAllMocks();
  // With this stage and map the least scale stays 0.5, as 750 / 4000 and 1334 / 4000 are smaller.
  // The middle of the map leaves room to pan on all sides, even at that scale.
  camera = new MapCamera(0.5, 2);
  camera.setStage(750, 1334);
  camera.setMap(4000, 4000);
  camera.lookAt(2000, 2000);
  fingers = new MapFingers(camera, grip);
});

/**
 * The time is the present one because MapFingers compares it with now() when a finger leaves.
 */
function touch(touchId: number, stageX: number, stageY: number): TouchEvent {
  return Object.assign(new TouchEvent(), { touchId, stageX, stageY, time: now() });
}

/** The point of the map below a place of the screen, in whole pixels. */
const below = (x: number, y: number) => [Math.round(camera.toMapX(x)), Math.round(camera.toMapY(y))];

test.each([0.5, 1, 2])('at a scale of %f the map follows a finger, but not beyond its edge', (scale) => {
  camera.zoomAt(scale);
  fingers.begin(touch(1, 300, 600));
  // Taken 10 pixels further on, since the slop isn't made up for: at 304 nothing moves yet, at 318
  // the map pans by 8 of the 18 pixels, and from then on it stays 10 behind the finger.
  const held = below(300 + SLOP, 600);
  for (let x = 304; x <= 500; x += 14) {
    fingers.move(touch(1, x, 600));
    fingers.follow(16);
  }
  fingers.move(touch(1, 500, 600));
  fingers.follow(16);
  expect(below(500, 600)).toEqual(held);
  fingers.move(touch(1, 90_000, 90_000));
  fingers.follow(16);
  expect(below(0, 0)).toEqual([0, 0]);
  expect([grip.panBegins.mock.calls.length, grip.tap.mock.calls.length]).toEqual([1, 0]);
});

test('both fingers of a pinch keep their points, and the one that stays goes on without a jump', () => {
  fingers.begin(touch(1, 200, 500));
  fingers.begin(touch(2, 400, 700));
  // The fingers' distance grows from about 283 to 424 pixels, so the scale becomes 1.5, while
  // their middle stays at 300, 600.
  const held = [below(200, 500), below(400, 700)];
  fingers.move(touch(1, 150, 450));
  fingers.move(touch(2, 450, 750));
  fingers.follow(16);
  expect([below(150, 450), below(450, 750)]).toEqual(held);
  fingers.end(touch(1, 150, 450));
  expect(grip.ends, 'one is left').not.toHaveBeenCalled();
  // The pinch has noted where the map followed each finger, so the remaining one starts with a way
  // of 0.
  fingers.follow(16);
  expect(below(450, 750)).toEqual(held[1]);
  fingers.end(touch(2, 450, 750));
  expect(grip.tap, 'a pinch is no tap').not.toHaveBeenCalled();
});

test('a finger that the system took away neither taps nor makes the next one pinch', () => {
  fingers.begin(touch(1, 200, 500));
  fingers.cancel(touch(1, 200, 500));
  expect(grip.ends, 'the rest of the screen is free again').toHaveBeenCalledOnce();
  fingers.begin(touch(2, 400, 700));
  fingers.move(touch(2, 460, 700));
  fingers.follow(16);
  expect([camera.scale, fingers.count]).toEqual([1, 1]);
  fingers.end(touch(2, 460, 700));
  expect(grip.tap).not.toHaveBeenCalled();
  // About 3 pixels of trembling is within the slop, so it's still a tap, told at the place where
  // the finger left.
  fingers.begin(touch(3, 300, 300));
  fingers.end(touch(3, 303, 301));
  expect(grip.tap).toHaveBeenCalledExactlyOnceWith(303, 301);
});

test('of two fingers one is taken away: the other one throws the map only as fast as it was', () => {
  fingers.begin(touch(1, 100, 500));
  fingers.begin(touch(2, 700, 500));
  // Dated 20 ms back: if this entry stayed in the trail, the step from 101 to 701 would count as
  // 30 pixels a millisecond. cancel() empties the trail, which leaves one entry, no span of time
  // and so no glide; the loop accepts that too.
  fingers.move(Object.assign(touch(1, 101, 500), { time: now() - 20 }));
  fingers.cancel(touch(1, 101, 500));
  fingers.move(touch(2, 701, 500));
  const glide = vi.spyOn(camera, 'glide');
  fingers.end(touch(2, 701, 500));
  for (const [speed] of glide.mock.calls) expect(Math.abs(speed)).toBeLessThan(1);
});
