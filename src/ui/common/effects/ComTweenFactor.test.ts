// How arrows fly.
import { expect, test } from 'vitest';
import type { Container } from '#engine/index';
import { ComTweenFactor } from './ComTweenFactor';

const arrow = (): Container => ({ x: 0, y: 0, rotation: 0 }) as Container;

test('a bow rises to either side and ends at its target, tip ahead', () => {
  for (const target of [100, -100]) {
    const flown = arrow();
    const mover = new ComTweenFactor();
    mover.upData(flown, target, 0, 1, true);
    expect(flown.rotation).toBe(target > 0 ? 90 : 270);
    mover.factor = 0.5;
    expect(flown.x).toBeCloseTo(target / 2 - Math.sign(target) * 7.32, 1);
    expect(flown.y).toBeCloseTo(-17.68, 1);
    mover.factor = 1;
    expect([flown.x, Math.round(flown.y)]).toEqual([target, 0]);
    mover.onDestroy();
  }
});
