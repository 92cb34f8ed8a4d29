// Famous cities: which ones the alliance may register for, what it's asked to do for them, and what they yield.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { stepFrame } from '#engine/index';
import {
  type FamousCityBase,
  FamousCityState,
  type FCReward,
  FCRewardType,
  type GameReplies,
  GangPosition,
  type Received,
  TaskState,
} from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { e } from '#types/events';
import { beginDay } from '../player/beginDay';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { useWindows } from '../testingWindows';
import { MCData } from './MCData';

const OURS = 5;
const [SMALL, GREAT] = [1, 2];
const NEEDED = 20;
const ME = 7;
const windows = useWindows();
const asked: [name: string, message: unknown][] = [];

function receive<Name extends keyof GameReplies>(name: Name, message: Received<GameReplies[Name]>): void {
  MessageCenter.it().dispatch(name, message);
  stepFrame();
}

const city = (CId: number, GId: number, Win: number) => ({ CId, GId, Win, MaxWin: NEEDED }) as FamousCityBase;

function lead(Position: GangPosition): void {
  App.F.setMyFamilyMemberInfo({
    MemberId: ME,
    Position,
    HuntingDayPoint: 0,
    HuntingDayFood: 0,
    MemberGiftBox: 0,
  });
}

beforeEach(() => {
  forgetTables();
  resetStores();
  vi.restoreAllMocks();
  asked.length = 0;
  vi.spyOn(Net, 'sendMsg').mockImplementation((name, message) => void asked.push([name, message]));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Net.registerMsg();
  Global.it().setData({ FamousCity: { FCApply: 2 } });
  const row = (Id: number, Type: number) => ({ Id, Type, Pos: [Id, 9], Name: `city ${Id}` });
  useTables({ FamousCity: [row(1, SMALL), row(2, GREAT), row(3, GREAT), row(4, SMALL)] });
  takeLogin(sampleUser({ UserID: ME, GangName: 'Jade Gate', GangId: OURS }, 1_700_000_000));
});

test('an alliance may fight for as many cities as the rules leave it', () => {
  const war = MCData.it();
  const room = (...held: number[]): number => {
    war.syncAllCityInfo([1, 2, 3, 4].map((id) => city(id, held.includes(id) ? OURS : 8, 0)));
    return war.maxJoinCount;
  };
  war.maxMCCount = 5;
  expect(room()).toBe(2);
  war.maxMCCount = 2;
  expect([room(4), room(1, 2, 4)]).toEqual([1, -1]);
  receive('S2C_FCApply', { Ret: 1, Type: 2, SkillNum: 2, CIds: [3, 1] });
  expect(war.applyCity).toEqual([1, 3]);
  expect([[3, 1], [1], [1, 3, 4], []].map((ids) => war.IsApplyChanged(ids))).toEqual([
    ...[false, true, true, false],
  ]);
  receive('S2C_FCApply', { Ret: 1, Type: 1, SkillNum: 2 });
  receive('S2C_FCApply', { Ret: 1, Type: 2, SkillNum: 2 });
  expect(windows.told).toEqual([LMgr.TN(21707), LMgr.TN(21708)]);
});

test('what taken cities yield is asked for when a phase or a day begins, until it’s known of each', () => {
  receive('S2C_FCALL', { Ret: 1, CIdMap: [city(4, OURS, NEEDED), city(2, OURS, NEEDED), city(3, OURS, 19)] });
  const question = ['C2S_FCRewardQuery', { CId: [2, 4] }];
  receive('S2C_FCState', { Ret: 1, State: FamousCityState.Battle, Time: 9e9 });
  expect(asked).toEqual([question]);
  receive('S2C_FCRewardQuery', { Ret: 1, Infos: [2, 4].map((CId) => ({ CId, NextRewardTime: 0 })) });
  MCData.it().isShowRedHot = false;
  receive('S2C_FCState', { Ret: 1, State: FamousCityState.Battle, Time: 9e9 });
  expect([asked.length, MCData.it().isShowRedHot]).toEqual([1, false]);
  receive('S2C_FCState', { Ret: 1, State: FamousCityState.Reward, Time: 9e9 });
  expect(asked, 'the leader may have registered').toEqual([question, ['C2S_FCApply', { Type: 1 }]]);
  expect(MCData.it().isShowRedHot).toBe(true);
  beginDay();
  expect(asked.filter(([name]) => name === 'C2S_FCRewardQuery')).toEqual([question, question]);
});

test('only the leader is told what waits to be handed out, by kind of city', () => {
  const war = MCData.it();
  const award = (amount: number) => ({ Reward: [110019, amount] as [number, number], Split: { 7: 1 } });
  receive('S2C_FCALL', { Ret: 1, CIdMap: [city(2, OURS, NEEDED)] });
  receive('S2C_FCRewardQuery', {
    Ret: 1,
    Infos: [{ CId: 2, NextRewardTime: 0, Rewards: [award(0), award(3)] }],
  });
  lead(GangPosition.Elders);
  expect(war.IsHasCityAward()).toBe(false);
  lead(GangPosition.Owner);
  expect([war.IsHasCityAward(), war.IsHasCityAward(GREAT), war.IsHasCityAward(SMALL)]).toEqual([
    true,
    true,
    false,
  ]);
  receive('S2C_FCQuery', { Ret: 1, Base: city(2, 8, 0) });
  expect(war.IsHasCityAward(), 'the city is lost').toBe(false);
  receive('S2C_FCQuery', { Ret: 1, Base: city(2, OURS, NEEDED) });

  const given = { Ret: 1, CId: 2, Type: FCRewardType.HoldSplitReward, Num: 2 } as const;
  receive('S2C_FCRewardSplit', { ...given, Reward: { Split: { 9: 2 } } as unknown as FCReward });
  const held = war.getCityAwardInfoByID(2);
  expect([held?.holdRewardCount, ...[7, 9].map((id) => held?.getMemberSplitCount(1, id))]).toEqual([3, 1, 2]);
  receive('S2C_FCRewardSplit', { ...given, Reward: { Reward: [110019, 0] } });
  expect([held?.holdRewardCount, war.IsHasCityAward()]).toEqual([0, false]);
});

test('cities that are held but not taken have tasks, which rest during the battles', () => {
  const war = MCData.it();
  const TaskData = { Id: 1, Type: 0, CurC: 0, Tar: 5, Do: TaskState.Running };
  const Detail = { 1: { TaskData, Lun: 0 }, 2: { TaskData, Lun: 0 }, 3: { TaskData, Lun: 2 } };
  receive('S2C_FCALL', {
    Ret: 1,
    CIdMap: [city(3, OURS, 19), city(2, OURS, NEEDED), city(1, 8, 3)],
    FCTask: { Detail },
  });
  expect([war.getSelfCityTaskList(), war.IsShowMCTaskRedHotFlag()]).toEqual([[3], true]);
  receive('S2C_FCState', { Ret: 1, State: FamousCityState.Battle, Time: 9e9 });
  expect([war.getSelfCityTaskList(), war.IsHasCityTask()]).toEqual([[3], false]);
  const heard = vi.fn();
  CGame.event.on(e.e32028, heard, heard);
  receive('S2C_NFCWin', { CId: 3, Win: NEEDED });
  CGame.event.off(e.e32028, heard, heard);
  expect([war.getSelfCityTaskList(), heard.mock.calls.length]).toEqual([[], 1]);
});
