import { expect, test } from 'vitest';
import { ArmType } from '#protocol/index';
import { forgetTables, useTables } from '../testing';
import { WarHallData } from './WarHallData';

test("a saved team goes by its largest troop's kind, and by infantry while it has none", () => {
  forgetTables();
  useTables({
    Arms: [
      { Id: 1, Type: ArmType.Cavalry },
      { Id: 2, Type: ArmType.Long },
    ],
  });
  const hall = new WarHallData();
  const plan = (CId: number, ...Plan: { CId: number; Num: number }[]) => ({
    CId,
    Idx: 0,
    Name: '',
    Info: { GodId: 0, Plan },
  });
  hall.updateTeamData({
    Arr: [plan(7, { CId: 1, Num: 30 }, { CId: 2, Num: 50 }, { CId: 1, Num: 50 }), plan(8)],
  });
  expect([7, 8, 9].map((id) => hall.getMainArmyType(id))).toEqual([
    ArmType.Long,
    ArmType.Infantry,
    ArmType.Infantry,
  ]);
});
