import { afterEach, expect, test, vi } from 'vitest';
import { capabilities, stage } from '../index';
import { layOut, type ScaleMode, toStage } from './layout';
import { makePacer } from './pace';

afterEach(() => {
  vi.unstubAllGlobals();
  stage.offAll();
  stage.orientation = 'auto';
  stage.scaleMode = 'showAll';
  stage.setWindowSize(750, 1334);
});

const CONTENT = { width: 750, height: 1334 };

test.each<
  [mode: ScaleMode, width: number, height: number, turned: boolean, stage: number[], corner: number[]]
>([
  ['showAll', 1500, 1334, false, [750, 1334], [375, 0]],
  ['showAll', 375, 1334, false, [750, 1334], [0, 333.5]],
  ['fixedWidth', 375, 750, false, [750, 1500], [0, 0]],
  ['fixedHeight', 1000, 667, false, [2000, 1334], [0, 0]],
  ['fixedWidth', 750, 375, true, [750, 1500], [750, 0]],
  ['showAll', 1334, 1500, true, [750, 1334], [1334, 375]],
])('%s in a window of %i × %i, turned: %s', (mode, width, height, turned, size, corner) => {
  const layout = layOut(mode, { width, height }, CONTENT, turned);
  expect([layout.stageWidth, layout.stageHeight]).toEqual(size);
  expect([layout.left, layout.top]).toEqual(corner);
  // The middle of the window shows the middle of the stage.
  const middle = toStage(layout, width / 2, height / 2);
  expect([middle.x, middle.y]).toEqual(size.map((side) => side / 2));
});

test('the scale mode may change in a resize handler: the new size reads right in the same call', () => {
  const seen: number[][] = [];
  stage.onResize(() => {
    stage.scaleMode = 'fixedWidth';
    seen.push([stage.stageWidth, stage.stageHeight]);
  });
  stage.setWindowSize(375, 750);
  expect(seen).toEqual([
    [750, 1500],
    [750, 1500],
  ]);
});

test('handlers that never agree on a scale mode come to an end', () => {
  let calls = 0;
  stage.onResize(() => {
    calls++;
    stage.scaleMode = stage.scaleMode === 'fixedWidth' ? 'fixedHeight' : 'fixedWidth';
  });
  stage.setWindowSize(400, 900);
  expect(calls).toBeLessThan(10);
});

test('a portrait game turns with a phone that lies on its side', () => {
  stage.scaleMode = 'fixedWidth';
  stage.setWindowSize(1334, 750);
  expect(stage.stageHeight).toBeLessThan(750);
  vi.stubGlobal('innerWidth', 1334);
  vi.stubGlobal('innerHeight', 750);
  stage.orientation = 'portrait';
  expect([stage.stageWidth, stage.stageHeight]).toEqual([750, 1334]);
  expect(capabilities.windowRatio).toBe(750 / 1334);
});

test.each([
  [60, 60, 60],
  [60, 30, 30],
  [120, 60, 60],
  [120, 30, 30],
  [144, 60, 60],
  [59.94, 60, 60],
  [50, 60, 50],
])('a display of %d Hz at frame rate %i gives %i frames a second', (hertz, frameRate, expected) => {
  const isOurs = makePacer();
  let frames = 0;
  for (let i = 0; i < hertz * 10; i++) {
    const jitter = (i * 7919) % 3;
    if (isOurs(1000 + (i * 1000) / hertz + jitter, frameRate)) frames++;
  }
  expect(Math.round(frames / 10)).toBe(expected);
});
