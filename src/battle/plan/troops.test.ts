import { beforeAll, expect, test } from 'vitest';
import { TroopOrder } from '#data/battle/FightData';
import { useTables } from '#data/testing';
import { ArmType } from '#protocol/records/battle';
import { FightNewArmyInfo } from './FightNewArmyInfo';
import { planOf, standIns } from './offers';
import { Troops } from './Troops';

const NOBODY = new Map<number, number>();

beforeAll(() => {
  useTables({
    Arms: [1, 2, 3, 4, 5, 6, 7].map((Id) => ({ Id, Level: Id, ArmAttrId: Id, Power: 10 * Id, Weight: 5 })),
    ArmAttr: [1, 2, 3, 4, 5, 6, 7].map((Id) => ({ Id, Speed: 20 - Id })),
  });
});

function troops(counts: readonly number[], capacity: number, order = TroopOrder.Level): Troops {
  const made = new Troops();
  made.capacity = capacity;
  made.offer(
    counts.map((count, i) => new FightNewArmyInfo(i + 1, count)),
    order,
    NOBODY,
  );
  return made;
}

const plan = (made: Troops): Record<number, number> =>
  Object.fromEntries(made.toPlan().map(({ CId, Num }) => [CId, Num]));

test('the best go first, no more than may go, and no more than six kinds', () => {
  const few = troops([50, 30, 10], 60);
  few.fill();
  expect(plan(few)).toEqual({ 3: 10, 2: 30, 1: 20 });
  const many = troops([9, 9, 9, 9, 9, 9, 9], 1000);
  many.fill();
  expect(plan(many)).toEqual({ 7: 9, 6: 9, 5: 9, 4: 9, 3: 9, 2: 9 });
  expect(many.mostOf(many.rows.at(-1)!)).toBe(0);
});

test('sorted by number, level or speed; those chosen stay chosen', () => {
  const ids = (made: Troops): number[] => made.rows.map(({ info }) => info.armyCfgID);
  expect(ids(troops([5, 9, 7], 10, TroopOrder.Count))).toEqual([2, 3, 1]);
  const made = troops([5, 9, 7], 10);
  made.choose(made.rows[0]!, 4);
  made.offer(
    [1, 2, 3].map((id) => new FightNewArmyInfo(id, 3)),
    TroopOrder.Speed,
    NOBODY,
  );
  expect(ids(made)).toEqual([1, 2, 3]);
  expect(plan(made)).toEqual({ 3: 3 });
});

test.each([
  [250, 5, { 3: 10, 2: 30, 1: 10 }],
  [12, 5, { 3: 3 }],
  [0, 5, {}],
  [100, 0, {}],
])('for %i on a field of which each carries %i', (left, each, expected) => {
  const made = troops([50, 30, 10], 100);
  made.fillToCarry(left, () => each);
  expect(plan(made)).toEqual(expected);
});

test('a team that fights on its own keeps soldiers who are out; a march takes only those who are here', () => {
  const made = new Troops();
  made.capacity = 100;
  const wanted = new Map([[1, 40]]);
  made.offer([new FightNewArmyInfo(1, 30, 40), new FightNewArmyInfo(2, 50)], TroopOrder.Level, wanted);
  expect([plan(made), made.used, made.isShort]).toEqual([{ 1: 40 }, 30, true]);
  made.fill();
  expect([plan(made), made.isShort]).toEqual([{ 1: 30, 2: 50 }, false]);
  const march = new Troops();
  march.offer([new FightNewArmyInfo(1, 30)], TroopOrder.Level, wanted);
  expect([plan(march), march.isShort]).toEqual([{ 1: 30 }, false]);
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
  const team = [
    [1, 20],
    [3, 10],
    [2, 40],
  ] as const;
  const sent = (room: number) => [...standIns(offered, new Map(team), room)];
  expect([sent(90), sent(35)]).toEqual([
    [
      [3, 30],
      [4, 40],
    ],
    [
      [3, 15],
      [4, 20],
    ],
  ]);
});
