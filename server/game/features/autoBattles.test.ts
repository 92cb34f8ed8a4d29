// Teams that fight on their own march out one time after the other, and no more often than ordered.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { ArmState } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { troopRow } from '../../../content/city/troops';
import { addUnit } from '../city/board';
import { playWith } from '../testing';
import * as autoBattles from './autoBattles';
import * as marches from './marches';
import * as world from './world';

/**
 * All eight units and the line-up below use this one row, so the four soldiers of the plan can be
 * found among them.
 */
const INFANTRY = troopRow(ArmType.Infantry, 6);
const QUARRY = 103;

// The clock must be faked before playWith runs, because the module starts its interval while its
// answers are built.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('the hunt goes on until it has had its battles, and not without a team', () => {
  const game = playWith([world, marches, autoBattles], { UserID: 100_001, Name: 'Mira', MonsterLv: 8 });
  const { user, player } = game;
  user.MainCity.List = {};
  for (let i = 0; i < 8; i++)
    addUnit(player, { Type: MapObjType.Arm, CId: INFANTRY, Pos: { X: i, Y: 0 }, ArmState: ArmState.Standby });
  // MNum of 2 ends the hunt after two marches.
  const orders = { TarCId: QUARRY, Hospital: 0, Fail: 1, MNum: 2, Strength: 0 } as const;
  // Refused, since no line-up has been handed in yet.
  expect(game.ask('C2S_AutoMonsterComSet', { Open: 1, Set: orders })['Ret']).toBe(0);

  game.ask('C2S_AutoMonsterComInfo', { Info: { Plan: [{ CId: INFANTRY, Num: 4, Hp: 0 }], GodId: 0 } });
  expect(game.ask('C2S_AutoMonsterComSet', { Open: 1, Set: orders })['Ret']).toBe(1);
  // Four seconds hold one look at three seconds but not the second at six, so one march is out.
  vi.advanceTimersByTime(4000);
  expect([user.AutoMonsterCom?.Set?.Num, Object.keys(user.WorldMap.Marches ?? {}).length]).toEqual([1, 1]);
  // Long enough for both marches to return, yet under the eight hours after which time alone would
  // end it.
  vi.advanceTimersByTime(3 * 3600 * 1000);
  expect([user.AutoMonsterCom?.Set?.Num, user.AutoMonsterCom?.Open, user.AutoMonsterCom?.MarchId]).toEqual([
    2,
    0,
    '',
  ]);
});
