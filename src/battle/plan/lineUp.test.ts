import { beforeAll, expect, test } from 'vitest';
import { TroopOrder } from '#data/battle/FightData';
import { useTables } from '#data/testing';
import { ArmType } from '#protocol/records/battle';
import { FightNewArmyInfo } from './FightNewArmyInfo';
import { type Limits, type LineUp, lineUp, mostOf, toPlan, type Wish, withCount } from './lineUp';
import { planOf } from './pools';

const BEST = { best: TroopOrder.Level };

beforeAll(() => {
  useTables({
    Arms: [1, 2, 3, 4, 5, 6, 7].map((Id) => ({ Id, Level: Id, ArmAttrId: Id, Power: 10 * Id, Weight: 5 })),
    ArmAttr: [1, 2, 3, 4, 5, 6, 7].map((Id) => ({ Id, Speed: 20 - Id })),
  });
});

const poolOf = (counts: readonly number[]) => counts.map((count, i) => new FightNewArmyInfo(i + 1, count));

function made(counts: readonly number[], wish: Wish, limits: Limits, order = TroopOrder.Level): LineUp {
  return lineUp(poolOf(counts), wish, order, limits);
}

const plan = (troops: LineUp): Record<number, number> =>
  Object.fromEntries(toPlan(troops).map(({ CId, Num }) => [CId, Num]));

test('the best go first, no more than may go, and no more than six kinds', () => {
  expect(plan(made([50, 30, 10], BEST, { capacity: 60 }))).toEqual({ 3: 10, 2: 30, 1: 20 });
  const many = made([9, 9, 9, 9, 9, 9, 9], BEST, { capacity: 1000 });
  expect(plan(many)).toEqual({ 7: 9, 6: 9, 5: 9, 4: 9, 3: 9, 2: 9 });
  expect(mostOf(many, many.rows.at(-1)!)).toBe(0);
});

test('sorted by number, level or speed; those chosen stay chosen, as far as they are still there', () => {
  const ids = ({ rows }: LineUp): number[] => rows.map(({ info }) => info.armyCfgID);
  expect(ids(made([5, 9, 7], BEST, { capacity: 10 }, TroopOrder.Count))).toEqual([2, 3, 1]);
  const fastest = made([3, 3, 3], new Map([[3, 4]]), { capacity: 10 }, TroopOrder.Speed);
  expect([ids(fastest), plan(fastest)]).toEqual([[1, 2, 3], { 3: 3 }]);
  expect(plan(made([5, 9, 7], BEST, { capacity: 10 }, TroopOrder.Speed))).toEqual({ 3: 7, 2: 3 });
});

test('one more kind is chosen beside the others, as far as there is room', () => {
  const some = made([50, 30, 10], new Map([[1, 15]]), { capacity: 40 });
  const chosen = (count: number) => [...withCount(some, some.rows[1]!, count)];
  expect([chosen(20), chosen(30), chosen(0)]).toEqual([
    [
      [1, 15],
      [2, 20],
    ],
    [
      [1, 15],
      [2, 25],
    ],
    [[1, 15]],
  ]);
});

test('whoever has planned too many, as a hero has left, sends them home one by one', () => {
  const many = made(
    [50, 30, 10],
    new Map([
      [1, 40],
      [2, 20],
    ]),
    { capacity: 15 },
  );
  const [, hunters, recruits] = many.rows;
  const left = (row = hunters, count = 0) => Object.fromEntries(withCount(many, row!, count));
  expect([left(recruits, 39), left(hunters, 19), left(hunters, 21), left(hunters, 30)]).toEqual([
    { 1: 39, 2: 20 },
    { 1: 40, 2: 19 },
    { 1: 40, 2: 20 },
    { 1: 40, 2: 20 },
  ]);
  const alone = made([50], new Map([[1, 40]]), { capacity: 15 });
  expect([...withCount(alone, alone.rows[0]!, Number.POSITIVE_INFINITY)]).toEqual([[1, 15]]);
});

test('who was chosen before it was known how many may go comes as far as there is room', () => {
  const upTo = new Map([
    [1, 15],
    [2, 30],
    [3, 5],
  ]);
  expect(plan(made([50, 30, 10], { upTo }, { capacity: 20 }))).toEqual({ 1: 15, 2: 5 });
});

test.each([
  [250, 5, { 3: 10, 2: 30, 1: 10 }],
  [12, 5, { 3: 3 }],
  [0, 5, {}],
  [100, 0, {}],
])('for %i on a field of which each carries %i', (left, each, expected) => {
  const troops = made([50, 30, 10], BEST, { capacity: 100, harvest: { left, each: () => each } });
  expect(plan(troops)).toEqual(expected);
});

test('a team that fights on its own keeps soldiers who are out, but they don’t march; a team for later takes them', () => {
  const wish = new Map([[1, 40]]);
  const seen = (wanted: FightNewArmyInfo, chosen: Wish) => {
    const troops = lineUp([wanted, new FightNewArmyInfo(2, 50)], chosen, TroopOrder.Level, { capacity: 100 });
    return [plan(troops), troops.used, troops.isShort];
  };
  const hunters = new FightNewArmyInfo(1, 30, 40);
  expect([seen(hunters, wish), seen(hunters, BEST)]).toEqual([
    [{ 1: 40 }, 30, true],
    [{ 1: 30, 2: 50 }, 80, false],
  ]);
  const team = new FightNewArmyInfo(1, 30);
  expect(seen(team, wish)).toEqual([{ 1: 30 }, 30, false]);
  team.armyOut = 10;
  expect([seen(team, wish), seen(team, BEST)]).toEqual([
    [{ 1: 40 }, 40, false],
    [{ 1: 40, 2: 50 }, 90, false],
  ]);
});

test('a defence keeps its numbers; of guards those are left who live', () => {
  const Plan = [{ Arm: { CId: 1, Num: 9, Alive: 4 } }, { Arm: { CId: 2, Num: 5, Alive: 0 } }];
  const counts = (...how: ['Alive'?]) => planOf({ Plan }, ...how).Plan?.map(({ Num }) => Num);
  expect([counts(), counts('Alive')]).toEqual([[9, 5], [4]]);
});

test('on an expedition the best of a kind stand in for a team’s soldiers, in the same parts', () => {
  useTables({
    Arms: [1, 2, 3, 4].map((Id) => ({ Id, Type: Id % 2 === 0 ? ArmType.Cavalry : ArmType.Infantry })),
  });
  const offered = [new FightNewArmyInfo(3, 50), new FightNewArmyInfo(4, 50)];
  const team = new Map([
    [1, 20],
    [3, 10],
    [2, 40],
  ]);
  const sent = (capacity: number) =>
    plan(lineUp(offered, team, TroopOrder.Level, { capacity, isLent: true }));
  expect([sent(90), sent(35)]).toEqual([
    { 3: 30, 4: 40 },
    { 3: 15, 4: 20 },
  ]);
});
