import { expect, test } from 'vitest';
import { standApart } from './standApart';

const raised = (...places: [x: number, y: number][]): number[] => {
  const flags = places.map(([x, y]) => ({ x, y, lift: 0 }));
  const order = [...flags];
  for (let frame = 0; frame < 60; frame++) standApart(flags, 16);
  return order.map(({ lift }) => lift);
};

test('flags that would cover each other rise above the lowest one, and only those', () => {
  expect(raised([0, 100], [200, 100], [0, 200])).toEqual([0, 0, 0]);
  const [first = 0, second = 0, third = 0] = raised([0, 100], [20, 90], [40, 95]);
  const heights = [100 - first, 90 - second, 95 - third].sort((a, b) => b - a);
  expect(heights).toEqual([100, 68, 36]);
});

test('a flag rises bit by bit', () => {
  const flags = [
    { x: 0, y: 100, lift: 0 },
    { x: 0, y: 90, lift: 0 },
  ];
  standApart(flags, 16);
  expect(flags[1]?.lift).toBeGreaterThan(0);
  expect(flags[1]?.lift).toBeLessThan(5);
});
