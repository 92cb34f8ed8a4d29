// What may go wrong around a battle: the player always gets on. No picture can be had here, which is a test in itself.
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { LoadAsync } from '#core/resources/LoadAsync';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { FightData } from '#data/battle/FightData';
import { Player } from '#data/player/Player';
import { resetStores } from '#data/stores';
import { useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { stepFrame, stopClock } from '#engine/index';
import { ArmType, type BattleInfoEx } from '#protocol/records/battle';
import { sampleUser } from '#protocol/samples/user';
import { e } from '#types/events';
import { BattleMgr } from './BattleMgr';

const AREA = 3;
const SOLDIER = 1;
const REPORT: string = 'C2S_ChapterBattleRet';
const windows = useWindows();
const battle = BattleMgr.it();
const sent = vi.spyOn(Net, 'sendMsg').mockImplementation(() => true);

const army = (Num: number): BattleInfoEx => ({
  Info: { GodId: 0, Plan: [{ CId: SOLDIER, Type: ArmType.Infantry, Num, Hp: 0 }] },
});

function pass(seconds: number): void {
  for (let i = 0; i < seconds * 10; i++) {
    stepFrame(100);
    battle.update(100);
  }
}

function hear(...[name, message]: Parameters<typeof CGame.msg.dispatch>): void {
  CGame.msg.dispatch(name, message);
  stepFrame();
}

function enter(own: number): void {
  FightData.it().isDuplicateModel = true;
  battle.C2SChapterBattleEx({ GodId: 0 }, AREA);
  hear('S2C_ChapterBattleEx', { Ret: 1, BattleToken: 'once', AttInfo: army(own), DefInfo: army(8) });
}

function showCity(): void {
  CGame.initCityMapSuccess = true;
  CGame.dispatchEvent(e.e99999);
}

/** What the client has reported. */
const reports = () => sent.mock.calls.flatMap(([name, report]) => (name === REPORT ? [report] : []));

/** To the moment when the client reports who has won. */
function fight(own: number): void {
  enter(own);
  expect(battle.getInBattle()).toBe(true);
  for (let second = 0; second < 200 && reports().length === 0; second++) pass(1);
}

/** Whether taps are kept off the city. */
const isCovered = (): boolean => LayerDefine.it().BattleLayer.hitTest(10, 10) !== null;

const isFree = (): boolean =>
  !battle.getGoFight() && !battle.getMapLayer() && !FightData.it().isDuplicateModel;

beforeAll(() => {
  stopClock();
  battle.registerMsg();
});

beforeEach(() => {
  CGame.initCityMapSuccess = false;
  battle.exitBattle();
  resetStores();
  sent.mockClear();
  useTables({
    Sound: [{ Id: 2 }],
    Arms: [{ Id: SOLDIER, Type: ArmType.Infantry, ArmAttrId: 1, Level: 1 }],
    ArmAttr: [{ Id: 1, Hp: 400, Att: 1000, Def: 100, Speed: 10 }],
  });
});

test.each([
  ['refused', () => hear('S2C_ChapterBattleEx', { Ret: 0 })],
  ['never answered', () => pass(21)],
])('a request for a battle that is %s lets notices through again and says so', (_, answer) => {
  FightData.it().isDuplicateModel = true;
  battle.C2SChapterBattleEx({ GodId: 0 }, AREA);
  expect(isCovered()).toBe(true);
  answer();
  expect([isFree(), isCovered(), windows.told.length]).toEqual([true, false, 1]);
});

test.each([
  ['refused', () => hear('S2C_ChapterBattleRet', { Ret: 0, Win: false })],
  ['never answered', () => pass(21)],
])('a report that is %s frees the player', (_, answer) => {
  fight(80);
  expect(reports()).toMatchObject([{ BattleToken: 'once', CId: AREA, Win: true }]);
  expect(isFree()).toBe(false);
  answer();
  expect([isFree(), windows.told.length]).toEqual([true, 1]);
});

test('a victory whose report was lost with the line is reported when the same player is back', () => {
  fight(80);
  battle.exitBattle();
  hear('S2C_JoinGame', {});
  expect(reports(), 'while the city is still built up').toHaveLength(1);
  showCity();
  expect(reports()).toHaveLength(2);
  expect(reports()[1]).toEqual(reports()[0]);
  hear('S2C_ChapterBattleRet', { Ret: 1, Win: true });
  expect(windows.opened.at(-1)?.[0]).toBe('FightVictoryWnd');
  hear('S2C_JoinGame', {});
  showCity();
  expect(reports()).toHaveLength(2);
});

test('nobody reports for somebody else', () => {
  fight(80);
  Player.it().setUserData(sampleUser({ UserID: 7 }));
  hear('S2C_JoinGame', {});
  showCity();
  expect(reports()).toHaveLength(1);
});

test('a result that closes, or cannot be shown, ends the battle', () => {
  fight(1);
  hear('S2C_ChapterBattleRet', { Ret: 1, Win: false });
  CGame.dispatchEvent(e.e21002, 'FightVictoryWnd');
  expect(isFree()).toBe(false);
  CGame.dispatchEvent(e.e21002, 'FightDefeatWnd');
  expect(isFree()).toBe(true);
});

test('a battle that is left while it loads never opens, and keeps fingers off the city only so long', () => {
  let arrive = (): void => {};
  vi.spyOn(LoadAsync.it(), 'load').mockImplementationOnce((key, done) => {
    arrive = () => done(null, key);
  });
  enter(1);
  expect([isCovered(), windows.isCovered]).toEqual([true, false]);
  pass(2);
  expect(windows.isCovered, 'a sign says that it comes').toBe(true);
  battle.exitBattle();
  expect([isCovered(), windows.isCovered]).toEqual([false, false]);
  arrive();
  expect([isFree(), windows.opened]).toEqual([true, []]);
});

test('a battle that is left reports nothing', () => {
  enter(1);
  expect(battle.getInBattle()).toBe(true);
  battle.exitBattle();
  pass(200);
  expect([isFree(), reports(), windows.told]).toEqual([true, [], []]);
});

test('who takes a famous checkpoint asks who stands in the hall of fame now', () => {
  useTables({ Expedition: [{ Id: 6 }, { Id: 7, MingAward: '[[1,1]]' }] });
  for (const CId of [6, 7]) hear('S2C_ExpeditionBattleRet', { Ret: 1, Win: true, CId, FastTime: 5 });
  const asked = sent.mock.calls.map(([name]): string => name);
  expect(asked.filter((name) => name === 'C2S_ExpeditionMingQuery')).toHaveLength(1);
});
