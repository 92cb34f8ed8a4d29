// What the server says changes a store first, and is told once.
import { beforeEach, expect, test, vi } from 'vitest';
import './index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { openLine } from '#core/net/testing';
import { stepFrame, stopClock } from '#engine/index';
import { type GameReplies, TaskState } from '#protocol/index';
import { sampleUser, task } from '#protocol/samples/user';
import { e } from '#types/events';
import { asItComes } from '../../server/asItComes';
import { ReferrerData } from './activities/ReferrerData';
import { TaxHallData } from './city/TaxHallData';
import { takeLogin } from './player/newRecord';
import { SuperShopData } from './shops/SuperShopData';
import { resetStores } from './stores';
import { TaskMgr } from './tasks/TaskMgr';
import { forgetTables, useTables } from './testing';
import { useWindows } from './testingWindows';
import '#ui/utils/UIUtils';

const windows = useWindows();
const Done = TaskState.Done;

beforeEach(() => {
  forgetTables();
  resetStores();
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  Net.registerMsg();
  useTables({
    Task: [{ Id: 1 }],
    TaskRoad: [{ Id: 1, PlotB: 1, PlotOk: 0 }],
    PlayerCollege: [{ Id: 1, Level: 5 }],
  });
  takeLogin(sampleUser({ PTaskDatas: [task(1)], RoadTaskDatas: [task(1)], DTaskDatas: [task(1)] }));
  App.P.initBaseData();
});

type Push = {
  [Name in keyof GameReplies]: [name: Name, message: Partial<GameReplies[Name]>];
}[keyof GameReplies];

const cases: [push: Push, ask: () => unknown, answer: unknown, told: e][] = [
  [
    ['S2C_NMTask', { NTaskDatas: [task(1, Done)] }],
    () => App.P.getTaskMData().getFirstMainTask()?.Do,
    1,
    e.e17001,
  ],
  [
    ['S2C_MTaskOk', { Ret: 1, TaskData: task(1, 2) }],
    () => App.P.getTaskMData().getFirstMainTask(),
    null,
    e.e17001,
  ],
  [['S2C_NDTask', { Flag: 0, DTaskOk: 3, NTaskDatas: [] }], () => App.P.getTaskDOKCount(), 3, e.e17002],
  [['S2C_DTaskOk', { Ret: 1, TaskOld: task(1, 2) }], () => App.P.getTaskDOKCount(), 1, e.e17002],
  [['S2C_DTaskRefresh', { Ret: 1, RefreshId: 1, TaskData: task(8) }], () => firstDaily(), 8, e.e17002],
  [['S2C_NPTask', { NTaskDatas: [task(1, Done)] }], () => App.P.getPTaskDatas()[0]?.Do, 1, e.e17004],
  [['S2C_NPlot', { Plot: 2 }], () => App.P.getPlot(), 2, e.e17004],
  [
    ['S2C_NRoadTask', { NTaskDatas: [task(1, Done)] }],
    () => App.P.getRoadTaskData().HasReward(),
    true,
    e.e38001,
  ],
  [['S2C_RoadTaskOk', { Ret: 1, RoadTaskId: 1, TaskDatas: [task(1, Done)] }], isRoadDone, true, e.e38002],

  [
    ['S2C_NewShop', { Ret: 2, NewShop: { List: { 5: { Num: 2 } } } }],
    () => App.P.getShopData().getData(5)?.Num,
    2,
    e.e16001,
  ],
  [
    ['S2C_ShopUpdateObj', { ShopUpdate: { Flag: 1, OTime: 5, ETime: 9, Num: 1 } }],
    isShopOpen,
    true,
    e.e16002,
  ],
  [['S2C_VideoShop', { VideoShop: { Num: 4 } }], () => App.P.getVideoShop()?.Num, 4, e.e58000],
  [
    ['S2C_SHeroGiftObj', { Obj: { CId: 1, State: 1, ETime: 9, GTime: 0 } }],
    () => SuperShopData.it().IsShowRedHot(),
    true,
    e.e34002,
  ],

  [
    ['S2C_PlayerCollegeLearn', { Ret: 1, Idx: 0, UsePoint: 3, Obj: { CId: 1, Lv: 3 } }],
    talentLevel,
    3,
    e.e15003,
  ],
  [
    ['S2C_PlayerCollegeReset', { Ret: 1, Idx: 0, Tree: { Name: 'x', UsePoint: 0 } }],
    talentLevel,
    0,
    e.e15003,
  ],
  [
    ['S2C_PlayerCollegeSel', { Ret: 1, Type: 1, Idx: 2 }],
    () => App.P.getPlayerSkillData().cityDefineTalentIdx,
    2,
    e.e15004,
  ],
  [['S2C_PlayerBuffUp', { PlayerBuffObj: { CId: 7, KeepTime: 5, CDTime: 9 } }], hasBuff, true, e.e15002],
  [['S2C_ToCastle', { Ret: 1, CastleInfo: { CId: 3, State: 0, EndTime: 0 } }], hasSkin, true, e.e63001],
  [
    ['S2C_BuffUp', { BuffObj: { CId: 3, Time: 5, Idx: 0 } }],
    () => App.P.getCityBuff().getData(3)?.Time,
    5,
    e.e15001,
  ],
  [['S2C_ReName', { Ret: 1, Name: 'Mei' }], () => App.P.getName(), 'Mei', e.e11002],

  [['S2C_NOnline', { OnlineSecs: 50, OnlineStart: 3 }], () => App.P.getOnlineSecs(), 50, e.e10005],
  [
    ['S2C_RuinsProbeInfo', { Ret: 1, Flag: 1, NextTime: 5 }],
    () => App.P.getRuinsData().IsGangActivityOpen(),
    true,
    e.e36003,
  ],
  [['S2C_ReferrerBind', { Ret: 1, Referrer: 9 }], () => ReferrerData.it().bindingRP, true, e.e50011],
  [['S2C_Tax', { Ret: 1, Bei: 2, Gold: 90 }], () => TaxHallData.it().getGold(), 90, e.e18002],
  [
    ['S2C_WarHallPlan', { Ret: 1, Info: { GodId: 4 } }],
    () => App.P.getWarHall().getPlanInfo()?.GodId,
    4,
    e.e26005,
  ],
  [
    ['S2C_WarHallGod', { Ret: 1, GodIds: [0, 3] }],
    () => App.P.getWarHall().getGodBeastList()[1],
    3,
    e.e26005,
  ],
  [
    ['S2C_SetTeam', { Ret: 1, Idx: 2, Obj: { CId: 3, Idx: 2, Name: '', Info: { GodId: 0 } } }],
    hasTeam,
    true,
    e.e26011,
  ],
];

const firstDaily = () => App.P.getTaskDData().getDTaskDataArr()[0]?.Id;
function isRoadDone() {
  return App.P.getRoadTaskData().IsFullComplete();
}
function isShopOpen() {
  return App.P.getShopData().IsTimeLimitOpen();
}
function talentLevel() {
  return App.P.getPlayerSkillData().getTalentCollegeLevel(0, 1);
}
function hasBuff() {
  return App.P.getPlayerSkillData().getPlayerBuffByID(7) !== null;
}
function hasSkin() {
  return 3 in App.P.getCastleInfo();
}
function hasTeam() {
  return App.P.getWarHall().getTeamInfoById(3) !== null;
}

function receive(name: string, message: object): void {
  MessageCenter.it().dispatch(name, asItComes(name, message));
  stepFrame();
}

test.each(cases.map((row) => [row[0][0], ...row] as const))(
  '%s',
  (_, [name, message], ask, answer, event) => {
    const answers: unknown[] = [];
    const owner = {};
    CGame.event.on(event, () => answers.push(ask()), owner);
    receive(name, message);
    CGame.event.clear(owner);
    expect(answers).toEqual([answer]);
  },
);

test('refusals change nothing and are told', () => {
  TaskMgr.it().sendDTaskBox(4);
  for (const name of ['S2C_MTaskOk', 'S2C_DTaskOk', 'S2C_DTaskBox', 'S2C_Tax', 'S2C_ReName'])
    receive(name, { Ret: 0 });
  expect(windows.told).toEqual(['30035', '30035', '30035', '20325', '50505']);
  expect(App.P.getTaskDOkBox()).toEqual([]);
});

test('the box that is marked is the one that was asked for, also after an answer that never came', () => {
  stopClock();
  openLine();
  TaskMgr.it().sendDTaskBox(4);
  TaskMgr.it().sendDTaskBox(2);
  for (let second = 0; second < 30; second++) stepFrame(1000);
  TaskMgr.it().sendDTaskBox(3);
  receive('S2C_DTaskBox', { Ret: 1, Award: [[1, 2]] });
  expect([App.P.getTaskDOkBox(), windows.awards]).toEqual([[3], [[[1, 2]]]]);
});
