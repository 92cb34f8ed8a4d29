// Which items are spent to reach a level.
import { expect, test, vi } from 'vitest';
import { App } from '#core/hub/App';
import type { ItemPair } from '#protocol/index';
import { itemsFor, reachable } from './spending';

/**
 * Each pair is an id and the experience that one piece gives, from small to large: `itemsFor`
 * relies on this order.
 */
const items: ItemPair[] = [
  [1, 300],
  [2, 1000],
  [3, 3000],
];
/**
 * The index is the level: 500 leads from level 1 to 2. The 0 at level 4 marks the end of the
 * table.
 */
const LEVELS = [0, 500, 800, 4800, 0];

// In the first case 1 + 500 + 800 = 1301 are needed. One item of 1000 and one of 300 leave 1,
// which a second small item covers.
test.each([
  [
    'a hero just passes into the level',
    false,
    [5, 1, 0],
    3,
    [
      [1, 2],
      [2, 1],
    ],
    3,
  ],
  [
    'a small item fills what the large ones leave',
    false,
    [1, 0, 2],
    4,
    [
      [1, 1],
      [3, 2],
    ],
    4,
  ],
  ['all are spent where they do not suffice', false, [2, 0, 0], 3, [[1, 2]], 2],
  ['a skill takes what fits into its bars', true, [0, 0, 3], 3, [[3, 2]], 4],
  ['a skill takes nothing that is too large', true, [0, 1, 0], 1, [], 2],
] as const)('%s', (_, fillsBar, owned, target, spent, best) => {
  // Ids start at 1 and the list of owned amounts at 0.
  vi.spyOn(App, 'U', 'get').mockReturnValue({ getTotalAmount: (id: number) => owned[id - 1] ?? 0 } as never);
  const neededAt = (level: number): number => LEVELS[level] ?? 0;
  const learner = { name: '', level: 1, exp: 0, cap: 4, items, neededAt, fillsBar };
  expect([itemsFor(learner, target), reachable(learner)]).toEqual([spent, best]);
});
