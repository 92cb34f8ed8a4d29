/*
 * Plays a finger dragging the map, frame by frame, and checks that WorldStream asks for land early
 * enough. The spies give the map a fixed size and write down each question instead of sending it;
 * travel() answers them after a given lag and adds up the time in which a corner of the view was
 * unknown. A last test makes sure that a jump, followed by standing still, asks for nothing.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { advance, stopClock } from '#engine/index';
import { mapFiles } from '../data/mapFiles';
import { MapMgr } from '../messages/MapMgr';
import { MapCamera } from '../view/MapCamera';
import { WorldStream } from './WorldStream';

/** Tiles to each side that a server tells of, and those that can be seen. */
const TOLD = { x: 15, y: 64 };
const SEEN = { x: 4, y: 24 };
const TILE = { width: 120, height: 60 };
const FRAME = 20;
/** ms until the first drag is under way. */
const LEAD = 400;

const asked: { x: number; y: number; at: number }[] = [];
/**
 * The test's own clock: it must move in step with the engine's, which the stream reads through
 * now().
 */
let time = 0;

beforeEach(() => {
  stopClock();
  asked.length = 0;
  time = 0;
  vi.spyOn(mapFiles, 'land', 'get').mockReturnValue({
    mapRow: 500,
    mapCol: 1000,
    tileWidth: TILE.width,
    tileHeight: TILE.height,
  } as never);
  vi.spyOn(MapMgr.it(), 'sendWorldMapRefresh').mockImplementation((x, y) => {
    asked.push({ x, y, at: time });
  });
});

function makeCamera(): MapCamera {
  const camera = new MapCamera(1, 1);
  camera.setStage(750, 1334);
  // A thousand rows, each half a tile below the last, are 500 tiles high.
  camera.setMap(500 * TILE.width, 500 * TILE.height);
  return camera;
}

const tileOf = (camera: MapCamera) => ({
  x: Math.floor(camera.x / TILE.width),
  y: Math.floor((camera.y / TILE.height) * 2),
});

/** Drags again and again with pauses; tells for how long tiles in sight weren't known, once a first answer was there. */
function travel(lag: number, speed: { x: number; y: number }, drags: number): number {
  const camera = makeCamera();
  camera.lookAt(200 * TILE.width, 200 * TILE.height);
  const stream = new WorldStream();
  const known = [{ x: 200, y: 400 }];
  stream.begin({ x: 200, y: 400 });
  let blind = 0;
  for (let passed = 0; passed < drags * 1000; passed += FRAME) {
    // The finger rests 300 ms of each second. That's shorter than the pause after which the stream
    // takes the view for resting, so it goes on looking ahead between drags.
    const isDragging = passed % 1000 < 700;
    if (isDragging) camera.lookAt(camera.x + speed.x * FRAME, camera.y + speed.y * FRAME);
    for (const place of asked) {
      // Lags have to be multiples of FRAME, or the moment is never hit and no answer comes.
      if (place.at + lag !== time) continue;
      known.push(place);
      stream.hear(place);
    }
    const tile = tileOf(camera);
    stream.follow(tile, camera);
    const corners = [-1, 1].flatMap((side) => [-1, 1].map((end) => [side, end] as const));
    // Each corner may be covered by a different answer; no single one has to hold the whole view.
    const isKnown = corners.every(([side, end]) =>
      known.some(
        ({ x, y }) =>
          Math.abs(tile.x + side * SEEN.x - x) <= TOLD.x && Math.abs(tile.y + end * SEEN.y - y) <= TOLD.y,
      ),
    );
    if (!isKnown && time > lag + LEAD) blind += FRAME;
    advance(FRAME);
    time += FRAME;
  }
  return blind;
}

test.each([
  ['a quick line', 100, { x: 1, y: 0.6 }],
  ['a slow line', 2000, { x: 0.6, y: 0.6 }],
  ['a slow line and a hasty finger', 2000, { x: 1, y: 0 }],
  ['down, on a slow line', 2000, { x: 0, y: 1 }],
])('the land is known before it’s seen: %s', (_, lag, speed) => {
  // Fifteen drags of 700 px are 10500 px, about 88 columns or 350 rows, so the journey ends well
  // before the map does.
  expect(travel(lag, speed, 15)).toBe(0);
});

test('who jumps elsewhere has the land there already, and asks for no more of it', () => {
  const camera = makeCamera();
  const stream = new WorldStream();
  for (const column of [200, 30]) {
    camera.lookAt(column * TILE.width, 200 * TILE.height);
    stream.begin(tileOf(camera));
    // Without this the leap would be measured as speed, and the stream would ask for land up to 14
    // columns further on.
    stream.jump(camera);
    for (let passed = 0; passed < 2000; passed += FRAME) {
      advance(FRAME);
      stream.follow(tileOf(camera), camera);
    }
  }
  expect(asked).toEqual([]);
});
