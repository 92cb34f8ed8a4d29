// What windows say of a slot and of what it adds to its piece.
import { expect, test, vi } from 'vitest';
import '#data/index';
import { LMgr } from '#core/language/LMgr';
import { useTables } from '#data/testing';
import { slotStep, starsOf, textsOf } from './worth';

test('five steps make a grade: four stars are lit one after the other, then the next colour begins', () => {
  // For 7, the remainder by five lights 2 stars, and one full grade before it makes their colour
  // 2. Multiples of five light none.
  expect([0, 1, 4, 5, 7, 10].map(starsOf)).toEqual([
    [0, 0, 0, 0],
    [1, 0, 0, 0],
    [1, 1, 1, 1],
    [0, 0, 0, 0],
    [2, 2, 0, 0],
    [0, 0, 0, 0],
  ]);
});

test('a slot adds its share of the piece’s own value, in whole numbers', () => {
  // Stands in for the text lookup, so `extension` is the bare value and no language table is
  // needed.
  vi.spyOn(LMgr, 'Targs').mockImplementation((_, value) => String(value));
  useTables({ EquipAttr: [{ Id: 1, AttrName: 'BAtt', Type: 1, Quality: 1 }] } as never);
  const added = (Val: number, bonus: number) => {
    const { value, extension } = textsOf({ CId: 1, Val }, bonus) ?? {};
    return [value, extension];
  };
  // A bonus of 1000 ten-thousandths of 1000 adds 100: the total of 1100 reads as 11%, the added
  // part as 1%.
  expect(added(1000, 1000)).toEqual(['+11%', '1%']);
  // In fractions the first would be 1.15.
  expect(added(100, 1600)).toEqual(['+1.16%', '0.16%']);
  expect(added(140, 0)).toEqual(['+1.4%', '']);
});

test('the first star begins at nothing; at the end there is no next', () => {
  // Only rows 1 and 2 exist, so a step from 2 finds no next row and has neither value nor costs.
  const EquipStar = [3, 5].map((AttrAdd, i) => ({ Id: i + 1, AttrAdd, Cost: `[[7,${i + 1}]]`, Odds: 100 }));
  useTables({ EquipStar });
  const steps = [0, 1, 2].map((reached) => slotStep('EquipStar', reached));
  expect(steps.map(({ now, next, costs }) => [now, next, costs])).toEqual([
    [0, 3, [[7, 2]]],
    [3, 5, [[7, 2]]],
    [5, 0, []],
  ]);
});
