// How long battles last, and who wins them, with the troops that the game has: armies as they guard the city's areas.
import { beforeAll, expect, test } from 'vitest';
import { useTables } from '#data/testing';
import type { BattleArm, BattleInfoEx } from '#protocol/records/battle';
import { battleTables } from '../../../content/battle/monsters';
import { cityTables } from '../../../content/city/tables';
import { fight } from './testing';

/** Of the areas whose guards are fought, from the first to the last. */
const STRENGTHS = [3, 4, 7, 11, 14, 18, 22, 27, 32, 38];

beforeAll(() => {
  const { Arms, ArmAttr } = cityTables;
  useTables({ Arms, ArmAttr });
});

function guards(area: number, share = 1): BattleInfoEx {
  const arms = battleTables.Monster.find(({ Id }) => Id === area)?.Arms ?? [];
  const squad = ([CId, amount]: readonly number[]): BattleArm => ({
    ...{ CId: CId ?? 0, Type: Math.floor((CId ?? 0) / 1000) - 1, Hp: 0 },
    Num: Math.max(1, Math.round((amount ?? 0) * share)),
  });
  return { Info: { GodId: 0, Plan: arms.map(squad) } };
}

test.each(STRENGTHS)(
  'against the guards of area %i an even fight lasts while heroes act, a strong army wins soon, a weak one loses',
  (area) => {
    for (let luck = 1; luck <= 10; luck++) {
      const even = fight(guards(area), guards(area), luck * 7919);
      expect(even.seconds).toBeGreaterThanOrEqual(30);
      expect(even.seconds).toBeLessThanOrEqual(45);
      const strong = fight(guards(area, 2), guards(area), luck * 7919);
      expect([strong.isWon, strong.left > 0.6, strong.seconds < even.seconds - 5]).toEqual([
        true,
        true,
        true,
      ]);
      expect(fight(guards(area, 0.7), guards(area), luck * 7919).isWon).toBe(false);
    }
  },
);
