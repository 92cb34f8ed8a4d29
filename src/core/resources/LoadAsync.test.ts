/*
 * Drives the loader's sweeps by moving a stopped clock in steps of 15 s, and checks which
 * resources are left. Losing the last reference releases nothing by itself; the next sweep does,
 * unless the name is pinned.
 */
import { beforeAll, expect, test } from 'vitest';
import { resources, stepFrame, stopClock } from '#engine/index';
import { LoadAsync } from './LoadAsync';

const SWEEP = 15_000;
const loader = LoadAsync.it();

beforeAll(() => {
  stopClock();
  stepFrame();
});

test('what nobody refers to any more goes at the next sweep, except what nearly every window shows', () => {
  for (const name of ['Castle_png', 'Shared_png', 'CommBg']) {
    resources.put(name, { name });
    loader.addResReference(name);
  }
  loader.addResReference('Shared_png');
  for (const name of ['Castle_png', 'Shared_png', 'CommBg']) loader.delResReference(name);
  const kept = (): unknown[] =>
    ['Castle_png', 'Shared_png', 'CommBg'].filter((name) => resources.get(name) !== null);
  loader.addResReference('Castle_png');
  stepFrame(SWEEP);
  expect(kept()).toEqual(['Castle_png', 'Shared_png', 'CommBg']);
  loader.delResReference('Castle_png');
  stepFrame(SWEEP);
  expect(kept()).toEqual(['Shared_png', 'CommBg']);
  expect(loader.delResReference('Castle_png')).toBe(false);
  // A sweep removes the count along with the resource, hence null; pinned names are skipped before
  // that and keep their 0.
  expect([loader.getResReference('Castle_png'), loader.getResReference('CommBg')]).toEqual([null, 0]);
});

test('what arrives after its last user has left goes, too', () => {
  resources.put('Late_png', null);
  loader.addResReference('Late_png');
  loader.delResReference('Late_png');
  // Nothing has arrived yet, so this sweep skips the name but keeps its count of 0 for the next.
  stepFrame(SWEEP);
  resources.put('Late_png', { name: 'Late_png' });
  stepFrame(SWEEP);
  expect(resources.get('Late_png')).toBeNull();
});
