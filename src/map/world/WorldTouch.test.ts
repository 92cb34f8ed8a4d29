// What fingers do on the world while a lesson holds it.
import { expect, test, vi } from 'vitest';
import { TouchEvent } from '#engine/index';
import { tutorial } from '../data/tutorial';
import { MapCamera } from '../view/MapCamera';
import { MapFingers } from '../view/MapFingers';
import { WorldTouch } from './WorldTouch';

test.each([
  [true, 1],
  [false, 0],
])('when dragging is allowed (%s) the map follows a finger; a tap is one in any case', (allowed, pans) => {
  // `press` reads `allowsDrag` once per touch. While it's true and `hold` says false, `press`
  // returns false and the finger pans the map; while it's false, `press` returns true and the
  // finger is held from the map.
  vi.spyOn(tutorial, 'allowsDrag', 'get').mockReturnValue(allowed);
  const placement = { takesTaps: false, hold: () => false, carry: vi.fn(), drop: vi.fn() };
  const tools = { placement, probe: { IsTouch: () => false }, tap: vi.fn() };
  const selection = { tap: () => false, clear: () => false };
  const touch = new WorldTouch({ unitAt: () => null } as never, selection as never, tools as never);
  const camera = new MapCamera(0.5, 2);
  const pan = vi.spyOn(camera, 'pan');
  const fingers = new MapFingers(camera, touch);
  const at = (stageX: number) => Object.assign(new TouchEvent(), { touchId: 1, stageX, stageY: 600 });

  fingers.begin(at(300));
  fingers.move(at(400));
  fingers.end(at(400));
  expect([pan.mock.calls.length, tools.tap.mock.calls.length]).toEqual([pans, 0]);
  fingers.begin(at(300));
  // One unit of movement still passes for a tap. With no unit at the spot and nothing for the
  // selection to tap or clear, `WorldTouch.tap` falls through to its last branch, `tools.tap`.
  fingers.end(at(301));
  expect(tools.tap).toHaveBeenCalledTimes(1);
});
