/*
 * Checks the plain calculations behind the city's windows: choice of speed-ups, cash for missing
 * resources, merging of troops and parts, and places for troops. Each gets small made-up data and
 * lookup functions in place of tables and player data, so no running game is needed. The numbers
 * are chosen to hit the edges: ties, rounding, empty input and too little room.
 */
import { expect, test } from 'vitest';
import { type MergeableTroops, previewParts, previewTroops } from './mergePreview';
import { shortfallOf } from './shortfall';
import { bestItem, countThatFits, type SpeedItem } from './speedItems';
import { planTakeOut } from './takeOut';

const MINUTE = 60;
const HOUR = 60 * MINUTE;

const item = (id: number, seconds: number, owned: number, universal = false): SpeedItem => ({
  id,
  seconds,
  owned,
  universal,
});

test('the longest speed-up that fits is offered, universal ones last', () => {
  const own = [item(1, 5 * MINUTE, 3), item(2, HOUR, 5), item(3, 8 * HOUR, 2)];
  // Eight hours are longer than 70 minutes, and an hour beats five minutes. Only one hour fits
  // whole, though five are owned.
  const best = bestItem(own, 70 * MINUTE);
  expect([best?.id, best && countThatFits(best, 70 * MINUTE, 9999)]).toEqual([2, 1]);
  const mixed = [item(7, HOUR, 9, true), item(8, HOUR, 1), item(9, HOUR, 1)];
  // All three last an hour. The universal one comes first in the list and is still passed over,
  // and of the two others the earlier one wins.
  expect(bestItem(mixed, 2 * HOUR)?.id).toBe(8);
  // An item of which none is owned doesn't count, so the universal one steps in.
  expect(bestItem([item(7, HOUR, 9, true), item(8, HOUR, 0)], 2 * HOUR)?.id).toBe(7);
  expect(bestItem(own, 4 * MINUTE)).toBeNull();
  // Twelve would fit into the hour and 20 are owned, so the limit of 7 decides.
  expect(countThatFits(item(1, 5 * MINUTE, 20), HOUR, 7)).toBe(7);
});

test('cash pays for what is missing, rounded up for each resource', () => {
  const owned = (id: number): number => ({ 1: 70, 2: 99, 3: 500 })[id] ?? 0;
  // Prices belong to the place in the list of costs, not to the item's id: the first cost has 50,
  // the second 10.
  const price = (...costs: [number, number][]) => shortfallOf(costs, [50, 10], owned);
  // 30 of 100 are missing at a price of 50, which makes 15; 1 of 100 at 10 would be 0.1 and is
  // rounded up to 1.
  expect(price([1, 100], [2, 100])).toEqual({ isEnough: false, cash: 15 + 1 });
  expect(price([3, 500])).toEqual({ isEnough: true, cash: 0 });
  // The third has no price: it must be earned.
  expect(price([3, 1], [3, 1], [4, 9])).toEqual({ isEnough: false, cash: 0 });
  expect(price()).toEqual({ isEnough: true, cash: 0 });
});

const [A, B, C] = [101, 102, 103];

/** A becomes B, B becomes C, C becomes nothing. */
const troops = (armyID: number, amount: number): MergeableTroops => ({
  armyID,
  amount,
  level: armyID - 100,
  nextArmyID: armyID === C ? 0 : armyID + 1,
  IsCanUpgrade: () => armyID !== C,
});

test.each([
  { ready: [troops(B, 1), troops(A, 5)], used: [[A, 4]], made: [[C, 1]] },
  { ready: [troops(A, 3)], used: [[A, 2]], made: [[B, 1]] },
  {
    ready: [troops(A, 6)],
    used: [[A, 6]],
    made: [
      [B, 1],
      [C, 1],
    ],
  },
  { ready: [troops(C, 9), troops(A, 1)], used: [], made: [] },
])('troops merge step by step: $used make $made', ({ ready, used, made }) => {
  // Kinds that aren't in `ready` start with an amount of 0. In the first case 5 A give 2 B; with
  // the one at hand that is 3 B, and 2 of them give 1 C. The made B are used first, so B appears
  // on neither side.
  expect(previewTroops(ready, (armyID) => troops(armyID, 0))).toEqual({ used, made });
});

test('parts merge chain by chain, made ones first', () => {
  const rules = [
    { cost: [A, 3], result: [B, 1] },
    { cost: [B, 3], result: [C, 1] },
  ] as const;
  const preview = (held: Record<number, number>) => previewParts(rules, (part) => held[part] ?? 0);
  const both = (a: number, b: number) => [
    [A, a],
    [B, b],
  ];
  // 6 of 7 A give 2 B, and with the one held that makes the 3 for a C: only 1 B of the player's
  // own is used.
  expect(preview({ [A]: 7, [B]: 1 })).toEqual({ used: both(6, 1), made: [[C, 1]] });
  // Here 1 B is made from 3 A, so 2 of the 3 held ones go into the C and one remains.
  expect(preview({ [A]: 3, [B]: 3 })).toEqual({ used: both(3, 2), made: [[C, 1]] });
  expect(preview({ [A]: 2 })).toEqual({ used: [], made: [] });
});

test('troops leave the drill ground as far as there is room', () => {
  const places = [1, 2, 3, 4, 5].map((X) => ({ X, Y: 0 }));
  // The higher kind is put in first on purpose: the plan must go by kind, not by the order of
  // choosing.
  const chosen = new Map([
    [205, 4],
    [101, 3],
  ]);
  // Seven want five places: all 3 of kind 101 are served first, 205 gets the remaining 2, and 2 of
  // its 4 are left over.
  expect(planTakeOut(chosen, places)).toEqual({ counts: { 101: 3, 205: 2 }, places, left: 2 });
});
