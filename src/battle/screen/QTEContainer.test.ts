/*
 * Plays the rings with a clock moved by hand, touching them after given waits. Each case expects a
 * single result and a container that has left the stage.
 */
import { beforeAll, expect, test } from 'vitest';
import { stage, stepFrame, stopClock } from '#engine/index';
import { tap } from '#kit/testing';
import { QTEContainer } from './QTEContainer';
import { QTECountDown } from './QTECountDown';

const LATE = 2001;

beforeAll(() => stopClock());

/** What comes of it; `waits`: ms before each ring is touched. */
async function play(waits: readonly number[]): Promise<boolean[]> {
  const results: boolean[] = [];
  const moment = stage.addChild(new QTEContainer((isHit) => results.push(isHit)));
  // Found by class among the children, in the order in which they light up.
  const rings = moment.children.filter((part) => part instanceof QTECountDown);
  for (const [place, wait] of waits.entries()) {
    stepFrame(wait);
    const ring = rings[place];
    if (ring) tap(ring.x, ring.y);
  }
  // Five more seconds let rings run out or the last movie end; a second result would show up in
  // the list.
  for (let i = 0; i < 5; i++) {
    stepFrame(1000);
    await Promise.resolve();
  }
  expect(moment.parent).toBeNull();
  return results;
}

test.each([
  ['each in time', [1500, 1500, 1500], [true]],
  ['the last too late', [100, 100, LATE], [false]],
  ['the second before it is shown', [0], [false]],
])('%s: the result comes once, and the rings go', async (_, waits, expected) => {
  expect(await play(waits)).toEqual(expected);
});
