import { beforeAll, expect, test } from 'vitest';
import '#data/index';
import { FightData } from '#data/battle/FightData';
import { useTables } from '#data/testing';
import { openCity, unit } from '#map/data/testing';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { Odds } from './estimate';
import { Planning } from './Planning';
import { planKinds } from './planKinds';

const SOLDIERS = 2001;
const RECRUITS = 1001;

beforeAll(() => {
  openCity(Array.from({ length: 9 }, (_, i) => unit(`a${i}`, SOLDIERS, [4 + i, 12])));
  useTables({ ArmAttr: [{ Id: SOLDIERS }] });
});

test('who fills the plan before it is known how many can go sends as many as can, unless he chooses otherwise', () => {
  const lead = { heroes: [0, 0], beast: 0, power: 0, isAway: false };
  const planning = new Planning(Kind.Type_8_WorldBattlePlayerCity, '', null, lead);
  const answer = (capacity: number): number => {
    FightData.it().setPlanNumArr(capacity);
    planning.offer();
    return planning.troops.used;
  };
  answer(8);
  planning.fill();
  expect(answer(5)).toBe(5);
  expect(answer(7)).toBe(7);
  const [row] = planning.troops.rows;
  if (row) planning.choose(row, 2);
  expect(answer(9)).toBe(2);
});

test('few good soldiers aren’t taken for weaker than many bad ones', () => {
  useTables({
    Arms: [
      { Id: RECRUITS, Power: 10 },
      { Id: SOLDIERS, Power: 100 },
    ],
  });
  planKinds[Kind.Type_5_WorldMonster] = { title: 0, enemies: () => [[RECRUITS, 40]], send: () => false };
  const lead = { heroes: [0, 0], beast: 0, power: 0, isAway: false };
  const planning = new Planning(Kind.Type_5_WorldMonster, '', null, lead);
  FightData.it().setPlanNumArr(9);
  planning.offer();
  planning.fill();
  expect(planning.odds).toBe(Odds.Good);
});
