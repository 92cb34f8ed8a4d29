import { beforeAll, expect, test, vi } from 'vitest';
import '#data/index';
import { Planning } from '#battle/plan/Planning';
import { planKinds } from '#battle/plan/planKinds';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { openLine } from '#core/net/testing';
import { EmperorData } from '#data/emperor/EmperorData';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { stepFrame } from '#engine/index';
import { CMapData } from '#map/data/CMapData';
import { worldObjects } from '#map/data/worldObjects';
import { type GangMuster, MapObjType, MusterType } from '#protocol/index';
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
    Id: 'r1',
    LId: 'r1',
    LUid: 7,
    GangId: 1,
    State: MusterType.Muster,
    Pos: { X: 9, Y: 9 },
    LPos: { X: 3, Y: 4 },
    Num: 70,
    MNum: 100,
    XNum: 0,
    ETime: CGame.time.serverTime + seconds,
  },
});

useWindows();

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
  askForShield(10105, go);
  expect([question.mock.calls.length, go.mock.calls.length]).toEqual([0, 1]);
  isSafe.mockReturnValue(true);
  askForShield(10105, go);
  expect([question.mock.calls.length, go.mock.calls.length]).toEqual([1, 1]);
  question.mock.calls[0]?.[0].onOk?.(false);
  expect(go).toHaveBeenCalledTimes(2);
});

test('troops leave for a building that allies fight for, wherever it stands', () => {
  vi.spyOn(EmperorData.it(), 'isFightState').mockReturnValue(true);
  const ask = vi.spyOn(Net, 'ask').mockReturnValue(true);
  const far = { objId: 'unseen', xTile: 5, yTile: 6 } as never;
  expect(
    planKinds[Kind.TYPE_33_GangBuildBattle]?.send({ info: { GodId: 0 } } as never, far, null as never),
  ).toBe(true);
  expect(ask).toHaveBeenCalledWith('C2S_WMGangBuild', expect.objectContaining({ Pos: { X: 5, Y: 6 } }));
});

test.each([
  [Kind.TYPE_33_GangBuildBattle, { type: MapObjType.GangLand }, null, 21232],
  [Kind.TYPE_33_GangBuildBattle, { type: MapObjType.GangPagoda }, null, 21233],
  [Kind.TYPE_33_GangBuildBattle, { type: MapObjType.GangIron }, null, 20912],
  [Kind.Type_11_StartArmyGroup, 'treasure', { timeIndex: 0, otherData: 0 }, 53154],
  [Kind.Type_11_StartArmyGroup, 'treasure', { timeIndex: 0, otherData: 1 }, 20910],
])('the window says what troops go for: kind %i to %o', (kind, target, more, title) => {
  const lead = { heroes: [0, 0], beast: 0, power: 0, isAway: false };
  expect(new Planning(kind, target, more, lead).title).toBe(title);
});

/** Their windows stay open until the answer comes. */
const WAITING = [
  ...[Kind.Type_4_Help, Kind.TYPE_17_WorldCityHelp, Kind.TYPE_18_WorldRuins, Kind.TYPE_21_DarkFortressHelp],
  ...[Kind.TYPE_23_DragonComing, Kind.TYPE_27_TeamTreasure, Kind.TYPE_41_EmperorSingleBattle],
  ...[Kind.TYPE_43_WorldCityHelp, Kind.TYPE_45_EmperorTowersSingleBattle],
];

test.each(WAITING)('on a slow line two taps send one army, whoever is in it: kind %i', (kind) => {
  vi.restoreAllMocks();
  vi.spyOn(EmperorData.it(), 'isFightState').mockReturnValue(true);
  vi.spyOn(EmperorData.it(), 'getEmperorFunOpen').mockReturnValue(true);
  vi.spyOn(worldObjects, 'getWorldUnitByID').mockReturnValue({ xTile: 5, yTile: 6, cfgID: 1 } as never);
  const far = openLine();
  const march = (hero: number): unknown =>
    planKinds[kind]?.send(
      { info: { GodId: 0, Hero: [{ CId: hero }] } } as never,
      { objId: 'goal', xTile: 5, yTile: 6 } as never,
      { timeIndex: 0 } as never,
    );
  expect([march(1), march(1), march(2)]).toEqual([false, false, false]);
  expect(far.received).toHaveLength(1);
  const [request = ''] = Object.keys(JSON.parse(far.received[0] ?? '{}'));
  far.say(request.replace('C2S', 'S2C'), { Ret: 0 });
  stepFrame();
  march(2);
  expect(far.received).toHaveLength(2);
});
