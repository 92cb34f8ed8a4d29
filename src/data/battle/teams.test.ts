import { expect, test } from 'vitest';
import '../index';
import { App } from '#core/hub/App';
import { ArmType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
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

test('places for teams: the taken ones first; levels open them', () => {
  forgetTables();
  useTables({ SetTeam: [0, 1, 2, 3].map((Id) => ({ Id, MainLv: Id * 3, Vip: 0 })) });
  takeLogin(sampleUser({ MainLv: 5 }));
  const hall = App.P.getWarHall();
  const team = (CId: number) => ({ CId, Idx: 0, Name: 'First', Info: { GodId: 0 } });
  hall.updateTeamInfo(2, team(2));
  hall.updateTeamInfo(0, team(0));
  hall.updateTeamName(1, 'Nobody');
  hall.updateTeamName(2, 'Second');
  expect(hall.getTeamCfgData().map(({ cfgID, isLocked }) => [cfgID, isLocked])).toEqual([
    [0, true],
    [2, false],
    [1, true],
    [3, false],
  ]);
  expect([hall.getTeamInfoById(2)?.Name, hall.getAllCompleteTeams().length]).toEqual(['Second', 2]);
});
