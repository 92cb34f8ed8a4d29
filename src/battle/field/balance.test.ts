// How long battles last, and who wins them, with the troops that the game has: armies as they guard the city's areas.
import { beforeAll, expect, test } from 'vitest';
import { useTables } from '#data/testing';
import { ArmType, type BattleArm, type BattleInfoEx } from '#protocol/records/battle';
import { battleTables } from '../../../content/battle/monsters';
import { cityTables } from '../../../content/city/tables';
import { troopRow } from '../../../content/city/troops';
import { battle } from '../../../server/game/battle/testing';
import { fight } from './testing';

/** Of the areas whose guards are fought, from the first to the last. */
const STRENGTHS = [3, 4, 7, 11, 14, 18, 22, 27, 32, 38];
const LUCKS = 6;
const [Infantry, Cavalry, Long] = [ArmType.Infantry, ArmType.Cavalry, ArmType.Long];

beforeAll(() => {
  const { Arms, ArmAttr } = cityTables;
  useTables({ Arms, ArmAttr });
});

const armsOf = (area: number): [row: number, amount: number][] =>
  battleTables.Monster.find(({ Id }) => Id === area)?.Arms ?? [];

const army = (arms: readonly (readonly [row: number, amount: number])[]): BattleInfoEx => ({
  Info: {
    GodId: 0,
    Plan: arms.map(([CId, Num]): BattleArm => ({ CId, Num, Type: Math.floor(CId / 1000) - 1, Hp: 0 })),
  },
});

const guards = (area: number, share = 1): BattleInfoEx =>
  army(armsOf(area).map(([row, amount]) => [row, Math.max(1, Math.round(amount * share))]));

/** What is left of the one side, less what is left of the other: each begins as often. */
function lead(one: BattleInfoEx, other: BattleInfoEx, how: typeof fight): number {
  let sum = 0;
  for (let luck = 1; luck <= LUCKS; luck++) {
    const [there, back] = [how(one, other, luck * 7919), how(other, one, luck * 7919)];
    sum += there.left - there.theirs + back.theirs - back.left;
  }
  return sum / (2 * LUCKS);
}

test.each(STRENGTHS)(
  'against the guards of area %i an even fight lasts while heroes act, a strong army wins soon, a weak one loses',
  (area) => {
    let seconds = 0;
    for (let luck = 1; luck <= LUCKS; luck++) {
      const even = battle(guards(area), guards(area), luck * 7919);
      seconds += even.seconds / LUCKS;
      const strong = battle(guards(area, 2), guards(area), luck * 7919);
      expect([strong.isWon, strong.left > 0.6, strong.seconds < even.seconds - 5]).toEqual([
        true,
        true,
        true,
      ]);
      expect(battle(guards(area, 0.7), guards(area), luck * 7919).isWon).toBe(false);
    }
    expect(seconds).toBeGreaterThanOrEqual(30);
    expect(seconds).toBeLessThanOrEqual(45);
  },
);

test.each([1, 3, 5, 8])('as many soldiers of any two kinds are equals on level %i', (level) => {
  const of = (kind: ArmType) => army([[troopRow(kind, level), 8 * level]]);
  const pairs = [
    [Infantry, Cavalry],
    [Cavalry, Long],
    [Long, Infantry],
  ] as const;
  for (const [one, other] of pairs) expect(Math.abs(lead(of(one), of(other), fight))).toBeLessThan(0.1);
});

test.each([9, 18, 27])('against the guards of area %i a mixed army does as well as one of a kind', (area) => {
  const [[row, amount] = [0, 0]] = armsOf(area);
  const [level, many] = [row % 1000, 2 * amount];
  const mixed = army([0, 1, 2].map((kind) => [troopRow(kind, level), Math.round(many / 3)]));
  const ofKinds = [0, 1, 2].map((kind) => lead(army([[troopRow(kind, level), many]]), guards(area), battle));
  expect(lead(mixed, guards(area), battle)).toBeGreaterThan(Math.max(...ofKinds) - 0.1);
});

test('where all guards are of one kind, those who beat them do best', () => {
  const archers = armsOf(8);
  const [, riders, beaters] = [Long, Cavalry, Infantry].map((kind) =>
    lead(army(archers.map(([row, amount]) => [troopRow(kind, row % 1000), amount])), guards(8), battle),
  );
  expect(archers.every(([row]) => Math.floor(row / 1000) - 1 === Long)).toBe(true);
  expect(beaters).toBeGreaterThan(0.2);
  expect(riders).toBeLessThan(-0.2);
});
