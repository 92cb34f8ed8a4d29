// The world boss: what a new event forgets, who is shown first, and what damage earns.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { CGame } from '#core/hub/CGame';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { stepFrame } from '#engine/index';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { DragonComingData } from './DragonComingData';

const NOW = 1_700_000_000;
const [SMALL, BOSS] = [51, 61];
const monster = (Id: string, CurHp: number, BossId = SMALL) => ({ Id, BossId, CurHp, MaxHp: 100 });

beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.time.syncServerTime(NOW, NOW - 86_400);
  useTables({
    WorldMapMonster: [
      { Id: SMALL, Type: 5 },
      { Id: BOSS, Type: 6 },
    ],
    DragonComingScoreAward: [800, 100, 400, 200].map((Value, i) => ({ Id: i + 1, Value })),
  });
  takeLogin(sampleUser({}, NOW));
});

test('a new event begins with no award taken', () => {
  const store = DragonComingData.it();
  const info = (ScoreAward: Record<number, 0 | 1>) => {
    const UserInfo = { Score: 250, ScoreAward, VipLog: {}, MarchesLog: { a: 1 as const } };
    store.updateInfo({ Ret: 1, StartTime: NOW, EndTime: NOW + 9, Po: 1, UserInfo });
    return store.IsHaveDamageAwardComplete();
  };
  expect([info({ 2: 1, 4: 1 }), info({ 2: 0 })]).toEqual([false, true]);
  store.updateInfo({ Ret: 1, StartTime: NOW + 1, EndTime: NOW + 9, Po: 1 });
  expect([store.totalDamage, store.lastBattleTime, store.IsHaveDamageAwardComplete()]).toEqual([
    0,
    store.totalBattleTime,
    false,
  ]);
  CGame.time.syncServerTime(NOW + 9, NOW - 86_400);
  expect([store.IsRuning(), store.isShowRedHot]).toEqual([false, false]);
});

test('the living come first; the boss has a place before he comes', () => {
  const store = DragonComingData.it();
  store.updateMonsterList([monster('a', 0), monster('b', 5), monster('c', 0), monster('d', 9)]);
  expect(store.getMonsterList().map(({ Id }) => Id)).toEqual(['b', 'd', 'a', 'c']);
  expect(store.getBossInfo()).toMatchObject({ Id: '', BossId: BOSS });
  store.updateMonsterInfo(monster('e', 70, BOSS));
  expect(store.getBossInfo()?.Id).toBe('e');
});

test('only who comes anew begins a wave, whose number is asked for', () => {
  const ask = vi.spyOn(Net, 'ask').mockReturnValue(true).mockClear();
  Net.registerMsg();
  DragonComingData.it().updateInfo({
    StartTime: NOW,
    EndTime: NOW + 900,
    Po: 1,
    Monster: { a: monster('a', 9) },
  });
  const questions = ['a', 'b'].map((id) => {
    MessageCenter.it().dispatch('S2C_NDragonComingChange', { MonsterStatus: [monster(id, 5)] });
    stepFrame();
    return ask.mock.calls.length;
  });
  ask.mockRestore();
  expect(questions).toEqual([0, 1]);
});

test.each([
  [50, 0],
  [150, 17],
  [250, 51],
  [500, 85],
  [900, 100],
])('damage of %i fills the bar to %i', (Score, percent) => {
  const store = DragonComingData.it();
  store.updateInfo({ UserInfo: { Score } });
  expect(store.getDamageAwardPercent()).toBe(percent);
});
