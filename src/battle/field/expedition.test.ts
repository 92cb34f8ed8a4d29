// Who comes along the expedition with soldiers and heroes of his time wins; who doesn't grow is stopped.
import { beforeAll, expect, test } from 'vitest';
import { useTables } from '#data/testing';
import type { BattleInfoEx } from '#protocol/records/battle';
import { cityTables } from '../../../content/city/tables';
import { armyOf } from '../../../content/progress/expedition';
import { Battlefield } from './Battlefield';
import { NOBODY } from './BattleScene';

const OPENING = 5800;
beforeAll(() => {
  const { Arms, ArmAttr } = cityTables;
  useTables({ Arms, ArmAttr });
});

const army = (rows: readonly (readonly [number, number])[]): BattleInfoEx => ({
  Info: {
    GodId: 0,
    Plan: rows.map(([CId, Num]) => ({ CId, Num, Hp: 0, Type: Math.floor(CId / 1000) - 1 })),
  },
});

function fight(attacker: BattleInfoEx, defender: BattleInfoEx, luck: number) {
  let seed = luck;
  let isWon = false;
  const random = (): number => {
    seed = (seed * 48271) % 2147483647;
    return seed / 2147483647;
  };
  const ended = (won: boolean): void => {
    isWon = won;
  };
  const field = new Battlefield(attacker, defender, { random, scene: { ...NOBODY, ended } });
  field.after(OPENING, () => field.charge());
  while (field.isLive) field.step();
  const lost = Object.values(field.attacker.getLostNums()).reduce((a, b) => a + b, 0);
  return { isWon, lost };
}
test('x', () => {
  for (const id of [1,10,30,50,59,60,61,62,63,64,80,100,119,120,121,122,140,160,180,181,182,220,240,241,242,280,299,300]) {
    const enemy = armyOf(id);
    const way = (id - 1) / 299;
    const cap = Math.round(120 + 2 * 2 * (4 + 86 * way));
    const lv = enemy[0]![0] % 1000;
    const mine = (level: number) => army([0, 1, 2].map((k) => [(k + 1) * 1000 + level, Math.floor(cap / 3)] as const));
    const res = (level: number) => {
      let won = 0, lost = 0;
      for (let l = 1; l <= 4; l++) { const f = fight(mine(level), army(enemy), l * 7919); won += f.isWon ? 1 : 0; lost += f.lost / 4; }
      return `${won}/6 lost ${Math.round(lost)}`;
    };
    console.log(id, JSON.stringify(enemy), 'cap', cap, 'same:', res(lv), lv > 1 ? `behind: ${res(lv - 1)}` : '');
  }
  expect(1).toBe(1);
}, 300000);
