import { beforeAll, expect, test, vi } from 'vitest';
import '#data/index';
import { Planning } from '#battle/plan/Planning';
import { planKinds } from '#battle/plan/planKinds';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { CMapData } from '#map/data/CMapData';
import { type GangMuster, MusterType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { CommonTip } from '#ui/common/CommonTip';
import { askForShield } from './marchChecks';
import './marchKinds';

const TOO_LATE = 20569;
const MINUTES = 60;

const rally = (seconds: number): GangMuster => ({
  Pos: { X: 9, Y: 9 },
  Obj: {
    ...{ Id: 'r1', LId: 'r1', LUid: 7, GangId: 1, State: MusterType.Muster, Pos: { X: 3, Y: 4 } },
    ...{ Num: 70, MNum: 100, XNum: 0, ETime: CGame.time.serverTime + seconds },
  },
});

beforeAll(() => {
  useTables({});
  takeLogin(sampleUser());
});

test('who joins a rally marches to its leader, fills up what is left, and is asked when he would come too late', () => {
  const sent = vi.spyOn(Net, 'sendMsg').mockImplementation(() => true);
  const lead = { heroes: [0, 0], beast: 0, power: 0, isAway: false };
  expect(planKinds[Kind.TYPE_35_GangBuildJoinGroup]).toBe(planKinds[Kind.Type_12_JoinArmyGroup]);
  const planning = new Planning(Kind.Type_12_JoinArmyGroup, rally(5 * MINUTES), null, lead);
  planning.askCapacity();
  expect(sent).toHaveBeenCalledWith('C2S_PlanNum', expect.objectContaining({ Pos: { X: 3, Y: 4 } }));
  expect(planning.room).toBe(30);
  planning.marchTime = 4 * MINUTES;
  expect(planning.doubts).toEqual([]);
  planning.marchTime = 6 * MINUTES;
  expect(planning.doubts).toEqual([TOO_LATE]);
  expect(planning.send(0, '', '')).toBe(true);
  expect(sent).toHaveBeenLastCalledWith('C2S_MusterJoin', expect.objectContaining({ Id: 'r1' }));
});

test('who is protected is asked before he attacks; nobody else is', () => {
  const isSafe = vi.spyOn(CMapData.it().selfInfo, 'IsInvincibleState');
  const question = vi.spyOn(CommonTip, 'showTip').mockReturnValue(null as never);
  const go = vi.fn();
  isSafe.mockReturnValue(false);
  askForShield(1, go);
  expect([question.mock.calls.length, go.mock.calls.length]).toEqual([0, 1]);
  isSafe.mockReturnValue(true);
  askForShield(1, go);
  expect([question.mock.calls.length, go.mock.calls.length]).toEqual([1, 1]);
  question.mock.calls[0]?.[0].onOk?.(false);
  expect(go).toHaveBeenCalledTimes(2);
});
