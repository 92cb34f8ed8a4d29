// The emperor's city: when players may attack, who may issue decrees, and what the chronicle tells.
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
import type { EmperorCityData, MarchData } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { useWindows } from '../testingWindows';
import { EmperorData } from './EmperorData';

const NOW = 1_700_000_000;
const [FUNDED, OTHER, BAN, MARKET] = [1, 2, 11, 4];
const windows = useWindows();

const decree = (Id: number, Type: number, MinType: number, more = {}) => ({
  Id,
  Type,
  MinType,
  Name: `decree ${Id}`,
  Money: 100,
  ZC: 1,
  LimitDL: [],
  Pos: [1],
  TSData: '["{0} {1} {2} {3}"]',
  ...more,
});

const held = (Id: number, more = {}) => ({
  Id,
  State: 0,
  Money: 5,
  MaxMoney: 100,
  KeepTime: NOW + 9,
  CDTime: 0,
  TUid: 7,
  ...more,
});

function city(changes: Partial<EmperorCityData>, State: 0 | 1 = 0): EmperorData {
  const office = { Pos: 1, UId: 7, UName: '', UHead: '', GCode: '', Power: 0 };
  const EmperorCityData = {
    Money: 100,
    Dui: 0,
    ResAddType: 0,
    ResAddTime: 0,
    PosList: { 7: office },
    ...changes,
  };
  EmperorData.it().setCityInfo({ State, StartTime: NOW - 86_400, EndTime: NOW + 99, EmperorCityData });
  return EmperorData.it();
}

beforeEach(() => {
  forgetTables();
  resetStores();
  vi.restoreAllMocks();
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  CGame.time.syncServerTime(NOW, NOW - 9 * 86_400);
  Global.it().setData({ EmperorCity: { Open: 1, OtherUse: { OtherUseToCashNum: 2 } } });
  useTables({
    EmperorCityPos: [{ Id: 1, JobMaxType: 1, Name: 'Chancellor' }],
    EmperorCityGCZL: [
      decree(FUNDED, 1, 1),
      decree(OTHER, 1, 2, { LimitDL: [9] }),
      decree(MARKET, 3, 4),
      decree(BAN, 2, 11, { TSData: 'not translated' }),
    ],
    EmperorCityDLPH: [{ Id: 9, Type: 2, TipDes: 'Bandits!' }],
  });
  takeLogin(sampleUser({ UserID: 7 }, NOW));
});

test('a decree forbids one player to attack, until it lapses and not during the war', () => {
  const ban = { GCZLMap: { [BAN]: held(BAN) } };
  expect(EmperorData.it().isFightState()).toBe(true);
  expect(city(ban).isFightState(true)).toBe(false);
  expect(windows.told).toEqual(['55005']);
  expect(city(ban, 1).isFightState()).toBe(true);
  expect(city({ GCZLMap: { [BAN]: held(BAN, { TUid: 8 }) } }).isFightState()).toBe(true);
  expect(city({ GCZLMap: { [BAN]: held(BAN, { KeepTime: NOW }) } }).isFightState()).toBe(true);
  expect(city({}).emperorOpenActivity.endTime).toBe(NOW - 86_400 + 604_800);
});

function receive(name: string, message: object): void {
  MessageCenter.it().dispatch(name, message);
  stepFrame();
}
const sent = () => vi.mocked(Net.sendMsg).mock.calls.map(([name]) => name);

test('decrees are issued by their offices, if the treasury, mischief and others of their kind allow', () => {
  city({}).requireGCZL(FUNDED, 0);
  expect(sent()).toEqual(['C2S_EmperorCityGCZL']);
  city({ PosList: {} }).requireGCZL(FUNDED, 0);
  city({ Money: 99 }).requireGCZL(FUNDED, 1);
  city({ DLPHData: { 9: { Money: 0, Time: NOW } } }).requireGCZL(OTHER, 0);
  city({ GCZLMap: { [FUNDED]: held(FUNDED, { State: 1 }) } }).requireGCZL(OTHER, 0);
  city({ Dui: 2 }).requireGCZL(MARKET, 1);
  expect(sent()).toHaveLength(1);
  expect(windows.told).toEqual(['Bandits!', '54990', '54992']);

  city({ GCZLMap: { [FUNDED]: held(FUNDED) } }).requireGCZL(OTHER, 0);
  windows.sayYes();
  city({}).requireGCZL(MARKET, 1);
  expect(sent().slice(1)).toEqual(['C2S_EmperorCityGCZLSwap', 'C2S_EmperorCityGCZLOtherUse']);
});

test('the chronicle shows names as they were typed, and survives a text that is no list', () => {
  const log = (Id: number) => ({ Id, Time: NOW, UName: 'Wei', GCode: '' });
  const lines = city({ GCZLLog: [log(FUNDED), log(BAN), log(99)] }).getRecordTypeListData(2);
  expect(lines.map(({ desStr }) => desStr)).toEqual(['Chancellor Wei 54972 decree 1', '']);
});

test('the largest team leads the garrison; of equal ones that which set out last', () => {
  const team = (UId: number, MArm: number, STime: number) =>
    ({ Id: `${UId}`, UId, STime, Info: { MArm } }) as unknown as MarchData;
  const store = EmperorData.it();
  store.updateGoList({ List: [team(1, 50, 1), team(2, 90, 1), team(3, 90, 5)] });
  expect(store.getLingShiPlayerId()).toBe(3);
  store.updateGoList({});
  expect(store.getLingShiPlayerId()).toBe(-1);
});

test('who made trouble alone hears what it brought; who was exiled, by whom', () => {
  Net.registerMsg();
  useTables({
    EmperorCityDLPH: [
      { Id: 1, Type: 1, BuffID: 5 },
      { Id: 2, Type: 2 },
    ],
    PlayerBuff: [{ Id: 5, Desc: 'spoils', KeepTime: 90_000 + 1800 }],
    EmperorCityPos: [{ Id: 3, Name: 'Marshal' }],
  });
  const spoken = vi.spyOn(LMgr, 'Targs').mockImplementation((text, ...args) => [text, ...args].join(' '));
  for (const [DLPH, Ex] of [
    [1, 80],
    [1, 0],
    [2, 0],
  ] as const)
    receive('S2C_EmperorCityDLPH', { Ret: 1, DLPH, Ex });
  receive('S2C_EmperorCityHitFly', { Pos: { X: 1, Y: 2 }, Src: { GCode: 'LOT', UName: 'Wei', Pos: 3 } });
  const name = App.P.getName();
  expect(windows.told).toEqual([
    `54985 ${name} 80`,
    `55012 ${name} spoils 25`,
    '55018 Marshal 20643 LOT Wei',
  ]);
  spoken.mockRestore();
});
