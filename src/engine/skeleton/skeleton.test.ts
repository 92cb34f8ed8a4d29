/*
 * Compares the bounds of a small skeleton with sums that can be done by hand. Each test builds its
 * own display, plays an action and moves the clock with stepFrame; play notes the time it starts
 * at, so what earlier tests stepped doesn't count. The bare import stands first because modules
 * run in the order of import.
 */
import '../stage/withoutPage';
import { Texture as PixiTexture, TextureSource } from 'pixi.js';
import { beforeAll, expect, test, vi } from 'vitest';
import {
  Container,
  type SkeletonDisplay,
  type SkeletonFile,
  skeletons,
  stepFrame,
  stopClock,
  Texture,
} from '../index';

/** A bar of 10 by 2 on a turning arm. */
const file: SkeletonFile = {
  parts: [
    { name: 'bar', parent: 'arm', picture: 'long', x: 20 },
    { name: 'arm', x: 100 },
  ],
  actions: {
    slide: {
      duration: 100,
      tracks: {
        arm: {
          x: [
            [0, 0],
            [100, 50],
          ],
        },
      },
    },
    1: {
      duration: 100,
      times: 2,
      tracks: {
        arm: {
          rotation: [
            [0, 0],
            [50, 90, 'hold'],
            [100, 0],
          ],
        },
      },
    },
    '1_1': {
      duration: 100,
      tracks: {
        bar: {
          scale: [
            [20, 1],
            [60, 3, 'swing'],
            [80, 1],
          ],
          picture: [
            [50, 'square'],
            [90, ''],
          ],
        },
      },
    },
  },
};

function build(): SkeletonDisplay {
  // Density 2 halves the pixels: long is seen as 10 by 2, square as 4 by 4.
  const frames = { long: { x: 0, y: 0, w: 20, h: 4 }, square: { x: 20, y: 0, w: 8, h: 8 } };
  const source = new TextureSource({ width: 32, height: 8 });
  skeletons.add('arm', file, { density: 2, frames }, new Texture(new PixiTexture({ source })));
  return skeletons.build('arm')!;
}

/** Left, top, width and height of what is seen. */
const seen = (display: SkeletonDisplay): number[] => {
  const { x, y, width, height } = display.measure();
  return [x, y, width, height].map((value) => Math.round(value * 100) / 100);
};

beforeAll(stopClock);

test('parts follow what they hang on, and an action changes them against the skeleton at rest', () => {
  const display = build();
  // The bar's middle is at 100 + 20 = 120, and half its width of 10 puts the left edge at 115.
  expect(seen(display)).toEqual([115, -1, 10, 2]);
  display.play('slide', 1);
  stepFrame(50);
  expect(seen(display)).toEqual([140, -1, 10, 2]);
  // Another action starts from rest again.
  display.play('1', 1);
  stepFrame(60);
  // At 60 ms the angle still holds the 90 degrees of the key at 50, so the bar's middle is 20
  // below the arm, at (100, 20), with width and height swapped.
  expect(seen(display)).toEqual([99, 15, 2, 10]);
  display.reset();
  expect(seen(display)).toEqual([115, -1, 10, 2]);
});

test('keys hold before the first and after the last, change in their own way, and switch pictures', () => {
  const display = build();
  display.play('1_1');
  // The steps add up to 10, 40, 55, 70 and 95 ms. Scale is 1 before the key at 20, 2 half-way to
  // 60, 1 + 2 * 35/40 = 2.75 at 55, and 2 half-way through the swing; the square, shown from 50
  // on, is thus 11 and then 8 wide.
  const sizes = [10, 30, 15, 15, 25].map((ms) => {
    stepFrame(ms);
    return seen(display).slice(2);
  });
  // The last is the drawing library's empty picture.
  expect(sizes).toEqual([
    [10, 2],
    [20, 4],
    [11, 11],
    [8, 8],
    [1, 1],
  ]);
});

test('an action ends after its number of times, at its last moment; an endless one never', () => {
  const display = build();
  const ended = vi.fn();
  display.onEnd(ended);
  const play = (action: string | undefined, times: number | undefined, ms: number): unknown[] => {
    ended.mockClear();
    display.play(action, times);
    for (let passed = 0; passed < ms; passed += 10) stepFrame(10);
    return [ended.mock.calls.length, display.isPlaying];
  };
  expect(play('slide', 1, 90)).toEqual([0, true]);
  expect(play('slide', 3, 290)).toEqual([0, true]);
  expect(play('slide', 3, 500)).toEqual([1, false]);
  // 115 + 50: the end poses the action at its full duration, where the remainder of 300 by 100
  // would be 0 and show the start.
  expect(seen(display)[0]).toBe(165);
  expect(play('slide', 0, 1000)).toEqual([0, true]);
  // As often as the file says.
  expect(play('slide', undefined, 1000)).toEqual([0, true]);
  expect(play('1', -1, 190)).toEqual([0, true]);
  expect(play('1', -1, 210)).toEqual([1, false]);
  display.timeScale = 2;
  // At double speed 60 ms count as 120, past the duration of 100.
  expect(play('1', 1, 60)).toEqual([1, false]);
  // Who waits for an action that the file lacks isn't left waiting.
  expect(play('none', 1, 10)).toEqual([1, false]);
});

test('the end may start the next action, and a stopped one stays where it is', () => {
  const display = build();
  // Playing is stopped before the callbacks run, so a play begun in one isn't undone.
  display.onEnd(() => display.play('slide', 0));
  display.play('1', 1);
  stepFrame(100);
  stepFrame(50);
  expect([display.isPlaying, seen(display)[0]]).toEqual([true, 140]);
  display.stop();
  stepFrame(20);
  expect([display.isPlaying, seen(display)[0]]).toEqual([false, 140]);
});

test('who is hidden stands still, and is where he would have come to when he is seen again', () => {
  const display = build();
  const page = new Container();
  page.addChild(display);
  display.play('slide', 0);
  page.visible = false;
  stepFrame(50);
  expect(seen(display)[0]).toBe(115);
  page.visible = true;
  stepFrame(20);
  // 50 ms hidden and 20 seen make 70: 115 + 35.
  expect(seen(display)[0]).toBe(150);
  display.stop();
});

test('what is removed can’t be built any more, but goes on where it is shown', () => {
  const display = build();
  // Only the entry by name goes; the display keeps its own reference to the data.
  skeletons.remove('arm');
  expect([skeletons.has('arm'), skeletons.build('arm')]).toEqual([false, null]);
  display.play('slide');
  stepFrame(50);
  expect(seen(display)[0]).toBe(140);
  display.stop();
});
