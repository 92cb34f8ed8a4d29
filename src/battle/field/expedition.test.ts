// Who comes along the expedition with soldiers and heroes of his time wins; who stops growing is stopped.
import { beforeAll, expect, test } from 'vitest';
import { useTables } from '#data/testing';
import type { AttributeConf, BattleInfoEx } from '#protocol/records/battle';
import { cityTables } from '../../../content/city/tables';
import { troopRow } from '../../../content/city/troops';
import { armyOf, SOLDIERS, STAGES, STAGES_A_LEVEL } from '../../../content/progress/expedition';
import { weaponsAt } from '../../../content/progress/research';
import { battle } from '../../../server/game/battle/testing';
import { researchGains } from '../../../server/game/city/research';

beforeAll(() => {
  const { Arms, ArmAttr } = cityTables;
  useTables({ Arms, ArmAttr });
});

/** With weapons researched as far as the place is. */
const army = (
  checkpoint: number,
  rows: readonly (readonly [row: number, amount: number])[],
): BattleInfoEx => ({
  Attr: researchGains(weaponsAt(Math.ceil(checkpoint / STAGES)).flat()) as AttributeConf,
  Info: {
    GodId: 0,
    Plan: rows.map(([CId, Num]) => ({ CId, Num, Hp: 0, Type: Math.floor(CId / 1000) - 1 })),
  },
});

/** Three kinds of soldiers under two heroes, whose levels grow from 4 to 90 on the way. */
const playersArmy = (checkpoint: number, level: number): BattleInfoEx => {
  const each = Math.floor((120 + 4 * (4 + (86 * checkpoint) / 300)) / 3);
  return army(
    checkpoint,
    [0, 1, 2].map((kind) => [troopRow(kind, level), each]),
  );
};

test.each(SOLDIERS.map((level, i) => [level, i] as const))(
  'soldiers of level %i carry the player as far as they should',
  (level, i) => {
    const [first, last] = [1 + i * STAGES_A_LEVEL, (i + 1) * STAGES_A_LEVEL].map(Math.round) as [
      number,
      number,
    ];
    for (const luck of [7919, 15_838]) {
      const wins = (checkpoint: number, soldiers: number) =>
        battle(playersArmy(checkpoint, soldiers), army(checkpoint, armyOf(checkpoint)), luck).isWon;
      expect([wins(first, level), wins(last, level)]).toEqual([true, true]);
      if (i > 0) expect([wins(first, level - 1), wins(last, level - 1)]).toEqual([true, false]);
    }
  },
);
